/*
 * Accepts, confirms and gives back gigs while answers are lost, late, refused or out of date. The
 * gigs are picked once, when the tests are loaded, from a local copy of the world the sandbox
 * begins with. A test then breaks or holds back single requests, or moves and takes gigs on the
 * server behind the app's back, and checks what the worker is told. Where it matters that nothing
 * was sent twice, the sandbox's count of requests decides.
 */
import type { Page } from "@playwright/test";
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import type { WorldShift } from "../sandbox/world/records/shift";
import type { SuggestedOffer } from "../src/state/worker/gigs/offers";
import { button, dialog, expect, holdBack, press, type Sandbox, test } from "./test";

const stories: Story[] = ["gigs"];
test.use({ stories });
// Every sandbox begins with the same gigs.
const { shifts } = createWorld(stories);
const gigs = shifts.filter(({ locationTimezone }) => locationTimezone === "America/Los_Angeles");
const isOpen = ({ status, role }: WorldShift) => status === "OPEN" && role === 110;
/**
 * Gives UTC text that is compared with `startsAt` as a string. That order is right only while both
 * are written in the same format.
 */
const later = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * Throws while the tests are being loaded, so a changed seed shows at once and not as an odd
 * failure halfway through a test.
 */
function pick(is: (gig: WorldShift) => boolean): WorldShift {
  const gig = gigs.find(is);
  if (!gig) throw new Error("There is no such gig.");
  return gig;
}

const soon = pick((gig) => isOpen(gig) && gig.startsAt < later(6));
/**
 * The first day of its set. A test below reaches the last day by adding 2 to the id, so the ids of
 * the three days have to follow each other.
 */
const severalDays = pick(({ multidaySetId }) => multidaySetId !== null);
// After all of her own, so that none clashes.
const plain = pick((gig) => isOpen(gig) && gig.startsAt > later(90) && !gig.attireId);
/**
 * Of another role than `isOpen` asks for, because this gig is for a worker who has yet to confirm
 * her tools.
 */
const atTheBar = pick(
  ({ status, role, startsAt }) => status === "OPEN" && role === 200 && startsAt > later(90),
);
/**
 * One of the worker's own, far enough off not to clash with `soon` until a test moves it there.
 */
const held = pick((gig) => gig.acceptedShiftOfferUserId === 101 && gig.startsAt > later(48));
const reminded = pick(({ remindedAt }) => Boolean(remindedAt));

/**
 * In minutes, as `startsIn` takes them. For a gig 90 minutes away, adding 5 sends 95 and so starts
 * it five minutes later.
 */
const minutesUntil = ({ startsAt }: WorldShift) => (Date.parse(startsAt) - Date.now()) / 60_000;

/**
 * The Swedish format writes year, month and day, so two times on the same day give equal text. In
 * winter at 07:00 UTC it is 23:00 in Los Angeles, and a gig four hours later falls on the next day
 * there. In London it is that next day already, so London is chosen below.
 */
const dayIn = (timeZone: string, time: string | number) =>
  new Intl.DateTimeFormat("sv", { timeZone }).format(new Date(time));

// The phone is where it is the day on which the next gig starts.
test.use({
  timezoneId: ["America/Los_Angeles", "Europe/London"].find(
    (zone) => dayIn(zone, Date.now()) === dayIn("America/Los_Angeles", soon.startsAt),
  ),
});

/** The question before may still slide away, with a CLOSE of its own. */
async function closeNews(page: Page, text: string) {
  // The text comes first: only once it shows is the dialog the new one, and so is its CLOSE.
  await expect(dialog(page)).toContainText(text);
  await press(dialog(page), "CLOSE");
}

/** The screen asks it on the side, once more when it got no answer, and then goes on without. */
async function breakFor(sandbox: Sandbox, path: string) {
  // Goes round twice, once for each character: one failure for the first request and one for the
  // repeat.
  for (const _asked of "12") await sandbox.break({ method: "GET", path, status: 500 });
}

