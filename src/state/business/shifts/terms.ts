import { type AttireChoice, isCustomAttire } from "#/domain/booking/attire";
import { CUSTOM_ATTIRE_VALUE } from "#/domain/constants/booking";
import type { OnsiteContact } from "#/domain/records/booking";
import { strings } from "#/strings/tableB";
import { rowsOf } from "../../answers";
import { type ApiFailureAction, isSuccess, refusal } from "../../api/call";
import { carryOut, whether } from "../../carryOut";
import { createOnce } from "../../createOnce";
import type { Thunk } from "../../dispatch";
import { BookingSettingActions } from "../locations/bookingSettings";
import { OnsiteContactActions, savedContactsIn } from "../locations/onsiteContacts";
import type { Terms } from "./booking";

/** Of a contact that a shift has already, the id is enough. */
export type Contact = OnsiteContact | { id: number };

type Saved = { id: number | null } | ApiFailureAction;

/** A colleague becomes an on-site contact with the first shift that names them. */
const saveContact =
  (locationId: number, contact: Contact): Thunk<Promise<Saved>> =>
  async (dispatch) => {
    if (contact.id !== null || !("firstName" in contact)) return contact;
    const list = OnsiteContactActions.findLocationOnsiteContacts(locationId);
    const isThem = ({ userId }: OnsiteContact) => userId === contact.userId;
    const before = await dispatch(list);
    // An earlier order may have done it.
    const known = isSuccess(before) && savedContactsIn(before.response).find(isThem);
    if (known) return known;

    const { firstName, lastName, email, title, phone, userId } = contact;
    const body = { firstName, lastName, email, title, phone, userId };
    const result = await dispatch(
      createOnce({
        request: OnsiteContactActions.createLocationOnsiteContact(locationId, body),
        list,
        read: savedContactsIn,
        isSame: isThem,
        about: `contact ${userId} for ${locationId}`,
      }),
    );
    return isSuccess(result) ? result.response : result;
  };

/** What the business typed replaces the custom attire of this role at this location. */
const saveAttire =
  (
    locationId: number,
    role: number,
    { id, customAttire }: Pick<AttireChoice, "id" | "customAttire">,
  ): Thunk<Promise<Saved>> =>
  async (dispatch) => {
    if (id !== CUSTOM_ATTIRE_VALUE) return { id };
    const description = customAttire.trim();
    let found: Saved | undefined;
    const isThere = whether(
      BookingSettingActions.getLocationRoleAttire(locationId, role),
      (attires) => {
        found = rowsOf(attires).find(
          (one) => isCustomAttire(one) && one.description === description,
        );
        return found !== undefined;
      },
    );
    // An earlier order may have done it.
    if ((await dispatch(isThere)) && found) return found;

    const request = BookingSettingActions.setLocationRoleCustomAttire(locationId, role, {
      description,
    });
    const result = await dispatch(carryOut(request, isThere));
    if (!isSuccess(result)) return result;
    const saved = rowsOf(result.response).find(isCustomAttire) ?? found;
    return saved ?? refusal(strings.something_went_wrong);
  };

/**
 * Saves whom the Pros look for and what they wear, before a shift names both. Without them nothing may be
 * booked or changed.
 */
export const saveTerms =
  (
    locationId: number,
    role: number,
    { contact, attire }: { contact: Contact; attire: Pick<AttireChoice, "id" | "customAttire"> },
  ): Thunk<Promise<Pick<Terms, "onsiteContactId" | "attireId"> | ApiFailureAction>> =>
  async (dispatch) => {
    const [savedContact, savedAttire] = await Promise.all([
      dispatch(saveContact(locationId, contact)),
      dispatch(saveAttire(locationId, role, attire)),
    ]);
    if ("error" in savedContact) return savedContact;
    if ("error" in savedAttire) return savedAttire;
    return { onsiteContactId: savedContact.id, attireId: savedAttire.id };
  };
