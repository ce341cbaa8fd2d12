import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { goBack, navigate } from "#/navigation/navigation";
import { ZoroZuzeze } from "./business/BookRoot";
import { DeroDoveri } from "./worker/WorkRoot";

/** The journeys walk through the browser's half of `platform`; this is the phones' half. */

const people = {
  worker: { id: 101, worker: { approved: true } },
  business: { id: 201, organizations: [{ id: 301 }] },
};

function answerAs(person: object) {
  // Answers come when they like, which the renderer would remark on each time.
  for (const method of ["log", "warn", "error"] as const) {
    jest.spyOn(console, method).mockImplementation(() => {});
  }
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    const body = /login|me\?/.test(String(input)) ? person : {};
    const headers = { "Content-Type": "application/json", Authorization: "token" };
    return new Response(JSON.stringify(body), { headers });
  });
}

test("a worker signs in on a phone and opens a screen over the tabs", async () => {
  answerAs(people.worker);
  await render(<DeroDoveri />);
  await fireEvent.changeText(await screen.findByPlaceholderText("Email"), "ana@example.com");
  // What is typed stays while another screen lies over it.
  await act(() => navigate("ForgotPassword"));
  await screen.findByText("ForgetPasswordScene");
  await act(goBack);
  expect(screen.getByDisplayValue("ana@example.com")).toBeTruthy();
  await fireEvent.press(screen.getByText("SIGN IN"));
  expect(await screen.findByText("FeedScene")).toBeTruthy();
  await act(() => navigate("GigDetail", { gigId: 1 }));
  expect(await screen.findByText("GigDetailsScene")).toBeTruthy();
});

test("a business finds itself signed in", async () => {
  answerAs(people.business);
  await render(<ZoroZuzeze />);
  expect(await screen.findByText("CalendarScene")).toBeTruthy();
});
