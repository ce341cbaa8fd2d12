import { requestReview } from "expo-store-review";
import { appInfo } from "../build/appInfo";
import { device } from "../device/device";
import { openUrl } from "./links";

/** An iPhone asks for the stars within the app. On Android the app's page in the store opens. */
export const rateApp = () =>
  device.os === "ios" ? requestReview() : openUrl(`market://details?id=${appInfo.bundleId}`);
