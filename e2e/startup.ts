/*
 * Loads the worker page by turns from two servers, one with the bundle named on the command line
 * and one with the app itself. The medians are compared as a ratio, and the exit code is 1 when it
 * exceeds the limit.
 */
import { chromium } from "@playwright/test";
import { serve } from "../sandbox/server";

/** Measures both pages in turn, each with an empty cache, and fails when the app is too slow. */

const ROUNDS = 40;
const LIMIT = 2;

/**
 * Sorts the list in place. Of 40 times it takes index 20, the upper of the two middle ones.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

async function main(empty = "") {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const servers = [await serve(0, { bundle: empty }), await serve(0)];

  async function usableAfter(origin: string): Promise<number> {
    const page = await browser.newPage();
    await page.goto(`${origin}/worker/`, { waitUntil: "commit" });
    const ready = await page.waitForFunction(
      () => document.querySelector("input, [role=button]") && performance.now(),
    );
    const time = (await ready.jsonValue()) as number;
    await page.close();
    return time;
  }

  const times: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    // Taking turns spreads a slow spell of the machine over both pages.
    for (const [i, { origin }] of servers.entries()) times[i]?.push(await usableAfter(origin));
  }
  const [plain = 0, app = 0] = times.map(median);
  const ratio = app / plain;
  console.log(`
  Empty Expo page   ${plain.toFixed(0)} ms
  Worker app        ${app.toFixed(0)} ms, ${ratio.toFixed(2)} times as long (${LIMIT} is the limit)
`);
  await browser.close();
  process.exit(ratio > LIMIT ? 1 : 0);
}

main(process.argv[2]);
