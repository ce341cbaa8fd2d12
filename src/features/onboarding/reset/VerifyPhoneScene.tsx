/*
 * Verifies a texted code and trades it for the hash that `ResetPassword` needs, or has the
 * instructions mailed and goes back two screens. The code lives in this screen's state; the
 * field's submit and the page's button both run `verify`. `ResendLink` asks for another code on
 * its own and keeps its own short pause, apart from the state of the form.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch } from "#/state/hooks";
import { PasswordActions } from "#/state/passwords";
import { strings } from "#/strings/tableB";
import { useAct } from "#/ui/hooks/useAct";
import { BodyText1 } from "#/ui/typography/Typography";
import { CODE_LENGTH, CodeField } from "../CodeField";
import { instructionsSent, notifyError } from "./dialogs";
import { ResetPage } from "./ResetPage";
import { useLostAnswer } from "./useLostAnswer";

/** Takes the code that was texted, or has the instructions mailed instead. */
export function VerifyPhoneScene() {
  const { params, goBack, goBackBy } = useScreen("VerifyPhone");
  const { email, phone } = params;
  const [code, setCode] = useState("");
  const dispatch = useAppDispatch();
  // Remembers a code whose answer got lost, so that a later refusal of that same code can be
  // explained as used up. Typing a different code gives the ordinary error.
  const isUsedUp = useLostAnswer();

  const verify = useAct(
    () => dispatch(PasswordActions.verifyResetToken(email, code)),
    ({ response: { passwordResetHash } }) => {
      // A code works once. Whoever comes back needs another.
      setCode("");
      // The hash travels on as `c`. The email goes along because the next screen needs it to try
      // the password and to sign in afterwards.
      navigate("ResetPassword", { c: passwordResetHash, email });
    },
    (error, failure) => notifyError(isUsedUp(code, failure) ? strings.code_used_up : error),
  );
  // The message is handed over as `news` and the leaving as `goOn`, so each can be handled apart
  // from the other. A failure keeps the user here with the code they typed.
  const sendByEmail = useAct(
    () => dispatch(PasswordActions.resetPasswordWithEmail(email)),
    { news: () => instructionsSent(email), goOn: () => goBackBy(2) },
    notifyError,
  );

  return (
    <ResetPage
      title={strings.verification}
      goBack={goBack}
      button={strings.next}
      isDisabled={code.length < CODE_LENGTH}
      isLoading={verify.isBusy}
      onPress={verify.run}
    >
      <View style={styles.center}>
        <BodyText1 style={styles.text}>{strings.a_6_digit_reset_code_sent_to}</BodyText1>
        <BodyText1 style={styles.text}>{phone}</BodyText1>
        <BodyText1 bold>{strings.enter_it_here}</BodyText1>
        <CodeField code={code} onChange={setCode} onSubmit={verify.run} />
      </View>
      <View style={[styles.links, strings.getLanguage() === "es" && styles.stacked]}>
        <ResendLink email={email} />
        <Link text={strings.send_to_email} onPress={sendByEmail.run} />
      </View>
    </ResetPage>
  );
}

/**
 * Alternates between a link that sends and a text that says so. A failed request leaves `sentAt`
 * null, so the link can be pressed again right after the error.
 */
function ResendLink({ email }: { email: string }) {
  // Null while a code may be requested, otherwise the time of the last success in milliseconds.
  const [sentAt, setSentAt] = useState<number | null>(null);
  useEffect(() => {
    if (sentAt === null) return;
    // A code sent at 10000 blocks the link until about 13000. Then null brings `resend_code` back.
    const timer = setTimeout(() => setSentAt(null), 3000);
    // Stops the timer when the screen goes away or `sentAt` changes, so an older timer can't end a
    // newer pause early.
    return () => clearTimeout(timer);
  }, [sentAt]);

  const dispatch = useAppDispatch();
  const { run } = useAct(
    () => dispatch(PasswordActions.requestTokenForResetingPassword(email)),
    () => setSentAt(Date.now()),
    notifyError,
  );
  // Another code would make the one that is on its way worthless.
  if (sentAt !== null) return <Link text={strings.code_sent} />;
  return <Link text={strings.resend_code} onPress={run} />;
}

/**
 * Without `onPress`, as for `code_sent`, the text stays in place and a press does nothing.
 */
const Link = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.link, pressed && { opacity: 0.2 }]}
  >
    <BodyText1 style={{ color: colors.basil }}>{text}</BodyText1>
  </Pressable>
);

/**
 * `stacked` follows `links` in the style array, so for Spanish its column direction, `nowrap` and
 * centring win, while the margin and padding of `links` still apply.
 */
const styles = StyleSheet.create({
  center: { alignItems: "center", paddingTop: 20 },
  text: { textAlign: "center" },
  links: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    marginTop: 8,
    paddingHorizontal: 20,
  },
  stacked: { flexDirection: "column", flexWrap: "nowrap", alignItems: "center" },
  link: { paddingVertical: 10 },
});
