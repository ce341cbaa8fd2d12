/*
 * Finds the worker behind the session and returns the stored object itself, so changes that
 * callers make to it last.
 */
import type { Response } from "express";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** The signed-in Pro. */
export function workerOf(world: World, response: Response) {
  const { userId } = sessionOf(response);
  const user = world.workers.find(({ id }) => id === userId);
  if (!user) throw new Refusal(404, "There is no such worker.");
  return user;
}
