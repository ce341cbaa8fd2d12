/*
 * Places orders through a real store against a sandbox and checks that lost answers, cut
 * connections and refusals never lead to double bookings. All tests share one store, login and
 * location, so each needs its own day to count only its own shifts. Most cut the connection during
 * a first try, restore it, try again, then count what the sandbox holds.
 */
import { noAttire, typeAttire } from "#/domain/booking/attire";
import { generateOnsiteContactDataSource } from "#/domain/booking/contacts";
import { createSchedule, type Schedule } from "#/domain/booking/schedule";
import { createSummary } from "#/domain/booking/summary";
import type { OnsiteContact } from "#/domain/records/booking";
import { moveDay } from "#/domain/time/calendar";
import { strings } from "#/strings/tableB";
import { cutOff, goWrong, startSandbox } from "../../../../sandbox/inUnitTests";
import { isSuccess } from "../../api/call";
import { signOut } from "../../signOut";
import { createAppStore } from "../../store";
import { BusinessActions } from "../actions";
import { placeOrder } from "./orders";

// Jest lifts this call above the imports, so the modules they load already get these values.
jest.mock("#/platform/build/client", () => ({ isProApp: false, clientName: "book-app" }));

const chelsea = { id: 402, organizationId: 301, timezone: "America/New_York" };
const BARTENDER = 200;
const path = `locations/${chelsea.id}`;
const { dispatch, getState } = createAppStore("ZoroZuzeze");
let stop: () => void;

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  stop = await startSandbox(["booking"]);
  await dispatch(BusinessActions.login("dana@example.com", "password"));
});
afterAll(async () => {
  // Signing out comes first, while the sandbox still runs.
  await dispatch(signOut());
  stop();
});

const dana = { id: 501, userId: 201, firstName: "Dana", lastName: "Reyes" };
/** A colleague who is no on-site contact yet. */
const fay = { id: null, userId: 203, firstName: "Fay", lastName: "Lindgren" };

/** Each test books on a day of its own. */
let day = moveDay(createSchedule(undefined).days[0] ?? "", 10);
// Runs before the first test too, which therefore books 11 days after the schedule's default day.
// Each row of `test.each` gets its own day as well.
beforeEach(() => {
  day = moveDay(day, 1);
});

/**
 * `hours` stands after `changes`, so no test can change the times, and `countShifts` can rely on
 * the start of a default order. Unless changed, an order asks for two shifts and comes from the
 * same form.
 */
function order(person: OnsiteContact = dana, changes: Partial<Schedule> = {}, attire = noAttire) {
  const hours = { start: "18:15", end: "02:15", endsNextDay: true };
  const schedule = { ...createSchedule(undefined), days: [day], number: 2, ...changes, hours };
  const [contact] = generateOnsiteContactDataSource([person]);
  if (!contact) throw new Error("There is no such contact.");
  const summary = createSummary({ schedule, role: BARTENDER, contact, memo: "", attire }, chelsea);
  const options = { startEndCodeRequired: false, exclusivityType: null, knowsLast: true };
  return { summary, location: chelsea, ...options, formId: "form" };
}

async function place(what: ReturnType<typeof order>) {
  const result = await dispatch(placeOrder(what));
  return isSuccess(result) ? "booked" : result.error;
}

/**
 * Fetches the list anew and compares only the start, so canceled shifts count too.
 */
async function countShifts() {
  await dispatch(BusinessActions.findLocationShifts(chelsea.id, 100));
  const shifts = getState().locationShifts[chelsea.id] ?? [];
  return shifts.filter(({ startsAt }) => startsAt === order().summary.shiftDates[0]?.startsAt)
    .length;
}

test("an order whose answer gets lost counts as booked", async () => {
  // The order arrives and only its answer is dropped, so "booked" has to come from finding the
  // shifts in the list.
  await goWrong({ method: "POST", path: `${path}/shifts/bulk`, drop: true });
  expect(await place(order())).toBe("booked");
  expect(await countShifts()).toBe(2);
  expect(getState().gigs.needsFetching).toBe(true);
});

test("as long as nobody knows, the next try looks before it books", async () => {
  // The order still reaches the sandbox, but until `reconnect` neither its answer nor a look at
  // the list gets through.
  const reconnect = cutOff("/shifts/bulk");
  expect(await place(order())).toBe(strings.no_connection_to_kelvo);
  reconnect();
  expect(await place(order())).toBe("booked");
  expect(await countShifts()).toBe(2);
});

