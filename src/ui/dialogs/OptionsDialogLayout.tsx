/*
 * Lets the user choose one reason from a list and, where that reason needs it, type a text. The
 * chosen value and the text are kept in state, and the reason, the notes and whether the answer is
 * complete are worked out from them on each drawing. The positive button stays faint and disabled
 * until the answer is complete, then hands over the value together with the notes.
 */
import { useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { reasonsFor } from "#/domain/shifts/cancellationReasons";
import { isProApp } from "#/platform/build/client";
import { device } from "#/platform/device/device";
import { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableA";
import { Exclamation } from "../artwork/Exclamation";
import { RadioCircle } from "../choices/RadioCircle";
import { DialogButtons, holdingBack } from "./DialogButtons";
import { DialogCard } from "./DialogCard";
import type { ReasonOptions } from "./options";

/**
 * Here the positive handler takes the answer with it. The one that dialogs.tsx passes closes the
 * dialog first and then calls the handler from the options.
 */
type Props = ReasonOptions & {
  onPressPositive: (reason: number, notes: string) => void;
  onPressNegative: () => void;
};

/**
 * The order of the props on DialogButtons matters. The options may replace the colors of
 * holdingBack and the grey border, but the white background of the positive button comes after
 * them and can't be changed.
 */
export function OptionsDialogLayout({
  title = "",
  titleColor = colors.chalkboard,
  optionTypes,
  onPressPositive,
  ...buttons
}: Props) {
  // Holds the value of a reason and not its place in the list. Null means that nothing is chosen
  // yet.
  const [chosen, setChosen] = useState<number | null>(null);
  // Kept apart from the choice, so that going to another reason and back doesn't lose the text.
  const [otherReason, setOtherReason] = useState("");
  const reasons = reasonsFor(isProApp ? "worker" : "business", optionTypes);
  // Undefined until a choice is made, since no reason has the value null.
  const reason = reasons.find(({ value }) => value === chosen);
  // What was typed for another reason stays in its field, and isn't sent.
  const notes = reason?.needsText ? otherReason : "";
  // A reason that needs no text is complete by itself. One that does is missing as long as its
  // field is empty: choosing it disables the button, and the first letter enables it.
  const isMissing = !reason || (reason.needsText && notes === "");
  return (
    <DialogCard name={title} padding={13} picture={<Exclamation />}>
      <Text role="heading" style={[styles.title, { color: titleColor }]}>
        {title}
      </Text>
      <View style={styles.list} role="radiogroup">
        {reasons.map(({ value, label }) => (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === chosen}
            style={styles.row}
            onPress={() => setChosen(value)}
          >
            <RadioCircle size={20} outerColor={colors.grey} isOn={value === chosen} />
            <Text style={[styles.reason, value === chosen && { color: colors.chalkboard }]}>
              {label}
            </Text>
          </Pressable>
        ))}
      </View>
      {notes ? (
        <Text style={styles.caption}>{strings.please_specify}</Text>
      ) : (
        <View style={styles.noCaption} />
      )}
      {reason?.needsText ? (
        <View style={styles.field}>
          <TextInput
            style={styles.input}
            value={otherReason}
            onChangeText={setOtherReason}
            placeholder={strings.please_specify}
            placeholderTextColor="rgba(74, 74, 74, 0.6)"
          />
        </View>
      ) : null}
      <View style={styles.buttons}>
        <DialogButtons
          {...holdingBack}
          positiveBorderAndTextColor={colors.grey}
          {...buttons}
          positiveBackgroundColor={colors.white}
          onPressPositive={() => reason && onPressPositive(reason.value, notes)}
          isDisabled={isMissing}
          positiveOpacity={isMissing ? 0.3 : 1}
        />
      </View>
    </DialogCard>
  );
}

/**
 * Spread into each text style, because a Text takes no font from the View around it.
 */
const font = { fontFamily: "ProximaNova-Regular" };

/**
 * On iOS the card's picture hangs over its upper edge, outside the flow of the content, so the
 * title needs a margin of 50 to start below it. The caption appears once the typed text has
 * replaced the placeholder that says the same, and until then noCaption holds a space of 55.
 */
const styles = StyleSheet.create({
  title: {
    ...font,
    marginTop: device.os === "ios" ? 50 : 0,
    marginBottom: 20,
    paddingHorizontal: 5,
    fontSize: 20,
    textAlign: "center",
  },
  list: { alignSelf: "stretch" },
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 5, paddingHorizontal: 10 },
  reason: { ...font, flex: 1, marginLeft: 10, fontSize: 14, color: colors.grey },
  caption: {
    ...font,
    alignSelf: "flex-start",
    marginTop: 40,
    marginLeft: 15,
    fontSize: 12,
    color: colors.grey,
  },
  noCaption: { height: 55 },
  field: {
    alignSelf: "stretch",
    marginTop: 10,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.greyOpacity80,
  },
  input: { ...font, paddingVertical: 5, fontSize: 15, color: colors.chalkboard },
  buttons: { alignSelf: "stretch", marginTop: 24 },
});
