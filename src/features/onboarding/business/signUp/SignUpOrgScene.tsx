import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import type { TextInput } from "#/platform/inputs/TextInput";
import { getBookGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { addressOf } from "#/shared/places/address/parsePlaceAddress";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { DropDownList } from "#/ui/inputs/DropDownList";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { StateField } from "#/ui/inputs/StateField";
import { ZipField } from "#/ui/inputs/ZipField";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { type Business, emptyBusiness, isComplete } from "./business";
import { businessDraft } from "./businessDraft";
import { useCreateBusiness } from "./useCreateBusiness";

const titles = ["Owner", "Chef", "Sous Chef", "Manager", "Executive"];
const query = { key: getBookGeocodingKey(), language: "en", components: "country:us" };

/** The second page of the sign-up: where the shifts are. */
export function SignUpOrgScene() {
  const { params, goBack } = useScreen("SignUpOrg");
  const { email } = params;
  const [business, setBusiness] = useState(() => businessDraft.of(email));
  const [openList, setOpenList] = useState<"title" | "category">();
  const store = useStore<BusinessAppState>();
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const createBusiness = useCreateBusiness(params);
  const addressField = useRef<TextInput>(null);
  const stateField = useRef<TextInput>(null);
  const zipField = useRef<TextInput>(null);
  const phoneField = useRef<TextInput>(null);

  useEffect(() => KelvoAnalytics.screen("signUp", { step: "organization" }), []);
  useEffect(() => businessDraft.keep(email, business), [email, business]);

  const { isBusy, run } = useAct(
    () => createBusiness(business),
    () => {
      businessDraft.keep(email, emptyBusiness);
      const { organizationId } = store.getState().me;
      if (organizationId) {
        dispatch(BusinessActions.acceptTermsOfService(organizationId)).then(() =>
          KelvoAnalytics.track("acceptedToS"),
        );
      }
      navigate("Home", { fromSignUp: true });
    },
    (error, { type, isUnanswered }) => {
      const isSignIn = type === BusinessActions.login.failure.type;
      if (isSignIn) KelvoAnalytics.track("signInError", { error });
      dialog.show(
        isSignIn && !isUnanswered
          ? { title: error, subTitle: "Please try again.", negativeText: "OK" }
          : { title: "Whoops!", subTitle: error, negativeText: "CLOSE" },
      );
    },
  );

  const change = (changes: Partial<Business>) => setBusiness((last) => ({ ...last, ...changes }));

  function fillBusiness(place: Place) {
    change(addressOf(place));
    const { name, formatted_phone_number: phone = "" } = place;
    if (name) change({ name, phone });
  }

  const listProps = (field: "title" | "category") => ({
    style: styles.list,
    value: business[field],
    editMode: openList === field,
    onOpen: () => setOpenList(field),
    onSelect: (value = "") => {
      setOpenList(undefined);
      change({ [field]: value });
    },
  });

  const canSubmit = isComplete(business) && !openList;

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="YOUR BUSINESS" showBack onPressLeft={goBack} />
      <ScrollViewContainer>
        <Autocomplete
          placeholder="BUSINESS NAME"
          autoCapitalize="words"
          autoCorrect={false}
          minLength={2}
          query={{ ...query, type: ["establishment", "geocode"] }}
          value={business.name}
          onChangeSearchText={(text) => change({ name: text })}
          onPressSearchText={fillBusiness}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => addressField.current?.focus()}
          containerStyle={{ zIndex: 2 }}
        />
        <DropDownList title="YOUR TITLE" options={titles} {...listProps("title")} />
        <DropDownList {...listProps("category")} />
        <Autocomplete
          ref={addressField}
          placeholder="STREET ADDRESS"
          autoCapitalize="none"
          autoCorrect={false}
          minLength={2}
          query={{ ...query, type: "address" }}
          value={business.address}
          onChangeSearchText={(text) => change({ address: text })}
          onPressSearchText={(place) => change(addressOf(place))}
        />
        <FloatingLabelTextInput
          placeholder="CITY"
          autoCapitalize="words"
          value={business.city}
          onChangeText={(text) => change({ city: text })}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => stateField.current?.focus()}
        />
        <View style={{ flexDirection: "row" }}>
          <StateField
            ref={stateField}
            placeholder="STATE"
            value={business.state}
            onChangeText={(state) => change({ state })}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => zipField.current?.focus()}
          />
          <ZipField
            ref={zipField}
            placeholder="ZIP"
            value={business.zipCode}
            onChangeText={(zipCode) => change({ zipCode })}
            onComplete={() => phoneField.current?.focus()}
          />
        </View>
        <PhoneField
          warningText="Invalid phone number"
          ref={phoneField}
          placeholder="BUSINESS PHONE"
          returnKeyType="done"
          value={business.phone}
          onChangeText={(text) => change({ phone: text })}
          onSubmitEditing={() => canSubmit && run()}
        />
      </ScrollViewContainer>
      <ActionButtonView title="NEXT" showButton={canSubmit} isLoading={isBusy} onPress={run} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 24, marginHorizontal: 20 } });
