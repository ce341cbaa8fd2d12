/*
 * Adds isMobile: true to the properties of each event and screen before KelvoAnalytics gets them.
 */
import type { Facts } from "#/platform/services/messages";
import { KelvoAnalytics } from "./KelvoAnalytics";

/**
 * The mark comes last, so it wins over an isMobile in the properties.
 */
const mark = (properties: Facts = {}): Facts => ({ ...properties, isMobile: true });

/** For events that the web site reports too. */
export const track = (event: string, properties?: Facts) =>
  KelvoAnalytics.track(event, mark(properties));

export const screen = (name: string, properties?: Facts) =>
  KelvoAnalytics.screen(name, mark(properties));
