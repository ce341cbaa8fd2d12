import { type ReactNode, useState } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { Provider } from "react-redux";
import { DeviceScreen } from "#/platform/DeviceScreen";
import { createAppStore } from "#/state/store";
import { AddressSignIn } from "./AddressSignIn";

/** What both apps stand on: the one store of the process, and the screen of the phone. */
export function AppRoot({ appName, children }: { appName: string; children: ReactNode }) {
  const [store] = useState(() => createAppStore(appName));
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <DeviceScreen>
        <Provider store={store}>
          <AddressSignIn>{children}</AddressSignIn>
        </Provider>
      </DeviceScreen>
    </GestureHandlerRootView>
  );
}
