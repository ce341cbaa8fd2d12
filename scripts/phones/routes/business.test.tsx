/*
 * Opens the routes of the business app one by one and expects no complaint about any of them.
 * `drawEveryRoute` does the signing in, the navigation and the checks; what is added here is the
 * app, its routes, who signs in, and the parameters some screens need. Those are mostly functions
 * of the store's state, since the records they point to are there only after signing in.
 */
import { ZoroZuzeze } from "#/apps/business/BookRoot";
import { businessRoutes } from "#/apps/business/routes";
import { generateOnsiteContactDataSource } from "#/domain/booking/contacts";
import type { Shift } from "#/domain/records/shift";
import type { BusinessAppState } from "#/state/business/reducer";
import { drawEveryRoute } from "./drawEveryRoute";
import { first } from "./first";

/**
 * Ids of users: ANA for profiles, chats and connections, ELI for members of the organization.
 */
const ANA = 101;
const ELI = 202;

/**
 * Takes the hour in local time and returns it in UTC: 9 o'clock in New York in winter becomes
 * 14:00Z. On the last day of a month `setDate` moves on to the next month.
 */
const tomorrowAt = (hour: number) => {
  const day = new Date();
  day.setDate(day.getDate() + 1);
  day.setHours(hour, 0, 0, 0);
  return day.toISOString();
};

/**
 * These helpers throw when the state has no such record, so call them only while a route is being
 * opened.
 */
const place = ({ locationEntities }: BusinessAppState) => first(locationEntities.locations);
const business = (state: BusinessAppState) => first(state.organizationEntities.organizations);
const shift = ({ gigs }: BusinessAppState) => first(gigs.byId) as Shift;
const shiftDetail = (state: BusinessAppState) => ({
  gigId: shift(state).id,
  organizationId: business(state).id,
});

test("every route can be drawn", async () => {
  // A route that isn't listed under `params` is opened without parameters. When a new screen can't
  // do without them, add it there under its route name.
  const faults = await drawEveryRoute<BusinessAppState>({
    App: ZoroZuzeze,
    routes: businessRoutes,
    email: "dana@example.com",
    params: {
      ShiftDetail: shiftDetail,
      ShiftDetailFromHome: shiftDetail,
      ShiftDetailFromChat: shiftDetail,
      EditShift: (state) => ({ gig: shift(state), location: place(state), roleName: "Line Cook" }),
      Pros: (state) => ({ organization: business(state) }),
      Favorite: (state) => ({ location: place(state) }),
      Review: (state) => ({
        gig: shift(state),
        location: place(state),
        organization: business(state),
      }),
      // Describes a single shift from 9 to 17 tomorrow, so its start lies ahead whenever the test
      // runs.
      ShiftSummary: (state) => ({
        location: place(state),
        knowsLast: true,
        tempShiftId: "1",
        // Not the helper above but a callback that the screen receives. It resolves without doing
        // anything.
        place: async () => {},
        choices: { startEndCodeRequired: false, exclusivityType: null },
        keepChoices: () => {},
        summary: {
          shiftDates: [{ startsAt: tomorrowAt(9), endsAt: tomorrowAt(17), numShifts: 1 }],
          role: 110,
          contact: first(generateOnsiteContactDataSource(first(state.onsiteContacts))),
          shiftMemo: "Ring the bell",
          requiredAttire: null,
          requiredAttireName: "",
          requiredAttireDescription: null,
          customAttireDescription: "",
          inMultidaySet: false,
          multidayType: null,
        },
      }),
      OnsiteContact: (state) => ({ locationId: place(state).id }),
      KelvoProfile: () => ({ userId: ANA }),
      OrgUserProfile: () => ({ userId: ELI }),
      Teammate: () => ({ userId: ELI }),
      ConnectionList: () => ({ profileUserId: ANA, firstName: "Ana" }),
      ConnectionInboxList: () => ({ connectionType: "CONNECTION_INVITATION" }),
      ChatChannel: () => ({ receiverUserId: ANA }),
      ChatChannelFromHome: () => ({ receiverUserId: ANA }),
      ProfileShiftList: () => ({ receiverUserId: ANA }),
      LocationDetail: (state) => ({
        locationId: place(state).id,
        organization: business(state),
      }),
      InviteTeammate: (state) => ({ organizationId: business(state).id }),
      SelectLocations: (state) => ({ assignedLocationIds: [place(state).id] }),
      WorkExperienceEdit: () => ({ updateParentScene: async () => {} }),
      EditPaymentMethod: ({ billingAccounts }) => ({
        selectedBillingAccountId: first(billingAccounts).id,
      }),
      NewPaymentMethod: ({ billingAccounts }) => ({
        billingAccountId: first(billingAccounts).id,
        showACH: true,
      }),
      AddPaymentMethod: ({ billingAccounts }) => ({
        type: "Debit Card",
        billingAccountId: first(billingAccounts).id,
      }),
      PlaidAuthenticator: ({ billingAccounts }) => ({
        billingAccountId: first(billingAccounts).id,
      }),
      WebView: () => ({ url: "https://example.com/terms.pdf", title: "Terms" }),
      SignUpOrg: () => ({ email: "new@example.com", password: "password" }),
      ResetPassword: () => ({ c: "code" }),
      VerifyPhone: () => ({ email: "dana@example.com", phone: "+14155550101" }),
    },
  });
  // Comparing with an empty list makes a failure print every entry, each with the route where it
  // first came up.
  expect(faults).toEqual([]);
});
