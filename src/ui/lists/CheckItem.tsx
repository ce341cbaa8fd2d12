/*
 * Draws a titled row with a checkbox that keeps no state of its own.
 */
import { Pressable } from "react-native";
import { CheckIcon } from "../icons/marks";
import { FilterRow } from "./FilterRow";

/**
 * `onCheck` gets the opposite of `on`; the icon changes once the parent passes that back.
 */
type Props = { title: string; on: boolean; onCheck: (on: boolean) => void };

/** Only its icon takes presses. */
export const CheckItem = ({ title, on, onCheck }: Props) => (
  <FilterRow title={title}>
    <Pressable
      role="checkbox"
      aria-checked={on}
      accessibilityLabel={title}
      onPress={() => onCheck(!on)}
    >
      <CheckIcon on={on} />
    </Pressable>
  </FilterRow>
);
