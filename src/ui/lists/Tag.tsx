/*
 * Draws a short text in a small pill whose colours follow from boolean flags. The flags are looked
 * up in the order of `looks`, and without one the tag is grey.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Caption } from "../typography/Typography";

const { basil, mint, mango, flan, pomodoro, spritz, chalkboard, plum, lavender } = colors;

/** The first one that is on counts. */
const looks = {
  basil: { color: basil, backgroundColor: mint },
  mango: { color: mango, backgroundColor: flan },
  pomodoro: { color: pomodoro, backgroundColor: spritz },
  chalkboard: { color: chalkboard, backgroundColor: colors.porcelain },
  plum: { color: plum, backgroundColor: lavender },
};

type Look = keyof typeof looks;

/**
 * Keys come in the order they are written, so moving an entry in `looks` changes which flag wins.
 */
const names = Object.keys(looks) as Look[];

type Props = Partial<Record<Look, boolean>> & {
  copy: string;
  extraPadding?: boolean;
  maxFontSizeMultiplier?: number;
};

/** A small coloured mark, like the status of an application. */
export function Tag({ copy, extraPadding = false, maxFontSizeMultiplier, ...flags }: Props) {
  // With both `plum` and `mango` on, this finds `mango`, which stands earlier.
  const name = names.find((look) => flags[look]);
  const { color, backgroundColor } = name
    ? looks[name]
    : { color: colors.steel, backgroundColor: colors.porcelain };
  // The extra padding widens only the sides, from 5 to 10.
  return (
    <View style={[styles.pill, { backgroundColor }, extraPadding && { paddingHorizontal: 10 }]}>
      <Caption color={color} style={{ textAlign: "center" }} {...{ maxFontSizeMultiplier }}>
        {copy}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { padding: 5, borderRadius: 1 },
});
