/*
 * Lays out a full page notice: an optional cross, a picture, a title and text that scroll, and
 * below them the page dots and one button. It holds no state, and the scenes that use it decide
 * where each press leads. The strip at the top keeps its height without a cross, so the content
 * starts at the same place on both pages.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { PageDots } from "#/ui/pager/PageDots";
import { Header2 } from "#/ui/typography/Typography";

type Props = {
  picture: ReactNode;
  title: string;
  /** What stands below the title. */
  children: ReactNode;
  /** 0 or 1. */
  page: number;
  /**
   * Gets the number of the pressed dot. The scenes act only on the number of the other page.
   */
  onPressPage: (page: number) => void;
  buttonTitle: string;
  onPress: () => void;
  /** Without it the page has no cross. */
  onClose?: () => void;
};

/** One of the two pages that announce the end of booking in this app. */
export const NoticePage = ({
  picture,
  title,
  children,
  page,
  onPressPage,
  buttonTitle,
  onPress,
  onClose,
}: Props) => (
  <View style={styles.page}>
    <View style={{ height: CLOSE_BUTTON_SIZE }}>
      {onClose ? <CloseButton align="left" onPress={onClose} /> : null}
    </View>
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.picture}>{picture}</View>
      <Header2 role="heading" style={styles.title}>
        {title}
      </Header2>
      {children}
    </ScrollView>
    <PageDots count={2} index={page} onPress={onPressPage} gap={8} style={{ marginVertical: 16 }} />
    <KelvoButton style={styles.button} textStyle={{ opacity: 1 }} onPress={onPress}>
      {buttonTitle}
    </KelvoButton>
  </View>
);

/**
 * Read once, when the module loads, so the sizes below don't follow a later change of the window.
 * In a window of 400 by 800 the picture is 360 by 360, and the button at least 52 high.
 */
const { height, width } = device.window;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: "center", gap: 16, padding: 20 },
  picture: {
    width: width * 0.9,
    height: height * 0.45,
    alignItems: "center",
    justifyContent: "center",
  },
  title: { fontSize: 22, textAlign: "center" },
  button: { minHeight: height * 0.065 },
});
