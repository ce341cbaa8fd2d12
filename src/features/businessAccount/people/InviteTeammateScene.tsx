/*
 * Collects the details of a new teammate, invites them and then assigns the chosen locations. The
 * invitation has to come first, because the assignment needs the id it returns. The chosen
 * location ids live in this screen's state: the selection screen only hands them back, and nothing
 * is sent until SAVE. Once the person is invited, failed assignments no longer undo the success
 * but change the wording of the closing message.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import { formatE164, isValidNumber } from "#/domain/phone/phone";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { AssignedLocations } from "#/shared/places/AssignedLocations";
import { recordsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { assignLocations } from "#/state/business/account/assignLocations";
import { BusinessActions } from "#/state/business/actions";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useAct } from "#/ui/hooks/useAct";
import { CheckedField } from "#/ui/inputs/CheckedField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { NameField } from "#/ui/inputs/NameField";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { useActiveLocations } from "../useActiveLocations";

/**
 * The blank form. Its keys are the same five that the field order below lists.
 */
const nobody = { firstName: "", lastName: "", email: "", phone: "", title: "" };
/**
 * The order in which the fields are handed to useFields. The const assertion keeps the exact names
 * as types, so they still match the keys of the form.
 */
const order = ["firstName", "lastName", "email", "phone", "title"] as const;

/** Brings a colleague in, and says which locations are theirs. */
export function InviteTeammateScene() {
  const { params, goBack } = useScreen("InviteTeammate");
  const { organizationId } = params;
  const dispatch = useAppDispatch();
  const ownEmail = useBusinessState(({ me }) => me.user?.email ?? "");
  const [form, change] = useForm(nobody);
  const [locationIds, setLocationIds] = useState<number[]>([]);
  // Only for display: an id that is not among the active locations is not drawn, but it stays in
  // locationIds.
  const locations = useActiveLocations().filter(({ id }) => locationIds.includes(id));
  const { field, goOn, begin } = useFields(order, form, change);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    // The fields get begin half a second after the screen opens. Leaving sooner clears the timer,
    // so it can't fire for a screen that is gone.
    KelvoAnalytics.screen("inviteTeammateScene");
    const timer = setTimeout(begin, 500);
    return () => clearTimeout(timer);
  }, []);

  const invite = useAct(
    async () => {
      // One action with two uses: createOnce gets it to look the person up, and it is dispatched
      // again at the end to renew the team.
      const list = BusinessActions.getOrgUsers(organizationId);
      const invited = await dispatch(
        createOnce({
          request: BusinessActions.inviteOrgUser(organizationId, {
            ...form,
            phone: formatE164(form.phone),
          }),
          list,
          read: recordsOf<{ id: number; email?: string }>,
          // The email tells whether somebody in the list is the person being invited. The
          // comparison is exact, and the form's side is already in lower case because the field
          // lowers each change.
          isSame: ({ email }) => email === form.email,
          isOneOfMany: true,
        }),
      );
      // Without an invited user there is no id to assign locations to.
      if (!isSuccess(invited)) return invited;
      KelvoAnalytics.track("invitedUser", { result: "success", organizationId });
      // Somebody just invited starts with no locations, hence the empty list as the state before.
      const assigned = await dispatch(assignLocations(invited.response.id, [], locationIds));
      // With no location chosen there was nothing to assign, so no event is sent either.
      if (locationIds.length > 0) {
        KelvoAnalytics.track("addLocationContact", {
          result: assigned.failure ? "failure" : "success",
          locations: JSON.stringify(assigned.locationIds),
        });
      }
      // The next person on this phone reads none of it.
      if (assigned.failure?.isOutlived) return assigned.failure;
      dispatch(list);
      // The result stays a success even if some assignments failed, because the person has been
      // invited by now. The response is swapped for the assignment so that the message can count
      // what went through.
      return { ...invited, response: assigned };
    },
    {
      // With three locations chosen and two assigned, 2 < 3 picks the text about failed
      // assignments. With none chosen, 0 < 0 is false and the plain text appears.
      news: ({ response: assigned }) => ({
        title: "Success",
        subTitle:
          assigned.locationIds.length < locationIds.length
            ? "Invited Teammate! Some location(s) assignments failed, please check and try again."
            : "Invited Teammate!",
        negativeText: "OK",
      }),
      goOn: goBack,
    },
  );

  // The empty check matters when the own email is unknown: both sides would be "" and a blank form
  // would count as the user's own address. The own email is lowered to match what the field
  // stores.
  const isOwn = form.email !== "" && form.email === ownEmail.toLowerCase();
  // The title and the locations are optional, so neither holds the button back.
  const isComplete =
    Boolean(form.firstName && form.lastName) &&
    isValidEmail(form.email) &&
    !isOwn &&
    isValidNumber(form.phone);

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="ADD TEAMMATE" showBack onPressLeft={goBack} />
      <ScrollViewContainer isInert={invite.isBusy}>
        <View style={{ flexDirection: "row" }}>
          <NameField {...field("firstName")} small placeholder="FIRST NAME" />
          <NameField {...field("lastName")} small placeholder="LAST NAME" />
        </View>
        <CheckedField
          {...field("email")}
          small
          placeholder="EMAIL"
          isValid={(text) => isValidEmail(text) && !isOwn}
          warningText={
            isOwn ? "Email should not be the same as current user's email" : "Invalid email"
          }
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => change({ email: text.toLowerCase() })}
        />
        <PhoneField
          {...field("phone")}
          small
          placeholder="CELL PHONE"
          onComplete={() => goOn("phone")}
        />
        <FloatingLabelTextInput
          {...field("title")}
          small
          placeholder="TITLE"
          autoCapitalize="words"
        />
        <AssignedLocations
          title="ASSIGNED LOCATIONS"
          locations={locations}
          onAdd={() => {
            // Because onSave is passed and no userId, the selection screen returns the ids here
            // instead of saving them itself.
            navigate("SelectLocations", {
              assignedLocationIds: locationIds,
              onSave: setLocationIds,
            });
            KelvoAnalytics.track("selectLocations", { action: "onPress", view: "userDetails" });
          }}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title="SAVE"
        isDisabled={!isComplete}
        isLoading={invite.isBusy}
        onPress={invite.run}
      />
    </View>
  );
}
