import { createAction, createReducer } from "@reduxjs/toolkit";
import type { OnsiteContact } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { LocationActions } from "../locations/locations";
import { OnsiteContactActions } from "../locations/onsiteContacts";

/** What other screens hand to the booking form. */
type NewGigState = {
  /** The location that was created last. */
  location?: Location;
  /** The contact that was created or changed last. */
  onsiteContact?: OnsiteContact;
  /** The role of a link or of a past Pro. */
  roleIdToBook: number | "";
};

export const NewGigActions = {
  setRoleToBook: createAction("SET_ROLE", (role: number | "") => ({ payload: { role } })),

  /** For what was created without an answer, and found later. */
  handToBooking: createAction(
    "HAND_TO_BOOKING",
    (found: Pick<NewGigState, "location" | "onsiteContact">) => ({ payload: found }),
  ),
};

export const newGig = createReducer({ roleIdToBook: "" } as NewGigState, (on) =>
  on
    .addCase(NewGigActions.setRoleToBook, (newGig, { payload }) => {
      newGig.roleIdToBook = payload.role;
    })
    .addCase(NewGigActions.handToBooking, (newGig, { payload }) => {
      Object.assign(newGig, payload);
    })
    .addCase(LocationActions.createNewLocation.success, (newGig, { response }) => {
      newGig.location = response.entities.locations?.[response.result];
    })
    .addCase(OnsiteContactActions.createLocationOnsiteContact.success, keepContact)
    .addCase(OnsiteContactActions.updateOrganizationOnsiteContact.success, keepContact),
);

function keepContact(newGig: NewGigState, { response }: { response: OnsiteContact }) {
  newGig.onsiteContact = response;
}
