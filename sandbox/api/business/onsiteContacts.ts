import { Router } from "express";
import { Refusal } from "../../Refusal";
import { addOrgUser } from "../../world/business/team";
import { nextId } from "../../world/nextId";
import type { World } from "../../world/world";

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
      response.json([
        ...contacts.map(({ locationIds, ...contact }) => contact),
        ...colleagues.map(({ id, firstName, lastName, phone, email, title }) => ({
          id: null,
          userId: id,
          ...{ firstName, lastName, phone, email, title },
        })),
      ]);
    })
    .post((request, response) => {
      const { createOrgUser, ...body } = request.body;
      const locationId = Number(request.params.locationId);
      const location = world.locations.find(({ id }) => id === locationId);
      const organizationId = location?.organizationId ?? 0;
      const hasAccount = world.orgUsers.some(({ email }) => email === body.email);
      if (createOrgUser && !hasAccount) {
        const user = addOrgUser(world, { ...body, organizations: [organizationId] });
        user.locationIds.push(locationId);
        body.userId = user.id;
      }
      const contact = { ...body, id: nextId(world, "contact"), organizationId };
      world.sites.contacts.push({ ...contact, locationIds: [locationId] });
      response.json(contact);
    });

  const contactOf = (id: unknown) => {
    const contact = world.sites.contacts.find((one) => one.id === Number(id));
    if (!contact) throw new Refusal(404, "This contact does not exist.");
    return contact;
  };

  router.patch("/organizations/:organizationId/onsite_contacts/:contactId", (request, response) => {
    const { createOrgUser, ...body } = request.body;
    const { locationIds, ...contact } = Object.assign(contactOf(request.params.contactId), body);
    response.json(contact);
  });

  router.post("/organizations/:organizationId/photo_upload_reminder", (request, response) => {
    const user = world.orgUsers.find(({ id }) => id === request.body.onsiteContactUserId);
    response.json({ isReminderQueued: Boolean(user) });
  });

  router.post("/organizations/:organizationId/onsite_contact_invite", (request, response) => {
    const { phone, email } = contactOf(request.body.onsiteContactId);
    response.json({ isInvitationQueued: Boolean(phone || email) });
  });

  return router;
}
