import { registerRootComponent } from "expo";
import { LogBox } from "react-native";
import { Configuration } from "#/platform/build/configuration";
import { onDeviceScreen } from "#/platform/startUp/onDeviceScreen";
import { start } from "#/platform/startUp/start";
import { withTexts } from "#/strings/spanish";
import { openedGallery } from "./src/apps/gallery/opened";

// These warnings are expected: our route search tells nested screens of one name apart, and route
// parameters are never stored.
LogBox.ignoreLogs([
  "Found screens with the same name",
  "Non-serializable values were found in the navigation state",
  "VirtualizedLists should never be nested",
]);

// One bundle holds both apps. Only the code of the running one is loaded.
const apps = {
  worker: () => require("./src/apps/worker/WorkRoot").DeroDoveri,
  business: () => require("./src/apps/business/BookRoot").ZoroZuzeze,
};
const app = Configuration.app === "DeroDoveri" ? apps.worker : apps.business;

start(() => withTexts(() => registerRootComponent(onDeviceScreen(openedGallery ?? app))));
