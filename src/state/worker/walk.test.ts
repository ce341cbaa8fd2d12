/*
 * Walks a real store through the worker's requests, answered by a sandbox server. Server, store
 * and sign-in are set up once and shared, so the tests must run in their order: the last one takes
 * a gig from the list that the first one has fetched. Requests that must succeed go through `ask`,
 * which throws when one is refused. Where a refusal is expected, or is to be collected, the tests
 * dispatch the action themselves and look at the result.
 */
import { startSandbox } from "../../../sandbox/inUnitTests";
import { createWorld, type Story } from "../../../sandbox/seeds/createWorld";
import { type ApiAction, isSuccess } from "../api/call";
import { PhoneVerificationActions } from "../phoneVerification";
import { signOut } from "../signOut";
import { createAppStore } from "../store";
import { WorkerActions } from "./actions";

const stories: Story[] = ["gigs", "hiring", "profile"];
let stop: () => void;
/**
 * Created once for all tests, so what one test leaves in the state is there for the next.
 */
const { dispatch, getState } = createAppStore();

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  stop = await startSandbox(stories);
  await dispatch(WorkerActions.login("ana@example.com", "password"));
});
afterAll(async () => {
  // Comes before `stop`, while there is still a server to answer it.
  await dispatch(signOut());
  stop();
});

const now = () => new Date().toISOString();

async function ask<Response>(action: ApiAction<Response, unknown>): Promise<Response> {
  const result = await dispatch(action);
  // Names the action and its error, so that a failing walk tells at which step it stopped.
  if (!isSuccess(result)) throw new Error(`${result.type}: ${result.error}`);
  return result.response;
}

test("a gig goes from the offers through the day into the earnings", async () => {
  // Taken before the offers arrive. Reducers make a new state and leave this one as it was, so the
  // checks below can ask whether the gig was unknown at the start.
  const { gigs, entities } = getState();
  await ask(WorkerActions.findOffers({ limit: 40, roles: "110,200" }));
  // Without offers this is 0, and accepting it fails the test a few steps later.
  const [offerId = 0] = getState().offers.ids;
  const shiftId = getState().entities.offers[offerId]?.shiftId ?? 0;
  expect(gigs.ids).not.toContain(shiftId);
  expect(entities.gigs[shiftId]).toBeUndefined();

  await ask(WorkerActions.acceptOffer(offerId));
  await ask(WorkerActions.findGigs());
  expect(getState().gigs.ids).toContain(shiftId);
  // The same offer a second time is refused with 403, which `ask` would turn into an exception.
  expect(await dispatch(WorkerActions.acceptOffer(offerId))).toMatchObject({ errorCode: 403 });

  const clocking = { occurredAt: now(), latlong: null };
  // A wrong code is refused with 400 and must not stand in the way of the clock-in after it.
  const wrong = WorkerActions.validateStartCode(shiftId, { occurredAt: now(), code: "0" });
  expect(await dispatch(wrong)).toMatchObject({ errorCode: 400 });
  await ask(WorkerActions.clockIn(shiftId, clocking));
  const endsAt = getState().entities.gigs[shiftId]?.endsAt ?? "";
  // Ends the gig at its planned end and not now, so the recorded work has the planned length even
  // though the test takes only moments.
  await ask(WorkerActions.clockOut(shiftId, { ...clocking, occurredAt: endsAt }));
  await ask(WorkerActions.postReview(shiftId, { recommends: true, comments: "" }));
  // The start must be the very text that was sent in `clocking`, not a time of the server's own.
  expect(getState().entities.gigs[shiftId]).toMatchObject({
    status: "IN REVIEW",
    clockedInAt: clocking.occurredAt,
  });
  await ask(WorkerActions.getMePaymentRecordsPending());
  expect(Object.values(getState().paymentRecordsPending)).toContainEqual(
    expect.objectContaining({ shiftId }),
  );
});

test("what the servers have accepted of one's own record shows before it is read again", async () => {
  // Reads the state anew at each call. The tools are the keys of their records, so only which ones
  // there are is compared.
  const own = () => {
    const { me, entities } = getState();
    const { isPublic, userSkills, userRoles, workHistoryActive } =
      entities.user?.[me.id ?? 0] ?? {};
    const tools = Object.keys(entities.workerEquipments);
    return { isPublic, userSkills, userRoles, workHistoryActive, tools };
  };
  const job = { name: "Nopa", position: 1, startedAt: now(), endedAt: null };
  await ask(WorkerActions.getMe());
  await ask(WorkerActions.updateMeVisibility({ isPublic: false }));
  await ask(WorkerActions.setSkills([1, "FLAMBÉ", "SAUCES"]));
  await ask(WorkerActions.deleteSkills(["SAUCES"]));
  // The server gives the job its id, which the update and the deletion below need.
  const { id } = await ask(WorkerActions.saveWorkHistory(job));
  await ask(WorkerActions.updateWorkHistory(id, { name: "Nopalito" }));
  await ask(WorkerActions.getWorkerEquipments());
  await ask(WorkerActions.deleteWorkerApprovedRole(200));
  await ask(WorkerActions.deleteWorkerEquipment(10));
  await ask(WorkerActions.addWorkerEquipment(50));
  // What the reducers made of the answers to the changes alone. After that the profile and the
  // tools are read again, and the server's own record must look exactly the same. A reducer that
  // forgets a change, or applies it differently from the server, fails here.
  const shown = own();
  await ask(WorkerActions.getMe());
  await ask(WorkerActions.getWorkerEquipments());
  expect(own()).toEqual(shown);
  await ask(WorkerActions.deleteWorkHistory(id));
  // A deleted job stays in the list and is only marked as inactive.
  expect(own().workHistoryActive).toContainEqual(expect.objectContaining({ id, active: false }));
});

