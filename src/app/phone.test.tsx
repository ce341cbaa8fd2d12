import { act, configure, fireEvent, render, screen } from "@testing-library/react-native";
import { goBack, navigate } from "#/navigation/navigation";
import { DeroDoveri } from "./worker/WorkRoot";

/** The journeys walk through the browser's half of `platform`; this is the phones' half. */

// A busy machine may need longer than a second.
configure({ asyncUtilTimeout: 10_000 });

const ana = { id: 101, worker: { approved: true } };

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // Answers come when they like, which the renderer remarks on. Anything else is a fault.
  jest.spyOn(console, "error").mockImplementation((message) => {
    if (!String(message).includes("not wrapped in act")) throw new Error(message);
  });
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    const isLogin = String(input).includes("login");
    const body = isLogin || String(input).includes("me?") ? ana : {};
    const headers = {
      "Content-Type": "application/json",
      ...(isLogin && { Authorization: "token" }),
    };
    return new Response(JSON.stringify(body), { headers });
  });
});

test("a worker signs in on a phone and opens a screen over the tabs", async () => {
  await render(<DeroDoveri />);
  await fireEvent.press(await screen.findByText("Already have an account? Sign in"));
  await fireEvent.changeText(await screen.findByPlaceholderText("EMAIL"), "ana@example.com");
  await fireEvent.changeText(screen.getByPlaceholderText("PASSWORD"), "password");

  // What is typed stays while another screen lies over it.
  await fireEvent.press(screen.getByText("Forgot password?"));
  await screen.findAllByText("RESET MY PASSWORD");
  await act(goBack);

  await fireEvent.press(screen.getByRole("button", { name: "SIGN IN" }));
  await screen.findByText("GIGS");
  await act(() => navigate("GigDetail", { gigId: 1 }));
  await screen.findByText("GigDetailsScene");
});
