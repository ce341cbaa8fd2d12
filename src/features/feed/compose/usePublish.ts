import { useEffect, useRef } from "react";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { receivedAt } from "#/analytics/feedFormats";
import { CONTENT_STUB_LENGTH } from "#/domain/constants/feed";
import type { FeedGroup, FeedPhoto } from "#/domain/records/feed";
import type { Photo } from "#/platform/photos/photo";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { PhotoUploader } from "#/state/photos";
import { FeedActions } from "#/state/social/feed/feed";
import { readGroup, sendPost, uploadPostPhoto, type Written } from "#/state/social/feed/sending";
import { strings } from "#/strings/tableB";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useAct } from "#/ui/hooks/useAct";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { namesOf, useReadTimeline } from "../groups/useGroup";

/** What the member has written. */
export type Draft = { group: FeedGroup; text: Written; photo: Photo | null };

type Files = {
  /** Gives the file to upload. Null when there is none that can be. */
  getSmall: (photo: Photo) => Promise<Photo | null>;
  getLink: () => Promise<string | undefined>;
};

/** What failed after its form was closed, by member. It is there again when the form is. */
export const unsentPosts = new Map<number, Draft>();

/**
 * Sends a post, after its photo. What was done before a failure is not done again. The member may leave
 * the form meanwhile.
 */
export function usePublish({ getSmall, getLink }: Files, goOn: () => void) {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id) ?? 0;
  const uploader = useRef<Promise<ApiResult<PhotoUploader>>>(undefined);
  const uploaded = useRef<{ file: Photo; photo: FeedPhoto }>(undefined);
  const readTimeline = useReadTimeline();
  const isOpen = useIsOpen();

  // So that a post with a photo waits for the upload alone.
  useEffect(() => {
    uploader.current = dispatch(FeedActions.getFeedPhotoUploader());
  }, [dispatch]);

  /** An address serves for one try. */
  async function upload(file: Photo): Promise<ApiResult> {
    if (uploaded.current?.file === file) return nothingToAsk;
    const early = await uploader.current;
    uploader.current = undefined;
    const address =
      early && isSuccess(early) ? early : await dispatch(FeedActions.getFeedPhotoUploader());
    if (!isSuccess(address)) return address;
    const result = await dispatch(uploadPostPhoto(address.response, file));
    if (isSuccess(result)) uploaded.current = { file, photo: result.response };
    return result;
  }

  async function send({ group, text, photo }: Draft): Promise<ApiResult | null> {
    const images: FeedPhoto[] = [];
    const link = await getLink();
    if (photo) {
      const file = await getSmall(photo);
      if (!file) return null;
      const isThere = await upload(file);
      if (!uploaded.current || !isSuccess(isThere)) return isThere;
      images.push(uploaded.current.photo);
    }
    const [feedGroup = "", feedName = ""] = group.feedId.split(":");
    const post = {
      ...{ feedGroup, feedName, images },
      ...text,
      mentions: text.mentions.map(({ id }) => ({ id })),
      url: link,
      hideLinkPreview: !link,
    };
    const result = await dispatch(
      sendPost(post, { userId, photoUri: photo?.uri, onFound: readTimeline }),
    );
    if (isSuccess(result)) report(group, text.richText, images.length, Boolean(link));
    return result;
  }

  function report({ feedId }: FeedGroup, text: string, numImages: number, urlAttached: boolean) {
    const now = receivedAt();
    feedAnalytics.analyticsTrack.feedPostCreated({
      userIdPoster: userId,
      groupPostedTo: feedId,
      imageAttached: numImages > 0,
      numImages,
      receivedAt: now,
      postSerializedKey: `${userId}-${now}-${text.slice(0, CONTENT_STUB_LENGTH)}`,
      urlAttached,
      hasText: text !== "",
    });
  }

  return useAct(
    async (draft: Draft) => {
      const result = await send(draft);
      if (isOpen.current) return result;
      if (result && isSuccess(result)) {
        readTimeline();
        dispatch(readGroup(namesOf(draft.group), userId));
      } else unsentPosts.set(userId, draft);
      return result;
    },
    goOn,
    // Who has closed the form may think of something else by now.
    (error) => notifyFailure(isOpen.current ? error : `${strings.post_not_sent} ${error}`),
  );
}
