/*
 * Renders the tab bar on a real store and checks after each round of actions which tabs have a
 * dot. Because the app's own actions are dispatched, reducers, selectors and drawing are tested
 * together.
 */
import { act, render, screen, within } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { summarize } from "#/domain/chat/channels";
import { ExperimentActions } from "#/state/experiments";
import { ChatActions } from "#/state/social/chat/actions";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { NotificationActions } from "#/state/social/feed/notifications";
import { createAppStore } from "#/state/store";
import { TabBarWithPhoneVerificationCTA } from "./TabBarWithPhoneVerificationCTA";

const tabs = ["Feed", "Network", "Profile", "Inbox", "Gigs", "Hiring"];

/**
 * A tab is named by its position among those found, so the list above must be in the order in
 * which the bar draws them. Tabs without a dot give an empty array, which flatMap drops.
 */
const tabsWithDot = () =>
  screen
    .getAllByRole("tab")
    .flatMap((tab, i) => (within(tab).queryByTestId("dot") ? [tabs[i]] : []));

test("a red dot shows on each tab where something waits", async () => {
  const store = createAppStore();
  await render(
    <Provider store={store}>
      <TabBarWithPhoneVerificationCTA tabs={tabs} shown="Feed" onPress={() => {}} />
    </Provider>,
  );
  const { dispatch } = store;
  expect(tabsWithDot()).toEqual([]);

  const { success } = ConnectionsActions.getMeConnectionsRequested;
  await act(() => {
    // One request is enough to mark two tabs.
    const response = { data: [{ id: 1, fromUserId: 2 }], count: 1 };
    dispatch(success({ response, payload: { type: "received", offset: 0 } }));
    dispatch(NotificationActions.updateNotificationCount(3));
  });
  // Three notifications wait, yet Feed has no dot until its experiment is on.
  expect(tabsWithDot()).toEqual(["Network", "Profile"]);

  const property = "homeTabNavBarEnabled";
  const payload = { experimentName: "HomeTabNavBar", property } as const;
  await act(() => {
    dispatch(
      ExperimentActions.getMeExperiment.success({ response: { [property]: true }, payload }),
    );
    // The message is by "2" and the summary is made for "1", so it counts as unread and marks the
    // Inbox.
    const message = { sid: "M1", index: 0, body: "Hi", author: "2", timestamp: new Date() };
    const channel = { sid: "CH1", friendlyName: "1:2" };
    dispatch(ChatActions.setChannels([summarize(channel, message, -1, "1")]));
  });
  expect(tabsWithDot()).toEqual(["Feed", "Network", "Profile", "Inbox"]);
});
