/*
 * Answers a role value with one of two texts: what is expected of the Pro, or what the role
 * covers. Both lookups read the same table, which is built once, when the module loads. The
 * expectations come from `strings`, while the descriptions are English literals written here, so a
 * change in the string table reaches only the former. A new role needs both texts in its entry.
 */
import { strings } from "#/strings/tableB";

/** By role value: what a Pro is expected to do, and what a business may expect of the Pro. */
const roles: Record<number, { expectation: string; description: string }> = {
  100: {
    expectation: strings.prep_cook_exp,
    description: "Helps with bulk food prep for service in your restaurant or for your event.",
  },
  110: {
    expectation: strings.line_cook_exp,
    description:
      "Capable of prepping, maintaining and executing an entry level station in a restaurant.",
  },
  120: {
    expectation: strings.dishwasher_exp,
    description: "Washes dishes, utensils, pots, pans, and food prep equipment. ",
  },
  123: {
    expectation: strings.dish_cleaning_exp,
    description:
      "A hybrid role. This Pro washes dishes as well as wipes down the kitchen and takes out trash.",
  },
  125: {
    expectation: strings.dish_prep_exp,
    description: "A hybrid role where you can expect this Pro to wash dishes as well as prep food.",
  },
  130: {
    expectation: strings.pastry_cook_exp,
    description: "Assists with baking and pastry production.",
  },
  140: {
    expectation: strings.oyster_shucker_exp,
    description:
      "Does exactly as the name suggests. Expect them to arrive ready to shuck efficiently. ",
  },
  150: {
    expectation: strings.event_cook_exp,
    description: "Qualified prep or line cooks who can help assemble food at your event.",
  },
  160: {
    expectation: strings.event_server_exp,
    description:
      "Event setup/takedown, passes appetizers, refills beverages, and engages in light customer service.",
  },
  170: {
    expectation: strings.busser_exp,
    description:
      "Supports FOH staff by clearing and resetting tables as well as refilling water glasses.",
  },
  180: {
    expectation: strings.barback_exp,
    description:
      "Refills ice, restocks bar and garnishes, changes kegs, and washes glassware. Does not work the register.",
  },
  190: {
    expectation: strings.foh_support_exp,
    description:
      "Busses, runs food, checks coats, refills water, resets tables, restocks, interacts with customers, and services linens.",
  },
  200: {
    expectation: strings.bartender_exp,
    description:
      "Takes drink orders and pours beer, wine, and alcoholic or non-alcoholic drinks. Builds cocktails depending on skill.",
  },
  210: {
    expectation: strings.barista_exp,
    description:
      "Makes coffee/espresso drinks, helps stock items, runs food, and can assist in light prep work. ",
  },
  220: {
    expectation: strings.cleaner_exp,
    description: "Cleans walls, floors, equipment, hoods, bathrooms, and take out trash.",
  },
  230: {
    expectation: strings.cashier_exp,
    description:
      "Helps to take orders, stock, and clean. Will also have general knowledge of POS systems.",
  },
};

/**
 * The values have gaps, and only those listed have an entry, hence the `?.`: 123 gives
 * `strings.dish_cleaning_exp`, while 124 finds nothing and ends in the fallback. An unknown role
 * therefore doesn't throw.
 */
export const roleExpectation = (role: number) => roles[role]?.expectation ?? "";

/**
 * Returns the literal exactly as the table holds it, neither trimmed nor translated. As with the
 * expectation, a value without an entry ends in the fallback, so a caller that must know whether
 * the role exists can't rely on an exception.
 */
export const roleDescription = (role: number) => roles[role]?.description ?? "";
