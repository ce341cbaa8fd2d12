/*
 * Plays through member profiles in a browser, with one person's changes checked from another
 * person's page. The long test is a single story: skills, job, photo and reference saved by the
 * worker are what the business later looks for, so its steps can't be reordered. Failures are
 * armed just before the press that should meet them, and the same press is then repeated to show
 * that nothing entered was lost. Reloads near the end separate what was stored from what the page
 * merely remembered.
 */
import type { Page } from "@playwright/test";
import { button, choosePhoto, dialog, expect, fillJob, fillReference, press, test } from "./test";

test.use({ stories: ["members"] });

/**
 * Names match by substring and without regard to case unless exact is set, and HOME contains ME as
 * well.
 */
const openProfile = (page: Page) => page.getByRole("tab", { name: "ME", exact: true }).click();

/**
 * Leaves the page on the person's profile, ready for CONNECT or ACCEPT. The name can stand in
 * several places, and a click on a locator with several matches fails, hence last().
 */
async function find(page: Page, name: string) {
  await openProfile(page);
  await press(page, "SEARCH NAME OR BUSINESS");
  await page.getByPlaceholder("FIRST & LAST NAME").fill(name);
  await press(page, "SEARCH");
  await page.getByText(name).last().click();
}

test("a worker fills an empty profile, a business sees all but the reference, and the two connect and part", async ({
  page: worker,
  context,
  sandbox,
}) => {
  test.slow();
  await sandbox.openAs(worker, "nils@example.com");
  await openProfile(worker);

  await worker.getByRole("link", { name: "More" }).click();
  await press(worker, "Edit Account Info");
  await press(worker, "SELECT A PROFILE PHOTO");
  // These bytes are no image, so a dialog has to be closed before the second attempt, which uses
  // the helper's own photo.
  await choosePhoto(worker, "Photo Library", Buffer.from("no picture"));
  await press(dialog(worker), "OK");
  await press(worker, "SELECT A PROFILE PHOTO");
  await choosePhoto(worker, "Photo Library");
  const photoOf = (page: Page) => page.locator('img[src*="/storage/"]');
  await press(worker, "BACK");
  await press(worker, "BACK");
  await expect(photoOf(worker).first()).toBeVisible();

  await press(worker, "ADD SKILL");
  const search = worker.getByPlaceholder("E.G. GRILL, PREP,");
  await search.fill("gri");
  await press(worker, "Grill");
  // Commas separate skills: this one entry has to end up as both FLAMBÉ and SAUCES in the loop
  // below.
  await search.fill("flambé, sauces,");
  await worker.getByRole("button", { name: /^Add "FLAMBÉ/ }).click();
  await sandbox.break({ method: "POST", path: "me/skills", status: 500, message: "Busy." });
  await press(worker, "SAVE CHANGES");
  await expect(dialog(worker)).toContainText("Busy.");
  await press(dialog(worker), "OK");
  // Nothing is chosen again before this press, so the three skills must have outlived the refused
  // save.
  await press(worker, "SAVE CHANGES");
  await expect(button(worker, "SAVE CHANGES")).toBeHidden();
  for (const skill of ["GRILL", "FLAMBÉ", "SAUCES"]) {
    await expect(worker.getByText(skill, { exact: true })).toBeVisible();
  }

  await press(worker, "ADD NEW EXPERIENCE");
  await fillJob(worker, "BUSINESS NAME");
  await press(worker, "SAVE");

  // It is hidden, although nobody hears of it.
  await sandbox.break({ method: "PUT", path: "me/visibility", drop: true });
  await press(worker, "VISIBILITY");
  await worker.getByRole("radio", { name: "KELVO MEMBERS ONLY" }).click();
  await press(worker, "DONE");
  // The answer to the change was dropped, yet no error may stay open: the dialog has to close as
  // after a normal save.
  await expect(dialog(worker)).toBeHidden();

  await press(worker, "ADD References Harbor Grill");
  // Whoever keeps the address book to themselves finds people in it all the same.
  await press(dialog(worker), "NO, THANKS");
  await press(worker, "Select References from your contacts");
  await worker.getByRole("radio", { name: "Nora Vance" }).click();
  await press(worker, "DONE");
  await expect(worker.getByPlaceholder("REFERENCE NAME")).toHaveValue("Nora Vance");
  await fillReference(worker);
  // The text to them needs a phone.
  await press(dialog(worker), "OK");
  // Changes the first reference in the list and nothing but its name. The dialogs that follow are
  // left to the caller, since a refused removal and a successful edit show different ones.
  async function editReference(name: string) {
    await press(worker, "VIEW References Harbor Grill");
    await button(worker, "EDIT REFERENCE").first().click();
    await worker.getByPlaceholder("REFERENCE NAME").fill(name);
    await press(worker, "SUBMIT");
  }
  // The old one stays beside the new one, until the next edit takes the place of both.
  const refuse = { status: 400, json: { statusCode: 400, message: "Busy." } };
  // Refuses one request that names a reference by its number; times: 1 lets the later ones
  // through. The pattern asks for a digit, so a request to the bare path isn't caught.
  await worker.route(/me\/reference\/\d/, (route) => route.fulfill(refuse), { times: 1 });
  await editReference("Ida Storm");
  await expect(dialog(worker)).toContainText("the old reference is still there. Busy.");
  await press(dialog(worker), "OK");
  await press(worker, "BACK");
  // Given an array, toHaveText checks count and order: two references, the old one first.
  await expect(worker.getByText(/^Ida/)).toHaveText(["Ida Strand", "Ida Storm"]);
  await press(worker, "BACK TO PROFILE");
  // The first round replaces both Ida Strand and Ida Storm with Ida Strom, the second turns that
  // one back into Ida Strand. One reference is left, which the later "1 REFERENCE" relies on.
  for (const name of ["Ida Strom", "Ida Strand"]) {
    await editReference(name);
    await press(dialog(worker), "Continue");
    await press(dialog(worker), "OK");
  }
  await press(worker, "VIEW References Harbor Grill");
  await expect(worker.getByText(/^Ida/)).toHaveText("Ida Strand");
  // Nora Vance was picked from the address book, but after NO, THANKS none of it may have been
  // sent.
  expect(await sandbox.requestsTo("me/contacts")).toEqual([]);
  await press(worker, "BACK TO PROFILE");

  const business = await context.newPage();
  await sandbox.openAs(business, "dana@example.com");
  await find(business, "Nils Berg");
  await expect(business.getByText("FLAMBÉ")).toBeVisible();
  await expect(business.getByText("Harbor Grill")).toBeVisible();
  await expect(photoOf(business).last()).toBeVisible();
  // A check for something hidden passes at once on a page that is still empty, so it has to follow
  // the checks that wait for the profile.
  await expect(business.getByText(/references/i)).toBeHidden();
  await press(business, "CONNECT");
  await expect(button(business, "INVITATION SENT")).toBeVisible();

  await find(worker, "Dana Reyes");
  // It is done, although nobody hears of it.
  await sandbox.break({ method: "POST", path: "*", drop: true });
  await press(worker, "ACCEPT");
  await expect(button(worker, "CONNECTED")).toBeVisible();

  // Dana's page still says INVITATION SENT from before; coming back to the app has to bring the
  // new state without a reload.
  await sandbox.leaveAndReturn("business");
  await press(business, "CONNECTED");
  await sandbox.break({ method: "DELETE", path: "*", status: 500, message: "Busy." });
  await press(business, "YES");
  await expect(dialog(business)).toContainText("Busy.");
  await press(dialog(business), "CLOSE");
  // The question is still open beneath the closed error, so YES can be pressed again straight
  // away.
  await press(business, "YES");
  await expect(button(business, "CONNECT")).toBeVisible();

  await worker.reload();
  await openProfile(worker);
  await expect(worker.getByText("GET CONNECTED")).toBeVisible();
  await expect(photoOf(worker).first()).toBeVisible();
  for (const text of ["GRILL", "Harbor Grill", "1 REFERENCE"]) {
    await expect(worker.getByText(text, { exact: true })).toBeVisible();
  }
});

test("roles that were pulled into another order stay there", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "rosa@example.com");
  await openProfile(page);
  const roles = () => page.getByText(/^(Prep Cook|Line Cook|Event Server|Busser)$/);
  await press(page, "ORDER");
  const handle = page.getByRole("slider", { name: "Prep Cook" });
  await handle.hover();
  await page.mouse.down();
  // Measured while the handle is held, so any shift caused by picking it up is included. The
  // target is 60 pixels below the top of Line Cook, reached in five moves, as a drag needs
  // movement on the way and not just an end point.
  const below = await page.getByRole("slider", { name: "Line Cook" }).boundingBox();
  await page.mouse.move(40, (below?.y ?? 0) + 60, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByRole("slider").nth(1)).toHaveAccessibleName("Prep Cook");

  await page.reload();
  await openProfile(page);
  // Busser is in the pattern but not in this list, so it would break the count if it turned up.
  await expect(roles()).toHaveText(["Line Cook", "Prep Cook", "Event Server"]);
});

test("a profile that can't be loaded offers another try, and the way to the business stays", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "dana@example.com");
  const busy = { method: "GET", path: "users/201/profile", status: 500, message: "Busy." };
  await sandbox.break(busy);
  await openProfile(page);
  await expect(page.getByText("Busy.")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Dana Reyes" })).toBeVisible();
  // This is Dana's own profile, and a failed load must not make her look like somebody to connect
  // with.
  await expect(button(page, "CONNECT")).toBeHidden();
  await page.getByRole("tab", { name: "BUSINESS" }).click();
  await press(page, "Locations");
  await expect(page.getByText("Marisol Mission")).toBeVisible();
  // Whoever comes back finds the profile read again.
  await sandbox.break(busy);
  await press(page, "BACK");
  await page.getByRole("tab", { name: "PROFILE" }).click();
  await press(page, "TRY AGAIN");
  await expect(page.getByText("Osteria Lume")).toBeVisible();
});
