/*
 * Adds a location or edits one, depending on whether the route carries a locationId. The form is
 * filled from the stored record or from an empty place, and getBody later lays the typed values
 * over whichever record it is given. useSaveLocation calls getBody during the save, after it has
 * fetched the newest record. Billing account and logo are kept in state beside the form, because
 * for a new place they are picked before there is a record to attach them to.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { Location } from "#/domain/records/organization";
import { useScreen } from "#/navigation/useScreen";
import { bodyOf, emptyPlace, isComplete, placeFormOf } from "#/shared/places/form/placeForm";
import { usePlaceFields } from "#/shared/places/form/usePlaceFields";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { LocationBody } from "#/state/business/locations/locations";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { BillingAccountField } from "../BillingAccountField";
import { EditLogo } from "../EditLogo";
import { useSaveLocation } from "./useSaveLocation";

const order = ["name", "phone", "address", "city", "state", "zipCode", "instructions"] as const;

/** A place where the business needs Pros: a new one, or what has changed about it. */
export function LocationDetailsScene() {
  const { params, goBack } = useScreen("LocationDetail");
  const { locationId, editInstructions } = params;
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const organization = useBusinessState(
    ({ organizationEntities }) => organizationEntities.organizations[organizationId],
  );
  // A new place looks under id 0, which is expected to find nothing and so leaves the form empty.
  const stored = useBusinessState(
    ({ locationEntities }) => locationEntities.locations[locationId ?? 0],
  );
  const billingAccounts = useBusinessState((state) => state.billingAccounts);
  // Set only while adding, as the field that sets it is not shown for an existing location.
  const [billingAccountId, setBillingAccountId] = useState<number>();
  // The logo picked for a new place. It waits here until the location has an id to upload it to.
  const [logo, setLogo] = useState<string>();

  const load = useFreshRecord(async () => {
    // Started but not awaited, so that both requests can run side by side. When editing, the
    // outcome of the location alone decides the load. When adding, the outcome of the accounts
    // does, and BillingAccountField shows it.
    const accounts = dispatch(BusinessActions.getOrganizationBillingAccounts(organizationId));
    return locationId ? dispatch(BusinessActions.getLocationDetails(locationId)) : accounts;
  }, locationId ?? null);

  // Only a catering business gets a category in advance; otherwise it is left open to choose.
  const newPlace = { ...emptyPlace, category: organization?.catering ? "Catering" : "" };
  const formOf = (location?: Location) => ({
    ...(location ? placeFormOf(location, categoryOf(location)) : newPlace),
    instructions: location?.instructions ?? "",
  });
  const [form, change, over] = useForm(formOf(stored));
  // The account on the record goes before the one picked here.
  const accountId = stored?.billingAccountId ?? billingAccountId;
  const account = billingAccounts.find(({ id }) => id === accountId);

  /** What was typed here, and all else as the place is by now. */
  function getBody(location = stored): LocationBody {
    // The instructions are taken out first, as they are no part of the place that bodyOf converts.
    // Account keys are added only when known: picking account 7, named "Main", sends
    // billingAccount "Main" and billingAccountId 7, while an edit sends just the name of the
    // stored account.
    const { instructions, ...place } = over(formOf(location));
    return {
      ...bodyOf(place),
      instructions,
      ...(account && { billingAccount: account.name }),
      ...(billingAccountId && { billingAccountId }),
    };
  }

  const { field, goOn } = useFields(order, form, change);
  const place = usePlaceFields({
    form,
    change,
    field,
    goOn,
    isCategoryFixed: Boolean(locationId),
    takesPhone: true,
  });

  useEffect(() => KelvoAnalytics.screen("locationDetailsScene", { locationId }), [locationId]);

  // The logo is handed over for creation only; an existing location uploads its photo at once
  // through EditLogo below.
  const save = useSaveLocation({ organizationId, locationId, logo }, goBack);

  // An existing location cannot be edited before its record is there, or empty fields would pass
  // for its data. The return stands after all hooks, so their order stays the same once the record
  // arrives.
  if (locationId && !stored) {
    return (
      <View style={{ flex: 1 }}>
        <PresentedNavigationBar showClose onPressLeft={goBack} />
        {load.isFirst ? activityIndicator("large") : null}
        {load.error ? <TryAgain {...load} /> : null}
      </View>
    );
  }

  // A new location needs an account that is found in the list. An existing one can be saved
  // without, since the field to choose it is not shown.
  const canSave = isComplete(form) && !place.isCategoryOpen && Boolean(locationId || account);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar showClose onPressLeft={goBack} />
      <Section>
        <SectionHeader title={locationId ? "Edit Location" : "Add Location"} />
      </Section>
      <ScrollViewContainer isInert={save.isBusy}>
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
                      // Brings the new photoUrl into the store, from which the picture above is
                      // drawn. The result of the upload is returned even if this fails.
                      await dispatch(BusinessActions.getLocationDetails(locationId));
                    }
                    return sent;
                  }
                : undefined
            }
          />
          <View style={{ flex: 1 }}>
            {place.name()}
            {place.category()}
          </View>
        </View>
        {place.phone()}
        {place.address()}
        {place.city()}
        {place.stateAndZip()}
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
          {...field("instructions")}
          returnKeyType="default"
          submitBehavior="newline"
          placeholder="HOW TO ENTER LOCATION"
          autoFocus={editInstructions}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title="SAVE CHANGES"
        isDisabled={!canSave}
        isLoading={save.isBusy}
        onPress={() => save.run(getBody)}
      />
    </View>
  );
}

/**
 * Catering is tested first, so a location with both flags counts as "Catering"; one with neither
 * is a "Restaurant".
 */
const categoryOf = ({ catering, commissary }: Location) =>
  catering ? "Catering" : commissary ? "Commissary" : "Restaurant";

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "flex-start",
    paddingTop: 10,
    paddingLeft: 20,
    zIndex: 2,
  },
});
