/*
 * Follows a single gig from the list of offers through accepting, confirming, starting and
 * finishing to the review and the list of past gigs. No step waits for real time: the sandbox
 * moves the gig's hours, and the app notices when it comes back from the background. The id and
 * the codes are asked of the sandbox, and every stage needs the one before to have gone through.
 */
import type { Locator, Page } from "@playwright/test";
import { dialog, enterCode, expect, test } from "./test";

test.use({ stories: ["gigs"] });

/**
 * Takes the last visible button of that name, as a screen lying over another may repeat it. Pass a
 * dialog as `within` where both have it, as with START GIG.
 */
const press = (within: Page | Locator, name: string) =>
  within.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

test("a worker walks one gig through its day, from the offer to the review", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  const exclusive = page.getByRole("button", { name: /favorites/i }).first();
  // Over the open list. The one beside it can be there first.
  await page.mouse.move(180, 300);
  // Scrolls 200 pixels and looks for half a second, over and over, as the place of the offer in
  // the list isn't fixed.
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(exclusive).toBeVisible({ timeout: 500 });
  }).toPass();
  await exclusive.click();
  await press(page, "GOT IT!");
  await press(page, "ACCEPT GIG");
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  await press(page, "NOT INTERESTED");

  // The last gig that needs codes is the new one.
  type Gig = { id: number; codes: { shiftStartCode: string; shiftEndCode: string } };
  const gigs = async (): Promise<Gig[]> => sandbox.ask("/gig-days");
  const id = (await gigs()).findLast(({ codes }) => codes)?.id ?? 0;
  // A code belongs to a day, and the gig is moved.
  const codes = async () => (await gigs()).find((gig) => gig.id === id)?.codes as Gig["codes"];
  /** Time goes by while the app lies in the background. */
  const comeBack = async (time: { startsIn: number } | { endsIn: number }) => {
    await sandbox.tell("move-gig", { gigId: id, ...time });
    // Listening starts before the app returns, since the answer could otherwise be over before
    // anyone waits for it.
    const answer = page.waitForResponse(/state=current/);
    await sandbox.leaveAndReturn("worker");
    await answer;
  };
  await sandbox.tell("remind", { gigId: id });
  await sandbox.openGig(id);
  await expect(page).toHaveTitle("GigDetail");
  await press(page, "CONFIRM");
  await expect(page.getByText("Thanks for confirming!")).toBeVisible();
  await press(page, "CLOSE");

  await sandbox.tell("move", { lat: 37.7582, lng: -122.4188 });
  await comeBack({ startsIn: -1 });
  // Who is known to be at the door needs no search, which would find this phone elsewhere.
  const elsewhere = { status: "granted", lat: 40.7, lng: -74 };
  await page.route("**/control/location", (route) => route.fulfill({ json: elsewhere }));
  await press(page, "START GIG");
  await enterCode(page, (await codes()).shiftStartCode);
  await press(dialog(page), "START GIG");
  await expect(dialog(page)).toContainText("YOU'RE CHECKED IN");
  await page.keyboard.press("Escape");

  // Forty minutes past the end, so the time worked is longer than planned and the pay below has to
  // include it.
  await comeBack({ endsIn: -40 });
  await press(page, "FINISH GIG");
  await enterCode(page, (await codes()).shiftEndCode);
  await press(dialog(page), "NEXT");
  await dialog(page).getByRole("button", { name: "LOCATION CONTACT" }).click();
  await page.getByText("Dana Reyes").last().click();
  await press(dialog(page), "FINISH GIG");
  await expect(dialog(page)).toContainText("YOU'RE ALL DONE");
  // Six hours and most of another, at $20.50.
  const [earned = ""] = (await dialog(page).innerText()).match(/\$13[5-7]\.\d\d/) ?? [];
  // Amounts from $135.00 to $137.99 count, which at $20.50 is about 6.59 to 6.73 hours, for the
  // minutes vary with the run. The test stops here if none was shown, because the list of past
  // gigs is later searched for this very amount.
  expect(earned).not.toBe("");
  await press(dialog(page), "RATE GIG NOW");
  await page.getByRole("radio", { name: "YES" }).click();
  await press(page, "NEXT");
  await page.getByText("WRITE A REVIEW", { exact: true }).click();
  await page.getByRole("textbox", { name: "REVIEW" }).fill("Kind people, good food.");
  await press(page, "DONE");
  await press(page, "NEXT");
  await press(page, "SKIP THIS STEP");
  await page.getByRole("tab", { name: "PAST" }).click();
  await expect(page.getByText(earned)).toBeVisible();
  await expect(page.getByText(/^You rated /).first()).toBeVisible();
});
