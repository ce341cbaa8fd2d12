import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

/** What the commands of this project share. This runs before anything is installed. */

process.chdir(join(dirname(fileURLToPath(import.meta.url)), ".."));

/** Expo would otherwise ask its makers' servers at every start, and wait for them. */
const quiet = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" };

/** Runs a command in view and says whether it succeeded. */
export function succeeds(command, args, { env, ...options } = {}) {
  const all = { ...process.env, ...quiet, ...env };
  return spawnSync(command, args, { stdio: "inherit", env: all, ...options }).status === 0;
}

/** Runs a command that the rest depends on. */
export function run(command, args, options) {
  if (!succeeds(command, args, options)) process.exit(1);
}

/** The arguments of a program from node_modules, for node itself to run on any system. */
export const tool = (path, ...args) => [join("node_modules", path), ...args];

export const expo = (...args) => tool("expo/bin/cli", ...args);

export const playwright = (...args) =>
  tool("@playwright/test/cli.js", "test", "--config", "e2e/playwright.config.ts", ...args);

function hashOf(paths) {
  const hash = createHash("sha256").update(process.version);
  const add = (path) => {
    if (statSync(path).isDirectory()) {
      for (const name of readdirSync(path).sort()) add(join(path, name));
    } else if (!path.includes(".test.")) {
      hash.update(path).update(readFileSync(path));
    }
  };
  paths.filter(existsSync).forEach(add);
  return hash.digest("hex");
}

/** Does a piece of work unless the mark says that it was done for just these files. */
function once(mark, paths, work) {
  const hash = hashOf(paths);
  if (existsSync(mark) && readFileSync(mark, "utf8") === hash) return;
  work();
  mkdirSync(dirname(mark), { recursive: true });
  writeFileSync(mark, hash);
}

export function install() {
  once("node_modules/.installed", ["package-lock.json"], () => {
    console.log("Installing the packages …");
    run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
      shell: process.platform === "win32",
    });
  });
}

const bundled = [
  "app.config.ts",
  "assets",
  "index.ts",
  "metro.config.js",
  "package-lock.json",
  "public",
  "src",
  "tsconfig.json",
];

/** One bundle serves both apps in the browser. */
export function buildForBrowser() {
  once("dist/web/.built", bundled, () => {
    console.log("Building the apps for the browser …");
    run(process.execPath, expo("export", "--platform", "web", "--output-dir", "dist/web"), {
      env: { CI: "1" },
    });
  });
}
