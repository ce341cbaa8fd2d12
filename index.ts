import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { Configuration } from "#/platform/configuration";

// Meant, all of them: the search for a route tells screens of one name apart, and what is handed to a
// screen is never stored.
LogBox.ignoreLogs([
  "Found screens with the same name",
  "Non-serializable values were found in the navigation state",
  "VirtualizedLists should never be nested",
]);

// One bundle holds both apps, and only the one that this build is gets loaded.
if (Configuration.app === "DeroDoveri") {
  registerRootComponent(require("#/app/worker/WorkRoot").DeroDoveri);
} else {
  registerRootComponent(require("#/app/business/BookRoot").ZoroZuzeze);
}
