/*
 * Plays a worker who starts and finishes gigs, with the sandbox as service and as phone: it moves
 * gigs and the worker, changes permissions and makes requests fail. Each test picks one of Ana's
 * gigs by its state, opens it in the app and goes through the dialogs for codes, place and time.
 * Results are read from the dialogs, from the requests the page sends and from what the sandbox
 * has recorded. Waits for a request are set up before the press that causes it, or it could be
 * missed. Where hours matter, the page's clock is installed before the app opens and then moved by
 * hand.
 */
import type { Page, Route } from "@playwright/test";
import {
  button,
  dialog,
  enterCode,
  expect,
  holdBack,
  lastPosition,
  press,
  type Sandbox,
  test,
} from "./test";

test.use({ stories: ["gigs"] });

type Gig = {
  id: number;
  holder: string;
  endsAt: string;
  clockedInAt: string | null;
  codes: { shiftStartCode: string; shiftEndCode: string } | null;
};

/** The first of Ana's gigs that is like this. */
async function findGig(sandbox: Sandbox, isMeant: (gig: Gig) => boolean) {
  const gigs: Gig[] = await sandbox.ask("/gig-days");
  const gig = gigs.find((one) => one.holder === "Ana" && isMeant(one));
  if (!gig) throw new Error("Ana has no such gig.");
  return gig;
}

async function open(page: Page, sandbox: Sandbox, { id }: Gig) {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.happen("worker", "tap", { data: { shiftId: String(id) } });
}

const goToWork = (sandbox: Sandbox) => sandbox.tell("move", { lat: 37.7582, lng: -122.4188 });

async function start(page: Page) {
  await page.getByRole("button", { name: "START GIG" }).click();
  await press(dialog(page), "START GIG");
}

/**
 * The statuses of all requests whose path ends like this. Comparing the whole list also shows how
 * many were sent, so one press too many fails the test.
 */
const answers = async (sandbox: Sandbox, what: string) =>
  (await sandbox.requests()).filter(({ path }) => path.endsWith(what)).map(({ status }) => status);

test("a gig starts with its code, and once for two presses", async ({ page, sandbox }) => {
  const gig = await findGig(sandbox, ({ codes }) => codes !== null);
  // Whether codes are asked for at all isn't known yet.
  await sandbox.break({ method: "GET", path: "api/experiment/ProShiftCode", status: 500 });
  await goToWork(sandbox);
  await open(page, sandbox, gig);
  await page.getByRole("button", { name: "START GIG" }).click();
  await enterCode(page);
  await expect(dialog(page)).toContainText("INCORRECT CODE");
  await enterCode(page, gig.codes?.shiftStartCode);
  await press(dialog(page), "START GIG");
  await expect(dialog(page)).toContainText("You won't be paid until the scheduled start time");

  // Half a second in which the second click of the double click meets a request that is still
  // open. The single 200 below shows that it sent nothing.
  await sandbox.break({ method: "POST", path: `me/shifts/${gig.id}/clock_in`, delay: 500 });
  await dialog(page).getByRole("button", { name: "CONFIRM" }).dblclick();
  await expect(dialog(page)).toContainText("YOU'RE CHECKED IN");
  await expect(dialog(page)).not.toContainText("start code");
  expect(await answers(sandbox, "clock_in")).toEqual([200]);
});

test("a code that nobody could check keeps no worker from starting, and is entered later", async ({
  page,
  sandbox,
}) => {
  const { id } = await findGig(sandbox, ({ codes }) => codes !== null);
  await sandbox.tell("move-gig", { gigId: id, startsIn: -1 });
  // Each day has its own codes, and the gig may have moved to yesterday.
  const gig = await findGig(sandbox, (one) => one.id === id);
  await goToWork(sandbox);
  await open(page, sandbox, gig);
  await page.getByRole("button", { name: "START GIG" }).click();
  // The code is right, but its check fails with 500. That must not count as a wrong code: the
  // worker can start, and is asked for the code again afterwards.
  await sandbox.break({ method: "POST", path: `me/shifts/${gig.id}/start_code`, status: 500 });
  await enterCode(page, gig.codes?.shiftStartCode);
  await expect(dialog(page)).toContainText("We couldn't check your code");
  await press(dialog(page), "OK");
  await press(dialog(page), "START GIG");

  await press(dialog(page), "ENTER GIG START CODE");
  await enterCode(page, gig.codes?.shiftStartCode);
  await expect(page.getByRole("button", { name: "FINISH GIG" })).toBeVisible();
  await expect(page.getByRole("button", { name: "ENTER START CODE" })).toBeHidden();
});

