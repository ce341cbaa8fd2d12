/*
 * Follows connections between members from suggestion to invitation to answer, and the ways to
 * bring in more people: the address book and the invite link. Both apps talk to one sandbox, so
 * what one page sends is what the other must show. The crowd tests compare the screen with a
 * number worked out from the same seed data. Lost answers, refusals and withdrawn invitations are
 * set up first, and the screen then has to agree with the sandbox again.
 */
import type { Locator, Page } from "@playwright/test";
import { ANA } from "../sandbox/seeds/common";
import { createWorld } from "../sandbox/seeds/createWorld";
import { suggestionsFor } from "../sandbox/world/social/network";
import { button, dialog, expect, introduction, press, type Sandbox, test } from "./test";

/**
 * Returns once the heading is there, so callers can arm a failure or press a button without racing
 * the first load of the screen.
 */
const openNetwork = async (page: Page) => {
  await page.getByRole("tab", { name: "NETWORK", exact: true }).click();
  await expect(page.getByRole("heading", { name: "SUGGESTED CONNECTIONS" })).toBeVisible();
};

/** Members come to their inbox by a link too. */
const openInbox = (sandbox: Sandbox, app: "worker" | "business", tab: number) =>
  sandbox.happen(app, "url", { url: `https://link.example.com/connections?tab=${tab}` });

test("an invitation sent in one app is accepted in the other, and both agree from then on", async ({
  page,
  sandbox,
}) => {
  const danas = await page.context().newPage();
  await Promise.all([
    sandbox.openAs(page, "ana@example.com"),
    sandbox.openAs(danas, "dana@example.com"),
  ]);
  await openNetwork(page);
  // The answer gets lost, and a second press comes too soon.
  await sandbox.break({ method: "POST", path: "me/connection_requests", drop: true, delay: 300 });
  // The delay of 300 ms keeps the first request under way while the second click lands. Without
  // it, the button might be gone before that click could do harm.
  await button(page, "CONNECT Dana Reyes").dblclick();
  await expect(button(page, "CONNECT Dana Reyes")).toBeHidden();
  // Reading the list may use the same path, so just the POSTs are counted.
  expect((await sandbox.requestsTo("me/connection_requests")).filter(isPost)).toHaveLength(1);

  await openInbox(sandbox, "business", 1);
  await expect(button(danas, "CONNECT Cleo Marsh")).toBeVisible();
  // Cleo's row is awaited first: it shows that the list has loaded, so Ana's absence means
  // something.
  await expect(button(danas, "CONNECT Ana Torres")).toBeHidden();
  // The open inbox turns to the invitations.
  await openInbox(sandbox, "business", 0);
  await press(danas, "ACCEPT Ana Torres");
  await expect(danas.getByText("No invites")).toBeVisible();

  await openInbox(sandbox, "worker", 1);
  await expect(button(page, "CONNECT Cleo Marsh").last()).toBeVisible();
  await page.getByRole("tab", { name: "NETWORK", exact: true }).click();
  await page.getByRole("button", { name: "CONNECTIONS", exact: true }).click();
  await expect(page.getByRole("heading", { name: "MY CONNECTIONS" })).toBeVisible();
  await expect(button(page, "Send message Dana Reyes")).toBeVisible();
  await page.getByRole("button", { name: /^Dana Reyes/ }).click();
  await expect(page.getByRole("button", { name: "Connected" })).toBeVisible();
});

/** Whom Ana neither knows nor has heard from. */
const EVERYBODY = suggestionsFor(createWorld(["crowd"]), ANA).length;

/**
 * Used further up than it is declared, which works because test bodies run after the whole module
 * has been evaluated. The same goes for namesOf.
 */
const isPost = ({ method }: { method: string }) => method === "POST";

