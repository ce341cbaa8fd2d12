import { StyleSheet } from "react-native";
import { Palette } from "../typography/Palette";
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
  const isBordered = type === "bordered";
  return (
    <KelvoButton
      {...rest}
      labelSize={12}
      isLoading={isLoading}
      style={[styles.box, isBordered && styles.bordered, isBordered && isLoading && styles.busy]}
      textStyle={isBordered && { color: Palette.Basil }}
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
    borderColor: Palette.Basil,
    borderRadius: 4,
  },
  bordered: { backgroundColor: Palette.Salt },
  busy: { borderColor: Palette.Smoke, backgroundColor: Palette.Smoke },
});
