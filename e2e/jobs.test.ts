/*
 * Takes workers through the filters of the offers and through the whole course of a job interview,
 * from the city they live in to the rating. Filters are checked on the list, in the number of
 * requests and after a reload. The interview test is one long story: each part needs the bookings,
 * the screen and the routes that the part before it left behind. Held and lost answers stand for
 * slow lines, and the sandbox plays the business that cancels, begins or ends an interview.
 */
import { button, dialog, expect, holdBack, press, test } from "./test";

test.use({ stories: ["gigs", "hiring"] });

test("each filter leaves the offers that fit, also after a restart, and CLEAR brings all back", async ({
  page,
  sandbox,
}) => {
  const offers = () => sandbox.requestsTo("me/shift_offers");
  await sandbox.openAs(page, "ana@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  // Anchored to the start of the name, so that an offer which mentions the role further on doesn't
  // count.
  const bartender = page.getByRole("button", { name: /^Bartender/ });
  await expect(bartender.first()).toBeVisible();

  await press(page, "ROLES");
  await dialog(page).getByRole("checkbox", { name: "Bartender" }).click();
  await press(dialog(page), "DONE");
  await expect(button(page, "LINE COOK")).toBeVisible();
  await expect(bartender).toHaveCount(0);
  await expect(page.getByRole("button", { name: /^Line Cook/ }).first()).toBeVisible();

  // Counted after the role filter has settled and before the switch is pressed. The switch may add
  // exactly one request.
  const asked = (await offers()).length;
  const elsewhere = page.getByRole("button", { name: /^Line Cook.* Chelsea/ });
  await page.getByRole("switch", { name: "ONLY FAVORITES" }).click();
  await expect(elsewhere).toHaveCount(0);
  expect((await offers()).length).toBe(asked + 1);

  await page.reload();
  await page.getByRole("tab", { name: "GIGS" }).click();
  await expect(page.getByRole("button", { name: /^Line Cook/ }).first()).toBeVisible();
  // The Line Cook above has shown that the list is loaded, so zero Bartenders is the work of the
  // stored filter.
  await expect(bartender).toHaveCount(0);
  await expect(elsewhere).toHaveCount(0);
  await press(page, "CLEAR");
  await expect(bartender.first()).toBeVisible();
  await expect(button(page, "CLEAR")).toBeHidden();

  // What was near before a drive isn't any more.
  await page.evaluate(() => {
    const distance = { distanceFrom: "current", maxDistance: 10, maxDistanceString: "10 mi" };
    localStorage.setItem("DeroDoveri:offers_filter", JSON.stringify({ distance }));
  });
  // The filter was written straight into the storage, and the running app takes it up when it
  // starts again.
  await page.reload();
  await page.getByRole("tab", { name: "GIGS" }).click();
  await expect(bartender.first()).toBeVisible();
  // The filter measures from the current position. After this move nothing lies within its 10
  // miles, and the return makes the app look again.
  await sandbox.tell("move", { lat: 38.58, lng: -121.49 });
  await sandbox.leaveAndReturn("worker");
  await expect(page.getByText("No results for your filters")).toBeVisible();
});

test.describe("with more offers than come at once", () => {
  test.use({ stories: ["filters", "calendar"] });

  test("the best-paid gig stands first, whatever page brings it", async ({ page, sandbox }) => {
    await sandbox.openAs(page, "remy@example.com");
    await page.getByRole("tab", { name: "GIGS" }).click();
    const offers = page.getByRole("button", { name: /\/HR/ });
    await expect(offers.first()).toBeVisible();
    const release = await holdBack(page, /offset=20/);
    // Waiting begins before the switch is pressed, as the request may leave at once.
    const nextPage = page.waitForRequest(/offset=20/);
    await page.getByRole("switch", { name: "SORT BY RATE" }).click();
    await nextPage;
    // While the second page is held back no offer may show, since a better-paid one could still be
    // on it. The gig at 35.00 then has to come first.
    await expect(offers).toHaveCount(0);
    release();
    await expect(offers.filter({ hasText: "35.00" }).first()).toBeInViewport();
  });
});

test("a worker says where they live, books an interview there, and rates it afterwards", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "noor@example.com");
  await page.getByRole("tab", { name: "JOBS" }).click();
  await dialog(page).getByRole("textbox").fill("oak");
  await dialog(page)
    .getByRole("button", { name: /^Oakland/ })
    .click();
  await expect(dialog(page).getByRole("textbox")).toHaveValue("Oakland, CA, USA");
  // A refusal leaves the city in its field.
  await sandbox.break({ method: "PUT", path: "me", status: 500, message: "Not now." });
  await press(dialog(page), "SAVE");
  await expect(page.getByText("Not now.")).toBeVisible();
  await press(page, "OK");
  await press(dialog(page), "SAVE");

  // On a slow line the position of a city comes after its field has closed.
  await press(page, "DISTANCE");
  await press(dialog(page), "EDIT");
  const search = dialog(page).getByRole("textbox");
  await search.fill("san");
  await sandbox.break({ method: "GET", path: "place/details/json", delay: 1000 });
  await dialog(page)
    .getByRole("button", { name: /^San Francisco/ })
    .click();
  // Saved while the position of the city is still a second away, yet the city must stay.
  await press(dialog(page), "SAVE");
  await expect(dialog(page)).toContainText("San Francisco, CA, USA");
  // Only another pick replaces it.
  await press(dialog(page), "EDIT");
  // A changed text without a pick from the suggestions is no city, so saving it must keep San
  // Francisco.
  await search.press("Backspace");
  await press(dialog(page), "SAVE");
  await expect(dialog(page)).toContainText("San Francisco, CA, USA");
  await page.keyboard.press("Escape");

  // Opens a job, applies and ticks the first time offered, but leaves the dialog open, so that
  // each caller can arrange how the acceptance is answered.
  const chooseTime = async (job: string) => {
    await page.getByText(job).click();
    await press(page, "EASY APPLY");
    await dialog(page).getByRole("checkbox").first().click();
  };
  // Whoever turns back meanwhile hears of it, too.
  await chooseTime("Pool Bartender");
  const release = await holdBack(page, /accept$/);
  await press(dialog(page), "ACCEPT INTERVIEW");
  // Leaves the job while the acceptance is held. The confirmation has to appear over whatever
  // screen is open when the answer comes.
  await press(page, "BACK");
  await expect(button(page, "EASY APPLY")).toBeHidden();
  release();
  await expect(dialog(page)).toContainText("YOUR INTERVIEW IS CONFIRMED");
  await press(dialog(page), "GOT IT!");
  // Removes the hold on acceptances, which would otherwise catch the next booking as well.
  await page.unrouteAll();

  await chooseTime("Banquet Server");
  // The time is booked, although the answer gets lost.
  await sandbox.break({ method: "POST", path: "*", drop: true });
  await press(dialog(page), "ACCEPT INTERVIEW");
  await expect(dialog(page)).toContainText("YOUR INTERVIEW IS CONFIRMED");
  await press(dialog(page), "GOT IT!");
  await page.getByRole("tab", { name: "INTERVIEWS" }).click();
  // Screens out of sight can stay in the document, so the match is narrowed to what is visible.
  await expect(page.getByText("Banquet Server").filter({ visible: true }).last()).toBeVisible();

  const { ahead } = await sandbox.ask("/interviews");
  // The last two interviews ahead are taken to be the ones just booked, the pool first and the
  // banquet second. Its id is the one that begins and ends below.
  const [pool, { id }] = ahead.slice(-2);
  await page.getByRole("button", { name: /Pool Bartender.*\d[ap]m/ }).click();
  await expect(button(page, "CANCEL INTERVIEW")).toBeVisible();
  await sandbox.tell("cancel-interview", { id: pool.id });
  await sandbox.leaveAndReturn("worker");
  await expect(page.getByText("You aren't expected there any more.")).toBeVisible();
  await expect(button(page, "CANCEL INTERVIEW")).toBeHidden();
  await press(page, "BACK");

  // Whoever is late still finds the address there, until the interview is over.
  await sandbox.tell("begin-interview", { id });
  await sandbox.leaveAndReturn("worker");
  await page.getByRole("tab", { name: "PAST" }).click();
  // An interview that has begun isn't past yet. It moves there once it has ended, and only then
  // can it be rated.
  await expect(page.getByText("No past interviews")).toBeVisible();
  await sandbox.tell("end-interview", { id });
  await sandbox.leaveAndReturn("worker");
  await press(page, "RATE THIS INTERVIEW");
  await page.getByRole("radio", { name: "Yes, I made it to the interview" }).click();
  await press(page, "NEXT");
  await page.getByRole("radio", { name: "My experience was good" }).click();
  await press(page, "NEXT");
  await press(page, "FINISH");
  await expect(page.getByText(/^You rated this interview on/)).toBeVisible();
  await expect(button(page, "RATE THIS INTERVIEW")).toBeHidden();

  // She scrolls on before a pull is answered, jobs close meanwhile, and she misses none.
  await page.getByRole("tab", { name: "OPENINGS" }).click();
  // Exact, because "Server 1" is also part of "Server 18".
  await page.getByText("Server 1", { exact: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(page.getByText("Server 18")).toBeVisible({ timeout: 200 });
  }).toPass();
  await page.mouse.wheel(0, -5000);
  const first = page.getByText("Bar Manager").filter({ visible: true }).first();
  await expect(first).toBeInViewport();
  // Holds the answer to the pull, so that she can scroll away from the top before it arrives.
  const answer = await holdBack(page, /me\/positions\?/);
  const pull = page.waitForRequest(/me\/positions\?/);
  await page.mouse.wheel(0, -1000);
  await pull;
  await page.mouse.wheel(0, 5000);
  await expect(first).not.toBeInViewport();
  const { positions } = await sandbox.ask("/interviews");
  // Closing the first four moves everything behind them up by four places. An app that went on
  // from its old offset would skip as many jobs.
  for (const { id } of positions.slice(0, 4)) {
    await sandbox.tell("close-position", { positionId: id });
  }
  answer();
  await chooseTime("Server 4");

  // The business moves the time that she has ticked.
  await page.route(/accept$/, async (route) => {
    // The sandbox books the time as usual, and only the answer names another start. The dialog
    // must therefore show what the answer says and not the time that was ticked. Noon in UTC is
    // still January 1 across the United States.
    const response = await route.fetch();
    const json = { ...(await response.json()), startsAt: "2030-01-01T12:00:00Z" };
    await route.fulfill({ response, json });
  });
  await press(dialog(page), "ACCEPT INTERVIEW");
  await expect(dialog(page)).toContainText("Jan 1, 2030");
});
