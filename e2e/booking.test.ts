/*
 * Takes the restaurant's app through whole orders: filling in the form, reviewing, confirming,
 * paying, and later moving a shift. Around these steps the tests change what the servers say, by
 * faults armed in the sandbox or by routes that rewrite answers in the browser, and check that the
 * user is told and that no order is lost or booked twice. A route without a limit stays until it
 * is removed, so the order of setting up, pressing and removing matters. Ids come from building
 * the same story that the sandbox runs.
 */
import type { Page } from "@playwright/test";
import { createWorld } from "../sandbox/seeds/createWorld";
import { day, field, longDay, pick, pickDay, pickTime } from "./orderForm";
import {
  button,
  dialog,
  expect,
  fillCard,
  holdBack,
  press,
  showDay,
  storedTexts,
  test,
} from "./test";

// The restaurant's office is in California, and one of its kitchens in New York.
test.use({ stories: ["booking"], timezoneId: "America/Los_Angeles" });

const { locations, shifts } = createWorld(["booking"]);
const popup = locations.find(({ name }) => name.includes("no card yet"));
const booked = shifts.find(({ shiftMemo }) => shiftMemo);

async function startOrder(page: Page, location: string) {
  await press(page, "Book a shift");
  await pick(page, "LOCATION", location);
  await pick(page, "ROLE", "Bartender");
}

