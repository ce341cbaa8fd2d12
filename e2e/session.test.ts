import type { Page } from "@playwright/test";
import { expect, test } from "./test";

async function signIn(page: Page, email: string, password = "password") {
  await page.getByPlaceholder("Email").fill(email);
  await page.getByPlaceholder("Password").fill(password);
  await page.getByRole("button", { name: "SIGN IN" }).click();
}

test("both apps side by side: each signs in, survives a reload and signs out alone", async ({
  context,
  sandbox,
}) => {
  const worker = await context.newPage();
  const business = await context.newPage();
  await sandbox.open(worker, "worker");
  await sandbox.open(business, "business");
  await signIn(worker, "ana@example.com");
  await signIn(business, "dana@example.com");
  await expect(worker.getByText("FeedScene")).toBeVisible();
  await expect(business.getByText("CalendarScene")).toBeVisible();

  await worker.reload();
  await business.reload();
  await expect(worker.getByText("FeedScene")).toBeVisible();
  await expect(business.getByText("CalendarScene")).toBeVisible();

  await worker.getByText("ME", { exact: true }).click();
  await worker.getByRole("link", { name: "More" }).click();
  await worker.getByRole("button", { name: "Sign Out" }).click();
  await expect(worker.getByPlaceholder("Email")).toBeVisible();
  await worker.reload();
  await expect(worker.getByPlaceholder("Email")).toBeVisible();

  await business.reload();
  await expect(business.getByText("CalendarScene")).toBeVisible();
});
