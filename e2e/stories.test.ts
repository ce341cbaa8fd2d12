import { createWorld } from "../sandbox/seeds/createWorld";
import { test } from "./test";

/** A journey hears a few stories, `npm start` all of them: two people can't have the same phone number. */
test("all stories fit into one world", () => {
  createWorld();
});
