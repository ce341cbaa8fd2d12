import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import type { WebDocument } from "#/platform/views/WebDocument";
import { KelvoWebView } from "./KelvoWebView";

let shown: ComponentProps<typeof WebDocument> | null = null;
jest.mock("#/platform/views/WebDocument", () => ({
  WebDocument(props: ComponentProps<typeof WebDocument>) {
    shown = props;
    return null;
  },
}));

beforeEach(() => {
  shown = null;
});

test("a page that can't be loaded can be tried again", async () => {
  await render(<KelvoWebView url="https://example.com/terms.pdf" />);
  await act(async () => shown?.onFail());

  // Emptied so that onLoad below can only come from a document drawn after the press.
  shown = null;
  await fireEvent.press(screen.getByText("TRY AGAIN"));
  await act(async () => shown?.onLoad());
  expect(screen.queryByText("TRY AGAIN")).toBeNull();
});

test.each(["javascript:alert(1)", "file:///etc/hosts", "com.kelvo.work://me", " https://a.b", ""])(
  "only web pages are opened, not %j",
  async (url) => {
    await render(<KelvoWebView url={url} />);
    expect(shown).toBeNull();
  },
);
