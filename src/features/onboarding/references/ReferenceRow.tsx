/*
 * Shows a pending reference with its name and a cross that withdraws it. Withdrawing sends an
 * update that marks the reference inactive and then fetches the references again, so the store has
 * the new state. The row doesn't hide itself; whether it stays depends on the list its parent
 * draws.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isActive } from "#/domain/isActive";
import type { UserReference } from "#/domain/records/user";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { ClosePicture } from "#/ui/artwork/ClosePicture";
import { useAct } from "#/ui/hooks/useAct";
import { PendingIcon } from "#/ui/icons/status";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, Caption } from "#/ui/typography/Typography";

/**
 * Without `onPress` the name is plain text with no button role or label, and only the cross can be
 * pressed.
 */
type Props = { reference: UserReference; onPress?: () => void };

/** Somebody who vouches for the worker and hasn't answered yet. The cross withdraws them. */
export function ReferenceRow({ reference: { id, name }, onPress }: Props) {
  const dispatch = useAppDispatch();
  // While the withdrawal runs, both the name and the cross are disabled, so it can't be started
  // twice or the reference opened in the middle.
  const remove = useAct(
    () => {
      // Looks the reference up by id in a freshly fetched list and counts it as gone once it is no
      // longer active. This is handed to `carryOut` as the question whether the withdrawal has
      // taken effect.
      const isGone = whether(
        WorkerActions.getReference(),
        ({ entities }) => !isActive(entities.references?.[id]),
      );
      // The reference is switched off, not deleted, which is why lists of references have to
      // filter by `isActive`.
      return dispatch(carryOut(WorkerActions.updateReference(id, { active: false }), isGone));
    },
    () => dispatch(WorkerActions.getReference()),
  );
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole={onPress && "button"}
        accessibilityLabel={onPress && `${stringsB.edit} ${name}`}
        disabled={!onPress || remove.isBusy}
        onPress={onPress}
        style={({ pressed }) => [styles.name, pressed && { opacity: 0.2 }]}
      >
        <BodyText1 dark numberOfLines={oneLine()} style={{ flex: 1 }}>
          {name}
        </BodyText1>
        <PendingIcon />
        <Caption color={colors.mango}>{strings.pending}</Caption>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${stringsB.delete} ${name}`}
        hitSlop={12}
        disabled={remove.isBusy}
        onPress={remove.run}
        style={{ opacity: remove.isBusy ? 0.2 : 1 }}
      >
        <ClosePicture />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginHorizontal: 20 },
  name: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12 },
});
