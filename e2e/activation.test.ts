/*
 * Drives the worker app through the forms that an approved Pro fills in before taking a gig: the
 * SSN, the coverage, a way to be paid, and a signature inside an embedded page. The helpers each
 * fill one form, and the tests string them together in the order in which the app shows the forms.
 * Faults are armed in the sandbox before the press that should meet them. The gig's id comes from
 * building the same story here that the sandbox is given.
 */
import type { Page } from "@playwright/test";
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import { button, CARD, dialog, expect, fillCard, press, storedTexts, test } from "./test";

const stories: Story[] = ["activation"];
test.use({ stories });
// The later one: a gig that starts today asks once more.
const gig = createWorld(stories).shifts.at(-1)?.id ?? 0;

// Four forms, and a signature of which the app hears only when it asks.
test.slow();

const SSN = "123456789";

async function giveNumber(page: Page, ssn: string) {
  await page.getByPlaceholder("Your SSN or TIN").fill(ssn);
  await press(page, "NEXT");
}

/**
 * An empty beneficiary is allowed: "Nora" reaches the papers by name, "" as "nobody".
 */
async function acceptCoverage(page: Page, beneficiary: string) {
  for (const name of [/^I accept/, /^I understand/, /^I have read/]) {
    await page.getByRole("checkbox", { name }).click();
  }
  await page.getByPlaceholder("BENEFICIARY NAME (optional)").fill(beneficiary);
  await press(page, "ACCEPT COVERAGE");
}

/**
 * Looked up anew at each use, so it may be called before the embedded page has loaded.
 */
const signingPage = (page: Page) => page.frameLocator("iframe");

test("an approved Pro gives what is needed to be paid, signs, and accepts a gig at once", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "gia@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await press(page, "Sign Documents");
  await giveNumber(page, "987654321");
  await acceptCoverage(page, "Rosa");

  // The papers of a wrong number come late, and nobody gets to see them.
  await press(page, "BACK");
  await press(page, "BACK");
  await sandbox.break({ method: "POST", path: "me/helloworks", status: 500, message: "No paper." });
  await giveNumber(page, SSN);
  await acceptCoverage(page, "Nora");

  await fillCard(page);
  const methods = "me/transfer_methods";
  await sandbox.break({ method: "POST", path: methods, status: 400, message: "Card declined." });
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Card declined.");
  await press(dialog(page), "OK");
  await expect(page.getByLabel("CARD NUMBER")).toHaveValue("4242 4242 4242 4242");
  await sandbox.break({ method: "POST", path: methods, delay: 500, drop: true });
  await button(page, "SAVE").dblclick();

  await expect(page.getByText("No paper.")).toBeVisible();
  await press(page, "TRY AGAIN");
  await expect(signingPage(page).getByText("Beneficiary: Nora")).toBeVisible();
  const sent = await sandbox.requests();
  // The declined attempt is one. The double click on SAVE, whose answer is dropped, may add just
  // one more: a third would mean that the card was sent twice.
  expect(sent.filter(({ method, path }) => method === "POST" && path === methods)).toHaveLength(2);
  await signingPage(page).getByRole("button", { name: "SIGN" }).click();

  await expect(page.getByText("Dishwasher").first()).toBeVisible();
  await sandbox.openGig(gig);
  await press(page, "ACCEPT GIG");
  await expect(dialog(page)).toContainText("CONGRATS GIA!");

  // The number and the card were typed and sent, so they could have ended up in the phone's
  // storage, the address or the reports. The three are joined to one text, which may hold neither.
  const kept = [await storedTexts(page), page.url(), JSON.stringify(await sandbox.ask("/reports"))];
  for (const secret of [SSN, CARD]) expect(kept.join()).not.toContain(secret);
});

test("a check needs an address, and the papers a birthday", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "gia@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await press(page, "Sign Documents");
  await giveNumber(page, SSN);
  await acceptCoverage(page, "");
  await page.getByRole("radio", { name: "Check by Mail" }).click();
  await press(page, "DONE");

  // No map knows where it lies.
  await page.getByPlaceholder("STREET ADDRESS").fill("PO Box 12");
  await page.getByPlaceholder("CITY").fill("Bolinas");
  // Typed small, and expected as CA in the saved line below.
  await page.getByPlaceholder("STATE").fill("ca");
  await page.getByPlaceholder("ZIP").fill("94924");
  // The forms beneath reach behind the phone's clock, this page doesn't.
  expect((await button(page, "BACK").boundingBox())?.y).toBeGreaterThanOrEqual(44);
  await press(page, "SAVE");
  await expect(page.getByText("PO Box 12, Bolinas, CA 94924")).toBeVisible();
  await press(page, "DONE");
  await expect(signingPage(page).getByText("Beneficiary: nobody")).toBeVisible();

  await sandbox.openAs(page, "ivo@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await press(page, "Sign Documents");
  await expect(dialog(page)).toContainText("birthday");
});
