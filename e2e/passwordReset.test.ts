import type { Page } from "@playwright/test";
import type { Message } from "../sandbox/world/messages";
import { expect, home, openLogin, press, storedTexts, test } from "./test";

const login = (page: Page) => page.getByRole("heading", { name: "SIGN IN" });

async function askForReset(page: Page, email: string) {
  await openLogin(page, email);
  await page.getByRole("link", { name: "Forgot" }).click();
  await press(page, "RESET MY PASSWORD");
}

async function setPassword(page: Page, password: string, again = password) {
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
    const seen: string[] = [];
    page.on("console", (message) => seen.push(message.text()));
    page.on("framenavigated", (frame) => seen.push(frame.url()));
    await sandbox.open(page, app);
    await askForReset(page, email);
    await press(page, "Resend code");
    await expect(page.getByText("Code sent!")).toBeVisible();
    const texts: Message[] = await sandbox.ask("/messages");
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

    seen.push(await storedTexts(page));
    seen.push(JSON.stringify(await sandbox.ask("/reports")));
    expect(seen.join()).toContain("savePassword");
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
    if (app === "business") await press(page, "Send to my email");
    await expect(page.getByRole("dialog")).toContainText(email);
    await press(page, "OK");
    await expect(login(page)).toBeVisible();

    const [message]: Message[] = (await sandbox.ask("/messages")).slice(-1);
    const url = message?.link?.url ?? "";
    const params = { "+clicked_branch_link": true, "~referring_link": url };
    await sandbox.happen(app, "branch", { params });
    await setPassword(page, "n3w-secret");
    await press(page, "OK");
    await expect(page.getByPlaceholder("NEW PASSWORD", { exact: true })).toHaveValue("");
    const reports = async () => JSON.stringify(await sandbox.ask("/reports"));
    await expect.poll(reports).toContain("branchLinkParams");
    expect(await reports()).not.toContain(url.split("=")[1]);

    await press(page, "BACK");
    await page.getByPlaceholder("Password").fill("n3w-secret");
    await press(page, "SIGN IN");
    await expect(login(page)).toBeHidden();
  });
}
