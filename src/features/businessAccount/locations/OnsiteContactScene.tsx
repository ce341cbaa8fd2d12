/*
 * Creates, corrects or invites the on-site contact of a location with a single form. A save goes
 * to create or update, depending on whether an id is known from the route or from an earlier try
 * of this form. Both return a response of the same shape, a message and isDone, from which the
 * closing alert is built and the decision to leave is made. An invitation is an update followed by
 * a second request, so it can succeed by half. After each attempt the contacts are fetched again,
 * so that the store follows the server.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getInviteLabel } from "#/domain/booking/contacts";
import { isValidEmail } from "#/domain/forms/validators";
import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import type { OnsiteContact } from "#/domain/records/booking";
import { useScreen } from "#/navigation/useScreen";
import { rowsOf } from "#/state/answers";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { savedContactsIn } from "#/state/business/locations/onsiteContacts";
import { carryOut, whether } from "#/state/carryOut";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { holds } from "#/state/merge";
import { whyUnsent } from "#/state/whyUnsent";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { CheckBox } from "#/ui/choices/CheckBox";
import { useAct } from "#/ui/hooks/useAct";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { CheckedField } from "#/ui/inputs/CheckedField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { NameField } from "#/ui/inputs/NameField";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";

const order = ["firstName", "lastName", "phone", "email", "title"] as const;

const UNDELIVERED =
  "Invitation delivery failed. On-site contacts must have a unique phone number and email address.";

/** The person whom the Pros look for: somebody new, somebody to correct, or somebody to invite. */
export function OnsiteContactScene() {
  const { params, goBack } = useScreen("OnsiteContact");
  const { title, locationId = 0, contact, locationContactLocked: isInvitation = false } = params;
  const dispatch = useAppDispatch();
  const { id: ownId, organizationId } = useBusinessState(({ me }) => me);
  // Prefers the contact in the store to the copy in the route, which may be older. It is undefined
  // for a new contact or before the list has loaded.
  const stored = useBusinessState(({ onsiteContacts }) =>
    onsiteContacts[locationId]?.find(({ id }) => id === contact?.id),
  );
  const [form, change, over] = useForm(formOf(stored ?? contact));
  // Starts ticked for a new contact and for an invitation, unticked for a plain correction. An
  // invitation hides the checkbox, so there it stays true.
  const [asLocationContact, setAsLocationContact] = useState(isInvitation || !contact);
  const { field, goOn } = useFields(order, form, change);
  useEffect(() => KelvoAnalytics.screen("onsiteContact"), []);

  /** What was typed here, and all else as the contact is by now. */
  function getBody(person = stored ?? contact) {
    const all = over(formOf(person));
    // The form holds the phone in national format, while requests and comparisons use E.164.
    return { ...all, phone: formatE164(all.phone), createOrgUser: asLocationContact };
  }
  // Built on each render for create and for the comparison in save. The update makes its own from
  // a fresh record.
  const body = getBody();
  const find = BusinessActions.findLocationOnsiteContacts(locationId);
  // A new contact has nothing to refresh, so no request is made for it.
  useFreshRecord(async () => (contact ? dispatch(find) : nothingToAsk), locationId);

  /** What this form has created without hearing of it. Its next try corrects it. */
  const found = useRef<OnsiteContact>(undefined);

  async function create() {
    const result = await dispatch(
      createOnce({
        request: BusinessActions.createLocationOnsiteContact(locationId, body),
        list: find,
        read: savedContactsIn,
        // Both must match before a saved contact is taken for the one this form sent. The phone
        // alone could belong to somebody else who shares the number.
        isSame: ({ phone, firstName }) => phone === body.phone && firstName === body.firstName,
        onFound(stored) {
          found.current = stored;
        },
      }),
    );
    if (!isSuccess(result)) return result;
    // Gives the new contact to the booking, so that it can be used there without being picked
    // again.
    dispatch(BusinessActions.handToBooking({ onsiteContact: result.response }));
    // No userId came back although one was asked for. The contact exists all the same, so this
    // changes the message but not isDone.
    const isKnown = asLocationContact && !result.response.userId;
    const message = isKnown
      ? "Created on-site contact, but user already has account on Kelvo! Could not add them as location contact!"
      : "Created on-site contact!";
    return { ...result, response: { message, isDone: true } };
  }

  async function update(id: number) {
    // The contact's own organization goes first; that of the user is the fallback.
    const business = contact?.organizationId ?? organizationId ?? 0;
    // A colleague may have corrected them while the form stood open.
    const known = await askTwice(() => dispatch(find));
    // No update without a fresh list, as stale values could overwrite a colleague's correction.
    if (!isSuccess(known)) return known;
    // If the contact is missing from the list, find gives undefined and the default of getBody
    // steps in: the stored contact, or else the one from the route.
    const body = getBody(rowsOf(known.response).find((one) => one.id === id));
    // createOrgUser is a wish and not a field to compare. Whether it came true shows in the
    // userId, which isStored checks below.
    const { createOrgUser, ...typed } = body;
    const isStored = whether(find, (contacts) => {
      const stored = rowsOf(contacts).find((one) => one.id === id);
      return holds(stored, typed) && (!createOrgUser || Boolean(stored?.userId));
    });
    const request = BusinessActions.updateOrganizationOnsiteContact(business, id, body);
    const result = await dispatch(carryOut(request, isStored));
    // Otherwise the invitation would go to the old address.
    if (!isSuccess(result)) return result;
    const message = "On-site contact has been updated successfully!";
    // A plain correction ends here; only an invitation goes on to the second request.
    if (!isInvitation) return { ...result, response: { message, isDone: true } };
    const invited = await dispatch(
      BusinessActions.inviteOnsiteContactToRegister(business, ownId ?? 0, id),
    );
    // An answer alone is not enough: the server must also say that the invitation is queued. The
    // analytics hear of both outcomes.
    const isDelivered = isSuccess(invited) && Boolean(invited.response?.isInvitationQueued);
    bookAnalytics.onOnsiteContactInvite(id, isDelivered);
    if (isDelivered) {
      const told = `${message} Your invitation is on its way.`;
      return { ...result, response: { message: told, isDone: true } };
    }
    // This kind of failure is passed on as it is, without a message about the invitation.
    if (!isSuccess(invited) && invited.isOutlived) return invited;
    // The contact itself is stored.
    const problem = whyUnsent(invited, UNDELIVERED);
    // Still a success, as the update went through, but isDone is false: the alert is titled
    // "Error" and the form stays open for another try.
    return { ...result, response: { message: `${message} ${problem}`, isDone: false } };
  }

  const save = useAct(
    actInTurn(`contact ${contact?.id ?? "new"}`, async () => {
      const { id, phone, firstName } = found.current ?? {};
      // One match is enough here, unlike in isSame, because the user may have corrected the other
      // value since. If Ann was created with a mistyped phone, the next try with the right phone
      // still matches by first name and updates her. If both differ, somebody new is meant and
      // create runs.
      const isOwn = phone === body.phone || firstName === body.firstName;
      const knownId = contact?.id ?? (isOwn ? id : undefined);
      const result = await (knownId ? update(knownId) : create());
      // Runs after failures too, since a request that seemed to fail may have changed the list.
      // The outcome of the save does not depend on it.
      await dispatch(find);
      return result;
    }),
    {
      news: ({ response: { message, isDone } }) =>
        isDone
          ? { title: "Confirmed", subTitle: message, negativeText: "CLOSE" }
          : { title: "Error", subTitle: message, negativeText: "OK" },
      goOn({ response: { isDone } }) {
        if (isDone) goBack();
      },
    },
  );

  // An empty email passes only if the person is not to become a location contact. Ticking the
  // checkbox can therefore disable the button at once.
  const isEmailFine = (email: string) => (email ? isValidEmail(email) : !asLocationContact);
  const isComplete =
    Boolean(form.firstName && form.lastName && form.title) &&
    isValidNumber(form.phone) &&
    isEmailFine(form.email);

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={title} showBack onPressLeft={goBack} />
      <ScrollViewContainer isInert={save.isBusy}>
        <View style={{ flexDirection: "row" }}>
          <NameField {...field("firstName")} small placeholder="FIRST NAME" />
          <NameField {...field("lastName")} small placeholder="LAST NAME" />
        </View>
        <PhoneField
          {...field("phone")}
          small
          placeholder="PHONE NUMBER"
          onComplete={() => goOn("phone")}
        />
        <CheckedField
          {...field("email")}
          small
          placeholder={asLocationContact ? "EMAIL" : "EMAIL (OPTIONAL)"}
          warningText="Invalid email"
          isValid={isEmailFine}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <FloatingLabelTextInput
          {...field("title")}
          small
          placeholder="TITLE"
          autoCapitalize="words"
        />
        {isInvitation ? null : (
          <Pressable
            role="checkbox"
            aria-checked={asLocationContact}
            aria-label="Add as location contact"
            onPress={() => setAsLocationContact(!asLocationContact)}
            style={styles.choice}
          >
            <CheckBox disabled isChecked={asLocationContact} />
            <BodyText2 style={{ flex: 1 }}>
              <BodyText2 bold>Add as location contact. </BodyText2>
              Contact will be able to review shifts, monitor shift starts, and make bookings.
            </BodyText2>
          </Pressable>
        )}
      </ScrollViewContainer>
      <ActionButtonView
        title={isInvitation ? getInviteLabel(contact?.firstName) : "SAVE"}
        isDisabled={!isComplete}
        isLoading={save.isBusy}
        onPress={save.run}
      />
    </View>
  );
}

/**
 * Missing values become empty strings, so the inputs start with text in every case. getBody turns
 * the national phone back into E.164.
 */
const formOf = (contact?: Partial<OnsiteContact>) => ({
  firstName: contact?.firstName ?? "",
  lastName: contact?.lastName ?? "",
  phone: contact?.phone ? formatNational(contact.phone) : "",
  email: contact?.email ?? "",
  title: contact?.title ?? "",
});

const styles = StyleSheet.create({
  choice: { flexDirection: "row", gap: 12, padding: 20 },
});
