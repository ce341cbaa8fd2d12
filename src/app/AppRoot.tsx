import { type ReactNode, useState } from "react";
import { Provider } from "react-redux";
import { DeviceScreen } from "#/platform/DeviceScreen";
import { GestureRoot } from "#/platform/GestureRoot";
import { createAppStore } from "#/state/store";
import { AddressSignIn } from "./AddressSignIn";

/** The outermost part of both apps: the store and the screen of the phone. */
export function AppRoot({ appName, children }: { appName: string; children: ReactNode }) {
  const [store] = useState(() => createAppStore(appName));
  return (
    <GestureRoot>
      <DeviceScreen>
        <Provider store={store}>
          <AddressSignIn>{children}</AddressSignIn>
        </Provider>
      </DeviceScreen>
    </GestureRoot>
  );
}
