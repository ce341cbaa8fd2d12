import { useRef } from "react";
import { strings } from "#/strings/tableB";
import { count, twoDigits } from "./columns";
import { WheelRow } from "./DateWheels";
import { Wheel } from "./Wheel";

/** In minutes. */
const STEP = 15;

type Props = {
  /** A time of day, such as "14:30". */
  clock: string;
  onChange: (clock: string) => void;
};

/** Picks a time of day to the quarter of an hour. */
export function ClockWheels({ clock, onChange }: Props) {
  // Two wheels can come to rest before the owner has drawn the first change.
  const latest = useRef(clock);
  latest.current = clock;

  function pick(change: (hour: number, minute: number) => [hour: number, minute: number]) {
    latest.current = change(...read(latest.current))
      .map(twoDigits)
      .join(":");
    onChange(latest.current);
  }

  const [hour, minute] = read(clock);
  const isAfternoon = hour >= 12;
  return (
    <WheelRow>
      <Wheel
        loops
        name={strings.hour}
        options={count(12, (index) => twoDigits(index + 1))}
        index={(hour + 11) % 12}
        onPick={(index) => pick((from, rest) => [((index + 1) % 12) + (from < 12 ? 0 : 12), rest])}
      />
      <Wheel
        loops
        name={strings.minute}
        options={count(60 / STEP, (index) => twoDigits(index * STEP))}
        index={Math.floor(minute / STEP)}
        onPick={(index) => pick((from) => [from, index * STEP])}
      />
      <Wheel
        name="AM/PM"
        options={["AM", "PM"]}
        index={Number(isAfternoon)}
        onPick={(index) => pick((from, rest) => [(from % 12) + 12 * index, rest])}
      />
    </WheelRow>
  );
}

function read(clock: string): [hour: number, minute: number] {
  const [hour = 0, minute = 0] = clock.split(":").map(Number);
  return [hour, minute];
}
