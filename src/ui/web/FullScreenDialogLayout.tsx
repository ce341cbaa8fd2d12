/*
 * Shows one web address in a window above the app, under a bar with its title. The bar's button
 * and a request to close the window both end in onPressCustomBack. Nothing here hides the window,
 * so it stays until the caller stops drawing this component.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "../bars/PresentedNavigationBar";
import { Window } from "../windows/Window";
import { KelvoWebView } from "./KelvoWebView";

type Props = { url: string; title?: string; onPressCustomBack: () => void };

/** A policy or a help page above everything, for as long as it is drawn. */
export function FullScreenDialogLayout({
  url,
  title = strings.deactivation_policy,
  onPressCustomBack,
}: Props) {
  // The empty list reports once per mounting, so another url given to the same page isn't reported
  // again.
  useEffect(() => workAnalytics.fullScreenDialogOnPressLink(), []);
  return (
    <Window visible onRequestClose={onPressCustomBack}>
      <View style={[ModalStyle.container, styles.page]}>
        <PresentedNavigationBar title={title} showClose onPressLeft={onPressCustomBack} />
        <KelvoWebView url={url} />
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });
