import { check, checkEach, checkWithJest, finish } from "./count.mjs";
import { expo } from "./steps.mjs";

/**
 * `npm test`, and what the phones need: screens that they can draw, their bundles, and the projects they
 * build from.
 */

checkEach("npm test", "npm", () => ["test"]);

const drawing = ["--config", "scripts/phones/routes/jest.config.js", "--silent", "--forceExit"];
checkWithJest("every route on phones", ...drawing, "--maxWorkers=50%");

// One bundle serves both apps and all keys: it reads its settings from the phone.
for (const os of ["ios", "android"]) {
  const args = ["export", "--platform", os, "--no-bytecode", "--output-dir", `dist/${os}`];
  check(`${os}: bundle`, process.execPath, expo(...args), { env: { CI: "1" } });
  check(`${os}: start`, process.execPath, ["scripts/phones/bundle.mjs", `dist/${os}`, os]);
}
check("native projects", process.execPath, ["scripts/phones/projects.mjs"]);

finish();
