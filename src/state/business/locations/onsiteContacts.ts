/*
 * Reads, creates, changes and invites the people who receive Pros at a location, and keeps two
 * kinds of answers. The contact lists are filed by location id, the invitations by contact id,
 * each under the `about` of its request. A list can hold people without an id, which
 * `savedContactsIn` takes out for callers that need saved contacts.
 */
import type { OnsiteContact } from "#/domain/records/booking";
import { type About, answersAbout, recordsOf, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";

/**
 * Creating and updating share this body, so both can send `createOrgUser`, but creating alone
 * repeats it in the payload, where those who handle the answer can see it.
 */
type OnsiteContactBody = Pick<
  OnsiteContact,
  "firstName" | "lastName" | "email" | "title" | "phone" | "userId"
> & {
  /** Whether they also become a user of the business. */
  createOrgUser?: boolean;
};

/**
 * Mind which id each request takes: the reminder wants the contact's user id, the invitation the
 * contact id together with the referring user's id. All are plain numbers, so the compiler won't
 * notice a swap.
 */
export const OnsiteContactActions = {
  findLocationOnsiteContacts: request(
    "FIND_LOCATION_ONSITE_CONTACTS",
    (locationId: number): Call<OnsiteContact[], About> => ({
      endpoint: path`locations/${locationId}/onsite_contacts`,
      payload: { about: locationId },
    }),
  ),

  createLocationOnsiteContact: request(
    "CREATE_LOCATION_ONSITE_CONTACT",
    (
      locationId: number,
      body: OnsiteContactBody,
    ): Call<OnsiteContact, { createOrgUser?: boolean }> => ({
      endpoint: path`locations/${locationId}/onsite_contacts`,
      method: "POST",
      headers: json,
      body,
      payload: { createOrgUser: body.createOrgUser },
    }),
  ),

  updateOrganizationOnsiteContact: request(
    "UPDATE_ORGANIZATION_ONSITE_CONTACT",
    (orgId: number, contactId: number, body: OnsiteContactBody): Call<OnsiteContact> => ({
      endpoint: path`organizations/${orgId}/onsite_contacts/${contactId}`,
      method: "PATCH",
      headers: json,
      body,
    }),
  ),

  sendOnsiteContactPhotoUploadReminder: request(
    "SEND_ONSITE_CONTACT_PHOTO_UPLOAD_REMINDER",
    (orgId: number, onsiteContactUserId: number): Call<{ isReminderQueued: boolean }> => ({
      endpoint: path`organizations/${orgId}/photo_upload_reminder`,
      method: "POST",
      headers: json,
      body: { onsiteContactUserId },
    }),
  ),

  inviteOnsiteContactToRegister: request(
    "INVITE_ONSITE_CONTACT_TO_REGISTER",
    (
      orgId: number,
      referralUserId: number,
      onsiteContactId: number,
    ): Call<{ isInvitationQueued: boolean }, About> => ({
      endpoint: path`organizations/${orgId}/onsite_contact_invite`,
      method: "POST",
      headers: json,
      body: { onsiteContactId, referralUserId },
      payload: { about: onsiteContactId },
    }),
  ),
};

/** Without the colleagues in the list who are no on-site contacts yet. */
export const savedContactsIn = (answer: OnsiteContact | OnsiteContact[]) =>
  recordsOf(answer).filter((one): one is OnsiteContact & { id: number } => one.id !== null);

/**
 * Rows are kept with those whose id is null. The slice is built from the find request, so a
 * created or updated contact isn't merged in here.
 */
export const onsiteContacts = answersAbout(
  OnsiteContactActions.findLocationOnsiteContacts,
  rowsOf<OnsiteContact>,
);

/** Whether a contact, by its id, has been sent an invitation. */
export const contactInvitations = answersAbout(
  OnsiteContactActions.inviteOnsiteContactToRegister,
  (answer) => Boolean(answer?.isInvitationQueued),
);
