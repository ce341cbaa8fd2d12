export const METHOD_TYPE = { BANK_ACCOUNT: 100, CARD: 200, CHECK: 300 } as const;

/** A new bank account waits for its check. */
export const METHOD_STATUS = { NEW: 0, VERIFIED: 20 } as const;
