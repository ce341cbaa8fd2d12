/*
 * Follows a forgotten password from the sign-in screen to a new one: by a texted code, by an
 * emailed link, and with answers that get lost. `askForReset` and `setPassword` are the two ends
 * of each journey. In between, the tests take the code or the link from the sandbox's `/messages`,
 * as the person would from their phone or mailbox.
 */
import type { Page } from "@playwright/test";
import type { Message } from "../sandbox/world/records/servers";
import { expect, home, openLogin, press, signOut, storedTexts, test } from "./test";

test.use({ stories: ["onboarding"] });

const login = (page: Page) => page.getByRole("heading", { name: "SIGN IN" });

async function askForReset(page: Page, email: string) {
  await openLogin(page, email);
  await page.getByRole("link", { name: "Forgot" }).click();
  await press(page, "RESET MY PASSWORD");
}

async function setPassword(page: Page, password: string, again = password) {
  // Without `exact` this would match the confirmation field too, whose placeholder contains the
  // same words.
  await page.getByPlaceholder("NEW PASSWORD", { exact: true }).fill(password);
  await page.getByPlaceholder("CONFIRM NEW PASSWORD").fill(again);
  await press(page, "CHANGE PASSWORD");
}

for (const [app, email] of [
  ["worker", "ana@example.com"],
  ["business", "dana@example.com"],
] as const) {
  test(`a texted code resets the password and signs in to the ${app} app, and no secret gets anywhere else`, async ({
    page,
    sandbox,
  }) => {
    // Listening starts before the app opens, so that its first addresses and console lines are
    // searched as well.
    const seen: string[] = [];
    page.on("console", (message) => seen.push(message.text()));
    page.on("framenavigated", (frame) => seen.push(frame.url()));
    await sandbox.open(page, app);
    await askForReset(page, email);
    await press(page, "Resend code");
    // Another code would make this one worthless.
    await page.getByText("Code sent!").click();
    const texts: Message[] = await sandbox.ask("/messages");
    // The request sent the first text and "Resend code" the second. The resend made the first code
    // worthless, so it serves as the wrong one.
    const [old = "", code = ""] = texts.map(({ text }) => text.slice(0, 6));

    await page.getByPlaceholder("YOUR CODE").fill(old);
    await press(page, "NEXT");
    await expect(page.getByRole("dialog")).toContainText("Invalid code");
    await press(page, "OK");
    await expect(page.getByPlaceholder("YOUR CODE")).toHaveValue(old);
    await page.getByPlaceholder("YOUR CODE").fill(code);
    await press(page, "NEXT");

    await setPassword(page, "n3w-secret", "n3w-secrte");
    await expect(page.getByRole("dialog")).toContainText("don't match");
    await press(page, "OK");
    await setPassword(page, "n3w-secret");
    await press(page, "OK");
    await expect(home(page)).toBeVisible();

    const reports = async () => JSON.stringify(await sandbox.ask("/reports"));
    // Reports come in with a delay. Searching before the one about the password has arrived would
    // prove nothing.
    await expect.poll(reports).toContain("savePassword");
    seen.push(await storedTexts(page), await reports());
    // The word boundaries keep the code from being found by chance inside a longer number.
    expect(seen.join()).not.toMatch(new RegExp(`n3w-secret|\\b${code}\\b`));
  });
}

for (const [who, app, email] of [
  ["somebody without a phone gets it", "worker", "finn@example.com"],
  ["others can choose it", "business", "dana@example.com"],
] as const) {
  test(`an emailed link resets the password: ${who}`, async ({ page, sandbox }) => {
    await sandbox.open(page, app);
    await askForReset(page, email);
    // Finn has no phone, so the email goes out at once. Dana has to ask for it instead of a text.
    if (app === "business") await press(page, "Send to my email");
    await expect(page.getByRole("dialog")).toContainText(email);
    await press(page, "OK");
    await expect(login(page)).toBeVisible();

    const [message]: Message[] = (await sandbox.ask("/messages")).slice(-1);
    const url = message?.link?.url ?? "";
    // The app gets the link the way Branch hands it over, as parameters of an event. The page
    // itself never goes to the address.
    const params = { "+clicked_branch_link": true, "~referring_link": url };
    await sandbox.happen(app, "branch", { params });
    await setPassword(page, "n3w-secret");
    await press(page, "OK");
    await expect(page.getByPlaceholder("NEW PASSWORD", { exact: true })).toHaveValue("");
    const reports = async () => JSON.stringify(await sandbox.ask("/reports"));
    await expect.poll(reports).toContain("branchLinkParams");
    // The part after the first `=` is what must stay out of the reports, even out of the one about
    // this link.
    expect(await reports()).not.toContain(url.split("=")[1]);

    // Unlike the code, the link signs nobody in, so the new password has to prove itself at the
    // sign-in.
    await press(page, "BACK");
    await page.getByPlaceholder("Password").fill("n3w-secret");
    await press(page, "SIGN IN");
    await expect(login(page)).toBeHidden();
  });
}

test("a reset whose answers get lost tells nobody that it failed", async ({ page, sandbox }) => {
  const messages = async (): Promise<Message[]> => sandbox.ask("/messages");
  // Reads the newest message each time, so after a resend it enters the new code.
  async function enterCode() {
    const text = (await messages()).at(-1)?.text ?? "";
    await page.getByPlaceholder("YOUR CODE").fill(text.slice(0, 6));
    await press(page, "NEXT");
  }
  await sandbox.open(page, "worker");
  await askForReset(page, "ana@example.com");
  await expect(page.getByPlaceholder("YOUR CODE")).toBeVisible();
  // The servers take the code but their answer is lost. The second NEXT then sends a code that is
  // used up, and the person has to ask for another.
  await sandbox.break({ method: "POST", path: "reset/token", drop: true });
  await enterCode();
  await press(page, "OK");
  await press(page, "NEXT");
  await expect(page.getByRole("dialog")).toContainText("ask for a new one");
  await press(page, "OK");
  await press(page, "Resend code");
  await expect(page.getByText("Code sent!")).toBeVisible();
  await enterCode();
  await sandbox.break({ method: "PUT", path: "me/password", drop: true });
  await setPassword(page, "n3w-secret");
  await expect(page.getByRole("dialog")).toContainText("Password updated!");
  await press(page, "OK");
  await expect(home(page)).toBeVisible();
  await signOut(page);

  // The link of an email doesn't say whose password it is.
  await askForReset(page, "finn@example.com");
  await press(page, "OK");
  const url = (await messages()).at(-1)?.link?.url ?? "";
  await sandbox.happen("worker", "url", { url });
  await sandbox.break({ method: "PUT", path: "me/password", drop: true });
  await setPassword(page, "n3w-secret");
  // The first answer was lost and the link is now spent, so the second try is refused. The app
  // can't know the outcome and must say just that.
  await press(page, "OK");
  await press(page, "CHANGE PASSWORD");
  await expect(page.getByRole("dialog")).toContainText("may have been changed");
  await press(page, "OK");
  await expect(login(page)).toBeVisible();
});
