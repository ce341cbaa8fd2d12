/*
 * Checks what workers see of their pay, their payment methods, their workplaces and their account,
 * and that each home leads to the menu. `sandbox.break` prepares a fault for a coming request, so
 * it stands before the step that sends it. `changeElsewhere` and `sandbox.tell` alter the servers'
 * records while the app is open, and the tests then look whether the screen keeps up. Reloads show
 * what was really saved and not merely displayed.
 */
import type { Locator, Page } from "@playwright/test";
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import type { User } from "../src/domain/records/user";
import {
  button,
  dialog,
  expect,
  holdBack,
  home,
  introduction,
  press,
  type Sandbox,
  signIn,
  signOut,
  storedTexts,
  test,
} from "./test";

/**
 * The sandbox and the world created below share these stories. With different ones, the id of
 * `bank` would mean nothing to the servers.
 */
const stories: Story[] = ["payments"];
test.use({ stories });
const bank = createWorld(stories).pros.transferMethods.find(({ last4 }) => last4 === "6789");
// Most of them start the app twice, to see what has stayed.
test.slow();

/**
 * `exact` matters, as "ME" would otherwise match any tab with these two letters in its name.
 */
const openMe = (page: Page) => page.getByRole("tab", { name: "ME", exact: true }).click();

async function openFromMore(page: Page, name: string) {
  await openMe(page);
  await page.getByRole("link", { name: "More" }).click();
  await press(page, name);
}

/** The same person changes it on another phone. */
const changeElsewhere = (page: Page, sandbox: Sandbox, data: object, path = "") =>
  page.request.put(`${sandbox.origin}/api/me${path}`, {
    headers: { "X-Kelvo-Client": "work-app" },
    data,
  });

/** In cents, as written in these rows. */
async function sumOf(rows: Locator) {
  // This doesn't wait for rows: with none on the page the sum is 0. Callers wait for the rows
  // first, or poll.
  const texts = await rows.allInnerTexts();
  // Takes the amount at the very end of a row. A row without one gives NaN, which spoils the sum
  // and fails the test instead of being skipped.
  const amounts = texts.map((text) => Number(text.match(/\$\s*([\d,]+\.\d\d)\s*$/)?.[1]) * 100);
  // Floating point leaves crumbs, as 1.1 * 100 gives 110.00000000000001, so the sum is rounded to
  // whole cents.
  return Math.round(amounts.reduce((sum, amount) => sum + amount, 0));
}

