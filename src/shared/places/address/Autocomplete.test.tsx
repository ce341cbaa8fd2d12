/*
 * Tests the address field through its rendered form, with fake timers and a fetch that answers
 * only when told to. Each request lands in a list in the order it was sent, so a test can answer a
 * later one first and check that the stale answer changes nothing. The last tests call the address
 * parsers directly.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Autocomplete } from "./Autocomplete";
import { addressOf, parsePlaceAddress } from "./parsePlaceAddress";

jest.useFakeTimers();

/** Requests that are answered by hand, in any order. */
const requests: { url: string; answer: (body: object, status?: number) => Promise<void> }[] = [];
/**
 * The tests compare its whole list of calls, so calls must not carry over from one test to the
 * next.
 */
const onPick = jest.fn();

beforeEach(async () => {
  // The tests address requests by index from 0, so the list is emptied in place before each one.
  requests.length = 0;
  jest.spyOn(globalThis, "fetch").mockImplementation(
    (url) =>
      new Promise((done) => {
        // Wrapped in act, so that the state updates caused by the answer are done before the next
        // expectation.
        const answer = (body: object, status = 200) =>
          act(async () => done(new Response(JSON.stringify(body), { status })));
        requests.push({ url: String(url).replace(/^.*maps\/api\//, ""), answer });
      }),
  );
  await render(<Form />);
});

function Form() {
  const [text, setText] = useState("");
  return (
    <Autocomplete
      placeholder="NAME"
      value={text}
      minLength={2}
      query={{
        key: "k",
        language: "en",
        type: ["establishment", "geocode"],
        components: "country:us",
      }}
      onChangeSearchText={setText}
      onPressSearchText={onPick}
    />
  );
}

const field = () => screen.getByPlaceholderText("NAME");
const type = (text: string) => fireEvent.changeText(field(), text);
/**
 * The form sets no pause of its own, so these 500 ms must cover the default one.
 */
const pause = () => act(async () => jest.advanceTimersByTime(500));
const pick = (name: string) => fireEvent.press(screen.getByText(name));
const proposal = (name: string) => ({ place_id: `id of ${name}`, description: name });
const found = (...names: string[]) => ({ status: "OK", predictions: names.map(proposal) });

async function search(text: string) {
  await type(text);
  await pause();
}

test("one search follows a pause, for the whole text", async () => {
  // One letter is below the minLength of 2 and sends nothing, so the list of requests further down
  // holds a single url.
  await search("H");
  for (const text of ["Ha", "Har", "Harb", "Harbo", "Harbor &"]) await type(text);
  await pause();
  expect(requests.map(({ url }) => url)).toEqual([
    "place/autocomplete/json?input=Harbor%20%26&key=k&language=en&type%5B0%5D=establishment&type%5B1%5D=geocode&components=country%3Aus",
  ]);
  await requests[0]?.answer(found("Harbor Grill"));
  expect(screen.getByText("Harbor Grill")).toBeTruthy();
  // Text that is too short also clears the proposals already shown.
  await search("H");
  expect(screen.queryByText("Harbor Grill")).toBeNull();
});

test("a late answer neither replaces a newer list nor opens one again", async () => {
  await search("old");
  await search("new");
  await requests[1]?.answer(found("New"));
  await requests[0]?.answer(found("Old"));
  expect(screen.queryByText("Old")).toBeNull();

  await search("newer");
  // "New" can still be pressed because the old list stays while "newer" is unanswered. That search
  // is request 2, and the details of the pick are request 3.
  await pick("New");
  await requests[3]?.answer({ status: "OK", result: { place_id: "id of New" } });
  await requests[2]?.answer(found("Newer"));
  expect(screen.queryByText("Newer")).toBeNull();

  await search("left");
  // Leaving the field closes the list, and the answer that was still on its way must not open it.
  await fireEvent(field(), "endEditing", {});
  await requests[4]?.answer(found("Left"));
  expect(screen.queryByText("Left")).toBeNull();
});

test("only the last picked place fills the form, and only if nothing was typed since", async () => {
  await search("a b");
  await requests[0]?.answer(found("A", "B"));
  await pick("A");
  // The list stays open until details arrive, which allows this second pick. A's details are
  // request 1 and B's request 2.
  await pick("B");
  expect(requests[2]?.url).toBe("place/details/json?key=k&placeid=id%20of%20B&language=en");
  await requests[2]?.answer({ status: "OK", result: { place_id: "id of B" } });
  await requests[1]?.answer({ status: "OK", result: { place_id: "id of A" } });
  // The answer held only a place_id, so the description must come from the proposal.
  expect(onPick.mock.calls).toEqual([[proposal("B")]]);

  await search("a c");
  await requests[3]?.answer(found("A"));
  await pick("A");
  // There is no pause after this, so no new search is sent; the typing alone makes the pending
  // pick void.
  await type("another");
  await requests[4]?.answer({ status: "OK", result: { place_id: "id of A" } });
  expect(onPick).toHaveBeenCalledTimes(1);
});

// Covers both ways to fail: a refusal in the body of a 200, and a 500 whose body claims "OK".
test.each([
  [{ status: "NOT_FOUND" }, 200],
  [{ status: "OK", result: {} }, 500],
])("a place without details is handed over as it was proposed (%j, %i)", async (answer, status) => {
  await search("gone");
  await requests[0]?.answer(found("Gone"));
  await pick("Gone");
  await requests[1]?.answer(answer, status);
  expect(onPick.mock.calls).toEqual([[proposal("Gone")]]);
});

const part = (long_name: string, short_name: string, ...types: string[]) => ({
  long_name,
  short_name,
  types,
});
const street = [part("45", "45", "street_number"), part("Main Street", "Main St", "route")];

// The street uses the short name, "Main St", but the city the long one, "San Francisco" and not
// "SF". A sublocality serves as the city when there is no locality, and absent parts become empty
// strings.
test.each([
  [
    [...street, part("San Francisco", "SF", "locality"), part("94103", "94103", "postal_code")],
    ["45 Main St", "San Francisco", "", "94103"],
  ],
  [
    [
      part("Brooklyn", "Brooklyn", "political", "sublocality"),
      part("New York", "NY", "administrative_area_level_1"),
    ],
    ["", "Brooklyn", "NY", ""],
  ],
  [undefined, ["", "", "", ""]],
])("an address is read from the parts of a place (%#)", (address_components, expected) => {
  const { address, city, stateShort, zipCode } = parsePlaceAddress({ address_components });
  expect([address, city, stateShort, zipCode]).toEqual(expected);
});

test("a place without details leaves the typed address alone", () => {
  // Without address parts the result must carry no empty strings, which would overwrite what the
  // user typed.
  expect(addressOf({ place_id: "1" })).toEqual({ placeId: "1" });
});
