/*
 * Draws the tab from `/feed`: deeds of others for each worker, reactions to posts, faults, and the
 * abuse reports received. Each button posts one command, and the redraw after it shows what came
 * of it. Nothing is kept here between two draws.
 */
import { ask, button, row, section, tell } from "../dom.js";

/** What others do in the community feed, and what can go wrong there. */
export async function feed() {
  const { workers, posts, reports, isLive } = await ask("/feed");
  // Both buttons post to the same path and differ in one flag: "Somebody mentions" sends
  // `mentions: true`, "Somebody posts" sends false.
  const member = ({ firstName, email }) =>
    row(
      firstName,
      "in their first group",
      ...["posts", "mentions"].map((deed) =>
        button(`Somebody ${deed}`, () =>
          tell("feed/post", { email, mentions: deed === "mentions" }),
        ),
      ),
    );
  // The first word of each pair is the kind that the server gets, the second is the label.
  const post = ({ id, text, author }) =>
    row(
      author,
      text.slice(0, 40),
      ...[
        ["like", "Somebody likes it"],
        ["comment", "Somebody comments"],
      ].map(([kind, name]) => button(name, () => tell("feed/react", { postId: id, kind }))),
    );
  const report = ({ reportType, otherReasonDescription, data }) =>
    row(`Type ${reportType}`, `${otherReasonDescription} ${JSON.stringify(data).slice(0, 200)}`);
  // Cut and Restored mirror one flag, so exactly one of them shows as pressed when `isLive` is a
  // boolean.
  return [
    section("Members", ...workers.map(member)),
    section("The newest posts", ...posts.map(post)),
    section(
      "What can go wrong",
      row(
        "Live channel",
        "tells of new notifications",
        button("Cut", () => tell("feed/live", { isLive: false }), !isLive),
        button("Restored", () => tell("feed/live", { isLive: true }), isLive),
      ),
      row(
        "Photos",
        "of posts and of people",
        button("The next upload fails", () =>
          tell("fault", { method: "POST", path: "storage", status: 503 }),
        ),
      ),
      row(
        "A long feed",
        "in the first group of Ana",
        button("500 posts with photos", () => tell("feed/many", { count: 500 })),
      ),
    ),
    section("Abuse reports", ...reports.map(report)),
  ];
}
