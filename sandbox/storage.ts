/*
 * Stands in for photo storage: `photoForm` tells an app where to post a file and under which key,
 * and the router keeps the bytes and serves them again. The key ties these steps together.
 */
import { randomUUID } from "node:crypto";
import { type Request, Router } from "express";
import { faults } from "./api/faults";
import { form, partsOf } from "./forms";
import type { World } from "./world/world";

/**
 * Built from the request, so the address uses the host by which the app reached the server.
 */
const originOf = (request: Request) => `${request.protocol}://${request.get("host")}`;

/** Where and how an app uploads its next photo. */
export const photoForm = (request: Request) => ({
  url: `${originOf(request)}/storage`,
  fields: { key: `${randomUUID()}.jpg` },
});

/** Keeps uploaded photos, like the storage service to which the servers send the apps. */
export function storage(world: World) {
  // Held in memory only, so photos are gone when the process ends.
  const photos = new Map<string, Buffer>();
  const router = Router();

  router.post("/storage", faults(world), form, async (request, response) => {
    // The key comes from the posted form, and a second upload with the same key replaces the
    // first.
    const { key, file } = await partsOf(request);
    photos.set(String(key), Buffer.from(await (file as Blob).arrayBuffer()));
    const address = `${originOf(request)}/storage/${key}`;
    response
      .type("application/xml")
      .send(`<PostResponse><Location>${address}</Location></PostResponse>`);
  });

  // An unknown key is passed on to the next handler.
  router.get("/storage/:key", (request, response, next) => {
    const photo = photos.get(request.params.key);
    if (photo) response.type("image/jpeg").send(photo);
    else next();
  });

  return router;
}
