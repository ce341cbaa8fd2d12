/** The first letter that is typed would stop a browser halfway. */
export const scrollsSmoothly = false;
