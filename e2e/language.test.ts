/*
 * Loads the worker app once per locale and checks a translated label before and after sign-in;
 * French stands for languages without a translation and has to get English.
 */
import { expect, home, test } from "./test";

test("the worker app speaks Spanish in a Spanish browser, and English in any other", async ({
  browser,
  sandbox,
}) => {
  for (const [locale, signUp, gigs] of [
    ["es-US", "REGÍSTRATE CON TU CORREO", "CHAMBAS"],
    ["fr-FR", "SIGN UP WITH EMAIL", "GIGS"],
  ] as const) {
    const page = await browser.newPage({ locale });
    await sandbox.open(page, "worker");
    await expect(page.getByRole("button", { name: signUp })).toBeVisible();
    await sandbox.openAs(page, "ana@example.com");
    await expect(home(page)).toContainText(gigs);
  }
});
