export type Credentials = { email: string; password: string };

/** Only the browser has a page address that can say who is signed in. */
export const takeAddressSignIn = (): Credentials | null => null;
