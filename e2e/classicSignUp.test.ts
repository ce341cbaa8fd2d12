/*
 * Walks through the sign-up with email in a real page while the sandbox refuses, delays or drops
 * chosen requests. The first test goes from the account over profile, equipment, jobs and
 * references to the approval, reloading on the way, and then asks the sandbox what it stored. The
 * second leaves while the account is being created and checks which fields are empty or filled
 * afterwards. The fill helpers for account and profile stop before the button that sends, so that
 * a test can first arrange how that request will fail.
 */
import type { Page } from "@playwright/test";
import {
  button,
  choosePhoto,
  dialog,
  expect,
  fillJob,
  fillReference,
  home,
  press,
  type Sandbox,
  test,
} from "./test";

test.use({ stories: ["onboarding"] });

const email = "mia@example.com";

async function fillAccount(page: Page) {
  await page.getByPlaceholder("EMAIL").fill(email);
  await page.getByPlaceholder("PASSWORD").fill("password");
  await page.getByPlaceholder("CELL PHONE").fill("4155550188");
}

async function fillProfile(page: Page) {
  await choosePhoto(page, "Photo Library");
  await page.getByPlaceholder("FIRST NAME").fill("Mia");
  await page.getByPlaceholder("LAST NAME").fill("Lund");
  await page.getByPlaceholder("STREET ADDRESS").fill("12 Valencia St");
  await page.getByPlaceholder("CITY").fill("San Francisco");
  await page.getByPlaceholder("STATE").fill("ca");
  await page.getByPlaceholder("ZIP").fill("94103");
  await press(page, "BIRTHDAY");
  // dispatchEvent fires the click on the element itself, without scrolling to it or waiting until
  // it can be clicked.
  await dialog(page).getByText("1995").dispatchEvent("click");
  await press(dialog(page), "OK");
}

async function addJob(page: Page) {
  await press(page, "ADD PAST OR CURRENT JOB");
  await fillJob(page, "RESTAURANT NAME");
  await press(page, "SAVE");
}

async function addSupervisor(page: Page) {
  await press(page, "ADD A REFERENCE");
  await press(dialog(page), "YES");
  await fillReference(page);
}

/** The next request is refused, which is told. Then the same press works. */
async function tryTwice(page: Page, sandbox: Sandbox, name: string, method: string, path: string) {
  // Has to be arranged before the press, because it catches the next request that matches. The
  // second press then goes through to the service.
  await sandbox.break({ method, path, status: 500, message: "Busy." });
  await press(page, name);
  await expect(dialog(page)).toContainText("Busy.");
  await press(dialog(page), "OK");
  await press(page, name);
}

test("a new worker closes the app on every page, loses nothing, and is in the app once approved", async ({
  page,
  sandbox,
}) => {
  test.slow();
  await sandbox.open(page, "worker");
  await press(page, "SIGN UP WITH EMAIL");
  await fillAccount(page);
  // The account exists now, but nobody hears of it.
  await sandbox.break({ method: "PUT", path: "me/worker", drop: true });
  // The first press creates the account but gets no answer, so the second one repeats the request
  // for an account that exists. That others is empty at the end shows that this made no second
  // worker.
  await press(page, "CREATE ACCOUNT");
  await press(dialog(page), "CLOSE");
  await press(page, "CREATE ACCOUNT");

  await fillProfile(page);
  await tryTwice(page, sandbox, "NEXT", "PUT", "me");
  await expect(page.getByRole("checkbox", { name: "Dishwasher" })).toBeVisible();
  await page.reload();
  // What was saved is there again on the page before.
  await press(page, "BACK");
  await expect(page.getByPlaceholder("STREET ADDRESS")).toHaveValue("12 Valencia St");
  await expect(page.getByRole("button", { name: /^BIRTHDAY \w+ \d+, 1995$/ })).toBeVisible();
  await press(page, "NEXT");

  await page.getByRole("checkbox", { name: "Dishwasher" }).click();
  await page.getByRole("checkbox", { name: "Non-Skid Shoes" }).click();
  await tryTwice(page, sandbox, "NEXT", "POST", "me/equipment/10");

  await addJob(page);
  await page.reload();
  await expect(page.getByText("Harbor Grill")).toBeVisible();
  const path = "me/work_history";
  await sandbox.break({ method: "POST", path, status: 500, message: "Busy." });
  await press(page, "NEXT");
  await expect(dialog(page)).toContainText("Busy.");
  await press(dialog(page), "OK");
  // The delay keeps the first request open while the second click of the double click lands.
  // Together with the refused try before, that makes three clicks on NEXT for one job, and
  // workHistory must still have length 1.
  await sandbox.break({ method: "POST", path, delay: 500 });
  await button(page, "NEXT").dblclick();

  await addSupervisor(page);
  await page.reload();
  await expect(page.getByText("Ida Strand")).toBeVisible();
  await press(page, "NEXT");
  await expect(page.getByText("APPLICATION IN REVIEW")).toBeVisible();
  // Nothing leads back into the sign-up.
  await page.keyboard.press("Escape");
  await page.reload();
  await expect(page.getByText("Harbor Grill")).toBeVisible();

  const { workers } = await sandbox.ask("");
  const [mia, ...others] = workers.filter((one: { email: string }) => one.email === email);
  expect(others).toHaveLength(0);
  expect(mia.workHistory).toHaveLength(1);
  expect(mia.userRolesDesired).toEqual([{ role: 120 }]);

  await sandbox.tell("approve", { email, approved: true });
  // The page is neither reloaded nor touched after the approval, so the app has to find out by
  // itself. Hence the longer timeout.
  await expect(home(page)).toBeVisible({ timeout: 10_000 });
});

test("who turns back while the account is created leaves only their invitation to the next person", async ({
  page,
  sandbox,
}) => {
  // Ana's invite link.
  await page.goto(`${sandbox.origin}/control/short-link/worker/ANA101`);
  await press(page, "SIGN UP WITH EMAIL");
  await fillAccount(page);
  // Keeps the request open for a second, so that BACK is pressed before its answer comes.
  await sandbox.break({ method: "PUT", path: "me/worker", delay: 1000 });
  await press(page, "CREATE ACCOUNT");
  await press(page, "BACK");
  // Goes on only when the sandbox has this request on record. Otherwise the form could be checked
  // before the account was even asked for.
  await expect.poll(async () => (await sandbox.requestsTo("me/worker")).length).toBe(1);
  await press(page, "SIGN UP WITH EMAIL");
  await expect(page.getByPlaceholder("EMAIL")).toHaveValue("");
  await expect(page.getByPlaceholder("REFERRAL CODE")).toHaveValue("ANA101");
  await expect(page.getByPlaceholder("PASSWORD")).toBeVisible();

  // Who has an account by now, and types the same again, goes on with it.
  await fillAccount(page);
  await page.getByPlaceholder("REFERRAL CODE").fill("BEN202");
  await press(page, "CREATE ACCOUNT");
  await expect(page.getByPlaceholder("FIRST NAME")).toBeVisible();
  // How to take a photo.
  await page.keyboard.press("Escape");
  // NEXT is not pressed after this, so the name is nowhere but in the app when the page is
  // reloaded below.
  await page.getByPlaceholder("FIRST NAME").fill("Mia");
  await press(page, "BACK");
  await expect(page.getByPlaceholder("REFERRAL CODE")).toHaveValue("BEN202");
  // What was typed on the next page waits there, also for another day.
  await page.reload();
  await press(page, "CREATE ACCOUNT");
  await expect(page.getByPlaceholder("FIRST NAME")).toHaveValue("Mia");
});
