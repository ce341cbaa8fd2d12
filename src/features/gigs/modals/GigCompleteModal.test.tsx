/*
 * Renders the modal for a finished gig inside a real store and window layer, then checks the
 * sentence on earnings and the payday. Two cases differ only in whether the gig carries recorded
 * hours.
 */
import { render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import type { Shift } from "#/domain/records/shift";
import { createAppStore } from "#/state/store";
import { WindowLayer } from "#/ui/windows/WindowLayer";
import { GigCompleteModal } from "./GigCompleteModal";

const gig = {
  acceptedShiftOfferRate: 1550,
  locationTimezone: "UTC",
  // It ends on the next day.
  startsAt: "2024-03-03T22:00:00Z",
  endsAt: "2024-03-04T02:00:00Z",
  clockedInAt: "2024-03-03T22:30:10Z",
  clockedOutAt: "2024-03-04T01:00:50Z",
  tarvex: true,
} as Shift;

// From 22:30:10 to 01:00:50 is 2 h 30 min 40 s, but 2.5 hours are expected, and 1550 × 2.5 = 3875
// cents. The recorded 2.4833333 hours give about 3849.17 cents, expected as $38.50, while the text
// shows 2.48.
test.each([
  ["until the worker clocked out", {}, "$38.75", "2.5 hour(s)"],
  ["that the server recorded", { shiftDurationHours: 2.4833333 }, "$38.50", "2.48 hour(s)"],
])("a finished gig pays for the hours %s", async (_which, recorded, earned, hours) => {
  await render(
    <Provider store={createAppStore()}>
      <WindowLayer>
        <GigCompleteModal
          gig={{ ...gig, ...recorded }}
          onRequestClose={() => {}}
          onSubmit={() => {}}
        />
      </WindowLayer>
    </Provider>,
  );
  expect(screen.getByText(/Your rate was/)).toHaveTextContent(
    `Your rate was $15.50/hr and you earned ${earned} for working ${hours} pending`,
    { exact: false },
  );
  // One day after the end on March 4, not after the start on March 3.
  expect(screen.getByText(/you'll be paid by/)).toHaveTextContent(/ 03\/05\/24 /);
});
