/*
 * Stores an uploaded picture on an organization or a location, as a data URL in photoUrl. Both
 * routes share hang and differ only in the list it searches for the owner.
 */
import { type Request, Router } from "express";
import { form, partsOf } from "../../forms";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";

/** The logos of a business and its locations. */
export function logos(world: World) {
  const router = Router();

  router.post("/organizations/:id/logo", form, async (request, response) => {
    response.json(await hang(world.organizations, request));
  });
  router.post("/locations/:id/logo", form, async (request, response) => {
    response.json(await hang(world.locations, request));
  });

  return router;
}

/** The picture goes into its own address, so nothing else has to keep it. */
async function hang(
  owners: { id: number; photoUrl?: string | null }[],
  request: Request<{ id: string }>,
) {
  // The first part of the form counts, whatever its field is called. An empty form or a text in
  // first place is refused before any record changes.
  const [picture] = Object.values(await partsOf(request));
  if (!picture || typeof picture === "string")
    throw new Refusal(400, "There is no picture in this form.");
  const bytes = Buffer.from(await picture.arrayBuffer());
  const photoUrl = `data:image/png;base64,${bytes.toString("base64")}`;
  const owner = owners.find(({ id }) => id === Number(request.params.id));
  return Object.assign(owner ?? {}, { photoUrl });
}
