import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { useScreen } from "#/navigation/useScreen";
import type { TextInput } from "#/platform/inputs/TextInput";
import {
  bodyOf,
  emptyPlace,
  isComplete,
  type PlaceForm,
  placeFormOf,
} from "#/shared/places/form/placeForm";
import { usePlaceFields } from "#/shared/places/form/usePlaceFields";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { BillingAccountField } from "../BillingAccountField";
import { EditLogo } from "../EditLogo";
import { useSaveLocation } from "./useSaveLocation";

/** A place where the business needs Pros: a new one, or what has changed about it. */
export function LocationDetailsScene() {
  const { params, goBack } = useScreen("LocationDetail");
  const { locationId, editInstructions } = params;
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const organization = useBusinessState(
    ({ organizationEntities }) => organizationEntities.organizations[organizationId],
  );
  const stored = useBusinessState(
    ({ locationEntities }) => locationEntities.locations[locationId ?? 0],
  );
  const billingAccounts = useBusinessState((state) => state.billingAccounts);
  /** What was typed or picked. Everything else follows the stored location. */
  const [changes, setChanges] = useState<Partial<PlaceForm> & { instructions?: string }>({});
  const [billingAccountId, setBillingAccountId] = useState<number>();
  const [logo, setLogo] = useState<string>();
  const instructionsField = useRef<TextInput>(null);

  const load = useLoad(async () => {
    const accounts = dispatch(BusinessActions.getOrganizationBillingAccounts(organizationId));
    return locationId ? dispatch(BusinessActions.getLocationDetails(locationId)) : accounts;
  }, locationId);

  const known = stored
    ? placeFormOf(
        stored,
        stored.catering ? "Catering" : stored.commissary ? "Commissary" : "Restaurant",
      )
    : { ...emptyPlace, category: organization?.catering ? "Catering" : "" };
  const form: PlaceForm = { ...known, ...changes };
  const instructions = changes.instructions ?? stored?.instructions ?? "";
  const accountId = stored?.billingAccountId ?? billingAccountId;
  const account = billingAccounts.find(({ id }) => id === accountId);

  const fields = usePlaceFields({
    form,
    change: (more) => setChanges((last) => ({ ...last, ...more })),
    order: ["name", "phone", "address", "city", "state", "zipCode", "instructions"],
    onNext: () => instructionsField.current?.focus(),
    isCategoryFixed: Boolean(locationId),
    takesPhone: true,
  });

  useEffect(() => KelvoAnalytics.screen("locationDetailsScene", { locationId }), [locationId]);

  const save = useSaveLocation({ organizationId, locationId, logo }, (message) =>
    openNext(
      { title: "Confirmed", subTitle: message, negativeText: "CLOSE" },
      { onClosed: goBack },
    ),
  );

  if (locationId && !stored) {
    return (
      <View style={{ flex: 1 }}>
        <PresentedNavigationBar showClose onPressLeft={goBack} />
        {load.isFirst ? activityIndicator("large") : null}
        {load.error ? <TryAgain {...load} /> : null}
      </View>
    );
  }

  const canSave = isComplete(form) && !fields.isCategoryOpen && Boolean(locationId || account);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar showClose onPressLeft={goBack} />
      <Section>
        <SectionHeader title={locationId ? "Edit Location" : "Add Location"} />
      </Section>
      <ScrollViewContainer>
        <View style={styles.head}>
          <EditLogo
            photoUrl={stored?.photoUrl}
            onPick={locationId ? undefined : setLogo}
            upload={
              locationId
                ? async (file) => {
                    const sent = await dispatch(
                      BusinessActions.uploadLocationPhoto(locationId, file),
                    );
                    if (isSuccess(sent)) {
                      await dispatch(BusinessActions.getLocationDetails(locationId));
                    }
                    return sent;
                  }
                : undefined
            }
          />
          <View style={{ flex: 1 }}>
            {fields.name()}
            {fields.category()}
          </View>
        </View>
        {fields.phone()}
        {fields.address()}
        {fields.city()}
        {fields.stateAndZip()}
        {locationId ? null : (
          <BillingAccountField
            account={account}
            load={load}
            onChoose={(chosen) => setBillingAccountId(chosen?.id)}
          />
        )}
        <FloatingLabelTextInput
          small
          multiline
          ref={instructionsField}
          placeholder="HOW TO ENTER LOCATION"
          autoFocus={editInstructions}
          value={instructions}
          onChangeText={(text) => setChanges((last) => ({ ...last, instructions: text }))}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title="SAVE CHANGES"
        isDisabled={!canSave}
        isLoading={save.isBusy}
        onPress={() =>
          save.run({
            ...bodyOf(form),
            instructions,
            ...(account && { billingAccount: account.name }),
            ...(billingAccountId && { billingAccountId }),
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "flex-start",
    paddingTop: 10,
    paddingLeft: 20,
    zIndex: 2,
  },
});
