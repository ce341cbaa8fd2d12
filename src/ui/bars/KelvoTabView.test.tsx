import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { ScrollView } from "react-native";
import { device } from "#/platform/device/device";
import { KelvoTabView } from "./KelvoTabView";

// Otherwise no scrolling reaches the app's own code here.
jest.mock("#/platform/views/nativeDriver", () => ({ useNativeDriver: false }));

const { width } = device.window;
const tabs = ["OFFERS", "UPCOMING", "PAST"].map((title) => ({ key: title, title }));

function Owner() {
  const [index, setIndex] = useState(0);
  return (
    <KelvoTabView routes={tabs} index={index} onIndexChange={setIndex} renderScene={() => null} />
  );
}

const getPages = () => screen.root?.children[1] as NonNullable<typeof screen.root>;
const getSelected = () => screen.getByRole("tab", { selected: true });

/** The pages pass these places, before the app draws anything. */
const pass = (...places: number[]) =>
  act(async () => {
    for (const x of places) {
      const nativeEvent = { contentOffset: { x, y: 0 }, layoutMeasurement: { width } };
      fireEvent.scroll(getPages(), { nativeEvent });
    }
  });

/** Where the app has sent the pages last. */
function getCommand() {
  const { calls, contexts } = jest.mocked(ScrollView.prototype.scrollTo).mock;
  const isOfPages = (_: unknown, i: number) => Object(contexts[i]).props.pagingEnabled;
  return Object(calls.filter(isOfPages).at(-1)?.[0]) as { x: number; animated: boolean };
}

/** Android runs the commands of a drawing before it takes in the properties. */
async function pressOnAndroid(title: string) {
  const start = getPages().props.contentOffset.x;
  await fireEvent.press(screen.getByText(title));
  const { x, animated } = getCommand();
  const { contentOffset } = getPages().props;
  if (contentOffset.x !== start) await pass(contentOffset.x);
  await pass(...(animated ? [start, (start + x) / 2] : []), x);
}

test("a pressed tab stays, and of quick swipes the last one counts", async () => {
  await render(<Owner />);
  await fireEvent(getPages(), "touchStart");
  await pressOnAndroid("UPCOMING");
  expect(getSelected()).toHaveTextContent("UPCOMING");
  // The end of a swipe that began before.
  await pass(width / 2, 0);
  expect(getSelected()).toHaveTextContent("UPCOMING");
  expect(getCommand().x).toBe(width);

  await pressOnAndroid("OFFERS");
  await fireEvent(getPages(), "touchStart");
  await pass(width / 2, width, width * 1.2);
  await pass(width * 2);
  expect(getSelected()).toHaveTextContent("PAST");
});