test("a gig is accepted once, also when the answer gets lost", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  await breakFor(sandbox, "me/equipment/required");
  await sandbox.openGig(plain.id);
  // The offer's id is the gig's id followed by 00101, so gig 7 would have offer 700101.
  const path = `me/shift_offers/${plain.id}00101/accept`;
  // The delay keeps the first request under way while the second click comes. The server does
  // accept, but its answer never arrives.
  await sandbox.break({ method: "PUT", path, delay: 500, drop: true });
  await button(page, "ACCEPT GIG").dblclick();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  // Neither the double click nor the lost answer may have led to a second request.
  expect(await sandbox.requestsTo(path)).toHaveLength(1);

  await button(page, "NOT INTERESTED").click();
  await expect(page.getByRole("heading", { name: "Line Cook" })).toBeHidden();
  await sandbox.openGig(plain.id);
  await expect(page.getByText("YOU'VE ACCEPTED THIS GIG!")).toBeVisible();
});

test("who leaves while a gig is being accepted hears whether they have it", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(plain.id);
  const path = `me/shift_offers/${plain.id}00101/accept`;
  // Long enough for Escape to close the gig before the answer is there.
  await sandbox.break({ method: "PUT", path, delay: 2000 });
  await button(page, "ACCEPT GIG").click();
  await page.keyboard.press("Escape");
  await expect(dialog(page)).toContainText("You've accepted this gig!");
  await press(dialog(page), "OK");

  // This one starts today, which can't be asked about any more.
  await sandbox.openGig(soon.id);
  // Waits until the gig has loaded, so that only the check made after the press is held back.
  await expect(button(page, "ACCEPT GIG")).toBeVisible();
  const release = await holdBack(page, /me\/shift_offers\?/);
  await button(page, "ACCEPT GIG").click();
  // Leaves while that check is still waiting. Nothing has been accepted yet, so the worker must
  // hear that she doesn't have it.
  await page.keyboard.press("Escape");
  release();
  await expect(dialog(page)).toContainText("You don't have this gig.");
});

test("whoever was cut off while accepting a gig hears later that they have it", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(plain.id);
  await expect(button(page, "ACCEPT GIG")).toBeVisible();
  await page.route(/\/api\//, async (route) => {
    // The accept request reaches the server and its answer is thrown away, while all others never
    // get there. The server has given her the gig and the app has no way to find out.
    if (route.request().url().includes("/accept")) await route.fetch();
    await route.abort();
  });
  await button(page, "ACCEPT GIG").click();
  await expect(dialog(page)).toContainText("We don't know yet whether you have this gig");
  await press(dialog(page), "OK");

  // As long as nobody can tell, she may have it.
  const unread = new RegExp(`/me/shifts\\?|shifts/${plain.id}\\b`);
  // Set before the general block is lifted. The other way round, the app could learn the truth in
  // between and the doubt would be over.
  await page.route(unread, (route) => route.abort());
  await page.unroute(/\/api\//);
  // Puts another gig at the very time of the doubtful one, which must count as a clash.
  await sandbox.tell("move-gig", { gigId: soon.id, startsIn: minutesUntil(plain) });
  await sandbox.openGig(soon.id);
  await press(page, "ACCEPT GIG");
  await expect(dialog(page)).toContainText("You already have a gig at that time.");
  await press(dialog(page), "NEVERMIND");

  await page.getByRole("tab", { name: "INBOX" }).click();
  // From here the app can read her gigs again, and coming back from the background makes it ask.
  await page.unroute(unread);
  await sandbox.leaveAndReturn("worker");
  await expect(dialog(page)).toContainText("You've accepted this gig!");
});

test("what the app hasn't heard yet is asked before a gig is accepted", async ({
  page,
  sandbox,
}) => {
  // Neither the list of her own gigs ever came nor the new hours of this one.
  const ownGigs = /me\/shifts\?/;
  // Blocked before signing in, so that not even the first list gets through.
  await page.route(ownGigs, (route) => route.abort());
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(plain.id);
  await expect(button(page, "ACCEPT GIG")).toBeVisible();
  // 51 hours from now, where it overlaps a gig she already holds.
  await sandbox.tell("move-gig", { gigId: plain.id, startsIn: 51 * 60 });
  // The page shows it, but she has read it before.
  const renewed = page.waitForResponse(/me\/shifts\/\d/);
  await sandbox.leaveAndReturn("worker");
  await renewed;
  await press(page, "ACCEPT GIG");
  // Without the list of her own gigs a clash can't be ruled out, so the app stops instead of
  // accepting.
  await expect(dialog(page)).toContainText("We can't reach Kelvo");
  await press(dialog(page), "OK");
  await page.unroute(ownGigs);
  await press(page, "ACCEPT GIG");
  await expect(dialog(page)).toContainText("You already have a gig at that time.");
  await expect(dialog(page)).toContainText("This gig has just changed.");
  await press(dialog(page), "NEVERMIND");
  await expect(dialog(page)).toBeHidden();

  // New pay comes as a new offer. From now on, a hundred other gigs come before this one.
  await page.route(/me\/shift_offers\?/, async (route) => {
    // Starts from the real answer and keeps only offers whose gig starts exactly at the time asked
    // from. Each gets the next id and a rate of 1900, shown as 19.00.
    const response = await route.fetch();
    const { rows }: { rows: SuggestedOffer[] } = await response.json();
    const from = new URL(route.request().url()).searchParams.get("startsAtOrAfter");
    const paid = rows
      .filter(({ shift }) => shift?.startsAt === from)
      .map((row) => ({ ...row, id: row.id + 1, rate: 1900 }));
    await route.fulfill({ response, json: { rows: paid } });
  });
  await press(page, "ACCEPT GIG");
  await expect(dialog(page)).toContainText("This gig has just changed.");
  await expect(dialog(page)).toContainText("19.00");
  await press(dialog(page), "ACCEPT GIG");
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  // The request has to go to the new offer: an id ending in 00101 has become one ending in 00102.
  expect(await sandbox.requestsTo(`me/shift_offers/${plain.id}00102/accept`)).toHaveLength(1);
});

test("what is special about a gig is said before it is accepted", async ({ page, sandbox }) => {
  const ownGigs = page.waitForResponse(/me\/shifts\?/);
  await sandbox.openAs(page, "ana@example.com");
  // The clash below is told from her own gigs, so their list has to be there before anything is
  // moved.
  await ownGigs;
  await sandbox.tell("move-gig", { gigId: held.id, startsIn: minutesUntil(soon) });
  await sandbox.openGig(soon.id);
  await button(page, "ACCEPT GIG").click();
  const question = page.getByRole("dialog");
  await expect(question.getByText("This gig starts today.")).toBeVisible();
  await expect(question).toContainText("You already have a gig at that time.");
  await question.getByRole("link", { name: "SEE POLICY" }).click();
  // The question beneath has a CLOSE too.
  await expect(page.getByText("Deactivation Policy")).toBeVisible();
  // The policy lies over the question, so its CLOSE is the last one.
  await button(page, "CLOSE").last().click();
  // It moves while the question lies open.
  await sandbox.tell("move-gig", { gigId: soon.id, startsIn: minutesUntil(soon) + 5 });
  // This press answers a question that is out of date. It must not accept but bring the question
  // again with the change named, and only the next press counts.
  await question.getByRole("button", { name: "ACCEPT GIG" }).click();
  await expect(question).toContainText("This gig has just changed.");
  await question.getByRole("button", { name: "ACCEPT GIG" }).click();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  await page.keyboard.press("Escape");

  await sandbox.openGig(severalDays.id);
  await button(page, "ACCEPT ALL 3 GIGS").click();
  // One line for each of the three days, before they are accepted together.
  await expect(question.getByText("8 HRS")).toHaveCount(3);
  await expect(question.getByText("All black")).toBeVisible();
  await question.getByRole("button", { name: "ACCEPT ALL 3 GIGS" }).click();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  await page.keyboard.press("Escape");
  // The last day is held too.
  await sandbox.openGig(severalDays.id + 2);
  await expect(page.getByText("YOU'VE ACCEPTED THIS GIG!")).toBeVisible();

  // Given back, it can be taken again by itself.
  await button(page, "CANCEL GIG").click();
  await expect(question).toContainText("This cancels only this day of the gig.");
  await question.getByRole("button", { name: "CANCEL GIG" }).click();
  await closeNews(page, "You have successfully canceled this gig.");
  await sandbox.openGig(severalDays.id + 2);
  // The button is no longer for all three gigs, since the other two days are still hers.
  await button(page, "ACCEPT GIG").click();
  await question.getByRole("button", { name: "ACCEPT GIG" }).click();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
});

