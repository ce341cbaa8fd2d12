/*
 * Serves the contact people of a location from the shared world, whose records the handlers change
 * in place. Listing merges stored contacts with org users who have the same location. Creating and
 * patching both write to world.sites.contacts and, when createOrgUser is set, pass the contact to
 * makeUser, which gives it an account. The reminder and invite routes change nothing and answer
 * with a flag worked out from the records.
 */
import { Router } from "express";
import { Refusal } from "../../Refusal";
import { renewContact } from "../../world/business/sites";
import { addOrgUser } from "../../world/business/team";
import { nextId } from "../../world/nextId";
import type { World } from "../../world/world";

type Contact = World["sites"]["contacts"][number];

/** Whom the Pros look for on arrival. */
export function onsiteContacts(world: World) {
  const router = Router();

  router
    .route("/locations/:locationId/onsite_contacts")
    .get((request, response) => {
      const locationId = Number(request.params.locationId);
      const contacts = world.sites.contacts.filter(({ locationIds }) =>
        locationIds.includes(locationId),
      );
      // Colleagues who look after the location can be chosen too.
      const colleagues = world.orgUsers.filter(
        (user) =>
          user.locationIds.includes(locationId) &&
          !contacts.some(({ userId }) => userId === user.id),
      );
      // Contacts come first. A colleague has no contact record, hence the null id, and is known by
      // userId alone. Colleagues already linked to one of these contacts were filtered out above,
      // so they don't appear twice.
      response.json([
        ...contacts.map(viewOf),
        ...colleagues.map(({ id, firstName, lastName, phone, email, title }) => ({
          id: null,
          userId: id,
          ...{ firstName, lastName, phone, email, title },
        })),
      ]);
    })
    .post((request, response) => {
      // createOrgUser is an instruction, not a property, so it is kept out of the stored contact.
      const { createOrgUser, ...body } = request.body;
      const locationId = Number(request.params.locationId);
      const location = world.locations.find(({ id }) => id === locationId);
      // The body is spread first, so an id, organization or location list in it cannot override
      // the values set here.
      const contact: Contact = {
        ...body,
        id: nextId(world, "contact"),
        organizationId: location?.organizationId ?? 0,
        locationIds: [locationId],
      };
      world.sites.contacts.push(contact);
      if (createOrgUser) makeUser(contact);
      response.json(viewOf(contact));
    });

  /** Who has the phone or the email address of this contact already. */
  const isTaken = ({ userId, phone, email }: Contact) =>
    world.orgUsers.some(
      (user) => user.id !== userId && (user.phone === phone || user.email === email),
    );

  /** From now on the contact can book. Somebody with an account elsewhere stays a mere contact. */
  function makeUser(contact: Contact) {
    // A contact that already has a userId keeps it, so asking again creates no second account.
    if (contact.userId || isTaken(contact)) return;
    const { firstName, lastName, email, phone, title, organizationId, locationIds } = contact;
    const { id } = addOrgUser(world, {
      firstName: firstName ?? "",
      lastName: lastName ?? "",
      email: email ?? "",
      phone,
      title: title ?? "",
      organizations: [organizationId ?? 0],
      locationIds: [...locationIds],
    });
    // The new user has the same locations as the contact. Without this link the listing would show
    // the person again as a colleague.
    contact.userId = id;
  }

  const viewOf = ({ locationIds, ...contact }: Contact) => contact;

  const contactOf = (id: unknown) => {
    const contact = world.sites.contacts.find((one) => one.id === Number(id));
    if (!contact) throw new Refusal(404, "This contact does not exist.");
    return contact;
  };

  router.patch("/organizations/:organizationId/onsite_contacts/:contactId", (request, response) => {
    const { createOrgUser, ...body } = request.body;
    // This writes into the stored record. It comes before makeUser so that a new account gets the
    // patched name, phone and email, and renewContact then sees the userId too.
    const contact = Object.assign(contactOf(request.params.contactId), body);
    if (createOrgUser) makeUser(contact);
    renewContact(world, contact);
    response.json(viewOf(contact));
  });

  router.post("/organizations/:organizationId/photo_upload_reminder", (request, response) => {
    const user = world.orgUsers.find(({ id }) => id === request.body.onsiteContactUserId);
    response.json({ isReminderQueued: Boolean(user) });
  });

  router.post("/organizations/:organizationId/onsite_contact_invite", (request, response) => {
    const contact = contactOf(request.body.onsiteContactId);
    const isReachable = Boolean(contact.phone || contact.email);
    // The contact's own account doesn't count as taken: with userId 7, a match on user 7 is
    // ignored, but user 9 with the same phone prevents the invitation.
    response.json({ isInvitationQueued: isReachable && !isTaken(contact) });
  });

  return router;
}
