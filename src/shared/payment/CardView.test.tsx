/*
 * Checks that the card form keeps every field when a phone fills in all of them together.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createAppStore } from "#/state/store";
import { CardView } from "./CardView";

test("a card that the phone fills in at once stays whole", async () => {
  await render(
    <Provider store={createAppStore()}>
      <CardView isSubmitting={false} onCreateMethod={jest.fn()} />
    </Provider>,
  );
  const fields = ["NAME ON CARD", /XXXX/, "MM", "YY", "CVC"].map((name) =>
    screen.getByPlaceholderText(name),
  );
  const texts = ["Gia Ferro", "4242424242424242", "3", "2031", "123"];
  // The outer act holds back rendering until all five changes are in, so each handler still sees
  // the empty form. A handler that built the new state from that form would keep only the last
  // field.
  await act(async () => {
    for (const [i, field] of fields.entries()) fireEvent.changeText(field, texts[i]);
  });
  expect(fields.map(({ props }) => props.value)).toEqual([
    "Gia Ferro",
    "4242 4242 4242 4242",
    "03",
    "31",
    "123",
  ]);
});
