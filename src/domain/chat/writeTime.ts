import { inZone } from "../time/inZone";

/** On the phone's clock, and in English whatever the language of the app. */
export const writeTime = (time: Date, format: string) =>
  inZone(time.getTime()).locale("en").format(format);
