import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useBackKey } from "#/navigation/useBackKey";
import { device } from "#/platform/device/device";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { DarkBars } from "#/ui/windows/DarkBars";
import { BackgroundImage } from "../BackgroundImage";
import { StepIndicatorView } from "./StepIndicatorView";

type Props = PropsWithChildren<{
  title: string;
  /** One for each step. */
  labels: readonly string[];
  currentStep: number;
  /** The arrow and the phone's back key. */
  onBack: () => void;
  isLoading?: boolean;
}>;

/** A form of several steps under a picture, which runs up behind the status bar. */
export function StepIndicatorBackgroundView({
  title,
  labels,
  currentStep,
  onBack,
  isLoading = false,
  children,
}: Props) {
  useBackKey(onBack);
  return (
    <View style={styles.screen}>
      <DarkBars top={WALL} bottom={colors.white} />
      <View style={styles.picture}>
        <BackgroundImage />
      </View>
      <PresentedNavigationBar
        showBack
        title={title}
        leftIconColor={colors.white}
        onPressLeft={onBack}
        style={styles.bar}
        textStyle={styles.title}
      />
      <View style={styles.steps}>
        <StepIndicatorView labels={labels} currentStep={currentStep} />
      </View>
      <View style={styles.content}>{isLoading ? activityIndicator("large") : children}</View>
    </View>
  );
}

const isIOS = device.os === "ios";

/** Of the picture, where the bar of an Android phone goes on with it. */
const WALL = "#0D6432";

/** Its lamps hang above the screen, where they don't shine through the names of the steps. */
const HIDDEN = isIOS ? 150 : 250;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", paddingTop: isIOS ? device.insets.top : 0 },
  picture: { position: "absolute", top: -HIDDEN, left: 0, right: 0, height: HIDDEN + 224 },
  bar: { backgroundColor: "transparent", borderBottomWidth: 0 },
  title: { fontFamily: "BebasNeueRegular", fontSize: 24, lineHeight: 28, color: colors.white },
  steps: { minHeight: 55, paddingTop: 10, paddingBottom: 15 },
  content: { flex: 1, backgroundColor: colors.white },
});
