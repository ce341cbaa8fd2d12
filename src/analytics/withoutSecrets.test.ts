/*
 * Checks that withoutSecrets drops whole entries, by name or by value, and keeps the rest.
 */
import { withoutSecrets } from "./withoutSecrets";

test("reports about links leave out the keys to accounts, and nothing else", () => {
  const campaign = {
    "~campaign": "spring",
    cost: 3,
    "~referring_link": "https://x.io/book?role=1",
  };
  // Two are caught by name and two by a query inside the value; cost stays, since the c must be
  // followed by an equals sign.
  const keys = {
    token: "t",
    c: "abc",
    deep: "x://impersonate?token=t",
    other: "x://reset?a=1&c=abc",
  };
  expect(withoutSecrets({ ...campaign, ...keys })).toEqual(campaign);
});
