/*
 * Checks what the worker app does around its home: acting as another user, new terms, a gig that
 * is already taken and a feed that has grown old. Several tests prove that something did not
 * happen, so they first wait for a sign that it could have, and then read the sandbox's record of
 * requests. Reloads tell what the app has stored or the sandbox remembers from what was merely on
 * screen.
 */
import type { Report } from "../sandbox/world/records/servers";
import { dialog, expect, home, introduction, press, signOut, storedTexts, test } from "./test";

test.use({ stories: ["gigs", "feed"] });

test("a staff member acts as a user once the claim is accepted, and a sign-out leaves nothing of it", async ({
  page,
  sandbox,
}) => {
  const link = "https://link.example.com/impersonate?token=ana@example.com";
  const password = page.getByPlaceholder("Kelvo admin password");
  const start = page.getByRole("button", { name: "Start" });
  const reminder = page.getByText("This is an impersonation session");

  await sandbox.openAs(page, "cleo@example.com");
  // The link has a query of its own and must be encoded, or its question mark and equals sign
  // would mix with those of the page address.
  await page.goto(`${sandbox.origin}/worker/?link=${encodeURIComponent(link)}`);
  await password.fill("wrong");
  await start.click();
  await expect(page.getByText("Wrong password.")).toBeVisible();
  await password.fill("password");
  await start.click();
  await expect(reminder).toBeVisible();
  // Cleo has no feed.
  await expect(page.getByRole("tab", { name: "HOME" })).toBeVisible();

  // It is Cleo's session that has ended, and this phone hears nothing of Ana's chats.
  const requests = await sandbox.requests();
  const leaving = requests.findIndex(({ path }) => path === "logout");
  // Cleo signed in first, so the first request with a session carries hers. The logout has to bear
  // the same one and not Ana's.
  const own = requests.find(({ session }) => session)?.session;
  // Without a logout the index is -1 and the entry undefined, which fails here before the slice
  // below could mislead.
  expect(requests[leaving]).toMatchObject({ status: 200, session: own });
  const later = requests.slice(leaving).map(({ path }) => path);
  expect(later).toContain("me");
  // Finding "me" among the later requests shows that the new session did start, so the absence of
  // chat, device and badge calls means something.
  expect(later.filter((path) => /chat|devices|badge/.test(path))).toEqual([]);

  await page.reload();
  await expect(reminder).toBeVisible();
  // Nor does anybody learn whom the staff member knows, and their phone gets none of Ana's campaigns.
  await page.getByRole("tab", { name: "NETWORK" }).click();
  await page.getByRole("button", { name: "TAP TO SYNC CONTACTS" }).click();
  await press(dialog(page), "YES");
  await expect(dialog(page)).toContainText("Nothing of this phone is filed under the user.");
  await press(dialog(page), "CLOSE");
  expect(await sandbox.requestsTo("me/contacts")).toEqual([]);
  const reports: Report[] = await sandbox.ask("/reports");
  const campaigns = reports.filter(({ message }) => message === "braze identify");
  // The reports write the user id as text, so a comparison with the number 101 would match nothing
  // and pass for no reason.
  expect(campaigns.filter(({ data }) => data.id === "101")).toEqual([]);
  // Nor where the staff member is, though Ana has a gig now.
  await page.getByRole("tab", { name: "GIGS" }).click();
  await expect(page.getByText("START GIG").first()).toBeVisible();
  // The phone may not listen yet.
  await expect(async () => {
    await sandbox.tell("move", { lat: 37.7171, lng: -122.4 });
    expect(await storedTexts(page)).toContain("37.7171");
  }).toPass();
  // The stored latitude shows that the position has reached the app. Only then does an empty list
  // of location requests prove that it was kept back.
  expect(await sandbox.requestsTo("api/users/101/locations")).toEqual([]);
  await signOut(page);
  await expect(introduction(page)).toBeVisible();
  // The app's storage keys begin with this prefix, so none of its entries may be left after the
  // sign-out.
  expect(await storedTexts(page)).not.toContain("DeroDoveri:");
  expect(await page.evaluate(() => document.cookie)).toBe("");
});

