import { createAction, createReducer } from "@reduxjs/toolkit";
import type { OnsiteContact } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { LocationActions } from "../locations/locations";
import { OnsiteContactActions } from "../locations/onsiteContacts";

export const NewGigActions = {
  setRoleToBook: createAction("SET_ROLE", (role: number | "") => ({ payload: { role } })),
};

/** What other screens hand to the booking form. */
type NewGigState = {
  /** The location that was created last. */
  location?: Location;
  /** The contact that was created or changed last. */
  onsiteContact?: OnsiteContact;
  /** The role of a link or of a past Pro. */
  roleIdToBook: number | "";
};

export const newGig = createReducer({ roleIdToBook: "" } as NewGigState, (on) =>
  on
    .addCase(NewGigActions.setRoleToBook, (newGig, { payload }) => {
      newGig.roleIdToBook = payload.role;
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
