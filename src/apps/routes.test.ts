/*
 * Runs the route trees of both apps through search and closeScreen without drawing a screen, and
 * compares the outcome as a line of text. walk feeds a list of requests into a fresh start state,
 * each one working on what the request before it left, and describeState turns the result into
 * that line. The tests for going back take the state from walk and hand it to closeScreen. The
 * table at the end is apart from this: it checks which home homeOf picks for a worker.
 */
import { closeScreen } from "#/navigation/closeScreen";
import { type Request, type State, search, start } from "#/navigation/search";
import { isNavigator, type Navigator, type Switch } from "#/navigation/tree";
import { businessRoutes } from "./business/routes";
import { homeOf } from "./worker/ExperimentScene";
import { workerRoutes } from "./worker/routes";

/**
 * The open screens, from the top route down: "HomeFeed > Home > Gigs > GigsEntry + GigDetail 1".
 */
function describeState(node: Navigator, { routes, index }: State): string {
  // Of tabs just the active one is printed, so a screen left open in another tab doesn't show in
  // an expected line. Other navigators print their whole list of routes, joined by " + ".
  const open = node.kind === "tabs" ? routes.slice(index, index + 1) : routes;
  return open
    .map(({ name, params = {}, state }, i) => {
      // The cast is for the type checker alone: at run time the name is that of whichever route is
      // being printed.
      const inner = node.routes[name as "Home"];
      // Takes the first parameter that is itself a number or a text and skips objects. So {
      // position: { id: 1 }, hiringStage: "OPEN" } prints "OPEN", and { gig: { id: 1 } } prints no
      // id. The number 2 and the text "2" look the same in the result.
      const id = Object.values(params).find((value) => ["number", "string"].includes(typeof value));
      const inside = isNavigator(inner) && state ? ` > ${describeState(inner, state)}` : "";
      // A navigator with screens inside drops its own id, since the inner screen prints one. The
      // inside is written for the last route alone, so a covered chat is a bare "ChatChannel", as
      // in "ChatChannel + GigDetail 1 + ChatChannel > ChatChannel 6".
      return `${name}${id === undefined || inside ? "" : ` ${id}`}${i === open.length - 1 ? inside : ""}`;
    })
    .join(" + ");
}

/** The keys of the screens on the active path. */
const openKeys = ({ routes, index }: State): string[] => {
  // Follows the active index down to the innermost navigator and returns the keys of all its
  // routes, the covered ones included.
  const inner = routes[index]?.state;
  return inner ? openKeys(inner) : routes.map(({ key }) => key);
};

/**
 * The third part is spread over the name and parameters of the request, which is how a step sets
 * key, isPush or keepsAbove.
 */
type Step = [name: string, params?: object, more?: Partial<Request>];

/**
 * A request for which search returns nothing leaves the state as it was, and the next step goes on
 * from there. That is why asking for SignUp from a home can expect the same line as HomeFeed
 * alone.
 */
function walk(tree: Switch, ...steps: Step[]) {
  const end = steps.reduce<State>(
    (state, [name, params, more]) => search(tree, state, { name, params, ...more }) ?? state,
    start(tree),
  );
  return { state: end, shown: describeState(tree, end) };
}

/**
 * The id lies inside an object, so describeState prints two places as "Map + Map". A chat has its
 * id at the top level and prints as "ChatChannel 5".
 */
const location = (id: number) => ({ location: { id } });
const chat = (receiverUserId: number) => ({ receiverUserId });

