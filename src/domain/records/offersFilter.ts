/** What the worker chose on the filter screens. */

export type DistanceFilter = {
  distanceFrom?: "home" | "current" | "city";
  /** In miles; 50 stands for no limit. */
  maxDistance?: number;
  /** Where the phone is, if distances count from there. */
  currentLat?: number;
  currentLng?: number;
};

export type DayAvailability = {
  /** Leaves the others false. */
  notAvailableSelected?: boolean;
  allHoursSelected?: boolean;
  morningSelected?: boolean;
  afternoonSelected?: boolean;
  eveningSelected?: boolean;
  lateNightSelected?: boolean;
};

export type Availability = {
  [Day in "sun" | "mon" | "tue" | "wed" | "thu" | "fri" | "sat"]?: DayAvailability;
};
