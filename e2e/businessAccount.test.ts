/*
 * Drives the business app's account pages in a browser against a sandbox server. Both tests enter
 * through openProfile and then mix presses in the page with faults, intercepted requests and
 * writes from outside. The order of statements matters: a fault or route has to stand before the
 * press that sends the request. The first test follows invitations and assigned locations as far
 * as the contact list of an order; the second follows edits of a profile, a job and a business
 * while answers get lost or the record changes elsewhere.
 */
import type { Page, Route } from "@playwright/test";
import { pick } from "./orderForm";
import { button, dialog, expect, press, type Sandbox, test } from "./test";

test.use({ stories: ["account"] });

/**
 * A string name matches as a case-insensitive substring, and acting on several matches fails, so
 * the name must single out one textbox.
 */
const field = (page: Page, name: string) => page.getByRole("textbox", { name });

async function openProfile(page: Page, sandbox: Sandbox, email: string) {
  await sandbox.openAs(page, email);
  // Without exact, ME would also match a longer tab name that contains those two letters.
  await page.getByRole("tab", { name: "ME", exact: true }).click();
}

test("an invited teammate can be met at exactly the locations that were chosen", async ({
  page,
  sandbox,
}) => {
  // A new business waits until Kelvo lets it book.
  await page.route(/\/api\/me\?/, async (route) => {
    // The sandbox's real answer is passed on with one flag turned, so the rest of the account
    // stays as stored. The route stays in force until unrouteAll.
    const response = await route.fetch();
    const body = (await response.text()).replace('"optInShifts":true', '"optInShifts":false');
    await route.fulfill({ response, body });
  });
  await openProfile(page, sandbox, "dana@example.com");
  await page.getByRole("tab", { name: "BUSINESS" }).click();
  await press(page, "Teammates");
  // Opens and fills the form but doesn't save it, so the caller can choose locations before
  // pressing SAVE.
  const fillTeammate = async (firstName: string, phone: string) => {
    await press(page, "ADD NEW TEAMMATE");
    await expect(field(page, "FIRST NAME")).toBeFocused();
    const answers = {
      "FIRST NAME": firstName,
      "LAST NAME": "Lam",
      EMAIL: `${firstName}@example.com`,
      "CELL PHONE": phone,
      TITLE: "Host",
    };
    // The keys double as the fields' accessible names and are filled in the order written.
    for (const [name, text] of Object.entries(answers)) await field(page, name).fill(text);
  };
  // His invitation takes its time.
  const sent: Route[] = [];
  // Each caught invitation hangs until the test continues it. The array therefore serves both to
  // release them one by one and to count them.
  await page.route(/users\/invite/, (route) => void sent.push(route));
  await fillTeammate("Olaf", "4155550187");
  await press(page, "SAVE");
  await press(page, "BACK");
  await fillTeammate("Ivy", "4155550188");
  // The list may lack some of them then, and says so.
  await sandbox.break({ method: "GET", path: "organizations/301/locations", status: 500 });
  await press(page, "ASSIGNED LOCATIONS");
  await press(page, "TRY AGAIN");
  for (const name of ["Marisol Chelsea", "Marisol Hoboken"]) {
    await page.getByText(name).click();
  }
  // The second press meets the SAVE of the form beneath, which sends nothing yet.
  await button(page, "SAVE").dblclick({ delay: 50 });
  await expect(page.getByText("Marisol Hoboken")).toBeVisible();
  // This press asks for the second invitation while the first is still held back.
  await press(page, "SAVE");
  await sent[0]?.continue();
  await press(dialog(page), "OK");
  // One request per teammate: had the double press sent the form as well, the count would
  // overshoot.
  await expect.poll(() => sent.length).toBe(2);
  // The first invitation's dialog must be gone before the second is released, or its text could be
  // taken for the second's news.
  await expect(dialog(page)).toBeHidden();
  // The sandbox takes the invitation but its answer is lost, and the app still has to report
  // success.
  await sandbox.break({ method: "POST", path: "organizations/301/users/invite", drop: true });
  await sent[1]?.continue();
  await expect(dialog(page)).toContainText("Invited Teammate!");
  // However the news is closed, the form must not be there to be sent again.
  await page.keyboard.press("Escape");
  await expect(page.getByText("Ivy Lam")).toBeVisible();

  // What is chosen while the rest is on its way would look as if it were stored.
  await page.getByText("Ivy Lam").click();
  await page.getByRole("tab", { name: "ACCOUNT" }).click();
  await press(page, "ASSIGNED LOCATIONS");
  await page.getByText("Marisol Hoboken").last().click();
  // The delay keeps the removal on its way for 1.5 seconds, the time in which the two checks below
  // must find the list locked.
  await sandbox.break({ method: "DELETE", path: "*", delay: 1500 });
  await press(page, "SAVE");
  await expect(page.getByRole("checkbox", { name: /^Marisol Mission/ })).toBeDisabled();
  await expect(button(page, "SAVE")).toBeHidden();
  await press(page, "BACK");

  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "SHIFTS" }).click();
  await expect(button(page, "Book a shift")).toBeHidden();
  // The patched flag has to go before the app returns and reads the account again; otherwise the
  // booking button would stay hidden.
  await page.unrouteAll();
  await sandbox.leaveAndReturn("business");
  await press(page, "Book a shift");
  const isOffered = async (location: string) => {
    await pick(page, "LOCATION", location);
    await page.getByRole("button", { name: /^ON-SITE CONTACT/ }).click();
    await expect(page.getByRole("radio", { name: /Dana Reyes/ })).toBeVisible();
    // isVisible answers at once without waiting. The contact expected above proves that the list
    // has loaded, so false here means absent and not merely late.
    const isThere = await page.getByRole("radio", { name: /Ivy Lam/ }).isVisible();
    await page.keyboard.press("Escape");
    return isThere;
  };
  // The first location was ticked and left alone, while the second was never ticked.
  expect(await isOffered("Marisol Chelsea")).toBe(true);
  expect(await isOffered("Marisol Mission")).toBe(false);
});

