/** What the worker chose on the filter screens. What is absent restricts nothing. */
export type OffersFilter = {
  /** Role values, joined by commas. */
  roles?: string;
  /** Every role that the worker is approved for. */
  selectedAllRoles?: boolean;
  /** In cents per hour. */
  rate?: number;
  availability?: Availability;
  distance?: DistanceFilter;
  /** Leaves out all places that are no favorites. */
  sortByFavorite?: boolean;
  sortByRate?: boolean;
};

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
