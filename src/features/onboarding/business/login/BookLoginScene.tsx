import { useState } from "react";
import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { NO_BUSINESS } from "#/state/business/account/me";
import type { BusinessAppState } from "#/state/business/reducer";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { useOwnValue } from "#/ui/hooks/useOwnValue";
import { LoginPage } from "../../LoginPage";
import { useSignIn } from "../../useSignIn";
import { useSignInOutcome } from "../../useSignInOutcome";

const texts = {
  signIn: "SIGN IN",
  email: "EMAIL",
  password: "PASSWORD",
  forgotPassword: "Forgot Password",
};

/** Signs in somebody who books shifts. */
export function BookLoginScene() {
  const { params, goBack } = useScreen("Login");
  const [email, setEmail] = useOwnValue(params.email ?? "");
  const [password, setPassword] = useState("");
  const store = useStore<BusinessAppState>();
  const dialog = useDialog();
  const signIn = useSignIn();
  const { isBusy, run } = useAct(
    () => signIn(email, password),
    () => {},
    () => {},
  );

  const shownRoute = () => store.getState().router.routeName;
  /** The sign-up signs in by itself, and this screen may lie beneath. */
  const isSigningUp = () => shownRoute().startsWith("SignUp");

  useSignInOutcome({
    onSignedIn() {
      if (!isSigningUp()) navigate("Home");
    },
    onRefused(error) {
      if (isSigningUp()) return;
      KelvoAnalytics.track("signInError", { error });
      const lacksBusiness = error === NO_BUSINESS;
      dialog.show({
        title: error,
        subTitle: lacksBusiness
          ? "To continue, please add information about your business."
          : "Please try again.",
        negativeText: "OK",
      });
      if (!lacksBusiness) return;
      // After a reset the new password isn't known here.
      if (shownRoute() === "Login") navigate("SignUpOrg", { email, password });
      else navigate("Login");
    },
  });

  return (
    <LoginPage
      texts={texts}
      email={email}
      password={password}
      onChangeEmail={setEmail}
      onChangePassword={setPassword}
      showButton={email.trim() !== "" && password.trim() !== ""}
      isBusy={isBusy}
      signIn={run}
      goBack={() => goBack()}
    />
  );
}
