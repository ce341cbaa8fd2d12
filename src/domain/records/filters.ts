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

/** What of it restricts full-time jobs. */
export type PositionsFilter = Pick<OffersFilter, "distance">;

export type DistanceFilter = {
  /** In miles; 50 stands for no limit. */
  maxDistance: number;
  maxDistanceString: string;
  distanceFrom: "home" | "current" | "city";
  /** Where the phone was when this was chosen. Absent if it couldn't tell. */
  longitude?: number;
  latitude?: number;
  /** The picked city. Without one it is that of the profile. */
  cityState?: string;
  customCityLongitude?: number;
  customCityLatitude?: number;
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

export type DayKey = "sun" | "mon" | "tue" | "wed" | "thu" | "fri" | "sat";

export type Availability = { [Day in DayKey]?: DayAvailability };
