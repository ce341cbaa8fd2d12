/*
 * Checks what `KelvoAnalytics` tells the services by replacing `tell` with one that records each
 * message in `told`. The methods return nothing to wait for, so the tests call them, let `settle`
 * pass and then look messages up by name with `find`. The module keeps its user from one test to
 * the next; only the record and the storage are emptied.
 */
import { storage } from "#/platform/storage/storage";
import { setImpersonationDetails } from "#/state/session";
import { KelvoAnalytics } from "./KelvoAnalytics";

const told: [message: string, data: Record<string, unknown>][] = [];
jest.mock("#/platform/services/tell", () => ({
  tell: (...message: (typeof told)[number]) => void told.push(message),
}));

const settle = () => new Promise((done) => setTimeout(done, 20));
const find = (message: string) => told.filter(([name]) => name === message).map(([, data]) => data);

beforeEach(async () => {
  // Emptied in place, because the mocked `tell` pushes to this very array.
  told.length = 0;
  await storage.clear();
});

test("a device becomes a person once, and is nobody again after a reset", async () => {
  KelvoAnalytics.identify({ id: 7 });
  await settle();
  KelvoAnalytics.identify({ id: 7 });
  await settle();
  expect(find("segment alias")).toEqual([{ previousId: expect.any(String), userId: "7" }]);
  KelvoAnalytics.track("signOut");
  KelvoAnalytics.reset();
  KelvoAnalytics.screen("calendarScene");
  await settle();
  expect(find("segment track")[0]).toMatchObject({ event: "signOut", userId: "7" });
  expect(find("segment screen")[0]).not.toHaveProperty("userId");
  // Index 1, since the sign-out was Amplitude's first event and the screen its second.
  expect(find("amplitude track")[1]).toMatchObject({
    event: "viewed calendarScene",
    properties: { anonymousId: expect.any(String) },
  });
});

test("reports leave out tokens, the worker record and who references are, and name the staff member", async () => {
  await setImpersonationDetails({ userId: 7, impersonatorUserId: 99 });
  const reference = {
    id: 3,
    name: "Dana Lee",
    phone: "+14155550123",
    surveyResponse: "Always late",
  };
  KelvoAnalytics.identify({
    id: 7,
    token: "secret",
    worker: { ivSSNLast4: "digits" },
    userReferences: [{ ...reference, isGood: true }],
  });
  KelvoAnalytics.track("signOut");
  await settle();
  // Searches the messages to all services, so a harmless value that contains "late" would fail it
  // too.
  expect(JSON.stringify(told)).not.toMatch(/secret|digits|Dana|\+1415|late/);
  expect(find("segment identify")[0]).toMatchObject({
    cleanedTraits: { userReferences: [{ id: 3, isGood: true }] },
  });
  expect(find("segment track")[0]).toMatchObject({ userId: "7", impersonatorId: 99 });
});
