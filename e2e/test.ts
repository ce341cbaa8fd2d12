import { test as base, expect, type Page } from "@playwright/test";
import { serve } from "../sandbox/server";
import type { Fault, Logged } from "../sandbox/world/world";

type App = "worker" | "business";

/** Every test has its own servers, so tests can't disturb each other. */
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

  /** Opens this person's app, signed in. */
  async openAs(page: Page, email: string) {
    await page.goto(`${this.origin}/control/sign-in?email=${encodeURIComponent(email)}`);
    await expect(home(page)).toBeVisible();
  }
}

/** The tab bar: it shows as soon as somebody is signed in. */
export const home = (page: Page) => page.getByRole("tablist");

/** From the first screen. */
export async function signIn(page: Page, email: string, password = "password") {
  const toLogin = page.getByRole("link", { name: "Already have an account?" });
  await toLogin.or(page.getByPlaceholder("Email")).click();
  await page.getByPlaceholder("Email").fill(email);
  await page.getByPlaceholder("Password").fill(password);
  await page.getByRole("button", { name: "SIGN IN" }).click();
}

/** From the home of a worker. */
export async function signOut(page: Page) {
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await page.getByRole("link", { name: "More" }).click();
  await page.getByRole("button", { name: "Sign Out" }).click();
}

/** What a signed-out person sees first. */
export const introduction = (page: Page) =>
  page.getByRole("button", { name: "SIGN UP WITH EMAIL" }).or(page.getByPlaceholder("Email"));

export const test = base.extend<{ sandbox: Sandbox }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads what a fixture needs from it.
  sandbox: async ({}, use) => {
    const { origin, close } = await serve(0);
    await use(new Sandbox(origin));
    close();
  },
});

export { expect };
