/*
 * Shows the web page whose address came with the navigation parameters, under a bar with the title
 * given beside it and a way back.
 */
import { View } from "react-native";
import { useScreen } from "#/navigation/useScreen";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoWebView } from "#/ui/web/KelvoWebView";

/** The terms, the help pages and other documents. */
export function WebViewScene() {
  const { params, goBack } = useScreen("WebView");
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={params.title} showBack onPressLeft={goBack} />
      <KelvoWebView url={params.url} />
    </View>
  );
}
