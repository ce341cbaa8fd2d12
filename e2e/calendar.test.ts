/*
 * Follows a manager through the calendar of the business app: finding a shift, canceling it or its
 * series, reviewing Pros, and dates across midnight and time zones. The shifts to act on are
 * picked from a world built in the test process, while the sandbox holds the one the app reads. A
 * change made in the sandbox usually reaches the page through leaveAndReturn, a reload or a pushed
 * shift, so such a step stands between the change and its check. Faults and held requests are set
 * just before the press they are meant for.
 */
import type { Page } from "@playwright/test";
import { BARTENDER } from "../sandbox/seeds/common";
import { createWorld } from "../sandbox/seeds/createWorld";
import type { Fault } from "../sandbox/world/records/servers";
import { button, dialog, expect, holdBack, press, type Sandbox, showDay, test } from "./test";

// The phone's own zone for these tests; the two groups at the end override it.
test.use({ stories: ["calendar"], timezoneId: "America/Los_Angeles" });

/**
 * Built from the same story as the sandbox, so that ids and times can be looked up without asking
 * it. It is a snapshot: moving or taking a shift in the sandbox changes nothing here.
 */
const { shifts, ratings } = createWorld(["calendar"]);
/**
 * ISO strings in UTC sort by time, which is why startsAt can be compared with them as text.
 * Negative hours lie in the past: soon(-20) is twenty hours ago.
 */
const soon = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/** When the bar's next standing shift starts, after so many hours: late in the evening. */
const nightAfter = (hours: number) =>
  shifts.find(
    ({ shiftRecurrenceId, role, startsAt }) =>
      shiftRecurrenceId && role === BARTENDER && startsAt > soon(hours),
  )?.startsAt ?? "";

/** A push tells of the shift, and the manager taps it. */
const openShift = (sandbox: Sandbox, id = 0) =>
  sandbox.happen("business", "tap", { data: { shiftId: String(id) } });

/**
 * Counts attempts, including those that were refused or whose answer got lost. The price is asked
 * for under a path ending in "/cancellation", so it isn't counted.
 */
const cancellations = async (sandbox: Sandbox) =>
  (await sandbox.requests()).filter(
    ({ method, path }) => method === "PUT" && path.endsWith("/cancel"),
  );

/**
 * Chooses whichever reason comes first. Depending on the price, the press may lead to another
 * question instead of the cancellation.
 */
async function giveReason(page: Page) {
  await dialog(page).getByRole("radio").first().click();
  await press(dialog(page), "CANCEL SHIFT(S)");
}

test("a manager follows a shift from the search for a Pro to the review", async ({
  page,
  sandbox,
}) => {
  const shift = shifts.find(({ shiftPromoCode }) => shiftPromoCode);
  const gigId = shift?.id ?? 0;
  await sandbox.openAs(page, "dana@example.com");
  // The earliest of a full day comes in sight, not above the first.
  const later = shifts.find((one) => !one.shiftRecurrenceId && one.startsAt > soon(5 * 24));
  // The start is needed together with the location's zone, because the day that counts is the one
  // at the location.
  const [start = "", timeZone = ""] = [later?.startsAt, later?.locationTimezone];
  // With h23 midnight reads 00 and not 24, so subtracting the hour below can't slip to the day
  // before.
  const hour = new Date(start).toLocaleString("en", {
    hour: "2-digit",
    hourCycle: "h23",
    timeZone,
  });
  // A start at 17:00 less 17 hours gives 00:00 of the same day. This relies on a start at the full
  // hour: 17:30 would give 00:30.
  const midnight = Date.parse(start) - Number(hour) * 3_600_000;
  await showDay(page, start);
  await expect(page.getByText("FINDING PROS").first()).toBeVisible();
  // startsIn counts minutes from now, so a midnight 48 hours ahead is 2880.
  await sandbox.tell("move-gig", { gigId, startsIn: (midnight - Date.now()) / 60_000 });
  await sandbox.leaveAndReturn("business");
  await expect(page.getByText("12:00a -").first()).toBeInViewport();
  // Pressed again, the day is read anew.
  const reading = page.waitForRequest(/301\/shifts\?/, { timeout: 5000 });
  // Tabs can be selected as well; the part of the label narrows the match to the day.
  await page.locator('[aria-selected=true][aria-label*=", 20"]').click();
  await reading;
  // The calendar begins with this month again.
  await page.reload();
  await showDay(page, shift?.startsAt ?? "");
  const reviews = page.getByLabel(/^Shift reviews/);
  // "Shift reviews: 3" becomes 3. A label without digits becomes an empty string and so 0.
  const countBefore = Number((await reviews.getAttribute("aria-label"))?.replace(/\D/g, ""));
  // The way back leads past the one that was opened before.
  await openShift(sandbox, shifts.at(-1)?.id);
  // The first shift must be on screen before the second is tapped, or there would be nothing to
  // lead past on the way back.
  await expect(page).toHaveTitle("ShiftDetailFromHome");
  await openShift(sandbox, gigId);
  await expect(page.getByText("CODE REQUIRED")).toBeVisible();

  // Leaving and returning makes the app read the shift again. The calendar beneath can carry the
  // same words, so the last match is taken.
  const happens = async (text: string) => {
    await sandbox.leaveAndReturn("business");
    await expect(page.getByText(text).last()).toBeVisible();
  };
  await happens("FINDING PROS");
  await sandbox.takeGig(gigId);
  await happens("MATCHED WITH A PRO");
  await expect(button(page, "REQUEST CHANGE")).toBeVisible();
  // Pros can begin some minutes early.
  await sandbox.tell("move-gig", { gigId, startsIn: 5 });
  await sandbox.tell("start-shift", { gigId });
  await happens("SHIFT IN PROGRESS");
  await expect(button(page, "CONTACT US")).toBeVisible();
  // Once the shift has begun, it can no longer be canceled from here.
  await expect(button(page, "CANCEL SHIFT")).toBeHidden();
  await sandbox.tell("end-shift", { gigId });
  await happens("SHIFT COMPLETE");

  await press(page, "BACK");
  // The shift that has just ended adds one to the reviews counted before.
  await expect(page.getByLabel(`Shift reviews: ${countBefore + 1}`)).toBeVisible();
});

