/*
 * Adds one worker who isn't approved yet, with one job and three references. The id of the job is
 * drawn first, because the entry in `workHistory` and each reference carry it. `ask` fills in a
 * reference without an answer, and its last argument can change that.
 */
import type { UserReference } from "#/domain/records/user";
import { outside } from "../outside/site";
import { nextId } from "../world/nextId";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { DISHWASHER } from "./common";
import type { At } from "./times";

/** Who has applied and waits: one reference has answered, one was just asked, one lets them wait. */
export function applications(world: World, at: At) {
  const job = nextId(world, "job");
  // `asked` counts hours from now, so -72 means three days ago. `more` is spread last: for Ida it
  // turns `isGood` from null to true, while Jonas and Kim keep null.
  const ask = (name: string, phone: string, asked: number, more: Partial<UserReference>) => {
    const id = nextId(world, "reference");
    const known = { workHistoryId: job, active: true, isGood: null, created_at: at(asked) };
    return { id, name, phone, isSupervisor: false, isCoworker: true, ...known, ...more };
  };
  // The role is only a desired one: no `userRoles` are passed.
  addWorker(world, {
    firstName: "Lola",
    lastName: "Haddad",
    email: "lola@example.com",
    phone: "+14155550141",
    phoneVerified: true,
    termsAccepted: true,
    worker: {
      approved: false,
      w9Verified: false,
      archivedId: null,
      termsAccepted: true,
      ivDOB: "1993-09-30",
      address: { line1: "12 Valencia St", zip: "94103", state: "CA", city: "San Francisco" },
    },
    photoUrl: `${outside}photos/141.svg`,
    userRolesDesired: [{ role: DISHWASHER }],
    workerWorkRegions: [{ regionId: 1 }],
    workHistory: [
      {
        id: job,
        name: "Harbor Grill",
        position: 1,
        addressLines: { line1: "8 Water St" },
        city: "Oakland",
        state: "CA",
        zipCode: "94607",
        startedAt: at(-900 * 24),
        endedAt: null,
        active: true,
      },
    ],
    userReferences: [
      ask("Ida Strand", "+14155550151", -72, { surveyReceived: true, isGood: true }),
      ask("Jonas Weil", "+14155550152", -30, {}),
      ask("Kim Sato", "+14155550153", -1, {}),
    ],
  });
}
