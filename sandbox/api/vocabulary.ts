import { Router } from "express";
import { enums, promoCodeEnums, types } from "../world/vocabulary";

/** The type tables: the same for everybody, signed in or not. */
export function vocabulary() {
  const router = Router();
  router.get("/types", (_request, response) => {
    response.json(types);
  });
  router.get("/enums", (_request, response) => {
    response.json(enums);
  });
  router.get("/enums/promo_codes", (_request, response) => {
    response.json(promoCodeEnums);
  });
  return router;
}