test("no cent gets lost between the weeks, their gigs and what is on its way", async ({
  page,
  sandbox,
}) => {
  const weeks = page.getByRole("button").filter({ hasText: /gigs? completed/ });
  const promise = "You will receive this payment by";
  const onTheirWay = weeks.filter({ hasText: promise });
  // A week is either on its way or paid, told apart by the promise in its row, so the two together
  // are `weeks`.
  const paid = weeks.filter({ hasNotText: promise });
  // The paid weeks come from this request and the others don't. While it fails, those on their way
  // must still show, with a way to try again.
  await sandbox.break({ method: "GET", path: "me/daily_balance_history", status: 500 });
  await sandbox.openAs(page, "lou@example.com");
  await openMe(page);
  await page.getByRole("tab", { name: "EARNINGS" }).click();
  await expect(onTheirWay.first()).toBeVisible();
  await expect(paid).toHaveCount(0);
  await press(page, "TRY AGAIN");
  await expect(paid).toHaveCount(3);
  // $556.43 in cents. The total has to stay the same through all that follows, wherever the money
  // is at the moment.
  expect(await sumOf(weeks)).toBe(556_43);
  const count = await weeks.count();

  // Two payments for one gig. One of which nobody can tell what it is for may arrive a week later.
  await onTheirWay.last().click();
  await expect(page.getByText("144.55").last()).toBeVisible();
  await press(page, "BACK");
  await onTheirWay.first().click();
  await expect(page.getByText("Correction")).toBeVisible();
  await expect(page.getByText("7.33").last()).toBeVisible();
  await press(page, "BACK");

  // It is paid out between the two questions, so neither answer has it, and the third one fails at first.
  await page.getByRole("tab", { name: "INBOX" }).click();
  // Both waits are set up before the tab is opened, or a quick answer could slip past them.
  const history = page.waitForResponse(/daily_balance_history/);
  const failure = page.waitForResponse((answer) => answer.status() === 500);
  // Holds back the payment records until the history has answered, and pays in between. The
  // history was then read too early to have the payment, and the records are read too late to have
  // it still on its way.
  await page.route(/payment_records/, async (route) => {
    await history;
    await sandbox.tell("pay", { email: "lou@example.com" });
    // Set only after the first history answer, so the failure hits the question that the app asks
    // again.
    await sandbox.break({ method: "GET", path: "me/daily_balance_history", status: 500 });
    await route.fallback();
  });
  await openMe(page);
  await failure;
  await page.unroute(/payment_records/);
  // With no complete answer, the rows from before have to stay, rather than a list that lacks a
  // week.
  await expect(weeks).toHaveCount(count);
  expect(await sumOf(weeks)).toBe(556_43);
  await page.getByRole("tab", { name: "INBOX" }).click();
  await openMe(page);
  // This visit gets all its answers: nothing is on its way any more, and the sum is still the
  // same.
  await expect(onTheirWay).toHaveCount(0);
  expect(await sumOf(weeks)).toBe(556_43);

  // They are still owed it.
  await sandbox.tell("approve", { email: "lou@example.com", approved: false });
  await page.reload();
  await openMe(page);
  await page.getByRole("tab", { name: "EARNINGS" }).click();
  // Polled, because the list is empty right after the reload.
  await expect.poll(() => sumOf(weeks)).toBe(556_43);
  await page.getByRole("link", { name: "More" }).click();
  await expect(button(page, "Payment Methods")).toBeVisible();
  // And they get their gigs back without a restart.
  await sandbox.tell("approve", { email: "lou@example.com", approved: true });
  await press(page, "BACK");
  await sandbox.leaveAndReturn("worker");
  await expect(page.getByRole("tab", { name: "GIGS" })).toBeVisible();
});

test("a new bank account exists once and gets the pay, until another way is chosen", async ({
  page,
  sandbox,
}) => {
  const ACCOUNT = "000111222333";
  const method = (name: string) => page.getByRole("radio", { name });
  // Reading the list may use the same path, so only the POST requests count as attempts to add an
  // account.
  const posts = async () =>
    (await sandbox.requestsTo("me/transfer_methods")).filter((one) => one.method === "POST");

  await sandbox.openAs(page, "lou@example.com");
  await openFromMore(page, "Payment Methods");
  await expect(method("4242")).toBeChecked();
  await method("4444").click();
  await expect(dialog(page)).toContainText("This payment method is not active.");
  await press(dialog(page), "OK");

  await press(page, "ADD");
  await press(page, "Direct Deposit");
  await page.getByPlaceholder("ROUTING NUMBER").fill("110000000");
  await page.getByPlaceholder("ACCOUNT NUMBER").fill(ACCOUNT);
  // The delay keeps the first request on its way while the second click lands. The lost answer
  // then tempts the app to send it again.
  await sandbox.break({ method: "POST", path: "me/transfer_methods", delay: 300, drop: true });
  await button(page, "SAVE").dblclick();
  await expect(dialog(page)).toContainText("Payment method successfully added!");
  await press(dialog(page), "CLOSE");
  // Neither the double click nor the lost answer may create a second account.
  expect(await posts()).toHaveLength(1);
  // These are the last four digits of `ACCOUNT`. The new method has become the default by itself.
  await expect(method("2333")).toBeChecked();

  await sandbox.break({ method: "PUT", path: "*", status: 500 });
  await method("4242").click();
  await expect(dialog(page)).toContainText("Unable to set up the default payment method.");
  await press(dialog(page), "OK");
  // After the refusal the mark goes back to the method that the servers still use.
  await expect(method("2333")).toBeChecked();
  // The last press counts, also while an earlier one is on its way.
  await sandbox.break({ method: "PUT", path: "*", delay: 300 });
  await method("6789").click();
  await method("4242").click();
  await expect(method("4242")).toBeChecked();

  // The reload asks the servers, so it shows that their last word is 4242 as well, and not just
  // the screen's.
  await page.reload();
  await openFromMore(page, "Payment Methods");
  await expect(method("4242")).toBeChecked();
  await expect(method("2333")).not.toBeChecked();
  // The page lies open while another one is chosen elsewhere.
  await changeElsewhere(page, sandbox, {}, `/transfer_methods/${bank?.id}/make_default`);
  await sandbox.leaveAndReturn("worker");
  await expect(method("6789")).toBeChecked();
  // Neither what the app stores on the phone nor what it reports may contain the whole account
  // number.
  const kept = [await storedTexts(page), JSON.stringify(await sandbox.ask("/reports"))];
  expect(kept.join()).not.toContain(ACCOUNT);
});

