/*
 * Runs useReferral against a real store, with the install parameters mocked, and then calls the
 * function it returns as a later link would.
 */
import { renderHook, waitFor } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { getInstallParams } from "#/platform/links/branch";
import { createAppStore } from "#/state/store";
import { useReferral } from "./useReferral";

jest.mock("#/platform/links/branch");

test("the sign-up learns who and which advertisement sent the worker here", async () => {
  // The space and the ampersand test the encoding: unencoded, the & in "x&y" would look like the
  // start of another pair.
  const recruiticsParams = { a: "1 2", b: "x&y" };
  jest.mocked(getInstallParams).mockResolvedValue({ ref: "DANA20", recruiticsParams });
  const store = createAppStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(useReferral, { wrapper });

  await waitFor(() => expect(store.getState().util.passedReferredByCode).toBe("DANA20"));
  // Needs no wait of its own, since the hook stores the advertisement before the code awaited
  // above.
  expect(store.getState().onboarding.recruiticsUrlParams).toBe("a=1%202&b=x%26y");

  // A later link without an advertisement leaves the first one in place.
  result.current({ ref: "ANA10", recruiticsParams: {} });
  expect(store.getState().util.passedReferredByCode).toBe("ANA10");
  expect(store.getState().onboarding.recruiticsUrlParams).toBe("a=1%202&b=x%26y");
});
