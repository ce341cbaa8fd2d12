import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";

type Props = PropsWithChildren<{
  /** Which ends stay clear of the phone's bars and corners. */
  top?: boolean;
  bottom?: boolean;
}>;

/** Fills its parent, in white. */
export const SafeArea = ({ top = true, bottom = true, children }: Props) => (
  <View
    style={[
      ModalStyle.container,
      styles.area,
      !top && { paddingTop: 0 },
      !bottom && { paddingBottom: 0 },
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ area: { backgroundColor: colors.white } });
