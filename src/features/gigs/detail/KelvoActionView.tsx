/*
 * Draws the action button of a gig in one of two forms. The normal form is a plain fixed button,
 * and the info form is a row with the gig's state and a countdown beside the button. Only the row
 * needs the clock, so it is a component of its own and the plain button doesn't depend on the
 * minute.
 */
import { PixelRatio, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_HEIGHT, Shadow, scale } from "#/domain/constants/sizes";
import type { Shift } from "#/domain/records/shift";
import { isDelay } from "#/domain/shifts/actions";
import { colorsFor, getDaysOrHours, getInfo } from "#/domain/shifts/status";
import { Countdown } from "#/shared/shifts/Countdown";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useNow } from "#/ui/hooks/useNow";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";

type Props = {
  gig: Shift;
  title: string;
  /** "info" also tells how far away the gig is. */
  type?: "normal" | "info";
  isLoading: boolean;
  onPress: () => void;
};

/** What the worker can do with a gig, at the foot of its screen. */
export function KelvoActionView({ gig, title, type = "normal", isLoading, onPress }: Props) {
  if (type === "normal") {
    return <ActionButtonView fixed title={title} isLoading={isLoading} onPress={onPress} />;
  }
  return <StatusRow gig={gig} title={title} isLoading={isLoading} onPress={onPress} />;
}

function StatusRow({ gig, title, isLoading, onPress }: Omit<Props, "type">) {
  // One instant feeds the colour, the text and the countdown, so they can't disagree within a
  // render.
  const now = useNow("minute");
  // Paints the countdown and the button alike. The text takes this colour only for a delay and
  // otherwise keeps the one from its style.
  const color = colorsFor(gig, now);
  return (
    <View style={styles.row}>
      <View style={styles.status}>
        <Text
          numberOfLines={2}
          maxFontSizeMultiplier={1.5}
          style={[styles.info, isDelay(gig, now) && { color }]}
        >
          {getInfo(gig, now)}
        </Text>
        <Countdown text={getDaysOrHours(gig, now)} color={color} />
      </View>
      <KelvoButton
        isLoading={isLoading}
        onPress={onPress}
        style={[styles.button, { backgroundColor: color }]}
        labelSize={12}
        textStyle={{ letterSpacing: 0.75 }}
      >
        {title}
      </KelvoButton>
    </View>
  );
}

/**
 * The status asks for 120 times the font scale, and the button for at least 148 times scale. With
 * scale at 1, gap and padding add 44, so the row needs 312 at normal text and fits a width of 390.
 * At font scale 2 it needs 432, and the button wraps below, where its automatic left margin keeps
 * it on the right.
 */
const styles = StyleSheet.create({
  row: {
    ...Shadow(7.5, -2),
    flexDirection: "row",
    // With large text the button goes below.
    flexWrap: "wrap",
    alignItems: "center",
    gap: 10,
    minHeight: ACTION_BUTTON_HEIGHT,
    paddingVertical: 4,
    paddingHorizontal: 17,
    backgroundColor: colors.white,
  },
  status: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 120 * PixelRatio.getFontScale(),
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
  },
  info: {
    flexShrink: 1,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: colors.blackTitle,
  },
  button: { minWidth: 148 * scale, marginLeft: "auto", minHeight: 37 },
});
