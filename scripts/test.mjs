import { prepareBrowser } from "./browser.mjs";
import { check, checkEach, checkWithJest, finish } from "./count.mjs";
import { playwright, tool } from "./steps.mjs";

/** Types, lint, unit tests, and journeys through both apps in a real browser. */

prepareBrowser();

check("types", process.execPath, tool("typescript/bin/tsc"));
check("lint and format", process.execPath, tool("@biomejs/biome/bin/biome", "check"));
checkWithJest("unit tests");
checkEach(
  "journeys",
  process.execPath,
  () => playwright(),
  ({ stats }) => ({ passed: stats.expected, failed: stats.unexpected + stats.flaky }),
);
finish();