test("who is too far away, or hides where they are, starts on arrival, and ends no earlier", async ({
  page,
  sandbox,
}) => {
  const gig = await findGig(sandbox, ({ codes, clockedInAt }) => !codes && !clockedInAt);
  // startsIn counts in minutes. The gig starts in 4, and the page's clock is moved on by 5 below,
  // so the confirmation comes about a minute after the start.
  await sandbox.tell("move-gig", { gigId: gig.id, startsIn: 4 });
  await page.clock.install();
  await open(page, sandbox, gig);
  await start(page);
  await expect(dialog(page)).toContainText("You won't be paid until the scheduled start time");
  // Whoever confirms that after the start says since when they have been there.
  await page.clock.fastForward("05:00");
  await press(dialog(page), "CONFIRM");
  await press(dialog(page), "START GIG");
  await expect(dialog(page)).toContainText("You must be at Marisol Mission");
  await press(dialog(page), "OK");

  // On arrival the phone tells of no move by itself, and needs a while to find its new position.
  const clockIn = { method: "POST", path: `me/shifts/${gig.id}/clock_in` };
  // Stands in for the phone's search: five seconds pass on the page's clock before the position is
  // there. Its latitude ends in 3, while goToWork sets one ending in 2, so the checks can tell
  // which of the two the app used.
  const findArrival = async (route: Route) => {
    await page.clock.fastForward("00:05");
    await route.fulfill({ json: { status: "granted", lat: 37.7583, lng: -122.4188 } });
  };
  // Answers one lookup only. The sandbox itself still has the worker far away, as goToWork hasn't
  // been called yet.
  await page.route("**/control/location", findArrival, { times: 1 });
  await sandbox.break({ ...clockIn, status: 500, message: "Try again." });
  await press(page, "START GIG");
  const sent = page.waitForRequest(/clock_in/);
  await press(dialog(page), "START GIG");
  expect((await sent).postDataJSON().latlong).toBe("37.7583,-122.4188");
  await expect(dialog(page)).toContainText("Try again.");
  await press(dialog(page), "OK");

  await sandbox.tell("allow", { permission: "location", isAllowed: false });
  await start(page);
  await expect(dialog(page)).toContainText("Kelvo needs your precise location");
  await press(dialog(page), "SETTINGS");

  await sandbox.tell("allow", { permission: "location", isAllowed: true });
  // The first move may come before the app follows the phone again.
  const move = () => goToWork(sandbox).then(() => lastPosition(page));
  await expect.poll(move).toContain("37.7582");
  // Waits for the app to report the position that only findArrival gives. The poll above has seen
  // the other one, 37.7582, so an earlier report can't be mistaken for it.
  const shown = page.waitForRequest(
    (one) => one.url().endsWith("/locations") && one.postDataJSON().latitude === "37.7583",
  );
  // The last known position may be a little off. So the phone searches before it says "too far" again.
  await sandbox.break({ ...clockIn, status: 403 });
  await press(page, "START GIG");
  await page.route("**/control/location", findArrival);
  await press(dialog(page), "START GIG");
  await expect(dialog(page)).toContainText("YOU'RE CHECKED IN");
  await shown;
  // In order: too far away, the arranged 500, the arranged 403, and the repeat that went through.
  // The try without permission for the location sent nothing.
  expect(await answers(sandbox, "clock_in")).toEqual([403, 500, 403, 200]);

  await press(dialog(page), "CLOSE");
  await press(page, "FINISH GIG");
  // as const keeps "numeric" a literal type, which the date options demand; a plain string
  // wouldn't compile.
  const [timeZone, day] = ["America/Los_Angeles", "numeric"] as const;
  // Gives the day as the dialog writes it, in the gig's time zone: "Mon, Jan 5" becomes "Mon Jan
  // 5".
  const yesterday = new Date(Date.now() - 24 * 3_600_000)
    .toLocaleDateString("en-US", { timeZone, weekday: "short", month: "short", day })
    .replace(",", "");
  await dialog(page).getByText(yesterday, { exact: true }).dispatchEvent("click");
  await press(dialog(page), "FINISH GIG");
  await expect(dialog(page)).toContainText("isn't before you started");
  // The app itself turns down an end before the start, and no request goes out.
  expect(await answers(sandbox, "clock_out")).toEqual([]);
});

