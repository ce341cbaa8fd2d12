import { buildForBrowser, install, succeeds } from "./steps.mjs";

/** Both apps and their servers, as they are now. */
install();
buildForBrowser();
succeeds(process.execPath, ["--import", "tsx", "sandbox/main.ts"]);
