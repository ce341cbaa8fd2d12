import { type AttireChoice, isCustomAttire } from "#/domain/booking/attire";
import { CUSTOM_ATTIRE_VALUE } from "#/domain/constants/booking";
import type { OnsiteContact } from "#/domain/records/booking";
import { strings } from "#/strings/tableB";
import { rowsOf } from "../../answers";
import { type ApiAction, type ApiFailureAction, isSuccess, nothingToAsk } from "../../api/call";
import { noAnswer } from "../../api/exchange";
import { carryOut, whether } from "../../carryOut";
import type { Thunk } from "../../dispatch";
import { BookingSettingActions } from "../locations/bookingSettings";
import { OnsiteContactActions } from "../locations/onsiteContacts";
import type { Terms } from "./booking";

/** Of a contact that a shift has already, the id is enough. */
export type Contact = OnsiteContact | { id: number };

type WithId = { id: number | null };

/** Saves something unless the servers list it already. */
const save =
  <Item, Payload, Response, OtherPayload>(
    list: ApiAction<Item[], Payload>,
    find: (items: Item[]) => WithId | undefined,
    request: ApiAction<Response, OtherPayload>,
    read: (response: Response) => WithId | undefined,
  ): Thunk<Promise<WithId | ApiFailureAction>> =>
  async (dispatch) => {
    let found: WithId | undefined;
    const isThere = whether(list, (items) => {
      found = find(rowsOf(items));
      return found !== undefined;
    });
    const isKnown = await dispatch(isThere);
    if (isKnown === undefined) return { type: "", ...noAnswer() };
    const result = isKnown ? nothingToAsk : await dispatch(carryOut(request, isThere));
    if (!isSuccess(result)) return result;
    const saved = result.response === undefined ? found : read(result.response as Response);
    return saved?.id ? saved : { type: "", errorCode: -1, error: strings.something_went_wrong };
  };

/** A colleague becomes an on-site contact with the first shift that names them. */
const saveContact =
  (locationId: number, contact: Contact): Thunk<Promise<WithId | ApiFailureAction>> =>
  async (dispatch) => {
    if (contact.id !== null || !("firstName" in contact)) return contact;
    const isThem = ({ id, userId }: OnsiteContact) => id && userId === contact.userId;
    const { firstName, lastName, email, title, phone, userId } = contact;
    return dispatch(
      save(
        OnsiteContactActions.findLocationOnsiteContacts(locationId),
        (contacts) => contacts.find(isThem),
        OnsiteContactActions.createLocationOnsiteContact(locationId, {
          ...{ firstName, lastName, email, title, phone, userId },
        }),
        (created) => created,
      ),
    );
  };

/** What the business typed replaces the custom attire of this role at this location. */
const saveAttire =
  (
    locationId: number,
    role: number,
    { id, customAttire }: Pick<AttireChoice, "id" | "customAttire">,
  ): Thunk<Promise<WithId | ApiFailureAction>> =>
  async (dispatch) => {
    if (id !== CUSTOM_ATTIRE_VALUE) return { id };
    const description = customAttire.trim();
    return dispatch(
      save(
        BookingSettingActions.getLocationRoleAttire(locationId, role),
        (attires) => attires.find((one) => isCustomAttire(one) && one.description === description),
        BookingSettingActions.setLocationRoleCustomAttire(locationId, role, { description }),
        (attires) => attires.find(isCustomAttire),
      ),
    );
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
