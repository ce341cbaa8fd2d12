import { randomUUID } from "node:crypto";
import type { Request, RequestHandler, Response } from "express";
import { Refusal } from "../Refusal";
import type { Client, Session } from "../world/records/servers";
import type { World } from "../world/world";

const cookieOf = (client: Client) => `${client}-session`;

export function clientOf(request: Request): Client {
  return request.get("X-Kelvo-Client") === "book-app" ? "book-app" : "work-app";
}

/** Handlers that only one of the apps reaches. */
export const onlyFor =
  (client: Client, handler: RequestHandler): RequestHandler =>
  (request, response, next) =>
    clientOf(request) === client ? handler(request, response, next) : next();

/**
 * Every JSON answer brings a fresh token. Earlier ones of the session stay valid, because calls
 * overlap. The cookie identifies calls that carry no token; scripts must be able to clear it.
 */
function refresh(response: Response, { id, client }: Session) {
  response.set("Authorization", `${id}.${randomUUID()}`);
  response.cookie(cookieOf(client), id, { path: "/", sameSite: "lax" });
}

export function startSession(world: World, client: Client, userId: number, response: Response) {
  const session = { id: randomUUID(), client, userId };
  world.sessions.set(session.id, session);
  refresh(response, session);
}

export function findSession(world: World, request: Request) {
  const client = clientOf(request);
  const byToken = request.get("Authorization")?.split(".")[0];
  const byCookie = request
    .get("Cookie")
    ?.split("; ")
    .find((cookie) => cookie.startsWith(`${cookieOf(client)}=`))
    ?.split("=")[1];
  const session = world.sessions.get(byToken ?? byCookie ?? "");
  return session?.client === client ? session : undefined;
}

/** Refuses requests without a session. The handlers after it read the session with `sessionOf`. */
export function signedIn(world: World): RequestHandler {
  return (request, response, next) => {
    const session = findSession(world, request);
    if (!session) throw new Refusal(401, "Please sign in again.");
    response.locals.session = session;
    refresh(response, session);
    next();
  };
}

export const sessionOf = (response: Response): Session => response.locals.session;
