import { createHmac, randomBytes } from "node:crypto";

/** Who reads and writes, or which one feed may be read. */
export type Claims = { user_id?: string; feed_id?: string };

const secret = randomBytes(32);

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

/** A JSON web token, because the client of the feed service looks into it. */
export function sign(claims: Claims) {
  const content = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${content}.${createHmac("sha256", secret).update(content).digest("base64url")}`;
}

/** A token that was not signed here claims nothing. */
export function claimsOf(token = ""): Claims {
  const [, content = ""] = token.split(".");
  try {
    const claims = JSON.parse(Buffer.from(content, "base64url").toString());
    return sign(claims) === token ? claims : {};
  } catch {
    return {};
  }
}
