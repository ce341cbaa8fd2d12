import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { succeeds } from "./steps.mjs";

/** Counts what passes and what fails, and goes on after a failure: one run tells all there is to mend. */

const REPORTS = "dist/reports";
const total = { passed: 0, failed: 0 };

export function add({ passed, failed }) {
  total.passed += passed;
  total.failed += failed;
}

/** A step that either works or doesn't. */
export function check(name, command, args, options) {
  console.log(`\n> ${name}`);
  const isFine = succeeds(command, args, options);
  add({ passed: isFine ? 1 : 0, failed: isFine ? 0 : 1 });
}

/** A runner that reports on its tests to a file. One that breaks down before has failed too. */
export function checkEach(name, args, read) {
  console.log(`\n> ${name}`);
  mkdirSync(REPORTS, { recursive: true });
  const report = join(REPORTS, `${name.replaceAll(" ", "-")}.json`);
  rmSync(report, { force: true });
  const isFine = succeeds(process.execPath, args(report), { env: { REPORT: report } });
  let result = { passed: 0, failed: 0 };
  try {
    result = read(JSON.parse(readFileSync(report, "utf8")));
  } catch {}
  add({ ...result, failed: isFine ? result.failed : Math.max(result.failed, 1) });
}

/** The last line of every run. */
export function finish() {
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed > 0 ? 1 : 0);
}