test.describe("with many people", () => {
  // Has to be the story that EVERYBODY is computed from, or the number of suggestions no longer
  // fits.
  test.use({ stories: ["crowd"] });

  test("a withdrawn invitation is told and leaves, and the next one can be answered", async ({
    page,
    sandbox,
  }) => {
    await sandbox.openAs(page, "ana@example.com");
    await openNetwork(page);
    await press(page, "SHOW 4 MORE INVITATIONS");
    // Withdrawn after the list was read, so the page still offers a row whose request no longer
    // exists.
    await sandbox.tell("withdraw-request", { email: "ana@example.com" });
    await press(page, "ACCEPT Fern Abara");
    await expect(dialog(page)).toContainText("This request is gone.");
    await press(dialog(page), "CLOSE");
    await expect(button(page, "ACCEPT Fern Abara")).toBeHidden();
    await press(page, "IGNORE Aldo Abara");
    await expect(button(page, "IGNORE Aldo Abara")).toBeHidden();
    // Neither the failed answer nor the ignored one may leave the remaining rows locked.
    await expect(button(page, "ACCEPT Bea Abara")).toBeEnabled();

    // A whole page of ignored ones hides nobody who waits.
    for (let turn = 0; turn < 10; turn += 1) {
      // Each turn makes a new invitation and ignores it by a direct request, without the screen.
      // page.request shares the cookies of the page's context, so it goes out with Ana's session.
      const { id } = await sandbox.tell("ask-to-connect", { email: "ana@example.com" });
      const request = `${sandbox.origin}/api/me/connection_requests/${id}`;
      await page.request.post(`${request}/ignore`, { headers: { "X-Kelvo-Client": "work-app" } });
    }
    // The ten were ignored behind the page's back; the reload makes it read the list afresh, where
    // Emeka must still be found.
    await page.reload();
    await openNetwork(page);
    await expect(button(page, "ACCEPT Emeka Abara")).toBeVisible();

    // Whoever was ignored can still be asked.
    await page.getByRole("tab", { name: "ME", exact: true }).click();
    await press(page, "SEARCH NAME OR BUSINESS");
    await page.getByPlaceholder("FIRST & LAST NAME").fill("Aldo Abara");
    await press(page, "SEARCH");
    await page.getByText("Aldo Abara").last().click();
    await press(page, "CONNECT");
    await expect(button(page, "INVITATION SENT")).toBeVisible();
  });

  test("every suggestion can be reached once, also when some are answered on the way", async ({
    page,
    sandbox,
  }) => {
    await sandbox.openAs(page, "ana@example.com");
    await openNetwork(page);
    await press(page, "SHOW 4 MORE SUGGESTED CONNECTIONS");
    await page.getByRole("button", { name: /^SHOW ALL/ }).click();
    // The space after CONNECT matters: it keeps the CONNECTIONS button out of the rows.
    const rows = page.getByRole("button", { name: /^CONNECT / });
    // Lives outside the retried block, since the list shows a part of the people at a time and the
    // names have to add up over many tries.
    const seen = new Set<string>();
    let turn = 0;
    // The wheel scrolls whatever lies under the pointer, so the pointer is put on the list first.
    await rows.nth(1).hover();
    // A retry serves as the scrolling loop here. A try collects the names on show, scrolls 300
    // pixels and fails until all have been seen, and the next starts 100 ms later. A name shown
    // twice fails the try before it scrolls.
    await expect(async () => {
      const names = await namesOf(rows);
      expect(new Set(names).size).toBe(names.length);
      for (const name of names) seen.add(name);
      turn += 1;
      // By the eighth turn the wheel has asked for 7 × 300 = 2100 pixels. A normal click would
      // scroll the row into view and move the list; a dispatched event leaves it where it is.
      if (turn === 8) await rows.first().dispatchEvent("click");
      // Nobody lands above the reader.
      await page.mouse.wheel(0, 300);
      expect(seen.size).toBe(EVERYBODY);
    }).toPass({ intervals: [100] });
  });

  test("the address book is offered until all of it has arrived", async ({ page, sandbox }) => {
    // The id makes the phone numbers differ: 0 gives 4155551000, and 249 gives 4155551249.
    const contact = (id: number) => ({
      id: String(id),
      givenName: `Contact ${id}`,
      phones: [{ number: `415555${1000 + id}` }],
      emails: [],
    });
    await sandbox.tell("contacts", Array.from({ length: 250 }, (_, id) => contact(id)) as object);
    await sandbox.openAs(page, "ana@example.com");
    await openNetwork(page);
    const sync = async () => {
      await page.getByRole("button", { name: "TAP TO SYNC CONTACTS" }).click();
      await press(dialog(page), "YES");
    };
    await sandbox.break({ method: "POST", path: "me/contacts", status: 500, message: "Busy" });
    await sync();
    await expect(dialog(page)).toContainText("Busy");
    await press(dialog(page), "CLOSE");
    await sync();
    await expect(page.getByRole("button", { name: /SYNC/ })).toBeHidden();
    // The refused request is one of the four, so 250 contacts travel in several parts, and the
    // button may go after the last of them.
    expect(await sandbox.requestsTo("me/contacts")).toHaveLength(4);
  });
});

/**
 * Reads all labels in one call inside the page, so a list that moves meanwhile can't mix two
 * states. A row without a label counts as an empty name.
 */
const namesOf = (rows: Locator) =>
  rows.evaluateAll((all) => all.map((row) => row.getAttribute("aria-label") ?? ""));

test("an invite link that could not be made is made again, and leads friends to the sign-up", async ({
  browser,
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await openNetwork(page);
  await sandbox.break({ method: "POST", path: "short-link", status: 500 });
  await press(page, "INVITE FRIENDS");
  await press(page, "TRY AGAIN");
  await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await page.getByRole("button", { name: /localhost/ }).click();
  await expect(page.getByText("Copied!")).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  // A new context has none of Ana's cookies or storage, so the link is opened as by a stranger.
  const friends = await (await browser.newContext()).newPage();
  await friends.goto(link);
  await expect(introduction(friends)).toBeVisible();
  await expect(friends).toHaveURL(/worker\/\?ref=ANA101/);

  // A small phone has room for the address book too, above the keyboard and below who is chosen.
  await page.setViewportSize({ width: 320, height: 568 });
  // The page gets its size from the address as well, which has to agree with the viewport set
  // above.
  await page.goto(`${sandbox.origin}/worker/?device=iphone8&size=320x568`);
  await openNetwork(page);
  await press(page, "INVITE FRIENDS");
  await press(page, "INVITE FRIENDS");
  for (const name of ["Cleo Marsh", "Nora Vance", "Omar"]) {
    await page.getByRole("textbox").fill(name);
    // A click fails when something else covers the box, so this also proves that there is room for
    // it. Omar is found by a part of the label.
    await page.getByRole("checkbox", { name }).click();
  }
});
