import type { Page } from "@playwright/test";
import { expect, test } from "./test";

async function signIn(page: Page, email: string, password = "password") {
  await page.getByPlaceholder("Email").fill(email);
  await page.getByPlaceholder("Password").fill(password);
  await page.getByRole("button", { name: "SIGN IN" }).click();
}

async function signOut(page: Page) {
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await page.getByRole("link", { name: "More" }).click();
  await page.getByRole("button", { name: "Sign Out" }).click();
}

const storedTexts = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

test("both apps side by side: each signs in, survives a reload and signs out alone", async ({
  context,
  sandbox,
}) => {
  const worker = await context.newPage();
  const business = await context.newPage();
  await sandbox.open(worker, "worker");
  await sandbox.open(business, "business");
  await signIn(worker, "ana@example.com");
  await signIn(business, "dana@example.com");
  await expect(worker.getByText("FeedScene")).toBeVisible();
  await expect(business.getByText("CalendarScene")).toBeVisible();

  await worker.reload();
  await business.reload();
  await expect(worker.getByText("FeedScene")).toBeVisible();
  await expect(business.getByText("CalendarScene")).toBeVisible();

  await signOut(worker);
  await expect(worker.getByPlaceholder("Email")).toBeVisible();
  await worker.reload();
  await expect(worker.getByPlaceholder("Email")).toBeVisible();
  expect(await storedTexts(worker)).not.toContain("DeroDoveri:");

  await business.reload();
  await expect(business.getByText("CalendarScene")).toBeVisible();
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

  await sandbox.break({ method: "POST", path: "login", delay: 300 });
  await page.getByPlaceholder("Password").fill("password");
  await page.getByRole("button", { name: "SIGN IN" }).dblclick();
  await expect(page.getByText("FeedScene")).toBeVisible();
  const logins = (await sandbox.requests()).filter(({ path }) => path === "login");
  expect(logins.map(({ status }) => status)).toEqual([401, 200]);
});

test("a user without a business is told so, and stays outside", async ({ page, sandbox }) => {
  await sandbox.open(page, "business");
  await signIn(page, "eli@example.com");
  await expect(page.getByText("No business associated with this account")).toBeVisible();
  await expect(page.getByPlaceholder("Email")).toHaveValue("eli@example.com");
});

test("the stored token can't be read", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  await expect(page.getByText("FeedScene")).toBeVisible();
  const session = (await sandbox.requests()).find((request) => request.session)?.session;
  expect(session).toBeTruthy();
  const stored = await storedTexts(page);
  expect(stored).toContain("DeroDoveri:token");
  expect(stored).not.toContain(session);

  const isKeyReadable = await page.evaluate(async () => {
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((done) => {
        request.onsuccess = () => done(request.result);
      });
    const database = await settled(indexedDB.open("device"));
    const [key] = await settled(database.transaction("keys").objectStore("keys").getAll());
    return key.extractable;
  });
  expect(isKeyReadable).toBe(false);
});

test("a sign-out while requests hang leaves nothing behind", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  await expect(page.getByText("FeedScene")).toBeVisible();
  // The gate to the home gets its answer; the home's own question and the sign-out hang.
  await sandbox.break({ method: "GET", path: "me", delay: 0 });
  await sandbox.break({ method: "GET", path: "me", delay: 7000 });
  await sandbox.break({ method: "POST", path: "logout", delay: 7000 });
  await page.reload();
  await expect(page.getByText("FeedScene")).toBeVisible();
  await signOut(page);
  await expect(page.getByPlaceholder("Email")).toBeVisible({ timeout: 6000 });

  const before = (await sandbox.requests()).length;
  await page.waitForTimeout(4000);
  expect(await storedTexts(page)).not.toContain("DeroDoveri:");
  expect(await page.evaluate(() => document.cookie)).toBe("");
  const later = (await sandbox.requests()).slice(before);
  expect(later.filter(({ session }) => session)).toEqual([]);
});

test("a session that the server ended leads out at the next start", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  await expect(page.getByText("FeedScene")).toBeVisible();
  await sandbox.tell("end-session", { email: "ana@example.com" });
  await page.reload();
  await expect(page.getByPlaceholder("Email")).toBeVisible();
});

test("approval decides the tabs, and a bad connection does not take them away", async ({
  page,
  sandbox,
}) => {
  const gigs = page.getByRole("tab", { name: "GIGS" });
  await sandbox.openAs(page, "ben@example.com");
  await expect(page.getByText("FeedScene")).toBeVisible();
  await expect(gigs).toBeHidden();

  await sandbox.tell("approve", { email: "ben@example.com", approved: true });
  await page.reload();
  await expect(gigs).toBeVisible();

  await sandbox.break({ method: "GET", path: "me", status: 500 });
  await page.reload();
  await expect(gigs).toBeVisible();
});

test("the phone's back key leaves a screen, then the tab", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "dana@example.com");
  await page.getByRole("link", { name: "ShiftRequest" }).click();
  await expect(page.getByText("ShiftRequestScene")).toBeVisible();
  await expect(page.getByRole("tab", { name: "MORE" })).toBeHidden();
  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "MORE" }).click();
  await expect(page.getByText("MoreScene")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("CalendarScene")).toBeVisible();
});