test("canceling names its price, and tells what really happened", async ({ page, sandbox }) => {
  // An accepted single shift that starts within twenty hours, for which the checks below expect a
  // fee.
  const held = shifts.find(
    ({ status, startsAt, shiftRecurrenceId }) =>
      status === "FILLED" && !shiftRecurrenceId && startsAt > soon(0) && startsAt < soon(20),
  );
  const path = `organizations/301/shifts/${held?.id}/cancel`;
  await sandbox.openAs(page, "dana@example.com");
  await openShift(sandbox, held?.id);

  const price = {
    method: "GET",
    path: `locations/${held?.locationId}/pricing/shift/${held?.id}/cancellation`,
  };
  // One fault meets one request. Two are needed so that the app's second try for the price fails
  // as well.
  const breakTwice = async (fault: Fault) => {
    await sandbox.break(fault);
    await sandbox.break(fault);
  };
  await breakTwice({ ...price, status: 500 });
  await press(page, "CANCEL SHIFT");
  await expect(dialog(page)).toContainText("may result in a cancellation fee");
  // Nobody pays what was never named.
  await press(dialog(page), "YES, CANCEL");
  await giveReason(page);
  // The price can be read by now, and since the first question didn't name it, the app must ask
  // again before it cancels.
  await expect(dialog(page)).toContainText(/you will be charged \$\d+\.\d\d according/);
  await press(dialog(page), "NEVERMIND");

  // Who has turned back is asked nothing more, and hears that the shift is still on.
  await breakTwice({ ...price, status: 500 });
  await press(page, "CANCEL SHIFT");
  await press(dialog(page), "YES, CANCEL");
  // Set after the question was answered, so it catches the price read once the reason is given.
  // The manager goes back meanwhile, and the late answer finds the calendar on screen.
  const release = await holdBack(page, /pricing\/shift\/\d+\/cancellation/);
  await giveReason(page);
  await press(page, "BACK");
  await expect(page).toHaveTitle("Calendar");
  release();
  await expect(dialog(page)).toContainText(/wasn't canceled, .* \$\d+\.\d\d/);
  await press(dialog(page), "OK");
  await page.unrouteAll();
  await openShift(sandbox, held?.id);

  await press(page, "CANCEL SHIFT");
  await expect(dialog(page)).toContainText(/you will be charged \$\d+\.\d\d according/);
  await press(dialog(page), "YES, CANCEL");
  // The price was named in the first question, but it is read again after the reason. When that
  // fails, the amount no longer counts and the vaguer wording returns.
  await breakTwice({ ...price, drop: true });
  await giveReason(page);
  await expect(dialog(page)).toContainText("may result in a cancellation fee");
  const line = /301\/shifts|pricing/;
  // Aborted in the browser, these requests never reach the sandbox, so this attempt is missing
  // from the count below.
  await page.route(line, (route) => route.abort());
  await press(dialog(page), "YES, CANCEL");
  await expect(dialog(page)).toContainText("We can't reach Kelvo");
  await page.unroute(line);
  await press(dialog(page), "OK");

  // The first attempt to reach the sandbox, which refuses it; the shift stays as it was.
  await sandbox.break({ method: "PUT", path, status: 403, message: "Not now." });
  await press(page, "CANCEL SHIFT");
  await press(dialog(page), "YES, CANCEL");
  await giveReason(page);
  await expect(dialog(page)).toContainText("Not now.");
  await press(dialog(page), "OK");

  await sandbox.break({ method: "PUT", path, drop: true });
  await press(page, "CANCEL SHIFT");
  await press(dialog(page), "YES, CANCEL");
  await giveReason(page);
  // The answer was dropped after the shift had been canceled, so the app has to find out for
  // itself and report success.
  await expect(dialog(page)).toContainText("we've cancelled the gig");
  await press(dialog(page), "OK");
  await expect(page).toHaveTitle("Calendar");
  // The refused attempt and the one with the lost answer. Turning back and the aborted line added
  // none.
  expect(await cancellations(sandbox)).toHaveLength(2);

  // A Pro accepts while the question stands open, and then nobody can tell whether it went through.
  const open = shifts.find(({ status, startsAt }) => status === "OPEN" && startsAt > soon(0));
  await openShift(sandbox, open?.id);
  await press(page, "CANCEL SHIFT");
  // Nobody has accepted this shift yet, so no charge may be mentioned.
  await expect(dialog(page)).not.toContainText("charged");
  await expect(dialog(page)).toContainText("The other days stay booked.");
  await sandbox.takeGig(open?.id ?? 0);
  await press(dialog(page), "YES, CANCEL");
  await giveReason(page);
  // The shift was taken after the first question, so the fee is new and has to be confirmed before
  // anything is sent.
  await expect(dialog(page)).toContainText(/you will be charged \$\d+\.\d\d according/);
  const record = `organizations/301/shifts/${open?.id}`;
  await sandbox.break({ method: "PUT", path: `${record}/cancel`, drop: true });
  // Reading the shift is how the app could learn the outcome. With this answer lost too, it must
  // admit that it doesn't know.
  await sandbox.break({ method: "GET", path: record, drop: true });
  await press(dialog(page), "YES, CANCEL");
  await expect(dialog(page)).toContainText("We don't know whether this was sent.");
  await press(dialog(page), "OK");
  // After OK the shift can be read again and shows that the cancellation did go through.
  await expect(page.getByText("SHIFT CANCELED")).toBeVisible();
  expect(await cancellations(sandbox)).toHaveLength(3);
});

test("the rest of a series goes with its last days, and stays away after a restart", async ({
  page,
  sandbox,
}) => {
  const night = shifts.find(
    ({ status, startsAt, shiftRecurrenceId }) =>
      status === "FILLED" && shiftRecurrenceId && startsAt > soon(0),
  );
  const inThreeWeeks = soon(21 * 24);
  const card = page.getByRole("button", { name: /^Bartender, Marisol Mission/ });
  await sandbox.openAs(page, "dana@example.com");
  await showDay(page, inThreeWeeks);
  // A colleague has ended it earlier, and a later end would bring its shifts back.
  const series = /shift_recurrences\/\d+$/;
  // Changes the answer and not the sandbox, where the series runs on. That is why the card comes
  // back after unroute and reload.
  await page.route(series, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ json: { ...(await response.json()), recurrenceEnd: soon(24) } });
  });
  await card.click();
  await press(page, "CANCEL SHIFT");
  await press(dialog(page), "CANCEL SHIFT");
  await press(dialog(page), "CANCEL SHIFTS");
  await expect(dialog(page)).toContainText("we've canceled this set");
  await expect(page.getByText("TRY AGAIN")).toBeHidden();
  await press(dialog(page), "OK");
  await expect(card).toBeHidden();
  // The series appears to end in 24 hours, and the day on screen is three weeks ahead. Setting its
  // end to that day would prolong it, so nothing may be sent.
  expect((await sandbox.requests()).some(({ method }) => method === "PATCH")).toBe(false);
  await page.unroute(series);
  await page.reload();
  await showDay(page, inThreeWeeks);
  await expect(card).toBeVisible();

  await openShift(sandbox, night?.id);
  // Stops at the last question without answering it, so the caller can check the wording and then
  // decide.
  async function cancelAll() {
    await press(page, "CANCEL SHIFT");
    await page.getByRole("radio", { name: "This and all future shifts" }).click();
    await press(dialog(page), "CANCEL SHIFT");
    await expect(dialog(page)).toContainText("this set of standing shifts");
  }
  // Where no Pro has accepted, there is nobody to pay.
  const free = { json: { totalFees: 5000, acceptedShiftCount: 0 } };
  // A total of 5000 with no accepted shift must not be announced as a charge. The reply is used
  // once, and the second cancelAll gets the sandbox's own figures.
  await page.route(/cancellation\?recurrence/, (route) => route.fulfill(free), { times: 1 });
  await cancelAll();
  await expect(dialog(page)).not.toContainText("charged");
  await press(dialog(page), "NEVERMIND");
  await cancelAll();
  await expect(dialog(page)).toContainText(/you will be charged \$\d+\.\d\d/);
  await press(dialog(page), "CANCEL SHIFTS");
  await giveReason(page);
  await press(dialog(page), "OK");
  await expect(page).toHaveTitle("Calendar");
  await expect(card).toBeHidden();

  await page.reload();
  await showDay(page, inThreeWeeks);
  // Either text shows that the day has loaded. Without this wait the missing card would prove
  // nothing, as an unfinished list doesn't show it either.
  await expect(page.getByText(/^(Dishwasher|No shifts booked)/).first()).toBeVisible();
  await expect(card).toBeHidden();
});

