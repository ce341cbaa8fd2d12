/*
 * Wraps a text field so that typing a name proposes matching people from the address book below
 * it. The parent owns the text: typing goes out through `onChangeSearchText` and comes back as
 * `value`, which is also what is searched for. The only state here is whether proposals are shown;
 * typing turns them on, and picking, submitting, leaving or ending the edit turns them off.
 */
import { type ComponentProps, type Ref, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { TextInput } from "#/platform/inputs/TextInput";
import type { DeviceContactRow } from "#/state/addressBook";
import { useWorkerState } from "#/state/hooks";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ProposalList, proposing } from "#/ui/inputs/ProposalList";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { findContacts, nameOf } from "./contactRows";

type Props = Omit<ComponentProps<typeof FloatingLabelTextInput>, "onChangeText" | "ref"> & {
  ref?: Ref<TextInput>;
  onChangeSearchText: (text: string) => void;
  onPressSearchText: (row: DeviceContactRow) => void;
};

/** A name field that proposes people of the address book. */
export function AddressBookAutocomplete({
  ref,
  value = "",
  onChangeSearchText,
  onPressSearchText,
  onEndEditing,
  onSubmitEditing,
  ...field
}: Props) {
  const contacts = useWorkerState(({ addressBook }) => addressBook.contacts);
  const [isProposing, setIsProposing] = useState(false);
  // Nothing is searched while proposals are off or the field is empty, and an empty result leaves
  // the list without items.
  const found = useMemo(
    () => (isProposing && value ? findContacts(contacts, value) : []),
    [isProposing, contacts, value],
  );
  return (
    <View style={proposing}>
      <FloatingLabelTextInput
        {...field}
        ref={ref}
        value={value}
        onChangeText={(text) => {
          setIsProposing(true);
          onChangeSearchText(text);
        }}
        onEndEditing={(event) => {
          // The parent's own handler still runs, here and on submitting, because these two props
          // are taken out of `field` and wrapped.
          setIsProposing(false);
          onEndEditing?.(event);
        }}
        onSubmitEditing={(event) => {
          setIsProposing(false);
          onSubmitEditing?.(event);
        }}
      />
      <ProposalList
        items={found}
        getKey={({ recordID }) => recordID}
        onLeave={() => setIsProposing(false)}
        onPick={(row) => {
          // If the parent answers by putting the name into `value`, the list stays closed, since a
          // text set from outside does not fire `onChangeText`.
          setIsProposing(false);
          onPressSearchText(row);
        }}
        renderItem={(row) => (
          <View style={styles.person}>
            <BodyText1 dark numberOfLines={2}>
              {nameOf(row)}
            </BodyText1>
            <BodyText2 numberOfLines={1}>{row.number}</BodyText2>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ person: { flex: 1, paddingHorizontal: 20 } });
