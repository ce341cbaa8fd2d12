import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { strings } from "#/strings/tableB";
import { TryAgain } from "#/ui/display/TryAgain";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { SelectionCell } from "#/ui/inputs/SelectionCell";
import { FieldLink } from "./FieldTitle";
import type { useContact } from "./useContact";

type Props = {
  contacts: ReturnType<typeof useContact>;
  /** How the reports name the form. */
  view: string;
  /** Before its list opens. */
  onPress?: () => void;
};

/** The person whom the Pros look for. */
export function ContactField({ contacts, view, onPress }: Props) {
  const { locationId, options, contact, pick, load } = contacts;
  const [isChoosing, setIsChoosing] = useState(false);
  /** The list has come, and nobody is on it. */
  const isEmpty = options.length === 0 && !load.isLoading;
  // It closes then, and must not open by itself once somebody is on it.
  if (isChoosing && isEmpty) setIsChoosing(false);

  function open(event: string, title: string, edited?: typeof contact) {
    KelvoAnalytics.track(event, { action: "onPress", view });
    navigate("OnsiteContact", { title, locationId, contact: edited });
  }

  const add = () => open("addOnsiteContact", "NEW ON-SITE CONTACT");

  if (load.error) return <TryAgain {...load} />;
  return (
    <View>
      <View style={styles.row}>
        <SelectionCell
          title="ON-SITE CONTACT"
          text={contact?.name}
          placeholder="Choose an on-site contact"
          tooltip="Designate an on-site contact for this shift so Pros know who to find. The name and phone number will be visible to the Pro who picks up this shift."
          disabled={!locationId}
          onPress={() => {
            onPress?.();
            if (isEmpty) add();
            else setIsChoosing(true);
          }}
        />
        {contact && !contact.userId ? (
          <View style={styles.edit}>
            <FieldLink
              accessibilityLabel={`${strings.edit} ON-SITE CONTACT`}
              onPress={() => open("updateOnsiteContact", "UPDATE ON-SITE CONTACT", contact)}
            >
              {strings.edit}
            </FieldLink>
          </View>
        ) : null}
      </View>
      {locationId ? (
        <View style={styles.add}>
          <FieldLink onPress={add}>+ NEW CONTACT</FieldLink>
        </View>
      ) : null}
      <ChooseWidget
        visible={isChoosing}
        title="SELECT A CONTACT"
        values={options}
        value={contact}
        showSectionHeader
        showPhone
        onRequestClose={(chosen) => {
          setIsChoosing(false);
          // Closing the list hands back who is shown. That is no choice, and may change with the location.
          if (chosen && chosen.value !== contact?.value) pick(chosen);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 12 },
  edit: { marginBottom: 16 },
  add: { alignItems: "flex-start", marginTop: 12 },
});
