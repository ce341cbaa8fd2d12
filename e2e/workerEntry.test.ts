/*
 * Checks where the worker app leads somebody who signs in, starts again, turns back or loses their
 * session. The tests set experiments and faults in the sandbox first, then act in the page and
 * read the outcome from its title, its buttons and the browser's storage. Where the same journey
 * has several variants, a table of rows makes one test of each.
 */
import type { Page } from "@playwright/test";
import {
  button,
  dialog,
  expect,
  fillJob,
  home,
  introduction,
  press,
  type Sandbox,
  signIn,
  storedTexts,
  test,
} from "./test";

test.use({ stories: ["applications", "onboarding"] });

/**
 * Returns a function of the page, as home is one, because the table below is built before any page
 * exists.
 */
const step = (name: string) => (page: Page) => button(page, name);
const ok = (page: Page) => page.getByRole("dialog").getByRole("button", { name: "OK" });

for (const [who, email, place] of [
  ["an approved worker home", "ana@example.com", home],
  ["another on with the sign-up", "ben@example.com", step("ADD WORK HISTORY")],
  ["a half-registered one back to their account", "finn@example.com", step("CREATE ACCOUNT")],
] as const) {
  test(`the same login leads ${who}`, async ({ page, sandbox }) => {
    const track = { name: "CorvaneSignUp", property: "corvaneSignUpEnabled" };
    await sandbox.tell("experiment", { ...track, value: true });
    // The start learns nothing of the track, so the sign-in asks again.
    for (let time = 1; time <= 2; time++) {
      // Each call breaks one request, so two calls are needed to break two. Both come before the
      // app opens, or its first request could slip through.
      await sandbox.break({ method: "GET", path: "api/experiment/CorvaneSignUp", status: 500 });
    }
    await sandbox.open(page, "worker");
    await signIn(page, email);
    await expect(place(page)).toBeVisible();
  });
}

test("each wrong password is told, and then the right one leads on", async ({ page, sandbox }) => {
  await sandbox.open(page, "worker");
  await signIn(page, "ana@example.com", "wrong");
  await ok(page).click();
  // The wrong password is still in the field, so Enter sends it a second time. The message must
  // come again, not only after the first try.
  await page.getByPlaceholder("Password").press("Enter");
  await expect(page.getByRole("dialog")).toContainText("Wrong email or password.");
  await ok(page).click();
  await page.getByPlaceholder("Password").fill("password");
  await page.getByRole("button", { name: "SIGN IN" }).click();
  await expect(home(page)).toBeVisible();
});

// A delay of 0 lets the logout through as usual, so both rows can share the same steps.
for (const [server, fault] of [
  ["answers", { delay: 0 }],
  ["can't be reached", { drop: true }],
] as const) {
  test(`whoever turns back from a sign-up leaves nothing on the phone, when the server ${server}`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.open(page, "worker");
    await signIn(page, "finn@example.com");
    await expect(page).toHaveTitle("SignUp");
    // The title can change before the storage is written. A reload at that moment would find
    // nothing to go on with.
    await expect.poll(() => storedTexts(page)).toContain("finn@");

    // The next start goes on with the sign-up, from which Finn turns back.
    await page.reload();
    await expect(page).toHaveTitle("SignUp");
    await expect(page.getByPlaceholder("EMAIL")).toHaveValue("finn@example.com");
    // Turning back sends the logout, so the fault has to be there before Escape is pressed.
    await sandbox.break({ method: "POST", path: "logout", ...fault });
    await page.keyboard.press("Escape");
    await signIn(page, "ana@example.com");
    await expect(home(page)).toBeVisible();
    // Ana's own data may be stored by now, so only Finn's email and the page of his sign-up are
    // looked for. It polls because they may disappear a little later than the home shows.
    await expect.poll(() => storedTexts(page)).not.toMatch(/finn@|DeroDoveri:registrationPage/);
  });
}

