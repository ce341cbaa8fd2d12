/**
 * Names the browser's tab, until the next call replaces the title.
 */
export const setPageTitle = (title: string) => {
  document.title = title;
};
