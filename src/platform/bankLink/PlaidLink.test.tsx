import { render } from "@testing-library/react-native";
import { WebView } from "react-native-webview";
import { settings } from "../build/configuration";
import { PlaidLink } from "./PlaidLink";

jest.unmock("./PlaidLink");
jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));

test("only what the Link page says counts", async () => {
  settings.PLAID_LINK_URL = "http://localhost:8080/outside/bank-link/";
  const onMessage = jest.fn();
  await render(<PlaidLink onMessage={onMessage} onFail={() => {}} />);
  const page = jest.mocked(WebView).mock.lastCall?.[0];
  const say = (url: string, data: string) =>
    page?.onMessage?.({ nativeEvent: { url, data } } as never);

  say("http://bank.example.com/", '{"eventName":"EXIT"}');
  say("http://localhost:8080@bank.example.com/", '{"eventName":"EXIT"}');
  say("http://localhost:8080/outside/bank-link/", "hello");
  expect(onMessage).not.toHaveBeenCalled();
  say("http://localhost:4000/bank-link/", '{"eventName":"OPEN"}');
  expect(onMessage.mock.calls).toEqual([[{ eventName: "OPEN" }]]);
});
