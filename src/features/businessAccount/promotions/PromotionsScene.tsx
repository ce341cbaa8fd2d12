/*
 * Shows the promo codes that an organization holds, and lets the business remove one or, while it
 * holds none, redeem one. The scene loads the enums and the codes into the business state and
 * draws from there, so a removal or a redemption shows up by dispatching the same search again.
 * Loading, failure and content exclude each other: the list and the field for a new code wait
 * until the first load has ended without an error.
 */
import { useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { colors } from "#/domain/constants/colors";
import { getDiscountText } from "#/domain/money/promoCodes";
import type { OrganizationPromoCode } from "#/domain/records/booking";
import { formatTime } from "#/domain/time/format";
import { useScreen } from "#/navigation/useScreen";
import { rowsOf } from "#/state/answers";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { PromoCodeIcon } from "#/ui/icons/payments";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { RedeemRow } from "./RedeemRow";

/** The codes that make the next bookings cheaper. */
export function PromotionsScene() {
  const { goBack } = useScreen("Promotions");
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const promotions = useBusinessState((state) => state.promotions);
  // The empty dependency list reports the visit once per mount and not on each render.
  useEffect(() => bookAnalytics.promotionEnterScreen(), []);

  const find = BusinessActions.findOrganizationPromoCodes(organizationId);
  // The enums are awaited first, because the rows need them for the discount text and for the note
  // about new locations. The answer of the search is what gets returned, so it is the one that
  // useLoad can judge.
  const load = useLoad(async () => {
    await dispatch(BusinessActions.getPromoCodesEnums());
    return dispatch(find);
  });

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="PROMOTIONS" showBack onPressLeft={goBack} />
      {load.isFirst ? activityIndicator("large") : null}
      {load.error ? <TryAgain {...load} /> : null}
      {load.isFirst || load.error ? null : (
        <>
          {promotions.length === 0 ? <RedeemRow organizationId={organizationId} /> : null}
          <FlatList
            data={promotions.filter(({ valid }) => valid !== false)}
            keyExtractor={({ id }) => String(id)}
            contentContainerStyle={{ flexGrow: 1 }}
            refreshControl={refreshControl(load.reload)}
            renderItem={({ item }) => <Code held={item} organizationId={organizationId} />}
          />
        </>
      )}
    </View>
  );
}

type CodeProps = { held: OrganizationPromoCode; organizationId: number };

/**
 * One row of the list. It takes the id of the held record for removal, since that record and the
 * promo code inside it are separate objects.
 */
function Code({ held: { id, promoCode }, organizationId }: CodeProps) {
  const dispatch = useAppDispatch();
  const { promoCodeType, customerType } = useBusinessState(({ promoCodeEnums }) => promoCodeEnums);
  const { code, expirationDate } = promoCode;
  // Enum values are matched through the table from the state: if it holds an entry with code "NEW"
  // and value 2, a promo code with customerType 2 gets the note. With an empty table nothing
  // matches, and the note stays away.
  const isForNew = customerType.some(
    (type) => type.code === "NEW" && type.value === promoCode.customerType,
  );

  const find = BusinessActions.findOrganizationPromoCodes(organizationId);
  // The deletion travels with a check of its effect: it has happened if a new search finds no row
  // with this id. Other codes may remain.
  const remove = useAct(
    () =>
      dispatch(
        carryOut(
          BusinessActions.deleteOrganizationPromoCodes(organizationId, id),
          whether(find, (held) => !rowsOf(held).some((one) => one.id === id)),
        ),
      ),
    () => {
      // Searching again replaces the list in the state; this row doesn't take itself out.
      dispatch(find);
    },
  );

  return (
    <View style={styles.code}>
      <View style={styles.line}>
        <PromoCodeIcon />
        <BodyText1 dark style={{ flex: 1 }}>
          {code}
        </BodyText1>
        <BodyText1 style={{ color: colors.basil }}>
          {getDiscountText(promoCode, promoCodeType)}
        </BodyText1>
      </View>
      <View style={styles.line}>
        <BodyText2 style={{ flex: 1 }}>
          {expirationDate ? "Expires " : ""}
          <BodyText2 bold>
            {expirationDate ? formatTime(expirationDate, null, { format: "MM/DD/YYYY" }) : ""}
          </BodyText2>
        </BodyText2>
        {remove.isBusy ? (
          activityIndicator("small")
        ) : (
          <EditComponent text="REMOVE" name={`REMOVE ${code}`} onPress={remove.run} />
        )}
      </View>
      {isForNew ? (
        <BodyText2 style={{ color: colors.mango }}>Only Applies to New Locations</BodyText2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  code: {
    gap: 8,
    padding: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  line: { flexDirection: "row", alignItems: "center", gap: 10 },
});
