/*
 * Gives Lou a history of earnings and several ways to be paid, and adds Nia with none of it.
 * `worked` produces a finished shift, which is then handed to `pay`, given an extra payment, or
 * both. Extra payments, favorites and transfer methods are pushed straight into the lists of
 * `world.pros`. Lou must be added before any of this, because the helpers record everything under
 * that id.
 */
import { METHOD_STATUS, METHOD_TYPE } from "#/domain/constants/payments";
import type { PaymentMethod } from "#/domain/records/organization";
import type { User } from "#/domain/records/user";
import { nextId } from "../world/nextId";
import { accept, bookShift, review, work } from "../world/shifts";
import { memoOf, pay, payday } from "../world/worker/payments";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { BARTENDER, BAYVIEW, CHELSEA, DISHWASHER, MARISOL, MISSION } from "./common";
import type { At } from "./times";

const NON_SKID_SHOES = 10;

/** What Lou has earned, where, and how it is paid. Nia has nothing at all yet. */
export function payments(world: World, at: At) {
  const { transferMethods, defaultTransferMethod, extraPayments, favorites } = world.pros;

  // Adds an approved worker and returns the id. `worker` is merged once more after the outer
  // spread, because that spread alone would replace the whole object: Lou gives just an address
  // and `ivDOB` there and still gets the approval flags.
  const approve = (worker: Pick<User, "firstName" | "lastName"> & Partial<User>) =>
    addWorker(world, {
      email: `${worker.firstName.toLowerCase()}@example.com`,
      termsAccepted: true,
      ...worker,
      worker: {
        approved: true,
        w9Verified: true,
        archivedId: null,
        termsAccepted: true,
        ...worker.worker,
      },
    }).id;

  approve({ firstName: "Nia", lastName: "Brook", phone: "+14155550182" });
  const lou = approve({
    firstName: "Lou",
    lastName: "Navarro",
    phone: "+14155550181",
    phoneVerified: true,
    worker: {
      ivDOB: "1991-07-04",
      address: {
        line1: "9 Fillmore St",
        line2: "Apt 4",
        city: "San Francisco",
        state: "CA",
        zip: "94117",
      },
    },
    userRoles: [{ role: DISHWASHER }, { role: BARTENDER }],
    equipment: [{ equipment: NON_SKID_SHOES }],
    workerWorkRegions: [{ regionId: 1 }],
  });

  // Books a shift `start` hours from now, then has Lou accept it a day ahead, work it and review
  // it, in that order. The shift is returned so that callers can pay it or use its id.
  const worked = (start: number, hours: number, locationId: number, role = BARTENDER) => {
    const shift = bookShift(world, {
      locationId,
      role,
      startsAt: at(start),
      endsAt: at(start + hours),
    });
    accept(shift, lou, at(start - 24));
    work(shift);
    review(world, shift, lou, { recommends: true });
    return shift;
  };
  // `shiftId` is null for money that belongs to no shift. Without `paidOn` the payment has no pay
  // date.
  const add = (shiftId: number | null, amount: number, memo: string, paidOn?: string) =>
    extraPayments.push({
      id: nextId(world, "payment"),
      userId: lou,
      shiftId,
      amount,
      memo,
      paidOn,
    });

  // In the middle of a week, so that the gigs of one are paid together whatever day it is.
  const daysSinceWednesday = (new Date(at(0)).getUTCDay() + 4) % 7;
  // Gives the hours back to a Wednesday in UTC. On a Friday two days have passed since Wednesday,
  // so one week ago is -24 * (2 + 7) = -216 hours, nine days back.
  const weeksAgo = (weeks: number) => -24 * (daysSinceWednesday + 7 * weeks);

  pay(worked(weeksAgo(1), 6.25, MISSION));
  // The Tuesday before the shift above, and so in the same week.
  pay(worked(weeksAgo(1) - 24, 1.15, CHELSEA, DISHWASHER));
  // Kept in a variable because the second part below takes its id, memo and payday from the same
  // shift.
  const inTwoParts = worked(weeksAgo(2), 7.4, BAYVIEW, DISHWASHER);
  pay(inTwoParts);
  add(inTwoParts.id, 1875, memoOf(inTwoParts), payday(inTwoParts.endsAt));
  // Has no shift to take a date from, so its payday is worked out from the Wednesday three weeks
  // back.
  add(null, 5000, "Referral bonus for Cleo", payday(at(weeksAgo(3))));

  // Began 30 hours ago and ended 24.7 hours ago. It isn't passed to `pay`, and the two payments
  // after it have no pay date either.
  const latest = worked(-30, 5.3, MISSION);
  add(latest.id, 1205, memoOf(latest));
  add(null, 733, "Correction");

  // Held among the Pros' own favorites, while the next entry is held by the site. The two use
  // different locations, so each direction can be seen by itself.
  favorites.push({
    relationshipId: nextId(world, "relationship"),
    userId: lou,
    locationId: MISSION,
    organizationId: MARISOL,
    active: true,
  });

  world.sites.relationships.push({
    locationId: CHELSEA,
    userId: lou,
    kind: "favorites",
    active: true,
  });

  // Methods are verified and active unless the caller says otherwise. The new id comes last, so
  // nothing passed in can replace it, and it is returned for use as the default.
  const addMethod = (method: Pick<PaymentMethod, "type"> & Partial<PaymentMethod>) => {
    const id = nextId(world, "paymentMethod");
    const { VERIFIED } = METHOD_STATUS;
    transferMethods.push({ userId: lou, status: VERIFIED, active: true, ...method, id });
    return id;
  };
  const { BANK_ACCOUNT, CARD, CHECK } = METHOD_TYPE;
  // The default is an id stored under the user, so the method has to exist first.
  defaultTransferMethod[lou] = addMethod({ type: CARD, name: "Visa", last4: "4242" });
  addMethod({ type: BANK_ACCOUNT, last4: "6789" });
  addMethod({ type: CHECK });
  // Stays in the list as an inactive method.
  addMethod({ type: CARD, name: "MasterCard", last4: "4444", active: false });
}
