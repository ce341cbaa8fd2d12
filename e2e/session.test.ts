/*
 * Signs people in and out and checks what the app shows and what stays on the phone when answers
 * are slow, lost or refused, or when the server has ended the session. The usual course is to open
 * the app as somebody, set up a failure, then reload or return to the app and look for the home or
 * the introduction. A failure waits for the next matching request, and several for one path are
 * used up in order, so some tests first let the running start finish. What is left behind is
 * searched through storedTexts.
 */
import {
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

test.use({ stories: ["gigs", "onboarding"] });

/** The gate and the home have both asked who this is. What is broken now goes wrong at the next start. */
const startIsOver = (sandbox: Sandbox) =>
  expect.poll(async () => (await sandbox.requestsTo("me")).length).toBe(2);

test("both apps side by side: each signs in, survives a reload and signs out alone", async ({
  context,
  sandbox,
}) => {
  // The two apps start seven times.
  test.slow();
  // Two pages of one context share cookies and, on the same origin, the storage, so a sign-out in
  // one app could reach the other.
  const worker = await context.newPage();
  const business = await context.newPage();
  await sandbox.open(worker, "worker");
  await sandbox.open(business, "business");
  await signIn(worker, "ana@example.com");
  await signIn(business, "dana@example.com");
  await expect(worker.getByRole("tab", { name: "GIGS" })).toBeVisible();
  await expect(business.getByRole("tab", { name: "SHIFTS" })).toBeVisible();

  await worker.reload();
  await business.reload();
  await expect(home(worker)).toBeVisible();
  await expect(home(business)).toBeVisible();

  await signOut(worker);
  await expect(introduction(worker)).toBeVisible();
  await worker.reload();
  await expect(introduction(worker)).toBeVisible();
  expect(await storedTexts(worker)).not.toContain("DeroDoveri:");

  await business.reload();
  await expect(home(business)).toBeVisible();
});

test("a refused sign-in says why, keeps what was typed, and goes out once for two presses", async ({
  page,
  sandbox,
}) => {
  await sandbox.open(page, "worker");
  await signIn(page, "ana@example.com", "wrong");
  await expect(page.getByText("Wrong email or password.")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await expect(page.getByPlaceholder("Email")).toHaveValue("ana@example.com");

  // The delay keeps the first request open while the second press of the double click arrives.
  await sandbox.break({ method: "POST", path: "login", delay: 300 });
  await page.getByPlaceholder("Password").fill("password");
  await page.getByRole("button", { name: "SIGN IN" }).dblclick();
  await expect(home(page)).toBeVisible();
  const logins = await sandbox.requestsTo("login");
  // The 401 belongs to the wrong password, the 200 to the double click; a second request from it
  // would add a third entry.
  expect(logins.map(({ status }) => status)).toEqual([401, 200]);
});

test("a lost answer is told, and the same button tries again", async ({ page, sandbox }) => {
  await sandbox.open(page, "worker");
  await sandbox.break({ method: "POST", path: "login", drop: true });
  await signIn(page, "ana@example.com");
  await page.getByRole("dialog").getByRole("button", { name: "OK" }).click();
  // Nothing is typed again, so the form must have kept both fields.
  await page.getByRole("button", { name: "SIGN IN" }).click();
  await expect(home(page)).toBeVisible();
});

test("who turns back while the sign-in is under way stays signed out", async ({
  page,
  sandbox,
}) => {
  await sandbox.open(page, "worker");
  const answer = await holdBack(page, /login/);
  await signIn(page, "ana@example.com");
  await page.getByRole("button", { name: "BACK" }).click();
  answer();
  // Gives the late answer time to arrive. If it were still taken in, the reload would start signed
  // in.
  await page.waitForTimeout(1000);
  await page.reload();
  await expect(introduction(page)).toBeVisible();
});

test("the stored token can't be read", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  const session = (await sandbox.requests()).find((request) => request.session)?.session;
  expect(session).toBeTruthy();
  const stored = await storedTexts(page);
  expect(stored).toContain("DeroDoveri:token");
  expect(stored).not.toContain(session);

  const isKeyReadable = await page.evaluate(async () => {
    // Turns a database request, which answers by event, into a promise. It runs inside the page,
    // so it can't use anything from the test around it.
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((done) => {
        request.onsuccess = () => done(request.result);
      });
    const database = await settled(indexedDB.open("device"));
    const [key] = await settled(database.transaction("keys").objectStore("keys").getAll());
    // The key itself isn't returned, only its flag. False means that the browser refuses to export
    // the key material.
    return key.extractable;
  });
  expect(isKeyReadable).toBe(false);
});

test("a sign-out while requests hang leaves nothing behind", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  // The start asks for "me" twice; without this wait it could use up the delays meant for the
  // reload.
  await startIsOver(sandbox);
  // The gate to the home gets its answer; the home's own question and the sign-out hang.
  await sandbox.break({ method: "GET", path: "me", delay: 0 });
  await sandbox.break({ method: "GET", path: "me", delay: 7000 });
  await sandbox.break({ method: "POST", path: "logout", delay: 7000 });
  await page.reload();
  await expect(home(page)).toBeVisible();
  await signOut(page);
  // Six seconds are less than the seven for which the logout hangs, so the app can't wait for its
  // answer first.
  await expect(introduction(page)).toBeVisible({ timeout: 6000 });

  // Counted once the introduction is there: from here on no request may carry a session, even if
  // held answers come in during the wait.
  const before = (await sandbox.requests()).length;
  await page.waitForTimeout(4000);
  expect(await storedTexts(page)).not.toContain("DeroDoveri:");
  expect(await page.evaluate(() => document.cookie)).toBe("");
  const later = (await sandbox.requests()).slice(before);
  expect(later.filter(({ session }) => session)).toEqual([]);
});

