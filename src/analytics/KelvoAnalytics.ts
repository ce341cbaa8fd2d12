import { report } from "#/platform/reports";

/** Every report of both apps about what people do. Nothing waits for it. */
export const KelvoAnalytics = {
  track: (event: string, properties: object = {}) => report("track", event, properties),
  screen: (name: string, properties: object = {}) => report("screen", name, properties),
};
