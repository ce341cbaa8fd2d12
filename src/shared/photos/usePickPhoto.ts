import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { PROFILE_IMAGE_UPLOAD_DIMENSION } from "#/domain/constants/sizes";
import { Configuration } from "#/platform/build/configuration";
import type { Photo, PhotoShape, PhotoSource } from "#/platform/photos/photo";
import { pickPhoto } from "#/platform/photos/pickPhoto";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";

/** A profile photo or a logo. */
export const PORTRAIT: PhotoShape = {
  isSquare: true,
  maxSide: PROFILE_IMAGE_UPLOAD_DIMENSION,
};

type Settings = {
  /** Analytics learn that a permission was refused on this screen. */
  scene?: string;
};

/**
 * Lets the user take or choose a photo. Without the permission a dialog leads to the phone's settings.
 * It gives null when there is no photo.
 */
export function usePickPhoto({ scene }: Settings = {}) {
  const dialog = useDialog();

  function tellRefusal(source: PhotoSource) {
    const isCamera = source === "camera";
    if (scene) {
      KelvoAnalytics.track(isCamera ? "cameraAccessDenied" : "photoAlbumAccessDenied", { scene });
    }
    dialog.show(
      isCamera
        ? {
            title: strings.warning,
            subTitle: strings.camera_permission,
            positiveText: strings.enable,
            positiveBackgroundColor: colors.basil,
            onPressPositive: Configuration.goToSettings,
            negativeText: strings.not_now,
          }
        : {
            title: strings.photo_access,
            subTitle: strings.photos_permission,
            negativeText: strings.ok,
            onPressNegative: Configuration.goToSettings,
          },
    );
  }

  return async (source: PhotoSource, shape: PhotoShape): Promise<Photo | null> => {
    const picked = await pickPhoto(source, shape).catch(() => {
      const subTitle = strings.something_went_wrong;
      dialog.show({ title: strings.error, subTitle, negativeText: strings.ok });
      return null;
    });
    if (picked !== "refused") return picked;
    tellRefusal(source);
    return null;
  };
}
