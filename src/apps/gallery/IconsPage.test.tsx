/*
 * Renders the icon gallery once and fails if console.error was called, which is where React
 * reports bad props and duplicate keys.
 */
import { NavigationContext } from "@react-navigation/native";
import { render } from "@testing-library/react-native";
import { IconsPage } from "./IconsPage";

const screen = { isFocused: () => true, addListener: () => () => {} } as never;

test("every icon and picture can be drawn on a phone", () => {
  // The spy must precede render to catch complaints made while drawing.
  const complaints = jest.spyOn(console, "error");
  render(
    <NavigationContext.Provider value={screen}>
      <IconsPage />
    </NavigationContext.Provider>,
  );
  expect(complaints).not.toHaveBeenCalled();
});
