/*
 * Listens on `console.error` before rendering the icons page, so one complaint while drawing fails
 * it.
 */
import { render } from "@testing-library/react-native";
import { IconsPage } from "./IconsPage";

test("every icon and picture can be drawn on a phone", () => {
  const complaints = jest.spyOn(console, "error");
  render(<IconsPage />);
  expect(complaints).not.toHaveBeenCalled();
});
