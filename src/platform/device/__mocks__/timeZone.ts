/**
 * Tests get the same zone on each machine, and can override it.
 */
export const deviceTimeZone = jest.fn(() => "America/New_York");
