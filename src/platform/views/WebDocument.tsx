import { useRef } from "react";
import Pdf from "react-native-pdf";
import { WebView } from "react-native-webview";
import { device } from "../device/device";

type Props = {
  url: string;
  /** How much larger than its view a PDF is at first, on Android. */
  zoom?: number;
  /** Called with the address of each page that has finished loading. */
  onLoad: (url?: string) => void;
  onFail: () => void;
};

/** Fills its parent with a page of the web. Android's web view shows no PDF, so it has another one. */
export const WebDocument = (props: Props) =>
  device.os === "android" && props.url.endsWith(".pdf") ? (
    <PdfDocument {...props} />
  ) : (
    <Page {...props} />
  );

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

function Page({ url, onLoad, onFail }: Props) {
  const view = useRef<WebView>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      // What starts with anything else, like a telephone number, opens in the app for it.
      originWhitelist={["http://*", "https://*", "about:*", "blob:*"]}
      domStorageEnabled
      onLoad={({ nativeEvent }) => onLoad(nativeEvent.url)}
      onError={onFail}
      // Otherwise a link that asks for a new window does nothing on Android.
      onOpenWindow={({ nativeEvent }) =>
        view.current?.injectJavaScript(`location.href = ${JSON.stringify(nativeEvent.targetUrl)}`)
      }
    />
  );
}
