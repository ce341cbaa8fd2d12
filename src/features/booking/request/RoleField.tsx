/*
 * Offers the roles in two ways, as a plain list and as a page of descriptions, and sets the number
 * of Pros beside them. Both ways end in the same onChange with the value of the role. The parent
 * holds the role and the number; this field only remembers which of the two windows is open.
 * Without roles the cell is disabled and its info icon has no handler.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { RoleOption } from "#/domain/booking/roles";
import { colors } from "#/domain/constants/colors";
import { roleDescription } from "#/domain/roles/roles";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { SelectionCell } from "#/ui/inputs/SelectionCell";
import { BodyText2 } from "#/ui/typography/Typography";
import { CounterComponent } from "../fields/CounterComponent";
import { RolesDescriptionModal } from "./RolesDescriptionModal";

type Props = {
  /** Undefined without a location. */
  roles: readonly RoleOption[] | undefined;
  role: RoleOption | undefined;
  /**
   * Gets the value and not the option, so the parent has to find the option for it and pass that
   * back as `role`.
   */
  onChange: (role: number) => void;
  /**
   * Shown even while it cannot be changed: without onChangeNumber the counter is disabled but
   * keeps its place.
   */
  number: number;
  /** Undefined while several dates are ordered. */
  onChangeNumber?: (number: number) => void;
  /** Before a list opens. */
  onPress: () => void;
};

/** Who is needed, and how many. */
export function RoleField({ roles, role, onChange, number, onChangeNumber, onPress }: Props) {
  // One state for both windows, so they can never be visible together.
  const [open, setOpen] = useState<"list" | "info" | null>(null);
  // Returns a handler and opens nothing by itself, which is why it is called right in the props.
  // The parent's onPress runs first, before the window is there.
  const show = (what: typeof open) => () => {
    onPress();
    setOpen(what);
  };
  return (
    <View>
      <View style={styles.row}>
        <SelectionCell
          title="ROLE"
          text={role?.name}
          placeholder="Choose a role"
          disabled={!roles}
          selected={open === "list"}
          onPress={show("list")}
          onPressInfoIcon={roles && show("info")}
        />
        <View style={styles.counter}>
          <CounterComponent
            number={number}
            disabled={!onChangeNumber}
            onChange={(changed) => onChangeNumber?.(changed)}
          />
        </View>
      </View>
      {role && roleDescription(role.value) ? (
        <BodyText2 dark style={styles.description}>
          {roleDescription(role.value)}
        </BodyText2>
      ) : null}
      <ChooseWidget
        visible={open === "list"}
        title="SELECT A ROLE"
        values={roles ?? []}
        value={role}
        showSectionHeader
        onRequestClose={(chosen) => {
          // Closing without a choice leaves the role as it was. Choosing the same role again does
          // call onChange, as nothing is compared here.
          setOpen(null);
          if (chosen) onChange(chosen.value);
        }}
      />
      <RolesDescriptionModal
        visible={open === "info"}
        roles={roles ?? []}
        onRequestClose={() => setOpen(null)}
        onChange={({ value }) => {
          // The descriptions do not close on a choice by themselves, so it is done here.
          setOpen(null);
          onChange(value);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 16 },
  counter: { marginBottom: 10 },
  description: {
    marginTop: 12,
    paddingLeft: 12,
    borderLeftWidth: 3,
    borderLeftColor: colors.basil,
  },
});
