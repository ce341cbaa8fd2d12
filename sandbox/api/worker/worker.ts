import { type RequestHandler, Router } from "express";
import type { World } from "../../world/world";
import { clientOf } from "../sessions";
import { account } from "./account";
import { earnings } from "./earnings";
import { gigs } from "./gigs";
import { hiring } from "./hiring";
import { offers } from "./offers";
import { roles } from "./roles";
import { workplaces } from "./workplaces";

/** What only the worker app asks. */
export function worker(world: World): RequestHandler {
  const router = Router();
  router.use(
    account(world),
    roles(world),
    offers(world),
    gigs(world),
    earnings(world),
    workplaces(world),
    hiring(world),
  );
  return (request, response, next) =>
    clientOf(request) === "work-app" ? router(request, response, next) : next();
}
