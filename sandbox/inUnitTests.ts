import { runInThisContext } from "node:vm";
import { settings } from "#/platform/build/configuration";
import type { Story } from "./seeds/createWorld";
import { serve } from "./server";
import type { Fault } from "./world/records/servers";

/**
 * Starts a sandbox with these stories, or with all, and leads all requests of a unit test there. Returns
 * how to stop it.
 */
export async function startSandbox(stories?: readonly Story[]) {
  const { origin, close } = await serve(0, { stories });
  for (const [name, value] of Object.entries(settings)) {
    const address = String(value).replace("http://localhost:8080", origin);
    if (address !== value) Object.assign(settings, { [name]: address });
  }

  // Tests have the phone's `fetch`, which needs a phone. Node's keeps no cookies.
  const node = runInThisContext("({ fetch, Request })") as typeof globalThis;
  let cookie = "";
  jest.spyOn(globalThis, "fetch").mockImplementation(async (address, options) => {
    const request = new node.Request(address, options);
    request.headers.set("Cookie", cookie);
    const response = await node.fetch(request);
    cookie = response.headers.get("Set-Cookie")?.split(";")[0] ?? cookie;
    return response;
  });

  return close;
}

/** Makes the next request of this kind go wrong. */
export const goWrong = (fault: Fault) =>
  fetch(new URL("/control/fault", settings.API_URL), {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(fault),
  });

/** The phone loses its connection right after the servers got a request to this address. */
export function cutOff(path: string) {
  const spy = jest.mocked(fetch);
  const online = spy.getMockImplementation() ?? fetch;
  let isOffline = false;
  spy.mockImplementation(async (address, options) => {
    const answer = await online(address, options);
    isOffline ||= options?.method === "POST" && String(address).includes(path);
    if (isOffline) throw new TypeError("Network request failed");
    return answer;
  });
  return () => spy.mockImplementation(online);
}
