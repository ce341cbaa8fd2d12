/*
 * Creates 25 job positions and Ana's 14 interviews for two of them. Positions are built from
 * defaults that each call may override, and interviews copy contact and location from their
 * position, so positions have to exist first. Two of the places come from the common ground and
 * are looked up by id; the others belong to a hotel business added here.
 */
import type { Interview, InterviewContact, Position } from "#/domain/records/hiring";
import type { Location } from "#/domain/records/organization";
import { outside, photoOf } from "../outside/site";
import { addLocation, addOrganization } from "../world/business/businesses";
import { nextId } from "../world/nextId";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { ANA, BARTENDER, CHELSEA, DANA, DISHWASHER, LINE_COOK, MISSION } from "./common";
import type { At } from "./times";

const dana: InterviewContact = {
  id: DANA,
  firstName: "Dana",
  lastName: "Reyes",
  photoUrl: photoOf(DANA),
};

/** Full-time jobs on both coasts, and Ana's interviews: more of the past than fit a page. */
export function hiring(world: World, at: At) {
  // Lasts half an hour, and takes its id from the same sequence as Ana's interviews, so the two
  // kinds never share one.
  const slot = (day: number) => ({
    id: nextId(world, "interview"),
    startsAt: at(day * 24),
    endsAt: at(day * 24 + 0.5),
  });
  // Gives undefined when the common ground has not been laid, and the position would then have no
  // location.
  const locationOf = (id: number) => world.locations.find((one) => one.id === id);

  // Defaults come first, so an explicit null or empty list from the caller replaces them. The
  // default slot is created even when it is replaced, which uses up an interview id.
  function open(position: Omit<Position, "id">): Position {
    const opening = {
      compensationTimeFrame: "hourly",
      compensationAmountMin: 1800,
      compensationAmountMax: 2200,
      contact: dana,
      availableInterviews: [slot(2)],
      positionRequiredShifts: [],
      ...position,
      id: nextId(world, "position"),
    };
    world.hiring.positions.push(opening);
    return opening;
  }

  const cook = open({
    name: "Line Cook",
    role: LINE_COOK,
    location: locationOf(MISSION),
    compensationAmountMin: 2250,
    compensationAmountMax: 2600,
    compensationTips: 250,
    expectedHours: "hours_31_to_40",
    description: "You run the grill station five evenings a week.",
    mealFree: true,
    healthInsurance: true,
    pto: true,
    // As they come.
    availableInterviews: [slot(3), slot(2), slot(4)],
    positionRequiredShifts: ["monday", "tuesday", "friday"].map((day) => ({
      id: nextId(world, "positionShift"),
      day,
      startTime: "17:00",
      endTime: "22:30",
    })),
  });
  // A yearly wage, so the time frame has to be overridden together with the amounts; otherwise
  // these would read as hourly pay.
  const manager = open({
    name: "Bar Manager",
    role: BARTENDER,
    location: locationOf(CHELSEA),
    compensationAmountMin: 6_500_000,
    compensationAmountMax: 7_800_000,
    compensationTimeFrame: "yearly",
    expectedHours: "hours_40_plus",
    description: "You lead a team of six and write the menu of drinks.",
  });

  const { id: organizationId } = addOrganization(world, { name: "Harbor Hotels" });
  // The name is a default that location can replace, as the pop-up does further down.
  const place = (location: Partial<Omit<Location, "billingAccount">>) =>
    addLocation(world, { organizationId, name: "Harbor Grill", ...location });
  const oakland = {
    addressLines: { line_1: "77 Grand Ave" },
    city: "Oakland",
    state: "CA",
    zipCode: "94612",
    locationLatitude: 37.811,
    locationLongitude: -122.266,
  };
  const harbor = place(oakland);
  open({
    name: "Pool Bartender",
    role: BARTENDER,
    location: harbor,
    seasonal: true,
    expectedHours: "hours_21_to_30",
    mealFree: true,
    mealDiscount: true,
    healthInsurance: true,
    _401k: true,
    pto: true,
  });
  // Applied for elsewhere: it has a link to an external posting and no interview slots.
  open({
    name: "Pastry Cook",
    role: LINE_COOK,
    location: harbor,
    externalPostingUrl: `${outside}agreement/`,
    availableInterviews: [],
  });
  // Without slots and without an external link, unlike the pastry cook.
  open({ name: "Prep Cook", role: LINE_COOK, location: harbor, availableInterviews: [] });
  // Null replaces Dana as the default contact, which gives a position with nobody to ask.
  open({
    name: "Night Dishwasher",
    role: DISHWASHER,
    location: harbor,
    contact: null,
    availableInterviews: [],
  });
  // Its place has a city and a state but no address or coordinates.
  open({
    name: "Banquet Server",
    role: BARTENDER,
    location: place({ name: "Harbor Pop-up", city: "Oakland", state: "CA" }),
  });
  for (let number = 1; number <= 18; number++) {
    // The remainder deals the 18 positions out evenly, six to each place: number 1 is at the
    // harbor, 2 in Chelsea, 3 at the Mission.
    const location = [locationOf(MISSION), harbor, locationOf(CHELSEA)][number % 3];
    open({ name: `Server ${number}`, role: BARTENDER, location, expectedHours: "hours_11_to_20" });
  }

  // Accepted and not yet reviewed unless more says otherwise. Contact and location are taken from
  // the position when the interview is made, so replacing them on the position later does not
  // reach it.
  const interview = (position: Position, hours: number, more: Partial<Interview> = {}) =>
    world.hiring.interviews.push({
      id: nextId(world, "interview"),
      startsAt: at(hours),
      endsAt: at(hours + 0.5),
      userId: ANA,
      status: "ACCEPTED",
      active: true,
      candidateReviewedAt: null,
      contact: position.contact,
      position,
      location: position.location,
      ...more,
    });
  // The list brings the oldest first, and the next one only on its second page.
  for (let week = 12; week > 0; week--) {
    // Dated a day after the interview began. It is left out for week 12, so the oldest interview
    // is the only past one still waiting for Ana's review.
    const reviewed = { candidateReviewedAt: at(-week * 7 * 24 + 24) };
    // Odd weeks are for the cook and even ones for the manager, so the list starts with the
    // manager twelve weeks ago and ends with the cook last week.
    interview(week % 2 ? cook : manager, -week * 7 * 24, week === 12 ? {} : reviewed);
  }
  // One hour ahead, and thus thirteenth in order of time, after the twelve past ones.
  interview(cook, 1);
  interview(manager, 5 * 24);

  // Has said neither where they live nor in which city.
  addWorker(world, {
    firstName: "Noor",
    lastName: "Haddad",
    email: "noor@example.com",
    phone: "+14155550120",
    phoneVerified: true,
    termsAccepted: true,
    worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
    userRoles: [LINE_COOK, DISHWASHER, BARTENDER, 130].map((role) => ({ role })),
  });
}
