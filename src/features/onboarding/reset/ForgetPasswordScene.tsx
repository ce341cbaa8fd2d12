/*
 * Takes an email address and requests a password reset for it. The `sentTo` of the answer decides
 * what follows: for "email" the worker is told about the instructions and taken back, for "phone"
 * the scene for entering the code opens. Any other answer is treated as a refusal.
 */
import { useState } from "react";
import { isValidEmail } from "#/domain/forms/validators";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess, refusal } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { PasswordActions } from "#/state/passwords";
import { strings } from "#/strings/tableB";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { instructionsSent, notifyError } from "./dialogs";
import { ResetPage } from "./ResetPage";

/** Asks for a new password. The server decides whether a code is texted or instructions are mailed. */
export function ForgetPasswordScene() {
  const { params, goBack } = useScreen("ForgotPassword");
  const [email, setEmail] = useState(params.email ?? "");
  const dispatch = useAppDispatch();
  // Guards the button and the keyboard's done key alike, as the key doesn't pass through the
  // disabled button.
  const isComplete = isValidEmail(email);

  const request = useAct(
    async () => {
      const result = await dispatch(PasswordActions.requestTokenForResetingPassword(email));
      // A request can succeed without anything having been sent. A missing `sentTo` becomes an
      // empty string, isn't in the list and turns the success into a refusal, so `goOn` is left
      // with "email" or "phone".
      const isUnknown =
        isSuccess(result) && !["email", "phone"].includes(result.response.sentTo ?? "");
      return isUnknown ? refusal(strings.no_associated_user_or_phone) : result;
    },
    {
      news: ({ response: { sentTo } }) => (sentTo === "email" ? instructionsSent(email) : null),
      goOn({ response: { sentTo, phone } }) {
        // The phone number may be missing from the answer, in which case the next scene gets an
        // empty string.
        if (sentTo === "email") goBack();
        else navigate("VerifyPhone", { email, phone: phone ?? "" });
      },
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
