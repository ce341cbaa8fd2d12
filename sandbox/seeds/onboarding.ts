/*
 * Adds people who haven't finished signing up: a worker without approval, one with hardly any
 * data, four stopped at later steps, and a business user without an organization. `addStopped`
 * makes the four from partial records that build on each other, so each has all that the one
 * before has and something more.
 */
import type { User } from "#/domain/records/user";
import { photoOf } from "../outside/site";
import { addOrgUser } from "../world/business/team";
import { nextId } from "../world/nextId";
import { SHOES } from "../world/worker/tools";
import { addWorker, newPro } from "../world/worker/workers";
import type { World } from "../world/world";
import { DISHWASHER } from "./common";
import type { At } from "./times";

/** Who has only begun. */
export function onboarding(world: World, at: At) {
  // The terms are accepted, but neither the phone is verified nor the worker approved.
  addWorker(world, {
    firstName: "Ben",
    lastName: "Okafor",
    email: "ben@example.com",
    phone: "+14155550102",
    phoneVerified: false,
    isFeedBanned: false,
    termsAccepted: true,
    worker: { approved: false, w9Verified: false, archivedId: null, termsAccepted: true },
  });
  // Has an account since a minute ago, and the sign-up still before them.
  addWorker(world, { firstName: "Finn", lastName: "Lowe", email: "finn@example.com", phone: null });
  addStopped(world, at);
  // Has no business yet.
  addOrgUser(world, {
    firstName: "Eli",
    lastName: "Stone",
    email: "eli@example.com",
    phone: "+14155550202",
  });
}

/** One worker for each later page of the classic sign-up, stopped there. */
function addStopped(world: World, at: At) {
  // Starts from the record of a new Pro and changes only the terms, which all four have accepted.
  const worker = { ...newPro, termsAccepted: true };
  const address = { line1: "12 Valencia St", zip: "94103", state: "CA", city: "San Francisco" };
  // Adds the address and `ivDOB` inside a new `worker` object, so the plain one above stays as it
  // was for the first person.
  const profile = { worker: { ...worker, address, ivDOB: "1995-06-02" }, photoUrl: photoOf(161) };
  const roles = { userRolesDesired: [{ role: DISHWASHER }], equipment: [{ equipment: SHOES }] };
  const job = {
    id: nextId(world, "job"),
    name: "Harbor Grill",
    position: 1,
    addressLines: { line1: "77 Grand Ave" },
    city: "Oakland",
    state: "CA",
    zipCode: "94612",
    startedAt: at(-700 * 24),
    endedAt: null,
    active: true,
  };
  // Ordered by progress: Max has only the terms, Iris also an address and a photo, Juno also roles
  // and equipment, and Kai also a job. A new step belongs where its data fits in this chain.
  const stopped: [firstName: string, known: Partial<User>][] = [
    ["Max", { worker }],
    ["Iris", profile],
    ["Juno", { ...profile, ...roles }],
    ["Kai", { ...profile, ...roles, workHistory: [job] }],
  ];
  // The index is the last digit of the phone, from 0170 for Max to 0173 for Kai, so it only works
  // for up to ten people.
  for (const [index, [firstName, known]] of stopped.entries()) {
    // What is known is spread last and would override the defaults before it.
    addWorker(world, {
      firstName,
      lastName: "Moss",
      email: `${firstName.toLowerCase()}@example.com`,
      phone: `+1415555017${index}`,
      phoneVerified: true,
      termsAccepted: true,
      // Not one record for all: whoever is approved is approved alone.
      ...structuredClone(known),
    });
  }
}