test("a shift is offered as the restaurant ordered it, and the next order starts with it", async ({
  page,
  context,
  sandbox,
}) => {
  // It goes all the way.
  test.slow();
  await sandbox.openAs(page, "dana@example.com");
  await startOrder(page, "Marisol Chelsea");
  await pickDay(page);
  await pickTime(page, "START TIME", "06", "PM");
  await pickTime(page, "END TIME", "01", "AM");
  // What a wheel still rolls to counts, too.
  await field(page, "END TIME").click();
  await page.getByLabel("Hour", { exact: true }).hover();
  // The wheel scrolls whatever lies under the mouse, hence the hover. 36 pixels are one row: the
  // end goes from 01 AM to 02 AM, which the review shows as 06:00 PM - 02:00 AM. The field is
  // pressed again at once, without waiting for the wheel to settle.
  await page.mouse.wheel(0, 36);
  await field(page, "END TIME").click();
  // The back key closes the list, not the form, also if it is pressed twice.
  await page.getByRole("combobox", { name: "Repeat" }).click();
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await page.getByRole("radio", { name: "Custom" }).click();
  await page.getByRole("textbox", { name: "CUSTOM ATTIRE" }).fill("Black apron");
  await field(page, "SHIFT REQUESTS").click();
  await page.getByRole("textbox", { name: "SHIFT REQUESTS" }).fill("Cocktails for a wedding");
  await press(page, "DONE");
  // The restaurant has a promo code, which counts all the same.
  await sandbox.break({ method: "GET", path: "organizations/301/promo_codes", status: 500 });
  // The second press orders nothing that nobody has read.
  await button(page, "REVIEW ORDER").dblclick();
  // Nor does the second one close the form, with all that was typed.
  await button(page, "BACK").dblclick();
  await press(page, "REVIEW ORDER");
  await expect(page.getByText(longDay).last()).toBeVisible();
  // The text stops at "(E" because New York's zone is EST or EDT, depending on the season. The
  // browser itself runs on Los Angeles time, so the E also proves that the kitchen's zone is used.
  await expect(page.getByText("06:00 PM - 02:00 AM (E")).toBeVisible();
  await expect(page.getByText("Regular rate: $35.00/HR")).toBeVisible();
  await page.getByRole("radio", { name: "My Favorites Only" }).click();
  // A correction leaves that as it is.
  await press(page, "BACK");
  await press(page, "REVIEW ORDER");
  await expect(page.getByText("Regular rate: $35.00/HR")).toBeVisible();
  // It goes up while the phone lies aside.
  const price = { type: 0, booking_rate: 3850 };
  // The handler reads price at each request, so a new booking_rate below reaches the app without
  // another route. Rates are in cents: 3850 becomes $38.50/HR.
  await page.route(/\/pricing\/shift\?/, (route) => route.fulfill({ json: price }));
  await sandbox.leaveAndReturn("business");
  await expect(page.getByText("Regular rate: $38.50/HR")).toBeVisible();
  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("look at the price");
  await press(dialog(page), "CLOSE");
  // Whoever has seen it fall is told of the old price, too.
  price.booking_rate = 3600;
  await sandbox.leaveAndReturn("business");
  await expect(page.getByText("Regular rate: $36.00/HR")).toBeVisible();
  // The page still shows $36.00 when CONFIRM is pressed. The order must stop at the higher rate,
  // though the user has seen $38.50 before, because the price now on the page is the lower one.
  price.booking_rate = 3850;
  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("look at the price");
  await press(dialog(page), "CLOSE");
  await expect(page.getByText("Regular rate: $38.50/HR")).toBeVisible();
  // A colleague uses the code, and there is another one.
  const next = { id: 7, promoCode: { code: "TASTY15" } };
  await page.route(/promo_codes\?/, (route) => route.fulfill({ json: [next] }));
  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("Your promo code has been used.");
  await press(dialog(page), "CLOSE");
  await expect(page.getByText("TASTY15")).toBeVisible();
  // Listening starts before the press: a request sent before anyone waits for it would be missed.
  const order = page.waitForRequest(/shifts\/bulk/);
  await press(page, "CONFIRM");
  const { data } = (await order).postDataJSON();
  // 1 is the choice of My Favorites Only, made before the correction and the price changes, and 7
  // the id of the code that replaced the used one.
  expect(data).toMatchObject({ exclusivityType: 1, organizationPromoCodeId: next.id });
  await expect(dialog(page)).toContainText("Order In!");
  await press(dialog(page), "OK");

  await sandbox.break({ method: "GET", path: "locations/402/preferences", drop: true });
  // The next one is for the same event.
  await press(page, "Book a shift");
  await expect(field(page, "LOCATION")).toContainText("Marisol Chelsea");
  await expect(button(page, longDay)).toBeVisible();
  await pick(page, "ROLE", "Bartender");
  await expect(page.getByRole("textbox", { name: "CUSTOM ATTIRE" })).toHaveValue("Black apron");
  // Being on the page isn't enough: the restored choice must lie wholly in view without the user
  // scrolling to it.
  await expect(page.getByRole("radio", { name: "Custom" })).toBeInViewport({ ratio: 1 });
  await expect(field(page, "SHIFT REQUESTS")).toContainText("Cocktails for a wedding");
  await expect(field(page, "ON-SITE CONTACT")).toContainText("Dana Reyes");

  const worker = await context.newPage();
  await sandbox.openAs(worker, "ana@example.com");
  await worker.getByRole("tab", { name: "GIGS" }).click();
  await worker.getByRole("button", { name: /^Bartender Marisol Chelsea/ }).click();
  const date = `${day.toLocaleDateString("en-US", { month: "short" })}. ${day.getDate()}`;
  for (const text of [`${date} • 6:00 pm - 2:00 am (E`, "Black apron", "Cocktails for a wedding"]) {
    await expect(worker.getByText(text)).toBeVisible();
  }
});

