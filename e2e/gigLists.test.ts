/*
 * Drives the worker app's gig tabs in a browser and checks the offers and upcoming gigs that a
 * signed-in worker sees. Gigs are picked from a local copy of the seeded world, and their ids go
 * to the sandbox, which moves, takes or opens the real ones. The local copy never learns of these
 * changes, so whatever has moved must be read back from the sandbox. Most steps therefore run in
 * the same order: change the sandbox, make the app load again by a return, a link or a pull, then
 * wait for the screen to agree.
 */
import type { Page } from "@playwright/test";
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import type { WorldShift } from "../sandbox/world/records/shift";
import { button, dialog, expect, press, type Sandbox, test } from "./test";

const ANA = "ana@example.com";

/**
 * One list seeds both the sandbox and the local copy. If the two differed, a picked id could name
 * a gig that the sandbox doesn't hold.
 */
const stories: Story[] = ["gigs"];
test.use({ stories });
// Every sandbox begins with the same gigs.
const { shifts } = createWorld(stories);

/**
 * Takes the first match in seed order and judges it by its seeded times and status, even after the
 * sandbox has moved or filled that gig. It throws so that a change of the seeds shows up here and
 * not as an undefined id further on.
 */
function pick(is: (gig: WorldShift) => boolean): WorldShift {
  const gig = shifts.find(is);
  if (!gig) throw new Error("There is no such gig.");
  return gig;
}

async function openGigs(page: Page, sandbox: Sandbox, tab = "OFFERS") {
  await sandbox.openAs(page, ANA);
  await page.getByRole("tab", { name: "GIGS" }).click();
  await page.getByRole("tab", { name: tab }).click();
}

test("offers leave out what clashes with a gig, and follow the filter of a link", async ({
  page,
  sandbox,
}) => {
  // 3,600,000 ms is one hour, so this finds an open gig of exactly that length.
  const short = pick(
    ({ startsAt, endsAt, status }) =>
      status === "OPEN" && Date.parse(endsAt) - Date.parse(startsAt) === 3_600_000,
  );
  // The start is given in minutes from now: 13 * 24 * 60 = 18,720, or thirteen days. That puts the
  // gig far down the list first, so that the later move to 285 minutes (4 h 45 min) brings it in
  // above what is already on screen.
  await sandbox.tell("move-gig", { gigId: short.id, startsIn: 13 * 24 * 60 });
  await openGigs(page, sandbox);
  const longShift = page.getByText("+ OVERTIME");
  await expect(longShift).toBeVisible();
  // What comes in for an earlier day stands in sight, above what was the first.
  await sandbox.tell("move-gig", { gigId: short.id, startsIn: 285 });
  await sandbox.leaveAndReturn("worker");
  // The first open gig should now be the moved one. Its start has to come from the sandbox, as the
  // local copy still holds the seeded time.
  const [{ startsAt }] = await sandbox.ask("/open-gigs");
  const time = new Date(startsAt).toLocaleTimeString("en-US", {
    timeStyle: "short",
    timeZone: short.locationTimezone,
  });
  // The list writes times without a space and in small letters: "9:45 PM" becomes "9:45pm -". The
  // pattern \s also covers the narrow no-break space that some engines put before PM.
  await expect(page.getByText(`${time.replace(/\s/, "").toLowerCase()} -`)).toBeInViewport();
  const held = pick((gig) => gig.acceptedShiftOfferUserId === 101 && gig.status === "FILLED");
  // 27 * 60 minutes puts the start of the worker's own gig 27 hours from now, inside the window
  // from 26 to 29 hours that the clashing offer below has to span. They overlap however long the
  // held gig is.
  await sandbox.tell("move-gig", { gigId: held.id, startsIn: 27 * 60 });
  await sandbox.leaveAndReturn("worker");
  await expect(longShift).toBeHidden();
  // A push can still open one.
  const later = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  const clashing = pick(
    ({ role, startsAt, endsAt }) => role === 110 && startsAt < later(26) && endsAt > later(29),
  );
  await sandbox.openGig(clashing.id);
  await press(page, "ACCEPT GIG");
  await expect(dialog(page)).toContainText("You already have a gig at that time.");
  await press(dialog(page), "NEVERMIND");
  await page.keyboard.press("Escape");

  // Hands the running app a link without loading the page again. An empty query carries no roles,
  // which is how the filter is lifted further down.
  const follow = (query: string) =>
    sandbox.happen("worker", "url", { url: `https://app.example.com/offers?${query}` });
  const cooks = page.getByRole("button", { name: /Line Cook.*away/ });
  await expect(cooks.first()).toBeVisible();
  await follow("roles=200");
  // A count of zero also holds while the list is still empty, so the next line waits for a
  // Bartender to prove that the filtered offers have come.
  await expect(cooks).toHaveCount(0);
  await expect(page.getByRole("button", { name: /Bartender.*away/ }).first()).toBeVisible();
  // The app may not know the role, and the worker has to find the way back.
  await follow("roles=999");
  await expect(page.getByText("No results for your filters")).toBeVisible();
  await expect(button(page, "CLEAR")).toBeVisible();
  // A break is used up by one matching request. It has to be set before the link that causes the
  // request, and TRY AGAIN then gets a proper answer.
  await sandbox.break({ method: "GET", path: "me/shift_offers", status: 500, message: "Not now." });
  await follow("");
  await expect(page.getByText("Not now.")).toBeVisible();
  await button(page, "TRY AGAIN").click();
  await expect(cooks.first()).toBeVisible();
});