test("a sign-out counts from the press on, also when the app is closed right after", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  const kept = await page.evaluate(() => ({ ...localStorage, "DeroDoveri:offers_filter": "{}" }));
  await sandbox.break({ method: "POST", path: "logout", delay: 7000 });
  await signOut(page);
  await page.reload();
  await expect(introduction(page)).toBeVisible();

  // A phone ends the app at once, when it has forgotten no more than the token.
  await page.evaluate((all) => {
    // The copy holds the token too, so the removal has to come last.
    Object.assign(localStorage, all);
    localStorage.removeItem("DeroDoveri:token");
  }, kept);
  await page.reload();
  await signIn(page, "cleo@example.com");
  await expect(home(page)).toBeVisible();
  expect(await storedTexts(page)).not.toContain("offers_filter");
});

test("two windows of one app never mix two people up", async ({ context, sandbox }) => {
  const one = await context.newPage();
  const other = await context.newPage();
  await sandbox.openAs(one, "ana@example.com");
  await sandbox.openAs(other, "cleo@example.com");
  // Cleo has no feed, in either window. The first one leaves Ana's home by itself, and may be faster
  // than Cleo's sign-in.
  const feed = one.getByRole("tab", { name: "HOME" });
  await expect(feed).toBeHidden();
  await one.reload();
  await expect(home(one)).toBeVisible();
  // A tab that isn't drawn yet counts as hidden too, which is why the home has to be visible
  // first.
  await expect(feed).toBeHidden();
});

for (const email of ["ana@example.com", "dana@example.com"]) {
  test(`a session that the server ended leads out at the next start, and leaves nothing: ${email}`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.openAs(page, email);
    await sandbox.tell("end-session", { email });
    await page.reload();
    await expect(introduction(page)).toBeVisible();
    // Searches for the email rather than a key prefix, so one check fits both accounts.
    expect(await storedTexts(page)).not.toContain(email);
  });
}

test("an ended session also leads out while the app stays open, at the next request that is refused", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  // The session must end after the start; otherwise a request of the start itself could be
  // refused, which is the case tested above.
  await startIsOver(sandbox);
  const [{ id: gigId }] = await sandbox.ask("/open-gigs");
  await sandbox.tell("end-session", { email: "ana@example.com" });
  await sandbox.openGig(gigId);
  await expect(introduction(page)).toBeVisible();
});

test("who can't be told from what the phone keeps begins at the first screen", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await page.evaluate(() => {
    // The token stays, so what leads to the introduction is these entries and not a missing
    // session.
    localStorage.setItem("DeroDoveri:approved", "false");
    localStorage.setItem("DeroDoveri:registrationPage", "2");
    localStorage.setItem("DeroDoveri:experiences", "{}");
  });
  await page.reload();
  await expect(introduction(page)).toBeVisible();
});

