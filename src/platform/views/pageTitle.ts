/** Browsers show it above the page. A phone has no such place. */
export const setPageTitle = (_title: string) => {};