test("a title, a workplace and the business stay as they were typed, and as they were saved", async ({
  page,
  sandbox,
}) => {
  await openProfile(page, sandbox, "nell@example.com");
  // Writes past the open page, whose session cookies page.request shares, so the app isn't told of
  // the change.
  const changeElsewhere = (data: object) =>
    page.request.put(`${sandbox.origin}/api/me`, {
      headers: { "X-Kelvo-Client": "book-app" },
      data,
    });
  await press(page, "EDIT");
  await field(page, "TITLE").fill("Baker");
  // The open form still holds the old first name. Saving the title must not write it back, as the
  // check for the new name shows.
  await changeElsewhere({ firstName: "Nelly" });
  await sandbox.break({ method: "POST", path: "*", drop: true });
  await press(page, "SAVE CHANGES");
  await expect(page.getByText("Baker at Hollis Bakery")).toBeVisible();
  await expect(page.getByText("Nelly Hollis")).toBeVisible();

  await sandbox.happen("business", "url", { url: "kelvo://settings" });
  await field(page, "CELL PHONE").fill("4155550299");
  await changeElsewhere({ email: "nelly@example.com" });
  await press(page, "SAVE");
  await press(dialog(page), "OK");

  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await press(page, "ADD A JOB");
  await field(page, "RESTAURANT NAME").fill("Harbor");
  await page.getByRole("button", { name: "Harbor Grill" }).click();
  await press(page, "YOUR TITLE");
  await page.getByRole("radio", { name: "Server" }).click();
  await press(page, "FROM");
  await press(dialog(page), "OK");
  // The refused attempt must leave the form filled, since the next attempt sends the same entries
  // without typing them again.
  await sandbox.break({ method: "POST", path: "me/work_history", status: 400, message: "Busy." });
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Busy.");
  await press(dialog(page), "OK");
  await expect(field(page, "RESTAURANT NAME")).toHaveValue("Harbor Grill");
  // A lost answer and a double press meet here, yet the record may gain just one job.
  await sandbox.break({ method: "POST", path: "me/work_history", drop: true });
  await button(page, "SAVE").dblclick();
  await expect(page.getByText("Server")).toBeVisible();
  const { orgUsers } = await sandbox.ask("");
  // Finding the record by the changed email also proves that saving the phone number didn't
  // restore the old one.
  const nell = orgUsers.find(({ email }: { email: string }) => email === "nelly@example.com");
  expect(nell.workHistory).toHaveLength(1);
  expect(nell.phone).toBe("+14155550299");

  await page.getByText("EDIT", { exact: true }).last().click();
  await press(page, "DELETE");
  await press(page, "DELETE");
  await expect(page.getByText("Harbor Grill")).toBeHidden();

  // A colleague corrects the email while the form is open. What was saved shows, though nobody can read it again.
  await page.getByRole("tab", { name: "BUSINESS" }).click();
  await press(page, "Business Info");
  await field(page, "BUSINESS NAME").fill("Hollis & Sons");
  let isSaved = false;
  // Set up after the form was opened, so the colleague's email can reach the app only through a
  // later reading.
  await page.route(/\/api\/me\?/, async (route) => {
    if (isSaved) return route.fulfill({ status: 500 });
    const response = await route.fetch();
    const body = (await response.text()).replace("hello@hollis", "office@hollis");
    await route.fulfill({ response, body });
  });
  await page.route(/\/organizations\/\d+$/, (route) => {
    // From here on readings fail, so the name checked at the end must come from what was saved.
    isSaved = true;
    // Nobody typed this email into the form: it gets into the request only if the app reads the
    // business again before saving.
    expect(route.request().postData()).toContain("office@hollis");
    return route.continue();
  });
  await press(page, "SAVE CHANGES");
  await press(dialog(page), "OK");
  await press(page, "Business Info");
  await expect(field(page, "BUSINESS NAME")).toHaveValue("Hollis & Sons");
});
