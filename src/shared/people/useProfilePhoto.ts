/*
 * Shows a picked portrait by its local uri at once and uploads it behind that. A pick sets the
 * drawn uri and the latest one, then adds its upload to a chain of promises. Success loads the
 * user again; failure opens a dialog that tries the same uri again or goes back to the given
 * photoUrl.
 */
import { useRef, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { colors } from "#/domain/constants/colors";
import { isProApp } from "#/platform/build/client";
import type { PhotoSource } from "#/platform/photos/photo";
import { PORTRAIT, usePickPhoto } from "#/shared/photos/usePickPhoto";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { PhotoActions } from "#/state/photos";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";

const getMe = isProApp ? WorkerActions.getMe : BusinessActions.getMe;

/**
 * The user's own photo. A new one shows at once, while it is uploaded. Uploads run one after the other,
 * so of two quick picks the later one stays.
 */
export function useProfilePhoto(photoUrl: string | null | undefined) {
  const dispatch = useAppDispatch();
  const pickPhoto = usePickPhoto();
  const [picked, setPicked] = useState<string | null>(null);
  // A ref, so that queued uploads and dialog callbacks read the present value and not that of an
  // old render.
  const latest = useRef<string | null>(null);
  const uploading = useRef<Promise<void>>(Promise.resolve());

  async function upload(uri: string) {
    // If A, B and C are picked while A uploads, B is skipped at its turn, because C is the latest
    // by then.
    if (uri !== latest.current) return;
    const result = await dispatch(PhotoActions.changeProfilePhoto(uri));
    if (!isProApp) bookAnalytics.onProfileImageUpdate(isSuccess(result));
    if (isSuccess(result)) await dispatch(getMe());
    else if (!result.isOutlived && uri === latest.current) {
      // Until a newer one is picked.
      latest.current = null;
      const options = {
        title: strings.error,
        subTitle: strings.upload_avatar_failed,
        negativeText: strings.ok,
        // What was just taken may be nowhere else.
        positiveText: strings.try_again,
        positiveBackgroundColor: colors.basil,
        onPressPositive: () => latest.current ?? take(uri),
      };
      // Still null means neither a retry nor a newer pick, so the preview goes.
      openNext(options, { onClosed: () => latest.current ?? setPicked(null) });
    }
  }

  function take(uri: string) {
    setPicked(uri);
    latest.current = uri;
    uploading.current = uploading.current.then(() => upload(uri));
  }

  return {
    uri: picked ?? photoUrl,
    async pick(source: PhotoSource) {
      const photo = await pickPhoto(source, PORTRAIT);
      if (photo) take(photo.uri);
    },
  };
}