test("what can't be booked by now is refused, unless it was booked already", async () => {
  const reconnect = cutOff("/shifts/bulk");
  await place(order());
  reconnect();
  const late = { ...order(), getRefusal: () => "Too late." };
  // The first try finds the earlier booking and settles it. The second is thus a new order, which
  // `getRefusal` stops.
  expect([await place(late), await place(late)]).toEqual(["booked", "Too late."]);
  expect(await countShifts()).toBe(2);
});

test("who changes an order in doubt hears first that it went through", async () => {
  const reconnect = cutOff("/shifts/bulk");
  await place(order());
  expect(await place(order(dana, { number: 3 }))).toBe(strings.no_connection_to_kelvo);
  reconnect();
  // This try only reports the two shifts of the first order. The next one books three more, which
  // makes five.
  expect(await place(order(dana, { number: 3 }))).toContain("went through after all");
  expect(await countShifts()).toBe(2);
  expect(await place(order(dana, { number: 3 }))).toBe("booked");
  expect(await countShifts()).toBe(5);
});

test("the same order from another form is a second one", async () => {
  const reconnect = cutOff("/shifts/bulk");
  await place(order());
  reconnect();
  // `formId` is part of what `createOnce` compares, so an otherwise equal order counts as a
  // different one.
  const another = { ...order(), formId: "another form" };
  expect(await place(another)).toContain("went through after all");
  expect([await place(another), await countShifts()]).toEqual(["booked", 4]);
});

test("a shift that was canceled since isn't the order in doubt", async () => {
  const wanted = order(dana, { number: 1 });
  const reconnect = cutOff("/shifts/bulk");
  await place(wanted);
  reconnect();
  expect(await countShifts()).toBe(1);
  // Relies on the list beginning with the newest booking, since it also holds the shifts of
  // earlier tests.
  const [latest] = getState().locationShifts[chelsea.id] ?? [];
  const scope = { notify: [], recurrence: null };
  const why = { reason: 10, notes: "" };
  await dispatch(BusinessActions.cancelGig(chelsea.organizationId, latest?.id ?? 0, why, scope));
  // One canceled shift and one new one make two.
  expect([await place(wanted), await countShifts()]).toEqual(["booked", 2]);
});

test.each([
  ["the order", "POST", `${path}/shifts/bulk`],
  ["the contact", "POST", `${path}/onsite_contacts`],
  ["the attire", "PUT", `${path}/roles/${BARTENDER}/attire`],
])(
  "after a refusal of %s nothing is booked, and the next try books once",
  async (what, method, path) => {
    await goWrong({ method, path, status: 400, message: "Not today." });
    // Each colleague is new here once.
    const person = what === "the contact" ? fay : dana;
    // A text of its own for each row, because attire that is already saved would be found and
    // never sent.
    const wanted = order(person, {}, typeAttire(`Apron for ${what}`));
    expect(await place(wanted)).toBe("Not today.");
    expect(await countShifts()).toBe(0);
    expect(await place(wanted)).toBe("booked");
    expect(await countShifts()).toBe(2);
    const [shift] = getState().locationShifts[chelsea.id] ?? [];
    expect(shift).toMatchObject({
      onsiteContactUserId: person.userId,
      attireDescription: `Apron for ${what}`,
    });
  },
);

test("a standing shift whose answer gets lost exists once, unless it was ended since", async () => {
  const daily = order(dana, { recurrence: "Daily", recurrenceLength: 7 });
  const [first] = daily.summary.shiftDates;
  async function findSeries() {
    await dispatch(
      BusinessActions.getOrganizationShiftRecurrences(chelsea.organizationId, { expand: [] }),
    );
    return getState().gigs.shiftRecurrences.filter(
      ({ shiftStartTime }) => shiftStartTime === first?.startsAt,
    );
  }
  await goWrong({ method: "POST", path: `${path}/shift_recurrences`, drop: true });
  expect(await place(daily)).toBe("booked");
  expect(await findSeries()).toHaveLength(1);

  const reconnect = cutOff("/shift_recurrences");
  await place(daily);
  reconnect();
  // Both series must end before their first shift. One still running would pass for the order in
  // doubt, and no third would be booked.
  for (const { id } of await findSeries()) {
    const end = { recurrenceEnd: moveDay(first?.startsAt.slice(0, 10) ?? "", -1) };
    await dispatch(BusinessActions.updateLocationRecurringShift(chelsea.id, id, end));
  }
  expect(await place(daily)).toBe("booked");
  expect(await findSeries()).toHaveLength(3);
});
