/*
 * Signs a worker in with email and password, and handles what comes of it. Pressing the button
 * only starts the request; useSignInOutcome then calls back, either to lead the worker on or to
 * show the error in a dialog. The button shows progress through both phases, the request and the
 * way to the next screen.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { isValidEmail } from "#/domain/forms/validators";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import type { TextInput } from "#/platform/TextInput";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1 } from "#/ui/typography/Typography";
import { useSignIn } from "../../useSignIn";
import { useSignInOutcome } from "../../useSignInOutcome";
import { useGoOn } from "../useGoOn";

/** Signs a worker in by email. */
export function LoginScene() {
  const { goBack } = useScreen("Login");
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  // Covers the time after the request, while goOn is still at work. With isBusy alone the button
  // could stop showing progress before the worker has left.
  const [isLeaving, setIsLeaving] = useState(false);
  const passwordField = useRef<TextInput>(null);
  // Without an id the lookup uses key 0, so it may find nobody, and onSignedIn has to check.
  const user = useWorkerState(({ entities, me }) => entities.user?.[me.id ?? 0]);
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const signIn = useSignIn();
  const goOn = useGoOn("Login");
  // The callbacks are empty because useSignInOutcome below deals with success and refusal.
  const { isBusy, run } = useAct(
    () => signIn(email, password),
    () => {},
    () => {},
  );

  useSignInOutcome({
    async onSignedIn() {
      if (!user) return;
      const { firstName, lastName, email, phone } = user;
      // An empty value counts as missing, so the event goes out with all four or not at all. The
      // email here is the account's; it hides the typed one of the same name.
      if (firstName && lastName && email && phone)
        KelvoAnalytics.track("signIn", { firstName, lastName, email, phone });
      // Raised before the wait and lowered after it, so that the button is usable again if this
      // scene is still there.
      setIsLeaving(true);
      await goOn(user);
      setIsLeaving(false);
    },
    onRefused(error) {
      KelvoAnalytics.track("signInError", { error });
      dialog.show({
        title: error,
        subTitle: strings.please_try_again,
        negativeText: strings.ok,
        // Waits for the press on OK instead of running as the dialog opens.
        onPressNegative: () => dispatch(WorkerActions.cleanLoginError()),
      });
    },
  });

  // Next on the keyboard hands the focus to the password field, and submitBehavior keeps the email
  // field from blurring by itself first. Trimming only detects a password of nothing but spaces;
  // signIn gets it exactly as typed. An email already entered goes along to ForgotPassword, so it
  // needn't be typed again.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.sign_in} showBack onPressLeft={() => goBack()} />
      <ScrollViewContainer>
        <FloatingLabelTextInput
          placeholder={strings.email}
          showFloatingLabel={false}
          textAlign="center"
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
          returnKeyType="next"
          submitBehavior="submit"
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <FloatingLabelTextInput
          ref={passwordField}
          placeholder={strings.password}
          showFloatingLabel={false}
          textAlign="center"
          secureTextEntry
          autoComplete="current-password"
          autoCapitalize="none"
          returnKeyType="done"
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={run}
        />
        <BodyText1
          role="link"
          onPress={() => navigate("ForgotPassword", { email })}
          style={styles.link}
        >
          {strings.forgot_password}
        </BodyText1>
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.sign_in}
        isDisabled={!isValidEmail(email) || password.trim() === ""}
        isLoading={isBusy || isLeaving}
        onPress={run}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "flex-end", paddingVertical: 16, paddingHorizontal: 20, color: colors.basil },
});
