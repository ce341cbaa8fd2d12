/*
 * Renders the field with real state around it and checks two things: typing keeps the same input
 * and the order of focus events, and a press on a field that isn't editable reaches `onPressCell`.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { FloatingLabelTextInput } from "./FloatingLabelTextInput";

/**
 * The props come last, so a `value` from a test wins over the state.
 */
function Field(props: ComponentProps<typeof FloatingLabelTextInput>) {
  const [text, setText] = useState("");
  return (
    <FloatingLabelTextInput placeholder="CITY" value={text} onChangeText={setText} {...props} />
  );
}

/**
 * Looks the input up anew on each call, so `toBe` can reveal a replaced one.
 */
const input = () => screen.getByPlaceholderText("CITY");

test("the first letter changes the look of the field, not the field that has the focus", async () => {
  const heard: string[] = [];
  const hear = (event: string) => () => void heard.push(event);
  await render(<Field onFocus={hear("focus")} afterFocus={hear("after")} onBlur={hear("blur")} />);
  const empty = input();
  await fireEvent(empty, "focus");
  await fireEvent.changeText(empty, "B");
  expect(input()).toBe(empty);
  expect(input()).toHaveStyle({ fontSize: 26 });
  await fireEvent(input(), "blur");
  expect(heard).toEqual(["focus", "after", "blur"]);
});

test("a press on a field that can't be typed into opens its list", async () => {
  const onPressCell = jest.fn();
  await render(<Field editable={false} value="Brooklyn" onPressCell={onPressCell} />);
  // A pattern, since the button's label also holds the value: "CITY Brooklyn".
  await fireEvent.press(screen.getByRole("button", { name: /CITY/ }));
  expect(onPressCell).toHaveBeenCalledTimes(1);
});
