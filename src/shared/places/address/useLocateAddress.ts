import { geocode } from "#/platform/location/geocoder";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { noAnswer } from "#/state/api/exchange";
import { currentSession } from "#/state/session";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import type { MailingAddress } from "./MailingAddressFields";

/**
 * For `useAct`: returns a function that adds to an address where it lies. If nobody knows, it says so and
 * gives null, or the address alone where that is enough.
 */
export function useLocateAddress() {
  const dialog = useDialog();
  return async (address: MailingAddress, isAloneEnough = false) => {
    const { line1, city, state, zip } = address;
    const session = currentSession();
    const found = await geocode([line1, city, state, zip].join(", "), getWorkGeocodingKey());
    // What follows would be sent for the next person on this phone.
    if (session.aborted) return null;
    // The address may be right.
    if (!found) throw noAnswer();
    const position = found[0]?.position;
    if (position || isAloneEnough) return { ...address, ...position };
    dialog.show({
      title: strings.error,
      subTitle: strings.can_not_geocode_from_address,
      negativeText: strings.ok,
    });
    return null;
  };
}
