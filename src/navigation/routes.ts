import type { OnsiteContactOption } from "#/domain/booking/contacts";
import type { SummaryChoices } from "#/domain/booking/summary";
import type { ConnectionType } from "#/domain/constants/connections";
import type { FeedDetailContext } from "#/domain/constants/feed";
import type { MemberExperienceContext } from "#/domain/constants/signUp";
import type { WorkHistoryGroup } from "#/domain/profile/workHistory";
import type { EarningRecord } from "#/domain/records/account";
import type { HiringStage, Interview, Position } from "#/domain/records/hiring";
import type { Member } from "#/domain/records/network";
import type { InvitedUser, Location, Organization } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import type { Endorsement, User } from "#/domain/records/user";
import type { ApiFailureAction } from "#/state/api/call";
import type { Order } from "#/state/business/shifts/orders";
import type { WorkSummaryRole } from "#/state/worker/account/earnings";

/**
 * Every route of both apps, with what may be handed to it.
 */
export type RouteParams = {
  // The top of both apps
  Splash: undefined;
  Tutorial: {
    fromHome?: boolean;
    /** Somebody may still be signed in. */
    hasToken?: boolean;
  };
  Experiment: { fromSignUp?: boolean };
  Home: { fromSignUp?: boolean };
  HomeDefaultMeTab: { fromSignUp?: boolean };
  HomeFeed: { fromSignUp?: boolean };
  HomeFeedNetworkTab: { fromSignUp?: boolean };
  HomeFeedWithoutGigs: { fromSignUp?: boolean };
  HomeWithoutFeedWithoutGigs: { fromSignUp?: boolean };
  HomeWithoutFeedWithoutGigsNetworkTab: { fromSignUp?: boolean };

  // Tabs
  /** The day is that of an order. */
  Calendar: { selectedDate?: string };
  Feed: undefined;
  Gigs: undefined;
  Hiring: undefined;
  Inbox: undefined;
  More: undefined;
  Network: undefined;
  Profile: undefined;

  // Signed out
  Login: { email?: string };
  SignUp: { fromTutorial?: boolean; fromLogin?: boolean };
  SignUpUser: { user?: InvitedUser };
  SignUpOrg: { email: string; password: string };
  ForgotPassword: { email?: string };
  VerifyPhone: { email: string; phone: string };
  /**
   * `c` is the code of an emailed link, or the hash that a texted code was answered with. Only with
   * the hash comes the email address.
   */
  ResetPassword: { c: string; email?: string };
  EditProfile: {
    fromTutorial?: boolean;
    /** The worker has just applied. */
    fromReferencesCheck?: boolean;
  };
  CorvaneSignUp: undefined;
  AccountCreation: SignUpStepParams;
  PhoneVerification: SignUpStepParams & PhoneVerificationParams;
  AddWorkHistory: SignUpStepParams;
  UploadProfilePic: SignUpStepParams;
  AddConnections: SignUpStepParams;
  ConnectionsResults: SignUpStepParams;

  // Gigs of a worker
  GigsEntry: { isApplicationComplete?: boolean };
  GigDetail: GigDetailParams;
  GigDetailFromChat: GigDetailParams;
  GigConnections: { gigId: number; previouslyWorked: Member[]; overlapping: Member[] };
  Map: { location: Location };
  PersonalInfo: undefined;
  ChooseRoles: undefined;
  WorkHistory: undefined;
  References: undefined;
  AddReferences: {
    /** The reference that the new one replaces. */
    referenceId?: number;
    /** The application was sent already. */
    fromReview?: boolean;
  };
  ApplicationInReview: undefined;
  SignUpForms: undefined;

  // Shifts of a business
  ShiftDetail: ShiftDetailParams;
  ShiftDetailFromHome: ShiftDetailParams;
  ShiftDetailFromChat: ShiftDetailParams;
  ShiftRequest: { selectedDate?: string };
  ShiftSummary: ShiftSummaryParams;
  EditShift: { gig: Shift; location: Location; roleName: string; selectedDate?: string };
  Pros: { organization: Organization };
  Favorite: { location: Location };
  SunsettingGigsInfo: undefined;
  SunsettingGigsDownload: undefined;
  OnsiteContact: {
    locationId?: number;
    title?: string;
    contact?: OnsiteContactOption;
    /** Saves the contact and then invites them. */
    locationContactLocked?: boolean;
  };

  /** After a gig the worker reviews the business, and the business reviews the Pro. */
  Review: { gig: Shift; location?: Location; organization?: Organization; user?: User };

  // People
  KelvoProfile: {
    userId: number | null;
    fromScene?: string;
    /** What the Pro is to the location of a shift. */
    isProFavorited?: boolean | null;
    isProReturning?: boolean | null;
  };
  OrgUserProfile: { userId: number; gig?: Shift };
  Teammate: { userId: number };
  ConnectionList: { profileUserId: number; isMe?: boolean; firstName?: string };
  ConnectionsInbox: { defaultTab?: number };
  ConnectionsSearch: undefined;
  ConnectionInboxList: { connectionType: ConnectionType };
  Referrals: undefined;

  // Chat
  ChatInbox: undefined;
  ChatChannel: ChatParams;
  ChatChannelFromHome: ChatParams;
  ProfileShiftList: { receiverUserId: number | string };

  // Feed
  FeedHome: { initialTab?: number };
  FeedDetail: { feedGroup: string; feedName: string; context?: FeedDetailContext };
  FeedPostDetail: {
    feedGroup: string;
    feedName: string;
    postId: string;
    belongsTo?: string;
    selectedCommentId?: string;
  };
  FeedReactionDetail: { postId: string };
  FeedNotification: undefined;

  // Hiring
  /** A link knows only the id of the position. */
  PositionDetails: {
    position: Position | Interview | { id: number };
    hiringStage: HiringStage;
    /** Joins the reports of one visit. */
    tempId: string;
  };
  HiringReview: { interview: Interview };

  // The worker's profile and account
  ProProfile: { initialAction?: "ADD_EXPERIENCE" };
  FavoritedWorkplace: { favoriteLocationIds: number[] };
  /** The worker's jobs at one workplace. */
  ReferencesModal: { workHistoryIds: readonly number[] };
  AllReferences: { endorsements?: readonly Endorsement[] };
  /** `index` is that of the workplace in the editors' list. */
  AddJob: {
    index?: number;
    /** The sign-up keeps the jobs on the device until it sends them. */
    onboarding?: boolean;
  };
  AddReference: {
    /** The reference that the new one replaces. */
    referenceId?: number;
    /** Leads back to the profile, also from the list of references. */
    fromProfile?: boolean;
    /** Came from the side: an arrow leads back. */
    pushTransition?: boolean;
  };
  AddSkill: undefined;
  /** With `sort` the roles can be put in order. */
  KelvoExperience: { roles: readonly WorkSummaryRole[]; sort: boolean };
  MemberExperience: {
    memberExperienceContext?: MemberExperienceContext;
    /** Of the workplace in the editors' list. */
    experienceIndex?: number;
  };
  /** Those of one week. */
  EarningDetail: { records: EarningRecord[] };
  EditAccountInfo: undefined;
  EditProfileAccount: undefined;
  EditPreferences: undefined;
  PhoneVerificationEdit: PhoneVerificationParams;
  ChangePassword: undefined;
  Payment: undefined;
  PaymentMethodsList: undefined;
  RestaurantsSorter: undefined;
  Workplaces: undefined;
  Video: undefined;
  WebView: { url: string; title?: string };

  // The business's profile and account
  Me: undefined;
  Users: undefined;
  InviteTeammate: { organizationId: number };
  WorkExperienceEdit: {
    /** Absent for a new one. */
    selectedExperience?: WorkHistoryGroup;
    /** Shows what was saved. The editor waits for it. */
    updateParentScene: () => Promise<unknown>;
  };
  Business: undefined;
  Locations: undefined;
  LocationDetail: {
    locationId?: number;
    organization?: Organization;
    editInstructions?: boolean;
  };
  /** Saves the choice for this user, or hands it back. */
  SelectLocations: {
    assignedLocationIds: readonly number[];
    userId?: number;
    onSave?: (locationIds: number[]) => void;
  };
  Account: undefined;
  Promotions: undefined;
  Payments: undefined;
  EditPaymentMethod: { selectedBillingAccountId: number };
  NewPaymentMethod: {
    billingAccountId: number;
    /** Whether a bank account can be typed in. */
    showACH?: boolean;
    /** An order waits for the method: `afterCreatedMethod` sends it. */
    fromShiftSummary?: boolean;
    afterCreatedMethod?: () => void;
  };
  AddPaymentMethod: {
    type: PayoutType;
    /** Only the address for checks is wanted. */
    fromActivate?: boolean;
    /** The business's account that the method will pay for. */
    billingAccountId?: number;
  };
  PlaidAuthenticator: { billingAccountId: number };
};