test("every other request has its answer", async () => {
  const [gigId = 0] = getState().gigs.ids;
  const page = { limit: 10 };
  const place = { locationId: 401, organizationId: 301 };
  const job = { name: "Nopa", position: 1, startedAt: now(), endedAt: null };
  const saved = await ask(WorkerActions.saveWorkHistory(job));
  const card = { type: 100, routingNumber: "1", accountNumber: "000123456789" } as const;
  const method = await ask(WorkerActions.createPaymentMethod(card));
  // Builds the sandbox's world once more, just to learn an id from it. This relies on the same
  // stories giving the same ids.
  const [position] = createWorld(stories).hiring.positions;
  const slotId = position?.availableInterviews?.[0]?.id ?? 0;
  const interview = await ask(WorkerActions.acceptMeInterview(slotId));

  // Sent one after the other, and the order matters: role 120 and tool 50 are added before they
  // are deleted, the saved job is updated before it goes, and the interview is confirmed, started
  // and ended before it is cancelled.
  const requests: ApiAction<unknown, unknown>[] = [
    WorkerActions.getMe(),
    WorkerActions.updateMe({ headline: "Cook" }),
    WorkerActions.saveLanguagePreference("es"),
    WorkerActions.updateMeVisibility({ isPublic: true }),
    WorkerActions.getUserProfile(101, { includesWorkHistory: true }),
    WorkerActions.getTermsOfService(),
    WorkerActions.acceptTermsOfService(),
    WorkerActions.acceptMemberTermsOfService(),
    WorkerActions.createWorker({ phone: "+14155550101" }),
    WorkerActions.activationSignDocumentsUrl("123456789"),
    WorkerActions.getMeArchiveReason(),
    WorkerActions.reReviewApplication(),
    PhoneVerificationActions.addPhoneForVerification("+14155550101"),
    WorkerActions.getWorkerApprovedRoles(),
    WorkerActions.getWorkerDesiredRoles(),
    WorkerActions.addWorkerDesiredRole(120),
    WorkerActions.deleteWorkerDesiredRole(120),
    WorkerActions.getWorkerEquipments(),
    WorkerActions.addWorkerEquipment(50),
    WorkerActions.deleteWorkerEquipment(50),
    WorkerActions.getRolesEquipment(),
    WorkerActions.getApprovedRolesEquipment(),
    WorkerActions.getWorkHistory(),
    WorkerActions.updateWorkHistory(saved.id, { endedAt: now() }),
    WorkerActions.deleteWorkHistory(saved.id),
    WorkerActions.createReference({ name: "Kim", phone: "+1" } as never),
    WorkerActions.getReference(),
    WorkerActions.findPaymentMethods(),
    WorkerActions.getPaymentMethod(method.result as number),
    WorkerActions.setDefaultPaymentMethod(method.result as number),
    WorkerActions.getDefaultPaymentMethod(),
    WorkerActions.getBalanceHistory(),
    WorkerActions.getWorkSummary(),
    WorkerActions.findMyWorkplaces(),
    WorkerActions.findFavoriteList(),
    WorkerActions.postRestaurantFavorites(place.locationId, place.organizationId, true),
    WorkerActions.findAllGigs(),
    WorkerActions.getGig(gigId),
    WorkerActions.getShiftDetail(gigId),
    WorkerActions.getShiftMemo(gigId),
    WorkerActions.getMeGigContacts(gigId),
    WorkerActions.getWorkerCancellationCount(),
    WorkerActions.addToWaitlist(gigId),
    WorkerActions.removeFromWaitlist(gigId),
    WorkerActions.confirm(gigId),
    WorkerActions.getMeSuggestedGigs(110, 401),
    WorkerActions.getMePositions({ ...page, distance: 25, longitude: -122.4, latitude: 37.7 }),
    WorkerActions.getMePositionDetail(position?.id ?? 0),
    WorkerActions.getMeInterviews(page),
    WorkerActions.getMeInterviewsPastUpdated(10),
    WorkerActions.getMeInterviewDetail(interview.id),
    WorkerActions.confirmInterview(interview.id),
    WorkerActions.clockInInterview(interview.id, { occurredAt: now() }),
    WorkerActions.clockOutInterview(interview.id, { occurredAt: now() }),
    WorkerActions.cancelMeInterview(interview.id),
  ];
  // Collects the refusals instead of stopping at the first, so one run names every request that
  // fails.
  const refused: string[] = [];
  for (const action of requests) {
    const result = await dispatch(action);
    if (!isSuccess(result)) refused.push(`${result.type}: ${result.error}`);
  }
  expect(refused).toEqual([]);
  // The account number above ends in 6789, and these four digits are what the state shows of it.
  expect(getState().entities.methods[method.result]).toMatchObject({ last4: "6789" });
});
