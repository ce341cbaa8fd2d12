/*
 * Checks what a place form sends, when it is complete, whether a stored copy matches what was
 * sent, and how a stored place becomes a form again. Most of it builds on the one complete
 * business below.
 */
import { bodyOf, emptyPlace, isComplete, isStoredAs, placeFormOf } from "./placeForm";

const business = {
  ...emptyPlace,
  name: "Harbor Grill",
  category: "Catering",
  address: "77 Grand Ave",
  city: "Oakland",
  state: "CA",
  zipCode: "94612",
  phone: "(510) 555-0702",
};

test("a business is sent with its whole address and its kind", () => {
  expect(bodyOf(business)).toMatchObject({
    address: "77 Grand Ave, Oakland, CA 94612",
    addressLines: { line_1: "77 Grand Ave" },
    phone: "+15105550702",
    catering: true,
    commissary: false,
  });
  expect(bodyOf({ ...business, category: "Restaurant" })).toMatchObject({
    catering: false,
    commissary: false,
  });
});

test.each([{ zipCode: "9461" }, { state: "C" }, { phone: "(510) 555" }, { category: "" }])(
  "it can't be sent with %j",
  (change) => {
    // The unchanged business has to pass first, so that the false below can only come from the one
    // change.
    expect(isComplete(business)).toBe(true);
    expect(isComplete({ ...business, ...change })).toBe(false);
  },
);

test("a place counts as stored with all that was sent, also with what no form had before", () => {
  const sent = { ...bodyOf(business), instructions: "" };
  // Stands for an answer in which the empty instructions came back as null and the false
  // commissary flag is gone.
  const { placeId: _place, ...stored } = { ...sent, instructions: null, commissary: undefined };
  expect(isStoredAs(stored, sent)).toBe(true);
  const parking = { parking: "Behind the house" };
  // Parking has a value, so it must be held; only empty values may be missing.
  expect(isStoredAs(stored, { ...sent, ...parking })).toBe(false);
  expect(isStoredAs({ ...stored, ...parking }, { ...sent, ...parking })).toBe(true);
});

test("a stored place gets back its zeros, and an empty ZIP code stays empty", () => {
  expect(placeFormOf({ zipCode: "7010" }, "Restaurant").zipCode).toBe("07010");
  expect(placeFormOf({ zipCode: "" }, "Restaurant").zipCode).toBe("");
});
