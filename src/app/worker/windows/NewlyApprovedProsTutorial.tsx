/**
 * Draws nothing, whatever onClose it is given.
 */
export const NewlyApprovedProsTutorial = (_: { onClose: () => void }) => null;
