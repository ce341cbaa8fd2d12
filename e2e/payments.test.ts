/*
 * Covers how a business pays: adding a card, confirming a bank account by its deposits, and
 * switching between billing accounts. Each test begins with `openPayments`. The world created here
 * has the same story as the sandbox, so its ids and last digits can be used to aim faults at
 * requests and to recognize rows on the page.
 */
import type { Page } from "@playwright/test";
import { createWorld } from "../sandbox/seeds/createWorld";
import {
  button,
  dialog,
  expect,
  fillCard,
  holdBack,
  press,
  type Sandbox,
  storedTexts,
  test,
} from "./test";

test.use({ stories: ["account"] });

const { billing, organizations } = createWorld(["account"]);
const bakery = organizations.find(({ name }) => name === "Hollis Bakery");
const methods = `organizations/${bakery?.id}/charge_methods`;

async function openPayments(page: Page, sandbox: Sandbox, email: string) {
  await sandbox.openAs(page, email);
  // The link reaches the app as an event while it is running, so the sign-in has to come first.
  await sandbox.happen("business", "url", { url: "kelvo://payments" });
}

test("a card is added once it pays for its account, and never twice", async ({ page, sandbox }) => {
  await openPayments(page, sandbox, "nell@example.com");
  await press(page, "ADD PAYMENT METHOD");
  await fillCard(page);
  // Two faults for one SAVE: the card is created but the answer is lost, and then making it the
  // default is refused.
  await sandbox.break({ method: "POST", path: methods, drop: true });
  await sandbox.break({ method: "PUT", path: "*", status: 400, message: "Not this one." });
  await button(page, "SAVE").dblclick();
  await expect(dialog(page)).toContainText("Not this one.");
  await press(dialog(page), "OK");
  // Whoever turns back meanwhile hears of it, too.
  const release = await holdBack(page, /make_default/);
  // This SAVE has to go on with the card that exists already. Creating it again would show up as a
  // second POST below.
  await press(page, "SAVE");
  await press(page, "BACK");
  await expect(page.getByPlaceholder("NAME ON CARD")).toBeHidden();
  release();
  await expect(dialog(page)).toContainText("Payment method successfully added!");
  await press(dialog(page), "CLOSE");

  await expect(page.getByText("•••• 4242")).toBeVisible();
  await expect(button(page, "ADD PAYMENT METHOD")).toBeHidden();
  const sent = await sandbox.requestsTo(methods);
  expect(sent.filter(({ method }) => method === "POST")).toHaveLength(1);
  const reports = JSON.stringify(await sandbox.ask("/reports"));
  // Eight digits are searched for, because the last four may be shown.
  expect(reports + (await storedTexts(page)) + page.url()).not.toContain("42424242");
});

test("a bank account that was typed in pays after its two deposits were confirmed", async ({
  page,
  sandbox,
}) => {
  const deposit = (name: string) => page.getByRole("textbox", { name });
  async function verify(first: string, second: string) {
    await deposit("DEPOSIT 1").fill(first);
    await deposit("DEPOSIT 2").fill(second);
    await press(page, "VERIFY DEPOSIT");
  }
  await openPayments(page, sandbox, "nell@example.com");
  await press(page, "ADD PAYMENT METHOD");
  await page.getByRole("radio", { name: "ACH Bank Transfer" }).click();
  await page.getByText("Use Manual Verification").click();
  await page.getByRole("textbox", { name: "ROUTING NUMBER" }).fill("021000021");
  await page.getByRole("textbox", { name: "ACCOUNT NUMBER" }).fill("000123456789");
  await press(page, "SAVE");
  await press(dialog(page), "CLOSE");

  await press(page, "VERIFY PAYMENT METHOD");
  await expect(deposit("DEPOSIT 1")).toBeFocused();
  // Digits are read as cents from the right, so 501 becomes $5.01. Typing without a click also
  // relies on the focus checked above.
  await page.keyboard.type("501");
  await expect(deposit("DEPOSIT 1")).toHaveValue("$5.01");
  // The second deposit is 34 cents, not 43. The wrong amounts stay in the fields afterwards, to be
  // corrected.
  await verify("0.12", "0.43");
  await expect(dialog(page)).toContainText("The verification code failed.");
  await press(dialog(page), "CLOSE");
  await expect(deposit("DEPOSIT 2")).toHaveValue("$0.43");
  // The amounts are right this time, so the message has to be the servers' own and not blame the
  // deposits.
  await sandbox.break({ method: "PUT", path: "*", status: 503, message: "We are busy." });
  await verify("0.12", "0.34");
  await expect(dialog(page)).toContainText("We are busy.");
  await press(dialog(page), "CLOSE");
  // The deposits are confirmed but the answer is lost. The page has to find out that there is
  // nothing left to verify.
  await sandbox.break({ method: "PUT", path: "*", drop: true });
  await verify("0.12", "0.34");
  await expect(page.getByText("BILLING ACCOUNT")).toBeVisible();
  await expect(button(page, "VERIFY PAYMENT METHOD")).toBeHidden();
});

