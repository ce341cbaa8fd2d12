import { WebView } from "react-native-webview";
import { device } from "../device/device";
import { linkPage, type PlaidLinkProps, readMessage } from "./link";

const siteOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].replace(/:\d+$/, "");
const isLink = (url: string) => siteOf(url) === siteOf(linkPage());

/** The page on which the user signs in to their bank. */
export const PlaidLink = ({ onMessage, onFail }: PlaidLinkProps) => (
  <WebView
    source={{ uri: linkPage() }}
    style={{ flex: 1 }}
    domStorageEnabled
    // The next user of this phone must not find the bank signed in. A sign-out clears Android's cookies,
    // and there this would clear our own session with them.
    incognito={device.os === "ios"}
    onError={onFail}
    // Without memory the phone ends the page, which would stay white.
    onContentProcessDidTerminate={onFail}
    onRenderProcessGone={onFail}
    // A bank's own page, to which Link may lead, has nothing to say here.
    onHttpError={({ nativeEvent: { url } }) => isLink(url) && onFail()}
    onMessage={({ nativeEvent: { url, data } }) => {
      const message = isLink(url) && readMessage(data);
      if (message) onMessage(message);
    }}
  />
);
