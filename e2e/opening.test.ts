/*
 * Sends notifications and links into both apps and reads the page title to see which screen
 * opened. The real payloads come from the sandbox, while the table here says where they should
 * lead. They arrive while the app is open, in the background, not yet started, signed out or still
 * loading. The later tests look at what lies underneath: drafts must survive, the same link must
 * not open twice, and a screen whose code failed to load must open on another try.
 */
import { type App, button, dialog, expect, holdBack, press, signIn, test } from "./test";

test.use({ stories: ["calendar", "feed", "gigs", "hiring", "network"] });

/** Notifications and links lead to their screen, whatever the app was doing. */

type Screens = Record<string, string>;

/**
 * The keys have to match what the sandbox hands out: a notice by its name, a link by a piece of
 * its address. The values are page titles. No two neighbours within an app share a title, so an
 * event that does nothing leaves the previous one standing and fails the check; keep it so when
 * adding a row.
 */
const screens: Record<App, { email: string; notices: Screens; links: Screens }> = {
  worker: {
    email: "ana@example.com",
    notices: {
      "Connection request": "ConnectionsInbox",
      "New connection": "KelvoProfile",
      Gig: "GigDetail",
      Message: "ChatChannel",
      Feed: "FeedPostDetail",
      Marketing: "Hiring",
    },
    links: {
      offers: "GigsEntry",
      hiring: "Hiring",
      position_details: "PositionDetails",
      connections: "ConnectionsInbox",
      invite: "Referrals",
      feed: "FeedHome",
      group: "FeedDetail",
      groups: "FeedHome",
      post: "FeedPostDetail",
      add_work_history: "MemberExperience",
    },
  },
  business: {
    email: "dana@example.com",
    notices: {
      "Connection request": "ConnectionsInbox",
      "New connection": "KelvoProfile",
      Shift: "ShiftDetailFromHome",
      Message: "ChatChannel",
    },
    links: {
      book: "ShiftRequest",
      payments: "Payments",
      settings: "Account",
      users: "Users",
      me: "Me",
      connections: "ConnectionsInbox",
      invite: "Referrals",
    },
  },
};

type Notice = { name: string; data: Record<string, string> };

for (const app of ["worker", "business"] as const) {
  test(`everything that reaches the ${app} app from outside opens its screen`, async ({
    page,
    sandbox,
  }) => {
    // Goes through the whole table three times, the last time with a page load for every entry.
    test.slow();
    const { email, notices, links } = screens[app];
    await sandbox.openAs(page, email);
    const outside: { notices: Notice[]; links: string[] } = await sandbox.ask(`/outside/${app}`);

    // Every entry carries both forms of the same thing: start is the query for a fresh page, name
    // and event are what a running app receives.
    const ways = [
      ...Object.entries(notices).map(([kind, screen]) => {
        // If the sandbox has no notice of this name, empty data is sent, and the title check still
        // runs.
        const { data = {} } = outside.notices.find(({ name }) => name === kind) ?? {};
        return {
          screen,
          start: { push: JSON.stringify(data) },
          name: "tap",
          event: { data },
        } as const;
      }),
      ...Object.entries(links).map(([key, screen]) => {
        // Compares whole pieces between slashes and question marks, so group doesn't find groups.
        // An address ending in /connections?tab=1 yields "connections" and "tab=1" among its
        // pieces.
        const url = outside.links.find((link) => link.split(/[/?]/).includes(key)) ?? "";
        return { screen, start: { link: url }, name: "url", event: { url } } as const;
      }),
    ];

    for (const { screen, name, event } of ways) {
      await sandbox.happen(app, name, event as never);
      await expect(page, `${screen} while open`).toHaveTitle(screen);
    }
    for (const { screen, name, event } of ways) {
      await sandbox.happen(app, "appState", { state: "background" });
      await sandbox.happen(app, name, event as never);
      await expect(page, `${screen} from the background`).toHaveTitle(screen);
    }
    for (const { screen, start } of ways) {
      // Loading the page anew drops all that the app had in memory. URLSearchParams escapes the
      // JSON or the address, whose own ? and & would otherwise break up the query.
      await page.goto(`${sandbox.origin}/${app}/?${new URLSearchParams(start)}`);
      await expect(page, `${screen} from a cold start`).toHaveTitle(screen);
    }
  });
}

