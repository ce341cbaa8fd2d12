/** Who stands in the lists of the network: those who asked the user, and those whom the user may know. */
export const CONNECTION_TYPE = {
  CONNECTION_INVITATION: "CONNECTION_INVITATION",
  CONNECTION_SUGGESTION: "CONNECTION_SUGGESTION",
} as const;

export type ConnectionType = keyof typeof CONNECTION_TYPE;
