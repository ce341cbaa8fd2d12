/*
 * Signs a worker in by email through the shared LoginPage. This scene keeps the typed values and
 * supplies the texts, while the page reports changes and presses back. useLogin runs the request
 * and calls onSignedIn or onRefused, which lead the worker on or open a dialog.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import { isAdmitted } from "#/domain/signUp/steps";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import { LoginPage } from "../../LoginPage";
import { useLogin } from "../../useLogin";
import { useWayOn } from "../useWayOn";

/** Signs a worker in by email. */
export function WorkLoginScene() {
  const { goBack } = useScreen("Login");
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  const user = useWorkerState(ownUser);
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const findWayOn = useWayOn("Login");

  const { isBusy, signIn } = useLogin({
    async onSignedIn() {
      // Without a user there is nothing to track and no way on to look for, so the worker stays
      // here.
      if (!user) return;
      const { firstName, lastName, email, phone } = user;
      // Applicants are counted once they are let in.
      if (isAdmitted(user) && firstName && lastName && email && phone)
        KelvoAnalytics.track("signIn", { firstName, lastName, email, phone });
      // Outside the condition above, so applicants who aren't admitted yet also move on, just
      // without the event. findWayOn resolves to a function, hence the second call.
      (await findWayOn(user))();
    },
    onRefused(error) {
      dialog.show({
        title: error,
        subTitle: strings.please_try_again,
        negativeText: strings.ok,
        onPressNegative: () => dispatch(WorkerActions.cleanLoginError()),
      });
    },
  });

  // A password of spaces alone keeps the button disabled, but signIn gets the password untrimmed,
  // because spaces may belong to it.
  return (
    <LoginPage
      texts={{
        signIn: strings.sign_in,
        email: strings.email,
        password: strings.password,
        forgotPassword: strings.forgot_password,
      }}
      email={email}
      password={password}
      onChangeEmail={setEmail}
      onChangePassword={setPassword}
      isDisabled={!isValidEmail(email) || password.trim() === ""}
      isBusy={isBusy}
      signIn={() => signIn(email, password)}
      goBack={goBack}
    />
  );
}
