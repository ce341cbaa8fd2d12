/*
 * Draws buttons that fill the address books and that make or withdraw requests to connect. Workers
 * and business users share one list, since both are addressed by email.
 */
import { ask, button, row, section, tell } from "../dom.js";

/**
 * Index 0 gives "Contact 1" with (415) 555-1000, and the last of 250 gets 555-1249. A count of 0
 * gives an empty list.
 */
const contacts = (count) =>
  Array.from({ length: count }, (_, index) => ({
    id: `many-${index}`,
    givenName: `Contact ${index + 1}`,
    familyName: "Smith",
    phones: [{ label: "mobile", number: `(415) 555-${1000 + index}` }],
    emails: [],
  }));

/** Other members ask to connect or change their minds, and the address books fill. */
export async function network() {
  const { workers, orgUsers } = await ask("");
  const person = ({ firstName, email }) =>
    row(
      firstName,
      email,
      button("Somebody asks to connect", () => tell("ask-to-connect", { email })),
      button("The latest request is withdrawn", () => tell("withdraw-request", { email })),
    );
  return [
    section(
      "Address book",
      row(
        "Both phones",
        "until the next start",
        ...[0, 4, 250].map((count) =>
          button(`${count} numbers`, () => tell("contacts", contacts(count))),
        ),
      ),
    ),
    section("Requests to connect", ...[...workers, ...orgUsers].map(person)),
  ];
}
