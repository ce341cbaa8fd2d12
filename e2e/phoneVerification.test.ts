/*
 * Verifies a worker's phone in two places: from the reminder above the tabs, and as a step of the
 * sign-up. Experiments switched on before the app opens decide which of them appears. The codes
 * come from the newest message in the sandbox, so the tests wait for the expected number of
 * messages before they read one.
 */
import type { Page } from "@playwright/test";
import type { Message } from "../sandbox/world/records/servers";
import { button, expect, press, signIn, test } from "./test";

test.use({ stories: ["onboarding"] });

const code = (page: Page) => page.getByRole("textbox", { name: "YOUR CODE" });
const latestCode = (messages: Message[]) => messages.at(-1)?.text.slice(0, 6) ?? "";

test("the bar above the tabs leads to the code, and back to the tab it was on", async ({
  page,
  sandbox,
}) => {
  const reminder = {
    name: "PhoneVerificationLoggedIn",
    property: "phoneVerificationLoggedInEnabled",
  };
  await sandbox.tell("experiment", { ...reminder, value: true });
  await sandbox.openAs(page, "ben@example.com");
  // Matches only while the tab is selected, so seeing it later proves the return to INBOX.
  const inbox = page.getByRole("tab", { name: "INBOX", selected: true });
  await page.getByRole("tab", { name: "INBOX" }).click();
  await press(page, "TEXT ME MY VERIFICATION CODE");
  await expect(code(page)).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(inbox).toBeVisible();

  await press(page, "TEXT ME MY VERIFICATION CODE");
  await code(page).fill("12a45");
  // The letter is dropped, which leaves four digits, too few for the button.
  await expect(code(page)).toHaveValue("1245");
  await expect(page.getByRole("button", { name: "VERIFY PHONE NUMBER" })).toBeDisabled();
  // The bar was pressed twice and each press sends a text. Reading before the second is there
  // would give the older code.
  await expect.poll(async () => (await sandbox.ask("/messages")).length).toBe(2);
  await code(page).fill(latestCode(await sandbox.ask("/messages")));
  await press(page, "VERIFY PHONE NUMBER");
  await expect(inbox).toBeVisible();
  await expect(page.getByText("Please secure your account")).toBeHidden();
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await expect(page.getByRole("link", { name: "More" })).toBeVisible();
});

test("the sign-up goes on after the code, also when the connection fails around it", async ({
  page,
  sandbox,
}) => {
  for (const [name, property] of [
    ["CorvaneSignUp", "corvaneSignUpEnabled"],
    ["PhoneVerification", "phoneVerificationEnabled"],
  ]) {
    await sandbox.tell("experiment", { name, property, value: true });
  }
  // The first text is never sent, so after RESEND CODE there is exactly one message.
  await sandbox.break({ method: "POST", path: "me/phone/new", status: 500, message: "Not sent" });
  await sandbox.open(page, "worker");
  await signIn(page, "ben@example.com");
  await expect(page.getByRole("dialog")).toContainText("Not sent");
  await press(page, "OK");
  await press(page, "RESEND CODE");
  await expect(button(page, "CODE SENT!")).toBeDisabled();
  expect(await sandbox.ask("/messages")).toHaveLength(1);
  // A corrected number gets a code of its own.
  await page.keyboard.press("Escape");
  await page.getByPlaceholder("MOBILE PHONE NUMBER").fill("4155550333");
  await press(page, "CREATE ACCOUNT");
  await expect.poll(async () => (await sandbox.ask("/messages")).length).toBe(2);
  const right = latestCode(await sandbox.ask("/messages"));

  // Always a wrong code, even if the right one happens to be 000000.
  await code(page).fill(right === "000000" ? "000001" : "000000");
  await press(page, "NEXT");
  await expect(page.getByRole("dialog")).toContainText("That code isn't right.");
  await press(page, "OK");

  // The phone is verified, but nobody hears of it. Then the code is used up.
  await sandbox.break({ method: "POST", path: "me/phone/verify", drop: true });
  // With this failing too, the app can't learn by asking that the phone is verified, and has to
  // report the connection.
  await sandbox.break({ method: "GET", path: "me", status: 500 });
  await code(page).fill(right);
  await press(page, "NEXT");
  await expect(page.getByRole("dialog")).toContainText("We can't reach Kelvo");
  await press(page, "OK");
  await press(page, "NEXT");
  // The second NEXT sends a used code, yet the sign-up must move on to its next step.
  await expect(page.getByRole("button", { name: "ADD WORK HISTORY" })).toBeVisible();
});
