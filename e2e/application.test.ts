/*
 * Follows applicants in the worker app while the sandbox plays the staff, who return, approve or
 * withdraw an application, and the references, who answer. The app learns of a change in its
 * regular round of asking, on a return to the foreground or at a reload, so the waits of fifteen
 * seconds stand where the round has to bring it. Blocking the api addresses shows what the phone
 * knows by itself. openStatus brings the first two tests to the status page, and both work on the
 * same applicant.
 */
import type { Page } from "@playwright/test";
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import type { User } from "../src/domain/records/user";
import { button, expect, home, press, type Sandbox, signIn, storedTexts, test } from "./test";

const stories: Story[] = ["activation", "applications"];
test.use({ stories });

// The app asks every ten seconds.
test.slow();

const email = "lola@example.com";
const lola = createWorld(stories).workers.find((one) => one.email === email);
/** As everybody who was a Pro before. */
const signPapers = (sandbox: Sandbox) => sandbox.tell(`signed/${lola?.id}`, {});

async function openStatus(page: Page, sandbox: Sandbox) {
  await sandbox.open(page, "worker");
  await signIn(page, email);
  const name = page.getByRole("heading", { name: "Lola Haddad" });
  await expect(name).toBeVisible();
  // Also at a later start, once the phone has written down who is signed in.
  await expect.poll(() => storedTexts(page)).toContain("registrationPage");
  await page.reload();
  await expect(name).toBeVisible();
}

test("whoever has applied sees what the staff say, and is in the app once approved", async ({
  page,
  sandbox,
}) => {
  await openStatus(page, sandbox);
  // Without a connection the phone shows what it knows, and says what is missing.
  await page.route("**/api/**", (route) => route.abort());
  await page.reload();
  await expect(page.getByRole("heading", { name: "Lola Haddad" })).toBeVisible();
  await expect(page.getByText("APPLICATION IN REVIEW")).toBeVisible();
  await expect(button(page, "TRY AGAIN")).toBeVisible();
  await page.unroute("**/api/**");
  await press(page, "TRY AGAIN");
  await expect(page.getByText("REFERENCE IN REVIEW")).toHaveCount(2);
  await expect(page.getByText("Harbor Grill")).toBeVisible();

  // A reference speaks of this job.
  await press(page, "EDIT Harbor Grill");
  await page.getByPlaceholder("RESTAURANT NAME").fill("Harbor Room");
  await press(page, "SAVE");
  await expect(page.getByText("Harbor Room")).toBeVisible();

  // Fresh, status 230 is only a pause. At 125 days it offers SUBMIT APPLICATION, which the steps
  // below press.
  await sandbox.tell("archive", { email, status: 230, daysAgo: 125 });
  await signPapers(sandbox);
  await expect(page.getByText("APPLICATION RETURNED")).toBeVisible({ timeout: 15_000 });
  const path = "me/re_review_application";
  await sandbox.break({ method: "POST", path, status: 500, message: "Not today." });
  await press(page, "SUBMIT APPLICATION");
  await expect(page.getByRole("dialog")).toContainText("Not today.");
  await press(page, "OK");
  await press(page, "SUBMIT APPLICATION");
  await expect(page.getByText("APPLICATION IN REVIEW")).toBeVisible();
  // The next answer of the servers leads nowhere else.
  await page.waitForResponse(/api\/me\?/);
  // What was waited for is a new read of the user: the question mark in the pattern keeps out the
  // answer to me/re_review_application.
  await expect(page.getByText("APPLICATION IN REVIEW")).toBeVisible();

  await sandbox.tell("approve", { email, approved: true });
  await expect(home(page)).toBeVisible({ timeout: 15_000 });

  // Who has answered meanwhile isn't asked again.
  await sandbox.openAs(page, email);
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  // The job's new name, typed while the application was in review, must have outlived the return
  // and the approval.
  const references = page.getByRole("button", { name: /^view references Harbor Room$/i });
  await expect(references).toBeVisible();
  // Both ids are read before either has answered. The first answers before the page opens and
  // shows as complete there, the second while its form is open, so that only SUBMIT finds out.
  const [open, other] = (await sandbox.ask("/applications")).references;
  await sandbox.tell(`survey/${open.id}`, {});
  await references.click();
  await expect(page.getByText("REFERENCE COMPLETE")).toBeVisible();
  await button(page, "EDIT REFERENCE").last().click();
  await press(page, "YES");
  await sandbox.tell(`survey/${other.id}`, {});
  await press(page, "SUBMIT");
  await expect(page.getByRole("dialog")).toContainText("REFERENCE COMPLETE");
});

