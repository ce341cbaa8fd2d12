import { getCalendars } from "expo-localization";

/** The name of the phone's zone. It changes while the app is open when its owner travels. */
export const deviceTimeZone = (): string => getCalendars()[0]?.timeZone ?? "UTC";
