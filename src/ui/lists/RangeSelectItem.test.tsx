/*
 * Checks that the slider row takes a new value from its parent without reporting it, and reports
 * what the user chooses.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Slider } from "#/platform/inputs/Slider";
import { RangeSelectItem } from "./RangeSelectItem";

jest.mock("#/platform/inputs/Slider", () => ({ Slider: jest.fn(() => null) }));

const getSlider = () => jest.mocked(Slider).mock.lastCall?.[0];

// Each text is the left end's "0" followed by the bubble: nothing for 0 dollars, and a plus at the
// default maximum of 50.
test.each([
  ["dollar", 15, "0$15"],
  ["dollar", 0, "0"],
  ["mile", 15, "015 mi"],
  ["mile", 50, "050+ mi"],
] as const)(
  "a range in %ss follows its owner to %s, and reports only the user's moves",
  async (...row) => {
    const [type, value, texts] = row;
    const onValueChange = jest.fn();
    const item = (initValue: number) => (
      <RangeSelectItem
        name="Pay rate"
        type={type}
        initValue={initValue}
        onValueChange={onValueChange}
      />
    );
    const { rerender } = await render(item(7));
    await rerender(item(value));
    expect(screen.root).toHaveTextContent(texts);
    expect(getSlider()?.value).toBe(value);
    expect(onValueChange).not.toHaveBeenCalled();

    await act(async () => getSlider()?.onValueChange?.(8));
    expect(getSlider()?.value).toBe(8);
    expect(onValueChange.mock.calls).toEqual([[8]]);
  },
);
