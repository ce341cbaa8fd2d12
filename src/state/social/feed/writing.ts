import { FormBody } from "#/platform/network/http";
import type { Call } from "../../api/call";
import { SharedApi } from "../../api/SharedApi";
import type { PhotoUploader } from "../../photos";

export type SuggestedUser = {
  id: number;
  firstName: string;
  lastName: string;
  photoUrl?: string | null;
};
type LinkPreview = { title?: string | null; images?: { image: string }[] | null };

/** What one needs while writing a post or a comment. */
export const WritingActions = {
  /** The members whose name fits what was typed. Those of the context come first. */
  getTypeaheadFeed: SharedApi.get(
    "GET_TYPEAHEAD_FEED",
    (
      input: string,
      contextUserIds: (number | string)[],
      limit: number,
      offset: number,
    ): Call<SuggestedUser[]> => ({
      endpoint: "typeahead/feed",
      query: { input, contextUserIds, limit, offset },
    }),
  ),

  getLinkPreview: SharedApi.get(
    "GET_LINK_PREVIEW",
    (url: string): Call<LinkPreview, { url: string }> => ({
      endpoint: "feeds/link_preview",
      query: { url },
      payload: { url },
    }),
  ),

  /** Where the storage service takes the photo of the next post. */
  getFeedPhotoUploader: SharedApi.get(
    "GET_FEED_PHOTO_UPLOADER",
    (): Call<PhotoUploader> => ({ endpoint: "me/feeds/upload_url" }),
  ),

  /** The answer is XML; its `Location` is the address of the photo. */
  uploadFeedPhoto: SharedApi.post(
    "UPLOAD_FEED_PHOTO_TO_S3",
    ({ url, fields }: PhotoUploader, path: string): Call<string> => ({
      endpoint: url,
      headers: { "Content-Type": "multipart/form-data" },
      body: new FormBody({
        ...fields,
        "Content-Type": "image/jpeg",
        file: { uri: path, type: "image/jpeg", name: "photo.jpg" },
      }),
    }),
  ),
};
