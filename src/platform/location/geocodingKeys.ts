import { settings } from "../build/configuration";
import { device } from "../device/device";

const os = device.os === "ios" ? "IOS" : "ANDROID";

/** Google's key for the places, addresses and driving routes of the worker app. */
export const getWorkGeocodingKey = () => settings[`WORK_${os}_GOOGLE_GEOCODER_API_KEY`];

/** For travel times by foot, bus and train. */
export const getWorkDistanceFilterGeocodingKey = () =>
  settings[`WORK_DISTANCE_FILTER_${os}_GOOGLE_GEOCODER_API_KEY`];

/** For the places and addresses of the business app. */
export const getBookGeocodingKey = () => settings[`BOOK_${os}_GOOGLE_GEOCODER_API_KEY`];
