/**
 * Renders nothing and never calls `onRequestClose` by itself.
 */
export const TermsOfServiceModal = (_: { onRequestClose: () => void }) => null;
