import type { Page, Request } from "@playwright/test";
import { expect, home, test } from "./test";

test.use({ stories: ["calendar", "feed", "gigs", "hiring", "network"] });

/** The same question about another record is of the same kind. */
const kindOf = (request: Request) =>
  `${request.method()} ${new URL(request.url()).pathname.replace(/\d+/g, "0")}`;

/**
 * What can be read now, from top to bottom: lists use their rows again, so those stand in any order. They also
 * keep some ready beyond the edge, at times more and at times fewer.
 */
const readScreen = (page: Page) =>
  page.locator("#root *").evaluateAll((elements) =>
    elements
      .map((element) => ({ element, place: element.getBoundingClientRect() }))
      .filter(({ place: { top, bottom, height } }) => height > 0 && bottom > 0 && top < innerHeight)
      .sort((one, other) => Math.round(one.place.top) - Math.round(other.place.top))
      .map(
        ({ element }) =>
          element.ariaLabel ?? (element.childElementCount ? "" : element.textContent),
      )
      .filter(Boolean),
  );

/** What each tab shows, with its dot. Some have tabs of their own, such as the groups. */
async function readTabs(page: Page) {
  const shown: Record<string, unknown> = {};
  const areLoaded = () => expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(home(page)).toBeVisible();
  for (const tab of await home(page).getByRole("tab").all()) {
    await tab.click();
    // Taps right after it are ignored. A press that is tried again might scroll the page.
    await tab.click({ trial: true });
    await areLoaded();
    const bars = page.getByRole("tablist").filter({ visible: true });
    const parts = (await bars.count()) > 1 ? await bars.first().getByRole("tab").all() : [tab];
    // It ends with the first one, where the tab opens.
    for (const part of parts.reverse()) {
      await part.click();
      await areLoaded();
      const dots = await tab.getByTestId("dot").count();
      const name = `${await tab.innerText()} ${await part.innerText()}`;
      shown[name] = { texts: await readScreen(page), dots };
    }
  }
  return shown;
}

for (const [app, email] of [
  ["worker", "ana@example.com"],
  ["business", "dana@example.com"],
] as const) {
  test(`whoever starts the ${app} app on a bad line and returns finds all as after a good start`, async ({
    page,
    sandbox,
  }) => {
    test.slow();
    await page.clock.setFixedTime(new Date());
    await sandbox.openAs(page, email);
    await readTabs(page);
    await page.waitForLoadState("networkidle");
    const usual = await readTabs(page);

    const lost = new Set<string>();
    await page.route(/\/(api|chat|experiments|feed)\//, (route) => {
      const kind = kindOf(route.request());
      if (lost.has(kind)) return route.fallback();
      lost.add(kind);
      return route.abort();
    });
    await page.reload();
    if (app === "business") await page.getByRole("button", { name: "Try again" }).click();
    await readTabs(page);
    expect(lost.size).toBeGreaterThan(15);

    await page.unroute(/\/(api|chat|experiments|feed)\//);
    await sandbox.leaveAndReturn(app);
    await expect(async () => expect(await readTabs(page)).toEqual(usual)).toPass();
  });
}
