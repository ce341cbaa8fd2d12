/*
 * Checks the life of a dialog from question to answer, through the hook that screens use and
 * through the notices that belong to no screen. Screen puts two hosts into a variable of the
 * module, show asks through one of them, and draw gives the tree a store and the layer in which
 * windows appear. The back key is replaced by a list of handlers that pressBack goes through. The
 * tests cover who may ask, which dialog closes first, what waits, and what is dropped when a
 * screen or a user has gone.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render, renderHook, screen } from "@testing-library/react-native";
import { type ContextType, type ReactNode, useState } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { modalDialogType } from "#/domain/constants/shifts";
import { useBackKey } from "#/navigation/useBackKey";
import { leadInto } from "#/platform/device/screenReader";
import type { ApiResult } from "#/state/api/call";
import { createAppStore } from "#/state/store";
import { useAct } from "../hooks/useAct";
import { WindowLayer } from "../windows/WindowLayer";
import { closeDialogs } from "./dialogs";
import { notifyFailure } from "./notify";
import type { DialogOptions } from "./options";
import { useDialog } from "./useDialog";

const backHandlers: (() => boolean)[] = [];
/**
 * Calls the handlers from the newest to the oldest until one returns true, so the search itself is
 * the key press. A handler that returns false passes the key on.
 */
const pressBack = () => act(async () => backHandlers.findLast((handler) => handler()));
jest.mock("#/platform/device/backKey", () => ({
  onBackKey(handler: () => boolean) {
    backHandlers.push(handler);
    return () => backHandlers.splice(backHandlers.indexOf(handler), 1);
  },
}));

type Hosts = [ReturnType<typeof useDialog>, ReturnType<typeof useDialog>];
/**
 * Written anew at each drawing of Screen and kept after it has gone, so that a test can still ask
 * through a host whose screen has left.
 */
let hosts: Hosts;

function Screen() {
  hosts = [useDialog(), useDialog()];
  return null;
}

/**
 * Stands for a screen that uses the back key itself.
 */
function Beneath({ onBack }: { onBack: () => void }) {
  useBackKey(onBack);
  return null;
}

/**
 * Listens for the back key only while it is open, so its handler joins the list later than that of
 * the dialog around it.
 */
function List() {
  const [isOpen, setIsOpen] = useState(false);
  useBackKey(isOpen ? () => setIsOpen(false) : undefined);
  return <Text onPress={() => setIsOpen(true)}>{isOpen ? "open list" : "closed list"}</Text>;
}

/**
 * A test changes the answer to play a screen that has been left and is returned to.
 */
const isFocused = jest.fn(() => true);
const navigation = { isFocused } as unknown as ContextType<typeof NavigationContext>;

const question = (title: string, onPressPositive?: () => void): DialogOptions => ({
  title,
  positiveText: `Yes, ${title}`,
  negativeText: "No",
  onPressPositive,
});

const show = (host: 0 | 1, options: DialogOptions) => act(async () => hosts[host].show(options));

/**
 * Each call makes a new store, but the tree keeps its shape. A rerender with null therefore takes
 * away the screen and leaves the window layer standing.
 */
const draw = (children: ReactNode) => (
  <Provider store={createAppStore()}>
    <WindowLayer>{children}</WindowLayer>
  </Provider>
);

test("a press answers once, and only a second host can ask again from there", async () => {
  await render(draw(<Screen />));
  // Runs inside the closing of the first dialog, before onClosed. At that moment the first host
  // still refuses a question, while the second one takes it.
  const onPressPositive = jest.fn(() => {
    hosts[0].show(question("again"));
    hosts[1].show(question("second"));
  });
  await show(0, question("first", onPressPositive));
  await show(0, question("ignored"));
  expect(screen.queryByText("ignored")).toBeNull();

  // The button is kept because it has left the screen by the second press, when a search for its
  // text would throw.
  const yes = screen.getByText("Yes, first");
  await fireEvent.press(yes);
  await fireEvent.press(yes);
  expect(onPressPositive).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("again")).toBeNull();
  expect(screen.getByText("second")).toBeTruthy();

  // Once the closing is over, the first host can ask again, even with the other host's dialog
  // still open.
  await show(0, question("later"));
  expect(screen.getByText("later")).toBeTruthy();
});

test("back closes the upper dialog without an answer, and a dialog goes with its screen", async () => {
  const { rerender } = await render(draw(<Screen />));
  const onPressNegative = jest.fn();
  const onBack = jest.fn();
  // Both dialogs share the same two mocks, so the counts at the end cover them together.
  await show(0, { ...question("lower"), onPressNegative, onBack } as DialogOptions);
  await show(1, { ...question("upper"), onPressNegative, onBack } as DialogOptions);
  await pressBack();
  expect(screen.queryByText("upper")).toBeNull();
  expect(screen.getByText("lower")).toBeTruthy();
  await rerender(draw(null));
  expect(screen.queryByText("lower")).toBeNull();
  expect(onPressNegative).not.toHaveBeenCalled();
  // The one call comes from the back key on the upper dialog. The lower one went with its screen
  // and told nobody.
  expect(onBack).toHaveBeenCalledTimes(1);
});

