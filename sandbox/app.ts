/*
 * Puts the whole sandbox together as one Express app around a single world, which the routers
 * share and change. A request runs through the app.use lines from top to bottom until one answers,
 * so their order matters: open routes, then the session check, then routes that need a session,
 * then the 404. Anything thrown on the way ends in refuse, which turns it into JSON.
 */
import express, { type ErrorRequestHandler } from "express";
import { business } from "./api/business/business";
import { businessSignUp } from "./api/business/signUp";
import { devices } from "./api/devices";
import { experiments } from "./api/experiments";
import { faults } from "./api/faults";
import { maps } from "./api/maps";
import { me } from "./api/me";
import { changePassword, resetPassword } from "./api/passwords";
import { person } from "./api/person";
import { positions } from "./api/positions";
import { signedIn } from "./api/sessions";
import { signIn } from "./api/signIn";
import { chat, chatService } from "./api/social/chat";
import { chatSocket } from "./api/social/chatSocket";
import { connections } from "./api/social/connections";
import { feeds } from "./api/social/feeds";
import { members } from "./api/social/members";
import { vocabulary } from "./api/vocabulary";
import { workerSignUp } from "./api/worker/signUp";
import { worker } from "./api/worker/worker";
import { control } from "./control/control";
import { device } from "./control/device";
import { feedLive } from "./feed/live";
import { feedService } from "./feed/service";
import { outside } from "./outside/site";
import { Refusal } from "./Refusal";
import { createWorld, type Story } from "./seeds/createWorld";
import { sockets } from "./sockets";
import { storage } from "./storage";

/**
 * A stand-in for the maker's servers and the hosted services, for development and tests. It tells all
 * stories unless some are named.
 */
export function createSandbox(stories?: readonly Story[]) {
  const world = createWorld(stories);
  const app = express();
  app.disable("x-powered-by");
  // Without an ETag, Express doesn't answer a repeated request for JSON with an empty 304.
  app.disable("etag");
  // A long list of offers is reported in one piece.
  app.use(express.json({ limit: "10mb" }));
  // One object serves the feed over sockets and over HTTP, so both are made from the same call.
  const live = feedLive(world);
  const phones = device();
  app.use(
    sockets({
      "/chat/socket": chatSocket(world),
      "/feed/live": live.overSocket,
      "/control/device": phones.socket,
    }),
  );
  app.use("/feed/live", live.overHttp);
  app.use("/feed/api/v1.0", faults(world), feedService(world));
  app.use("/maps/api", faults(world), maps());
  // Express strips the mount path from request.url, and slice drops the slash: "/outside/a?b=1"
  // adds "a?b=1" to the address.
  app.use("/outside", (request, response) => response.redirect(outside + request.url.slice(1)));
  app.use(storage(world));
  app.use("/experiments", faults(world), experiments(world));
  // This faults handler covers the /api lines further down too, as their requests pass here first.
  app.use("/api", faults(world), vocabulary(), signIn(world));
  // Signing up and resetting a password must stay above signedIn, since nobody has a session at
  // that point.
  app.use("/api", resetPassword(world), businessSignUp(world), workerSignUp(world));
  // From here on a request needs a session.
  app.use("/chat", faults(world), signedIn(world), chatService(world));
  app.use("/location", faults(world), signedIn(world), positions());
  // The routers here and in the next two lines read the user with sessionOf, so signedIn has to
  // come first.
  app.use("/api", signedIn(world), me(world), changePassword(world), devices(world));
  app.use("/api", connections(world), members(world), chat(world), feeds(world));
  app.use("/api", person(world), business(world), worker(world));
  // Reached when no route above has answered. The path in the message lacks the mount: GET
  // /api/abc is reported as GET /abc.
  app.use(["/api", "/chat", "/experiments", "/feed", "/location", "/maps"], (request) => {
    throw new Refusal(404, `The sandbox has no ${request.method} ${request.path} yet.`);
  });
  // The control page and its routes ask for no session.
  app.use("/sandbox", express.static("sandbox/control/page"));
  app.use("/control", control(world), phones.router);
  // Express looks for an error handler after the place of the error, so this has to stay last.
  app.use(refuse);
  return app;
}

/**
 * Express knows an error handler by its four parameters, so _next must stay although it isn't
 * used.
 */
const refuse: ErrorRequestHandler = (error, _request, response, _next) => {
  // A Refusal is an expected answer and keeps its own status, such as 404. Anything else becomes a
  // 500 and is logged.
  const isMeant = error instanceof Refusal;
  const statusCode = isMeant ? error.statusCode : 500;
  if (!isMeant) console.error(error);
  response.status(statusCode).json({ statusCode, message: error.message });
};
