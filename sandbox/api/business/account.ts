/*
 * Lets a signed-in business user change their own details, set up and edit an organization, and
 * manage colleagues and the locations they belong to. The handlers change the records in world
 * directly, so the next request sees the result. Routes under "/me" take the user from the
 * session, while those for colleagues take the id from the path; both look it up with findUser.
 */
import { Router } from "express";
import { Refusal } from "../../Refusal";
import { addOrganization, openBillingAccount } from "../../world/business/businesses";
import { renewContact } from "../../world/business/sites";
import { addOrgUser } from "../../world/business/team";
import { refuseKnown } from "../../world/refuseKnown";
import type { World } from "../../world/world";
import { meOf } from "../me";
import { sessionOf } from "../sessions";

/** The user of a business, the business itself, and the colleagues. */
export function account(world: World) {
  const router = Router();

  function findUser(id: unknown) {
    // Ids from a path are strings, so they are converted first: "7" finds user 7, and text that is
    // no number matches nobody and ends in the 404.
    const user = world.orgUsers.find((one) => one.id === Number(id));
    if (!user) throw new Refusal(404, "There is no such user.");
    return user;
  }

  router.put("/me", (request, response) => {
    const { userId } = sessionOf(response);
    const { firstName, lastName, email, phone, password } = request.body;
    // Empty and missing values are dropped, so they leave what is stored: a first name sent with
    // an empty phone changes the first name only.
    const changed = Object.fromEntries(
      Object.entries({ firstName, lastName, email, phone }).filter(([, value]) => value),
    );
    const user = findUser(userId);
    // The user is left out of the comparison, or details that stay the same would be matched
    // against their own record. The check comes before the assignment, so a refusal leaves the
    // record as it was.
    const others = world.orgUsers.filter((one) => one !== user);
    refuseKnown(others, { ...user, ...changed });
    Object.assign(user, changed);
    // Contacts hold their own copy of these details, so those linked to this user have to be
    // changed along with the user.
    for (const contact of world.sites.contacts) {
      if (contact.userId === userId) renewContact(world, Object.assign(contact, changed));
    }
    // Kept apart from the other changes, so that the password does not land on the user or contact
    // records.
    if (password) world.passwords.set(userId, password);
    response.json(meOf(world, "book-app", userId));
  });

  router.post("/me/organizations", (request, response) => {
    const user = findUser(sessionOf(response).userId);
    // The title describes the person, so it is split off here and stored on the user below.
    const { title, ...body } = request.body;
    const organization = addOrganization(world, body);
    // A location can only be added to an account that pays for it.
    openBillingAccount(world, organization.id, organization.name);
    Object.assign(user, { title, organizations: [organization.id] });
    response.json(organization);
  });

  router.post("/me/organizations/:organizationId", (request, response) => {
    findUser(sessionOf(response).userId).title = request.body.title;
    response.json({});
  });

  router.put("/me/accept_terms/organization/:organizationId", (_request, response) => {
    findUser(sessionOf(response).userId).termsAccepted = true;
    response.json({});
  });

  router.put("/organizations/:organizationId", (request, response) => {
    const id = Number(request.params.organizationId);
    const organization = world.organizations.find((one) => one.id === id);
    response.json(Object.assign(organization ?? {}, request.body));
  });

  router.get("/organizations/:organizationId/users", (request, response) => {
    const id = Number(request.params.organizationId);
    const team = world.orgUsers.filter(({ organizations }) => organizations?.includes(id));
    // The title moves into a nested object and each location id becomes an object, so [3, 5] turns
    // into [{ locationId: 3 }, { locationId: 5 }]. The terms and work history are taken out and
    // not sent.
    response.json(
      team.map(({ title, termsAccepted, locationIds, workHistory, ...user }) => ({
        ...user,
        OrganizationUser: { title },
        locationContacts: locationIds.map((locationId) => ({ locationId })),
      })),
    );
  });

  router.post("/organizations/:organizationId/users/invite", (request, response) => {
    // Spread after the body below, so the business in the path wins over one named in the body.
    const organizations = [Number(request.params.organizationId)];
    const { id } = addOrgUser(world, { ...request.body, organizations });
    response.json({ id });
  });

  router.get("/organizations/:organizationId/users/:userId/locations", (request, response) => {
    const { locationIds } = findUser(request.params.userId);
    response.json(world.locations.filter(({ id }) => locationIds.includes(id)));
  });

  router
    .route("/locations/:locationId/contacts/:userId")
    .post(({ params }, response) => {
      const user = findUser(params.userId);
      // The Set makes a repeated request harmless: adding 5 to [3, 5] leaves [3, 5].
      user.locationIds = [...new Set([...user.locationIds, Number(params.locationId)])];
      response.json({});
    })
    .delete(({ params }, response) => {
      const user = findUser(params.userId);
      user.locationIds = user.locationIds.filter((id) => id !== Number(params.locationId));
      response.json({});
    });

  return router;
}