test("a list that was asked for before the gig started doesn't undo the start", async ({
  page,
  sandbox,
}) => {
  const gig = await findGig(sandbox, ({ codes }) => codes !== null);
  await sandbox.tell("move-gig", { gigId: gig.id, startsIn: -1 });
  await goToWork(sandbox);
  // Where codes are off, the service may say so with null.
  const isOff = { name: "ProShiftCode", property: "proShiftCodeEnabled", value: null };
  await sandbox.tell("experiment", isOff);
  const isKnown = page.waitForResponse(/ProShiftCode/);
  // The escaped question mark matches the list with its query, but not the paths below me/shifts/
  // such as clock_in.
  const lists = /me\/shifts\?/;
  const answer = await holdBack(page, lists);
  await open(page, sandbox, gig);
  // START GIG may only be pressed once the app knows that codes are off, or it could ask for one:
  // this gig has codes.
  await isKnown;
  await start(page);
  await expect(dialog(page)).toContainText("YOU'RE CHECKED IN");

  // Listens before the old list is let go. Once the list after it has been answered too, the old
  // one has had its chance to undo the start.
  const again = page.waitForRequest(lists);
  answer();
  await (await again).response();
  await press(dialog(page), "CLOSE");
  await expect(page.getByRole("button", { name: "FINISH GIG" })).toBeVisible();
});

test("behind the page of a guest network nobody is checked in, and later the hours of arrival and leaving count", async ({
  page,
  sandbox,
}) => {
  const hour = new Date(new Date().setMinutes(0, 0, 0));
  // Sets the page to a quarter past the current hour. The inner new Date makes a copy, as
  // setMinutes would otherwise change hour, which the checks below need.
  await page.clock.install({ time: new Date(hour).setMinutes(15) });
  const gig = await findGig(sandbox, ({ codes, clockedInAt }) => !codes && !clockedInAt);
  await sandbox.tell("move-gig", { gigId: gig.id, startsIn: -90 });
  await open(page, sandbox, gig);
  await expect(page.getByRole("button", { name: "START GIG" })).toBeVisible();
  // Answers with status 200 and a web page, as such networks do. The app must not take the status
  // alone for success.
  await page.route("**/api/**", (route) =>
    route.fulfill({ contentType: "text/html", body: "<h1>Welcome to our café</h1>" }),
  );
  await press(page, "START GIG");
  // A flick past the end of the hour, and a press before the wheel has come to rest.
  const minutes = dialog(page).getByLabel("Minute");
  await minutes.hover();
  // The promise is wrapped in an object because evaluateHandle waits for a promise it gets back,
  // and this one is fulfilled only by the wheel below. Scroll events of inner elements don't
  // bubble, hence capture.
  const roll = await minutes.evaluateHandle((wheel) => ({
    begins: new Promise((go) =>
      wheel.addEventListener("scroll", go, { capture: true, once: true }),
    ),
  }));
  await page.mouse.wheel(0, 45 * 36);
  // Waits until the wheel is moving, so that the press comes while it still rolls. The empty then
  // keeps the event from being sent back to the test.
  await roll.evaluate(({ begins }) => begins.then(() => {}));
  await press(dialog(page), "START GIG");
  await expect(dialog(page)).toContainText("We can't reach Kelvo right now");
  await press(dialog(page), "OK");

  await page.unroute("**/api/**");
  // In the basement the phone knows only where it was before.
  await page.route("**/control/location", (route) => route.abort());
  await page.clock.fastForward("15:00");
  await start(page);
  await expect(dialog(page)).toContainText("YOU'RE CHECKED IN");
  const { clockedInAt } = await findGig(sandbox, ({ id }) => id === gig.id);
  // The full hour counts, though the page's clock stood at about a quarter past when the first try
  // failed and at about half past when this one succeeded.
  expect(clockedInAt).toBe(hour.toISOString());

  // Who works on while the question for the end lies open is paid for that, too.
  await press(dialog(page), "CLOSE");
  await press(page, "FINISH GIG");
  await page.clock.fastForward("05:00:00");
  await press(dialog(page), "FINISH GIG");
  await expect(dialog(page)).toContainText("When did your gig end?");
  await page.clock.fastForward("01:00:00");
  await press(dialog(page), "NEXT");
  await dialog(page).getByRole("button", { name: "LOCATION CONTACT" }).click();
  await page.getByText("Dana Reyes").last().click();
  const request = page.waitForRequest(/clock_out/);
  await press(dialog(page), "FINISH GIG");
  // Adds up the page's clock since the full hour: 15 minutes at the start, 15 forwarded, then 5
  // hours and 1 more while the question was open. That is 6.5 hours, and the end is sent as a
  // whole minute.
  const end = new Date(hour.getTime() + 6.5 * 3_600_000);
  expect((await request).postDataJSON().occurredAt).toBe(end.toISOString());
});

