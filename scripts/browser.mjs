import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { buildForBrowser, install, succeeds } from "./steps.mjs";

/** The browser of the journeys: the one that `CHROMIUM` names, or the machine's own. */

const names = [
  // Without windows and menus it needs half the processor time.
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome.exe",
];
const elsewhere = ["/Applications/Google Chrome.app/Contents/MacOS/Google Chrome"];

const find = () =>
  [
    process.env.CHROMIUM ?? "",
    ...(process.env.PATH ?? "")
      .split(delimiter)
      .flatMap((folder) => names.map((name) => join(folder, name))),
    ...elsewhere,
  ].find((path) => path && existsSync(path));

/** Works on Debian and systems based on it; elsewhere it does nothing. */
function installFromPackages() {
  if (process.getuid?.() !== 0) return;
  const options = { stdio: "ignore", env: { DEBIAN_FRONTEND: "noninteractive" } };
  if (!succeeds("apt-get", ["--version"], options)) return;
  console.log("Installing Chromium from the system's packages …");
  succeeds("apt-get", ["update"], options);
  const install = (name) => succeeds("apt-get", ["install", "--yes", name], options);
  install("chromium-headless-shell") || install("chromium");
}

function chromium() {
  if (!find()) installFromPackages();
  const path = find();
  if (path) return path;
  console.error(
    "The journeys need Chromium or Chrome. Install one, or name it: CHROMIUM=/path/to/chrome npm test",
  );
  process.exit(1);
}

/** Everything that has to be there before a real browser can open the apps. */
export function prepareBrowser() {
  install();
  process.env.CHROMIUM = chromium();
  buildForBrowser();
}
