import type { Page } from "@playwright/test";
import { createWorld } from "../sandbox/seeds/createWorld";
import { button, dialog, expect, press, test } from "./test";

test.use({ stories: ["feed"] });

const { posts, reactions } = createWorld(["feed"]).feed;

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
  await sandbox.break({ method: "POST", path: "reaction/", status: 500, delay: 500 });
  await like.click();
  await isLiked(true);
  // It was refused.
  await isLiked(false);
  await sandbox.break({ method: "POST", path: "reaction/", drop: true });
  await like.click();
  await expect(button(post, "2 LIKES")).toBeVisible();
  // An unlike follows the like that it takes back.
  await like.click();
  await expect(button(post, "1 LIKES")).toBeVisible();
  await isLiked(false);

  await press(page, "Leave group");
  await sandbox.break({ method: "POST", path: "feeds/public/san_francisco/unfollow", status: 500 });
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
  await page.route(feed, (route) => route.abort());
  await sandbox.openAs(page, "ana@example.com");
  await expect(button(page, "TRY AGAIN")).toBeVisible();
  await sandbox.happen("worker", "url", {
    url: "https://link.example.com/group?feed_group=qualified&feed_name=role-back_of_house",
  });
  await expect(page).toHaveTitle("FeedDetail");
  await expect(button(page, "TRY AGAIN").last()).toBeVisible();
  await expect(dialog(page)).toBeHidden();
  await page.unroute(feed);
  await button(page, "TRY AGAIN").last().click();
  await expect(button(page, "Leave group")).toBeVisible();
  await press(page, "BACK");
  await press(page, "TRY AGAIN");
  await expect(postWith(page, "onion tears")).toBeVisible();
});

test("news about a post lead to the very comment, also from a cold start on a slow line", async ({
  page,
  sandbox,
}) => {
  const comment = reactions.find(({ kind }) => kind === "comment");
  const post = posts.find(({ id }) => id === comment?.postId);
  const text = comment?.data.text ?? "";
  await sandbox.openAs(page, "ana@example.com");
  // Others react, and the home tells how often.
  await sandbox.tell("feed/react", { postId: post?.id, kind: "comment", text: "Try wool socks." });
  await page.getByLabel(/Feed notifications: /).click();
  await page.getByRole("button", { name: "Try wool socks." }).click();
  await expect(page).toHaveTitle("FeedPostDetail");
  await expect(page.getByText("Try wool socks.").last()).toBeInViewport();

  await sandbox.break({ method: "GET", path: "feeds/auth_token", delay: 1_500 });
  const push = JSON.stringify({
    type: "FEED_NOTIFICATION",
    targetFeed: post?.feedId,
    activityId: post?.id,
    commentId: comment?.id,
  });
  await page.goto(`${sandbox.origin}/worker/?${new URLSearchParams({ push })}`);
  await expect(page.getByText(text)).toBeInViewport();
});
