/*
 * Runs the chat functions on small made-up messages and shifts, without a chat service. Messages
 * come from `messageAt` and mostly pass through `withNewestPage` or `summarize` first, so the
 * tests also cover the order and the texts those produce. All times are offsets from `noon`.
 */
import type { ChatMessage } from "#/platform/chat/types";
import type { Shift } from "../records/shift";
import { DAY, HOUR } from "../time/instant";
import { getReceiverId, listConversations, shouldShowUnreadDot, summarize } from "./channels";
import { addDateTimeStamp, formatChatAbuseReportData, withNewestPage } from "./messages";
import { countShared, getReceiverGigs, getReceiverShifts } from "./sharedShifts";

/**
 * Month 11 is December. The expected texts read this 17:00 UTC as 12:00pm, so they hold only where
 * the phone's clock is five hours behind UTC.
 */
const noon = Date.UTC(2023, 11, 7, 17);
const messageAt = (index: number, time: number, author = "2"): ChatMessage => ({
  sid: `M${index}`,
  index,
  body: `Message ${index}`,
  author,
  timestamp: new Date(time),
});

// In the last case the channel names nobody but the user, which gives an empty id.
test.each([
  ["12:34", "12", "34"],
  ["12:34", "34", "12"],
  ["12", "12", ""],
])("in the channel %s the partner of %s is %s", (friendlyName, myId, partner) => {
  expect(getReceiverId({ friendlyName }, myId)).toBe(partner);
});

test("each day stands above its first message", () => {
  const times = [-DAY, -DAY + HOUR, 0, HOUR, 2 * HOUR].map((time) => noon + time);
  const messages = times.map((time, index) => messageAt(index, time));
  const { rows } = withNewestPage(undefined, { messages, hasOlder: false });
  // A row with a day shows it in place of its time, so the 12:00pm that opens both days is not in
  // the list.
  expect(
    addDateTimeStamp(rows).map(({ day, row }) => day ?? row.formattedTimestampInMinutes),
  ).toEqual(["Wed, Dec 06", "1:00pm", "Thu, Dec 07", "1:00pm", "2:00pm"]);
});

// Ten messages for each page, counting the first: three older pages would allow 40, but only 25
// exist.
test.each([
  [0, 10],
  [1, 20],
  [3, 25],
])("after %i older pages a report carries %i messages", (pages, count) => {
  // All share one time, so the index alone decides that "Message 24" leads the report.
  const messages = Array.from({ length: 25 }, (_, index) => messageAt(index, noon));
  const { rows } = withNewestPage(undefined, { messages, hasOlder: false });
  const users = { 2: { firstName: "Grace", lastName: "Lin" } };
  const report = formatChatAbuseReportData(rows, "CH1", "2", users, pages);
  expect(report.messages).toHaveLength(count);
  expect(report.messages[0]).toEqual({
    value: "Message 24",
    datetimeString: "Thu, Dec 07 - 12:00pm",
    senderName: "Grace Lin",
  });
});

test("the latest conversation comes first, and only what others wrote is new", () => {
  const channel = (sid: string, newest?: ChatMessage, lastRead = 1) => ({
    [sid]: summarize({ sid, friendlyName: "1:2" }, newest, lastRead, "1"),
  });
  // "old" is read up to its newest message. "mine" has one beyond `lastRead`, but the user wrote
  // it, so neither lights the dot.
  const channels = {
    ...channel("empty"),
    ...channel("old", messageAt(1, noon - DAY)),
    ...channel("mine", messageAt(1, noon, "1"), 0),
  };
  expect(listConversations(channels).map(({ channelSid }) => channelSid)).toEqual(["mine", "old"]);
  expect(shouldShowUnreadDot(channels)).toBe(false);
  expect(shouldShowUnreadDot({ ...channels, ...channel("new", messageAt(1, noon), -1) })).toBe(
    true,
  );
});

test("shifts that lie ahead count before past ones, and canceled ones never", () => {
  const shift = (hours: number, status: Shift["status"], more: Partial<Shift> = {}) =>
    ({
      startsAt: new Date(noon + hours * HOUR).toISOString(),
      organizationId: 7,
      acceptedShiftOfferUserId: 2,
      status,
      ...more,
    }) as Shift;
  // Without an `organizationId` the business is found through the `organization` record.
  const elsewhere = { organizationId: undefined, organization: { id: 7, name: "Lume" } };
  const past = [shift(-50, "PROCESSED"), shift(-30, "IN REVIEW", elsewhere)];
  const all = [
    ...past,
    shift(5, "FILLED"),
    shift(9, "CANCELED"),
    shift(9, "FILLED", { organizationId: 8, acceptedShiftOfferUserId: 3 }),
  ];
  const now = new Date(noon);
  const partner = { organization: { id: 7 } };
  // Both ways of choosing leave only the filled shift five hours ahead: the other two later ones
  // are canceled or belong to another business and Pro.
  for (const shared of [getReceiverGigs(all, partner), getReceiverShifts(all, "2")]) {
    expect(countShared(shared, now)).toEqual({ isAhead: true, count: 1 });
  }
  expect(countShared(getReceiverGigs(past, partner), now)).toEqual({ isAhead: false, count: 2 });
  expect(getReceiverGigs(all, undefined)).toEqual([]);
});
