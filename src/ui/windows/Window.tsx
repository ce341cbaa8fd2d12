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
  /** For news that the user must hear wherever they have gone on to. */
  liesAboveAll?: boolean;
}>;

/**
 * Draws its children above the whole app, on every platform. Use it in place of React Native's
 * `Modal`, which hangs on iPhones when one opens while another closes.
 *
 * It belongs to its screen: while another one is in front it waits, as it is. It goes when the component
 * that drew it goes.
 */
export function Window({
  visible,
  onRequestClose,
  slides = false,
  blurs,
  liesAboveAll = false,
  children,
}: Props) {
  const key = useId();
  const { screen, inContext } = useScreenContext();
  useLayoutEffect(() => {
    if (!visible) return closeWindow(key);
    putWindow(key, {
      onRequestClose,
      slides,
      blurs,
      isOpen: true,
      content: inContext(children),
      screen: liesAboveAll ? undefined : screen,
    });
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
  const screen = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const inContext = (children: ReactNode) => (
    <NavigationContext.Provider value={screen}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  );
  return { screen, inContext };
}
