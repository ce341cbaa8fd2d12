/*
 * Takes a new password twice, sends it together with `c` from the route and, on success, opens a
 * modal whose button signs the user in. `submit` compares the two fields and runs `change`;
 * success empties the form and keeps the sent password in `accepted`, which both opens the modal
 * and supplies `goOn`. A failure goes through `mayBeDone` to choose between a plain error and a
 * hint that the password may be changed already. Without an `email` in the route, neither the
 * check with `fits` nor the sign-in takes place.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isProApp } from "#/platform/build/client";
import { isSuccess } from "#/state/api/call";
import { NO_BUSINESS } from "#/state/business/account/me";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { PasswordActions } from "#/state/passwords";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { useSignIn } from "../useSignIn";
import { notifyError, passwordChanged, passwordMayBeChanged } from "./dialogs";
import { KelvoConfirmedModal } from "./KelvoConfirmedModal";
import { ResetPage } from "./ResetPage";
import { useLostAnswer } from "./useLostAnswer";

/**
 * Counted on the shorter of the two fields: with 5 characters in one and 4 in the other, the
 * button stays disabled.
 */
const MIN_LENGTH = 5;
const view = "resetPassword";

/** Whether this is the password by now. */
const fits = (email: string, password: string) =>
  whether(PasswordActions.tryPassword(email, password), () => true);

/** Sets the new password, after a code or from the link of an email. */
export function ResetPasswordScene() {
  const { params, goBack, goBackBy } = useScreen("ResetPassword");
  const { c, email } = params;
  const [typed, type] = useForm({ password: "", again: "" });
  const { field } = useFields(["password", "again"], typed, type);
  // Null means that the modal is closed. Otherwise this is the password just set, kept because the
  // fields are emptied by then.
  const [accepted, setAccepted] = useState<string | null>(null);
  const [isSigningIn, setIsSigningIn] = useState(false);
  const dispatch = useAppDispatch();
  const signIn = useSignIn();
  const dialog = useDialog();
  const mayBeDone = useLostAnswer();

  const change = useAct(
    async () => {
      const { password } = typed;
      const request = PasswordActions.changeMyPassword({ newPassword: password }, { c });
      // The link of an email doesn't tell whose password it is, so nobody can look.
      const result = await (email
        ? dispatch(carryOut(request, fits(email, password)))
        : dispatch(request));
      // Tracked inside the action, so failures are counted as well as successes.
      const outcome = isSuccess(result) ? "success" : "fail";
      KelvoAnalytics.track("savePassword", { result: outcome, view, isProApp });
      return result;
    },
    {
      news: (_, isOpen) => (isOpen ? null : passwordChanged()),
      goOn() {
        // The code is used up, so this form can't be sent again.
        type({ password: "", again: "" });
        // `typed` is the snapshot of a render, so it still has the password after the fields were
        // told to empty.
        setAccepted(typed.password);
      },
    },
    (error, failure) => {
      // Has to be asked at every failure, because it also remembers `c` when an answer got lost.
      // That first failure shows the plain error; only a later refusal of the same `c` gets the
      // hint.
      if (mayBeDone(c, failure)) dialog.show(passwordMayBeChanged(goToLogin));
      else notifyError(error);
    },
  );

  function goToLogin() {
    goBack();
    navigate("Login");
  }

  function submit() {
    // The match is exact: "abcde" and "abcdE" are long enough to enable the button, but end in the
    // dialog below and nothing is sent.
    if (typed.password === typed.again) return change.run();
    dialog.show({
      title: strings.invalid_password,
      subTitle: strings.password_mismatch,
      negativeText: strings.ok,
    });
    const modalMessage = "Password mismatch";
    KelvoAnalytics.track("viewedModal", { modalType: "error", modalMessage, view });
  }

  /** The login screen beneath leads the user on, or tells why not. There they can try again. */
  async function goOn() {
    // Closes the modal first. `accepted` keeps its value for the rest of this call, since the new
    // state shows only in the next render.
    setAccepted(null);
    if (!email || !accepted) return;
    setIsSigningIn(true);
    const result = await signIn(email, accepted);
    // Comes before the result is looked at, so the button stops loading after a failed sign-in
    // too.
    setIsSigningIn(false);
    if (isSuccess(result)) return;
    // Goes back before `navigate`, so that the sign-up opens from the login screen and not on top
    // of this form.
    goBackBy(3);
    if (result.error === NO_BUSINESS) navigate("SignUpOrg", { email, password: accepted });
  }

  return (
    <ResetPage
      title={strings.reset_password}
      goBack={goBack}
      button={strings.change_password}
      isDisabled={Math.min(typed.password.length, typed.again.length) < MIN_LENGTH}
      isLoading={change.isBusy || isSigningIn}
      onPress={submit}
    >
      <FloatingLabelTextInput
        {...field("password")}
        placeholder={strings.new_password}
        secureTextEntry
        autoComplete="new-password"
        autoFocus
      />
      <FloatingLabelTextInput
        {...field("again")}
        placeholder={strings.confirm_new_password}
        secureTextEntry
        autoComplete="new-password"
      />
      <KelvoConfirmedModal
        visible={accepted !== null}
        title={strings.password_updated}
        subtitle={strings.you_can_now_login_to}
        onClick={goOn}
        onRequestClose={() => setAccepted(null)}
      />
    </ResetPage>
  );
}
