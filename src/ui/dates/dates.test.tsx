/*
 * Drives two date pickers the way a user would, by pressing the text of an option, and checks
 * which moment comes out. Owner keeps the date in state as a real parent does, and copies it to a
 * variable of the module, where a test reads it after roll has pressed the options. The later
 * tests turn to what must not happen: a pick without a touch, a date kept after a cancel, a dialog
 * that asks twice.
 */
import { act, configure, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Provider } from "react-redux";
import { formatDate } from "#/domain/time/format";
import { deviceTimeZone } from "#/platform/device/timeZone";
import * as platform from "#/platform/inputs/datePicker";
import { createAppStore } from "#/state/store";
import { WindowLayer } from "../windows/WindowLayer";
import { CommonDatePicker } from "./CommonDatePicker";
import { DatePicker } from "./DatePicker";

// With neither system wheels nor a system dialog, the pickers draw their options as texts, which
// is what roll looks for. The Android test puts its own askForDay in place of the null.
jest.mock("#/platform/inputs/datePicker", () => ({
  __esModule: true,
  SystemWheels: null,
  askForDay: null,
}));

// A screen reader hears each wheel as one thing, without its rows.
configure({ defaultIncludeHiddenElements: true });

let picked: Date;

type OwnerProps = { start: string; mode: "date" | "datetime"; zone?: string; near?: string };

/**
 * The start is read on the first drawing only. After that the date changes through onChange alone,
 * and each drawing writes the present one to picked.
 */
function Owner({ start, ...rest }: OwnerProps) {
  const [date, setDate] = useState(new Date(start));
  picked = date;
  return (
    <DatePicker {...rest} date={date} maxDate={new Date("2024-03-20T12:00Z")} onChange={setDate} />
  );
}

/** All at once. A wheel without an end has each option several times. */
async function roll(...options: string[]) {
  // Finds the rows before any is pressed, and takes the first of several copies. An option that
  // isn't drawn throws here, so a misspelt one can't pass as a roll that changed nothing.
  const rows = options.flatMap((option) => screen.getAllByText(option).slice(0, 1));
  await act(async () => {
    // The presses aren't awaited one by one. They share one act, so the second arrives before the
    // owner has drawn the first.
    for (const row of rows) fireEvent.press(row);
  });
}

// A day that the new month lacks moves to its last one: January 31 becomes February 29. A choice
// past maxDate ends at maxDate, as with December. Across the clock change the local time stays,
// 10:30 being 18:30Z on March 9 and 17:30Z on March 10, and the 40 seconds are dropped.
test.each([
  ["date", undefined, "2024-01-31T15:00Z", ["February"], "2024-02-29T15:00:00.000Z"],
  ["date", undefined, "2024-01-31T15:00Z", ["December"], "2024-03-20T12:00:00.000Z"],
  // That night Los Angeles put its clocks forward.
  [
    "datetime",
    "America/Los_Angeles",
    "2024-03-09T18:30:40Z",
    ["Sun Mar 10"],
    "2024-03-10T17:30:00.000Z",
  ],
  ["datetime", "America/Los_Angeles", "2024-03-09T08:05Z", ["PM"], "2024-03-09T20:05:00.000Z"],
  // Both wheels come to rest before the first change is drawn.
  ["datetime", "America/Los_Angeles", "2024-03-09T18:30Z", ["9", "45"], "2024-03-09T17:45:00.000Z"],
] as const)("%s in %s: from %s, %j gives %s", async (mode, zone, start, options, expected) => {
  await render(<Owner mode={mode} zone={zone} start={start} />);
  await roll(...options);
  expect(picked.toISOString()).toBe(expected);
});

// The clock shows 1:30 twice that night, at 08:30Z and at 09:30Z. Starting from 09:10Z, the later
// one lies in the same hour, but near points to the earlier.
test("at the second 1:10 of a night, the 1:30 when the work ended can be picked", async () => {
  const times = { start: "2023-11-05T09:10Z", near: "2023-11-05T08:30Z" };
  await render(<Owner mode="datetime" zone="America/Los_Angeles" {...times} />);
  await roll("30");
  expect(picked.toISOString()).toBe("2023-11-05T08:30:00.000Z");
});

