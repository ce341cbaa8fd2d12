/*
 * Shows the promo code that is applied to an order, what it is worth, and a way to take it off. It
 * changes nothing itself: pressing Remove only calls onRemove, and the section stays until its
 * owner stops drawing it. The value is put into words from the code together with the code types
 * in the state.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getDiscountText } from "#/domain/money/promoCodes";
import type { OrganizationPromoCode } from "#/domain/records/booking";
import { useBusinessState } from "#/state/hooks";
import { SmallGreenCheckIcon } from "#/ui/icons/marks";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";

type Props = { promotion: OrganizationPromoCode; onRemove: () => void };

/** The discount on this order. */
export function PromoSection({ promotion: { promoCode }, onRemove }: Props) {
  const types = useBusinessState(({ promoCodeEnums }) => promoCodeEnums.promoCodeType);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <SmallGreenCheckIcon />
        <BodyText1 bold>Promo Code Applied!</BodyText1>
      </View>
      <View style={styles.row}>
        <View style={styles.column}>
          <BodyText2>Code</BodyText2>
          <BodyText1 dark>{promoCode.code}</BodyText1>
        </View>
        <View style={styles.column}>
          <BodyText2>Value</BodyText2>
          <BodyText1 dark>{getDiscountText(promoCode, types, true)}</BodyText1>
        </View>
        <Pressable accessibilityRole="button" hitSlop={14} onPress={onRemove}>
          <Text style={styles.remove}>Remove</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Rows may wrap, so with a long code or large text Remove moves to the next line instead of being
 * pushed out of the box. The two columns share the width that is left over.
 */
const styles = StyleSheet.create({
  box: {
    gap: 6,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 },
  column: { flexGrow: 1, flexShrink: 1, gap: 4 },
  remove: { fontFamily: "ProximaNova-Semibold", fontSize: 14, color: colors.basil },
});
