/*
 * Checks what the app reports about its users, by reading back the list that the sandbox gives out
 * at /reports. One test walks through a few screens and looks for their names and for the absence
 * of private text; the other compares the reports before and after a reload. Reports may arrive
 * some time after the action, hence the polling.
 */
import type { Report } from "../sandbox/world/records/servers";
import { expect, test } from "./test";

test.use({ stories: ["network"] });

test("a short walk is reported screen by screen, without private words and tokens", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "dana@example.com");
  await page.getByRole("tab", { name: "ME" }).click();
  const { notices } = await sandbox.ask("/outside/business");
  const { data } = notices.find(({ name }: { name: string }) => name === "Message");
  await sandbox.happen("business", "tap", { data });
  await expect(page).toHaveTitle("ChatChannel");
  await page.keyboard.press("Escape");
  await page.getByRole("tab", { name: "MORE" }).click();
  await page.getByRole("button", { name: "Sign Out" }).click();

  const reports = (): Promise<Report[]> => sandbox.ask("/reports");
  // flatMap filters and maps at once: a report to another service gives an empty list and
  // vanishes, the others give their name or, without one, their event.
  const toldTo = async (service: string) =>
    (await reports()).flatMap(({ message, data }) =>
      message.startsWith(service) ? [data.name ?? data.event] : [],
    );
  const screens = ["calendarScene", "meScene", "moreScene"];
  await expect
    .poll(() => toldTo("segment"))
    .toEqual(expect.arrayContaining([...screens, "openAppFromPn", "signOut"]));
  expect(await toldTo("braze")).toEqual(
    expect.arrayContaining(screens.map((name) => `viewed ${name}`)),
  );

  const everything = JSON.stringify(await reports());
  const session = (await sandbox.requests()).find((request) => request.session)?.session;
  // The conversation's id shows that the message did reach the reports, so the missing body below
  // means that it was left out.
  expect(everything).toContain(data.conversation_sid);
  expect(everything).not.toContain(data.twi_body);
  expect(everything).not.toContain(session ?? "");
});

for (const [email, userId] of [
  ["ana@example.com", "101"],
  ["dana@example.com", "201"],
] as const) {
  test(`whoever starts signed in is no new device: ${email}`, async ({ page, sandbox }) => {
    const identified = async () =>
      (await sandbox.ask("/reports")).filter(({ message }: Report) =>
        /amplitude identify|segment alias/.test(message),
      );
    await sandbox.openAs(page, email);
    await expect.poll(async () => (await identified()).at(-1)?.data.userId).toBe(userId);
    const before = (await identified()).length;
    await page.reload();
    await expect.poll(async () => (await identified()).length).toBeGreaterThan(before);
    // Only what came after the reload counts: with two entries before, the check starts at the
    // third. A segment alias among them would break the exact match.
    expect((await identified()).slice(before)).toEqual([
      expect.objectContaining({
        message: "amplitude identify",
        data: expect.objectContaining({ userId }),
      }),
    ]);
  });
}
