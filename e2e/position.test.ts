import { expect, lastPosition, test } from "./test";

test.use({ stories: ["gigs"] });

test("around a gig the servers learn where the worker is, as long as the worker allows it", async ({
  page,
  sandbox,
}) => {
  // The start doesn't learn of her gigs.
  await sandbox.break({ method: "GET", path: "me/shifts", status: 500 });
  await sandbox.openAs(page, "ana@example.com");
  await sandbox.leaveAndReturn("worker");
  const uploads = async () => (await sandbox.requestsTo("api/users/101/locations")).length;
  // The first position may come before the gigs are known.
  let lat = 37.7;
  const moveUntil = async (count: number) => {
    await expect
      .poll(async () => {
        lat += 0.001;
        await sandbox.tell("move", { lat, lng: -122.4 });
        return uploads();
      })
      .toBeGreaterThanOrEqual(count);
  };
  await moveUntil(2);

  await sandbox.tell("allow", { permission: "location", isAllowed: false });
  await expect.poll(() => lastPosition(page)).toBeNull();
  const before = await uploads();
  await sandbox.tell("move", { lat: 37.8, lng: -122.5 });
  await sandbox.tell("allow", { permission: "location", isAllowed: true });
  // Later uploads keep 30 seconds from the last one, but the phone is followed again.
  await expect.poll(() => lastPosition(page)).toContain("37.8");
  expect(await uploads()).toBe(before);
});
