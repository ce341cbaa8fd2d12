/** How many Pros one booked shift date may ask for. */
export const MIN_SHIFT_COUNT = 1;
export const MAX_SHIFT_COUNT = 20;

export const RECURRENCE_OPTIONS = ["Never", "Daily", "Weekly on certain days"] as const;
export const DEFAULT_RECURRENCE_OPTION = "Never";
export const WEEKLY_ON_CERTAIN_DAYS = "Weekly on certain days";

/** By weekday, Sunday first. */
export const WEEK_DATE = [
  { abbr: "S", name: "Sun" },
  { abbr: "M", name: "Mon" },
  { abbr: "T", name: "Tue" },
  { abbr: "W", name: "Wed" },
  { abbr: "T", name: "Thu" },
  { abbr: "F", name: "Fri" },
  { abbr: "S", name: "Sat" },
];

/** The attire choice for a text that the business writes itself, and the name of its record. */
export const CUSTOM_ATTIRE_VALUE = -1;
export const CUSTOM_ATTIRE_NAME = "Custom";

const BARTENDER = 200;

/** Zip codes where a role can't be booked, by role value. */
export const LIMIT_BOOKING_ROLES: Record<number, string[]> = {
  [BARTENDER]: `
    07010 07020 07022 07024 07026 07031 07057 07070 07071 07072 07073 07074 07075 07401 07407
    07410 07417 07423 07430 07432 07436 07446 07450 07451 07452 07458 07463 07481 07495 07601
    07602 07603 07604 07605 07606 07607 07608 07620 07621 07624 07626 07627 07628 07630 07631
    07632 07640 07641 07642 07643 07644 07645 07646 07647 07648 07649 07650 07652 07653 07656
    07657 07660 07661 07662 07663 07666 07670 07675 07676 07677 07699 07002 07029 07030 07032
    07047 07086 07087 07093 07094 07096 07097 07099 07302 07303 07304 07305 07306 07307 07308
    07310 07311 07395 07399
  `
    .trim()
    .split(/\s+/),
};

/** The dates of a set that one Pro is to take. */
export const MULTIDAY_TYPE = { PREFERRED: "10", REQUIRED: "20" } as const;
export const MAX_MULTIDAY_SHIFTS = 5;
export const MAX_MULTIDAY_SPAN_DAYS = 35;

/** How soon a shift can start, in hours from now. One region needs longer to find a Pro. */
export const MIN_BOOKING_LEAD_HOURS = 2;
export const EXTENDED_LEAD_REGION_ID = 3;
export const EXTENDED_MIN_BOOKING_LEAD_HOURS = 24;

/** A standing shift begins on the day after tomorrow at the earliest. */
export const STANDING_SHIFT_MIN_DAYS_AHEAD = 2;

/** In hours. A shift that is shorter or longer than usual is booked only after a question. */
export const MIN_SHIFT_LENGTH_HOURS = 2;
export const SHORT_SHIFT_HOURS = 4;
export const LONG_SHIFT_HOURS = 10;

/** Before this time of day nobody starts by mistake. */
export const EARLY_START = "06:00";

export const RECENT_SHIFTS_FETCH_LIMIT = 20;
export const RECENT_SHIFTS_SHOWN = 4;
