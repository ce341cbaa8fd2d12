/*
 * Checks three separate helpers: the text that ties a reference to its job, the order of roles,
 * and distances in miles.
 */
import { calculatePoints } from "#/domain/places/distance";
import { generateReference } from "./references";
import { getRoles } from "./roles";

test("a reference is shown with the job that it speaks of", () => {
  const job = { name: "Nopa", position: 3, startedAt: "2012-06-01T04:00:00Z", endedAt: null };
  const reference = { id: 1, name: "Ben", phone: "+12125550100", workHistoryId: 5, createdAt: "x" };
  // In New York this is still 23:59 on February 29, hence "Feb 2024" as the end of a job without
  // `endedAt`.
  const now = new Date("2024-03-01T04:59:00Z");
  const view = generateReference(job, reference, { 3: { id: 3, name: "Chef" } }, now);
  expect(view).toMatchObject({ createdAt: "x", relationship: "Coworker", verificationUrl: "" });
  // The id is the reference's `workHistoryId`, not its own.
  expect(view.role).toEqual({
    id: 5,
    value: "Chef @ Nopa\n (Jun 2012 - Feb 2024)",
    name: "Chef @ Nopa\n (Jun 2012 - Feb 2024)",
  });
});

test("roles stand in the order that the worker gave them", () => {
  const roles = [{ role: 100 }, { role: 200 }, { role: 110 }];
  // 120 and 130 match no given role and add nothing; 200 is missing from the order and goes last.
  expect(getRoles(roles, [110, 120, 130, 100])).toEqual([
    { role: 110 },
    { role: 100 },
    { role: 200 },
  ]);
  expect(getRoles(roles)).toEqual(roles);
});

test("distances are miles on the globe", () => {
  const newYork = { lat: 40.7128, lng: -74.006 };
  // One degree of latitude: 3958.8 × π / 180 is about 69.1.
  expect(calculatePoints(newYork, { lat: 41.7128, lng: -74.006 })).toBe("69.1");
  expect(calculatePoints(newYork, newYork)).toBe("0.0");
  expect(calculatePoints(newYork, null)).toBe(0);
});
