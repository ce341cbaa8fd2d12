/*
 * Shows how many characters are used out of the limit, and a message once there are too many. It
 * only displays: nothing here stops the user from typing on.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";

const { mango, pomodoro } = colors;

type Props = {
  characterCount: number;
  /** From here on the counter warns. */
  characterCountApproachingLimitValue: number;
  characterCountExceedingLimitValue: number;
  hideOverLimitText?: boolean;
};

/** Below a text field: "412/500". */
export function CharacterCountWarning({
  characterCount,
  characterCountApproachingLimitValue,
  characterCountExceedingLimitValue: limit,
  hideOverLimitText = false,
}: Props) {
  // Exactly at the limit isn't over it. With a warning value of 450 and a limit of 500, 449 is
  // plain, 450 to 500 are bold in mango, and 501 turns pomodoro and brings the message.
  const isOver = characterCount > limit;
  // The colour for being over applies only where this is true as well, so the warning value should
  // not lie above the limit.
  const isNear = characterCount >= characterCountApproachingLimitValue;
  // The message is rendered even when empty, because as first of two children it keeps the counter
  // on the right.
  return (
    <View style={styles.row}>
      <BodyText2 style={{ color: pomodoro }}>
        {isOver && !hideOverLimitText ? strings.over_character_limit : ""}
      </BodyText2>
      <BodyText2 bold={isNear} style={isNear && { color: isOver ? pomodoro : mango }}>
        {`${characterCount}/${limit}`}
      </BodyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", minHeight: 20, marginVertical: 4 },
});
