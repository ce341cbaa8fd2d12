/**
 * Renders nothing whatever `tab` it is given.
 */
export const PhoneVerificationCTA = (_: { tab: string }) => null;