test("each billing account shows its own method, however late the answers come", async ({
  page,
  sandbox,
}) => {
  // Both accounts have the same name, so the tests tell them apart by their position in the list
  // and the digits of their method.
  const [first, second] = billing.accounts.filter(({ name }) => name === "Marisol Events");
  // Looks the digits up in the seeds, which don't change. After 1881 is chosen for the second
  // account, its row is therefore found by `methodOf(first)`, and after 6789 by
  // `methodOf(second)`.
  const last4 = (account = first) =>
    billing.methods.find(({ id }) => id === account?.defaultChargeMethodId)?.last4;
  const methodOf = (account = first) => page.getByText(`•••• ${last4(account)}`, { exact: true });
  await openPayments(page, sandbox, "dana@example.com");
  // Whichever account is shown: the calendar leads here to verify it.
  await expect(page.getByText(`UNVERIFIED •••• ${last4(second)}`)).toBeVisible();
  const choose = async (index: number) => {
    await page.getByRole("button", { name: /^BILLING ACCOUNT/ }).click();
    await page.getByRole("radio", { name: "Marisol Events" }).nth(index).click();
  };
  // The answer for the first account comes after the second was chosen. It must not replace what
  // is shown for the second.
  const release = await holdBack(page, new RegExp(`billing_accounts/${first?.id}/`));
  await choose(0);
  await choose(1);
  await expect(methodOf(second)).toBeVisible();
  release();
  await choose(0);
  await expect(methodOf(first)).toBeVisible();
  await choose(1);
  await expect(methodOf(second)).toBeVisible();

  // The second tap corrects the first.
  await methodOf(second).click();
  // Each save takes a second, so 1881 is tapped while 4444 is still being saved.
  await sandbox.break({ method: "PUT", path: "*", delay: 1000 });
  for (const last4 of ["4444", "1881"]) {
    await page.getByRole("radio", { name: last4 }).click();
  }
  await expect(page.getByText("EDIT PAYMENT METHOD")).toBeHidden();
  await expect(methodOf(first)).toBeVisible();

  // So it does when the page was closed in between, and the first is slow to arrive.
  const chooseMethod = async (last4: string) => {
    await methodOf(first).click();
    await page.getByRole("radio", { name: last4 }).click();
  };
  let arrive = () => {};
  // The function given to a promise runs at once, so `arrive` is the real one before any request
  // can be held.
  const isLate = new Promise<void>((done) => (arrive = done));
  // Holds back the first choice only. The later one isn't held here.
  await page.route(/make_default/, (route) => isLate.then(() => route.continue()), { times: 1 });
  await chooseMethod("4444");
  await press(page, "BACK");
  await chooseMethod("6789");
  const isSaved = page.waitForResponse(/make_default/);
  arrive();
  await isSaved;
  await expect(page.getByText("EDIT PAYMENT METHOD")).toBeHidden();
  // Going to the other account and back shows that 6789 has stayed, and 4444 didn't win by
  // arriving late.
  await choose(0);
  await choose(1);
  await expect(methodOf(second)).toBeVisible();
});
