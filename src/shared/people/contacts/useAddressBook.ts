import { colors } from "#/domain/constants/colors";
import { Configuration } from "#/platform/build/configuration";
import { readContacts } from "#/platform/contacts/readContacts";
import { device } from "#/platform/device/device";
import type { DeviceContactRow } from "#/state/addressBook";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";
import { contactRows } from "./contactRows";

/**
 * Returns a function that reads the address book. It gives null when the app may not. An iPhone asks
 * only once, so there the way leads through the settings.
 */
export function useAddressBook() {
  const dialog = useDialog();
  return async (): Promise<DeviceContactRow[] | null> => {
    const contacts = await readContacts();
    if (contacts === "refused" && device.os === "ios") {
      dialog.show({
        title: strings.warning,
        subTitle: strings.please_make_sure_allow,
        positiveText: strings.enable,
        positiveBackgroundColor: colors.basil,
        onPressPositive: Configuration.goToSettings,
        negativeText: strings.not_now,
      });
    }
    return typeof contacts === "string" ? null : contactRows(contacts);
  };
}
