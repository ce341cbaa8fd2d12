/*
 * Draws a band with a shift's promo code on the left and its discount in a pill on the right.
 * getDiscountText words the discount with the help of the code types held in the business state.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getDiscountText } from "#/domain/money/promoCodes";
import type { PromoCode } from "#/domain/records/shift";
import { useBusinessState } from "#/state/hooks";
import { PromoCodeIcon } from "#/ui/icons/payments";
import { BodyText2, Caption } from "#/ui/typography/Typography";

/** The discount on a shift. */
export function AppliedCode({ promoCode }: { promoCode: PromoCode }) {
  const types = useBusinessState(({ promoCodeEnums }) => promoCodeEnums.promoCodeType);
  // The middle part has flexGrow and not flex: 1, so it starts from the width of its text. From a
  // width of 0 it would be squeezed instead, and the pill would not wrap when the text is large.
  return (
    <View style={styles.band}>
      <PromoCodeIcon />
      <View style={{ flexGrow: 1 }}>
        <Caption color={colors.steel}>Applied code</Caption>
        <BodyText2 bold>{promoCode.code}</BodyText2>
      </View>
      <View style={styles.pill}>
        <BodyText2 style={{ color: colors.white }}>{getDiscountText(promoCode, types)}</BodyText2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    // Large text needs a line for each.
    flexWrap: "wrap",
    alignItems: "center",
    gap: 12,
    padding: 15,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: colors.basil,
  },
});
