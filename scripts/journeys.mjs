import { chromium } from "./chromium.mjs";
import { buildForBrowser, install, playwright, run } from "./steps.mjs";

/**
 * The journeys through both apps as they are now. What follows the command goes to the test runner.
 */

install();
process.env.CHROMIUM = chromium();
buildForBrowser();
run(process.execPath, playwright(...process.argv.slice(2)));