// The handler of Beneath is the newest in the list, yet the dialog lies above it and has to get
// the key first.
test("back closes a dialog also when a screen with its own use of the key opens beneath", async () => {
  const onBack = jest.fn();
  const { rerender } = await render(draw(<Screen />));
  await show(0, question("upper"));
  await rerender(
    draw(
      <>
        <Screen />
        <NavigationContext.Provider value={navigation}>
          <Beneath onBack={onBack} />
        </NavigationContext.Provider>
      </>,
    ),
  );
  await pressBack();
  expect(screen.queryByText("upper")).toBeNull();
  expect(onBack).not.toHaveBeenCalled();
  await pressBack();
  expect(onBack).toHaveBeenCalled();
});

// The order of closing is the upper dialog, then the list, and the lower dialog stays open
// throughout.
test("back closes a dialog before a list that is open in the one beneath", async () => {
  await render(draw(<Screen />));
  await show(0, { ...question("lower"), customTextBody: <List /> } as DialogOptions);
  await fireEvent.press(screen.getByText("closed list"));
  await show(1, question("upper"));
  await pressBack();
  expect(screen.queryByText("upper")).toBeNull();
  expect(screen.getByText("open list")).toBeTruthy();
  await pressBack();
  expect(screen.getByText("closed list")).toBeTruthy();
});

test("a failure waits for a dialog that is shown, and outlives its screen", async () => {
  // A closing dialog looks for the next waiting one in a timeout, so the test has to run the
  // timers before that one can show.
  jest.useFakeTimers();
  const host = (
    <NavigationContext.Provider value={navigation}>
      <Screen />
    </NavigationContext.Provider>
  );
  const { rerender } = await render(draw(host));
  await show(0, question("open"));
  // The dialog of a screen that isn't in front doesn't count as shown. The failure therefore opens
  // at once instead of waiting for it.
  isFocused.mockReturnValue(false);
  await act(async () => notifyFailure("You are offline"));
  expect(screen.queryByText("open")).toBeNull();
  await fireEvent.press(screen.getByText("OK"));
  await act(async () => jest.runAllTimers());

  isFocused.mockReturnValue(true);
  await rerender(draw(host));
  // Drawing the returned dialog isn't enough for leadInto. It is called when the timers run, and
  // once only.
  expect(leadInto).not.toHaveBeenCalled();
  await act(async () => jest.runAllTimers());
  expect(leadInto).toHaveBeenCalledTimes(1);
  // Now the dialog is in view, so the failure waits. It opens after the press on No and stays when
  // the screen is taken away, as it belongs to none.
  await act(async () => notifyFailure("The gig is gone"));
  expect(screen.queryByText("The gig is gone")).toBeNull();
  await fireEvent.press(screen.getByText("No"));
  await act(async () => jest.runAllTimers());
  await rerender(draw(null));
  await fireEvent.press(screen.getByText("OK"));
  expect(screen.queryByText("The gig is gone")).toBeNull();
  jest.useRealTimers();
});

// A host whose screen has gone drops a question but still shows a notice with a single button.
// After closeDialogs it drops the notice as well, for that was meant for the user who has signed
// out.
test("who has left hears how it ended, is asked nothing more, and the next user hears nothing", async () => {
  const notice = { title: "Password change failed", positiveText: "OK" };
  const { rerender } = await render(draw(<Screen />));
  await rerender(draw(null));
  await show(0, question("too late"));
  expect(screen.queryByText("too late")).toBeNull();
  await show(0, notice);
  expect(screen.getByText(notice.title)).toBeTruthy();
  await act(async () => closeDialogs());
  await show(0, notice);
  expect(screen.queryByText(notice.title)).toBeNull();

  const tell = jest.fn();
  // Starts as an empty function to have a value from the beginning. The promise replaces it at
  // once with the one that settles the request.
  let end = (_result: ApiResult) => {};
  const sent = new Promise<ApiResult>((done) => (end = done));
  const { result } = await renderHook(() => useAct(() => sent, jest.fn(), tell));
  // Not awaited, because the request ends only when the test calls end, after the dialogs have
  // been closed for the sign-out.
  await act(async () => void result.current.run());
  await act(async () => closeDialogs());
  await act(async () => end({ type: "", errorCode: 500, error: "Not saved" }));
  expect(tell).not.toHaveBeenCalled();
});

test("the reason picker offers this app's reasons, and asks for the text of the other one", async () => {
  await render(draw(<Screen />));
  const onPressPositive = jest.fn();
  // Three codes go in and two radios come out: USED_OTHER_SERVICE isn't among the reasons that
  // this app offers.
  const codes = { 10: "BOOKED_BY_ACCIDENT", 40: "OTHER", 50: "USED_OTHER_SERVICE" };
  await show(0, {
    dialogType: modalDialogType.OPTIONS_DIALOG,
    optionTypes: Object.fromEntries(
      Object.entries(codes).map(([value, code]) => [value, { value: Number(value), code }]),
    ),
    positiveText: "CANCEL GIG",
    onPressPositive,
  });
  expect(screen.getAllByRole("radio")).toHaveLength(2);
  await fireEvent.press(screen.getByText("Other"));
  await fireEvent.press(screen.getByText("CANCEL GIG"));
  // The reason is chosen but its text is missing, so the button is still disabled.
  expect(onPressPositive).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByPlaceholderText("PLEASE SPECIFY"), " sick ");
  await fireEvent.press(screen.getByText("Booked gig by accident"));
  await fireEvent.press(screen.getByText("CANCEL GIG"));
  // The text typed for the other reason is left behind when the choice moves to 10, and the notes
  // are empty.
  expect(onPressPositive).toHaveBeenCalledWith(10, "");
});
