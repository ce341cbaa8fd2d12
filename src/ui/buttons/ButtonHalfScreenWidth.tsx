/*
 * Puts a `KelvoButton` into a look that shares the width of a row equally with its neighbours,
 * through `flex: 1`. Both types have a border of 1, so a contained and a bordered one measure the
 * same side by side.
 */
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { KelvoButton } from "./KelvoButton";

type Props = {
  title: string;
  onPress: () => void;
  type?: "contained" | "bordered";
  isLoading?: boolean;
  isDisabled?: boolean;
};

/** Shares its row with another one. */
export function ButtonHalfScreenWidth({ title, type = "contained", isLoading, ...rest }: Props) {
  // While loading, only the bordered type changes its ground: `KelvoButton` still draws its white
  // spinner, which then stands on smoke. `busy` has to come after `bordered` to win.
  const isBordered = type === "bordered";
  return (
    <KelvoButton
      {...rest}
      labelSize={12}
      isLoading={isLoading}
      style={[styles.box, isBordered && styles.bordered, isBordered && isLoading && styles.busy]}
      textStyle={isBordered && { color: colors.basil }}
    >
      {title}
    </KelvoButton>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: 40,
    marginHorizontal: 2,
    borderWidth: 1,
    borderColor: colors.basil,
    borderRadius: 4,
  },
  bordered: { backgroundColor: colors.salt },
  busy: { borderColor: colors.smoke, backgroundColor: colors.smoke },
});
