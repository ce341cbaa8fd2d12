import type { RequestHandler } from "express";
import type { World } from "../world/world";

export const LINK_HOST = "https://link.example.com";

export type App = "worker" | "business";

/** A push notification: what the phone shows, and what the app learns from it. */
export type Notice = { name: string; text: string; data: Record<string, string> };

/** What the control page can do for a feature. Each part may be missing. */
export type Feature = {
  /** Makes things happen that no tap in an app can, under "/control/". */
  routes?: (world: World) => RequestHandler;
  /** One notification of each kind for this user, about what happens in this world. */
  notices?: (world: World, app: App, userId: number) => Notice[];
  /** One link of each kind, such as "hiring?tab=1". */
  links?: (world: World, app: App) => string[];
};
