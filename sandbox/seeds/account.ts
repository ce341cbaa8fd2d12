/*
 * Fills in the office side of Marisol, and a bakery with a single user. Two helpers push straight
 * into `world.billing`: `pay` makes a payment method and returns its id, and `open` makes a
 * billing account that may name such an id as its default. Locations then point at an account or
 * at none. Dana is looked up in `world.orgUsers`, so whatever adds her has to run before this.
 */
import { METHOD_STATUS, METHOD_TYPE } from "#/domain/constants/payments";
import { logoOf, photoOf } from "../outside/site";
import { addLocation, addOrganization, openBillingAccount } from "../world/business/businesses";
import { addOrgUser } from "../world/business/team";
import { nextId } from "../world/nextId";
import { PROMO_CODE } from "../world/vocabulary";
import type { World } from "../world/world";
import { CHELSEA, DANA, MARISOL } from "./common";
import type { At } from "./times";

/** Who works in the office of a business, and how it pays. */
export function account(world: World, at: At) {
  const { accounts, methods, promoCodes } = world.billing;

  const oldKitchen = addLocation(world, {
    organizationId: MARISOL,
    name: "Marisol Oldtown, closed",
    addressLines: { line_1: "9 Pier Rd" },
    ...{ city: "Oakland", state: "CA", zipCode: "94607" },
  });
  // Fay still gets the id of this inactive location below, next to Chelsea.
  oldKitchen.active = false;
  // She has been invited, and hasn't accepted the terms yet.
  addOrgUser(world, {
    firstName: "Fay",
    lastName: "Lindgren",
    email: "fay@example.com",
    phone: "+14155550203",
    photoUrl: photoOf(203),
    organizations: [MARISOL],
    title: "Chef de Cuisine",
    locationIds: [CHELSEA, oldKitchen.id],
  });

  // An account opened without a method keeps `defaultChargeMethodId` undefined, and only the third
  // argument makes one inactive.
  const open = (name: string, defaultChargeMethodId?: number, active = true) => {
    const id = nextId(world, "billingAccount");
    accounts.push({ id, organizationId: MARISOL, name, active, defaultChargeMethodId });
    return id;
  };
  const pay = (type: number, status: number, last4: string, name?: string) => {
    const id = nextId(world, "paymentMethod");
    methods.push({ id, organizationId: MARISOL, type, status, last4, name, active: true });
    return id;
  };
  // It waits for its check.
  const newBank = pay(METHOD_TYPE.BANK_ACCOUNT, METHOD_STATUS.NEW, "6789");
  // The inner `pay` runs before `open`, so the method exists when the account names it. Hoboken
  // needs the id that comes back.
  const events = open(
    "Marisol Events",
    pay(METHOD_TYPE.CARD, METHOD_STATUS.VERIFIED, "1881", "Visa"),
  );
  // The same name again, but on the new bank account: a name alone doesn't tell accounts apart.
  open("Marisol Events", newBank);
  open("Marisol Gardens, pays with nothing yet");
  open("Marisol Holding, out of use", newBank, false);
  const hoboken = addLocation(world, {
    organizationId: MARISOL,
    name: "Marisol Hoboken",
    addressLines: { line_1: "70 River St" },
    // The servers keep it as a number.
    ...{ city: "Hoboken", state: "NJ", zipCode: "7030" },
    phone: "+12015550330",
    billingAccountId: events,
  });
  const pantry = addLocation(world, {
    organizationId: MARISOL,
    name: "Marisol Pantry, without an account",
    addressLines: { line_1: "3 Howard St" },
    ...{ city: "San Francisco", state: "CA", zipCode: "94105" },
    billingAccountId: null,
  });
  // Adds to the locations that Dana already has. If she isn't found, nothing happens.
  world.orgUsers.find(({ id }) => id === DANA)?.locationIds.push(hoboken.id, pantry.id);

  // She works alone, and has paid for nothing so far.
  const bakery = addOrganization(world, {
    name: "Hollis Bakery",
    photoUrl: logoOf("Hollis-Bakery"),
    email: "hello@hollis.example.com",
    phone: "+14155550310",
    addressLines: { line_1: "18 Hollis St" },
    ...{ city: "Emeryville", state: "CA", zipCode: "94608" },
  });
  openBillingAccount(world, bakery.id, bakery.name);
  addOrgUser(world, {
    firstName: "Nell",
    lastName: "Hollis",
    email: "nell@example.com",
    phone: "+14155550219",
    organizations: [bakery.id],
    title: "Owner",
    termsAccepted: true,
  });
  const codes = [
    { code: "SPRING10", expirationDate: at(30 * 24), customerType: 10 },
    { code: "NEWDOOR", customerType: 20 },
  ];
  for (const code of codes) {
    // `code` is spread last, so an entry could replace type or value. Neither does: both get 1000
    // in `DOLLARS`, and only SPRING10 has an end, 30 * 24 hours ahead.
    const promoCode = { type: PROMO_CODE.DOLLARS, value: 1000, ...code };
    const id = nextId(world, "promoCode");
    promoCodes.push({ id, organizationId: bakery.id, valid: true, promoCode });
  }
}