test("a check is promised only once the servers know where it goes", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "nia@example.com");
  // Stands for a worker who has no default method. The page has to open all the same.
  await sandbox.break({ method: "GET", path: "me/transfer_methods/default", status: 404 });
  await openFromMore(page, "Payment Methods");
  await press(page, "ADD");
  const town = { city: "San Francisco", state: "CA", zip: "94117" };
  // The address changes while the app is running, so the form has to fetch it anew to show 94117.
  await changeElsewhere(page, sandbox, { worker: { address: { line1: "1 Main St", ...town } } });
  await press(page, "Check by Mail");
  await expect(page.getByPlaceholder("ZIP")).toHaveValue("94117");
  await page.getByPlaceholder("STREET ADDRESS").fill("9 Fillmore St");
  await sandbox.break({ method: "PUT", path: "me", status: 400, message: "Unknown street." });
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Unknown street.");
  await press(dialog(page), "CLOSE");
  // The refusal must not empty the form: the next SAVE sends what was typed.
  await expect(page.getByPlaceholder("CITY")).toHaveValue("San Francisco");
  await press(page, "SAVE");
  await press(dialog(page), "CLOSE");
  await expect(page.getByRole("radio", { name: "Check By Mail" })).toBeChecked();
  const { workers } = await sandbox.ask("");
  const nia = workers.find((one: User) => one.email === "nia@example.com");
  // The street was typed by hand, so a number in `lat` shows that the address was looked up before
  // it was saved.
  expect(nia.worker.address).toMatchObject({ line1: "9 Fillmore St", lat: expect.any(Number) });
  // The first SAVE failed at the address. Had the check been created anyway, there would be a
  // second POST here.
  const [created, ...others] = (await sandbox.requests()).filter(
    ({ method, path }) => method === "POST" && path === "me/transfer_methods",
  );
  expect([created?.status, others]).toEqual([200, []]);
});

test("workplaces stand in the order that the worker wants, and a refused heart says so", async ({
  page,
  sandbox,
}) => {
  const hearts = page.getByRole("checkbox", { name: /^Favorite/ });
  // Both conditions have to hold, so this is the heart of that workplace and nothing else bearing
  // its name.
  const chelsea = hearts.and(page.getByLabel("Marisol Chelsea"));
  await sandbox.openAs(page, "lou@example.com");
  await openFromMore(page, "Where I've Worked");
  await expect(hearts.first()).toHaveAccessibleName("Favorite: Marisol Bayview");

  await page.getByPlaceholder("SEARCH").fill("chel");
  await expect(hearts).toHaveCount(1);
  await sandbox.break({
    method: "POST",
    path: "me/relationships/favorites",
    status: 500,
    message: "Not now.",
  });
  await chelsea.click();
  await expect(dialog(page)).toContainText("Not now.");
  await press(dialog(page), "OK");
  // The refused heart has to go out again. The fault is used up by then, so the next click
  // succeeds.
  await expect(chelsea).not.toBeChecked();
  await chelsea.click();
  await expect(chelsea).toBeChecked();
  await page.getByPlaceholder("SEARCH").fill("");

  await press(page, "SORT");
  await page.getByRole("radio", { name: "By Favorite" }).click();
  await press(page, "SAVE");
  // Bayview stood first before. With Chelsea as a favorite it moves to the end.
  await expect(hearts.last()).toHaveAccessibleName("Favorite: Marisol Bayview");
  await page.reload();
  await openFromMore(page, "Where I've Worked");
  await expect(hearts.last()).toHaveAccessibleName("Favorite: Marisol Bayview");
  await expect(chelsea).toBeChecked();
});

