import { useRef, useState } from "react";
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
import type { FieldScroll } from "#/ui/keyboard/FieldScrollView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

const KEYBOARD_TAKES_MS = 300;

type Props = {
  user: User;
  isSubmitting: boolean;
  onSubmit: (address: MailingAddress) => void;
};

/** Where checks are sent. */
export function CheckByMailView({ user, isSubmitting, onSubmit }: Props) {
  const [address, setAddress] = useState(() => mailingAddressOf(user.worker));
  const scroll = useRef<FieldScroll>(null);
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer ref={scroll}>
        <MailingAddressFields
          address={address}
          onChange={(changes) => setAddress((last) => ({ ...last, ...changes }))}
          afterFocus={() =>
            setTimeout(() => scroll.current?.scrollToPosition(0, 0, true), KEYBOARD_TAKES_MS)
          }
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
