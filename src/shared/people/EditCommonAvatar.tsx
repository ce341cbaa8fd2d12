/*
 * Shows the user's photo as a button that opens `PhotoPickerModal`, and passes the chosen source
 * on to `photo.pick`. Only whether the modal is open is held here; the photo's address and the
 * picking belong to `photo`, which the parent supplies. `EditablePhoto` draws the picture with its
 * pencil mark and needs neither the modal nor `photo`.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { isProApp } from "#/platform/build/client";
import type { PhotoSource } from "#/platform/photos/photo";
import { strings } from "#/strings/tableB";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { Drawing } from "#/ui/icons/Drawing";
import { pencil } from "#/ui/icons/shapes";
import { PhotoPickerModal } from "./PhotoPickerModal";
import type { useProfilePhoto } from "./useProfilePhoto";

type Props = {
  photo: ReturnType<typeof useProfilePhoto>;
  imageSize?: number;
  /** Asks for a photo as soon as the screen opens. */
  showInstructionModal?: boolean;
};

/** The phone's own picker can't open while something else is closing. */
const CLOSING_TAKES_MS = 500;

/** The user's own photo, which a press changes. */
export function EditCommonAvatar({ photo, imageSize = 80, showInstructionModal = false }: Props) {
  // The prop is read on the first render only; changing it later neither opens nor closes the
  // modal.
  const [isOpen, setIsOpen] = useState(showInstructionModal);

  // Closes the modal first and picks after the delay. Without the wait the phone's picker would be
  // asked for while the modal is still on its way out.
  function pick(source: PhotoSource) {
    setIsOpen(false);
    setTimeout(() => photo.pick(source), CLOSING_TAKES_MS);
  }

  // The cancel button is missing in just one case, the pro app without a photo. Even then
  // `onRequestClose` closes the modal when `Window` calls it.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.select_a_photo}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [
          { width: imageSize, height: imageSize },
          pressed && styles.pressed,
        ]}
      >
        <EditablePhoto uri={photo.uri} size={imageSize} />
      </Pressable>
      <PhotoPickerModal
        visible={isOpen}
        onPick={pick}
        onRequestClose={() => setIsOpen(false)}
        shouldShowCancelButton={!isProApp || Boolean(photo.uri)}
      />
    </>
  );
}

/** A photo with the mark that says that it can be changed. */
export const EditablePhoto = ({ uri, size }: { uri?: string | null; size: number }) => (
  <View>
    <AsyncImage source={{ uri }} size={size} />
    <View style={styles.mark}>
      <Drawing size={[20, 20]} viewBox="0 0 40 40">
        <Circle cx={20} cy={20} r={20} fill={colors.basil} />
        <Path d={pencil} transform="translate(10 10)" fill={colors.white} />
      </Drawing>
    </View>
  </View>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.2 },
  mark: { position: "absolute", right: 0, bottom: 0 },
});
