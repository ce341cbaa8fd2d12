/*
 * Stacks a title line, one paragraph with a bar at its left for each bullet text, and a closing
 * text if there is one. Everything comes from the props. The title line is a `Pressable` in any
 * case, but screen readers meet it as one button only when there is a press handler; otherwise it
 * is not accessible as a whole, which leaves a `Tooltip` inside it reachable on its own.
 */
import type { ComponentType, ReactElement } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText2, Caption } from "../typography/Typography";

type Props = {
  /**
   * Appears in capitals, because `Caption` converts it.
   */
  title: string;
  /**
   * Each text is also the React key of its row, so the texts of one box must differ. An empty list
   * leaves just the title and the bottom text.
   */
  bulletTexts: readonly string[];
  bottomText?: string;
  /** Drawn after the title. */
  Icon?: ComponentType;
  /** Stands after the icon. */
  Tooltip?: ReactElement;
  /** A press on the title. */
  onPressQuestionMark?: () => void;
};

/** The pale green box that lists the breaks of a gig. */
export function BulletedInstructionTextBox({
  title,
  bulletTexts,
  bottomText,
  Icon,
  Tooltip,
  onPressQuestionMark,
}: Props) {
  return (
    <View style={styles.box}>
      <Pressable
        accessible={onPressQuestionMark !== undefined}
        accessibilityRole={onPressQuestionMark && "button"}
        onPress={onPressQuestionMark}
        style={styles.title}
      >
        <Caption color={colors.basil}>{title}</Caption>
        {Icon ? (
          <View style={styles.icon}>
            <Icon />
          </View>
        ) : null}
        {Tooltip}
      </Pressable>
      {bulletTexts.map((text) => (
        <View key={text} style={styles.bullet}>
          <BodyText2 style={styles.text}>{text}</BodyText2>
        </View>
      ))}
      {bottomText ? (
        <View style={{ paddingHorizontal: 4 }}>
          <BodyText2 style={styles.text}>{bottomText}</BodyText2>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 13, backgroundColor: colors.qvBgGreen },
  title: { flexDirection: "row", alignItems: "center", marginBottom: 10 },
  icon: { marginLeft: 5 },
  bullet: {
    marginBottom: 8,
    marginLeft: 3,
    paddingHorizontal: 12,
    borderLeftWidth: 3,
    borderLeftColor: colors.basil,
  },
  text: { color: colors.basil },
});
