import { act, configure, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
// biome-ignore lint/plugin: this test plays the phone.
import { BackHandler, Linking } from "react-native";
import { PanGestureHandler } from "react-native-gesture-handler";
import { SIGN_UP_STEP } from "#/domain/constants/signUp";
import { goBack, isInFront, navigate } from "#/navigation/navigation";
import { storage } from "#/platform/storage/storage";
import { clearAllDataInDeviceStorage, setAuthToken } from "#/state/session";
import { DeroDoveri } from "./worker/WorkRoot";

/** The journeys walk through the browser's half of `platform`; this is the phones' half. */

// A busy machine may need longer than a second.
configure({ asyncUtilTimeout: 10_000 });

const ana = { id: 101, worker: { approved: true, w9Verified: true } };
const gig = {
  id: 1,
  active: true,
  acceptedShiftOfferId: 2,
  acceptedShiftOfferUserId: ana.id,
  startsAt: new Date(Date.now() + 24 * 3_600_000).toISOString(),
  endsAt: new Date(Date.now() + 30 * 3_600_000).toISOString(),
};
/** By a part of the address. */
const answers: [string, unknown][] = [
  ["login", ana],
  ["me?", ana],
  ["me/shifts/1", gig],
  ["me/equipment", []],
];

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // Answers come when they like, which the renderer remarks on. Anything else is a fault.
  jest.spyOn(console, "error").mockImplementation((message) => {
    if (!String(message).includes("not wrapped in act")) throw new Error(message);
  });
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    const address = String(input);
    const isLogin = address.includes("login");
    const [, body = {}] = answers.find(([part]) => address.includes(part)) ?? [];
    const headers = {
      "Content-Type": "application/json",
      ...(isLogin && { Authorization: "token" }),
    };
    return new Response(JSON.stringify(body), { headers });
  });
});

test("a worker signs in on a phone and opens a screen over the tabs", async () => {
  const { unmount } = await render(<DeroDoveri />);
  await fireEvent.press(await screen.findByText("Already have an account? Sign in"));
  // Phones add a space behind a word that they have proposed.
  await fireEvent.changeText(await screen.findByPlaceholderText("EMAIL"), "ana@example.com ");
  await fireEvent.changeText(screen.getByPlaceholderText("PASSWORD"), "password");

  // What is typed stays while another screen lies over it.
  await fireEvent.press(screen.getByText("Forgot password?"));
  await screen.findAllByText("RESET MY PASSWORD");
  await act(goBack);

  // It takes no press while it has just come back.
  await act(() => new Promise((done) => setTimeout(done, 600)));
  await fireEvent.press(screen.getByRole("button", { name: "SIGN IN" }));
  await screen.findByText("GIGS");
  // Whoever scrolls a form up must not close it.
  await act(() => navigate("AddSkill"));
  expect(screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)?.props.enabled).toBe(false);
  await act(() => navigate("GigDetail", { gigId: gig.id }));
  await screen.findByText("CANCEL GIG");

  // BACK ends the window of an Android alone. A link opens the next one.
  await unmount();
  jest.spyOn(Linking, "getInitialURL").mockResolvedValueOnce("https://link.example.com/invite");
  await render(<DeroDoveri />);
  await waitFor(() => expect(isInFront("Referrals")).toBe(true));
});

test("after a restart the back key leads one page back in an unfinished sign-up", async () => {
  // The phone asks first who came last.
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  const press = {} as Parameters<(typeof listeners)[0]>[0];
  await clearAllDataInDeviceStorage();
  await setAuthToken("token");
  ana.worker.approved = false;
  await storage.set("registrationPage", String(SIGN_UP_STEP.USER_REFERENCES));
  const job = {
    location: { name: "Harbor Grill" },
    roles: [{ role: "Cook", from: null, to: null }],
  };
  await storage.set("experiences", JSON.stringify([job]));
  const { unmount } = await render(<DeroDoveri />);
  await screen.findByText("REFERENCE CHECK");
  await act(async () => listeners.findLast((listener) => listener(press)));
  expect(screen.getByText("REFERENCE CHECK")).toBeTruthy();
  expect(await storage.get("registrationPage")).toBe(String(SIGN_UP_STEP.WORK_HISTORY));

  // The next window of an Android has the same store.
  await unmount();
  await render(<DeroDoveri />);
  expect(await screen.findAllByText("Harbor Grill")).toHaveLength(1);
});
