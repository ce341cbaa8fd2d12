import { type ReactNode, useEffect, useState } from "react";
import { Provider } from "react-redux";
import { onKeyboard } from "#/platform/inputs/keyboard";
import { useFonts } from "#/platform/startUp/fonts";
import { GestureRoot } from "#/platform/startUp/GestureRoot";
import { outliveErrors } from "#/platform/startUp/start";
import { createAppStore } from "#/state/store";
import { UtilActions } from "#/state/util";
import { AppArea } from "#/ui/windows/AppArea";
import { DrawingGuard } from "./DrawingGuard";

/** The outermost part of both apps, with the store. */
export function AppRoot({ appName, children }: { appName: string; children: ReactNode }) {
  const [store] = useState(() => createAppStore(appName));
  const areFontsReady = useFonts();
  useEffect(
    () => onKeyboard((height) => store.dispatch(UtilActions.setKeyboardHeight(height))),
    [store],
  );
  useEffect(() => {
    if (areFontsReady) outliveErrors();
  }, [areFontsReady]);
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
