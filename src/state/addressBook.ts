import { createAction, createReducer } from "@reduxjs/toolkit";

/** One phone number of somebody in the address book of the phone. */
export type DeviceContactRow = {
  givenName: string;
  familyName?: string;
  number: string;
  recordID: string;
  label?: string;
  company?: string;
  jobTitle?: string;
  emailAddresses?: { label: string; email: string }[];
};

export const AddressBookActions = { setContacts: createAction<DeviceContactRow[]>("SET_CONTACTS") };

export const addressBook = createReducer({ contacts: [] as DeviceContactRow[] }, (on) =>
  on.addCase(AddressBookActions.setContacts, (_, { payload }) => ({ contacts: payload })),
);