test("a wheel that nobody turns picks nothing", async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const draw = (time: string) => (
    <DatePicker mode="datetime" zone="UTC" date={new Date(time)} onChange={onChange} />
  );
  const { rerender } = await render(draw("2024-03-09T08:59Z"));
  // Sends the scroll event that a wheel gives when it moves without a finger. A height of 0 stands
  // for a window that has no size yet.
  const tell = (y: number, height: number) =>
    fireEvent.scroll(screen.getByText("AM"), {
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
    });
  // Its window waits for its screen.
  await tell(36, 0);
  await act(async () => jest.runAllTimers());
  // It has just opened when the clock turns it.
  await tell(0, 180);
  // From 8:59 to 12:00 the hour, the minutes and AM all change at once, and the wheels have to
  // follow without reporting it as a choice.
  await rerender(draw("2024-03-09T12:00Z"));
  await act(async () => jest.runAllTimers());
  expect(onChange).not.toHaveBeenCalled();
});

// The day must survive the way through a time zone on either side of UTC. A Spanish month name is
// understood too, and a text that is no date opens the sheet on today, which is July 1 at noon in
// New York.
test.each([
  ["America/New_York", "March 5, 1990", "March 5, 1990"],
  ["Pacific/Auckland", "March 5, 1990", "March 5, 1990"],
  ["America/New_York", "marzo 5, 1990", "March 5, 1990"],
  ["America/New_York", "Select a date", "July 1, 2024"],
])("in %s the sheet opens %j on %s", async (zone, date, expected) => {
  jest.useFakeTimers({ now: new Date("2024-07-01T16:00Z") });
  jest.mocked(deviceTimeZone).mockReturnValue(zone);
  const onDateChange = jest.fn();
  const draw = (visible: boolean) => (
    <Provider store={createAppStore()}>
      <WindowLayer>
        <CommonDatePicker visible={visible} date={date} onDateChange={onDateChange} />
      </WindowLayer>
    </Provider>
  );
  const { rerender } = await render(draw(true));
  // What was rolled to before a CANCEL is gone.
  await fireEvent.press(screen.getByText("2001"));
  await rerender(draw(false));
  await rerender(draw(true));
  await fireEvent.press(screen.getByText("OK"));
  // This throws when OK has confirmed nothing, so it also checks that there was a call.
  const [[confirmed]] = onDateChange.mock.calls as [[Date]];
  expect(formatDate(confirmed, null, { format: "MMMM D, YYYY" })).toBe(expected);
});

test("on Android the phone's own dialog asks once, and tells when it is dismissed", async () => {
  // The first question is answered with a day, the second is dismissed with null.
  const answers = [new Date("1990-03-05T05:00Z"), null];
  const askForDay = jest.fn(async () => answers.shift() ?? null);
  jest.replaceProperty(platform as { askForDay: unknown }, "askForDay", askForDay);
  const props = { date: "March 5, 1990", onDateChange: jest.fn(), onRequestClose: jest.fn() };
  const { rerender } = await render(<CommonDatePicker {...props} />);
  expect(askForDay).not.toHaveBeenCalled();

  await rerender(<CommonDatePicker {...props} visible />);
  // A new maxDate while the picker stays visible must not ask again. Only going from hidden to
  // visible does.
  await rerender(<CommonDatePicker {...props} visible maxDate={new Date()} />);
  expect(askForDay).toHaveBeenCalledTimes(1);
  expect(props.onDateChange.mock.calls).toEqual([[new Date("1990-03-05T05:00Z")]]);

  await rerender(<CommonDatePicker {...props} />);
  await rerender(<CommonDatePicker {...props} visible />);
  expect(props.onRequestClose).toHaveBeenCalledTimes(1);
});
