import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { succeeds, tool } from "./steps.mjs";

/**
 * Counts what passes and fails. A failure stops nothing: one run shows everything there is to fix.
 */

const REPORTS = "dist/reports";
const total = { passed: 0, failed: 0 };

function add({ passed, failed }) {
  total.passed += passed;
  total.failed += failed;
}

/** A step that either works or doesn't. */
export function check(name, command, args, options) {
  console.log(`\n> ${name}`);
  const isFine = succeeds(command, args, options);
  add({ passed: isFine ? 1 : 0, failed: isFine ? 0 : 1 });
}

/** Runs many tests, which report to the file named in `REPORT`. A crash counts as a failure too. */
export function checkEach(name, command, args, read = (counted) => counted) {
  console.log(`\n> ${name}`);
  mkdirSync(REPORTS, { recursive: true });
  const report = resolve(join(REPORTS, `${name.replaceAll(" ", "-")}.json`));
  rmSync(report, { force: true });
  const isFine = succeeds(command, args(report), { env: { REPORT: report } });
  let counted = { passed: 0, failed: 0 };
  try {
    counted = read(JSON.parse(readFileSync(report, "utf8")));
  } catch {
    console.error(`${name} broke down before it could report.`);
  }
  add({ ...counted, failed: isFine ? counted.failed : Math.max(counted.failed, 1) });
}

export const checkWithJest = (name, ...args) =>
  checkEach(
    name,
    process.execPath,
    (report) => tool("jest/bin/jest.js", "--json", "--outputFile", report, ...args),
    ({ numPassedTests, numFailedTests }) => ({ passed: numPassedTests, failed: numFailedTests }),
  );

/** The last line of every run. */
export function finish() {
  if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify(total));
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed > 0 ? 1 : 0);
}
