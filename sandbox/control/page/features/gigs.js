/*
 * Draws the accepted gigs with buttons that shift their time or send a reminder, and the open gigs
 * that Cleo can take. Both lists are read afresh for each draw, and the times are computed by the
 * server from the offsets sent.
 */
import { ask, button, row, section, tell } from "../dom.js";

/**
 * Offsets are in minutes from now: two days are 2880, and a negative one lies in the past, so
 * "Over" asks for an end 40 minutes ago.
 */
const moves = [
  ["In 2 d", { startsIn: 2 * 24 * 60 }],
  ["In 8 min", { startsIn: 8 }],
  ["Late", { startsIn: -5 }],
  ["Over", { endsIn: -40 }],
];

const write = (time) =>
  new Date(time).toLocaleString([], { weekday: "short", hour: "numeric", minute: "2-digit" });

/** The day of a gig comes when it is wanted, and somebody else can be faster. */
export async function gigs() {
  const gig = ({ id, title, holder, startsAt, endsAt, clockedInAt, remindedAt, codes }) => {
    // Parts that do not apply are falsy here and get filtered out before the join, so no stray
    // commas appear.
    const remark = [
      `${holder}, ${write(startsAt)} to ${write(endsAt)}`,
      clockedInAt && "started",
      codes && `codes ${codes.shiftStartCode} and ${codes.shiftEndCode}`,
    ];
    const remind = async () => {
      // The reminder is recorded first; the push to the phone goes out only once that request is
      // answered.
      await tell("remind", { gigId: id });
      const event = { text: `Please confirm: ${title}`, data: { shiftId: String(id) } };
      await tell("device", { app: "worker", name: "push", event });
    };
    return row(
      title,
      remark.filter(Boolean).join(", "),
      ...moves.map(([name, to]) => button(name, () => tell("move-gig", { gigId: id, ...to }))),
      button("Remind", remind, Boolean(remindedAt)),
    );
  };
  const openGig = ({ id, title, startsAt }) => {
    const take = () => tell("take-gig", { email: "cleo@example.com", gigId: id });
    return row(title, write(startsAt), button("Let Cleo take it", take));
  };
  const [held, open] = await Promise.all([ask("/gig-days"), ask("/open-gigs")]);
  return [section("Accepted gigs", ...held.map(gig)), section("Open gigs", ...open.map(openGig))];
}
