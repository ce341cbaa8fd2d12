import { test as base, expect, type Locator, type Page } from "@playwright/test";
import type { Story } from "../sandbox/seeds/createWorld";
import { serve } from "../sandbox/server";
import type { Fault, Logged } from "../sandbox/world/records/servers";
import type { DeviceEvents } from "../src/platform/simulator/simulator.web";

export type App = "worker" | "business";

/** Every test has its own servers, so tests can't disturb each other. */
export class Sandbox {
  constructor(readonly origin: string) {}

  async tell(path: string, body: object) {
    const headers = { "Content-Type": "application/json" };
    const request = { method: "POST", headers, body: JSON.stringify(body) };
    return (await fetch(`${this.origin}/control/${path}`, request)).json();
  }

  ask = async (path: string) => (await fetch(`${this.origin}/control${path}`)).json();

  /** Makes something happen to the phone, as soon as the app listens. */
  async happen<Name extends keyof DeviceEvents>(app: App, name: Name, event: DeviceEvents[Name]) {
    const happen = async () => (await this.tell("device", { app, name, event })).listening;
    await expect.poll(happen).toBeGreaterThan(0);
  }

  /** A push tells the worker of a gig, and they tap it. */
  openGig = (id: number) => this.happen("worker", "tap", { data: { shiftId: String(id) } });

  /** Makes the next request of this kind go wrong. */
  break = (fault: Fault) => this.tell("fault", fault);

  requests = async (): Promise<Logged[]> => (await this.ask("")).requests;

  requestsTo = async (path: string) => (await this.requests()).filter((one) => one.path === path);

  /** Another Pro is faster. */
  takeGig = (gigId: number) => this.tell("take-gig", { email: "cleo@example.com", gigId });

  async leaveAndReturn(app: App) {
    for (const state of ["background", "active"] as const) {
      await this.happen(app, "appState", { state });
    }
  }

  open = (page: Page, app: App) => page.goto(`${this.origin}/${app}/`);

  /** Opens this person's app, signed in. */
  async openAs(page: Page, email: string) {
    await page.goto(`${this.origin}/control/sign-in?email=${encodeURIComponent(email)}`);
    // The app starts here, and a business reads its notice first.
    await expect(home(page)).toBeVisible({ timeout: 20_000 });
  }
}

export const button = (within: Page | Locator, name: string) =>
  within.getByRole("button", { name, exact: true });

export const press = (within: Page | Locator, name: string) => button(within, name).click();

const picture = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64",
);

/** The button opens the photos of the phone. */
export async function choosePhoto(page: Page, name: string, buffer = picture) {
  const chooser = page.waitForEvent("filechooser");
  await press(page, name);
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer });
}

/** Line cook at the Harbor Grill. `place` is the placeholder of the field for its name. */
export async function fillJob(page: Page, place: string) {
  await page.getByPlaceholder(place).pressSequentially("Harbor");
  await page.getByText("Harbor Grill, 77").click();
  // At the arrow, close to what deletes the role.
  await button(page, "YOUR TITLE").click({ position: { x: 325, y: 24 } });
  await page.getByRole("radio", { name: "Line Cook" }).click();
  await press(page, "FROM");
  await press(dialog(page), "OK");
}

/** Somebody who worked there too. */
export async function fillReference(page: Page) {
  // While the keyboard goes down, the form moves under the press.
  await press(page, "YOUR POSITION");
  await page.getByRole("radio", { name: "Line Cook @ Harbor Grill" }).click();
  await page.getByPlaceholder("REFERENCE NAME").fill("Ida Strand");
  await page.getByPlaceholder("MOBILE PHONE NUMBER").fill("4155550199");
  await press(page, "SUBMIT");
  await press(dialog(page), "Continue");
}

/** The window on top. */
export const dialog = (page: Page) => page.getByRole("dialog").last();

export const CARD = "4242424242424242";