export type RouteName = keyof RouteParams;

export type PayoutType = "Debit Card" | "Direct Deposit" | "Check";

type SignUpStepParams = {
  currentStep?: number;
  screenAfterComplete?: string;
  fromScene?: string;
  phoneNumber?: string;
};

type PhoneVerificationParams = {
  /** Without it, the number of the signed-in worker is verified. */
  phoneNumber?: string;
  fromScene?: string;
  /** `fromScene` is the tab on which the worker was reminded. */
  isFromHome?: boolean;
};

type GigDetailParams = {
  gigId: number;
  offerId?: number;
  roleName?: string;
  isCompleted?: boolean;
  rate?: number;
  /** What was paid, as the history of earnings shows it. */
  earnings?: string;
  isReadOnly?: boolean;
};

type ShiftSummaryParams = Pick<Order, "summary" | "knowsLast"> & {
  location: Location;
  /** What was chosen there before. The form keeps it, or a correction would undo it. */
  choices: SummaryChoices;
  keepChoices: (choices: SummaryChoices) => void;
  /** The name of the order in the reports, before it has an id. */
  tempShiftId: string;
  /** The form beneath sends the order, and tells what became of it. It is busy while the order gets ready. */
  place: (getOrder: () => Promise<Order | ApiFailureAction>, tempShiftId: string) => Promise<void>;
};

type ShiftDetailParams = {
  /** A text for shifts that a standing series has not created yet. */
  gigId: number | string;
  organizationId: number;
  shiftRecurrenceId?: number;
  selectedDate?: string;
  isReadOnly?: boolean;
};

/** Any one of these identifies the conversation. */
type ChatParams = {
  channel?: { channelSid: string; receiverId: string };
  channelSid?: string;
  receiverUserId?: number | string;
};
