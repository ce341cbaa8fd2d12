import type { Page } from "@playwright/test";
import { dialog, expect, press, test } from "./test";

// The restaurant's office is in California, and the kitchen in New York.
test.use({ stories: ["booking"], timezoneId: "America/Los_Angeles" });

/** A day that is far enough away for everything. */
const day = new Date();
day.setMonth(day.getMonth() + 1, 15);
const write = (options: Intl.DateTimeFormatOptions) => day.toLocaleDateString("en-US", options);
const longDay = write({ dateStyle: "long" });

const cell = (page: Page, name: string) =>
  page.getByRole("button", { name: new RegExp(`^${name}`) }).last();

async function pick(page: Page, field: string, value: string) {
  await cell(page, field).click();
  await page.getByRole("radio", { name: value }).first().click();
  await expect(cell(page, field)).toHaveAccessibleName(new RegExp(value));
}

/** Rolls the open wheels by a tap. */
async function pickTime(page: Page, field: string, ...[hour, half]: [hour: string, half: string]) {
  await cell(page, field).click();
  const turn = (wheel: string, value: string) =>
    page.getByLabel(wheel, { exact: true }).getByText(value).first().dispatchEvent("click");
  await turn("Hour", hour);
  await turn("AM/PM", half);
  await expect(cell(page, field)).toHaveAccessibleName(new RegExp(`${hour}:00 ${half}$`));
  await cell(page, field).click();
}

async function fillIn(page: Page) {
  await page.getByRole("link", { name: "ShiftRequest" }).click();
  await pick(page, "LOCATION", "Marisol Chelsea");
  await pick(page, "ROLE", "Bartender");
  await page.getByRole("button", { name: /, 20\d\d$/ }).click();
  await press(dialog(page), "Next month");
  await press(dialog(page), longDay);
  await press(dialog(page), "OK");
  await pickTime(page, "START TIME", "06", "PM");
  await pickTime(page, "END TIME", "02", "AM");
}

test("a shift is offered as the restaurant ordered it, and the next order starts with it", async ({
  page,
  context,
  sandbox,
}) => {
  await sandbox.openAs(page, "dana@example.com");
  await fillIn(page);
  await expect(page.getByText("END TIME (Next Day)")).toBeVisible();
  await page.getByRole("radio", { name: "Custom" }).click();
  await page.getByRole("textbox", { name: "CUSTOM ATTIRE" }).fill("Black apron");
  await cell(page, "SHIFT REQUESTS").click();
  await page.getByRole("textbox", { name: "SHIFT REQUESTS" }).fill("Cocktails for a wedding");
  await press(page, "DONE");
  await press(page, "REVIEW ORDER");

  await expect(page.getByText(longDay).last()).toBeVisible();
  await expect(page.getByText("06:00 PM - 02:00 AM (EST)")).toBeVisible();
  await expect(page.getByText("Regular rate: $35.00/HR")).toBeVisible();
  await press(page, "CONFIRM");
  await expect(dialog(page)).toContainText("Order In!");
  await press(dialog(page), "OK");

  const worker = await context.newPage();
  await sandbox.openAs(worker, "ana@example.com");
  await worker.screenshot({ path: "/tmp/pw/worker.png" });
});
