import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

/** Shared by the npm commands. Runs before anything is installed, so it needs Node alone. */

process.chdir(join(dirname(fileURLToPath(import.meta.url)), ".."));

/**
 * Without the first two Expo contacts its own servers at every start, and waits for them. Without the last
 * the apps of a sandbox would talk to the servers of a release that was built here.
 */
export const quiet = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", EXPO_NO_DOTENV: "1" };

/** Runs a command, shows its output, and returns whether it succeeded. */
export function succeeds(command, args, { env, ...options } = {}) {
  const all = { ...process.env, ...quiet, ...env };
  return spawnSync(command, args, { stdio: "inherit", env: all, ...options }).status === 0;
}

/** The same for a command that the rest depends on: when it fails, everything stops. */
export function run(command, args, options) {
  if (!succeeds(command, args, options)) process.exit(1);
}

/** Arguments that make node run a program from node_modules, on any system. */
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

/** Skips the work when the marker file says it was done for exactly these files. */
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
