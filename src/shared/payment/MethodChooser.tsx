/*
 * Shows a tile for each entry of `payoutKinds` as a radio group, with the chosen one outlined. It
 * holds no state: a press calls `chooseMethod` with the tile's type, and the outline moves only
 * when the parent passes the new value back as `chosen`. A name may hold a line break, which the
 * accessibility label replaces with a space.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { PayoutType } from "#/navigation/routes";
import { strings } from "#/strings/tableB";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { payoutKinds } from "./payoutKinds";

/**
 * A press on the tile that is already chosen calls `chooseMethod` again with the same type.
 */
type Props = { chosen: PayoutType; chooseMethod: (type: PayoutType) => void };

/** How somebody wants to be paid. It stands above the form of that method. */
export const MethodChooser = ({ chosen, chooseMethod }: Props) => (
  <>
    <SectionHeader title={strings.payment_methods} style={styles.title} />
    <View role="radiogroup" style={styles.row}>
      {payoutKinds.map(({ type, name, icon }) => (
        <Pressable
          key={type}
          role="radio"
          aria-checked={type === chosen}
          accessibilityLabel={name.replace("\n", " ")}
          onPress={() => chooseMethod(type)}
          style={[styles.tile, type === chosen && styles.chosen]}
        >
          {icon}
          <Text maxFontSizeMultiplier={1.3} style={styles.name}>
            {name}
          </Text>
        </Pressable>
      ))}
    </View>
  </>
);

/**
 * `chosen` comes after `tile` in the style array, so its border width and colour win.
 */
const styles = StyleSheet.create({
  title: { marginTop: 20, marginHorizontal: 20 },
  row: { flexDirection: "row", gap: 10, padding: 20 },
  tile: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 96,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  chosen: { borderWidth: 2, borderColor: colors.basil },
  name: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 12,
    color: colors.blackTitle,
    textAlign: "center",
  },
});
