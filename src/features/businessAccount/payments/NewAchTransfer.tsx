/*
 * Offers two ways to add a bank account: signing in to the bank at once, or typing the account in.
 * Each press records an event and then opens the matching scene with the same billing account.
 * Nothing is sent or stored here; the scenes that open do that. The closing note on fees links to
 * an article whose address comes from the build settings.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";

type Props = {
  /**
   * Passed on unchanged in the params of both routes, so the method is added to the account the
   * user started from.
   */
  billingAccountId: number;
  /** Whether the bank account can also be typed in, and checked by two small deposits. */
  showACH: boolean;
};

/** How a business pays from its bank account. */
export const NewAchTransfer = ({ billingAccountId, showACH }: Props) => (
  <View style={styles.panel}>
    <BodyText1 dark style={styles.centered}>
      We now offer instant ACH verification. Having to wait for micro-deposits and verifying them is
      a thing of the past!
    </BodyText1>
    <KelvoButton
      style={styles.button}
      onPress={() => {
        // The event marks the press, not a verified account; the scene that opens records its own
        // success.
        bookAnalytics.instantVerificationDidClick();
        navigate("PlaidAuthenticator", { billingAccountId });
      }}
    >
      INSTANT VERIFICATION
    </KelvoButton>
    {showACH ? (
      <Pressable
        role="link"
        style={({ pressed }) => pressed && { opacity: 0.2 }}
        onPress={() => {
          // biome-ignore lint/correctness/useHookAtTopLevel: no hook, only an event of that name.
          bookAnalytics.useManualVerificationDidClick();
          // On success the form goes back two scenes, past this panel's scene as well.
          navigate("AddPaymentMethod", { type: "Direct Deposit", billingAccountId });
        }}
      >
        <BodyText1 dark style={styles.link}>
          Use Manual Verification
        </BodyText1>
      </Pressable>
    ) : null}
    <BodyText2 style={styles.centered}>
      * Payments for shifts are subject to a 3% service fee. However, payments made through ACH are
      subject to a discounted service fee of 1%. Click{" "}
      <Text
        role="link"
        style={styles.here}
        onPress={() => navigate("WebView", { url: settings.SERVICE_FEE_ARTICLE_URL, title: "" })}
      >
        here
      </Text>{" "}
      for more details.
    </BodyText2>
  </View>
);

/**
 * The linked word is a text nested in another text and inherits its size, so its style sets just
 * the family and the colour.
 */
const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 24, paddingHorizontal: 20, paddingVertical: 10 },
  centered: { textAlign: "center" },
  button: { width: "93%", borderRadius: 4 },
  link: { textDecorationLine: "underline" },
  here: { fontFamily: "ProximaNova-Bold", color: colors.basil },
});