describe("a worker finds", () => {
  // Every row begins at the start state of the tree, so its first step has to open a home or a
  // signed-out screen before tabs can be reached.
  test.each<[string, Step[], string]>([
    ["the first screen of a home", [["HomeFeed"]], "HomeFeed > Home > Feed > FeedHome"],
    [
      "a screen inside the signed-out stack from the splash",
      [["SignUp"]],
      "Tutorial > Tutorial + SignUp",
    ],
    ["nothing of it from a home", [["HomeFeed"], ["SignUp"]], "HomeFeed > Home > Feed > FeedHome"],
    [
      "nothing where no stack of this home has it",
      [["HomeDefaultMeTab"], ["FeedHome"]],
      "HomeDefaultMeTab > Home > Profile > ProProfile",
    ],
    [
      "a screen of another tab",
      [["HomeFeed"], ["Hiring"], ["PositionDetails", { position: { id: 1 }, hiringStage: "OPEN" }]],
      "HomeFeed > Home > Hiring > Hiring + PositionDetails OPEN",
    ],
    [
      "a tab as it was left",
      [["HomeFeed"], ["Inbox"], ["ChatChannel", chat(5)], ["Gigs"], ["Inbox"]],
      "HomeFeed > Home > Inbox > ChatInbox + ChatChannel > ChatChannel 5",
    ],
    [
      "a home afresh after leaving it",
      [["HomeFeed"], ["Inbox"], ["Tutorial"], ["HomeFeed"]],
      "HomeFeed > Home > Feed > FeedHome",
    ],
    [
      "the lowest entry of a name, and closes what lies above",
      [["HomeFeed"], ["Profile"], ["More"], ["Payment"], ["WebView", { url: "a" }], ["More"]],
      "HomeFeed > Home > Profile > ProProfile + More",
    ],
    [
      "an entry by its key, and opens one for a new key",
      [
        ["HomeFeed"],
        ["ConnectionList", { profileUserId: 7 }, { key: "7" }],
        ["Referrals"],
        ["ConnectionList", { profileUserId: 8 }, { key: "8" }],
        ["ConnectionList", { profileUserId: 7 }, { key: "7" }],
      ],
      "HomeFeed > Home > Feed > FeedHome + ConnectionList 7",
    ],
    [
      "another entry when it pushes",
      [["HomeFeed"], ["Profile"], ["More"], ["More", undefined, { isPush: true }]],
      "HomeFeed > Home > Profile > ProProfile + More + More",
    ],
    [
      "a chat that a push opened over the whole home",
      [["HomeFeed"], ["ChatChannelFromHome", { channelSid: "CH1" }]],
      "HomeFeed > Home + ChatChannelFromHome > ChatChannel CH1",
    ],
    [
      "what a gig leads to above that gig, also in a chat",
      [
        ["HomeFeed"],
        ["Inbox"],
        ["ChatChannel", chat(5)],
        ["GigDetailFromChat", { gigId: 1 }],
        ["GigConnections", { gigId: 1 }],
        ["Review", { gig: { id: 1 } }],
      ],
      "HomeFeed > Home > Inbox > ChatInbox + ChatChannel > ChatChannel 5 + GigDetailFromChat 1 + GigConnections 1 + Review",
    ],
    [
      "the tabs again below that chat",
      [["HomeFeed"], ["ChatChannelFromHome", { channelSid: "CH1" }], ["GigDetail", { gigId: 1 }]],
      "HomeFeed > Home > Profile > ProProfile + GigDetail 1",
    ],
  ])("%s", (_what, steps, shown) => {
    expect(walk(workerRoutes, ...steps).shown).toBe(shown);
  });
});

describe("one screen never mixes two records:", () => {
  // These steps go in front of each row below and open the Profile tab, whose line is the base.
  // The last row doesn't build on that base, as its chat covers the whole home with its tabs.
  const profile: Step[] = [["HomeFeed"], ["Profile"]];
  const base = "HomeFeed > Home > Profile > ProProfile";

  // Whether an open screen is used again depends on the record it shows. Gigs 1, 2 and then "1"
  // end with gig 1 alone: the text matches the number, and gig 2 above it is closed. Gig 1
  // followed by gig "2" keeps both.
  test.each<[string, Step[], string]>([
    [
      "a pushed gig stands beside the open one",
      [
        ["GigDetail", { gigId: 1, offerId: 10 }],
        ["GigDetail", { gigId: "2" }],
      ],
      `${base} + GigDetail 1 + GigDetail 2`,
    ],
    [
      "the same gig is brought back, by number or text",
      [
        ["GigDetail", { gigId: 1 }],
        ["GigDetail", { gigId: 2 }],
        ["GigDetail", { gigId: "1" }],
      ],
      `${base} + GigDetail 1`,
    ],
    [
      "another partner gets a chat of their own",
      [
        ["ChatChannel", chat(5)],
        ["KelvoProfile", { userId: 6 }],
        ["ChatChannel", chat(6)],
      ],
      `${base} + ChatChannel > ChatChannel 5 + KelvoProfile 6 + ChatChannel 6`,
    ],
    [
      "a profile leads back to the chat it came from",
      [
        ["ChatChannel", chat(5)],
        ["KelvoProfile", { userId: 5 }],
        ["ChatChannel", chat(5)],
      ],
      `${base} + ChatChannel > ChatChannel 5`,
    ],
    [
      "a chat is the same when its channel is",
      [
        ["ChatChannel", { channel: { channelSid: "CH1", receiverId: "5" } }],
        ["ChatChannel", { channelSid: "CH1" }],
      ],
      `${base} + ChatChannel > ChatChannel CH1`,
    ],
    [
      "a covered chat does not swallow the next one",
      [
        ["ChatChannel", chat(5)],
        ["GigDetail", { gigId: 1 }],
        ["ChatChannel", chat(6)],
      ],
      `${base} + ChatChannel + GigDetail 1 + ChatChannel > ChatChannel 6`,
    ],
    [
      "a map opens without an empty chat beneath, and a second place gets a second map",
      [
        ["GigDetail", { gigId: 1 }],
        ["Map", location(7)],
        ["Map", location(8)],
      ],
      `${base} + GigDetail 1 + ChatChannel > Map + Map`,
    ],
    [
      "a tapped chat shows its own partner, whoever was visited from it",
      [
        ["ChatChannelFromHome", { channelSid: "CH1" }],
        ["ChatChannel", chat(6)],
        ["ChatChannelFromHome", { channelSid: "CH1" }],
      ],
      "HomeFeed > Home + ChatChannelFromHome > ChatChannel CH1",
    ],
  ])("%s", (_what, steps, shown) => {
    expect(walk(workerRoutes, ...profile, ...steps).shown).toBe(shown);
  });
});

