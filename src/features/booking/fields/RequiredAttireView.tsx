/*
 * Offers the attires as a row of radio options: no preference first, then those of the house, then
 * the custom one. The parent holds the choice: each tap on another option and each change of the
 * text passes a complete `AttireChoice` to `onChange`. Below the row stands either the input for
 * the custom text or the description of the chosen attire, if it has one.
 */
import { useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import {
  type AttireChoice,
  chooseAttire,
  isCustomAttire,
  noAttire,
  typeAttire,
} from "#/domain/booking/attire";
import { CUSTOM_ATTIRE_NAME } from "#/domain/constants/booking";
import { colors } from "#/domain/constants/colors";
import type { Attire } from "#/domain/records/booking";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { FieldTitle } from "./FieldTitle";

type Props = {
  attire: AttireChoice;
  /** What the role can wear at the location. */
  attires: readonly Attire[];
  /**
   * Gets the whole choice and not just what changed. While a custom text is typed, it is called
   * for each change of the text.
   */
  onChange: (attire: AttireChoice) => void;
};

/** What the Pros have to wear: nothing special, an attire of the house, or a text. */
export function RequiredAttireView({ attire, attires, onChange }: Props) {
  const row = useRef<ScrollView>(null);
  const isCustom = isCustomAttire(attire);
  // What was ordered last can come later than the row.
  useEffect(() => {
    // `onContentSizeChange` alone wouldn't do: when the choice turns custom and the options stay
    // the same, the content keeps its size and that event doesn't come.
    if (isCustom) row.current?.scrollToEnd({ animated: false });
  }, [isCustom]);
  // This has to stay below the hooks. Returning above them would change how many hooks run once
  // the attires arrive, which React doesn't allow. Without attires the whole field is left out,
  // including "no preference" and the custom text.
  if (attires.length === 0) return null;
  // A text that was typed is there again when the choice returns to it.
  const { customAttire } = attire;
  // A custom entry among `attires` is filtered out, because the custom option is appended anyway
  // and would stand there twice, with the same key if the names match. Two attires of the house
  // and one custom entry thus give four options.
  const options = [
    {
      name: "no preference",
      isSelected: attire.id === null,
      choice: { ...noAttire, customAttire },
    },
    ...attires
      .filter((one) => !isCustomAttire(one))
      .map((one) => ({
        name: one.name,
        isSelected: one.id === attire.id,
        choice: { ...chooseAttire(one), customAttire },
      })),
    { name: CUSTOM_ATTIRE_NAME, isSelected: isCustom, choice: typeAttire(customAttire) },
  ];
  return (
    <View>
      <FieldTitle title="ATTIRE" />
      <ScrollView
        ref={row}
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // It is the last one, and would lie off the edge in a form that opens with it.
        onContentSizeChange={() => isCustom && row.current?.scrollToEnd({ animated: false })}
        style={styles.options}
        contentContainerStyle={{ gap: 8, paddingHorizontal: 20 }}
      >
        {options.map(({ name, isSelected, choice }) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={isSelected}
            accessibilityLabel={name}
            onPress={() => isSelected || onChange(choice)}
            style={[styles.option, isSelected && styles.selected]}
          >
            <Caption color={isSelected ? colors.basil : colors.chalkboard}>{name}</Caption>
          </Pressable>
        ))}
      </ScrollView>
      {isCustom ? (
        <View style={{ marginHorizontal: -20 }}>
          <FloatingLabelTextInput
            placeholder="CUSTOM ATTIRE"
            multiline
            small
            header={10}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            value={attire.customAttire}
            onChangeText={(text) => onChange(typeAttire(text))}
          />
        </View>
      ) : null}
      {!isCustom && attire.description ? (
        <BodyText2 dark style={styles.description}>
          {attire.description}
        </BodyText2>
      ) : null}
    </View>
  );
}

/**
 * The negative margin lets the row scroll out beyond the sides of the field by 20, and the equal
 * padding of its content keeps the first option in line with the title.
 */
const styles = StyleSheet.create({
  options: { flexGrow: 0, marginTop: 8, marginHorizontal: -20 },
  option: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.smoke,
  },
  selected: { borderColor: colors.basil, backgroundColor: colors.qvBgGreen },
  description: {
    marginTop: 12,
    paddingLeft: 12,
    borderLeftWidth: 3,
    borderLeftColor: colors.basil,
  },
});
