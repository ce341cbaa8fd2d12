/*
 * Mounts the hook on a real store that holds gig 5 and an open doubt about accepting it, with a
 * fake fetch that answers every call with the row's status. The hook's first poll asks for the
 * gig, and the texts that reach tellOfGig are compared with the row's list.
 */
import { renderHook, waitFor } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { setAuthToken } from "#/state/session";
import { createAppStore } from "#/state/store";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import * as news from "../modals/tellOfGig";
import { useDoubtfulGigs } from "./useDoubtfulGigs";

test.each([
  [404, [strings.you_dont_have_this_gig]],
  // That the session is over says nothing about the gig.
  [401, []],
])("what the worker hears after %s", async (statusCode, heard) => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  const tell = jest.spyOn(news, "tellOfGig").mockImplementation();
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(
    async () =>
      new Response(JSON.stringify({ statusCode }), {
        status: statusCode,
        headers: { "Content-Type": "application/json" },
      }),
  );
  await setAuthToken("token");
  const store = createAppStore();
  // A 404 brings no gig, so the hook falls back on this one. Without it the news would go through
  // openNext, where the spy hears nothing.
  store.dispatch(
    WorkerActions.getGig.success({
      response: { entities: { gigs: { 5: { id: 5 } as never } }, result: 5 },
      payload: { shiftId: 5 },
    }),
  );
  store.dispatch(WorkerActions.setDoubt({ gigId: 5, wish: "accept" }));
  const home = await renderHook(useDoubtfulGigs, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  // After a 401 there is no call to wait for, so a short pause lets the hook deal with the answer
  // first.
  await new Promise((done) => setTimeout(done, 5));
  expect(tell.mock.calls.map(([{ text }]) => text)).toEqual(heard);
  await home.unmount();
});
