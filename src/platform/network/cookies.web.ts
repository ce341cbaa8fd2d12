import { clientName } from "../build/client";

/** Both apps share one origin, so each clears only its own cookies. */
export async function clearCookies(): Promise<void> {
  for (const cookie of document.cookie.split("; ")) {
    const name = cookie.split("=")[0] ?? "";
    // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the newer way.
    if (name.startsWith(clientName)) document.cookie = `${name}=; path=/; max-age=0`;
  }
}
