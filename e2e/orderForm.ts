import type { Page } from "@playwright/test";
import { button, dialog, expect, press } from "./test";

/** How a restaurant fills in the form for a shift. */

/** In the next month all days can be booked. */
export const day = new Date();
day.setMonth(day.getMonth() + 1, 15);
export const longDay = day.toLocaleDateString("en-US", { dateStyle: "long" });

/** A row of the form on top. */
export const field = (page: Page, name: string) =>
  page.getByRole("button", { name: new RegExp(`^${name}`) }).last();

export async function pick(page: Page, name: string, value: string) {
  await field(page, name).click();
  await page.getByRole("radio", { name: value }).first().click();
  await expect(field(page, name)).toHaveAccessibleName(new RegExp(value));
}

export async function pickDay(page: Page) {
  await page.getByRole("button", { name: /^\w+ \d+, 20\d\d$/ }).click();
  // The place may be in another month than this machine.
  await expect(async () => {
    const wanted = button(dialog(page), longDay);
    if (!(await wanted.isVisible())) await press(dialog(page), "Next month");
    await wanted.click({ timeout: 3000 });
  }).toPass();
  await press(dialog(page), "OK");
}

export async function pickTime(page: Page, name: string, hour: string, half: "AM" | "PM") {
  await field(page, name).click();
  for (const [wheel, value] of Object.entries({ Hour: hour, "AM/PM": half })) {
    await page.getByLabel(wheel, { exact: true }).getByText(value).first().dispatchEvent("click");
  }
  await expect(field(page, name)).toHaveAccessibleName(new RegExp(`${hour}:00 ${half}$`));
  await field(page, name).click();
}
