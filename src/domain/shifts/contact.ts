import { getFullName } from "#/domain/getFullName";
import type { Shift } from "#/domain/records/shift";
import { at, DAY } from "#/domain/time/instant";

type Contact = Pick<Shift, "acceptedShiftOfferId" | "onsiteContactId" | "onsiteContactPhone">;
type Times = Pick<Shift, "startsAt" | "endsAt">;

/** The person whom the Pro asks for on arrival: a member of the business, or only a phone number. */
export const shouldRenderOnsiteContact = (shift: Contact) =>
  Boolean(shift.acceptedShiftOfferId && (shift.onsiteContactId || shift.onsiteContactPhone));

/** The contact may be called from a day before the gig to a day after it. */
export const shouldRenderOnsiteContactModal = ({ startsAt, endsAt }: Times, now = new Date()) =>
  at(now) > at(startsAt) - DAY && at(now) < at(endsAt) + DAY;

export const canContact = (shift: Contact & Times, now = new Date()) =>
  shouldRenderOnsiteContact(shift) && shouldRenderOnsiteContactModal(shift, now);

export const getContactName = (
  shift: Pick<Shift, "onsiteContactFirstName" | "onsiteContactLastName">,
) =>
  getFullName({ firstName: shift.onsiteContactFirstName, lastName: shift.onsiteContactLastName });
