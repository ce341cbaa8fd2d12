/*
 * Lays out a notice or a plain question: image, title, subtitle, body, an optional checkbox and
 * the buttons, each left out when its option is missing. The tick is the only state, and it holds
 * back the positive button until it is set. What the layout doesn't use itself goes on to
 * DialogButtons.
 */
import { useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CheckBoxPicture } from "../artwork/CheckBoxPicture";
import { DialogButtons } from "./DialogButtons";
import { DialogCard } from "./DialogCard";
import type { StandardOptions } from "./options";

/**
 * Both handlers are required here though they are optional in the options, because draw in
 * dialogs.tsx wraps them so that a press closes the dialog even without a callback.
 */
type Props = StandardOptions & { onPressPositive: () => void; onPressNegative: () => void };

/**
 * A customSubTitle wins over subTitle. A title of mere spaces is still drawn as a heading, but
 * adds no margin of 20 above the subtitle.
 */
export function DialogLayout({
  title = "",
  titleColor = colors.basil,
  image,
  subTitle,
  customSubTitle,
  customTextBody,
  showCheckbox = false,
  customQuestion,
  positiveBackgroundColor,
  ...buttons
}: Props) {
  const [checkboxChecked, setCheckboxChecked] = useState(false);
  // Without a checkbox nothing waits, and the button works at once. While it waits, grey replaces
  // only a color that was passed in.
  const isWaiting = showCheckbox && !checkboxChecked;
  return (
    <DialogCard name={title || (subTitle ?? "")} padding={23} isRaised>
      {image ? <View style={styles.image}>{image}</View> : null}
      {title ? (
        <Text role="heading" style={[styles.title, { color: titleColor }]}>
          {title}
        </Text>
      ) : null}
      {customSubTitle ??
        (subTitle ? (
          <Text style={[styles.subTitle, { marginTop: title.trim() ? 20 : 0 }]}>{subTitle}</Text>
        ) : null)}
      {customTextBody}
      {showCheckbox ? (
        <View style={styles.question}>
          <Pressable
            role="checkbox"
            aria-checked={checkboxChecked}
            accessibilityLabel={title}
            hitSlop={12}
            onPress={() => setCheckboxChecked(!checkboxChecked)}
          >
            <CheckBoxPicture isChecked={checkboxChecked} />
          </Pressable>
          {customQuestion}
        </View>
      ) : null}
      <View style={styles.buttons}>
        <DialogButtons
          {...buttons}
          positiveBackgroundColor={
            positiveBackgroundColor && isWaiting ? colors.grey : positiveBackgroundColor
          }
          isDisabled={isWaiting}
          isPositiveBold
        />
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  image: { marginTop: 10, marginBottom: 20 },
  title: {
    paddingHorizontal: 10,
    fontFamily: "ProximaNova-Bold",
    fontSize: 22,
    textAlign: "center",
  },
  subTitle: {
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    color: colors.blackTitle,
    textAlign: "center",
  },
  question: { flexDirection: "row", marginTop: 25 },
  buttons: { alignSelf: "stretch", marginTop: 21 },
});