export async function fillCard(page: Page) {
  await page.getByPlaceholder("NAME ON CARD").fill("Gia Ferro");
  await page.getByLabel("CARD NUMBER").pressSequentially(CARD);
  // The next fields get the focus by themselves.
  await page.keyboard.type("331123");
}

export async function enterCode(page: Page, code = "0000") {
  await dialog(page).getByRole("textbox").fill(code);
  await press(dialog(page), "ENTER CODE");
}

/** What the apps keep in this browser. */
export const storedTexts = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

/** Where the worker app knows the phone to be. */
export const lastPosition = (page: Page) =>
  page.evaluate(() => localStorage.getItem("DeroDoveri:location"));

/** The tab bar: it shows as soon as somebody is signed in. A screen above it can have tabs too. */
export const home = (page: Page) => page.getByRole("tablist").last();

/** From the first screen. */
export async function openLogin(page: Page, email: string) {
  const toWorkerLogin = page.getByRole("link", { name: "Already have an account?" });
  await toWorkerLogin.or(page.getByRole("button", { name: "SIGN IN" })).click();
  await page.getByPlaceholder("Email").fill(email);
}

/** From the first screen. */
export async function signIn(page: Page, email: string, password = "password") {
  await openLogin(page, email);
  await page.getByPlaceholder("Password").fill(password);
  await page.getByRole("button", { name: "SIGN IN" }).click();
}

/** From the home of a worker. */
export async function signOut(page: Page) {
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await page.getByRole("link", { name: "More" }).click();
  await page.getByRole("button", { name: "Sign Out" }).click();
}

/** Keeps answers back until they are released. They tell what was true when the app asked. */
export async function holdBack(page: Page, address: RegExp) {
  let release = () => {};
  const isReleased = new Promise<void>((done) => (release = done));
  await page.route(address, async (route) => {
    // At the end of a journey its servers go before the app does.
    const response = await route.fetch().catch(() => null);
    await isReleased;
    // The app may have stopped waiting for it.
    await (response ? route.fulfill({ response }) : route.abort()).catch(() => {});
  });
  return release;
}

/** What a signed-out person sees first. */
export const introduction = (page: Page) =>
  page.getByRole("button", { name: /SIGN UP WITH EMAIL|GET STARTED/ });

/** Selects the day of this time in the calendar of a business. */
export async function showDay(page: Page, time: string, timeZone = "America/Los_Angeles") {
  const write = (date: Date, options: Intl.DateTimeFormatOptions) =>
    date.toLocaleDateString("en-US", { ...options, timeZone });
  // The phone may be a day ahead.
  const month = await page.evaluate(() =>
    new Date().toLocaleDateString("en-US", { month: "long" }),
  );
  if (write(new Date(time), { month: "long" }) !== month) await press(page, "Next month");
  await press(page, write(new Date(time), { dateStyle: "long" }));
}

/** A business reads it at each start, before its calendar: its two pages, and how each is left. */
const notice = { "Heads up!": "NEXT", "You can still tap into your network in a pinch.": "CLOSE" };

type Fixtures = {
  /** What the servers know besides the common ground. */
  stories: Story[];
  sandbox: Sandbox;
};

export const test = base.extend<Fixtures>({
  stories: [[], { option: true }],
  context: async ({ context }, use) => {
    context.on("page", (page) => {
      for (const [name, way] of Object.entries(notice)) {
        page.addLocatorHandler(page.getByRole("heading", { name }), () =>
          // A window may lie above it, and a link may have put another screen in its place.
          button(page, way)
            .first()
            .dispatchEvent("click", {}, { timeout: 3000 })
            .catch(() => {}),
        );
      }
      // Otherwise a press scrolls the page to get past it, which can fold a month away.
      page.addLocatorHandler(page.getByTestId("shield"), async () => {});
      // What rides on the keyboard would move away under the press.
      page.addLocatorHandler(page.getByTestId("keyboard moves"), async () => {});
    });
    await use(context);
  },
  sandbox: async ({ stories }, use) => {
    const { origin, close } = await serve(0, { stories });
    await use(new Sandbox(origin));
    close();
  },
});

export { expect };
