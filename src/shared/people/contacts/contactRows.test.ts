/*
 * Follows three contacts through `contactRows`, `uploadRecord` and `findContacts`, and checks that
 * only one with both a name and numbers gives rows.
 */
import { contactRows, findContacts, uploadRecord } from "./contactRows";

const gus = {
  id: "7",
  givenName: "Gus",
  familyName: "Hart",
  phones: [{ label: "mobile", number: "(415) 555-0161" }, { number: "0162" }],
  emails: [{ label: "home", address: "Gus@example.com" }],
};

test("each phone number of somebody with a name is a row and a record of its own", () => {
  const nobody = { id: "8", givenName: "", phones: gus.phones, emails: [] };
  const mailOnly = { id: "9", givenName: "Nora", phones: [], emails: gus.emails };
  const rows = contactRows([nobody, gus, mailOnly]);
  expect(rows.map(({ recordID }) => recordID)).toEqual(["7(415) 555-0161", "70162"]);
  // `toEqual` ignores undefined properties, so `meta` passes as empty although both of its keys
  // are set.
  expect(rows.map(uploadRecord)[0]).toEqual({
    firstName: "Gus",
    lastName: "Hart",
    meta: {},
    data: [
      { type: "phone", category: "mobile", value: "(415) 555-0161" },
      { type: "email", category: "home", value: "Gus@example.com" },
    ],
  });
  // "s h" spans the space in "Gus Hart", and both of his numbers match.
  expect(findContacts(rows, "s h")).toHaveLength(2);
});