test("each answer of the staff has its tag, its notice and what can be done", async ({
  page,
  sandbox,
}) => {
  await sandbox.tell("archive", { email, status: 10 });
  await signPapers(sandbox);
  await openStatus(page, sandbox);
  const notice = page.getByRole("status");
  // The fourth entry is the button that the notice offers, the fifth how many days old the answer
  // is; rows without them expect no button and give no age. Status 230 stands twice: without an
  // age it reads "Application paused", with 125 days "You can apply again".
  for (const [status, tag, text, action, daysAgo] of [
    [10, "APPLICATION RETURNED", "Not enough work history", "ADD A JOB"],
    [20, "APPLICATION RETURNED", "We need more references", "ADD A REFERENCE"],
    [150, "APPLICATION RETURNED", "We're not in your area yet"],
    [180, "APPROVED AND WAITLISTED", "Any moment now, San Francisco!"],
    [190, "APPLICATION RETURNED", "Please update your name"],
    [200, "APPLICATION RETURNED", "Please update your photo"],
    [230, "APPLICATION RETURNED", "Application paused"],
    [230, "APPLICATION RETURNED", "You can apply again", "SUBMIT APPLICATION", 125],
    [240, "APPLICATION RETURNED", "Application declined"],
  ] as const) {
    await sandbox.tell("archive", { email, status, daysAgo });
    // It asks at once then.
    await sandbox.leaveAndReturn("worker");
    await expect(notice).toContainText(text);
    await expect(page.getByText(tag)).toBeVisible();
    // An empty list isn't a skipped check: it passes only if the notice has no button at all.
    await expect(notice.getByRole("button")).toHaveText(action ? [action] : []);
  }
  const { references } = await sandbox.ask("/applications");
  await sandbox.tell(`survey/${references[0].id}`, {});
  await sandbox.leaveAndReturn("worker");
  await expect(page.getByText("REFERENCE COMPLETE")).toHaveCount(2);
  // Without a connection nobody says which answer it was.
  await page.route("**/api/**", (route) => route.abort());
  await page.reload();
  // The heading is awaited first, since a text also counts as hidden on a page that hasn't drawn
  // anything yet.
  await expect(page.getByRole("heading", { name: "Lola Haddad" })).toBeVisible();
  await expect(page.getByText("APPLICATION IN REVIEW")).toBeHidden();
});

test("whoever loses the approval applies again in the gigs tab", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "gia@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await expect(page.getByText("Sign Documents")).toBeVisible();
  await sandbox.tell("approve", { email: "gia@example.com", approved: false });
  await page.getByRole("button", { name: "APPLY NOW" }).click({ timeout: 15_000 });
  await page.getByPlaceholder("MAILING ADDRESS").fill("12 Valencia St");
  await page.getByPlaceholder("CITY").fill("San Francisco");
  await page.getByPlaceholder("STATE").fill("ca");
  await page.getByPlaceholder("ZIP").fill("94103");
  await press(page, "NEXT: CHOOSE YOUR ROLES");

  // Ticked before the test has touched a role, so applying again starts from what was known.
  await expect(page.getByRole("checkbox", { name: "Dishwasher", checked: true })).toBeVisible();
  // Whoever invited them gets the reward.
  const { workers } = await sandbox.ask("");
  expect(workers.find((one: User) => one.email === "gia@example.com").referredByCode).toBe("ANA22");
  await page.getByRole("checkbox", { name: "Bartender" }).click();
  await press(page, "NEXT: WORK EXPERIENCE");
  await press(page, "NEXT: ADD REFERENCES");
  // No reference has been entered here, so the way on stays shut.
  await expect(button(page, "NEXT: ALL DONE")).toBeDisabled();
});
