/*
 * Checks the notices a worker meets around gigs: missing equipment, the waitlist, and documents
 * that need more data first. The tests set up their situation through the sandbox before the app
 * reads it, then act on the notice until it leaves or lets them pass. In between, a request is
 * refused or lost, and the way forward has to remain open.
 */
import { dialog, expect, press, test } from "./test";

test.use({ stories: ["gigs", "onboarding"] });

test.describe("on a day without a gig", () => {
  // Replaces the file's stories for this group, so that no seeded gig stands in the way of the
  // notice.
  test.use({ stories: [] });

  test("a worker who lacks a tool can say that they have it by now", async ({ page, sandbox }) => {
    await sandbox.openAs(page, "ana@example.com");
    // The first answer gets lost.
    await sandbox.break({ method: "GET", path: "me/equipment/required", status: 500 });
    await page.getByRole("tab", { name: "GIGS" }).click();
    // Nothing is pressed to repeat the lost request; returning to the app has to do that.
    await sandbox.leaveAndReturn("worker");
    const notice = page.getByRole("button", { name: "See missing equipment" });
    await notice.click();
    const missing = page.getByRole("checkbox", { checked: false });
    const ok = page.getByRole("button", { name: "OK", exact: true });
    // The locator is looked up anew each time: a box that has been ticked no longer matches, so
    // first() moves on to the next one until none is left.
    while ((await missing.count()) > 0) await missing.first().click();
    await ok.click();
    await expect(notice).toBeHidden();
  });
});

test("who has joined a waitlist can leave it again, and hears it when that failed", async ({
  page,
  sandbox,
}) => {
  const [{ id: gigId }] = await sandbox.ask("/open-gigs");
  // Taken before Ana opens it, so that she is offered the waitlist.
  await sandbox.takeGig(gigId);
  await sandbox.openAs(page, "ana@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await sandbox.openGig(gigId);
  await page.getByRole("button", { name: "ADD ME TO WAITLIST" }).click();
  await expect(page.getByText("You have been added to the waitlist")).toBeVisible();

  const path = `me/shifts/${gigId}/waitlist/remove`;
  await sandbox.break({ method: "PUT", path, status: 500, message: "Not now." });
  const undo = page.getByRole("button", { name: "UNDO" });
  await undo.click();
  await expect(page.getByText("Not now.")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  // The refusal must leave both the place on the waitlist and UNDO as they were.
  await undo.click();
  const left = page.getByText("You have been removed from the waitlist");
  await expect(left).toBeVisible();
  await expect(left).toBeHidden();
});

test("nobody signs the documents before their birthday is known", async ({ page, sandbox }) => {
  const check = { name: "PhoneVerification", property: "phoneVerificationEnabled", value: true };
  await sandbox.tell("experiment", check);
  await sandbox.tell("approve", { email: "ben@example.com", approved: true });
  await sandbox.openAs(page, "ben@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await page.getByRole("button", { name: "Sign Documents" }).click();
  await expect(page.getByText("Please add your phone number and your birthday")).toBeVisible();
  await page.getByRole("button", { name: "EDIT" }).click();
  await press(page, "BIRTHDAY");
  // Sends the click straight to the year, wherever it lies in the scrolling list.
  await dialog(page).getByText("1995").dispatchEvent("click");
  await press(dialog(page), "OK");
  await page.getByPlaceholder("MOBILE PHONE NUMBER").fill("4155550101");
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("phone must be unique");
  await press(dialog(page), "OK");
  await page.getByPlaceholder("MOBILE PHONE NUMBER").fill("4155550189");
  // The birthday isn't entered again, so it must have survived the refused number.
  await press(page, "SAVE");
  // The new number is verified.
  await expect.poll(async () => (await sandbox.ask("/messages")).length).toBe(1);
  const [{ text }] = await sandbox.ask("/messages");
  // The message begins with the code, six characters long. The wait above makes sure that there is
  // a message to read.
  await page.getByPlaceholder("YOUR CODE").fill(text.slice(0, 6));
  await press(page, "VERIFY PHONE NUMBER");
  await press(page, "Sign Documents");
  await expect(page.getByPlaceholder("Your SSN or TIN")).toBeVisible();
});
