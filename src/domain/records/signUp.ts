/** The answers of an unfinished sign-up. They wait on the device until their page sends them. */

export type SignUpProfile = {
  firstName?: string;
  lastName?: string;
  email?: string;
  /** As typed. */
  phone?: string;
  referredByCode?: string;
  /** Signed up with another service. */
  isSocial?: boolean;
  /** What was typed about them, and isn't sent yet. */
  person?: {
    firstName?: string;
    lastName?: string;
    birthday?: string;
    address?: Partial<Record<string, string>>;
  };
  [more: string]: unknown;
};

/** One workplace with the jobs that the worker had there. */
export type ExperienceEntry = {
  location: {
    name: string;
    address?: string | null;
    city?: string | null;
    state?: string | null;
    zipCode?: string | null;
    placeId?: string | null;
  };
  roles: ExperienceRole[];
  /** Jobs that the server knows and that were removed here since. */
  removedIds?: number[];
};

export type ExperienceRole = {
  /** The name of the role, as shown. */
  role: string;
  roleId?: number | null;
  /** Months such as "Mar 2021", in the language of the app at that time. */
  from: string | null;
  to: string | null;
  /** Still has this job, whatever month `to` says. */
  isCurrent?: boolean;
  customPosition?: string | null;
  /** Once the server knows the job. */
  workHistoryId?: number;
  description?: string | null;
};

/** The social security number is in it, so the device keeps it encrypted. */
export type SignDocsAttributes = {
  signDocsUrl?: string;
  ssn?: string;
  beneficiaryName?: string;
  beneficiaryAddress?: string;
  beneficiaryRelationship?: string;
};
