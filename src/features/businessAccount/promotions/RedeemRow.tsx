/*
 * Takes a typed promo code, redeems it for the organization and refreshes the list of held codes.
 * A refusal because of the code itself is shown in the field, which turns red until the next
 * keystroke, while other failures go to a notification. The error text is the single source for
 * that look: colors, button type, picture and alert all follow from whether it is empty.
 */
import { useState } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import { Circle, Path } from "react-native-svg";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { colors } from "#/domain/constants/colors";
import { TextInput } from "#/platform/inputs/TextInput";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useAct } from "#/ui/hooks/useAct";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { useSpoken } from "#/ui/hooks/useSpoken";
import { Drawing } from "#/ui/icons/Drawing";
import { BodyText2 } from "#/ui/typography/Typography";

/** The server refuses a code that can't be redeemed with this status. */
const NOT_REDEEMABLE = 403;

/** The field for a code. A business holds one at a time. */
export function RedeemRow({ organizationId }: { organizationId: number }) {
  const dispatch = useAppDispatch();
  const [promoCode, setPromoCode] = useState("");
  const [errorMessage, setErrorMessage] = useState("");
  useSpoken(errorMessage);
  // A ref and not a plain value, so that the failure handler reads the state at the moment the
  // answer arrives.
  const isOpen = useIsOpen();

  const redeem = useAct(
    async () => {
      const code = promoCode.trim();
      // Blank input ends here, before anything is tracked or sent.
      if (!code) return null;
      // One search serves twice: to check whether the code is held already, and to refresh the
      // list after success. The check ignores case and outer spaces, so " save10 " finds a held
      // "SAVE10".
      const find = BusinessActions.findOrganizationPromoCodes(organizationId);
      const isHeld = whether(find, (held) =>
        rowsOf(held).some((one) => one.promoCode.code.toUpperCase() === code.toUpperCase()),
      );
      const request = BusinessActions.createOrganizationPromoCodes(organizationId, {
        promoCode,
      });
      bookAnalytics.promotionOnRedeem(code);
      const result = await dispatch(carryOut(request, isHeld));
      if (isSuccess(result)) {
        bookAnalytics.promotionOnRedeemSuccess(code.toUpperCase());
        // Awaited, so the act lasts until the list has been fetched. PromotionsScene shows this
        // row only while the list is empty, so a list with the new code takes the row away.
        await dispatch(find);
      }
      return result;
    },
    () => setPromoCode(""),
    (error, { errorCode }) => {
      // Other failures say nothing about the code, so the typed text stays for another try.
      if (errorCode !== NOT_REDEEMABLE) return notifyFailure(error);
      bookAnalytics.promotionOnRedeemFailure(errorCode, error);
      // Once the row has closed, nobody would see a message in the field.
      if (!isOpen.current) return notifyFailure(error);
      // Emptying the field brings back its hint, now in the error color. The setter is called
      // directly, so the error isn't cleared as it is on typing.
      setPromoCode("");
      setErrorMessage(error);
    },
  );

  const isWrong = errorMessage !== "";
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <TextInput
          accessibilityLabel="Enter Your Promo Code"
          placeholder="Enter Your Promo Code"
          maxFontSizeMultiplier={1.6}
          placeholderTextColor={isWrong ? colors.pomodoro : colors.steel}
          autoCapitalize="characters"
          autoCorrect={false}
          value={promoCode}
          onChangeText={(text) => {
            setPromoCode(text);
            setErrorMessage("");
          }}
          style={[styles.field, isWrong && { borderColor: colors.pomodoro }]}
        />
        <KelvoButton
          type={isWrong ? "tertiary" : "primary"}
          style={styles.button}
          picture={isWrong ? <ErrorPicture /> : undefined}
          isLoading={redeem.isBusy}
          onPress={redeem.run}
        >
          REDEEM
        </KelvoButton>
      </View>
      {isWrong ? (
        <BodyText2 role="alert" style={styles.error}>
          {errorMessage}
        </BodyText2>
      ) : null}
    </View>
  );
}

const ErrorPicture = () => (
  <Drawing size={[24, 24]} strokeWidth={2}>
    <Circle cx={12} cy={12} r={10} stroke={colors.white} />
    <Path d="M12 6.5v7M12 17v.5" stroke={colors.white} />
  </Drawing>
);

/**
 * The field's basis grows with the system font, so the button wraps below it sooner. With gap,
 * padding and the button's minimum, one line needs at least 190 + 12 + 110 + 40 = 352 points at
 * scale 1, and 285 + 162 = 447 at scale 1.5.
 */
const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: colors.separator },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12, padding: 20 },
  field: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 190 * PixelRatio.getFontScale(),
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.silver,
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    color: colors.chalkboard,
  },
  button: { minWidth: 110, marginLeft: "auto", minHeight: 44, borderRadius: 4 },
  error: { padding: 12, color: colors.white, backgroundColor: colors.pomodoro },
});
