/*
 * Changes the profile picture in three requests that build on each other: one gets an upload form,
 * one sends the file to the storage service with it, and one tells the servers the address found
 * in that service's answer. The first failure ends the chain and is what the caller gets.
 */
import { FormBody } from "#/platform/network/http";
import { type ApiResult, type Call, isSuccess } from "./api/call";
import { describeFailure } from "./api/exchange";
import { json, request } from "./api/request";
import type { Thunk } from "./dispatch";

/** The form with which the storage service takes a file. */
export type PhotoUploader = { url: string; fields: Record<string, string> };

/** Where the storage service keeps what it was sent. */
export const storedAt = (answer: string) =>
  /<Location>([^<]+)</.exec(answer)?.[1]?.replaceAll("&amp;", "&");

/**
 * Not exported, because each later request needs what the one before it brought.
 */
const PhotoRequests = {
  getProfilePhotoUrl: request(
    "GET_PHOTO_URL",
    (): Call<PhotoUploader> => ({ endpoint: "me/profile_picture_url" }),
  ),

  uploadProfilePhoto: request(
    "UPLOAD_PHOTO_TO_S3",
    ({ url, fields }: PhotoUploader, uri: string): Call<string> => ({
      endpoint: url,
      method: "POST",
      body: new FormBody({
        "Content-Type": "image/jpeg",
        ...fields,
        file: { uri, type: "image/jpeg", name: "photo.jpg" },
      }),
      authenticate: false,
      saveAuthToken: false,
    }),
  ),

  createProfilePhotoUrl: request("CREATE_PHOTO_URL", (photoUrl: string) => ({
    endpoint: "me/profile_picture_url",
    method: "POST",
    headers: json,
    body: { photoUrl },
  })),
};

export const PhotoActions = {
  /** Gives the signed-in user this picture. Fetch me again afterwards. */
  changeProfilePhoto:
    (uri: string): Thunk<Promise<ApiResult>> =>
    async (dispatch) => {
      const uploader = await dispatch(PhotoRequests.getProfilePhotoUrl());
      if (!isSuccess(uploader)) return uploader;
      const upload = await dispatch(PhotoRequests.uploadProfilePhoto(uploader.response, uri));
      if (!isSuccess(upload)) return upload;
      // An address ending in `1?a=1&amp;b=2` comes out as `1?a=1&b=2`. Without a Location element
      // this is undefined.
      const photoUrl = storedAt(upload.response);
      // An upload that names no address is turned into a failure, so that a caller checking
      // `isSuccess` does not take the photo for changed.
      if (!photoUrl) return PhotoRequests.uploadProfilePhoto.failure(describeFailure(upload));
      return dispatch(PhotoRequests.createProfilePhotoUrl(photoUrl));
    },
};
