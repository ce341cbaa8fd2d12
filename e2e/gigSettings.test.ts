/*
 * Gives up one of a worker's roles through the settings screen, once refused and once with the
 * answer lost, and then reads the sandbox to see what is left. A role that appears only in the
 * app's answers must not be given up along with it.
 */
import { button, dialog, expect, press, test } from "./test";

test("an approved worker gives up a role, and keeps the tools of the others", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await page.getByRole("link", { name: "More" }).click();
  await page.getByText("Edit Account Info").click();
  await press(page, "EDIT: GIG SETTINGS");
  const bartender = page.getByRole("checkbox", { name: "Bartender" });
  await bartender.click();
  // Meanwhile the staff approve one more.
  await page.route(/me\/roles$/, async (route) => {
    // The sandbox itself never holds role 120; it is added to the answer on its way to the app.
    const response = await route.fetch();
    await route.fulfill({ response, json: [...(await response.json()), { role: 120 }] });
  });
  await expect(page.getByRole("checkbox", { name: "Wine Key" })).toBeHidden();

  await sandbox.break({ method: "DELETE", path: "me/roles/200", status: 500, message: "Busy." });
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Give up Bartender?");
  await press(dialog(page), "CONFIRM");
  await expect(dialog(page)).toContainText("Busy.");
  await press(dialog(page), "OK");
  // After the refusal the box keeps the worker's choice, so SAVE can be pressed again.
  await expect(bartender).not.toBeChecked();

  // The answer gets lost, but the role is gone.
  await sandbox.break({ method: "DELETE", path: "me/roles/200", delay: 500, drop: true });
  await press(page, "SAVE");
  await button(dialog(page), "CONFIRM").dblclick();
  await expect(page).toHaveTitle("EditAccountInfo");
  await expect(page.getByText("Line Cook, Bartender")).toBeHidden();
  const { workers } = await sandbox.ask("");
  const [ana] = workers.filter(({ firstName }: { firstName: string }) => firstName === "Ana");
  expect(ana.userRoles).toEqual([{ role: 110 }]);
  expect(ana.equipment).toEqual([{ equipment: 10 }, { equipment: 20 }]);
  // One request was refused and one lost its answer. A third would mean that the double click had
  // sent its own.
  expect(await sandbox.requestsTo("me/roles/200")).toHaveLength(2);
  expect(await sandbox.requestsTo("me/roles/120")).toHaveLength(0);
});
