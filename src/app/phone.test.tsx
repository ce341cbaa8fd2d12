import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { goBack, navigate } from "#/navigation/navigation";
import { DeroDoveri } from "./worker/WorkRoot";

/** The journeys walk through the browser's half of `platform`; this is the phones' half. */

const ana = { id: 101, worker: { approved: true } };

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // Answers come when they like, which the renderer remarks on. Anything else is a fault.
  jest.spyOn(console, "error").mockImplementation((message) => {
    if (!String(message).includes("not wrapped in act")) throw new Error(message);
  });
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    const body = /login|me\?/.test(String(input)) ? ana : {};
    const headers = { "Content-Type": "application/json", Authorization: "token" };
    return new Response(JSON.stringify(body), { headers });
  });
});

test("a worker signs in on a phone and opens a screen over the tabs", async () => {
  await render(<DeroDoveri />);
  await fireEvent.changeText(await screen.findByPlaceholderText("EMAIL"), "ana@example.com");

  // What is typed stays while another screen lies over it.
  await act(() => navigate("ForgotPassword"));
  await screen.findAllByText("RESET MY PASSWORD");
  await act(goBack);
  expect(screen.getByDisplayValue("ana@example.com")).toBeTruthy();

  await fireEvent.press(screen.getByText("SIGN IN"));
  await screen.findByText("GIGS");
  await act(() => navigate("GigDetail", { gigId: 1 }));
  await screen.findByText("GigDetailsScene");
});
