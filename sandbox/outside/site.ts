import type { AddressInfo } from "node:net";
import express from "express";
import { dish, logo, portrait } from "./pictures";

const site = express();
site.use(express.static("sandbox/outside/pages"));
site.get("/photos/:id.svg", (request, response) => {
  response.type("svg").send(portrait(Number(request.params.id)));
});
site.get("/logos/:name.svg", (request, response) => {
  response.type("svg").send(logo(request.params.name));
});

site.get("/dishes/:width/:height/:turn.svg", ({ params }, response) => {
  const { width, height, turn } = params;
  response.type("svg").send(dish(Number(width), Number(height), Number(turn)));
});

// Whoever uses it also has a server of the apps, and that one decides how long the process lives.
const server = site.listen(0).unref();
const { hostname } = new URL(process.env.SERVER_URL ?? "http://localhost");

/**
 * Pages and pictures that belong to others than the maker of the apps. They have a port of their own,
 * since that makes them another site for a browser.
 */
export const outside = `http://${hostname}:${(server.address() as AddressInfo).port}/`;

export const photoOf = (userId: number) => `${outside}photos/${userId}.svg`;
export const dishOf = (width: number, height: number, turn = 0) =>
  `${outside}dishes/${width}/${height}/${turn}.svg`;
export const logoOf = (name: string) => `${outside}logos/${name}.svg`;