test("a Pro is reviewed once, and each wish reaches them once", async ({ page, sandbox }) => {
  // For one of them it is too late.
  const waiting = shifts.filter(
    ({ id, status, endsAt }) =>
      status === "IN REVIEW" &&
      endsAt > soon(-14 * 24) &&
      !ratings.some(({ shiftId }) => shiftId === id),
  );
  // The app is expected to begin with the earliest shift. Sorting reorders waiting itself, but its
  // length, used below, stays the same.
  const [first] = waiting.sort((one, other) => one.startsAt.localeCompare(other.startsAt));
  const rating = `organizations/301/shifts/${first?.id}/ratings`;
  const favorites = `locations/${first?.locationId}/relationships/favorites`;
  await sandbox.openAs(page, "dana@example.com");
  // The digit in the pattern makes the click wait until the number of reviews is known.
  const reviews = page.getByLabel(/^Shift reviews: \d/);
  await reviews.click();
  await press(page, "COMPLETE REVIEW");
  await dialog(page).getByRole("radio", { name: "YES" }).click();
  await press(dialog(page), "NEXT");
  await press(dialog(page), "Not Really");
  await press(dialog(page), "No Thanks");
  await dialog(page).getByRole("button", { name: "Write a review" }).click();
  await page.getByRole("textbox", { name: "REVIEW" }).fill(" Calm and quick. ");
  await press(page, "DONE");

  // The review arrives, although its answer gets lost.
  await sandbox.break({ method: "POST", path: rating, drop: true });
  // The second press and the lost answer must not lead to a second review, which the count below
  // verifies.
  await button(dialog(page), "SUBMIT").dblclick();
  await dialog(page).getByRole("checkbox", { name: "ADD TO MY FAVORITES" }).click();
  await dialog(page).getByRole("checkbox", { name: "SEND CONNECTION REQUEST" }).click();
  await sandbox.break({
    method: "POST",
    path: "me/connection_requests",
    status: 500,
    message: "No.",
  });
  await press(dialog(page), "FINISH");
  await press(dialog(page), "OK");
  // Repeats just what failed. The connection request goes out a second time, while the favorite,
  // stored at the first FINISH, isn't sent again.
  await press(dialog(page), "FINISH");
  await expect(page.getByRole("dialog", { name: "Would you like to connect?" })).toBeHidden();

  const sent = (await sandbox.requests()).filter(({ method }) => method === "POST");
  const times = (path: string) => sent.filter((request) => request.path === path).length;
  expect(times(rating)).toBe(1);
  // That there was none, and then the wish.
  expect(times(favorites)).toBe(2);
  expect(times("me/connection_requests")).toBe(2);
  const count = page.getByText(/^\d SHIFTS? NEEDS? REVIEW$/);
  await expect(count).toContainText(String(waiting.length - 1));

  // The next one shall not come again. Until they are blocked, the review isn't over.
  await press(page, "COMPLETE REVIEW");
  await dialog(page).getByRole("radio", { name: "NO" }).click();
  await press(dialog(page), "NEXT");
  // The next Pro's shift is taken to be at the same location as the first one's; otherwise the
  // fault would miss the request.
  const block = { method: "POST", path: `locations/${first?.locationId}/relationships/blacklist` };
  await sandbox.break({ ...block, status: 500 });
  await press(dialog(page), "SKIP");
  await expect(dialog(page)).toContainText(/Your review is stored, but \w+ isn't blocked yet/);
  await press(dialog(page), "OK");
  await press(dialog(page), "CLOSE");
  // The second review is stored, yet its shift still counts because the block is outstanding.
  await expect(count).toContainText(String(waiting.length - 1));
  await press(page, "COMPLETE REVIEW");
  // The YES or NO question isn't answered again: the review resumes with what was chosen before.
  await press(dialog(page), "NEXT");
  await press(dialog(page), "SKIP");
  await expect(count).toContainText(String(waiting.length - 2));
});

test("a manager finds who has worked here, and keeps one as a favorite", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "dana@example.com");
  await press(page, "Past Pros");
  await page.getByRole("textbox", { name: "SEARCH LOCATIONS" }).fill("mission");
  await sandbox.break({
    method: "GET",
    path: "locations/401/relationships/blacklist/list",
    status: 500,
  });
  await page.getByRole("button", { name: /^Marisol Mission/ }).click();
  const samir = page.getByRole("checkbox", { name: "Favorite: Samir Aziz" });
  await expect(page.getByRole("button", { name: "Samir Aziz" })).toBeVisible();
  // The names are shown even though the list of blocked Pros failed, but nobody can be marked as a
  // favorite until it is known.
  await expect(samir).toBeHidden();
  await press(page, "TRY AGAIN");
  await expect(page.getByText("Blocked")).toBeVisible();
  const path = `locations/401/relationships/favorites`;
  await sandbox.break({ method: "POST", path, status: 500, message: "Not now." });
  await samir.click();
  await press(dialog(page), "OK");
  // The box must fall back when the wish isn't stored, so that the next click asks for it again.
  await expect(samir).not.toBeChecked();
  await samir.click();
  await expect(samir).toBeChecked();
});

