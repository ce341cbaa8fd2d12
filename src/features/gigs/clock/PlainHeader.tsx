import { StyleSheet, View } from "react-native";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { Header3 } from "#/ui/typography/Typography";

/** The head of a modal that asks something: its cross, and the question below it. */
export const PlainHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.header}>
    <CloseButton align="left" onPress={onClose} />
    <Header3 role="heading">{title}</Header3>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: CLOSE_BUTTON_SIZE, paddingHorizontal: 17 },
});