test("a worker without the tools confirms them first", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(atTheBar.id);
  await button(page, "ACCEPT GIG").click();
  // Can't be pressed before the tool is ticked.
  await expect(button(page, "OK")).toBeDisabled();
  await page.getByRole("checkbox", { name: "Wine Key" }).click();
  await sandbox.break({
    method: "POST",
    path: "me/equipment/50",
    status: 500,
    message: "Not now.",
  });
  await button(page, "OK").click();
  await expect(page.getByText("Not now.")).toBeVisible();
  // The last OK belongs to the error, the one after it to the list of tools, which must still be
  // open with its tick.
  await button(page, "OK").last().click();
  await button(page, "OK").click();
  await button(page, "ACCEPT GIG").click();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
});

test("whoever loses a gig to another Pro can take others, and hears which", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(plain.id);
  const path = `me/shift_offers/${plain.id}00101/accept`;
  // The server's own words must reach the worker, and the button must remain so that she can try
  // again.
  await sandbox.break({ method: "PUT", path, status: 403, message: "You are suspended." });
  await press(page, "ACCEPT GIG");
  await expect(dialog(page)).toContainText("You are suspended.");
  await press(dialog(page), "OK");
  // Taken while her screen still offers it, so the loss only shows when she presses.
  await sandbox.takeGig(plain.id);
  await button(page, "ACCEPT GIG").click();
  await expect(page.getByText("Another pro nabbed the same Line Cook gig")).toBeVisible();

  await button(page, "SEE GIGS").click();
  const choices = page.getByRole("checkbox");
  await choices.nth(0).click();
  await choices.nth(1).click();
  // Has to be the gig that stands first among the choices, as the steps below treat both as the
  // same.
  const first = pick((gig) => isOpen(gig) && gig.locationId === plain.locationId);
  await sandbox.tell("move-gig", { gigId: first.id, startsIn: minutesUntil(first) + 5 });
  await button(page, "ACCEPT ALL 2 GIGS").click();
  await expect(dialog(page)).toContainText("This gig has just changed.");
  await press(dialog(page), "OK");
  // The changed gig has lost its tick and must be chosen again before the button speaks of two.
  await choices.nth(0).click();
  // Now one of the two is gone and the other is free, so she has to hear of both: first the loss,
  // after NEXT the one she got.
  await sandbox.takeGig(first.id);
  await button(page, "ACCEPT ALL 2 GIGS").click();
  await expect(page.getByRole("heading", { name: "UH OH, THIS GIG" })).toBeVisible();
  await button(page, "NEXT").click();
  await expect(page.getByRole("heading", { name: "CONGRATS ANA!" })).toBeVisible();
  await button(page, "GOT IT!").click();
  await expect(page.getByRole("heading", { name: "Line Cook" })).toBeHidden();

  await sandbox.openGig(999_999);
  await expect(page.getByText("This gig isn't open to you")).toBeVisible();
});

test("a gig is confirmed, and another given back once the server agrees", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(reminded.id);
  await button(page, "CONFIRM").click();
  await closeNews(page, "Thanks for confirming!");

  await sandbox.openGig(held.id);
  // The page and the question share a button name: the first opens the question, the one in the
  // dialog answers it.
  const giveBack = async () => {
    await button(page, "CANCEL GIG").first().click();
    await page.getByRole("dialog").getByRole("button", { name: "CANCEL GIG" }).click();
  };
  const path = `me/shift_offers/${held.acceptedShiftOfferId}/unaccept`;
  await sandbox.break({ method: "PUT", path, status: 500, message: "Not now." });
  // The question must come even when the number of earlier cancellations can't be read.
  await breakFor(sandbox, "me/cancellation_count");
  await giveBack();
  await expect(page.getByText("Not now.")).toBeVisible();
  await button(page, "OK").click();
  // The refusal changed nothing, so the same steps work again, and this time the server agrees.
  await giveBack();
  await closeNews(page, "You have successfully canceled this gig.");
  await expect(page.getByRole("heading", { name: "Line Cook" })).toBeHidden();
});
