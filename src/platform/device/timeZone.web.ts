import { remembered } from "./remembered";

/** The name of the phone's zone. It changes while the app is open when its owner travels. */
export const deviceTimeZone = remembered(
  (): string => new Intl.DateTimeFormat().resolvedOptions().timeZone,
);
