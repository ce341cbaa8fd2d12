/*
 * Shows a notice that asks the worker to sign, and checks on press whether their profile is ready
 * for it. A complete profile leads straight to the forms; otherwise a dialog offers to open the
 * profile for editing.
 */
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import { InstructionToastView } from "#/ui/notices/InstructionToastView";

/** Nobody can accept a gig before they have signed. The documents need a phone number and a birthday. */
export function SignDocuments() {
  const dialog = useDialog();
  const user = useWorkerState(ownUser);

  function press() {
    // Both values must be filled. A user who isn't in the store counts as incomplete too, and gets
    // the dialog.
    if (user?.phone && user.worker?.ivDOB) return navigate("SignUpForms");
    dialog.show({
      title: strings.warning,
      subTitle: strings.you_have_to_fill_phone_and_birthday,
      positiveText: strings.edit,
      positiveBackgroundColor: colors.basil,
      negativeText: strings.never_mind,
      onPressPositive: () => navigate("EditProfileAccount"),
    });
  }

  return (
    <InstructionToastView
      picture="documents"
      text={strings.to_accept_a_gig}
      buttonText={strings.sign_documents}
      onPress={press}
    />
  );
}
