import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import {
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
} from "react";
import { getWindows, putWindow, removeWindow } from "./windows";

type Props = PropsWithChildren<{
  visible: boolean;
  /** The phone's back key was pressed while this window was on top. */
  onRequestClose: () => void;
  /** Slides up from below, and down again. */
  slides?: boolean;
  /** Blurs the app beneath. */
  blurs?: boolean;
}>;

/**
 * Draws its children above the whole app, on every platform. Use it in place of React Native's
 * `Modal`, which hangs on iPhones when one opens while another closes.
 *
 * The window goes when the component that drew it goes.
 */
export function Window({ visible, onRequestClose, slides = false, blurs, children }: Props) {
  const key = useId();
  const content = useScreenContext()(children);
  useLayoutEffect(() => {
    if (visible) putWindow(key, { onRequestClose, slides, blurs, isOpen: true, content });
    else closeWindow(key);
  });
  useEffect(() => () => removeWindow(key), [key]);
  return null;
}

/** A window that slides is removed by the layer, once it is out of sight. */
function closeWindow(key: string) {
  const window = getWindows().get(key);
  if (!window?.slides) removeWindow(key);
  else if (window.isOpen) putWindow(key, { ...window, isOpen: false });
}

/**
 * A window is drawn elsewhere in the tree, so it is handed the contexts of its screen. A feature that
 * has a context of its own provides it again inside the window.
 */
export function useScreenContext() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return (children: ReactNode) => (
    <NavigationContext.Provider value={navigation}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  );
}
