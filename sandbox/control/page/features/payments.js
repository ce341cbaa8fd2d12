import { ask, button, row, section, tell } from "../dom.js";

/** What Pros have earned is on its way until somebody pays it. */
export async function payments() {
  const owed = ({ firstName, email, amount }) =>
    row(
      firstName,
      `$${(amount / 100).toFixed(2)} on its way`,
      button("Pay", () => tell("pay", { email })),
    );
  return [section("Pending pay", ...(await ask("/pending-pay")).map(owed))];
}
