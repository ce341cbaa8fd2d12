/*
 * Pages through the welcome from first to last and checks which of its buttons exist on the way.
 * WindowLayer is rendered around it because the tutorial draws itself in a Window.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createAppStore } from "#/state/store";
import { WindowLayer } from "#/ui/windows/WindowLayer";
import { NewlyApprovedProsTutorial } from "./NewlyApprovedProsTutorial";

test("the welcome is paged through, and its last page leads into the app", async () => {
  const onClose = jest.fn();
  await render(
    <Provider store={createAppStore()}>
      <WindowLayer>
        <NewlyApprovedProsTutorial onClose={onClose} />
      </WindowLayer>
    </Provider>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
  // The filter keeps the order written here, so the expectations don't depend on where the buttons
  // stand.
  const buttons = () =>
    ["BACK", "NEXT", "GET STARTED"].filter((name) => screen.queryByRole("button", { name }));

  expect(buttons()).toEqual(["NEXT"]);
  await press("NEXT");
  expect(buttons()).toEqual(["BACK", "NEXT"]);
  // Two presses lead from the second page to the fourth and last.
  await press("NEXT");
  await press("NEXT");
  expect(buttons()).toEqual(["BACK", "GET STARTED"]);
  await press("GET STARTED");
  expect(onClose).toHaveBeenCalledTimes(1);
});
