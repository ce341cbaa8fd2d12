import { test as base, type Page } from "@playwright/test";
import { serve } from "../sandbox/server";
import type { Fault, Logged } from "../sandbox/world/world";

type App = "worker" | "business";

/** The servers of one journey: what its people do, nobody else sees. */
class Sandbox {
  constructor(readonly origin: string) {}

  async tell(path: string, body: object) {
    const headers = { "Content-Type": "application/json" };
    await fetch(`${this.origin}/control/${path}`, {
      method: "POST",
      headers,
      body: JSON.stringify(body),
    });
  }

  /** Makes the next request of this kind go wrong. */
  break = (fault: Fault) => this.tell("fault", fault);

  async requests(): Promise<Logged[]> {
    const state = await (await fetch(`${this.origin}/control`)).json();
    return state.requests;
  }

  open = (page: Page, app: App) => page.goto(`${this.origin}/${app}/`);

  openAs = (page: Page, email: string) =>
    page.goto(`${this.origin}/control/sign-in?email=${encodeURIComponent(email)}`);
}

export const test = base.extend<{ sandbox: Sandbox }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads what a fixture needs from it.
  sandbox: async ({}, use) => {
    const { origin, close } = await serve(0);
    await use(new Sandbox(origin));
    close();
  },
});

export { expect } from "@playwright/test";
