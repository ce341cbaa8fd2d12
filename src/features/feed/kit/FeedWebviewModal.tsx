import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { siteOf } from "#/domain/feed/links";
import { device } from "#/platform/device/device";
import { openUrl } from "#/platform/links/links";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { notifyFailure } from "#/ui/dialogs/notify";
import { KelvoWebView } from "#/ui/web/KelvoWebView";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";

type Props = {
  visible: boolean;
  /** Without one it is the name of the site: a page can look like one of ours. */
  title?: string;
  url: string;
  onRequestClose: () => void;
};

/** A web page in a sheet. OPEN shows it in the phone's browser. */
export const FeedWebviewModal = ({ visible, ...page }: Props) => (
  <Window slides blurs visible={visible} onRequestClose={page.onRequestClose}>
    <Page key={page.url} {...page} />
  </Window>
);

function Page({ title, url, onRequestClose }: Omit<Props, "visible">) {
  const { paddingBottom } = useRoom();
  // A link can lead on to another site.
  const [shownUrl, setShownUrl] = useState(url);
  return (
    <View style={styles.ground}>
      <View
        role="dialog"
        aria-label={title || url}
        accessibilityViewIsModal
        style={[styles.sheet, { paddingBottom }]}
      >
        <PresentedNavigationBar
          title={title ?? siteOf(shownUrl)}
          showClose
          onPressLeft={onRequestClose}
          rightView={strings.open}
          onPressRight={() =>
            openUrl(url).catch(() => notifyFailure(strings.link_cannot_be_opened))
          }
        />
        <KelvoWebView url={url} onAddress={setShownUrl} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end" },
  sheet: { height: device.window.height * 0.9, flexShrink: 1, backgroundColor: colors.salt },
});