// The worker and the business accept at different addresses. With "as const" each pair keeps its
// order and its literal types.
for (const [email, path] of [
  ["ana@example.com", "me/accept_terms/member"],
  ["dana@example.com", "me/accept_terms/organization/301"],
] as const) {
  test(`new terms come back until they are accepted: ${email}`, async ({ page, sandbox }) => {
    const terms = page.getByRole("heading", { name: "New Terms Of Service" });
    const accept = page.getByRole("button", { name: "ACCEPT" });
    // Takes back the acceptance before the app opens, so that the terms are due from the start.
    await sandbox.tell("accept-terms", { email, accepted: false });
    await sandbox.openAs(page, email);
    await expect(terms).toBeVisible();
    await page.keyboard.press("Escape");
    await expect(terms).toBeHidden();
    // Escape has put the terms away for now. They must be back after a reload, as nothing was
    // accepted.
    await page.reload();

    await expect(accept).toBeDisabled();
    await page.getByRole("checkbox").click();
    await sandbox.break({ method: "PUT", path, status: 500, message: "Not now." });
    await accept.click();
    await expect(page.getByText("Not now.")).toBeVisible();
    await press(page, "OK");
    // A refusal lets the user go on, but the reload that follows asks for the terms again.
    await expect(terms).toBeHidden();
    await page.reload();

    await page.getByRole("checkbox").click();
    await accept.click();
    await expect(terms).toBeHidden();
    await expect(home(page)).toBeVisible();
  });
}

test("a gig that another Pro took first has a waitlist, and a refusal there is told", async ({
  page,
  sandbox,
}) => {
  // The first open gig is the one to lose, and the second serves below as the other offer.
  const [{ id: gigId }, next] = await sandbox.ask("/open-gigs");
  await sandbox.takeGig(gigId);
  await sandbox.openAs(page, "ana@example.com");
  const push = JSON.stringify({ shiftId: String(gigId) });
  await page.goto(`${sandbox.origin}/worker/?push=${encodeURIComponent(push)}`);

  const join = page.getByRole("button", { name: "ADD ME TO WAITLIST" });
  const path = `me/shifts/${gigId}/waitlist/add`;
  await sandbox.break({ method: "PUT", path, status: 500, message: "Not now." });
  await join.click();
  await expect(page.getByText("Not now.")).toBeVisible();
  await press(page, "OK");
  await join.click();
  await expect(join).toBeHidden();
  const joins = await sandbox.requestsTo(path);
  // Each press sent one request: the first was refused and the second went through.
  expect(joins.map(({ status }) => status)).toEqual([500, 200]);

  // Over another offer it would seem to be about that one.
  await sandbox.openGig(gigId);
  await expect(join).toBeVisible();
  // Opening the next offer on top of the waitlist question must take that question away.
  await sandbox.openGig(next.id);
  await expect(join).toBeHidden();
});

test("after a day away the feed is of today", async ({ page, sandbox }) => {
  // Installed before the app starts, so that the later jump of a day reaches its timers and the
  // ages it shows.
  await page.clock.install();
  await sandbox.openAs(page, "ana@example.com");
  await expect(page.getByText("1h ago").first()).toBeVisible();
  // Also for whoever was further down, in a group.
  await sandbox.tell("feed/many", { count: 20 });
  const url = "https://link.example.com/group?feed_group=public&feed_name=everyone";
  await sandbox.happen("worker", "url", { url });
  const newest = page.getByText("Plate 20");
  await newest.hover();
  await page.mouse.wheel(0, 3000);
  // Unless the newest post has left the view, the last check could not tell whether the app had
  // gone back to the top.
  await expect(newest).not.toBeInViewport();
  await sandbox.happen("worker", "appState", { state: "background" });
  await page.clock.fastForward("24:00:00");
  await expect(page.getByText("1h ago")).toBeHidden();
  // Posted while the app is in the background, so it can only appear if the return loads the feed
  // again.
  await sandbox.tell("feed/post", { email: "ana@example.com" });
  await sandbox.happen("worker", "appState", { state: "active" });
  await expect(page.getByText("Does anybody have a spare apron?").last()).toBeInViewport();
});
