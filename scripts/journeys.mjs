import { prepareBrowser } from "./browser.mjs";
import { playwright, run } from "./steps.mjs";

/**
 * The journeys through both apps as they are now. What follows the command goes to the test runner.
 */

prepareBrowser();
run(process.execPath, playwright(...process.argv.slice(2)));
