/*
 * Seeds workers whose profiles range from nearly bare to full, together with the past work,
 * requests and colleagues around them. The organization and its location come first, because the
 * shifts and favorites written by `worked` need the location's id. Each worker is added before the
 * steps that use the returned id, such as `worked` and the crossing requests. All times go through
 * `at`, so the data keeps its distance from the present whenever the world is built.
 */
import type { UserReference, WorkHistoryItem } from "#/domain/records/user";
import { photoOf } from "../outside/site";
import { addLocation, addOrganization } from "../world/business/businesses";
import { addOrgUser } from "../world/business/team";
import { nextId } from "../world/nextId";
import { accept, bookShift, work } from "../world/shifts";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { ANA, DANA, MARISOL } from "./common";
import type { At } from "./times";

/**
 * Spread first into each worker below, so a field written after it would win.
 */
const known = {
  phoneVerified: true,
  termsAccepted: true,
  worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
};

/** Profiles from empty to full. */
export function members(world: World, at: At) {
  const { id: organizationId } = addOrganization(world, { name: "Juniper Hall" });
  const hall = addLocation(world, { organizationId, name: "Juniper Hall", state: "CA" });

  // `from` and `to` count days from now, and `at` takes hours, hence the factor of 24: -900 is 900
  // days ago. A null `to` leaves the job without an end.
  const job = (name: string, position: number, from: number | null, to: number | null) => ({
    id: nextId(world, "job"),
    name,
    position,
    addressLines: { line1: "8 Water St" },
    city: "Oakland",
    state: "CA",
    zipCode: "94607",
    // The servers have some without a start.
    startedAt: (from === null ? null : at(from * 24)) as string,
    endedAt: to === null ? null : at(to * 24),
    active: true,
  });

  // Gives a user finished shifts in each role, then marks them as a favorite of the hall. The
  // roles take 1, 2, 3, 1, 2 turns and so on, so five roles make nine shifts.
  function worked(userId: number, roles: readonly number[]) {
    for (const [i, role] of roles.entries()) {
      for (let turn = 0; turn <= i % 3; turn++) {
        // Each role lies a week further back and each turn one more day, so the shifts of a user
        // never overlap. The third role's third turn starts 40 + 14 + 2 = 56 days ago.
        const start = (-40 - 7 * i - turn) * 24;
        const times = { startsAt: at(start), endsAt: at(start + 5.5) };
        const shift = bookShift(world, { locationId: hall.id, role, ...times });
        // Accepted two days before the start, and before `work`, so that the shift has a holder
        // when it is worked.
        accept(shift, userId, at(start - 48));
        work(shift);
        shift.status = "PROCESSED";
      }
    }
    // `isRelated` looks for these four fields, and an entry that isn't active doesn't count.
    world.sites.relationships.push({
      locationId: hall.id,
      userId,
      kind: "favorites",
      active: true,
    });
  }

  // Everything that a profile can hold.
  const oldJob: WorkHistoryItem[] = [
    job("Harbor Grill", 1, -900, -400),
    { ...job("Harbor Grill", 39, -400, null), customPosition: "Fire Tamer", description: "Woks." },
  ];
  // One digit varies the whole record: 2 gives a phone ending in 0172, a supervisor, the first old
  // job and a date two days ago. It must stay a single digit to keep the phone's length. `more` is
  // spread last and overrides any of this.
  const refer = (name: string, digit: number, more: Partial<UserReference>) => ({
    id: nextId(world, "reference"),
    name,
    phone: `+1415555017${digit}`,
    isSupervisor: digit % 2 === 0,
    workHistoryId: oldJob[digit % 2]?.id,
    active: true,
    isGood: null,
    created_at: at(-digit * 24),
    ...more,
  });
  const survey = { surveyReceived: true, surveyResponse: "Always on time." };
  const theo = addWorker(world, {
    ...known,
    firstName: "Theo",
    lastName: "Abara",
    email: "theo@example.com",
    phone: "+14155550161",
    headline: "Line Cook at Harbor Grill",
    photoUrl: photoOf(161),
    userRoles: [110, 120, 130, 150, 200, 210, 230].map((role) => ({ role })),
    userSkills: [
      ...[2, 3, 4, 5, 7].map((skillId) => ({ skillId })),
      { otherSkill: "FLAMBÉ" },
      { otherSkill: "TABLESIDE CARVING" },
    ],
    workHistory: [...oldJob, job("Flour & Fig", 2, null, null)],
    userReferences: [
      refer("Ida Strand", 1, {}),
      refer("Jonas Weil", 2, { ...survey, isGood: true }),
      refer("Kim Sato", 3, { ...survey, isGood: false }),
      refer("Lea Moss", 4, { active: false }),
    ],
  });
  worked(theo.id, [110, 120, 130, 150, 200]);

  // Has shifts and a photo but no work history, skills or references: seven shifts from four
  // roles.
  const rosa = addWorker(world, {
    ...known,
    firstName: "Rosa",
    lastName: "Blum",
    email: "rosa@example.com",
    phone: "+14155550162",
    photoUrl: photoOf(162),
  });
  worked(rosa.id, [100, 110, 160, 170]);

  addWorker(world, {
    ...known,
    firstName: "Nils",
    lastName: "Berg",
    email: "nils@example.com",
    phone: "+14155550163",
  });

  // Both have asked, before either could see it.
  for (const [fromUserId, toUserId] of [
    [theo.id, ANA],
    [ANA, theo.id],
  ] as const) {
    // One request in each direction, with neither ignored, so both are open at the same time.
    const id = nextId(world, "invitation");
    world.network.requests.push({ id, fromUserId, toUserId, ignoredAt: null });
  }

  // Colleagues of Dana, who has a past herself.
  const dana = world.orgUsers.find(({ id }) => id === DANA);
  // Skipped if the world has no such user. The job ran from 2000 to 700 days ago.
  if (dana) dana.workHistory = [job("Osteria Lume", 2, -2000, -700)];
  addOrgUser(world, {
    firstName: "Otis",
    lastName: "Grant",
    email: "otis@example.com",
    phone: "+14155550214",
    organizations: [MARISOL],
    title: "Bookkeeper",
  });
}
