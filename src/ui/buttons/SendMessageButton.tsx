/*
 * Draws an outlined button with a chat icon and a fixed label, and calls `sendMessage` on a press.
 * Icon and label are centred as a pair in at least 140 points of width, and a longer translation
 * widens the button.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { ChatIconSmall } from "../icons/actions";
import { Caption } from "../typography/Typography";

export const SendMessageButton = ({ sendMessage }: { sendMessage: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={sendMessage}
    style={({ pressed }) => [styles.button, pressed && { opacity: 0.2 }]}
  >
    <View style={styles.icon}>
      <ChatIconSmall color={colors.smoke} />
    </View>
    <Caption color={colors.chalkboard} style={styles.label}>
      {strings.send_message}
    </Caption>
  </Pressable>
);

/**
 * The outer margins of icon and label are both 10, which keeps the pair even within the border.
 * The icon is centred together with its top margin, so it sits 1.25 below the middle.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "flex-start",
    minWidth: 140,
    minHeight: 26,
    borderWidth: 1,
    borderColor: colors.smoke,
  },
  icon: { marginTop: 2.5, marginLeft: 10 },
  label: { marginLeft: 5, marginRight: 10 },
});
