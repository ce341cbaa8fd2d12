/**
 * Draws nothing, whatever organization it is given, and never calls onRequestClose.
 */
export const TermsOfServiceModal = (_: { organizationId: number; onRequestClose: () => void }) =>
  null;
