/*
 * Lists the emails of everyone who can sign in, grouped by the story that brings them in.
 * `describePeople` builds one world without stories and one for each story in `reasons`, then
 * takes the common people away from each. A story without a reason gets no group of its own.
 */
import { createWorld, type Story } from "./createWorld";

/** What each story's people are there for. */
const reasons: Partial<Record<Story, string>> = {
  account: "a colleague of Dana's, and an owner without a location",
  activation: "just approved, before their first gig",
  applications: "applied and waiting",
  booking: "one restaurant in New York",
  calendar: "the contact of some shifts",
  chats: "in a conversation with Ana, or in many others",
  crowd: "a stranger, and a colleague of Ana's",
  filters: "ready for every gig",
  hiring: "no city named yet",
  members: "profiles from full to empty",
  onboarding: "stopped somewhere in the sign-up",
  payments: "nothing earned yet, and a lot",
};

/**
 * Drops as many people from the front as are already known: with 5 known out of 7, the last 2
 * remain. This relies on each world adding the common people first.
 */
const emailsOf = (people: { email: string }[], known: { email: string }[] = []) =>
  people.slice(known.length).map(({ email }) => email);

/** Everybody who can sign in, by app, in groups that say who they are. */
export function describePeople() {
  const common = createWorld([]);
  const groups = Object.entries(reasons).map(([story, reason]) => {
    // Each story gets a fresh world, so the people of one never show up in the group of another.
    const world = createWorld([story as Story]);
    return {
      reason,
      workers: emailsOf(world.workers, common.workers),
      orgUsers: emailsOf(world.orgUsers, common.orgUsers),
    };
  });
  const { workers, orgUsers } = common;
  const everything = "with everything: begin here";
  return [
    { reason: everything, workers: emailsOf(workers), orgUsers: emailsOf(orgUsers) },
    ...groups,
  ];
}
