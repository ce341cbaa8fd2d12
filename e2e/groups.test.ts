/*
 * Follows a worker through groups, posts, comments and notifications of the feed while requests
 * fail, lose their answers or arrive late. Breaks decide how the sandbox answers, and holdBack
 * keeps a request waiting until the function it returned is called, so a test can look at the
 * screen in between. Both have to be set up before the press that sends the request. The sandbox
 * also speaks for other users, whose comments the app must show.
 */
import type { Page } from "@playwright/test";
import { sign } from "../sandbox/feed/tokens";
import { createWorld } from "../sandbox/seeds/createWorld";
import { button, dialog, expect, holdBack, press, test } from "./test";

test.use({ stories: ["feed"] });

/**
 * A copy of the seeded posts, made from the same story as the sandbox, which lets a test find the
 * id of a post by its text.
 */
const { posts } = createWorld(["feed"]).feed;

/** Of a like or a comment. The list of comments has a longer address. */
const sending = /reaction\/(\?|$)/;

/**
 * Several articles can hold the same text, for instance on a screen beneath, so the last in
 * document order is taken.
 */
const postWith = (page: Page, text: string) =>
  page.getByRole("article").filter({ hasText: text }).last();

test("a worker joins a group, likes what it writes, and leaves it again", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await expect(postWith(page, "onion tears")).toBeVisible();
  await page.getByRole("tab", { name: "GROUPS", exact: true }).click();

  // The answer gets lost, but the group is joined.
  await sandbox.break({ method: "POST", path: "feeds/public/san_francisco/follow", drop: true });
  await press(page, "JOIN GROUP");
  await page.getByRole("button", { name: "San Francisco Pros 3 members" }).click();

  const post = postWith(page, "The best coffee");
  const like = button(post, "Like");
  const isLiked = (is: boolean) => expect(like).toHaveAttribute("aria-pressed", String(is));
  await sandbox.break({ method: "POST", path: "reaction/", status: 500 });
  const refuse = await holdBack(page, sending);
  await like.click();
  // The like shows while its request is still held. Once that is let go and fails, the button has
  // to go back.
  await isLiked(true);
  refuse();
  await isLiked(false);
  // Two quick presses are one.
  await sandbox.break({ method: "POST", path: "reaction/", drop: true });
  await like.dblclick();
  // One like was there before, and hers makes two. Had the second press counted, it would have
  // taken the like back.
  await expect(button(post, "2 LIKES")).toBeVisible();
  // An unlike follows the like that it takes back.
  await like.click();
  await expect(button(post, "1 LIKES")).toBeVisible();
  await isLiked(false);

  await press(page, "Leave group");
  await sandbox.break({ method: "POST", path: "feeds/public/san_francisco/unfollow", status: 500 });
  // The first try is refused, which leaves the dialog in place behind the message. So OK comes
  // next, and then the same button again.
  await press(dialog(page), "LEAVE GROUP");
  await press(dialog(page), "OK");
  await press(dialog(page), "LEAVE GROUP");
  await expect(button(page, "JOIN GROUP")).toBeVisible();
});

test("a start without the feed ends as soon as it answers, and nobody is told to be unqualified", async ({
  page,
  sandbox,
}) => {
  const feed = /feeds\/auth_token|feeds\/qualified\/|feed\/live/;
  // One letter longer than what was signed, so the feed should not accept it. It is served a
  // single time, and the next request for a token reaches the sandbox.
  const staleToken = `${sign({ user_id: "101" })}x`;
  await page.route(feed, (route) => route.fulfill({ status: 429 }));
  await sandbox.openAs(page, "ana@example.com");
  await expect(button(page, "TRY AGAIN")).toBeVisible();
  await sandbox.happen("worker", "url", {
    url: "https://link.example.com/group?feed_group=qualified&feed_name=role-back_of_house",
  });
  await expect(page).toHaveTitle("FeedDetail");
  // The home beneath has a TRY AGAIN of its own, so the last one is that of the group.
  await expect(button(page, "TRY AGAIN").last()).toBeVisible();
  await expect(dialog(page)).toBeHidden();
  await page.unroute(feed);
  // The first token has run out already.
  await page.route(/auth_token/, (route) => route.fulfill({ json: { token: staleToken } }), {
    times: 1,
  });
  await button(page, "TRY AGAIN").last().click();
  await expect(button(page, "Leave group")).toBeVisible();
  await press(page, "BACK");
  // The group has recovered but the home still shows its failure, until the return below makes it
  // load again.
  await expect(button(page, "TRY AGAIN")).toBeVisible();
  await sandbox.leaveAndReturn("worker");
  await expect(postWith(page, "onion tears")).toBeVisible();
});

test("what others do is told at once, and leads to the very comment", async ({ page, sandbox }) => {
  // Finding nothing gives undefined, hence the optional id below.
  const question = posts.find(({ text }) => text.startsWith("What do you wear"));
  await sandbox.openAs(page, "ana@example.com");
  await page.getByLabel("Feed notifications: 3").click();
  await expect(page.getByRole("button", { name: "liked your post in Everyone" })).toBeVisible();
  await press(page, "BACK");
  const comment = { postId: question?.id, kind: "comment", text: "Try wool socks." };
  await sandbox.tell("feed/react", comment);
  await page.getByLabel("Feed notifications: 1").click();
  await page.getByRole("button", { name: comment.text }).click();
  const row = page.getByRole("article").filter({ hasText: comment.text });
  await expect(row).toBeInViewport();

  // An answer that fails while the post is open once more is there again, whatever comes in meanwhile.
  const answer = page.getByRole("textbox");
  await answer.fill("Wool it is.");
  await sandbox.break({ method: "POST", path: "reaction/", status: 500 });
  const refuse = await holdBack(page, sending);
  await press(page, "POST");
  await press(page, "BACK");
  await page.getByRole("button", { name: comment.text }).click();
  // The field is empty while the answer is under way. Its text may come back only when the request
  // has failed.
  await expect(answer).toHaveValue("");
  refuse();
  await press(dialog(page), "OK");
  await sandbox.tell("feed/react", { ...comment, text: "Or silk." });
  await row.hover();
  // The first turn reaches the top and the second pulls beyond it, which fetches the new comment.
  await page.mouse.wheel(0, -5000);
  await page.mouse.wheel(0, -1000);
  await expect(page.getByText("Or silk.")).toBeVisible();
  await press(page, "BACK");
  await page.getByRole("button", { name: comment.text }).click();
  // Neither the reload nor leaving the post has cost the worker the unsent text.
  await expect(answer).toHaveValue("Wool it is.");

  // A post that is on its way takes nobody away from what they have opened meanwhile.
  await press(page, "BACK");
  await press(page, "BACK");
  await button(page, "What's on your mind?").last().click();
  await page.getByText("CHOOSE A GROUP").click();
  await dialog(page).getByText("Everyone", { exact: true }).click();
  await page.getByRole("textbox").fill("Who is in tonight?");
  const path = "feeds/public/everyone/activities/posts";
  // The delay of a second leaves time for the link to open another screen before the post is
  // answered.
  await sandbox.break({ method: "POST", path, delay: 1000 });
  // Set up before the press. The title is checked after this response, when the app would have had
  // its chance to move to the new post.
  const isShown = page.waitForResponse(/timeline_flat/);
  await press(page, "POST");
  await sandbox.happen("worker", "url", { url: "https://link.example.com/hiring" });
  await isShown;
  await expect(page).toHaveTitle("Hiring");
});
