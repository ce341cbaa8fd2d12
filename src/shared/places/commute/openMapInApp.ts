/*
 * Tracks the call, then opens the address in a map app: Google Maps on iOS if it can be opened,
 * otherwise the link that maps holds for the platform. A failure to open is only logged.
 */
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { Location } from "#/domain/records/organization";
import { device } from "#/platform/device/device";
import { canOpenUrl, openUrl } from "#/platform/links/links";

const maps = {
  ios: "https://maps.apple.com/?address=",
  android: "https://www.google.com/maps/search/?api=1&query=",
};

/** Shows the address in a map app of the phone. */
export async function openMapInApp(location: Location, scene: string) {
  const { addressLines, city, state, zipCode, name } = location;
  // Missing parts stay as empty slots: without a ZIP code the text ends in "CA, ".
  const address = [addressLines?.line_1, city, state, zipCode].map((part) => part ?? "").join(", ");
  KelvoAnalytics.track("openMapsApp", { scene, name, location: address });
  // A failed check counts as Google Maps not being there.
  const hasGoogle = await canOpenUrl("comgooglemaps://").catch(() => false);
  const map = hasGoogle && device.os === "ios" ? "comgooglemaps://?q=" : maps[device.os];
  await openUrl(map + encodeURIComponent(address)).catch(console.error);
}
