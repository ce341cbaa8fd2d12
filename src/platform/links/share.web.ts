/** Computers have no share sheet, but most can write an email. */
export const shareText = async (message: string): Promise<void> => {
  window.open(`mailto:?body=${encodeURIComponent(message)}`, "_blank", "noopener");
};