test("an app left open over midnight shows the new day and its codes", async ({
  page,
  sandbox,
}) => {
  // Shortly before midnight the codes would be those of the new day already.
  await page.clock.install({ time: new Date().setMinutes(0, 0, 0) });
  // A chain has a whole page of others before those that need codes.
  const others = Array(100).fill({ id: 0, startsAt: soon(-20), status: "CANCELED" });
  // The first page holds a hundred canceled shifts when a hundred are asked for. Requests with
  // another limit get an empty list.
  await page.route(/301\/shifts\?offset=0/, (route) =>
    route.fulfill({ json: { rows: /limit=100&/.test(route.request().url()) ? others : [] } }),
  );
  // The second page is fetched from the sandbox as its first, so the real shifts follow the
  // invented hundred. A continued request goes to the network and doesn't pass the handler above.
  await page.route(/301\/shifts\?offset=100/, (route) =>
    route.continue({ url: route.request().url().replace("offset=100", "offset=0") }),
  );
  await sandbox.openAs(page, "dana@example.com");
  const readCodes = async () => {
    await press(page, "OPEN");
    // The dialog can open before its codes have arrived, so its text is read only once four digits
    // stand in it.
    await expect(dialog(page)).toContainText(/\d{4}/);
    const text = await dialog(page).innerText();
    await press(dialog(page), "CLOSE");
    // Collects every group of four digits, so that "1234 and 5678" gives both for the comparison
    // after midnight.
    return text.match(/\d{4}/g);
  };
  const codes = await readCodes();
  await page.unrouteAll();
  // A service that goes on keeps its day until its Pros have gone.
  const selected = page.locator("[aria-selected=true]").first();
  const today = (await selected.getAttribute("aria-label")) ?? "";
  const gigId = shifts.find(
    ({ acceptedShiftOfferId, startsAt }) => acceptedShiftOfferId && startsAt > soon(0),
  )?.id;
  // The shift has to start now, so that it is still running when the clock passes midnight.
  await sandbox.tell("move-gig", { gigId, startsIn: 0 });
  await sandbox.tell("start-shift", { gigId });
  await sandbox.leaveAndReturn("business");
  await expect(page.getByText("SHIFT IN PROGRESS")).toBeVisible();
  // Hour 24 and minute 30 mean half past midnight of the next day. It is worked out in the page,
  // whose clock is the one being moved: at 15:00 that is nine and a half hours.
  await page.clock.fastForward(await page.evaluate(() => new Date().setHours(24, 30) - Date.now()));
  expect(await readCodes()).not.toEqual(codes);
  // The codes are already new, but the running shift keeps its day selected.
  await expect(button(page, today)).toHaveAttribute("aria-selected", "true");
  await sandbox.tell("end-shift", { gigId });
  await sandbox.leaveAndReturn("business");
  // With the shift over, nothing holds the old day any longer.
  await expect(selected).not.toHaveAttribute("aria-label", today);

  // The month stays with the day whose shifts stand below it.
  const other = await page.locator("[aria-selected=false]").first().getAttribute("aria-label");
  await press(page, other ?? "");
  // No month has 32 days, so the clock is sure to reach another one while the chosen day must
  // stay.
  await page.clock.fastForward(32 * 86_400_000);
  await expect(button(page, other ?? "")).toHaveAttribute("aria-selected", "true");
  // Until they return on another day.
  await expect(async () => {
    // Each round is an absence of one hour, repeated until the app returns on another day. The
    // short timeout keeps the rounds in between from waiting long.
    await sandbox.happen("business", "appState", { state: "background" });
    await page.clock.fastForward("01:00:00");
    await sandbox.happen("business", "appState", { state: "active" });
    await expect(button(page, other ?? "")).toBeHidden({ timeout: 1000 });
  }).toPass();
});

