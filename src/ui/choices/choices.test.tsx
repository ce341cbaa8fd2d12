/*
 * Tests the check box, the radio group and the like buttons the way a user meets them: it finds
 * them by text or role, presses them, and compares what the owner was told with what is on the
 * screen.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { LikeView } from "#/shared/reviews/LikeView";
import { CheckBox } from "./CheckBox";
import { RadioButton } from "./RadioButton";
import { RadioButtonGroup } from "./RadioButtonGroup";

/**
 * Both runs of the first test share this mock. The test looks just at the last call, so earlier
 * ones don't disturb it.
 */
const told = jest.fn();

function Consent({ passesBack }: { passesBack: boolean }) {
  const [isGiven, setIsGiven] = useState(false);
  function keep(isChecked: boolean) {
    told(isChecked);
    setIsGiven(isChecked);
  }
  // With `passesBack` false the prop stays false after each press, so the box can show the new
  // state only from what it keeps itself.
  return <CheckBox rightText="I accept" isChecked={passesBack && isGiven} onClick={keep} />;
}

test.each([true, false])(
  "a check box shows what its owner was told, kept: %s",
  async (passesBack) => {
    await render(<Consent passesBack={passesBack} />);
    for (const checked of [true, false, true]) {
      await fireEvent.press(screen.getByText("I accept"));
      expect(told).toHaveBeenLastCalledWith(checked);
      expect(screen.getByRole("checkbox", { name: "I accept", checked })).toBeTruthy();
    }
  },
);

test("a check box follows its owner", async () => {
  const { rerender } = await render(<CheckBox isChecked />);
  await fireEvent.press(screen.getByRole("checkbox"));
  // The press came while the prop was true, and the owner didn't change it. Going to false and
  // back to true gives the box new props to follow.
  await rerender(<CheckBox isChecked={false} />);
  await rerender(<CheckBox isChecked />);
  expect(screen.getByRole("checkbox", { checked: true })).toBeTruthy();
});

test("a group reports each new choice once, and disabled options only explain themselves", async () => {
  const onChange = jest.fn();
  const explain = jest.fn();
  await render(
    <RadioButtonGroup selectedDefault="past" onChange={onChange}>
      <RadioButton value="all" label="All" description="Everybody" />
      <RadioButton value="past" label="Past" description="Who worked here" disabled />
      <RadioButton value="favorites" label="Favorites" disabled tooltip={explain} />
    </RadioButtonGroup>,
  );
  expect(screen.getByRole("radio", { name: "Past", checked: true })).toBeTruthy();
  // "Past" is checked but disabled, and its description stays hidden.
  expect(screen.queryByText("Who worked here")).toBeNull();

  await fireEvent.press(screen.getByText("Favorites"));
  // Presses each explaining button there is. `explain` still runs once, since only "Favorites" was
  // given it.
  for (const explanation of screen.getAllByRole("button")) await fireEvent.press(explanation);
  expect(onChange).not.toHaveBeenCalled();
  expect(explain).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByText("All"));
  await fireEvent.press(screen.getByText("All"));
  // Comparing the whole list of calls checks the value and also that the second press added none.
  expect(onChange.mock.calls).toEqual([["all"]]);
  expect(screen.getByText("Everybody")).toBeTruthy();
});

test.each([
  [null, "NO", false],
  [null, "YES", true],
  // A double press means the same as one.
  [true, "YES", true],
  [false, "YES", true],
])("with %s as the rating, a press on %s rates %s", async (like, side, rated) => {
  const onRating = jest.fn();
  await render(<LikeView like={like} onRating={onRating} />);
  await fireEvent.press(screen.getByText(side));
  expect(onRating).toHaveBeenCalledWith(rated);
});
