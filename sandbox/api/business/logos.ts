import express, { type Request, Router } from "express";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";

/** The logos of a business and its locations. */
export function logos(world: World) {
  const router = Router();
  const form = express.raw({ type: "multipart/form-data", limit: "20mb" });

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
  { body, headers, params }: Request<{ id: string }>,
) {
  const contentType = { "Content-Type": headers["content-type"] ?? "" };
  const form = await new Response(body, { headers: contentType }).formData();
  const [picture] = Object.values(Object.fromEntries(form as unknown as [string, Blob][]));
  if (!picture) throw new Refusal(400, "There is no picture in this form.");
  const bytes = Buffer.from(await picture.arrayBuffer());
  const photoUrl = `data:image/png;base64,${bytes.toString("base64")}`;
  return Object.assign(owners.find(({ id }) => id === Number(params.id)) ?? {}, { photoUrl });
}