test("a business finds what its links name", () => {
  // Each name starts from a newly opened home, so no result depends on the name asked before it.
  const shownAfter = (name: string) => walk(businessRoutes, ["Home"], [name]).shown;
  expect(shownAfter("Account")).toBe("Home > Home > More > More + Account");
  expect(shownAfter("Payments")).toBe("Home > Home > Calendar > Calendar + Payments > Payments");
  expect(shownAfter("Users")).toBe("Home > Home > Profile > Me + Users");
  // The link names a screen deeper in the Payments stack, and the first screen of that stack is
  // expected beneath it, so that going back has somewhere to lead.
  expect(shownAfter("EditPaymentMethod")).toBe(
    "Home > Home > Calendar > Calendar + Payments > Payments + EditPaymentMethod",
  );
});

test("a shift that a push opened stays beneath what it leads to", () => {
  const steps: Step[] = [["Home"], ["ShiftDetailFromHome", { gigId: 1 }]];
  const base = "Home > Home + ShiftDetailFromHome > ShiftDetailFromHome 1";
  // With keepsAbove a repeated request must not close what lies over the shift. If the shift is on
  // top, nothing changes. If EditShift covers it, the shift opens a second time above the form
  // instead of taking the form away.
  const news = { keepsAbove: true };
  expect(walk(businessRoutes, ...steps, ["ShiftDetailFromHome", { gigId: 1 }, news]).shown).toBe(
    base,
  );
  const edit: Step = ["EditShift", { gig: { id: 1 } }];
  expect(
    walk(businessRoutes, ...steps, edit, ["ShiftDetailFromHome", { gigId: 1 }, news]).shown,
  ).toBe(`${base} + EditShift + ShiftDetailFromHome 1`);
  // Each pair walks again from the pushed shift. The last one differs from the others: Calendar is
  // a tab, so the home comes forward and the shift that covered it is gone.
  for (const [step, shown] of [
    [edit, `${base} + EditShift`],
    [["OnsiteContact"], `${base} + OnsiteContact`],
    [["KelvoProfile", { userId: 5 }, { isPush: true }], `${base} + KelvoProfile 5`],
    [["ChatChannel", chat(5)], `${base} + ChatChannel > ChatChannel 5`],
    [["ShiftDetailFromHome", { gigId: 2 }], `${base} + ShiftDetailFromHome 2`],
    [["Calendar"], "Home > Home > Calendar > Calendar"],
  ] as [Step, string][]) {
    expect(walk(businessRoutes, ...steps, step).shown).toBe(shown);
  }
});

// HomeFeed gets fromSignUp, but the screen inside it is the one that needs it. The later request
// for Home brings another parameter, and both must be there: merged, not replaced.
test("what a home was opened with reaches its first screen, and a second request adds to it", () => {
  const { state } = walk(workerRoutes, ["HomeFeed", { fromSignUp: true }], ["Home", { more: 1 }]);
  expect(state.routes[0]?.state?.routes[0]?.params).toEqual({ fromSignUp: true, more: 1 });
});

