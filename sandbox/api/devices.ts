import { Router } from "express";

/** Push notifications need a phone, so here they only have to be accepted. */
export function devices() {
  const router = Router();
  router.post(["/me/devices", "/me/apps/:app/clear_badge"], (_request, response) => {
    response.json({});
  });
  return router;
}
