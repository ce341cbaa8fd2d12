/*
 * Edits the organization record of the signed-in user: its name, contact data, address and logo.
 * The form starts from the record in the store, and what was typed can be laid over a newer record
 * later. A save fetches that newer record, merges, sends the result and leaves the scene on
 * success. The logo does not take part in this: it has an upload of its own, which refreshes the
 * store by itself.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import type { Organization } from "#/domain/records/organization";
import { useScreen } from "#/navigation/useScreen";
import { bodyOf, isComplete, isStoredAs, placeFormOf } from "#/shared/places/form/placeForm";
import { usePlaceFields } from "#/shared/places/form/usePlaceFields";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useAct } from "#/ui/hooks/useAct";
import { CheckedField } from "#/ui/inputs/CheckedField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { EditLogo } from "../EditLogo";

/**
 * Follows the fields as they stand on the screen, so a field that moves there has to move here
 * too.
 */
const order = ["name", "email", "phone", "address", "city", "state", "zipCode"] as const;

/** What Pros and Kelvo know of the business. */
export function BusinessEditScene() {
  const { goBack } = useScreen("Business");
  const dispatch = useAppDispatch();
  // Without an organization the id is 0. If the store has no record under it, the form starts from
  // the defaults of formOf.
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const stored = useBusinessState(
    ({ organizationEntities }) => organizationEntities.organizations[organizationId],
  );
  const [form, change, over] = useForm(formOf(stored));
  const { email } = form;
  const { field, goOn } = useFields(order, form, change);
  const place = usePlaceFields({ form, change, field, goOn, isCategoryFixed: true });

  useEffect(() => KelvoAnalytics.screen("businessEditScene"), []);

  const save = useAct(
    actInTurn(`business ${organizationId}`, async () => {
      // A colleague may have changed it while the form stood open.
      const fresh = await askTwice(() => dispatch(BusinessActions.getMe()));
      // Without a fresh record nothing is sent, since the merge could put old values back over a
      // colleague's change.
      if (!isSuccess(fresh)) return fresh;
      // The answer may lack this organization; the record from the store then serves as the base.
      const now = fresh.response.entities.organizations?.[organizationId];
      const { email, ...all } = over(formOf(now ?? stored));
      // The placeId is left out of both the request and the comparison in isStored.
      const { placeId: _place, ...place } = bodyOf(all);
      const body = { ...place, email };
      // Lets carryOut find out from the server whether the update arrived: the record fetched by
      // getMe is compared with the very body that was sent.
      const isStored = whether(BusinessActions.getMe(), ({ entities }) =>
        isStoredAs(entities.organizations?.[organizationId], body),
      );
      const request = BusinessActions.updateOrganization(organizationId, body);
      const result = await dispatch(carryOut(request, isStored));
      // Not awaited: the save is over once the update is, and the store catches up afterwards.
      if (isSuccess(result)) dispatch(BusinessActions.getMe());
      return result;
    }),
    {
      news: () => ({
        title: "Confirmed",
        subTitle: "Updated Business Info!",
        negativeText: "OK",
      }),
      goOn: goBack,
    },
  );

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar showClose onPressLeft={goBack} />
      <Section>
        <SectionHeader title="Business Info" />
      </Section>
      <ScrollViewContainer isInert={save.isBusy}>
        <View style={styles.head}>
          <EditLogo
            photoUrl={stored?.photoUrl}
            upload={async (file) => {
              const sent = await dispatch(BusinessActions.uploadOrgPhoto(organizationId, file));
              // Awaited, so the upload ends only after the record has been asked for again. A
              // failed refresh does not turn a stored photo into a failure, because the answer of
              // the upload is what is returned.
              if (isSuccess(sent)) await dispatch(BusinessActions.getMe());
              return sent;
            }}
          />
          <View style={{ flex: 1 }}>
            {place.name()}
            {place.category()}
          </View>
        </View>
        <CheckedField
          small
          {...field("email")}
          placeholder="EMAIL"
          warningText="Invalid email"
          isValid={isValidEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
        />
        {place.phone()}
        {place.address()}
        {place.city()}
        {place.stateAndZip()}
      </ScrollViewContainer>
      <ActionButtonView
        title="SAVE CHANGES"
        isDisabled={!isComplete(form) || !isValidEmail(email)}
        isLoading={save.isBusy}
        onPress={save.run}
      />
    </View>
  );
}

/**
 * Turns a record into form values. With no record the default {} gives the category "Restaurant"
 * and an empty email. If both flags are set, commissary wins over catering.
 */
function formOf(business: Partial<Organization> = {}) {
  const { commissary, catering, email } = business;
  const category = commissary ? "Commissary" : catering ? "Catering" : "Restaurant";
  return { ...placeFormOf(business, category), email: email ?? "" };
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