for (const [app, email, key, screen] of [
  ["worker", "ana@example.com", "hiring?ref=ANA101", "Hiring"],
  ["business", "dana@example.com", "payments", "Payments"],
] as const) {
  test(`a link to the ${app} app waits for the sign-in, and for the end of a slow start`, async ({
    page,
    sandbox,
  }) => {
    const openLink = () => sandbox.happen(app, "url", { url: `kelvo://${key}` });
    await sandbox.open(page, app);
    // Nobody is signed in yet, so the app has to keep the link until signIn is through.
    await openLink();
    await signIn(page, email);
    await expect(page).toHaveTitle(screen);

    await sandbox.openAs(page, email);
    // Matches a path that ends in /me, with or without a query, but not /me/shifts. It has to be
    // in place before the app opens, so that the link arrives while the start is still waiting for
    // this answer.
    const release = await holdBack(page, /\/me(\?|$)/);
    await sandbox.open(page, app);
    await openLink();
    release();
    await expect(page).toHaveTitle(screen);
  });
}

test("a push lies above what is open and shows its news, and what was typed is there again", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  const [{ id: gigId }] = await sandbox.ask("/open-gigs");
  await sandbox.openGig(gigId);
  // Finds a time by its ending, such as " am (PST)" or " pm (PDT)", so it works in summer and
  // winter.
  const hours = page.getByText(/ [ap]m \(P[SD]T\)/).first();
  const first = await hours.innerText();
  await sandbox.tell("move-gig", { gigId, startsIn: 900 });
  await sandbox.leaveAndReturn("worker");
  await expect(hours).not.toHaveText(first);
  // Kept for comparison: the gig moves a second time, from 900 to 600, and the text must then
  // differ from this one as well.
  const announced = await hours.innerText();
  await page.getByRole("tab", { name: "HOME" }).click();
  await button(page, "What's on your mind?").last().click();
  await page.getByRole("textbox").last().fill("Half a thou");

  await sandbox.tell("move-gig", { gigId, startsIn: 600 });
  // The line is bad at first.
  const news = new RegExp(`/me/shifts/${gigId}\\?`);
  let lost = 0;
  await page.route(news, (route) => {
    lost += 1;
    return route.abort();
  });
  await sandbox.openGig(gigId);
  // Waits until three requests have been lost before the line is mended. The return to the app
  // then has to fetch the news.
  await expect.poll(() => lost).toBe(3);
  await page.unroute(news);
  await sandbox.leaveAndReturn("worker");
  await expect(hours).not.toHaveText(announced);
  // The draft was left open on this tab before the gig was opened from outside, and the gig must
  // not have replaced it.
  await page.getByRole("tab", { name: "HOME" }).click();
  await expect(page.getByRole("textbox").last()).toHaveValue("Half a thou");

  // Nor does it stay above the first screen of another tab.
  await sandbox.happen("worker", "url", { url: "kelvo://offers" });
  await expect(page).toHaveTitle("GigsEntry");
  await page.getByRole("tab", { name: "HOME" }).click();
  await expect(page.getByRole("textbox").last()).toHaveValue("Half a thou");
});

test("a link opens once, though the link service reports it again, and a post never lies on itself", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  const { links }: { links: string[] } = await sandbox.ask("/outside/worker");
  // The question mark in "post?" narrows the search to the link whose address goes on with a query
  // right after it. A missing link becomes an empty string.
  const [job = "", post = ""] = ["add_work_history", "post?"].map((key) =>
    links.find((link) => link.includes(key)),
  );
  // Runs once for each character, so the same post is opened twice.
  for (const _tap of "12") {
    await sandbox.happen("worker", "url", { url: post });
    await expect(page).toHaveTitle("FeedPostDetail");
  }
  // One step back must reach the feed. If the post lay on itself, it would show again here.
  await press(page, "BACK");
  await expect(page).toHaveTitle("FeedHome");

  await sandbox.happen("worker", "url", { url: job });
  const place = page.getByPlaceholder("BUSINESS NAME");
  await place.fill("Harb");
  // Who comes back by the same link has typed it already.
  await sandbox.happen("worker", "url", { url: job });
  const params = { "+clicked_branch_link": true, "~referring_link": job };
  await sandbox.happen("worker", "branch", { params });
  const reports = async () => JSON.stringify(await sandbox.ask("/reports"));
  // Waits for a trace that the app has handled the repeated link. Without that, the check of the
  // field could pass before anything had happened.
  await expect.poll(reports).toContain("branchLinkParams");
  await expect(place).toHaveValue("Harb");
});

test("a press without a connection opens its screen later, though its code isn't here yet", async ({
  page,
  sandbox,
}) => {
  const code = "**/chunk-*.js";
  // Set before the app opens: the chunks fail from the start, while the code loaded under other
  // names still arrives.
  await page.route(code, (route) => route.abort());
  await sandbox.open(page, "business");
  await press(page, "GET STARTED");
  await expect(dialog(page)).toContainText("We can't reach Kelvo right now");
  await expect(page).toHaveTitle("Tutorial");
  await page.unroute(code);
  // GET STARTED isn't pressed again; the dialog has to remember which screen was wanted.
  await press(dialog(page), "TRY AGAIN");
  await expect(page).toHaveTitle("SignUpUser");
});
