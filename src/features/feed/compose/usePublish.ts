import { useEffect, useRef } from "react";
import { useStore } from "react-redux";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { receivedAt } from "#/analytics/feedFormats";
import { CONTENT_STUB_LENGTH } from "#/domain/constants/feed";
import type { FeedGroup, FeedMention, FeedPhoto } from "#/domain/records/feed";
import type { Photo } from "#/platform/photos/photo";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { PhotoUploader } from "#/state/photos";
import { FeedActions } from "#/state/social/feed/feed";
import { sendPost, uploadPostPhoto } from "#/state/social/feed/sending";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useAct } from "#/ui/hooks/useAct";

type Draft = {
  group: FeedGroup;
  text: { text: string; richText: string; mentions: FeedMention[] };
  /** Gives the file to upload. Null when there is none that can be. */
  getPhoto?: () => Promise<Photo | null>;
  link?: string;
};

/** Sends a post, after its photo. What was done before a failure is not done again. */
export function usePublish(goOn: () => void) {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id) ?? 0;
  const uploader = useRef<Promise<ApiResult<PhotoUploader>>>(undefined);
  const uploaded = useRef<{ file: Photo; photo: FeedPhoto }>(undefined);
  const isInDoubt = useRef(false);
  const { getState } = useStore<WorkerAppState>();
  const known = useRef({});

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

  async function publish({ group, text, getPhoto, link }: Draft): Promise<ApiResult | null> {
    const images: FeedPhoto[] = [];
    if (getPhoto) {
      const file = await getPhoto();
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
    if (!isInDoubt.current) known.current = getState().feed.postById;
    const result = await dispatch(sendPost(post, userId, known.current));
    isInDoubt.current = !isSuccess(result) && result.isInDoubt === true;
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

  return useAct(publish, goOn);
}
