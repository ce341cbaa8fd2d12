/*
 * Clocks a shift in or out at the present moment, and offers the business app a notice about a
 * filled shift. One loop makes both routes, so they differ just in their path and in the function
 * they call.
 */
import { Router } from "express";
import { clockIn, clockOut, findShift } from "../../world/shifts";
import type { World } from "../../world/world";
import type { Feature } from "../feature";
import { shiftNotice } from "../shiftNotice";

/** The Pro of a shift starts, or ends. */
function routes(world: World) {
  const router = Router();
  // The const assertion keeps each pair a tuple, so clock has the type of a function and can be
  // called below.
  for (const [path, clock] of [
    ["start-shift", clockIn],
    ["end-shift", clockOut],
  ] as const) {
    router.post(`/${path}`, (request, response) => {
      clock(findShift(world, request.body.gigId), new Date().toISOString());
      response.json({});
    });
  }
  return router;
}

export const calendar: Feature = {
  routes,
  notices: (world, app) =>
    app === "business"
      ? shiftNotice(world, "Shift", "Your shift is filled", ({ status }) => status === "FILLED")
      : [],
};
