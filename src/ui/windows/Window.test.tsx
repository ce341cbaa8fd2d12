/*
 * Types into a controlled field inside a Window and looks at what is written back to the native
 * field. The new value takes a detour: Window puts its children into the shared map, and the layer
 * in AppArea draws them from there. Were it to arrive late, the old text would be written over the
 * typed one.
 */
import { act, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Provider } from "react-redux";
import { TextInput } from "#/platform/inputs/TextInput";
import { createAppStore } from "#/state/store";
import { AppArea } from "./AppArea";
import { Window } from "./Window";

// The phones' own field: the usual one of tests has no text of its own.
const mockWrite = jest.fn();
jest.unmock("react-native/Libraries/Components/TextInput/TextInput");
jest.mock(
  "react-native/Libraries/Components/TextInput/RCTSingelineTextInputNativeComponent",
  () => {
    // Jest lifts this factory above the imports, so it has to fetch React itself.
    const { Component, createElement } = jest.requireActual("react");
    class Field extends Component {
      render = () => createElement("Field", this.props);
    }
    const setTextAndSelection = (_field: unknown, _count: number, text: string) => mockWrite(text);
    return { __esModule: true, default: Field, Commands: { setTextAndSelection } };
  },
);

function Owner({ clean }: { clean: (text: string) => string }) {
  const [name, setName] = useState("Ana Daz");
  return (
    <Window visible onRequestClose={() => {}}>
      <TextInput testID="name" value={name} onChangeText={(text) => setName(clean(text))} />
    </Window>
  );
}

// The typed "Ana Diaz" replaces "Ana Daz". Kept as it is, it needs no write; cut to "Ana D", it
// differs from what the field holds and needs one.
test.each<[string, (text: string) => string, string[]]>([
  ["stays, and the caret with it", (text) => text, []],
  ["is written anew only where it has to change", () => "Ana D", ["Ana D"]],
])("what is typed in a window %s", async (_what, clean, written) => {
  await render(
    <Provider store={createAppStore()}>
      <AppArea>
        <Owner clean={clean} />
      </AppArea>
    </Provider>,
  );
  const event = { nativeEvent: { text: "Ana Diaz", eventCount: 1 } };
  await act(async () => screen.getByTestId("name").props.onChange(event));
  expect(mockWrite.mock.calls.flat()).toEqual(written);
});
