/*
 * Has `drawEveryRoute` go through the worker app's route table, signed in as Ana, and expects no
 * faults. A route that needs parameters gets them from a function in `params`. Many of these
 * functions read the app's state, so ids and records come from what the app holds at that moment
 * and not from copies kept here.
 */
import { workerRoutes } from "#/apps/worker/routes";
import { DeroDoveri } from "#/apps/worker/WorkRoot";
import { generateEarningsRecords } from "#/domain/money/earnings";
import type { WorkerAppState } from "#/state/worker/reducer";
import { drawEveryRoute } from "./drawEveryRoute";
import { first } from "./first";

const ANA = 101;
const BEA = 102;
const DANA = 201;

const gig = ({ entities }: WorkerAppState) => first(entities.gigs);
/**
 * Names a post by its feed and its id together. `feedName` is a string, so Ana's timeline is
 * "101".
 */
const post = ({ feed }: WorkerAppState) => ({
  feedGroup: "timeline",
  feedName: String(ANA),
  postId: first(feed.postAllIds),
});

test("every route can be drawn", async () => {
  const faults = await drawEveryRoute<WorkerAppState>({
    App: DeroDoveri,
    routes: workerRoutes,
    email: "ana@example.com",
    params: {
      GigDetail: (state) => ({ gigId: gig(state).id }),
      GigDetailFromChat: (state) => ({ gigId: gig(state).id }),
      GigConnections: (state) => {
        // The state keeps users by id, and the route takes a plain list of them.
        const previouslyWorked = Object.values(state.user.users);
        return { gigId: gig(state).id, previouslyWorked, overlapping: [] };
      },
      Map: ({ entities }) => ({ location: first(entities.locations) }),
      Review: (state) => ({ gig: gig(state) }),
      ChatChannel: () => ({ receiverUserId: BEA }),
      ChatChannelFromHome: () => ({ receiverUserId: BEA }),
      ProfileShiftList: () => ({ receiverUserId: BEA }),
      KelvoProfile: () => ({ userId: BEA }),
      OrgUserProfile: () => ({ userId: DANA }),
      // `isMe` has to agree with the id: 101 is also the user whose work history is read below.
      ConnectionList: () => ({ profileUserId: ANA, isMe: true, firstName: "Ana" }),
      ConnectionInboxList: () => ({ connectionType: "CONNECTION_INVITATION" }),
      PositionDetails: ({ hiring }) => ({
        position: first(hiring.positions),
        hiringStage: "POSITION_OPEN",
        tempId: "1",
      }),
      HiringReview: ({ hiring }) => ({ interview: first(hiring.interviews) }),
      FavoritedWorkplace: () => ({ favoriteLocationIds: [401, 402] }),
      ReferencesModal: ({ entities }) => ({
        workHistoryIds: [first(entities.user?.[ANA]?.workHistory).id],
      }),
      KelvoExperience: () => ({ roles: [], sort: false }),
      EarningDetail: ({ entities, paymentRecordsPending }) => ({
        records: generateEarningsRecords(entities.earnings, [], paymentRecordsPending),
      }),
      AddPaymentMethod: () => ({ type: "Direct Deposit" }),
      WebView: () => ({ url: "https://example.com/terms.pdf", title: "Terms" }),
      // The group's `feedSlug` is what the route calls `feedGroup`, and its `name` becomes
      // `feedName`.
      FeedDetail: ({ feed }) => {
        const { feedSlug, name } = first(feed.groupById);
        return { feedGroup: feedSlug, feedName: name };
      },
      FeedPostDetail: post,
      FeedReactionDetail: post,
      ResetPassword: () => ({ c: "code" }),
      VerifyPhone: () => ({ email: "ana@example.com", phone: "+14155550101" }),
    },
  });
  // Comparing with an empty list, not a length, puts the faults themselves in the failure message.
  expect(faults).toEqual([]);
});