test("a list that could not be loaded says so, and a pulled one forgets what others took", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, ANA);
  const path = "me/shift_offers";
  await sandbox.break({ method: "GET", path, status: 500, message: "Not now." });
  await page.getByRole("tab", { name: "GIGS" }).click();
  await expect(page.getByText("Not now.")).toBeVisible();
  await button(page, "TRY AGAIN").click();

  const longShift = page.getByText("+ OVERTIME");
  await expect(longShift).toBeVisible();
  // The gig with more than one rate is the one that the list marks with overtime. Gigs without
  // rates count as zero.
  await sandbox.takeGig(pick(({ rates }) => (rates?.length ?? 0) > 1).id);
  // Wheel events go to whatever lies under the mouse, so it has to rest on the list first.
  await longShift.hover();
  // Up to the top, and further.
  await expect(async () => {
    // One turn of the wheel may do no more than reach the top, and a pull needs another beyond it.
    // The short timeout inside keeps each round brief, and toPass repeats both steps.
    await page.mouse.wheel(0, -1000);
    await expect(longShift).toBeHidden({ timeout: 500 });
  }).toPass();
});

test("upcoming gigs that could not be loaded are no empty list, and one that the business cancels goes", async ({
  page,
  sandbox,
}) => {
  // The home asks, then the screen, and then the tab.
  const refusal = { method: "GET", path: "me/shifts", status: 500, message: "Not now." };
  for (const _asked of "123") await sandbox.break(refusal);
  await openGigs(page, sandbox, "UPCOMING");
  await expect(page.getByText("Not now.").first()).toBeVisible();
  // This has to follow the wait for the error. Before anything has loaded, the text for an empty
  // list would be missing anyway.
  await expect(page.getByText("No gigs booked")).toBeHidden();
  await button(page, "TRY AGAIN").first().click();
  const cancel = button(page, "CANCEL GIG");
  await expect(cancel).toHaveCount(5);

  const { id } = pick((gig) => gig.acceptedShiftOfferUserId === 101 && gig.status === "FILLED");
  // The ask function below closes over this object, so the Authorization added after the login
  // goes out with the later call too.
  const headers: Record<string, string> = {
    "Content-Type": "application/json",
    "X-Kelvo-Client": "book-app",
  };
  const ask = (path: string, method: string, body: object) =>
    fetch(`${sandbox.origin}/api/${path}`, { method, headers, body: JSON.stringify(body) });
  const login = await ask("login", "POST", { email: "dana@example.com", password: "password" });
  headers.Authorization = login.headers.get("Authorization") ?? "";
  // Cancels as the business, past the app. The status is checked here so that the drop from five
  // gigs to four can't be blamed on a refused call.
  expect((await ask(`organizations/301/shifts/${id}/cancel`, "PUT", {})).status).toBe(200);
  await sandbox.leaveAndReturn("worker");
  await expect(cancel).toHaveCount(4);
  await sandbox.openGig(id);
  await expect(page.getByText("You aren't expected there any more")).toBeVisible();
});

