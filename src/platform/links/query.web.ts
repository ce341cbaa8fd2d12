/** What the page address says under this name. */
export const getQuery = (name: string) => new URLSearchParams(location.search).get(name);