test("a bad connection signs no business out", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "dana@example.com");
  await startIsOver(sandbox);
  await sandbox.break({ method: "GET", path: "me", status: 500 });
  await page.reload();
  await page.getByRole("button", { name: "Try again" }).click();
  await expect(home(page)).toBeVisible();
});

test("approval decides the tabs, and a bad connection does not take them away", async ({
  page,
  sandbox,
}) => {
  const gigs = page.getByRole("tab", { name: "GIGS" });
  await sandbox.openAs(page, "ben@example.com");
  await expect(gigs).toBeHidden();

  await sandbox.tell("approve", { email: "ben@example.com", approved: true });
  // The return alone has to bring the tab; the reload below then checks that it stays.
  await sandbox.leaveAndReturn("worker");
  await expect(gigs).toBeVisible();
  await page.reload();
  await expect(gigs).toBeVisible();

  await sandbox.break({ method: "GET", path: "me", status: 500 });
  await page.reload();
  await expect(gigs).toBeVisible();
});

test("the phone's back key leaves a screen, then the tab", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "dana@example.com");
  await press(page, "Book a shift");
  await expect(home(page)).toBeHidden();
  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "MORE" }).click();
  // No screen lies on top now, so the key goes from this tab to SHIFTS.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "SHIFTS", selected: true })).toBeVisible();
});

for (const [app, email] of [
  ["worker", "ana@example.com"],
  ["business", "dana@example.com"],
] as const) {
  test(`a return to the ${app} app leads out if the session was ended, and for no other failure`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.openAs(page, email);
    // The phone's key store refuses, and there is no network.
    await page.evaluate(() => {
      SubtleCrypto.prototype.decrypt = () => Promise.reject(new Error("Refused"));
    });
    await page.route("**/api/**", (route) => route.abort());
    // The wait starts before the return, so that the failure can't slip by. The word boundary
    // accepts /me and /me/devices, but not /members.
    const failure = page.waitForEvent("requestfailed", (request) => /\/me\b/.test(request.url()));
    await sandbox.leaveAndReturn(app);
    await failure;
    await page.unroute("**/api/**");
    // The session ends only after the failed request, so a home that still shows means that a lost
    // connection alone doesn't lead out.
    await sandbox.tell("end-session", { email });
    await expect(home(page)).toBeVisible();

    await sandbox.leaveAndReturn(app);
    await expect(introduction(page)).toBeVisible();
    // Polled, as the clearing may go on after the introduction has appeared. Neither prefix may be
    // left, whichever app this is.
    await expect.poll(() => storedTexts(page)).not.toMatch(/(DeroDoveri|ZoroZuzeze):/);
  });
}

test("the phone gets the notifications of whoever is signed in, and nobody else's", async ({
  browser,
  page,
  sandbox,
}) => {
  // The servers don't hear of the phone at first.
  await sandbox.break({ method: "POST", path: "me/devices", status: 500 });
  await sandbox.openAs(page, "ana@example.com");
  // The registration was refused at the start; the return has to try it again.
  await sandbox.leaveAndReturn("worker");
  const devices = async (): Promise<[token: string, userId: number][]> =>
    (await sandbox.ask("")).devices;
  await expect.poll(devices).toEqual([[expect.any(String), 101]]);
  const [[anas] = []] = await devices();
  // A sign-out on her old phone takes all of hers off the list.
  const old = await browser.newPage();
  await sandbox.openAs(old, "ana@example.com");
  await signOut(old);
  await expect.poll(devices).toEqual([]);
  await old.close();
  await sandbox.leaveAndReturn("worker");
  // Coming back puts the same token on the list again, as this phone itself hasn't signed out.
  await expect.poll(devices).toEqual([[anas, 101]]);

  // The chat may not have heard of the sign-out, so each person gets a token of their own.
  const another = (token = "") => expect.not.stringMatching(token);
  await signOut(page);
  await signIn(page, "cleo@example.com");
  await expect.poll(devices).toEqual([[another(anas), 103]]);
  const [[cleos] = []] = await devices();

  // The server never hears of this sign-out, so it goes on sending to the old token.
  await sandbox.break({ method: "POST", path: "logout", status: 500 });
  await signOut(page);
  await signIn(page, "ana@example.com");
  // Cleo's entry stays with her token, so Ana must not get that one: what is sent to Cleo would
  // reach her. The comparison also fixes the order, with the older entry first.
  await expect.poll(devices).toEqual([
    [cleos, 103],
    [another(cleos), 101],
  ]);
});
