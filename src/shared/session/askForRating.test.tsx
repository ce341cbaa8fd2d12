/*
 * Plays askForRating through the dialogs that WindowLayer draws, with mocks for the version and
 * for the ways out of the app. The steps build on each other, since the stored answers and the
 * isAsking flag last from one to the next, so their order matters.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { appInfo } from "#/platform/build/appInfo";
import { openUrl } from "#/platform/links/links";
import { rateApp } from "#/platform/links/rateApp";
import { createAppStore } from "#/state/store";
import { closeDialogs, openDialog } from "#/ui/dialogs/dialogs";
import { WindowLayer } from "#/ui/windows/WindowLayer";
import { askForRating } from "./askForRating";

// A plain object, so the test can raise the version in place.
jest.mock("#/platform/build/appInfo", () => ({ appInfo: { version: "2.1" } }));
jest.mock("#/platform/links/links", () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock("#/platform/links/rateApp", () => ({ rateApp: jest.fn(async () => {}) }));

const isAsked = () => screen.queryByText(/Do you love working on Kelvo/) !== null;
const press = (text: string) => fireEvent.press(screen.getByText(text));
const reachGoodMoment = () => act(askForRating);

test("a no counts until the next version, a yes for good, and two moments at once ask once", async () => {
  await render(
    <Provider store={createAppStore()}>
      <WindowLayer />
    </Provider>,
  );
  // A sign-out cuts off a question that still waits behind another dialog.
  await act(async () => {
    // The open dialog holds the question back, and closeDialogs ends both. Unless that also calls
    // onClosed for the waiting one, isAsking stays true and the calls below ask nothing.
    openDialog({ title: "Booked" });
    await askForRating();
    closeDialogs();
  });
  // The first call sets isAsking before it awaits the storage, so the second returns at once. With
  // two questions, one would still be there after the press.
  await act(() => Promise.all([askForRating(), askForRating()]));
  await press("Not Really");
  expect(isAsked()).toBe(false);
  await press("Leave Feedback");
  expect(openUrl).toHaveBeenCalledWith("mailto:pros@example.com?subject=Feedback%20from%20a%20Pro");
  // The stored no is for 2.1, which is still the version, so nothing is due.
  await reachGoodMoment();
  expect(isAsked()).toBe(false);

  appInfo.version = "2.2";
  await reachGoodMoment();
  await press("YES");
  expect(rateApp).toHaveBeenCalledTimes(1);
  // A new version lifts only a no. After a yes, isDue is false before it compares versions.
  appInfo.version = "2.3";
  await reachGoodMoment();
  expect(isAsked()).toBe(false);
});
