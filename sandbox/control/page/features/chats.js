import { ask, button, row, section, tell } from "../dom.js";

/** Others write, the line goes dead, and messages get lost. */
export async function chats() {
  const [{ channels, cutOff, nextFault }, { workers, orgUsers }] = await Promise.all([
    ask("/chats"),
    ask(""),
  ]);

  const fault = (name, kind) => {
    const isOn = nextFault === kind;
    return button(name, () => tell("chats/fault", { fault: isOn ? null : kind }), isOn);
  };
  const phone = ({ firstName, lastName, email }) => {
    const isCutOff = cutOff.includes(email);
    const cut = () => tell("chats/cut-off", { email, isCutOff: !isCutOff });
    return row(`${firstName} ${lastName}`, email, button("Cut off", cut, isCutOff));
  };
  const channel = ({ people, last }) => {
    const write = (from, to) => () => {
      const text = prompt(`${from.name} writes to ${to.name}:`, "Can you come an hour earlier?");
      if (text) tell("chats/write", { fromUserId: from.id, toUserId: to.id, text });
    };
    const [one, other] = people;
    return row(
      `${one.name} and ${other.name}`,
      last ?? "",
      button(`As ${one.name.split(" ")[0]}`, write(one, other)),
      button(`As ${other.name.split(" ")[0]}`, write(other, one)),
    );
  };

  return [
    section(
      "The next message",
      row(
        "That an app sends",
        "",
        fault("Is refused", "refuse"),
        fault("Loses its answer", "lose answer"),
      ),
    ),
    section("Phones", ...[...workers, ...orgUsers].map(phone)),
    section("Write as a partner", ...channels.map(channel)),
  ];
}
