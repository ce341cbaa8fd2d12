import { mkdirSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { resolve } from "node:path";
import { prepareBrowser } from "./browser.mjs";
import { expo, run, tool } from "./steps.mjs";

/**
 * How long an answer takes on its way into the store, against reading it, and how long until the
 * worker app's first screen can be used, against an empty Expo page.
 */

prepareBrowser();

run(process.execPath, tool("jest/bin/jest.js", "src/state/speed"), { env: { BENCH: "1" } });

// The empty page is a project of its own with the same packages.
const empty = resolve("dist/bench");
rmSync(empty, { recursive: true, force: true });
mkdirSync(empty, { recursive: true });
symlinkSync(resolve("node_modules"), `${empty}/node_modules`);
writeFileSync(`${empty}/package.json`, '{ "name": "empty", "main": "index.js" }');
writeFileSync(`${empty}/app.json`, '{ "expo": { "name": "Empty", "slug": "empty" } }');
writeFileSync(
  `${empty}/index.js`,
  `import { registerRootComponent } from "expo";
import { createElement } from "react";
import { TextInput } from "react-native";
registerRootComponent(() => createElement(TextInput, { placeholder: "Email" }));
`,
);
run(process.execPath, expo("export", "--platform", "web", "--output-dir", "out"), {
  cwd: empty,
  env: { CI: "1" },
});
run(process.execPath, ["--import", "tsx", "e2e/startup.ts", `${empty}/out`]);