test("a late end is confirmed by somebody on site, and a lost answer is no refusal", async ({
  page,
  sandbox,
}) => {
  const now = new Date().toISOString();
  // ISO times in UTC sort as text the way they do as times, so this finds a gig whose end has
  // passed.
  const gig = await findGig(sandbox, ({ endsAt }) => endsAt < now);
  const clockOut = { method: "POST", path: `me/shifts/${gig.id}/clock_out` };
  await open(page, sandbox, gig);
  await page.getByRole("button", { name: "FINISH GIG" }).click();
  await expect(dialog(page)).toContainText("When did your gig end?");
  // A wrong turn that is taken back costs no minute.
  const hours = dialog(page).getByLabel("Hour");
  const hour = Number(await hours.getAttribute("aria-valuetext"));
  // Turns to the hour before and back again on a dial from 1 to 12. For 5 it is (15 % 12) + 1 = 4,
  // and for 1 it is (11 % 12) + 1 = 12.
  for (const turned of [((hour + 10) % 12) + 1, hour]) {
    await hours.getByText(`${turned}`, { exact: true }).first().dispatchEvent("click");
  }
  await press(dialog(page), "NEXT");
  await expect(button(dialog(page), "FINISH GIG")).toBeDisabled();
  await dialog(page).getByRole("button", { name: "LOCATION CONTACT" }).click();
  await page.getByRole("button", { name: "ENTER A DIFFERENT CONTACT" }).click();
  await page.getByPlaceholder("OTHER CONTACT").fill("Sam Lee");
  // Another look at the time costs nobody the name.
  await dialog(page).getByRole("link", { name: "EDIT" }).click();
  await press(dialog(page), "NEXT");

  await sandbox.break({ ...clockOut, status: 500, message: "Try again." });
  await press(dialog(page), "FINISH GIG");
  await expect(dialog(page)).toContainText("Try again.");
  await press(dialog(page), "OK");

  // The service gets this request, but its answer is lost. Unlike the 500 before, the app must
  // treat the gig as finished.
  await sandbox.break({ ...clockOut, drop: true });
  const request = page.waitForRequest(/clock_out/);
  await dialog(page).getByRole("button", { name: "FINISH GIG" }).dblclick();
  const { occurredAt, notes } = (await request).postDataJSON();
  expect(notes).toBe("checkedOutBy:null:Sam Lee");
  // The end is sent in whole minutes, so now is cut to its minute as well. With its seconds it
  // would be later than an end in the same minute.
  expect(occurredAt >= now.slice(0, 16)).toBe(true);
  await expect(dialog(page)).toContainText("YOU'RE ALL DONE");
  // The refused request and the one with the lost answer. The second click of the double click
  // added none.
  expect(await answers(sandbox, "clock_out")).toHaveLength(2);

  await press(dialog(page), "RATE GIG NOW");
  await expect(page.getByRole("radio", { name: "YES" })).toBeVisible();
});
