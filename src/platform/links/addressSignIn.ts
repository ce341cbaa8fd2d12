export type Credentials = {
  email: string;
  password: string;
  /** Leads to where their sign-up or application stands, in place of the home. */
  isApplying?: boolean;
};

/** Only the browser has a page address that can say who is signed in. */
export const takeAddressSignIn = (): Credentials | null => null;
