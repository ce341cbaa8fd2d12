import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { Configuration } from "#/platform/configuration";

// These warnings are expected: our route search tells nested screens of one name apart, and route
// parameters are never stored.
LogBox.ignoreLogs([
  "Found screens with the same name",
  "Non-serializable values were found in the navigation state",
  "VirtualizedLists should never be nested",
]);

// One bundle holds both apps. Only the code of the running one is loaded.
if (Configuration.app === "DeroDoveri") {
  registerRootComponent(require("#/app/worker/WorkRoot").DeroDoveri);
} else {
  registerRootComponent(require("#/app/business/BookRoot").ZoroZuzeze);
}
