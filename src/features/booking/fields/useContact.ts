import { useState } from "react";
import { findContact, generateOnsiteContactDataSource } from "#/domain/booking/contacts";
import type { OnsiteContact } from "#/domain/records/booking";
import { isInFront } from "#/navigation/navigation";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useLoad } from "#/ui/hooks/useLoad";
import { useNews } from "#/ui/hooks/useNews";

type Person = Partial<Pick<OnsiteContact, "id" | "userId">>;

/**
 * Whom the Pros at a location can ask for, and who is chosen. As long as the user has picked nobody who
 * is there, it is the first of the proposed ones. Without a location the id is 0.
 */
export function useContact(locationId: number, proposed: Person[], myUserId?: number | null) {
  const dispatch = useAppDispatch();
  const contacts = useBusinessState(({ onsiteContacts }) => onsiteContacts[locationId]);
  const [picked, pick] = useState<Person>();
  const load = useLoad(
    async () =>
      locationId ? dispatch(BusinessActions.findLocationOnsiteContacts(locationId)) : nothingToAsk,
    locationId,
  );
  useNews(
    useBusinessState(({ newGig }) => newGig.onsiteContact),
    (contact) => {
      // Who has turned back from its form may have chosen somebody else since.
      if (isInFront("OnsiteContact")) pick(contact);
      load.reload();
    },
  );

  const options = generateOnsiteContactDataSource(contacts ?? [], myUserId);
  const [contact] = [picked ?? {}, ...proposed].flatMap((one) => findContact(options, one) ?? []);
  return { locationId, options, contact, pick, load };
}