test("a page of offers that gets lost comes at the next return, with all that follow", async ({
  page,
  sandbox,
}) => {
  const long = pick(({ rates }) => (rates?.length ?? 0) > 1);
  // The filter returns a new array, so sorting it leaves the shared shifts in seed order for the
  // other tests.
  const others = shifts
    .filter(({ id, status, role }) => status === "OPEN" && role !== 120 && id !== long.id)
    .sort((one, other) => one.startsAt.localeCompare(other.startsAt));
  // Gives the long gig the start of the 71st other one. With 20 offers a page, index 70 belongs to
  // the fourth page (60 to 79), well behind the page that gets lost. With fewer than 71 others the
  // start would be NaN.
  const startsIn = (Date.parse(others[70]?.startsAt ?? "") - Date.now()) / 60_000;
  await sandbox.tell("move-gig", { gigId: long.id, startsIn });
  // The clock must be installed before the app starts, or its timers would not follow the
  // fast-forward below.
  await page.clock.install();
  let lost = 0;
  const secondPage = /shift_offers.*offset=20/;
  await page.route(secondPage, (route) => {
    lost += 1;
    return route.abort();
  });
  await openGigs(page, sandbox);
  await page.mouse.move(180, 300);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    // More than one lost request means that the app has asked for the second page again after the
    // first failure.
    expect(lost).toBeGreaterThan(1);
  }).toPass();
  // The route has to go before the return, which should get through. With 18 early gigs taken,
  // what stood at place 20 moves to place 2, so asking again from offset 20 alone would skip 18
  // offers.
  await page.unroute(secondPage);
  // The later ones move up, and none is left out.
  for (const { id } of others.slice(0, 18)) await sandbox.takeGig(id);
  await sandbox.leaveAndReturn("worker");
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(page.getByText("+ OVERTIME")).toBeVisible({ timeout: 200 });
  }).toPass();

  const latest = shifts.reduce((one, other) => (one.startsAt > other.startsAt ? one : other));
  // The day is written in the gig's own time zone, as a late start can fall on another date where
  // the test runs.
  const lastDay = new Date(latest.startsAt).toLocaleDateString("en-US", {
    weekday: "long",
    month: "long",
    day: "numeric",
    timeZone: latest.locationTimezone,
  });
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(page.getByText(lastDay)).toBeInViewport({ timeout: 200 });
  }).toPass();

  // After a longer absence the list is read anew, and she goes on where she was.
  await sandbox.happen("worker", "appState", { state: "background" });
  // Six minutes, as the format is mm:ss.
  await page.clock.fastForward("06:00");
  // The wait is set up before the app becomes active, or a quick response could slip by unseen.
  const renewed = page.waitForResponse(/shift_offers/);
  await sandbox.happen("worker", "appState", { state: "active" });
  await renewed;
  await expect(page.getByText(lastDay)).toBeInViewport();
});

test("a gig of several days goes from the offers to the upcoming gigs, day by day", async ({
  page,
  sandbox,
}) => {
  await openGigs(page, sandbox);
  const severalDays = page.getByRole("button", { name: "Multi-day" });
  await page.mouse.move(180, 300);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(severalDays.first()).toBeVisible({ timeout: 200 });
  }).toPass();
  await severalDays.first().click();
  await expect(button(page, "ACCEPT ALL 3 GIGS")).toBeVisible();
  // Back from an offer, the list is where it was.
  await page.keyboard.press("Escape");
  await expect(severalDays.first()).toBeInViewport();
  await severalDays.first().click();
  await button(page, "ACCEPT ALL 3 GIGS").click();
  // The second press must not reach the tab bar beneath.
  await page.getByRole("dialog").getByRole("button", { name: "ACCEPT ALL 3 GIGS" }).dblclick();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  await button(page, "NOT INTERESTED").click();
  await expect(severalDays).toHaveCount(0);

  // The five seeded gigs and the three days just accepted make eight.
  const cancel = button(page, "CANCEL GIG");
  await page.getByRole("tab", { name: "UPCOMING" }).click();
  await expect(cancel).toHaveCount(8);
});

