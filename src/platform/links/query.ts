/** What the page address says under this name. Phones have no page address. */
export const getQuery = (_name: string): string | null => null;
