/*
 * Shows a panel that asks a worker to verify a phone number and leads to the screen for it.
 * Whether it appears depends on the store alone, so it goes by itself once phoneVerified is set,
 * and the parent can leave it mounted.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Shadow } from "#/domain/constants/sizes";
import { navigate } from "#/navigation/navigation";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { SlideView } from "#/ui/display/SlideView";
import { BodyText1, Header2 } from "#/ui/typography/Typography";

type Props = {
  /** The open tab, for the bar above the tabs. Without one it stands on the account's own screen. */
  tab?: string;
};

/** Reminds workers to verify their phone number. */
export function PhoneVerificationCTA({ tab }: Props) {
  const phone = useWorkerState(({ me }) => me.phone);
  // All three have to hold. The comparison with true keeps the panel hidden while the experiment
  // has no answer, and the one with 0 hides it as long as the keyboard is up.
  const isShown = useWorkerState(
    ({ me: { experiments, phoneVerified }, util: { keyboardHeight } }) =>
      experiments.PhoneVerificationLoggedIn?.phoneVerificationLoggedInEnabled === true &&
      !phoneVerified &&
      keyboardHeight === 0,
  );
  if (!isShown) return null;

  // From a tab, that tab is fromScene and isFromHome is true. Without one they are
  // "EditAccountInfo" and false. A null phone is passed as undefined, so the screen opens without
  // a number.
  const verify = () =>
    navigate("PhoneVerificationEdit", {
      phoneNumber: phone ?? undefined,
      fromScene: tab ?? "EditAccountInfo",
      isFromHome: tab !== undefined,
    });

  return (
    <SlideView startY={-300} style={styles.panel}>
      <View style={styles.texts}>
        <Header2>{strings.please_secure_your_account}</Header2>
        <BodyText1>{strings.phone_verification_cta_description}</BodyText1>
      </View>
      <KelvoButton onPress={verify} textStyle={{ letterSpacing: 0 }}>
        {strings.text_me_my_verification_code}
      </KelvoButton>
    </SlideView>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 20, backgroundColor: colors.white, ...Shadow(7.5, -4) },
  texts: { gap: 4, paddingLeft: 12, borderLeftWidth: 4, borderLeftColor: colors.basil },
});
