import { defineConfig } from "@playwright/test";

// `npm test` asks for a report that it can count.
const { REPORT, CHROMIUM, TRACE } = process.env;

export default defineConfig({
  testDir: ".",
  outputDir: "../test-results",
  fullyParallel: true,
  workers: "100%",
  forbidOnly: Boolean(process.env.CI),
  // Both are twice the usual: a busy machine may need longer.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [["list"], ...(REPORT ? [["json", { outputFile: REPORT }] as const] : [])],
  use: {
    // A button that is missing fails here, not at the end of the journey's time.
    actionTimeout: 20_000,
    viewport: { width: 375, height: 812 },
    screenshot: "only-on-failure",
    // It doubles the processor time, so only who looks for a fault records one: TRACE=1.
    trace: TRACE ? "retain-on-failure" : "off",
    launchOptions: { executablePath: CHROMIUM },
  },
});
