/*
 * Normalises sample answers with the real schemas of both apps, and compares the tables and the
 * result left behind. The cases cover shared and nested records, records without an id, empty and
 * missing lists, and a field that must not be stored.
 */
import { Schemas as Business } from "./business";
import { NO_ID, normalize, type Schema } from "./normalize";
import { Schemas as Worker } from "./worker";

/**
 * Several cases use this one object, in their answers and in what they expect.
 */
const location = { id: 7, name: "Marisol Mission", zipCode: "94110" };

// Each row has a title, a schema, an answer and the expected outcome. In the list with null, id 3
// and a record without id, only 3 stays in `rows`: null is dropped, and the last record is filed
// under `NO_ID` but leaves no id behind.
test.each<[string, Schema, unknown, unknown]>([
  [
    "a gig gives its location away, and keeps a missing offer",
    Worker.GIG_ARRAY,
    [{ id: 1, location, acceptedShiftOffer: null }],
    {
      entities: {
        gigs: { 1: { id: 1, location: 7, acceptedShiftOffer: null } },
        locations: { 7: location },
      },
      result: [1],
    },
  ],
  [
    "two gigs share one location, the later fields winning",
    Worker.GIG_ARRAY,
    [
      { id: 1, location },
      { id: 2, location: { id: 7, name: "Marisol" } },
    ],
    {
      entities: {
        gigs: { 1: { id: 1, location: 7 }, 2: { id: 2, location: 7 } },
        locations: { 7: { ...location, name: "Marisol" } },
      },
      result: [1, 2],
    },
  ],
  [
    "a page without id is alone in its table",
    Worker.OFFER_ARRAY,
    { count: 0, rows: [] },
    { entities: { shiftOffers: { [NO_ID]: { count: 0, rows: [] } } }, result: undefined },
  ],
  [
    "a list leaves out what has no id",
    Worker.OFFER_ARRAY,
    { count: 2, rows: [null, { id: 3, shift: { id: 1 } }, { rate: 1800 }] },
    {
      entities: {
        shiftOffers: { [NO_ID]: { count: 2, rows: [3] } },
        offers: { 3: { id: 3, shift: 1 }, [NO_ID]: { rate: 1800 } },
        gigs: { 1: { id: 1 } },
      },
      result: undefined,
    },
  ],
  [
    "an empty list is no missing one",
    Worker.WORK_HISTORY_ARRAY,
    [],
    { entities: { workHistory: {} }, result: [] },
  ],
  [
    "a missing list is an empty one",
    Worker.GIG_ARRAY,
    null,
    { entities: { gigs: {} }, result: [] },
  ],
  [
    "workplaces keep their lists whole",
    Worker.WORKPLACE,
    { locations: [location] },
    { entities: { workplaces: { [NO_ID]: { locations: [location] } } }, result: undefined },
  ],
  [
    "a business user's token goes into no table",
    Business.ORG_USER,
    { id: 5, token: "secret", organizations: [{ id: 9 }] },
    {
      entities: { orgUser: { 5: { id: 5, organizations: [9] } }, organizations: { 9: { id: 9 } } },
      result: 5,
    },
  ],
])("%s", (_what, schema, answer, expected) => {
  // `normalize` changes the answer it is given, so it gets a copy. Otherwise one case could alter
  // the shared location for the next.
  expect(normalize(structuredClone(answer), schema)).toEqual(expected);
});
