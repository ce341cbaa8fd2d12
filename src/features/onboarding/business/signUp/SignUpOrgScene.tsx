/*
 * Collects the details of a business and creates it for the account being signed up. All inputs
 * write into one business object through change, whether typed, picked from a list or filled in
 * from a chosen place. Each change is also kept as a draft under the email, so that coming back
 * finds the form as it was left. Submitting runs createBusiness, and success clears the draft,
 * accepts the terms if there is an organization, and goes to Home.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { getBookGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { addressOf } from "#/shared/places/address/parsePlaceAddress";
import { isComplete } from "#/shared/places/form/placeForm";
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
import { useFields } from "#/ui/inputs/useFields";
import { ZipField } from "#/ui/inputs/ZipField";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { type Business, emptyBusiness } from "./business";
import { businessDraft } from "./businessDraft";
import { useCreateBusiness } from "./useCreateBusiness";

const titles = ["Owner", "Chef", "Sous Chef", "Manager", "Executive"];
/**
 * The fields that useFields serves, from the top of the page to its end. Title and category are
 * missing because the drop-down lists get their props from listProps instead.
 */
const order = ["name", "address", "city", "state", "zipCode", "phone"] as const;
/**
 * Shared by both address searches, each of which adds its own type: the name search looks for
 * establishments too, the street search only for addresses.
 */
const query = { key: getBookGeocodingKey(), language: "en", components: "country:us" };

/** The second page of the sign-up: where the shifts are. */
export function SignUpOrgScene() {
  const { params, goBack } = useScreen("SignUpOrg");
  const { email } = params;
  // The function form reads the draft only on the first render. Later changes flow the other way,
  // from this state into the draft.
  const [business, setBusiness] = useState(() => businessDraft.of(email));
  const [openList, setOpenList] = useState<"title" | "category">();
  const store = useStore<BusinessAppState>();
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const createBusiness = useCreateBusiness(params);
  // Merges into the latest state rather than the one of this render, so that two calls in a row,
  // as in fillBusiness, both take effect.
  const change = (changes: Partial<Business>) => setBusiness((last) => ({ ...last, ...changes }));
  const { field, goOn } = useFields(order, business, change);

  useEffect(() => KelvoAnalytics.screen("signUp", { step: "organization" }), []);
  useEffect(() => businessDraft.keep(email, business), [email, business]);

  const { isBusy, run } = useAct(
    () => createBusiness(business),
    () => {
      // This draft stays empty, because the effect above runs again only when the email or the
      // business changes, and success changes neither.
      businessDraft.keep(email, emptyBusiness);
      // Read from the store at this moment, since the id may have arrived with the request that
      // has just ended. Without an id the terms are skipped and the way to Home stays the same.
      const { organizationId } = store.getState().me;
      if (organizationId) {
        // Not waited for: Home opens at once, and the event is tracked when the acceptance has
        // gone through.
        dispatch(BusinessActions.acceptTermsOfService(organizationId)).then(() =>
          KelvoAnalytics.track("acceptedToS"),
        );
      }
      navigate("Home", { fromSignUp: true });
    },
    (error, { type, errorCode }) => {
      // The run can fail in more than one action, and the type tells which. A failed login with a
      // code other than -1 shows the error as the title and asks to try again. A login with -1, or
      // a failure of any other action, shows "Whoops!" with the error beneath.
      const isSignIn = type === BusinessActions.login.failure.type;
      if (isSignIn) KelvoAnalytics.track("signInError", { error });
      dialog.show(
        isSignIn && errorCode !== -1
          ? { title: error, subTitle: "Please try again.", negativeText: "OK" }
          : { title: "Whoops!", subTitle: error, negativeText: "CLOSE" },
      );
    },
  );

  // Choosing a business fills the address first and then its name and phone. A place with a name
  // but no phone number empties the phone field, so that no number of a business chosen earlier
  // remains. A place without a name leaves both as they are.
  function fillBusiness(place: Place) {
    change(addressOf(place));
    const { name, formatted_phone_number: phone = "" } = place;
    if (name) change({ name, phone });
  }

  // Both lists share openList, so opening one closes the other.
  const listProps = (field: "title" | "category") => ({
    style: styles.list,
    value: business[field],
    editMode: openList === field,
    onOpen: () => setOpenList(field),
    // A selection without a value is stored as an empty string. Closing the list here also lifts
    // the block on submitting.
    onSelect: (value = "") => {
      setOpenList(undefined);
      change({ [field]: value });
    },
  });

  // An open list blocks submitting even when everything is filled in. The phone field checks this
  // too, because the keyboard's submit key calls run without the button.
  const canSubmit = isComplete(business) && !openList;

  // Typing a street by hand clears placeId, as the id belongs to the place chosen before and no
  // longer to the text.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="YOUR BUSINESS" showBack onPressLeft={goBack} />
      <ScrollViewContainer isInert={isBusy}>
        <Autocomplete
          {...field("name")}
          placeholder="BUSINESS NAME"
          autoCapitalize="words"
          autoCorrect={false}
          minLength={2}
          query={{ ...query, type: ["establishment", "geocode"] }}
          onChangeSearchText={(text) => change({ name: text })}
          onPressSearchText={fillBusiness}
          containerStyle={{ zIndex: 2 }}
        />
        <DropDownList title="YOUR TITLE" options={titles} {...listProps("title")} />
        <DropDownList {...listProps("category")} />
        <Autocomplete
          {...field("address")}
          placeholder="STREET ADDRESS"
          autoCapitalize="none"
          autoCorrect={false}
          minLength={2}
          query={{ ...query, type: "address" }}
          onChangeSearchText={(text) => change({ address: text, placeId: "" })}
          onPressSearchText={(place) => change(addressOf(place))}
        />
        <FloatingLabelTextInput {...field("city")} placeholder="CITY" autoCapitalize="words" />
        <View style={{ flexDirection: "row" }}>
          <StateField {...field("state")} placeholder="STATE" warningText="Invalid state" />
          <ZipField
            {...field("zipCode")}
            placeholder="ZIP"
            warningText="Invalid ZIP"
            onComplete={() => goOn("zipCode")}
          />
        </View>
        <PhoneField
          {...field("phone")}
          placeholder="BUSINESS PHONE"
          warningText="Invalid phone number"
          onSubmitEditing={() => canSubmit && run()}
        />
      </ScrollViewContainer>
      <ActionButtonView title="NEXT" showButton={canSubmit} isLoading={isBusy} onPress={run} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 24, marginHorizontal: 20 } });
