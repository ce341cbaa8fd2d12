/*
 * Connects the shared LoginPage with useLogin for the booking side: this scene holds the email and
 * password, and the page only shows them and reports changes. A successful sign-in goes to Home. A
 * refused one opens a dialog, and an account without a business is also sent on to SignUpOrg.
 */
import { useState } from "react";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { NO_BUSINESS } from "#/state/business/account/me";
import { openNext } from "#/ui/dialogs/dialogs";
import { useOwnValue } from "#/ui/hooks/useOwnValue";
import { LoginPage } from "../../LoginPage";
import { useLogin } from "../../useLogin";

const texts = {
  signIn: "SIGN IN",
  email: "EMAIL",
  password: "PASSWORD",
  forgotPassword: "Forgot Password",
};

/** Signs in somebody who books shifts. */
export function BookLoginScene() {
  const { params, goBack, isOnTop } = useScreen("Login");
  const [email, setEmail] = useOwnValue(params.email ?? "");
  const [password, setPassword] = useState("");

  const { isBusy, signIn } = useLogin({
    onSignedIn: () => navigate("Home"),
    onRefused(error) {
      // The refusal is recognised by its text, so the comparison holds only as long as NO_BUSINESS
      // is the very message passed here.
      const lacksBusiness = error === NO_BUSINESS;
      openNext({
        title: error,
        subTitle: lacksBusiness
          ? "To continue, please add information about your business."
          : "Please try again.",
        negativeText: "OK",
      });
      // After a reset only the screen above knows the new password.
      if (lacksBusiness && isOnTop()) navigate("SignUpOrg", { email, password });
    },
  });

  // Blank input hides the button: an email of only spaces counts as empty. Trimming serves just
  // this check, and signIn gets both values as typed.
  return (
    <LoginPage
      texts={texts}
      email={email}
      password={password}
      onChangeEmail={setEmail}
      onChangePassword={setPassword}
      showButton={email.trim() !== "" && password.trim() !== ""}
      isBusy={isBusy}
      signIn={() => signIn(email, password)}
      goBack={goBack}
    />
  );
}
