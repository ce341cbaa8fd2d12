import type { AddressInfo } from "node:net";
import { resolve } from "node:path";
import express from "express";
import { createSandbox } from "./app";
import type { Story } from "./seeds/createWorld";

type Options = { stories?: readonly Story[]; bundle?: string };

/** Serves both apps and their servers on one origin. Port 0 takes any free one. */
export async function serve(port: number, { stories, bundle = resolve("dist/web") }: Options = {}) {
  const app = express();
  // The names of the bundles change with what is in them.
  app.use("/_expo", express.static(`${bundle}/_expo`, { immutable: true, maxAge: "1y" }));
  app.use("/assets", express.static(`${bundle}/assets`, { immutable: true, maxAge: "1y" }));
  app.get(/^\/(worker|business)$/, (request, response) => response.redirect(`${request.path}/`));
  app.get(/^\/(worker|business)\//, (_request, response) => {
    response.sendFile(`${bundle}/index.html`);
  });
  app.get("/", (_request, response) => response.redirect("/sandbox"));
  app.use(createSandbox(stories));

  // Phones reach it only where `SERVER_URL` names this machine to them.
  const server = app.listen({ port, host: process.env.SERVER_URL ? undefined : "localhost" });
  await new Promise((done, failed) => server.once("listening", done).once("error", failed));
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  return { origin, close: () => server.closeAllConnections() ?? server.close() };
}