test("a worker learns what canceling a gig costs, and says why they do it", async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openGigs(page, sandbox);
  await expect(page.getByText("/HR").first()).toBeVisible();
  await swipeLeft(page);
  const upcoming = page.getByRole("tab", { name: "UPCOMING" });
  await expect(upcoming).toHaveAttribute("aria-selected", "true");
  // So do two fingers on a trackpad.
  const all = page.waitForRequest(/me\/shifts\?expand/);
  // The request for the past gigs is awaited from before this gesture, since turning the page is
  // what sends it.
  await page.mouse.move(180, 250);
  await page.mouse.wheel(375, 0);
  const past = page.getByRole("tab", { name: "PAST" });
  await expect(past).toHaveAttribute("aria-selected", "true");
  // The hours and the pay of what was worked may have come in.
  await all;
  await upcoming.click();
  const cancel = button(page, "CANCEL GIG");
  await expect(cancel).toHaveCount(5);
  // It starts in an hour and a half. Its own screen warns as the list does.
  const isSoon = ({ acceptedShiftOfferUserId: holder, startsAt }: WorldShift) =>
    holder === 101 && Date.parse(startsAt) > Date.now() + 3_600_000;
  // Gigs that start within the hour or have begun are left out, so the match is the one in an hour
  // and a half.
  await sandbox.openGig(pick(isSoon).id);
  await expect(cancel).toHaveCount(1);
  await cancel.click();
  await expect(page.getByText("Last Minute Cancellation Policy")).toBeVisible();
  await page.getByRole("link", { name: "Tap here" }).click();
  await button(page, "CLOSE").click();
  await button(page, "I WANT TO CANCEL").click();
  await page.getByRole("radio", { name: "scheduling conflict" }).click();
  await cancel.last().click();
  await expect(page.getByText("You have successfully canceled this gig.")).toBeVisible();
  await button(page, "CLOSE").click();
  await expect(cancel).toHaveCount(4);

  // The next one, on the same day, would end the account. That is worth a longer wait.
  const count = { method: "GET", path: "me/cancellation_count", delay: 4500 };
  // Two breaks, one for each of the two presses below. The answer for the wrong gig is thus still
  // under way when the second is pressed, and the warning has to belong to the latter.
  await sandbox.break(count);
  await sandbox.break(count);
  await cancel.nth(2).click();
  // That was the wrong one.
  await cancel.nth(1).click();
  const gravest = page.getByText("12-Hour Cancellation Policy");
  await expect(gravest).toBeVisible();
  await button(page, "NEVERMIND").click();
  await expect(cancel).toHaveCount(4);

  // The question may lie there until the price has risen.
  await cancel.nth(2).click();
  await expect(dialog(page)).toContainText("Are you sure you want to cancel?");
  // 39 hours pass while the dialog stays open. Its CANCEL GIG must then bring up the graver
  // warning and not cancel on the terms that were shown before.
  await page.clock.fastForward("39:00:00");
  await press(dialog(page), "CANCEL GIG");
  await expect(gravest).toBeVisible();
});

/** With a finger: the mouse moves no pages. */
async function swipeLeft(page: Page) {
  // Touches are sent over the DevTools protocol, which ties this helper to Chromium.
  const finger = await page.context().newCDPSession(page);
  // Without an x the list of touch points is empty, which is what the protocol expects of a
  // touchEnd. An x of 0 would count as missing too, but the loop stops at 40.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", x?: number) =>
    finger.send("Input.dispatchTouchEvent", { type, touchPoints: x ? [{ x, y: 250 }] : [] });
  await touch("touchStart", 320);
  // Fourteen steps of 20 pixels, from 300 down to 40, make a drag of 280 with the start at 320. A
  // single jump would give the app no movement to follow.
  for (let x = 300; x >= 40; x -= 20) await touch("touchMove", x);
  await touch("touchEnd");
}
