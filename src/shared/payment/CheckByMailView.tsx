/*
 * Lets a worker edit the mailing address for checks and hands it to the caller on save. The form
 * starts from the address of the given user, edits stay in local form state, and the save button
 * passes that state to `onSubmit`. On loading it also asks for the worker's own record.
 */
import { View } from "react-native";
import type { User } from "#/domain/records/user";
import {
  isAddressComplete,
  type MailingAddress,
  MailingAddressFields,
  mailingAddressOf,
} from "#/shared/places/address/MailingAddressFields";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableB";
import { useLoad } from "#/ui/hooks/useLoad";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

type Props = {
  user: User;
  /**
   * Only puts the save button in its loading state. Nothing here sets it, so the caller has to
   * turn it on and off around the save.
   */
  isSubmitting: boolean;
  onSubmit: (address: MailingAddress) => void;
};

/** Where checks are sent. */
export function CheckByMailView({ user, isSubmitting, onSubmit }: Props) {
  const dispatch = useAppDispatch();
  const [address, change] = useForm(mailingAddressOf(user.worker));
  // It may have been changed on another phone.
  useLoad(() => dispatch(WorkerActions.getMe()));
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        <MailingAddressFields address={address} onChange={change} />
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
