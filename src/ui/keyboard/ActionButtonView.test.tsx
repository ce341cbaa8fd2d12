/*
 * Checks that the button ignores presses for a while after it appears, and longer where `isGrave`
 * is set.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createAppStore } from "#/state/store";
import { ActionButtonView } from "./ActionButtonView";

// The times add up, with 1 ms after a press: 300 is within the 500 and 551 past it, 700 is within
// the 1200 and 1251 past it.
test.each([
  ["a second press", false, 300, 250],
  ["an impatient third one, where it costs money", true, 700, 550],
])("%s, meant for the last screen, presses nothing", async (_what, isGrave, early, rest) => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  await render(
    <Provider store={createAppStore()}>
      <ActionButtonView title="CONFIRM" isGrave={isGrave} onPress={onPress} />
    </Provider>,
  );
  const pressAfter = async (time: number) => {
    await act(async () => jest.advanceTimersByTime(time));
    await fireEvent.press(screen.getByText("CONFIRM"));
    await act(async () => jest.advanceTimersByTime(1));
  };
  await pressAfter(early);
  expect(onPress).not.toHaveBeenCalled();
  await pressAfter(rest);
  expect(onPress).toHaveBeenCalledTimes(1);
});
