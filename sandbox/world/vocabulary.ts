/** The type tables, as "types" and "enums" answer them. */

const named = (entries: [value: number, code: string, name: string][]) =>
  entries.map(([value, code, name]) => ({ value, code, name }));

/** Who works where the guests are can be told what to wear. */
const inPart = (displayType: string, roles: Parameters<typeof named>[0]) =>
  named(roles).map((role) => ({ ...role, displayType }));

/**
 * For tables without a display name: [10, "OTHER"] becomes { value: 10, code: "OTHER" }.
 */
const coded = (entries: [value: number, code: string][]) =>
  entries.map(([value, code]) => ({ value, code }));

/**
 * The rows don't share one shape. `ExternalRole` and `Region` are keyed by `id`, the others by
 * `value`, and the payment tables hold nothing but values. A role's `displayType` comes from the
 * group it is listed in and can't be told from its number: 220 is back of house, though 210 and
 * 230 are front. Numbers and codes mean something only within their own table, since SPAM is 1 for
 * the feed and 100 for chats. The roles 110 and 200 are also written as plain numbers in the
 * positions of `createHiring`, so renumbering them here must be followed there.
 */
export const types = {
  Role: [
    ...inPart("BACK_OF_HOUSE", [
      [100, "PREP_COOK", "Prep Cook"],
      [110, "LINE_COOK", "Line Cook"],
      [120, "DISHWASHER", "Dishwasher"],
      [123, "DISH_CLEANING", "Dish/Cleaning"],
      [125, "DISH_PREP", "Dish/Prep"],
      [130, "PASTRY_COOK", "Pastry Cook"],
      [140, "OYSTER_SHUCKER", "Oyster Shucker"],
      [150, "EVENT_COOK", "Event Cook"],
      [220, "CLEANER", "Cleaner"],
    ]),
    ...inPart("FRONT_OF_HOUSE", [
      [160, "EVENT_SERVER", "Event Server"],
      [170, "BUSSER", "Busser"],
      [180, "BARBACK", "Barback"],
      [190, "FOH_SUPPORT", "FOH Support"],
      [200, "BARTENDER", "Bartender"],
      [210, "BARISTA", "Barista"],
      [230, "CASHIER", "Cashier"],
    ]),
  ],
  ExternalRole: [
    { id: 1, name: "Line Cook" },
    { id: 2, name: "Server" },
    { id: 3, name: "Bartender" },
    { id: 4, name: "Barista" },
    { id: 39, name: "Other" },
  ],
  PaymentMethodType: [{ value: 100 }, { value: 200 }, { value: 300 }],
  PaymentMethodStatus: [{ value: -10 }, { value: 0 }, { value: 10 }, { value: 20 }],
  Region: [
    { id: 1, name: "SF", description: "San Francisco Bay Area" },
    { id: 2, name: "NYC", description: "New York City" },
    { id: 3, name: "DC", description: "Washington D.C." },
  ],
  Equipment: named([
    [10, "NON_SKID_SHOES", "Non-Skid Shoes"],
    [20, "CHEFS_KNIFE", "Chef's Knife"],
    [30, "PARING_KNIFE", "Paring Knife"],
    [40, "PEELER", "Peeler"],
    [50, "WINE_KEY", "Wine Key"],
    [60, "OYSTER_KNIFE", "Oyster Knife"],
    [70, "HAIR_RESTRAINT", "Hair Restraint"],
  ]),
  ShiftCancellationReasonType: coded([
    [10, "BOOKED_BY_ACCIDENT"],
    [20, "GIG_TOO_FAR"],
    [30, "OTHER_GIG_TOO_CLOSE_TO_START_AND_END_TIME"],
    [40, "OTHER"],
    [50, "USED_OTHER_SERVICE"],
    [60, "UNSURE_SHIFT_WOULD_BE_FILLED"],
    [70, "FILLED_BY_CURRENT_EMPLOYEE"],
  ]),
  Skill: named([
    [1, "LATTE_ART", "Latte Art"],
    [2, "KNIFE", "Knife"],
    [3, "SAUTE", "Saute"],
    [4, "GRILL", "Grill"],
    [5, "SAUCES", "Sauces"],
    [6, "SERVING", "Serving"],
    [7, "SUSHI", "Sushi"],
    [8, "SMOKING", "Smoking"],
    [9, "WINE_KNOWLEDGE", "Wine Knowledge"],
    [10, "COCKTAIL_KNOWLEDGE", "Cocktail Knowledge"],
    [11, "FOOD_SAFETY", "Food Safety"],
    [12, "CUSTOMER_SERVICE", "Customer Service"],
  ]),
  FeedAbuseType: [
    { code: "SPAM", value: 1, description: "It's spam" },
    { code: "OTHER", value: 2, description: "Something else" },
  ],
  ChatAbuseType: [
    { code: "SPAM", value: 100, description: "It's spam" },
    { code: "HARASSMENT", value: 200, description: "It's harassment" },
    { code: "SCAM", value: 300, description: "It's a scam" },
    { code: "CUSTOM", value: 400, description: "Something else" },
  ],
};

/**
 * `as const` keeps each number as its own literal type, so that code can tell the kinds apart by
 * type and can't reassign them.
 */
export const PRICING = {
  STANDARD: 10,
  SAME_DAY: 20,
  NEXT_DAY: 30,
  HOLIDAY_SCHEDULED: 40,
} as const;

/**
 * Derived from `PRICING`, so a kind added there appears here by itself. The rows keep the order of
 * the keys, beginning with { value: 10, code: "STANDARD" }.
 */
export const enums = {
  PricingType: Object.entries(PRICING).map(([code, value]) => ({ value, code })),
};

/**
 * The single source of these numbers, which the table below refers to by key.
 */
export const PROMO_CODE = { DOLLARS: 10, PERCENTAGE: 20, FREE_SHIFTS: 30 } as const;

/**
 * Unlike `PricingType`, these rows are written out by hand, as each carries a display name. A new
 * kind in `PROMO_CODE` therefore needs its own row here. The numbers 10 and 20 occur in both
 * tables with different meanings, so a value must be read together with the name of its table.
 */
export const promoCodeEnums = {
  PromoCodeType: named([
    [PROMO_CODE.DOLLARS, "DOLLARS", "Dollars"],
    [PROMO_CODE.PERCENTAGE, "PERCENTAGE", "Percentage"],
    [PROMO_CODE.FREE_SHIFTS, "FREE_SHIFTS", "Free shift"],
  ]),
  CustomerType: named([
    [10, "ALL", "All"],
    [20, "NEW", "New"],
  ]),
};
