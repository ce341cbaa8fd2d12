import { Router } from "express";
import type { World } from "../world/world";
import { sessionOf } from "./sessions";

/** Remembers whose phone is whose. The page sends the notifications. */
export function devices({ devices }: World) {
  const router = Router();
  router.post("/me/devices", (request, response) => {
    devices.set(request.body.token, sessionOf(response).userId);
    response.json({});
  });
  router.post("/me/apps/:app/clear_badge", (_request, response) => {
    response.json({});
  });
  return router;
}
