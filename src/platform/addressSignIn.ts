export type Credentials = { email: string; password: string };

/** Who the address of the page wants to be signed in. A phone has no such address. */
export const takeAddressSignIn = (): Credentials | null => null;