test.describe("with the phone in New York", () => {
  test.use({ timezoneId: "America/New_York" });

  // At 10 pm in California it is 1 am of the next day in New York, so a date taken from the
  // phone's zone would put the shift under the wrong day.
  test("a late shift in California stands under its own date", async ({ page, sandbox }) => {
    await sandbox.openAs(page, "dana@example.com");
    await showDay(page, nightAfter(30));
    const card = page.getByRole("button", {
      name: /^Bartender, Marisol Mission, (9|10):00p - (2|3):00a \(P/,
    });
    await expect(card).toBeVisible();
  });
});

test.describe("with the phone in Auckland", () => {
  test.use({ timezoneId: "Pacific/Auckland" });

  test("neither the evening before nor canceled shifts hide what a day has, or gets", async ({
    page,
    sandbox,
  }) => {
    // It follows the full day, and begins with what was canceled.
    const night = nightAfter(6 * 24 + 1);
    await sandbox.openAs(page, "dana@example.com");
    await showDay(page, night);
    await expect(page.getByRole("button", { name: /^Bartender, .*, (9|10):00p/ })).toBeVisible();

    // Half an hour after the standing shift, in minutes from now: beside one at 10:00 pm the moved
    // shift stands at 10:30 pm.
    const startsIn = (Date.parse(night) - Date.now()) / 60_000 + 30;
    await sandbox.tell("move-gig", { gigId: shifts.at(-1)?.id, startsIn });
    await sandbox.leaveAndReturn("business");
    await expect(page.getByRole("button", { name: /, (9|10):30p/ })).toBeVisible();

    // Among standing shifts, what comes later would stand above the reader.
    const booked = shifts.filter(({ startsAt }) => startsAt > soon(24));
    for (const { id: gigId } of booked) {
      // All of them get the same start, 28,800 minutes or twenty days from now, so that one day
      // holds them together.
      await sandbox.tell("move-gig", { gigId, startsIn: 20 * 24 * 60 });
    }
    const series = "organizations/301/shift_recurrences";
    // The series answer five seconds late, which lets the booked shifts be read before the
    // standing ones are known.
    await sandbox.break({ method: "GET", path: series, delay: 5000 });
    await page.reload();
    // Waits for a single answer that holds as many shifts as were moved. If the day were read only
    // in part, no answer would match and the wait would time out. Listening starts before the day
    // is opened, so a quick answer isn't missed.
    const whole = page.waitForResponse(
      async (answer) =>
        answer.url().includes("/shifts?") && (await answer.json()).rows.length === booked.length,
    );
    await showDay(page, soon(20 * 24));
    await whole;
  });
});
