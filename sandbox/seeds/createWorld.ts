/*
 * Builds an empty world, lays the common ground first because stories rely on its ids, then runs
 * the chosen stories in the given order against one shared clock.
 */
import { createEmptyWorld } from "../world/world";
import { common } from "./common";
import * as list from "./stories";
import { hoursFrom } from "./times";

const stories = { ...list };

export type Story = keyof typeof stories;

const all = Object.keys(stories) as Story[];

/** The common ground with these stories on it. */
export function createWorld(told: readonly Story[] = all, now = Date.now()) {
  const world = createEmptyWorld(now);
  const at = hoursFrom(now);
  common(world, at);
  for (const story of told) stories[story](world, at);
  return world;
}
