/*
 * Draws the accepted gigs from `/gig-days`, with buttons that move a gig in time or remind its
 * holder. Each press posts a command, and the next draw reads the new times.
 */
import { ask, button, row, section, tell } from "./dom.js";

/**
 * Offsets in minutes from now: 8 is soon, -5 means that the start has passed five minutes ago.
 */
const moves = [
  ["In 2 d", { startsIn: 2 * 24 * 60 }],
  ["In 8 min", { startsIn: 8 }],
  ["Late", { startsIn: -5 }],
  ["Over", { endsIn: -40 }],
];

const write = (time) =>
  new Date(time).toLocaleString([], { weekday: "short", hour: "numeric", minute: "2-digit" });

/** The gigs that somebody holds: their day comes when it is wanted. */
export async function gigs() {
  const gig = ({ id, title, holder, startsAt, endsAt, clockedInAt, remindedAt, codes }) => {
    const remark = [
      `${holder}, ${write(startsAt)} to ${write(endsAt)}`,
      clockedInAt && "started",
      codes && `codes ${codes.shiftStartCode} and ${codes.shiftEndCode}`,
    ];
    const remind = async () => {
      // Recording comes before the push, so the phone is told only after the server has answered.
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
  return [section("Accepted gigs", ...(await ask("/gig-days")).map(gig))];
}
