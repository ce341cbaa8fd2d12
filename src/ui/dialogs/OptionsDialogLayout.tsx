import { useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isProApp } from "#/platform/build/client";
import { device } from "#/platform/device/device";
import { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableA";
import { Exclamation } from "../artwork/Exclamation";
import { RadioCircle } from "../choices/RadioCircle";
import { DialogButtons, holdingBack } from "./DialogButtons";
import { DialogCard } from "./DialogCard";
import type { ReasonOptions } from "./options";

type Props = ReasonOptions & {
  onPressPositive: (reason: number, otherReason: string) => void;
  onPressNegative: () => void;
};

const OTHER = 40;

/** By value, in the order in which each app lists them. */
const offered = isProApp ? [10, 20, 30, OTHER] : [50, 60, 70, OTHER];

const labels: Record<string, string> = {
  BOOKED_BY_ACCIDENT: strings.book_gig_by_accident,
  GIG_TOO_FAR: strings.gig_too_far_away,
  OTHER_GIG_TOO_CLOSE_TO_START_AND_END_TIME: strings.scheduling_conflict,
  USED_OTHER_SERVICE: strings.used_other_service,
  UNSURE_SHIFT_WOULD_BE_FILLED: strings.unsure_shift_would_be_filled,
  FILLED_BY_CURRENT_EMPLOYEE: strings.filled_by_current_employee,
  OTHER: strings.other,
};

export function OptionsDialogLayout({
  title = "",
  titleColor = colors.chalkboard,
  optionTypes,
  onPressPositive,
  ...buttons
}: Props) {
  const [reason, setReason] = useState<number | null>(null);
  const [otherReason, setOtherReason] = useState("");
  const isMissing = reason === null || (reason === OTHER && otherReason === "");
  const reasons = offered.flatMap((value) => optionTypes[value] ?? []);
  return (
    <DialogCard name={title} padding={13} picture={<Exclamation />}>
      <Text role="heading" style={[styles.title, { color: titleColor }]}>
        {title}
      </Text>
      <View style={styles.list} role="radiogroup">
        {reasons.map(({ value, code }) => (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === reason}
            style={styles.row}
            onPress={() => setReason(value)}
          >
            <RadioCircle size={20} outerColor={colors.grey} isOn={value === reason} />
            <Text style={[styles.reason, value === reason && { color: colors.chalkboard }]}>
              {labels[code]}
            </Text>
          </Pressable>
        ))}
      </View>
      {otherReason ? (
        <Text style={styles.caption}>{strings.please_specify}</Text>
      ) : (
        <View style={styles.noCaption} />
      )}
      {reason === OTHER ? (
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
          onPressPositive={() => reason !== null && onPressPositive(reason, otherReason)}
          isDisabled={isMissing}
          positiveOpacity={isMissing ? 0.3 : 1}
        />
      </View>
    </DialogCard>
  );
}

const font = { fontFamily: "ProximaNova-Regular" };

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
