import { appInfo } from "#/platform/build/appInfo";
import { isProApp } from "#/platform/build/client";
import { device } from "#/platform/device/device";
import { json, request } from "./api/request";

/** Where the servers send this user's push notifications. */
export const PushDeviceActions = {
  saveDeviceToken: request("SAVE_DEVICE_TOKEN", (token: string) => ({
    endpoint: "me/devices",
    method: "POST",
    changesNothing: true,
    tellsOfPhone: true,
    headers: json,
    body: {
      token,
      appVersion: appInfo.version,
      appId: appInfo.bundleId,
      os: device.os,
      fcmEnabled: true,
    },
  })),

  clearPushNotificationBadge: request("CLEAN_BADGE", (uniqueDeviceId: string) => ({
    endpoint: `me/apps/${isProApp ? "work" : "book"}/clear_badge`,
    method: "POST",
    changesNothing: true,
    tellsOfPhone: true,
    headers: json,
    body: { appId: appInfo.bundleId, uniqueDeviceId },
  })),
};
