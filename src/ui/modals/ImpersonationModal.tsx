/**
 * Draws nothing, whatever it gets, and never calls `onDismiss`.
 */
export const ImpersonationModal = (_: { token: string; onDismiss: () => void }) => null;
