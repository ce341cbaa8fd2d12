/*
 * Shows a logo that opens a small menu when pressed, and swaps it for a photo from the camera or
 * the library. The picked photo appears at once, before anything is sent. It then goes to onPick,
 * to upload or to both, depending on which the parent gives. While an upload runs the logo can't
 * be pressed, and if it fails the former logo returns with a message.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import type { PhotoSource } from "#/platform/photos/photo";
import { PORTRAIT, usePickPhoto } from "#/shared/photos/usePickPhoto";
import { RestaurantPlaceholder } from "#/shared/places/RestaurantPlaceholder";
import type { ApiResult } from "#/state/api/call";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import { BorderedAvatar } from "#/ui/display/BorderedAvatar";
import { activityIndicator } from "#/ui/display/indicators";
import { useAct } from "#/ui/hooks/useAct";
import { Drawing } from "#/ui/icons/Drawing";
import { pencil } from "#/ui/icons/shapes";
import { MenuRow } from "#/ui/lists/MenuRow";
import { KelvoModal } from "#/ui/modals/KelvoModal";

export const tellUploadFailed = () =>
  openNext({
    title: strings.error,
    subTitle: strings.upload_avatar_failed,
    negativeText: strings.ok,
  });

/**
 * With upload the photo is sent from here. With onPick alone the parent only gets its uri and has
 * to send it.
 */
type Props = {
  photoUrl?: string | null;
  /** Sends the new logo, and reads the record that it belongs to. */
  upload?: (file: string) => Promise<ApiResult>;
  /** For a place that doesn't exist yet: the form sends the logo once it does. */
  onPick?: (file: string) => void;
};

/** The phone's own picker can't open while something else is closing. */
const CLOSING_TAKES_MS = 500;

/** The logo of a business or a location, which a press changes. */
export function EditLogo({ photoUrl, upload, onPick }: Props) {
  const pickPhoto = usePickPhoto({ scene: "editProfileScene" });
  const [isOpen, setIsOpen] = useState(false);
  // The uri of the photo on the phone, shown in place of photoUrl. It stays after a successful
  // upload, so a new photoUrl isn't seen until this is null again.
  const [picked, setPicked] = useState<string | null>(null);

  // Without upload the action yields null and nothing is sent.
  const uploading = useAct(
    async (file: string) => (upload ? upload(file) : null),
    () => {},
    () => {
      // Uncovers photoUrl again, so the page doesn't go on showing a logo that wasn't stored.
      setPicked(null);
      tellUploadFailed();
    },
  );

  // The menu is told to close first, and the picker follows 500 ms later. Without the wait it
  // would be asked to open while the menu is still going away.
  function pick(source: PhotoSource) {
    setIsOpen(false);
    setTimeout(async () => {
      const photo = await pickPhoto(source, PORTRAIT);
      // No photo came back, so the current logo stays and nothing is sent.
      if (!photo) return;
      setPicked(photo.uri);
      // Told before the upload starts and whatever its outcome, so the parent can't take this call
      // as a sign that the logo is stored.
      onPick?.(photo.uri);
      uploading.run(photo.uri);
    }, CLOSING_TAKES_MS);
  }

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="LOGO"
        disabled={uploading.isBusy}
        onPress={() => setIsOpen(true)}
      >
        <BorderedAvatar
          scale={1.5}
          photoUrl={picked ?? photoUrl}
          uploading={uploading.isBusy}
          placeholderImg={<RestaurantPlaceholder size={72} />}
        >
          {activityIndicator("small")}
        </BorderedAvatar>
        <View style={styles.mark}>
          <Drawing size={[32, 32]} viewBox="0 0 40 40">
            <Circle cx={20} cy={20} r={20} fill={colors.basil} />
            <Path d={pencil} transform="translate(10 10)" fill={colors.white} />
          </Drawing>
        </View>
      </Pressable>
      <KelvoModal
        visible={isOpen}
        headerTitle="LOGO"
        shouldGreyBackground
        button={null}
        onRequestClose={() => setIsOpen(false)}
      >
        <MenuRow title="Take photo" onPress={() => pick("camera")} />
        <MenuRow title="Choose from library" onPress={() => pick("library")} />
        <MenuRow title="Cancel" onPress={() => setIsOpen(false)} />
      </KelvoModal>
    </>
  );
}

const styles = StyleSheet.create({ mark: { position: "absolute", right: -4, bottom: -4 } });
