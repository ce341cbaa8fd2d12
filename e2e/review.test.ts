/*
 * Takes one worker through the review of a gig, with failures on the way, and then counts the
 * requests that the sandbox has received. The gig is looked up in a world built here from the same
 * stories as the sandbox's, so one constant serves both.
 */
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import { expect, test } from "./test";

const stories: Story[] = ["gigs"];
test.use({ stories });
/**
 * User 101 is the worker who signs in below, so the gig is one that she took.
 */
const worked = createWorld(stories).shifts.find(
  ({ status, acceptedShiftOfferUserId }) =>
    status === "IN REVIEW" && acceptedShiftOfferUserId === 101,
);
const rating = `me/shifts/${worked?.id}/rating`;

test("a worker reviews a gig once, keeps the place as a favourite and invites a colleague", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.openGig(worked?.id ?? 0);
  await page.getByRole("button", { name: "COMPLETE REVIEW" }).click();
  await page.getByRole("radio", { name: "YES" }).click();
  await page.getByRole("button", { name: "NEXT" }).click();
  await page.getByRole("button", { name: "Write a review" }).click();
  await page.getByRole("textbox", { name: "REVIEW" }).fill(" Kind people, good food. ");
  await page.getByRole("button", { name: "DONE" }).click();
  // News of this gig opens above the review.
  await sandbox.openGig(worked?.id ?? 0);
  await expect(page).toHaveTitle("GigDetail");
  await page.keyboard.press("Escape");
  await expect(page.getByText("Kind people, good food.")).toBeVisible();
  await page.getByRole("checkbox", { name: "ADD TO MY FAVORITES" }).click();

  // The review arrives, although its answer gets lost. The favourite doesn't: only that one is sent again.
  await sandbox.break({ method: "POST", path: rating, drop: true });
  await sandbox.break({ method: "POST", path: "me/relationships/favorites", status: 500 });
  const next = page.getByRole("button", { name: /^(NEXT|SUBMIT)$/ });
  // The first press sends both and ends in a dialog; the second has only the favourite left to
  // send.
  await next.click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await next.click();

  await page.getByRole("checkbox").first().click();
  await page.getByRole("button", { name: "CONNECT" }).click();
  await expect(page.getByText("THANKS FOR RATING!")).toBeVisible();

  // Narrowed to POST, so that reading the same paths doesn't add to the counts. The rating counts
  // once in spite of its lost answer, the favourite twice: once refused and once accepted.
  const sent = (await sandbox.requests()).filter(({ method }) => method === "POST");
  const count = (path: string) => sent.filter((request) => request.path === path).length;
  expect(count(rating)).toBe(1);
  expect(count("me/relationships/favorites")).toBe(2);
  expect(count("me/connection_requests")).toBe(1);
});
