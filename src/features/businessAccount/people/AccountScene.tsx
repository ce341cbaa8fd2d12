/*
 * Shows the signed-in user's email, phone and assigned locations, and saves changes to the first
 * two. The form starts from the user in the store. Saving asks for that user again, lays the form
 * over the fresh record, sends the result and then renews the store. Password and locations are
 * only shown here, and a press on either leads to a screen of its own. The locations come from the
 * store under the user's id, and a separate load fills them.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { isValidEmail } from "#/domain/forms/validators";
import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import type { OrgUser } from "#/domain/records/organization";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { AssignedLocations } from "#/shared/places/AssignedLocations";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { saveMe, saveMyTitle } from "#/state/business/account/saveMe";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { CheckedField } from "#/ui/inputs/CheckedField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

/** How the signed-in user signs in, and which locations are theirs. */
export function AccountScene() {
  const { goBack } = useScreen("Account");
  const dispatch = useAppDispatch();
  const { getState } = useStore<BusinessAppState>();
  const { user, organizationId, firstName, lastName } = useBusinessState(({ me }) => me);
  // Without a user the id falls back to 0, which serves both as the key into userLocations and in
  // the request below.
  const userId = user?.id ?? 0;
  const [form, change, over] = useForm(formOf(user));
  const { field } = useFields(["email", "phone"], form, change);
  const { email, phone } = form;
  const locations = useBusinessState(({ userLocations }) => userLocations[userId]);
  const load = useLoad(() =>
    dispatch(BusinessActions.getOrgUserLocations(organizationId ?? 0, userId)),
  );

  useEffect(() => KelvoAnalytics.screen("accountSettingsScene"), []);

  // The steps must stay in this order: fetch, read the store, merge with the form, send. Sending
  // first would write back whatever this phone happened to hold.
  const save = useAct(
    actInTurn(`user ${userId}`, async () => {
      // It may have been changed on another phone.
      const fresh = await askTwice(() => dispatch(BusinessActions.getMe()));
      // With no fresh record there is nothing to merge with, so the save ends here and nothing is
      // sent.
      if (!isSuccess(fresh)) return fresh;
      // Read through getState because the values from the render are older than the answer that
      // just came in. These names hide the outer ones on purpose: below here only the fresh ones
      // count.
      const { user, title, firstName, lastName } = getState().me;
      // Taken before anything is sent, so the analytics event carries the values from before this
      // save.
      const stored = { firstName, lastName, email: user?.email ?? "", phone: user?.phone ?? "" };
      // The form's edits go over the fresh record, not over the one the screen was opened with.
      const { email, phone } = over(formOf(user));
      const changes = { firstName, lastName, email, phone: formatE164(phone) };
      // Both requests start together, and the title goes along only if there is one. Without a
      // title, results has a single entry.
      const results = await Promise.all([
        dispatch(saveMe(changes)),
        ...(title ? [dispatch(saveMyTitle(organizationId ?? 0, title))] : []),
      ]);
      // One failure is enough to fail the whole save. If saveMe succeeds and saveMyTitle fails,
      // find returns the title's failure; if neither fails, the answer of saveMe stands for both.
      const result = results.find((one) => !isSuccess(one)) ?? results[0];
      const event = isSuccess(result) ? "saveProfileSucceeded" : "saveProfileFailed";
      KelvoAnalytics.track(event, { ...stored, title });
      // Nobody waits for this renewal, so its outcome can't turn a finished save into a failure.
      if (isSuccess(result)) dispatch(BusinessActions.getMe());
      return result;
    }),
    {
      news: () => ({
        title: "Success!",
        subTitle: "Your profile has been updated",
        positiveText: "OK",
        positiveBackgroundColor: colors.basil,
      }),
      goOn: goBack,
    },
  );

  function selectLocations() {
    // Until the locations have arrived there are no ids to preselect, and an empty list would read
    // as none assigned.
    if (!locations) return;
    navigate("SelectLocations", { assignedLocationIds: locations.map(({ id }) => id), userId });
    KelvoAnalytics.track("selectLocations", { action: "onPress", view: "account" });
  }

  // The names have no field here, yet they are sent along with each save, so a missing one keeps
  // the button away just as a bad email or phone does.
  const canSave = Boolean(firstName && lastName) && isValidEmail(email) && isValidNumber(phone);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="Account Settings" showClose onPressLeft={goBack} />
      <ScrollViewContainer isInert={save.isBusy}>
        <CheckedField
          small
          {...field("email")}
          placeholder="EMAIL"
          warningText="Invalid email"
          isValid={isValidEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => change({ email: text.toLowerCase() })}
        />
        <FloatingLabelTextInput
          small
          editable={false}
          placeholder="PASSWORD"
          value="••••••••"
          onPressCell={() => navigate("ChangePassword")}
        />
        <PhoneField small {...field("phone")} placeholder="CELL PHONE" returnKeyType="default" />
        {locations ? (
          <AssignedLocations
            title="ASSIGNED LOCATIONS"
            locations={locations}
            onAdd={selectLocations}
          />
        ) : null}
        {!locations && load.isFirst ? activityIndicator("small") : null}
        {!locations && load.error ? <TryAgain {...load} /> : null}
      </ScrollViewContainer>
      <ActionButtonView
        title="SAVE"
        showButton={canSave}
        isLoading={save.isBusy}
        onPress={save.run}
      />
    </View>
  );
}

/**
 * The phone is shown in its national form, and formatE164 turns it back when saving. A missing
 * user or value gives empty strings, so the fields always have text to hold.
 */
const formOf = (user: OrgUser | null) => ({
  email: user?.email ?? "",
  phone: formatNational(user?.phone ?? ""),
});
