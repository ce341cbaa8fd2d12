import { Router } from "express";

/** The location service hears where a Pro is. It answers nothing that the apps read. */
export function positions() {
  const router = Router();
  router.post("/api/users/:id/locations", (_request, response) => {
    response.json({});
  });
  return router;
}
