/*
 * Plays out a conversation between two members, Ana and Cleo, whose pages share no storage, since
 * browser.newPage opens a context of its own. Ana's post names Cleo, a notification leads Cleo to
 * it, and her answer leads Ana back; after that they add, edit and delete comments. The steps form
 * one chain in which a page shows what the other has just done, so moving a step changes what
 * later ones find.
 */
import type { Page } from "@playwright/test";
import { button, choosePhoto, dialog, expect, holdBack, press, test } from "./test";

test.use({ stories: ["feed"] });

const field = (page: Page) => page.getByRole("textbox");
const bell = (page: Page) => page.getByLabel(/Feed notifications: /);
const feedDot = (page: Page) =>
  page.getByRole("tab", { name: "HOME", exact: true }).getByTestId("dot");

test("a post with a photo reaches the member it names, and the answer comes back the same way", async ({
  browser,
  page: ana,
  sandbox,
}) => {
  test.slow();
  await sandbox.tell("ban-from-feed", { email: "cleo@example.com", banned: false });
  const cleo = await browser.newPage();
  await sandbox.openAs(cleo, "cleo@example.com");
  await sandbox.openAs(ana, "ana@example.com");
  // Opening the notifications clears the dot, so that a dot further down means news.
  await bell(ana).click();
  await expect(feedDot(ana)).toBeHidden();
  await press(ana, "BACK");

  await ana.getByRole("tab", { name: "GROUPS" }).click();
  await press(ana, "JOIN GROUP");
  await ana.getByRole("button", { name: "San Francisco Pros 3 members" }).click();
  await button(ana, "What's on your mind?").last().click();
  await expect(button(ana, "San Francisco Pros")).toBeVisible();
  await field(ana).pressSequentially("Coffee, @cle");
  await press(dialog(ana), "Cleo Marsh");
  await field(ana).pressSequentially("? See you @6pm");
  await choosePhoto(ana, "Photo Library");
  // Nobody has to wait for it, and what failed meanwhile is there again.
  const posts = "feeds/public/san_francisco/activities/posts";
  await sandbox.break({ method: "POST", path: posts, status: 500, message: "Busy." });
  // Both the refusal and the hold are in place before the press. While the request is held the
  // form must already close; the dialog about the failure comes after the release.
  const release = await holdBack(ana, /activities\/posts/);
  await press(ana, "POST");
  await press(ana, "CLOSE");
  await expect(button(ana, "POST")).toBeHidden();
  release();
  await expect(dialog(ana)).toContainText("Your post wasn't sent. Busy.");
  await press(dialog(ana), "OK");
  await button(ana, "What's on your mind?").last().click();
  await expect(field(ana)).toHaveValue("Coffee, Cleo Marsh? See you @6pm");
  await expect(button(ana, "Remove picture")).toBeVisible();
  await press(ana, "POST");
  const post = (page: Page) => page.getByRole("article").filter({ hasText: "See you @6pm" });
  await expect(post(ana)).toContainText("Coffee, Cleo Marsh? See you @6pm");

  await expect(feedDot(cleo)).toBeVisible();
  await bell(cleo).click();
  await cleo.getByRole("button", { name: /Ana mentioned you in a post/ }).click();
  await expect(cleo.getByLabel("Post", { exact: true }).last()).toBeVisible();
  // Only members of the group answer.
  await expect(field(cleo)).toBeHidden();
  await cleo.getByRole("link", { name: /San Francisco Pros/ }).click();
  await press(cleo, "Join group");
  await press(cleo, "BACK");
  await field(cleo).fill("I'll be there");
  // What was typed is there again, whatever came in between.
  await press(cleo, "BACK");
  await cleo.getByRole("button", { name: /Ana mentioned you in a post/ }).click();
  await expect(field(cleo)).toHaveValue("I'll be there");
  await press(cleo, "POST");

  await expect(feedDot(ana)).toBeVisible();
  await press(ana, "BACK");
  await ana.getByRole("tab", { name: "ALL ACTIVITY" }).click();
  await expect(post(ana)).toBeInViewport();
  await bell(ana).click();
  await ana.getByRole("button", { name: /Cleo commented/ }).click();
  await expect(ana.getByRole("article").last()).toContainText("I'll be there");

  // Who answers reads what others have written meanwhile, and later what they have taken back.
  await field(ana).fill("At the back door");
  await press(ana, "POST");
  const answer = (page: Page) => page.getByRole("article").filter({ hasText: "At the back door" });
  await expect(answer(ana)).toBeVisible();
  await field(cleo).fill("Which door?");
  await press(cleo, "POST");
  await expect(answer(cleo)).toBeVisible();
  // Cleo's first comment, Ana's and this one make three, so the count takes in what Ana wrote
  // while Cleo had the post open.
  await expect(button(cleo, "3 Comment").last()).toBeVisible();
  // A press is lost while the list still rolls.
  const choose = (what: string) =>
    expect(async () => {
      // toPass runs the whole block again when a step fails. The menu may still be open from the
      // last round, so "more" is pressed only if the wanted button isn't there.
      const wanted = button(dialog(ana), what);
      if (!(await wanted.isVisible())) await press(answer(ana), "more");
      await wanted.click({ timeout: 3000 });
    }).toPass();
  await choose("EDIT");
  await field(ana).fill("At the front door");
  // Leaving with BACK keeps the unfinished edit, as the next EDIT shows; CLOSE further down drops
  // it, and the field then holds the sent text again.
  await press(ana, "BACK");
  await ana.getByRole("button", { name: /Cleo commented/ }).click();
  await choose("EDIT");
  await expect(field(ana)).toHaveValue("At the front door");
  // It may rise with the keyboard only now, away from a press.
  await button(ana, "CLOSE").first().dispatchEvent("click");
  await choose("EDIT");
  await expect(field(ana)).toHaveValue("At the back door");
  await choose("DELETE");
  await expect(answer(ana)).toBeHidden();
  await press(cleo, "BACK");
  await cleo.getByRole("button", { name: /Ana mentioned you in a post/ }).click();
  await expect(answer(cleo)).toBeHidden();
});