test("the account tells what was changed in its editors, with the apartment", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "lou@example.com");
  await openFromMore(page, "Edit Account Info");
  await expect(page.getByText("9 Fillmore St Apt 4, San Francisco, CA, 94117")).toBeVisible();
  await expect(page.getByText("Dishwasher, Bartender")).toBeVisible();
  await press(page, "EDIT: PERSONAL INFO");
  await page.getByPlaceholder("Apartment/Unit # (optional)").fill("Apt 7");
  // The editor is already open with the old e-mail. Saving the apartment must not write that one
  // back over the new.
  await changeElsewhere(page, sandbox, { email: "navarro@example.com" });
  // It is saved, although nobody hears of it.
  await sandbox.break({ method: "PUT", path: "me", drop: true });
  await press(page, "SAVE");
  await expect(page.getByText("9 Fillmore St Apt 7, San Francisco, CA, 94117")).toBeVisible();
  await expect(page.getByText("navarro@example.com")).toBeVisible();

  // Checks go to a PO box, of which no map knows where it lies.
  const box = { line1: "PO Box 12", city: "Bolinas", zip: "94924" };
  await changeElsewhere(page, sandbox, { worker: { address: box } });
  await press(page, "EDIT: PERSONAL INFO");
  await page.getByPlaceholder("EMAIL").fill("lou@example.com");
  // The address has no coordinates and none can be found. That must not stop a change of the
  // e-mail.
  await press(page, "SAVE");
  await expect(page.getByText("lou@example.com")).toBeVisible();

  // The next person on this phone keeps their own record.
  await press(page, "EDIT: PERSONAL INFO");
  // Keeps the save waiting for the map while Lou signs out and Nia signs in. If it went on after
  // that, it would write Lou's details into Nia's record.
  const release = await holdBack(page, /geocode/);
  await press(page, "SAVE");
  await press(page, "BACK");
  await press(page, "BACK");
  await press(page, "Sign Out");
  await signIn(page, "nia@example.com");
  await expect(home(page)).toBeVisible();
  const located = page.waitForResponse(/geocode/);
  release();
  await located;
  // The servers would refuse the other one's e-mail.
  await page.waitForTimeout(1000);
  await expect(dialog(page)).toBeHidden();
});

test("every home leads to the menu, and the menu out of the app", async ({ page, sandbox }) => {
  const tabs = new Set<string>();
  // Cleo is not allowed into the feed, and has no network tab either.
  for (const [email, approved, value] of [
    ["ana@example.com", true, true],
    ["ana@example.com", true, false],
    ["ana@example.com", false, true],
    ["ana@example.com", false, false],
    ["cleo@example.com", true, true],
    ["cleo@example.com", false, true],
  ] as const) {
    // Approval and experiment are set before the app opens, so that it starts with them.
    await sandbox.tell("approve", { email, approved });
    const network = { name: "NetworkTab", property: "networkTabEnabled", value };
    await sandbox.tell("experiment", network);
    await sandbox.openAs(page, email);
    // Runs of white space become one space, so that a mere difference in layout doesn't count as
    // other tabs.
    tabs.add((await home(page).innerText()).replace(/\s+/g, " "));
    await signOut(page);
    await expect(introduction(page)).toBeVisible();
  }
  // Six cases, six different rows of tabs. If two of them looked alike, the set would hold five.
  expect(tabs.size).toBe(6);
});
