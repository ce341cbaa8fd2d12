/*
 * Shows an order before it is sent, lets the user change the last choices, and sends it on
 * CONFIRM. The order and its location come from the navigation params, while prices, promo code
 * and exclusivity come from hooks that live as long as the screen. Each change of a choice goes
 * into local state and back to whoever opened the screen. On CONFIRM, useConfirm asks for the
 * terms through the callback given here, which looks at the promo code and the prices again. The
 * callback yields either a failure or terms that carry their own check for a refusal.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { SummaryChoices } from "#/domain/booking/summary";
import { CUSTOM_ATTIRE_NAME } from "#/domain/constants/booking";
import { tellApart } from "#/domain/places/tellApart";
import { formatTime } from "#/domain/time/format";
import { useScreen } from "#/navigation/useScreen";
import { useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { BodyText2 } from "#/ui/typography/Typography";
import { ShiftCodesOptionCheckbox } from "../fields/ShiftCodesOptionCheckbox";
import { ShiftExclusivityToggle, useExclusivity } from "../fields/ShiftExclusivityToggle";
import { ExclusiveProsInfoModal } from "./ExclusiveProsInfoModal";
import { PromoSection } from "./PromoSection";
import { ShiftDates } from "./ShiftDates";
import { RightText, SummaryRow } from "./SummaryRow";
import { useConfirm } from "./useConfirm";
import { usePrices } from "./usePrices";
import { usePromotion } from "./usePromotion";

/** What is about to be ordered, with its price. CONFIRM orders it. */
export function ShiftSummaryScene() {
  const { params, goBack } = useScreen("ShiftSummary");
  const { summary, location } = params;
  const { role, contact, recurrence, customAttireDescription, requiredAttireDescription } = summary;
  // Undefined while the store doesn't know the role. The row then shows an empty text, and the
  // rest of the page works as usual.
  const roleName = useBusinessState(({ typeEntities }) => typeEntities.roles[role]?.name);
  const address = useBusinessState(({ locationEntities }) =>
    tellApart(location, Object.values(locationEntities.locations)),
  );
  const organization = useBusinessState(ownOrganization);
  // Call this once and pass it down. The labels in ShiftDates record the rates they load in it,
  // and haveRisen compares with those. A second instance would have no recorded rates, so each
  // positive fresh rate would count as a rise.
  const prices = usePrices();
  // The params only give the starting values. After that the state here leads.
  const [choices, setChoices] = useState(params.choices);
  // Takes just what changes, and hands the complete set to keepChoices. Changes that belong
  // together go in one call, because each call starts from the choices of the current render.
  function choose(changes: Partial<SummaryChoices>) {
    const next = { ...choices, ...changes };
    setChoices(next);
    params.keepChoices(next);
  }
  const { startEndCodeRequired, removedPromoId } = choices;
  const exclusivity = useExclusivity(location.id, role, choices.exclusivityType);
  // The removed id keeps the hook from picking that same code again when a lookup returns it as
  // the first one.
  const promo = usePromotion(summary, location, removedPromoId);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Runs on each confirmation, not on render. An object with "error" in it ends the attempt, and
  // useConfirm passes it on in place of an order.
  const { isBusy, confirm } = useConfirm(async () => {
    // Started here but awaited only when the terms are put together, so it can run while the promo
    // code and the prices are being looked up.
    const exclusivityType = exclusivity.find();
    // Before the prices: once those are compared, the user counts as told of them.
    const promoCode = await promo.confirm();
    // A failure here means that nothing can be sent now. Returning before the price check leaves
    // the told rates as they were, so the next try still notices a rise.
    if ("error" in promoCode) return promoCode;
    // Rates that have risen are recorded as told during this call. If the user was told 30 and the
    // fresh rate is 32, this gives true and 32 is stored. On the next confirmation 32 is no longer
    // higher than 32, so the order isn't refused again.
    const haveRisen = await prices.haveRisen();
    // The answer is true, false or a failure, and only the failure is an object.
    if (typeof haveRisen === "object") return haveRisen;
    return {
      startEndCodeRequired,
      exclusivityType: await exclusivityType,
      organizationPromoCodeId: promoCode.id,
      // Kept as a function because asking has an effect: when the promo code is gone, its
      // getRefusal puts the next code, or none, on the page. The promo code goes first, and as its
      // message also asks to look at the price, the second message isn't needed then.
      getRefusal: () =>
        promoCode.getRefusal() || (haveRisen ? "Please look at the price, and confirm again." : ""),
    };
  });

  // Uses the timezone of the location, since near midnight the phone's own could give another day.
  const writeDay = (day: string) => formatTime(day, location.timezone, { format: "MMM D, YYYY" });

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="SUMMARY" showBack onPressLeft={goBack} />
      <FieldScrollView isInert={isBusy} contentContainerStyle={styles.list}>
        <SummaryRow label="Location">
          <RightText>{location.name}</RightText>
          {address ? <BodyText2 style={{ textAlign: "right" }}>{address}</BodyText2> : null}
        </SummaryRow>
        <SummaryRow label="Role">{roleName ?? ""}</SummaryRow>
        {summary.requiredAttire ? (
          <SummaryRow label="Attire">
            <RightText>{summary.requiredAttireName}</RightText>
            <BodyText2 style={{ textAlign: "right" }}>
              {summary.requiredAttireName === CUSTOM_ATTIRE_NAME
                ? customAttireDescription
                : requiredAttireDescription}
            </BodyText2>
          </SummaryRow>
        ) : null}
        <SummaryRow label="Shifts">
          <ShiftDates summary={summary} location={location} prices={prices} />
        </SummaryRow>
        {recurrence ? (
          <SummaryRow label="Duration">
            <RightText>
              {`${writeDay(recurrence.start)} - ${recurrence.end ? writeDay(recurrence.end) : "To be determined"}`}
            </RightText>
            <RightText>{`Length: ${recurrence.length}`}</RightText>
          </SummaryRow>
        ) : null}
        <SummaryRow label="On-site Contact">{contact.name}</SummaryRow>
        {promo.promotion ? (
          <PromoSection
            promotion={promo.promotion}
            onRemove={() => {
              // Remembers which code was turned down, while remove below takes it off the page.
              // From then on the hook holds null, which means no code, and not undefined, which
              // would make confirm look for one.
              choose({ removedPromoId: promo.promotion?.id });
              promo.remove();
            }}
          />
        ) : null}
        {prices.hasOnDemand || prices.hasHoliday ? (
          <View style={styles.notes}>
            {prices.hasOnDemand ? (
              <BodyText2>
                <BodyText2 bold>* On-demand rates</BodyText2>
                {
                  " apply to same-day and next day orders. For a lower rate, please book at least 2 days in advance"
                }
              </BodyText2>
            ) : null}
            {prices.hasHoliday ? (
              <BodyText2>
                <BodyText2 bold>** Hign demand day rates</BodyText2>
                {" are in effect to get you the help you need on high-demand days."}
              </BodyText2>
            ) : null}
          </View>
        ) : null}
        {organization?.optInExclusiveShifts ? (
          <View style={styles.option}>
            <ShiftExclusivityToggle
              organizationId={organization.id}
              locationId={location.id}
              role={role}
              chosen={exclusivity.exclusivityType}
              setExclusivity={(type) => choose({ exclusivityType: type })}
              renderInfoModal={() => setIsInfoOpen(true)}
            />
          </View>
        ) : null}
        {organization?.optInShiftCode ? (
          <View style={styles.option}>
            <ShiftCodesOptionCheckbox
              isChecked={startEndCodeRequired}
              onPress={() => choose({ startEndCodeRequired: !startEndCodeRequired })}
            />
          </View>
        ) : null}
        {recurrence ? (
          <BodyText2 style={styles.option}>Rates are subject to change.</BodyText2>
        ) : null}
      </FieldScrollView>
      <ExclusiveProsInfoModal visible={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
      <ActionButtonView fixed isGrave title="CONFIRM" isLoading={isBusy} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  notes: { gap: 8, paddingTop: 14 },
  option: { marginTop: 20 },
});
