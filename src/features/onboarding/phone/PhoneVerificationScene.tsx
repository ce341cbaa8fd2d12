/*
 * Sends a code to a phone number, takes the code from the worker and has the server verify it. A
 * code goes out once when the scene opens, and again on request. After a successful check the
 * worker's record is fetched before the scene is left, because the next sign-up step is chosen
 * from it. Where the worker ends up, by going back or by finishing, depends on `isFromHome` and
 * `fromScene`.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { phoneVerificationAnalytics } from "#/analytics/phoneVerificationAnalytics";
import { colors } from "#/domain/constants/colors";
import { formatHiddenPhoneNumber } from "#/domain/phone/phone";
import { navigate, navigateTo } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { carryOut } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { PhoneVerificationActions } from "#/state/phoneVerification";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableB";
import { useAct } from "#/ui/hooks/useAct";
import { useByClock } from "#/ui/hooks/useNow";
import { BodyText1 } from "#/ui/typography/Typography";
import { CODE_LENGTH, CodeField } from "../CodeField";
import { CorvaneOnboardingStep } from "../worker/corvane/CorvaneOnboardingStep";
import { goToCorvaneSignUp } from "../worker/corvane/goToCorvaneSignUp";
import { fetchMe } from "../worker/fetchMe";
import { isVerified } from "./isVerified";

/**
 * How long the resend button reads "code sent" and stays disabled after a request has succeeded.
 */
const SENT_SHOWS_MS = 3000;

/**
 * Coming from one of these counts as signing up: the main button then says NEXT, and going back
 * leads to `AccountCreation`.
 */
const signUpScenes = ["Tutorial", "Login", "AccountCreation"];

/** Texts a code to the worker's phone and takes it back, during the sign-up and later on. */
export function PhoneVerificationScene() {
  const { params, goBack, goBackBy } = useScreen("PhoneVerification");
  const { fromScene = "", isFromHome = false } = params;
  const me = useWorkerState((state) => state.me);
  // A number passed to the scene goes before the one on the record. If neither exists this is an
  // empty string, and no code is sent on opening.
  const phone = params.phoneNumber ?? me.phone ?? "";
  const [code, setCode] = useState("");
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();

  // Another code would make the one that is on its way worthless.
  const [sentAt, setSentAt] = useState(0);
  // With the initial `sentAt` of 0 the difference is far above 3000, so this is false until a code
  // has been sent. For one sent at 10000 it holds at 12999 and no longer at 13000.
  const isSent = useByClock((now) => now.getTime() - sentAt < SENT_SHOWS_MS);
  const send = useAct(
    () => dispatch(PhoneVerificationActions.addPhoneForVerification(phone)),
    () => {
      setSentAt(Date.now());
      phoneVerificationAnalytics.codeSent(me);
    },
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    phoneVerificationAnalytics.phoneVerification();
    if (phone) send.run();
  }, []);

  // Returns the result of the verification even if fetching the record afterwards fails, since the
  // number is verified by then.
  async function submit() {
    phoneVerificationAnalytics.submittedCode(me);
    const request = PhoneVerificationActions.verifyPhone(phone, code);
    // `isVerified(phone)` goes along as the question whether the server already has this number as
    // verified. It must be asked about the same number as the request.
    const result = await dispatch(carryOut(request, isVerified(phone)));
    if (!isSuccess(result)) {
      // Reported before the text is replaced below, so the analytics get the server's own wording.
      phoneVerificationAnalytics.submittedCodeError(me, result.error);
      // Only this one message is swapped for the app's text. Other failures pass through
      // unchanged.
      const isWrong = result.error.includes("Invalid code");
      return isWrong ? { ...result, error: strings.invalid_code } : result;
    }
    phoneVerificationAnalytics.submittedCodeSuccess(me);
    // The step that comes next depends on what the server knows of them by now.
    await dispatch(fetchMe());
    return result;
  }

  const verify = useAct(submit, () => {
    // Checked before the scene names, because with `isFromHome` set `fromScene` is the place to
    // return to, whatever it is called.
    if (isFromHome) return returnHome();
    if (fromScene === "EditAccountInfo") return goBack();
    // The new number is saved already, so its form closes too.
    if (fromScene === "EditProfileAccount") return goBackBy(2);
    // Without an answer to `getMe` this is the record from before.
    const state = getState();
    // Read from the store at this point, because `me` from the render may date from before the
    // fetch. If `ownUser` finds no record, `state.me` is used.
    goToCorvaneSignUp(ownUser(state) ?? state.me, { fromScene: "PhoneVerification" }, false);
  });

  // Closes this scene first and then goes to the one it was opened for, so that it isn't left open
  // behind it.
  function returnHome() {
    goBack();
    navigateTo(fromScene);
  }

  function back() {
    // The same precedence as after a successful check: home first, then the sign-up scenes, then a
    // plain step back.
    if (isFromHome) returnHome();
    else if (signUpScenes.includes(fromScene)) navigate("AccountCreation");
    else goBack();
  }

  // Shared by both actions, so a code can't be requested again while one is being checked.
  const isLoading = send.isBusy || verify.isBusy;

  return (
    <CorvaneOnboardingStep
      title={strings.please_secure_your_account}
      subtitle={strings.a_6_digit_verification_code(formatHiddenPhoneNumber(phone))}
      showBack
      onBack={back}
      nextText={
        signUpScenes.includes(fromScene) ? strings.next : strings.verify_phone_number.toUpperCase()
      }
      isDisabled={code.length < CODE_LENGTH}
      isLoading={isLoading}
      onNext={verify.run}
    >
      <View style={styles.content}>
        <BodyText1 bold style={styles.label}>
          {strings.enter_code_here.toUpperCase()}
        </BodyText1>
        <CodeField
          code={code}
          onChange={setCode}
          onFocus={() => phoneVerificationAnalytics.startedEditingCode(me)}
          onSubmit={verify.run}
        />
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          disabled={isLoading || isSent}
          onPress={send.run}
          style={styles.resend}
        >
          <BodyText1 bold style={{ color: isLoading ? colors.smoke : colors.basil }}>
            {(isSent ? strings.code_sent : strings.resend_code).toUpperCase()}
          </BodyText1>
        </Pressable>
      </View>
    </CorvaneOnboardingStep>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", paddingTop: 30, paddingHorizontal: 20 },
  label: { textAlign: "center" },
  resend: { marginTop: 30 },
});