test("another service signs in, can be left again, and tells when it fails", async ({
  page,
  sandbox,
}) => {
  // The second button is the answer of the service: a cancel, a failure or the email of the
  // account that signs in.
  const ask = async (service: string, answer: string) => {
    await page.getByRole("button", { name: service }).click();
    await page.getByRole("button", { name: answer }).click();
  };
  await sandbox.open(page, "worker");
  await ask("Google", "Cancel");
  // Pressed right after the cancel, with no message to close in between.
  await ask("Facebook", "Let it fail");
  await expect(page.getByRole("dialog")).toContainText("Facebook Error");
  await ok(page).click();
  await ask("Apple", "stranger@example.com");
  await expect(page.getByRole("dialog")).toContainText("Nobody here has this account.");
  await ok(page).click();

  // The second time the record is known already, and it leads on all the same.
  for (let time = 1; time <= 2; time++) {
    await ask("Apple", "finn@example.com");
    await expect(page).toHaveTitle("SignUp");
    await page.keyboard.press("Escape");
    await expect(introduction(page)).toBeVisible();
  }
  await ask("Google", "ana@example.com");
  await expect(home(page)).toBeVisible();
});

test("a sign-up that was left goes on at the next start", async ({ page, sandbox }) => {
  await sandbox.open(page, "worker");
  await signIn(page, "finn@example.com");
  // Waits until the app has written its own page number, which could otherwise overwrite the one
  // that startAt puts there.
  await expect.poll(() => storedTexts(page)).toContain("registrationPage");
  // Puts a page number into the storage, as text, and starts the app anew. With the experiment
  // off, 0 leads to SignUp and 6 to EditProfile.
  const startAt = async (registrationPage: number, screen: string) => {
    await page.evaluate((left) => {
      localStorage.setItem("DeroDoveri:registrationPage", left);
    }, String(registrationPage));
    await page.reload();
    await expect(page).toHaveTitle(screen);
  };
  await startAt(0, "SignUp");
  await startAt(6, "EditProfile");
  const track = { name: "CorvaneSignUp", property: "corvaneSignUpEnabled", value: true };
  await sandbox.tell("experiment", track);
  // The same 0 leads to another screen now that the experiment is on.
  await startAt(0, "AccountCreation");
  // Nothing could be saved there without the token.
  await page.addInitScript(() => localStorage.removeItem("DeroDoveri:token"));
  // The script added above runs before the app's own at every load from here on, so this start has
  // to be the last one in the test.
  await startAt(2, "Tutorial");
});

/**
 * Ends the session on the server. Each of the three ways below calls it at its own moment, so the
 * app finds out differently each time.
 */
type End = () => Promise<void>;

/**
 * The app keeps running while the session ends, and notices when it comes back to the front.
 */
async function returns(_page: Page, sandbox: Sandbox, end: End) {
  await end();
  await sandbox.leaveAndReturn("worker");
}

/**
 * The blank page stops the app before the session ends, so only the next start can notice. Before
 * that the sign-up must be stored, or there would be no page to return to.
 */
async function restarts(page: Page, sandbox: Sandbox, end: End) {
  await expect.poll(() => storedTexts(page)).toContain("registrationPage");
  await page.goto("about:blank");
  await end();
  await sandbox.open(page, "worker");
}

/**
 * The session ends between filling in the job and saving it, so the save is the request that is
 * refused.
 */
async function savesJob(page: Page, _sandbox: Sandbox, end: End) {
  await press(page, "ADD WORK HISTORY");
  await fillJob(page, "BUSINESS NAME");
  await end();
  await press(page, "SAVE");
}

for (const [who, email, screen, act] of [
  ["wait for their approval", "lola@example.com", "EditProfile", returns],
  ["are in the classic sign-up", "finn@example.com", "SignUp", restarts],
  ["are in the short sign-up", "ben@example.com", "AddWorkHistory", savesJob],
] as const) {
  test(`a worker whose session ends while they ${who} signs in again, and is back on their page`, async ({
    page,
    sandbox,
  }) => {
    // Only the row with AddWorkHistory needs the experiment on. The other two switch it off
    // explicitly.
    const value = screen === "AddWorkHistory";
    const track = { name: "CorvaneSignUp", property: "corvaneSignUpEnabled", value };
    await sandbox.tell("experiment", track);
    await sandbox.open(page, "worker");
    await signIn(page, email);
    await expect(page).toHaveTitle(screen);

    await act(page, sandbox, () => sandbox.tell("end-session", { email }));
    await expect(dialog(page)).toContainText("Your session has ended.");
    await press(dialog(page), "OK");
    // The app is already at its login here, so signIn, which begins at the first screen, can't be
    // used.
    await page.getByPlaceholder("Email").fill(email);
    await page.getByPlaceholder("Password").fill("password");
    await press(page, "SIGN IN");
    await expect(page).toHaveTitle(screen);
  });
}
