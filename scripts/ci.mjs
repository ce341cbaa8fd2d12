import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { check, checkEach, finish } from "./count.mjs";
import { expo } from "./steps.mjs";

/**
 * `npm test`, and what the phones need: the bundles of both apps, and the projects they build from.
 */

checkEach("npm test", "npm", () => ["test"]);

for (const app of ["worker", "business"]) {
  const args = ["export", "--platform", "ios", "--platform", "android", "--output-dir"];
  check(`bundles of the ${app} app`, process.execPath, expo(...args, `dist/${app}`), {
    env: { APP: app, CI: "1" },
  });
}

// In a copy, since it writes into the project.
const copy = mkdtempSync(join(tmpdir(), "native-"));
for (const path of ["app.config.ts", "assets", "package.json", "src", "tsconfig.json"]) {
  if (existsSync(path)) cpSync(path, join(copy, path), { recursive: true });
}
symlinkSync(resolve("node_modules"), join(copy, "node_modules"));
for (const app of ["worker", "business"]) {
  const args = expo("prebuild", "--no-install", "--clean");
  check(`native projects of the ${app} app`, process.execPath, args, {
    cwd: copy,
    env: { APP: app, CI: "1" },
  });
}
rmSync(copy, { recursive: true, force: true });

finish();
