import { type ReactNode, useEffect, useState } from "react";
import { Provider } from "react-redux";
import { onKeyboard } from "#/platform/inputs/keyboard";
import { forgetLaunchUrl } from "#/platform/links/links";
import { useFonts } from "#/platform/startUp/fonts";
import { GestureRoot } from "#/platform/startUp/GestureRoot";
import { outliveErrors } from "#/platform/startUp/start";
import { createAppStore } from "#/state/store";
import { UtilActions } from "#/state/util";
import { AppArea } from "#/ui/windows/AppArea";
import { DrawingGuard } from "./DrawingGuard";

/** BACK ends an Android's window, but not its script: the next window goes on with what the chat tells. */
let kept: ReturnType<typeof createAppStore> | undefined;

/** The outermost part of both apps, with the store. */
export function AppRoot({ appName, children }: { appName: string; children: ReactNode }) {
  const [store] = useState(() => {
    kept ??= createAppStore(appName);
    return kept;
  });
  const areFontsReady = useFonts();
  useEffect(() => {
    const setHeight = (height: number) => store.dispatch(UtilActions.setKeyboardHeight(height));
    // The last window may have ended while somebody typed.
    setHeight(0);
    return onKeyboard(setHeight);
  }, [store]);
  useEffect(() => {
    if (areFontsReady) outliveErrors();
  }, [areFontsReady]);
  useEffect(() => forgetLaunchUrl, []);
  return (
    <GestureRoot>
      <Provider store={store}>
        <DrawingGuard>
          <AppArea>{areFontsReady ? children : null}</AppArea>
        </DrawingGuard>
      </Provider>
    </GestureRoot>
  );
}
