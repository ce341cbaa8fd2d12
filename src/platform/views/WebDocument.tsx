import { useRef } from "react";
import Pdf from "react-native-pdf";
import { WebView } from "react-native-webview";
import { Configuration } from "../build/configuration";
import { device } from "../device/device";
import { openUrl } from "../links/links";

type Props = {
  url: string;
  /** How much larger than its view a PDF is at first, on Android. */
  zoom?: number;
  onLoad: () => void;
  onFail: () => void;
  /** Called with the address of each page as soon as its site has answered. */
  onAddress?: (url: string) => void;
};

/** A release loads nothing without encryption, but links in posts may ask for it. The sandbox has no other. */
const encrypted = (url: string) =>
  Configuration.build === "Development" ? url : url.replace(/^http:/i, "https:");

/** Fills its parent with a page of the web. Android's web view shows no PDF, so it has another one. */
export function WebDocument(props: Props) {
  const Document = device.os === "android" && props.url.endsWith(".pdf") ? PdfDocument : Page;
  return <Document {...props} url={encrypted(props.url)} />;
}

const PdfDocument = ({ url, zoom, onLoad, onFail }: Props) => (
  <Pdf
    source={{ uri: url }}
    trustAllCerts={false}
    scale={zoom}
    onLoadComplete={() => onLoad()}
    onError={onFail}
    renderActivityIndicator={() => <></>}
    style={{ flex: 1 }}
  />
);

/** How far a page has come, out of 1, while its site hasn't answered yet. */
const ASKING = 0.1;

/** Android no longer tells the web view which apps there are, so it would open none for these. */
const isForApp = (url: string) => /^(tel|mailto|sms):/.test(url);

function Page({ url, onLoad, onFail, onAddress }: Props) {
  const view = useRef<WebView<object>>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      // What starts with anything else is for another app.
      originWhitelist={["http://*", "https://*", "about:*", "blob:*", "tel:*", "mailto:*", "sms:*"]}
      onShouldStartLoadWithRequest={({ url: asked }) => {
        if (isForApp(asked)) openUrl(asked).catch(console.error);
        return !isForApp(asked);
      }}
      domStorageEnabled
      // By default, on Androids, each page could read the position that the app may read.
      geolocationEnabled={false}
      onLoad={() => onLoad()}
      onLoadProgress={({ nativeEvent }) =>
        nativeEvent.progress > ASKING && onAddress?.(nativeEvent.url)
      }
      onError={onFail}
      // Without memory the phone ends the page, which would stay white.
      onContentProcessDidTerminate={onFail}
      onRenderProcessGone={onFail}
      // Otherwise a link that asks for a new window does nothing on Android.
      onOpenWindow={({ nativeEvent }) =>
        view.current?.injectJavaScript(`location.href = ${JSON.stringify(nativeEvent.targetUrl)}`)
      }
    />
  );
}
