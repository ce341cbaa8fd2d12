/*
 * Decides whether a request is about the record that an open screen already shows. `recordOf`
 * picks the ids out of a route's params, `idsOf` makes them strings, and `isSameRecord` compares
 * the two lists place by place. A route without an entry in the table always counts as the same
 * record.
 */
import type { RouteName, RouteParams } from "./routes";

type Id = number | string | null | undefined;
type Names<Name extends RouteName> = (params: Partial<RouteParams[Name]>) => Id[];

/** Routes that need parameters: each must say below which record it shows. */
type NeedsParams = {
  /**
   * Routes whose params may be undefined or are all optional become never and drop out of the
   * union. For the rest, a missing entry in `recordOf` fails to compile.
   */
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? never
    : Partial<RouteParams[Name]> extends RouteParams[Name]
      ? never
      : Name;
}[RouteName];

/**
 * The record that a screen shows. A request for another gig, chat or person opens a new screen:
 * merged into the open one, it would mix the two.
 *
 * A record can have several ids, such as a chat's channel and partner. One match is enough.
 */
const recordOf: { [Name in NeedsParams]: Names<Name> } & { [Name in RouteName]?: Names<Name> } = {
  SignUpOrg: ({ email }) => [email],
  GigDetail: ({ gigId }) => [gigId],
  GigDetailFromChat: ({ gigId }) => [gigId],
  GigConnections: ({ gigId }) => [gigId],
  ShiftDetail: ({ gigId }) => [gigId],
  ShiftDetailFromHome: ({ gigId }) => [gigId],
  ShiftDetailFromChat: ({ gigId }) => [gigId],
  EditShift: ({ gig }) => [gig?.id],
  ShiftSummary: ({ location }) => [location?.id],
  EditPaymentMethod: ({ selectedBillingAccountId }) => [selectedBillingAccountId],
  PlaidAuthenticator: ({ billingAccountId }) => [billingAccountId],
  NewPaymentMethod: ({ billingAccountId }) => [billingAccountId],
  AddPaymentMethod: ({ type }) => [type],
  Review: ({ gig }) => [gig?.id],
  ChatChannel: chatOf,
  ChatChannelFromHome: chatOf,
  ProfileShiftList: ({ receiverUserId }) => [receiverUserId],
  KelvoProfile: ({ userId }) => [userId],
  OrgUserProfile: ({ userId }) => [userId],
  Teammate: ({ userId }) => [userId],
  ConnectionList: ({ profileUserId }) => [profileUserId],
  Map: ({ location }) => [location?.id],
  LocationDetail: ({ locationId }) => [locationId],
  Favorite: ({ location }) => [location?.id],
  // The stage is part of the id, so position 5 at another stage is another record. Without a
  // position the id stays undefined, and no text is made up from missing parts.
  PositionDetails: ({ position, hiringStage }) => [position && `${hiringStage} ${position.id}`],
  // The order counts: [3, 4] gives "3,4", which does not match "4,3".
  FavoritedWorkplace: ({ favoriteLocationIds }) => [favoriteLocationIds?.join()],
  KelvoExperience: ({ sort }) => [String(sort)],
  ReferencesModal: ({ workHistoryIds }) => [workHistoryIds?.join()],
  EarningDetail: ({ records }) => [records?.[0]?.balanceSummaryCreated],
  HiringReview: ({ interview }) => [interview?.id],
  FeedDetail: ({ feedGroup, feedName }) => [feedName && `${feedGroup}:${feedName}`],
  FeedPostDetail: ({ postId }) => [postId],
  FeedReactionDetail: ({ postId }) => [postId],
  Pros: ({ organization }) => [organization?.id],
  InviteTeammate: ({ organizationId }) => [organizationId],
  SelectLocations: ({ userId }) => [userId],
  WorkExperienceEdit: ({ selectedExperience }) => [selectedExperience?.id],
  ConnectionInboxList: ({ connectionType }) => [connectionType],
  WebView: ({ url }) => [url],
  VerifyPhone: ({ email }) => [email],
  PhoneVerification: ({ phoneNumber }) => [phoneNumber],
  ResetPassword: ({ c }) => [c],
};

function chatOf({ channel, channelSid, receiverUserId }: Partial<RouteParams["ChatChannel"]>) {
  // The channel comes first and the partner second, in every list, because ids are compared by
  // place. An id given directly wins over the one inside `channel`.
  return [channelSid ?? channel?.channelSid, receiverUserId ?? channel?.receiverId];
}

/**
 * As strings, 7 and "7" are the same id. A missing id becomes "", while 0 stays "0".
 */
const idsOf = (name: string, params: object = {}): string[] | undefined =>
  recordOf[name as RouteName]?.(params as never).map((id) => String(id ?? ""));

export const isAboutRecord = (name: string) => name in recordOf;

export function isSameRecord(name: string, held?: object, asked?: object): boolean {
  const one = idsOf(name, held);
  const other = idsOf(name, asked);
  if (!one || !other) return true;
  // Held ["c1", ""] and asked ["c1", "u2"] match by channel. Held ["", "u2"] and asked ["c9", ""]
  // share nothing, so they differ, as two empty ids in one place are no match. Only when neither
  // side names any id do they count as the same.
  return one.some((id, i) => id !== "" && id === other[i]) || [...one, ...other].every((id) => !id);
}
