/*
 * Draws the tab from `/chats`: a switch for each phone's line, two faults for the next message,
 * and a row for each chat partner. The buttons only tell the server what to change; the redraw
 * that follows shows the outcome.
 */
import { ask, button, row, section, tell } from "../dom.js";

/** Others write, the line goes dead, and messages get lost. It shows who is signed in. */
export async function chats() {
  const { channels, phones, nextFault } = await ask("/chats");

  const fault = (name, kind) => {
    const isOn = nextFault === kind;
    // Pressing the fault that is on sends null, pressing the other one sends its own kind.
    return button(name, () => tell("chats/fault", { fault: isOn ? null : kind }), isOn);
  };
  const phone = ({ email, isCutOff }) => {
    const cut = () => tell("chats/cut-off", { email, isCutOff: !isCutOff });
    return row(email, "", button("Cut off", cut, isCutOff));
  };
  const partners = ({ id, email }) =>
    channels.flatMap(({ people, last = "" }) => {
      // A phone gets rows only for the channels its user is in.
      if (!people.some((one) => one.id === id)) return [];
      const partner = people.find((one) => one.id !== id);
      const write = () => {
        const text = prompt(`${partner.name} writes:`, "Can you come an hour earlier?");
        // Cancel gives null and an empty line gives an empty text; neither is sent.
        if (text) tell("chats/write", { fromUserId: partner.id, toUserId: id, text });
      };
      return [row(partner.name, `To ${email}: ${last}`, button("Write", write))];
    });

  return [
    section(
      "Phones",
      ...phones.map(phone),
      row(
        "Next message",
        "",
        fault("Is refused", "refuse"),
        fault("Loses its answer", "lose answer"),
      ),
    ),
    section("Partners", ...phones.flatMap(partners)),
  ];
}
