/*
 * Lays a dimmed mask over the window with a sheet at its bottom, which has a bar with Cancel and
 * OK above the wheels passed as children. The empty pressable takes the height that is left, which
 * pushes the sheet down and makes a press beside it a cancel. Closing is up to the owner: the
 * sheet only calls back.
 */
import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { useRoom } from "../windows/AppArea";
import { useAfterRoll } from "./useAfterRoll";

type Props = PropsWithChildren<{ name: string; onCancel?: () => void; onSubmit: () => void }>;

/** The sheet under the wheels of a picker, inside its window. */
export function PickerSheet({ name, onCancel, onSubmit, children }: Props) {
  const { paddingBottom } = useRoom();
  // A wheel calls `onPick` once it has come to rest, and notes its rolls in the module of this
  // hook. Calling `onSubmit` directly during a roll would hand over the value from before it.
  const submit = useAfterRoll(onSubmit);
  return (
    <View style={styles.mask}>
      <Pressable accessible={false} onPress={onCancel} style={{ flex: 1 }} />
      <View role="dialog" aria-label={name} style={[styles.sheet, { paddingBottom }]}>
        <View style={styles.bar}>
          <Pressable
            accessibilityRole="button"
            onPress={onCancel}
            style={({ pressed }) => pressed && { opacity: 0.2 }}
          >
            <Text style={styles.button}>{strings.cancel}</Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            onPress={submit}
            style={({ pressed }) => pressed && { opacity: 0.2 }}
          >
            <Text style={[styles.button, { color: colors.basil }]}>{strings.ok}</Text>
          </Pressable>
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  sheet: { backgroundColor: colors.white },
  bar: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  button: {
    paddingVertical: 10,
    fontFamily: "ProximaNova-Regular",
    fontSize: 17,
    color: colors.chalkboard,
  },
});
