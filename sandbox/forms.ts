/*
 * Reads multipart forms in two steps: `form` keeps the body as raw bytes, and `partsOf` has a
 * `Response` parse them.
 */
import express, { type Request } from "express";

/** Lets a handler read a form with files. */
export const form = express.raw({ type: "multipart/form-data", limit: "20mb" });

export async function partsOf({ body, headers }: Request) {
  // The header names the boundary that separates the parts.
  const contentType = { "Content-Type": headers["content-type"] ?? "" };
  const parts = await new Response(body, { headers: contentType }).formData();
  return Object.fromEntries(parts as unknown as [string, string | Blob][]);
}
