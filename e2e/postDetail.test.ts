/*
 * Opens posts of the seeded feed the way a push or a link does, by handing the payload to the
 * worker app in the query of its start address, and checks what appears. The ids come from
 * building the same world here with createWorld, so its story list has to agree with the one in
 * test.use. Failures are set up before the step that sends the request they are meant for.
 */
import { createWorld } from "../sandbox/seeds/createWorld";
import { dialog, expect, press, test } from "./test";

test.use({ stories: ["feed"] });

const { feed } = createWorld(["feed"]);
/**
 * The text has to begin exactly as in the seed, capitals included; without a match the id is an
 * empty string.
 */
const postOf = (text: string) => feed.posts.find((post) => post.text.startsWith(text))?.id ?? "";
const question = postOf("What do you wear");
const comments = feed.reactions.filter(
  ({ kind, postId }) => kind === "comment" && postId === question,
);
/** There are older and newer ones. */
const CHOSEN = 8;
const group = { feed_group: "public", feed_name: "everyone" };
const link = (query: Record<string, string>) =>
  `https://link.example.com/post?${new URLSearchParams({ ...group, ...query })}`;

test("a push and a link lead to the very comment from a cold start, however slow the line", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  const commentId = comments[CHOSEN]?.id ?? "";
  const data = {
    type: "FEED_NOTIFICATION",
    targetFeed: "public:everyone",
    activityId: question,
    commentId,
  };
  const starts: Record<string, string>[] = [
    { push: JSON.stringify(data) },
    { link: link({ id: question, comment_id: commentId }) },
  ];
  for (const start of starts) {
    await sandbox.break({ method: "GET", path: "feeds/auth_token", delay: 2000 });
    await page.goto(`${sandbox.origin}/worker/?${new URLSearchParams(start)}`);
    const row = (index: number) =>
      page.getByRole("article").filter({ hasText: comments[index]?.data.text });
    await expect(row(CHOSEN)).toBeInViewport();
    // With CHOSEN at 8, index 3 is expected from the start, and index 2 only after the button has
    // loaded older ones.
    await expect(row(CHOSEN - 5)).toBeVisible();
    await expect(row(CHOSEN - 6)).toBeHidden();
    await press(page, "LOAD OLDER COMMENTS");
    await expect(row(CHOSEN - 6)).toBeVisible();
  }
});

test("a post says itself who may read it, and only an answer says that it is gone", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  const open = (id: string) =>
    page.goto(`${sandbox.origin}/worker/?${new URLSearchParams({ link: link({ id }) })}`);

  // It belongs to a closed group, whatever the link says.
  await open(postOf("A guest folded"));
  await expect(dialog(page)).toContainText("You are not authorized to see this post");

  await open("1");
  await expect(dialog(page)).toContainText("Post not found");
  await press(dialog(page), "CLOSE");
  await expect(page).toHaveTitle("FeedHome");

  // Its author has just deleted it, and the service keeps something that can't be shown.
  const deleted = page.getByRole("article").filter({ hasText: "onion tears" });
  const rest = { id: postOf("Who has a good trick"), actor: {}, object: { data: { text: 5 } } };
  const isGone = { json: { results: [rest] } };
  // The made-up answer serves a single request. Its text is the number 5 and not a string, so the
  // app gets a post it can't show.
  await page.route(/enrich\/activities/, (route) => route.fulfill(isGone), { times: 1 });
  await deleted.getByText("onion tears").click();
  await press(dialog(page), "CLOSE");
  await expect(deleted).toHaveCount(0);

  // The feed's answer is lost at first, so the post has to come through TRY AGAIN.
  await sandbox.break({ method: "GET", path: "feeds/public/everyone", drop: true });
  await open(question);
  await press(page, "TRY AGAIN");
  await expect(page.getByRole("article").first()).toContainText("Clogs. Always clogs.");
});
