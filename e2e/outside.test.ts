/*
 * Each test opens one page of the worker gallery, chosen by the `page` parameter of the address,
 * so nobody has to sign in. They cover a looked-up address, the date wheels and a framed site.
 */
import { expect, test } from "./test";

test("an address is typed, proposed and filled in, and lies somewhere", async ({
  page,
  sandbox,
}) => {
  await page.goto(`${sandbox.origin}/worker/gallery?page=Address`);
  await page.getByPlaceholder("BUSINESS NAME").fill("osteria");
  await page.getByRole("button", { name: "Osteria Lume" }).click();
  await expect(page.getByPlaceholder("STREET ADDRESS")).toHaveValue("18 Spring St");
  await expect(page.getByPlaceholder("CITY")).toHaveValue("New York, NY, 10012");
  await page.getByRole("button", { name: "WHERE IS IT?" }).click();
  await expect(page.getByText('"lat":40.7216')).toBeVisible();
});

test("a birthday is rolled on the wheels", async ({ page, sandbox }) => {
  await page.goto(`${sandbox.origin}/worker/gallery?page=Dates`);
  await page.getByRole("button", { name: "March 5, 1990" }).click();
  const sheet = page.getByRole("dialog");
  const month = sheet.getByRole("slider", { name: "Month" });
  await month.hover();
  // The wheel turns whatever lies under the mouse, so the hover has to come first. 60 pixels take
  // March two months on, to May.
  await page.mouse.wheel(0, 60);
  await expect(month).toHaveAttribute("aria-valuetext", "May");
  // The day is left alone: March 5, 1990 becomes May 5, 1988.
  await sheet.getByText("1988").click();
  await sheet.getByRole("button", { name: "OK" }).click();
  await expect(page.getByRole("button", { name: "May 5, 1988" })).toBeVisible();
});

test("a policy of another site opens above a dialog, and leads back to it", async ({
  page,
  sandbox,
}) => {
  await page.goto(`${sandbox.origin}/worker/gallery?page=Web`);
  await page.getByRole("button", { name: "Full screen" }).click();
  await page.getByRole("button", { name: "OPEN" }).click();
  const policy = page.frameLocator("iframe").last();
  await expect(policy.getByRole("heading", { name: "Not showing up" })).toBeVisible();
  await page.getByRole("button", { name: "CLOSE" }).click();
  // OPEN belongs to the dialog beneath, so CLOSE must have taken away the policy alone.
  await expect(page.getByRole("button", { name: "OPEN" })).toBeVisible();
});