test("an order without a card waits for one, and is refused or booked once, wherever the user is", async ({
  page,
  sandbox,
}) => {
  const path = `locations/${popup?.id}/shifts/bulk`;
  await sandbox.openAs(page, "dana@example.com");
  await startOrder(page, "Marisol Chelsea");
  await pickDay(page);
  await press(page, "REVIEW ORDER");
  // Chosen for one location, before the order moves to another where nobody is a favorite. It must
  // then go out with exclusivityType null, not with the choice left over from here.
  await page.getByRole("radio", { name: "My Favorites Only" }).click();
  await press(page, "BACK");
  // Nobody is a favorite there, which a slow line tells only after the press.
  await pick(page, "LOCATION", "no card yet");
  const counts = `locations/${popup?.id}/worker_counts`;
  await sandbox.break({ method: "GET", path: counts, delay: 1500 });
  // The order waits for its discount, however long that takes.
  const release = await holdBack(page, /promo_codes/);
  await press(page, "REVIEW ORDER");
  await sandbox.break({ method: "POST", path, status: 400, message: "Not today." });
  await press(page, "CONFIRM");
  await fillCard(page);
  await press(page, "SAVE");
  await press(dialog(page), "CLOSE");

  // It is sent by itself, as it was confirmed.
  await press(page, "BACK");
  // While the confirmed order waits for its discount nothing may change it: the button is off, the
  // field takes no focus, and CLOSE leaves the form standing.
  await expect(button(page, "REVIEW ORDER")).toBeDisabled();
  await field(page, "LOCATION").focus();
  await expect(field(page, "LOCATION")).not.toBeFocused();
  await press(page, "CLOSE");
  await expect(button(page, "REVIEW ORDER")).toBeVisible();
  const order = page.waitForRequest(/shifts\/bulk/);
  release();
  expect((await order).postDataJSON().data.exclusivityType).toBeNull();
  await expect(dialog(page)).toContainText("Not today.");
  await press(dialog(page), "CLOSE");
  await page.unroute(/promo_codes/);

  await press(page, "REVIEW ORDER");
  // The order arrives, and then the line is dead.
  await page.route(/shifts\/bulk/, async (route) => {
    // The order of these three matters. First the sandbox gets the request, then the other calls
    // are cut off, and only then does the app see its own request fail. With the line cut last,
    // the app could ask at once and learn that the order exists.
    await route.fetch();
    await page.route(/\/api\//, (other) => other.abort());
    await route.abort();
  });
  await button(page, "CONFIRM").dblclick();
  await expect(dialog(page)).toContainText("look at your calendar");
  await press(dialog(page), "CLOSE");
  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("look at your calendar");
  await press(dialog(page), "CLOSE");
  await page.unrouteAll();
  // With the line back, CONFIRM finds the order that had arrived and reports it instead of sending
  // another. So the count below is two: the one refused with "Not today." and the one whose answer
  // was lost.
  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("Order In!");
  // The refused one and this one.
  expect(await sandbox.requestsTo(path)).toHaveLength(2);

  // The calendar stays with the event for an hour, and then shows today, whatever month was open.
  await press(dialog(page), "OK");
  // Days are named with their year, so ", 20" finds the selected day and leaves out other selected
  // things, such as tabs.
  const selected = page.locator('[aria-selected=true][aria-label*=", 20"]');
  await expect(selected).toHaveAttribute("aria-label", longDay);
  // It goes along with a shift that is moved.
  await page.getByRole("button", { name: /^Bartender, .* no card yet/ }).click();
  await press(page, "EDIT SHIFT");
  await button(page, longDay).last().click();
  await press(dialog(page), longDay.replace("15", "16"));
  await press(dialog(page), "OK");
  await press(page, "SUBMIT");
  await press(dialog(page), "CLOSE");
  await expect(selected).toHaveAttribute("aria-label", longDay.replace("15", "16"));
  await expect(button(page, longDay)).toHaveAttribute("aria-valuetext", "");
  await press(page, "Next month");
  await expect(selected).toBeHidden();
  await page.clock.install();
  // One try is a whole absence: away, an hour on, and back. If the day isn't shown within a
  // second, all of it is repeated, which moves the clock on by another hour and doesn't disturb
  // the check.
  await expect(async () => {
    await sandbox.happen("business", "appState", { state: "background" });
    await page.clock.fastForward("01:00:00");
    await sandbox.happen("business", "appState", { state: "active" });
    await expect(selected).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test("the bank account that was linked for an order pays for it", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "dana@example.com");
  await startOrder(page, "no card yet");
  await pickDay(page);
  // A price that can't be read stops no order.
  await page.route(/\/pricing\/shift\?/, (route) => route.fulfill({ json: null }));
  await press(page, "REVIEW ORDER");
  await press(page, "CONFIRM");
  await page.getByRole("radio", { name: "ACH Bank Transfer" }).click();
  await expect(page.getByText("Use Manual Verification")).toBeHidden();

  const bank = page.frameLocator("iframe");
  await press(page, "INSTANT VERIFICATION");
  // Only the page of the bank can leave it.
  await page.evaluate(() => postMessage('{"eventName":"EXIT"}', "*"));
  // EXIT can be clicked only if the message sent from the app's own page has left the bank's page
  // open.
  await bank.getByText("EXIT").click();
  await press(page, "INSTANT VERIFICATION");
  await bank.getByText("Savers Union").click();
  await expect(page.getByText("There is no checking account at this bank.")).toBeVisible();
  await press(page, "TRY AGAIN");
  await bank.getByText("Closed Door Bank").click();
  await page.getByText("Business - 4321").click();
  await expect(dialog(page)).toContainText("not able to verify your bank account");
  await press(dialog(page), "OK");
  await expect(page.getByText("Business - 4321")).toBeVisible();
  await press(page, "CLOSE");
  await press(page, "INSTANT VERIFICATION");
  await bank.getByText("First Harbor Bank").click();
  await expect(page.getByText("Reserve - 9012")).toBeHidden();
  await page.getByText("Payroll - 5678").click();
  await press(dialog(page), "CLOSE");

  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("Order In!");
  const reports = JSON.stringify(await sandbox.ask("/reports"));
  // Shows that reports were written at all. Without it the next check would also pass on empty
  // ones.
  expect(reports).toContain("PlaidLinkButton");
  expect(reports + (await storedTexts(page))).not.toContain("public-sandbox");
});

test("an open shift moves for a new price and keeps its terms, and a Pro who accepts is asked", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "dana@example.com");
  const row = () => page.getByRole("button", { name: /^Bartender, Marisol Mission/ });
  // A push tells of it in the middle of an order.
  await startOrder(page, "Marisol Chelsea");
  await sandbox.happen("business", "tap", { data: { shiftId: String(booked?.id) } });
  const attires = `locations/${booked?.locationId}/roles/${booked?.role}/attire`;
  await sandbox.break({ method: "GET", path: attires, status: 500 });
  await press(page, "EDIT SHIFT");
  await press(page, "TRY AGAIN");
  await expect(field(page, "SHIFT REQUESTS")).toContainText("Two bars");
  await expect(page.getByRole("textbox", { name: "CUSTOM ATTIRE" })).toHaveValue(/green apron/);
  // An hour earlier, or later where that would be the day before.
  const hoursAfter = (hours: number) =>
    new Date(Date.parse(booked?.startsAt ?? "") + hours * 3_600_000)
      .toLocaleTimeString("en-US", { hour: "2-digit", timeZone: "America/Los_Angeles" })
      .split(/\s/);
  // A shift at 06 PM moves to 05 PM. One at 12 AM moves to 01 AM instead, since an hour earlier
  // would fall on the day before. Hour and half come apart because pickTime takes them one by one.
  const [hour = "", half] = hoursAfter(hoursAfter(0).join("") === "12AM" ? 1 : -1);
  await pickTime(page, "START TIME", hour, half === "AM" ? "AM" : "PM");
  const price = { booking_rate: 4200, type: 10 };
  await page.route(/pricing\/shift/, (route) => route.fulfill({ json: price }));
  await press(page, "SUBMIT");
  await expect(dialog(page)).toContainText("$35.00/hr to $42.00/hr");
  // A colleague asks for codes meanwhile, and for a longer shift.
  const endsAt = new Date(Date.parse(booked?.endsAt ?? "") + 3_600_000).toISOString();
  // The form was filled before this change. The app must read the shift again before it sends the
  // update, and carry along the colleague's codes and later end; sending the values it had loaded
  // would undo them.
  await page.route(new RegExp(`shifts/${booked?.id}\\?`), async (route) => {
    const response = await route.fetch();
    const shift = { ...(await response.json()), startEndCodeRequired: true, endsAt };
    await route.fulfill({ response, json: shift });
  });
  await sandbox.break({ method: "PUT", path: "*", drop: true });
  const update = page.waitForRequest(/\/update$/);
  await press(dialog(page), "ACCEPT PRICE CHANGE");
  expect((await update).postDataJSON()).toMatchObject({ startEndCodeRequired: true, endsAt });
  await expect(dialog(page)).toContainText("Gig has been successfully updated!");
  await press(dialog(page), "CLOSE");
  await press(page, "BACK");
  // The push opened the shift on top of the order, which is still there with its role.
  await expect(field(page, "ROLE")).toContainText("Bartender");
  await press(page, "CLOSE");

  await showDay(page, booked?.startsAt ?? "");
  await row().click();
  await press(page, "EDIT SHIFT");
  await expect(field(page, "START TIME")).toHaveAccessibleName(`START TIME ${hour}:00 ${half}`);
  await expect(field(page, "SHIFT REQUESTS")).toContainText("Two bars");
  await page.getByRole("checkbox", { name: "Request start and end codes" }).click();
  // Cuts off one update only, so that the later SUBMIT gets through and is refused because a Pro
  // has accepted, not because of the line.
  await page.route(/shifts\/\d+\/update/, (route) => route.abort(), { times: 1 });
  await press(page, "SUBMIT");
  await expect(dialog(page)).toContainText("connection");
  await press(dialog(page), "CLOSE");
  // The same hour in the other half of the day makes a shift of twelve hours, such as 05 PM to 05
  // AM. The request further down names this end without the leading zero, as 5:00 am.
  await pickTime(page, "END TIME", hour, half === "AM" ? "PM" : "AM");
  // A Pro accepts in the middle of a sentence.
  await field(page, "SHIFT REQUESTS").click();
  const text = page.getByRole("textbox", { name: "SHIFT REQUESTS" });
  await text.fill("Can you come");
  await sandbox.takeGig(booked?.id ?? 0);
  await sandbox.leaveAndReturn("business");
  await expect(page.getByText("Cleo Marsh").last()).toBeVisible();
  // The refresh that brought the Pro's name may neither close the field nor stop the typing.
  await text.fill("Can you come an hour earlier?");
  await press(page, "DONE");
  await press(page, "SUBMIT");
  await expect(dialog(page)).toContainText("already accepted");
  await press(dialog(page), "CLOSE");
  await expect(page.getByText("accepted by Cleo.")).toBeVisible();
  const request = field(page, "REQUEST FOR SHIFT UPDATE");
  await expect(request).toContainText(` - ${Number(hour)}:00 ${half === "AM" ? "pm" : "am"}`);
  await expect(request).toContainText("an hour earlier?");
  // She gives it back while this is written.
  const record = new RegExp(`shifts/${booked?.id}\\?`);
  const open = { status: "OPEN", acceptedShiftOfferId: null, acceptedShiftOffer: null };
  // In the sandbox Cleo still holds the shift. Only what the app reads of it is changed to an open
  // one, so removing the route brings her back for the next steps.
  await page.route(record, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), ...open } });
  });
  await press(page, "SUBMIT REQUEST");
  await expect(dialog(page)).toContainText("No Pro holds this shift any more.");
  await press(dialog(page), "CLOSE");
  await page.unroute(record);
  await sandbox.leaveAndReturn("business");
  await expect(page.getByText("accepted by Cleo.")).toBeVisible();
  // A 500 doesn't tell whether the request was kept, so the app may claim neither.
  await sandbox.break({ method: "PUT", path: "*", status: 500 });
  await press(page, "SUBMIT REQUEST");
  await expect(dialog(page)).toContainText("We don't know whether this was sent.");
  await press(dialog(page), "CLOSE");
  // Whoever turns back meanwhile hears of it, too.
  const release = await holdBack(page, /requests\/update/);
  await press(page, "SUBMIT REQUEST");
  // The form is left while its request is held back, so the thanks must appear without it.
  await press(page, "BACK");
  await expect(button(page, "SUBMIT REQUEST")).toBeHidden();
  release();
  await expect(dialog(page)).toContainText("Thanks! We got your note.");
});
