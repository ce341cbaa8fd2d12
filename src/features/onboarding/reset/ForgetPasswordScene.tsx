import { useState } from "react";
import { isValidEmail } from "#/domain/forms/validators";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch } from "#/state/hooks";
import { PasswordActions } from "#/state/passwords";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { instructionsSent, notifyError } from "./dialogs";
import { ResetPage } from "./ResetPage";

/** Asks for a new password. The server decides whether a code is texted or instructions are mailed. */
export function ForgetPasswordScene() {
  const { params, goBack } = useScreen("ForgotPassword");
  const [email, setEmail] = useState(params.email ?? "");
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const isComplete = isValidEmail(email);

  const request = useAct(
    () => dispatch(PasswordActions.requestTokenForResetingPassword(email)),
    ({ response: { sentTo, phone } }) => {
      if (sentTo === "phone") navigate("VerifyPhone", { email, phone: phone ?? "" });
      else if (sentTo === "email") dialog.show(instructionsSent(email, goBack));
      else notifyError(strings.no_associated_user_or_phone);
    },
    notifyError,
  );

  return (
    <ResetPage
      title={strings.reset_my_password}
      goBack={goBack}
      button={strings.reset_my_password}
      isDisabled={!isComplete}
      isLoading={request.isBusy}
      onPress={request.run}
    >
      <FloatingLabelTextInput
        placeholder={strings.email}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        returnKeyType="done"
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={() => isComplete && request.run()}
      />
    </ResetPage>
  );
}
