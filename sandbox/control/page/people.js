/*
 * Draws everybody who can sign in, with buttons for their session, terms and, for workers,
 * approval and feed access. The people come from the root answer and the remarks from `/people`;
 * the two are joined by email.
 */
import { ask, button, row, section, signIn, tell } from "./dom.js";

/** Who can sign in, and what happens to them. */
export async function people() {
  const [{ workers, orgUsers }, groups] = await Promise.all([ask(""), ask("/people")]);

  // Takes the app first and gives a function for `map`, so that both lists share one way of
  // drawing.
  const draw = (app) => (person) => {
    const { email, firstName, lastName, worker, isFeedBanned, termsAccepted } = person;
    const acceptTerms = () => tell("accept-terms", { email, accepted: !termsAccepted });
    const buttons = [
      button("Sign in", () => signIn(app, email)),
      button("End session", () => tell("end-session", { email })),
      button("Terms", acceptTerms, termsAccepted),
    ];
    if (app === "worker") {
      const isApproved = Boolean(worker?.approved);
      const approve = () => tell("approve", { email, approved: !isApproved });
      // The button shows access, not the ban: it is pressed while the worker may use the feed.
      const ban = () => tell("ban-from-feed", { email, banned: !isFeedBanned });
      buttons.push(button("Approved", approve, isApproved));
      buttons.push(button("Feed", ban, !isFeedBanned));
    }
    const list = app === "worker" ? "workers" : "orgUsers";
    // The first group that lists the email gives the remark; without one the email stands alone.
    const group = groups.find((one) => one[list].includes(email));
    const remark = group ? `${email}, ${group.reason}` : email;
    return row(`${firstName} ${lastName}`, remark, ...buttons);
  };

  return [
    section("Workers", ...workers.map(draw("worker"))),
    section("Businesses", ...orgUsers.map(draw("business"))),
  ];
}
