/*
 * Joins the routers for Pros into one and wraps it with onlyFor for "work-app". All of them share
 * the same world, so a change made through one shows in the others. Express tries them in the
 * order given.
 */
import { Router } from "express";
import type { World } from "../../world/world";
import { onlyFor } from "../sessions";
import { account } from "./account";
import { earnings } from "./earnings";
import { gigs } from "./gigs";
import { hiring } from "./hiring";
import { offers } from "./offers";
import { roles } from "./roles";
import { skills } from "./skills";
import { workplaces } from "./workplaces";

/** What only the worker app asks. */
export function worker(world: World) {
  const router = Router();
  router.use(
    account(world),
    roles(world),
    offers(world),
    gigs(world),
    earnings(world),
    skills(world),
    workplaces(world),
    hiring(world),
  );
  return onlyFor("work-app", router);
}
