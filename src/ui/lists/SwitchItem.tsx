/*
 * Draws a titled row with a switch that shows what its parent says.
 */
import { Switch } from "react-native";
import { colors } from "#/domain/constants/colors";
import { FilterRow } from "./FilterRow";

/**
 * `onValueChange` gets the new state, which the parent must pass back as `on`.
 */
type Props = { title: string; on: boolean; onValueChange: (on: boolean) => void };

export const SwitchItem = ({ title, on, onValueChange }: Props) => (
  <FilterRow title={title}>
    <Switch
      accessibilityLabel={title}
      value={on}
      onValueChange={onValueChange}
      trackColor={{ true: colors.basil }}
    />
  </FilterRow>
);