test("open screens keep their keys, and with them their forms", () => {
  const before = walk(workerRoutes, ["HomeFeed"], ["Profile"], ["More"]).state;
  const after = search(workerRoutes, before, { name: "Payment" });
  const keysIn = (state?: State) =>
    state?.routes[0]?.state?.routes[0]?.state?.routes[1]?.state?.routes;
  // Payment is added on top, so only the first two keys of the later list are compared. A new key
  // for either would mean a new screen, which loses what was typed into the old one.
  expect(keysIn(after)?.slice(0, 2)).toEqual(keysIn(before));
});

describe("going back", () => {
  const gig: Step[] = [["HomeFeed"], ["Profile"], ["GigDetail", { gigId: 1 }]];
  // Returns the line for what remains, or undefined when closeScreen finds nothing to go back to.
  // Without a key the way back begins at the screen that is shown.
  const after = (steps: Step[], ...back: [key?: string, steps?: number]) => {
    const { state } = walk(workerRoutes, ...steps);
    const left = closeScreen(workerRoutes, state, ...back);
    return left && describeState(workerRoutes, left);
  };

  test("leaves an emptied stack, then the tab, and then there is nothing left", () => {
    // The map opened a chat stack of its own, with no other screen in it. Closing the map empties
    // that stack, so it has to go too, or an empty entry would stay above the gig.
    expect(after([...gig, ["Map", location(7)]])).toMatch(/ProProfile \+ GigDetail 1$/);
    expect(after([["HomeFeed"], ["Inbox"]])).toBe("HomeFeed > Home > Feed > FeedHome");
    expect(after([["HomeFeed"]])).toBeUndefined();
  });

  test("goes two steps, also out of a stack", () => {
    const more: Step[] = [["HomeFeed"], ["Profile"], ["More"], ["EditAccountInfo"]];
    // Two steps from EditAccountInfo close it and More. With EditPreferences on top the same two
    // steps stop at More.
    expect(after(more, undefined, 2)).toMatch(/Profile > ProProfile$/);
    expect(after([...more, ["EditPreferences"]], undefined, 2)).toMatch(/ProProfile \+ More$/);
  });

  test("closes the screen that asks and no other, and nothing once that one is gone", () => {
    // Two tabs hold the same person.
    const person: Step = ["KelvoProfile", { userId: 42 }, { key: "42" }];
    // The person is opened in the Feed tab and again in the Profile tab, where Referrals then
    // covers them. The active path therefore holds ProProfile, KelvoProfile and Referrals.
    const { state } = walk(workerRoutes, ["HomeFeed"], person, ["Profile"], person, ["Referrals"]);
    // Keys begin with the name of their route, which is enough to find the covered profile here.
    const key = openKeys(state).find((open) => open.startsWith("KelvoProfile"));
    const closed = closeScreen(workerRoutes, state, key) as State;
    expect(describeState(workerRoutes, closed)).toMatch(/Profile > ProProfile \+ Referrals$/);
    // The same key a second time must not fall back to closing Referrals, which is now on top. A
    // late or doubled request to close would otherwise take away a screen that never asked.
    expect(closeScreen(workerRoutes, closed, key)).toBeUndefined();
  });

  test("leads nowhere from the first screen of a tab", () => {
    const { state } = walk(workerRoutes, ["HomeFeed"], ["ChatChannelFromHome", chat(5)]);
    // Goes down through HomeFeed, Home and Feed to the first screen of the tab, which the chat
    // covers.
    const first = state.routes[0]?.state?.routes[0]?.state?.routes[0]?.state?.routes[0];
    // Makes sure that a screen was found. With an undefined key closeScreen would begin at the
    // chat instead, and the next check would be about something else.
    expect(first?.name).toBe("FeedHome");
    expect(closeScreen(workerRoutes, state, first?.key)).toBeUndefined();
  });
});

// Six rows cover all eight cases, because homeOf doesn't look at the network tab for somebody who
// is banned from the feed.
test.each([
  [false, true, true, "HomeFeedNetworkTab"],
  [false, true, false, "HomeFeed"],
  [false, false, true, "HomeWithoutFeedWithoutGigsNetworkTab"],
  [false, false, false, "HomeFeedWithoutGigs"],
  [true, true, true, "HomeDefaultMeTab"],
  [true, false, false, "HomeWithoutFeedWithoutGigs"],
])(
  "banned from the feed %s, approved %s, network tab %s: %s",
  (isBanned, isApproved, hasTab, home) => {
    expect(homeOf(isBanned, isApproved, hasTab)).toBe(home);
  },
);
