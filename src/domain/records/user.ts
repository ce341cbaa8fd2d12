/**
 * A member of the network. Fields that a request didn't ask for are absent: a user without
 * `workHistory` may still have one.
 */
export type User = {
  id: number;
  firstName: string;
  lastName: string;
  email: string;
  /** In E.164 form. */
  phone?: string | null;
  phoneVerified?: boolean | null;
  photoUrl?: string | null;
  headline?: string | null;
  username?: string | null;
  language?: string | null;
  referralCode?: string | null;
  /** Of whoever invited them. */
  referredByCode?: string | null;
  /** Coordinates are longitude, then latitude. */
  geo?: { cityState?: string | null; point?: { coordinates: [number, number] } } | null;
  isPublic?: boolean | null;
  isFeedActivated?: boolean | null;
  isFeedBanned?: boolean | null;
  termsAccepted?: boolean | null;
  worker?: Worker | null;
  userRolesDesired?: { role: number }[] | null;
  userRoles?: { role: number }[] | null;
  workerWorkRegions?: { regionId: number }[] | null;
  equipment?: { equipment: number }[] | null;
  workHistory?: WorkHistoryItem[] | null;
  workHistoryActive?: WorkHistoryItem[] | null;
  userReferences?: UserReference[] | null;
  userSkills?: UserSkill[] | null;
  kelvoExperience?: KelvoExperienceSummary | null;
};

/** The Pro part of a user. */
export type Worker = {
  approved?: boolean | null;
  w9Verified?: boolean | null;
  /** May apply to full-time positions. */
  fthEligibility?: boolean | null;
  workerArchived?: boolean | null;
  /** Null while the application is in review. */
  archivedId?: number | null;
  termsAccepted?: boolean | null;
  /** The experiment with warnings in which the worker takes part. */
  groupId?: number | null;
  address?: {
    line1: string;
    line2?: string | null;
    zip: string;
    state: string;
    city: string;
    placeId?: string | null;
    lng?: number | null;
    lat?: number | null;
  } | null;
  addressLatitude?: number | null;
  addressLongitude?: number | null;
  birthday?: string | null;
  /** The verified date of birth. */
  ivDOB?: string | null;
  ivSSNLast4?: string | null;
};

/** One of the skills that everybody knows, or the member's own words. */
export type UserSkill = { skillId?: number | null; otherSkill?: string | null };

/** What was worked through Kelvo in one role. */
export type RoleSummary = {
  role: number;
  hoursWorked: number;
  shiftsCount: number;
  locationsCount?: number;
  organizationsCount?: number;
  positiveReviewsCount?: number;
};

export type KelvoExperienceSummary = {
  summaryByRole?: RoleSummary[] | null;
  totalShifts: number;
  totalHours: number;
  favoritedByLocationsCount: number;
  favoritedByOrganizationsCount: number;
};

export type UserReference = {
  id: number;
  name: string;
  phone: string;
  isSupervisor?: boolean | null;
  isCoworker?: boolean | null;
  workHistoryId?: number | null;
  /** Ask `isActive`: the servers write true or 1. */
  active?: boolean | number | null;
  /** Null until the reference answers. */
  isGood?: boolean | null;
  surveyResponse?: string | null;
  surveyReceived?: boolean | null;
  verificationUrl?: string | null;
  /** The server sends one or the other. */
  created_at?: string | null;
  createdAt?: string | null;
};

/** What somebody has written about a worker. */
export type Endorsement = {
  comment?: string | null;
  fromFirstName?: string | null;
  fromLastName?: string | null;
  fromName?: string | null;
  fromTitle?: string | null;
};

export type WorkHistoryItem = {
  id: number;
  /** The workplace. */
  name: string;
  addressLines?: { line1: string } | null;
  city?: string | null;
  state?: string | null;
  zipCode?: string | null;
  placeId?: string | null;
  /** The id of an external role. With `EXTERNAL_ROLE_IDS.OTHER`, see `customPosition`. */
  position: number | null;
  customPosition?: string | null;
  startedAt: string;
  /** Null for the current job. */
  endedAt: string | null;
  description?: string | null;
  active?: boolean | null;
};
