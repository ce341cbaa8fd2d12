import { registerRootComponent } from "expo";
import { Configuration } from "#/platform/configuration";

// One bundle holds both apps, and only the one that this build is gets loaded.
if (Configuration.app === "DeroDoveri") {
  registerRootComponent(require("#/app/worker/WorkRoot").DeroDoveri);
} else {
  registerRootComponent(require("#/app/business/BookRoot").ZoroZuzeze);
}
