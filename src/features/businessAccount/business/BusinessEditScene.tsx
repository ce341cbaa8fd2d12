import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import { useScreen } from "#/navigation/useScreen";
import type { TextInput } from "#/platform/inputs/TextInput";
import {
  bodyOf,
  isComplete,
  isStoredAs,
  type PlaceForm,
  placeFormOf,
} from "#/shared/places/form/placeForm";
import { usePlaceFields } from "#/shared/places/form/usePlaceFields";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { CheckedField } from "#/ui/inputs/CheckedField";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { EditLogo } from "../EditLogo";

/** What Pros and Kelvo know of the business. */
export function BusinessEditScene() {
  const { goBack } = useScreen("Business");
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const stored = useBusinessState(
    ({ organizationEntities }) => organizationEntities.organizations[organizationId],
  );
  const [form, setForm] = useState(() => {
    const { commissary, catering } = stored ?? {};
    const category = commissary ? "Commissary" : catering ? "Catering" : "Restaurant";
    return placeFormOf(stored ?? {}, category);
  });
  const [email, setEmail] = useState(stored?.email ?? "");
  const emailField = useRef<TextInput>(null);
  const fields = usePlaceFields({
    form,
    change: (changes: Partial<PlaceForm>) => setForm((last) => ({ ...last, ...changes })),
    order: ["name", "email", "phone", "address", "city", "state", "zipCode"],
    onNext: () => emailField.current?.focus(),
    isCategoryFixed: true,
  });

  useEffect(() => KelvoAnalytics.screen("businessEditScene"), []);

  const save = useAct(
    () => {
      const { placeId: _place, ...body } = bodyOf(form);
      const isStored = whether(BusinessActions.getMe(), ({ entities }) => {
        const found = entities.organizations?.[organizationId];
        return isStoredAs(found, body) && (found?.email ?? "") === email;
      });
      const request = BusinessActions.updateOrganization(organizationId, { ...body, email });
      return dispatch(carryOut(request, isStored));
    },
    () => {
      dispatch(BusinessActions.getMe());
      dialog.show({
        title: "Confirmed",
        subTitle: "Updated Business Info!",
        negativeText: "OK",
        onPressNegative: goBack,
      });
    },
  );

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar showClose onPressLeft={goBack} />
      <Section>
        <SectionHeader title="Business Info" />
      </Section>
      <ScrollViewContainer>
        <View style={styles.head}>
          <EditLogo
            photoUrl={stored?.photoUrl}
            upload={async (file) => {
              const sent = await dispatch(BusinessActions.uploadOrgPhoto(organizationId, file));
              if (isSuccess(sent)) await dispatch(BusinessActions.getMe());
              return sent;
            }}
          />
          <View style={{ flex: 1 }}>
            {fields.name()}
            {fields.category()}
          </View>
        </View>
        <CheckedField
          small
          ref={emailField}
          placeholder="EMAIL"
          warningText="Invalid email"
          isValid={isValidEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          value={email}
          onChangeText={setEmail}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => fields.focus("phone")}
        />
        {fields.phone()}
        {fields.address()}
        {fields.city()}
        {fields.stateAndZip()}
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

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "flex-start",
    paddingTop: 10,
    paddingLeft: 20,
    zIndex: 2,
  },
});
