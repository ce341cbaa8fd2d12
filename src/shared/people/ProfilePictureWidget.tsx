/*
 * Draws one photo, 300 in size, in the middle of a white window. It keeps no state: the parent
 * owns `visible`, and both the close button of the bar and the window itself ask for closing
 * through the same `onRequestClose`.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { Window } from "#/ui/windows/Window";

/**
 * `photoUrl` may be missing or null and is handed to the image as it is.
 */
type Props = { visible: boolean; onRequestClose: () => void; photoUrl?: string | null };

/** Shows the photo of a person large. */
export const ProfilePictureWidget = ({ visible, onRequestClose, photoUrl }: Props) => (
  <Window visible={visible} onRequestClose={onRequestClose}>
    <View style={[ModalStyle.container, styles.page]}>
      <PresentedNavigationBar showClose onPressLeft={onRequestClose} style={styles.bar} />
      <View style={styles.center}>
        <AsyncImage source={{ uri: photoUrl }} size={300} />
      </View>
    </View>
  </Window>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  bar: { borderBottomWidth: 0 },
  center: { flex: 1, alignItems: "center", justifyContent: "center" },
});
