import { StyleSheet, View, type ViewProps } from "react-native";

/** An inset block of a form or a sheet. */
export const Section = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.section, style]} />
);

const styles = StyleSheet.create({
  section: { marginVertical: 10, paddingHorizontal: 21 },
});
