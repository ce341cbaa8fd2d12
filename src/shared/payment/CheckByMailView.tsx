import { useState } from "react";
import { View } from "react-native";
import type { User } from "#/domain/records/user";
import {
  isAddressComplete,
  type MailingAddress,
  MailingAddressFields,
  mailingAddressOf,
} from "#/shared/places/address/MailingAddressFields";
import { strings } from "#/strings/tableB";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

type Props = {
  user: User;
  isSubmitting: boolean;
  onSubmit: (address: MailingAddress) => void;
};

/** Where checks are sent. */
export function CheckByMailView({ user, isSubmitting, onSubmit }: Props) {
  const [address, setAddress] = useState(() => mailingAddressOf(user.worker));
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        <MailingAddressFields
          address={address}
          onChange={(changes) => setAddress((last) => ({ ...last, ...changes }))}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.save}
        showButton={isAddressComplete(address)}
        isLoading={isSubmitting}
        onPress={() => onSubmit(address)}
      />
    </View>
  );
}
