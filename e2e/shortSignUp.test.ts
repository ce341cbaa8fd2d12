/*
 * Walks a new worker through the short sign-up against a sandbox server that each test has to
 * itself. Before each test the experiment is switched on, an invite link is opened and the email
 * sign-up chosen, so both tests begin at the empty account form. The first breaks one request
 * after another and at the end asks the sandbox what was really stored. The second interrupts the
 * sign-up with reloads, a lost connection and a step back, and watches what the phone remembers.
 */
import type { Page } from "@playwright/test";
import {
  button,
  choosePhoto,
  dialog,
  expect,
  fillJob,
  home,
  introduction,
  press,
  signIn,
  storedTexts,
  test,
} from "./test";

test.use({ stories: ["onboarding"] });

test.beforeEach(async ({ page, sandbox }) => {
  const track = { name: "CorvaneSignUp", property: "corvaneSignUpEnabled", value: true };
  // The switch must be set before the page opens, because the app already asks for it when it
  // starts.
  await sandbox.tell("experiment", track);
  // Ana's invite link.
  await page.goto(`${sandbox.origin}/control/short-link/worker/ANA101`);
  await press(page, "SIGN UP WITH EMAIL");
});

/**
 * Only fills the form and sends nothing, so a test can still replace a single field before it
 * presses the button.
 */
async function fillAccount(page: Page, email: string) {
  await page.getByPlaceholder("FIRST NAME").fill("Mia");
  await page.getByPlaceholder("LAST NAME").fill("Lund");
  await page.getByPlaceholder("EMAIL").fill(email);
  await page.getByPlaceholder("MOBILE PHONE NUMBER").fill("4155550188");
  await page.getByPlaceholder("PASSWORD").fill("password");
}

test("a cook signs up in four steps, and lost answers cost them nothing", async ({
  page,
  sandbox,
}) => {
  await fillAccount(page, "cleo@example.com");
  // This password stays in the form when the email changes below, so it becomes Mia's too.
  await page.getByPlaceholder("PASSWORD").fill("not hers");
  await press(page, "CREATE ACCOUNT");
  await expect(dialog(page)).toContainText("You may already have");
  await press(dialog(page), "CLOSE");

  // The account exists now, but nobody hears of it, and then not of the sign-in either.
  await page.getByPlaceholder("EMAIL").fill("mia@example.com");
  // The first round loses the answer to users/new, the second that to login, and the press after
  // the loop gets through. A fault hits the next request of its kind, so it is set before the
  // press.
  for (const path of ["users/new", "login"]) {
    await sandbox.break({ method: "POST", path, drop: true });
    await press(page, "CREATE ACCOUNT");
    await expect(dialog(page)).toContainText("We can't reach Kelvo");
    await press(dialog(page), "CLOSE");
  }
  await press(page, "CREATE ACCOUNT");
  await press(page, "ADD WORK HISTORY");

  await fillJob(page, "BUSINESS NAME");
  // The fault is used up by the first press. The second SAVE goes out without filling the form
  // again, so a failure must leave the job in place.
  await sandbox.break({ method: "POST", path: "me/work_history", status: 500, message: "Busy" });
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Busy");
  await press(dialog(page), "OK");
  await press(page, "SAVE");

  // OK gives the failed upload up, so the second round picks the photo again. TRY AGAIN then sends
  // it with no fault left.
  for (const answer of ["OK", "TRY AGAIN"]) {
    await sandbox.break({ method: "POST", path: "storage", status: 500 });
    await choosePhoto(page, "PHOTO LIBRARY");
    await press(dialog(page), answer);
  }
  await press(page, "NEXT: FIND YOUR NETWORK");
  await press(page, "Sync contacts");
  await expect(page.getByText("Invited you to Kelvo")).toBeVisible();
  await press(page, "CONNECT Cleo Marsh");
  await expect(button(page, "CONNECT Cleo Marsh")).toBeHidden();
  await press(page, "FINISH");
  await expect(home(page)).toBeVisible();

  // An empty path asks for the whole state of the sandbox. One Mia with one job proves that the
  // repeated presses created nothing twice.
  const { workers } = await sandbox.ask("");
  const mia = workers.filter(({ email }: { email: string }) => email === "mia@example.com");
  expect(mia).toHaveLength(1);
  expect(mia[0].workHistory).toHaveLength(1);
  expect(mia[0].photoUrl).toContain("/storage/");

  await sandbox.tell("approve", { email: "mia@example.com", approved: true });
  // The approval happens on the server alone. Coming back from the background gives the app a
  // reason to ask for it.
  await sandbox.leaveAndReturn("worker");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await expect(page.getByText("Sign Documents")).toBeVisible();
});

test("an unfinished sign-up goes on where it was left, and who turns back is signed out", async ({
  page,
  sandbox,
}) => {
  await fillAccount(page, "mia@example.com");
  // The reports know who this is before anybody has told more of them.
  await sandbox.break({ method: "GET", path: "me", status: 500 });
  await press(page, "CREATE ACCOUNT");
  const reports = async () => JSON.stringify(await sandbox.ask("/reports"));
  // The id must not begin with 0, so a report with an empty id of 0 doesn't pass.
  await expect.poll(reports).toMatch(/"performedByUserId":[1-9]/);
  await expect(button(page, "ADD WORK HISTORY")).toBeVisible();
  // No way leads back from this step.
  await page.keyboard.press("Escape");
  await sandbox.open(page, "worker");
  await expect(button(page, "ADD WORK HISTORY")).toBeVisible();
  // Without a connection nobody says which of the sign-ups it was.
  await page.route(/\/(api|experiments)\//, (route) => route.abort());
  // The page itself still loads, as only calls to the api and the experiments are aborted. The
  // step must therefore come from what the phone has stored.
  await page.reload();
  await expect(button(page, "ADD WORK HISTORY")).toBeVisible();
  await page.unrouteAll();

  // Without its storage the app starts signed out, but only after a new load, as the running page
  // still has its state in memory.
  await page.evaluate(() => localStorage.clear());
  await sandbox.open(page, "worker");
  await signIn(page, "finn@example.com");
  await expect(button(page, "CREATE ACCOUNT")).toBeVisible();
  await page.reload();
  await expect(page.getByPlaceholder("EMAIL")).toHaveValue("finn@example.com");
  // He has one.
  await expect(page.getByPlaceholder("PASSWORD")).toBeHidden();
  await page.keyboard.press("Escape");
  await expect(button(page, "CREATE ACCOUNT")).toBeHidden();
  await expect(introduction(page)).toBeVisible();
  // Checked once and not polled: the email must be gone by the time the introduction shows.
  expect(await storedTexts(page)).not.toContain("finn@example.com");
});
