/*
 * Checks where a pulled row lands among rows of unequal height.
 */
import { landingPlace } from "./DragList";

// The next row is 40 tall, so 19 falls short.
test.each([
  ["not far enough", 1, 19, 1],
  ["over half of the next one", 1, 21, 2],
  ["over a tall one", 2, -61, 0],
  ["beyond the ends", 1, 900, 3],
  ["nowhere", 1, 0, 1],
])("a row that is pulled %s lands there", (_, from, pulled, place) => {
  expect(landingPlace([80, 20, 40, 40], from, pulled)).toBe(place);
});
