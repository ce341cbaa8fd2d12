/*
 * Reports what the worker does in the app: gigs, clocking in and out, sign-up, references and
 * profile. Builders such as onGigDetails and onClocking fix the event or the view when the module
 * loads and return the function called later. Reports go straight to KelvoAnalytics, so the mark
 * that isMobile adds is not put on here. The contact at clock-out and a saved reference pass
 * through withoutTexts first.
 */
import type { Shift } from "#/domain/records/shift";
import type { Facts } from "#/platform/services/messages";
import { storage } from "#/platform/storage/storage";
import { KelvoAnalytics } from "./KelvoAnalytics";
import { withoutTexts } from "./withoutSecrets";

/**
 * Taken off the object once, so both must work when called without it.
 */
const { track, screen } = KelvoAnalytics;

type Id = number | string | null | undefined;
/**
 * Gives ids one form in the reports: 12 becomes "12" and 0 becomes "0", while null and undefined
 * stay as they are instead of turning into the words "null" and "undefined".
 */
const asText = (id: Id) => (id === null || id === undefined ? id : String(id));

/**
 * The offer may be missing: onGigDetails("acceptOfferModal")(12, null) sends gigId "12" and
 * offerId null.
 */
const onGigDetails = (event: string) => (gigId: Id, offerId: Id) =>
  track(event, { scene: "gigDetailsScene", gigId: asText(gigId), offerId: asText(offerId) });

/**
 * The place decides the key, not the value: by default { scene: "myGigCell" }, with "cell" { cell:
 * "myGigCell" }. Two methods send "unacceptGigModal", and this key alone tells the modal from the
 * press on cancel.
 */
const onGigCell =
  (event: string, place: "scene" | "cell" = "scene") =>
  (gigId: Id, role?: string) =>
    track(event, { [place]: "myGigCell", gigId: asText(gigId), role });

type Clocking = {
  /** "clockIn", "clockOut" or another deed with the gig. */
  event: string;
  gigId: number;
  role: number;
  /** What the worker picked, where a time is asked for. */
  time: string | null;
  timeDidChange: boolean;
  /**
   * Null and undefined are sent on as they are; otherwise only values that are not texts go out,
   * so { id: 5, name: "Ann" } becomes { id: 5 }.
   */
  clockOutContact?: Facts | null;
};

/** Carries the last known position, if there is one. */
const onClocking =
  (view: string) =>
  async ({ event, gigId, clockOutContact, ...clocking }: Clocking) => {
    // Read before the event is sent, so the report goes out after the call has returned; await the
    // promise where the order of events matters. A null position leaves geo out altogether.
    const geo = await storage.get("location");
    track(event, {
      view,
      gigId: asText(gigId),
      ...clocking,
      clockOutContact: clockOutContact && withoutTexts(clockOutContact),
      ...(geo !== null && { geo }),
    });
  };

/** The events of the worker app. */
export const workAnalytics = {
  // The ids are written after the spread so that their text forms replace the numbers;
  // employmentType passes unchanged.
  gigDetailsSceneDidLoad: (shown: {
    gigId: number;
    offerId: Id;
    acceptedShiftOfferId: Id;
    employmentType?: number | null;
  }) =>
    screen("gigDetailsScene", {
      ...shown,
      gigId: asText(shown.gigId),
      offerId: asText(shown.offerId),
      acceptedShiftOfferId: asText(shown.acceptedShiftOfferId),
    }),
  /** "ACCEPT GIG", "CANCEL BOOKING" or "CONFIRM". */
  gigDetailsOnSubmit: (event: string, { id: gigId, role }: Pick<Shift, "id" | "role">) =>
    onClocking("gigDetailsScene")({
      event,
      gigId,
      role,
      time: null,
      timeDidChange: false,
      clockOutContact: null,
    }),
  gigDetailsOnAcceptOfferModal: onGigDetails("acceptOfferModal"),
  gigDetailsOnConfirmGig: (gigId: number) =>
    track("confirmGig", { scene: "gigDetailsScene", gigId: asText(gigId) }),
  gigDetailsOnIgnoreCancelGig: (gigId: number) =>
    track("ignoreCancelGig", { scene: "gigDetailsScene", gigId: asText(gigId), view: "modal" }),
  // Both ids are taken out and put back as text, and the rest, such as scene and tempId, passes as
  // given.
  onAcceptOffer: ({ gigId, offerId, ...accepted }: AcceptedOffer) =>
    track("acceptOffer", { ...accepted, gigId: asText(gigId), offerId: asText(offerId) }),

  gigDetailsOnGenericUnacceptOfferModal: onGigDetails("unacceptOfferModal"),
  gigDetailsOn72hoursCancellationOffer: onGigDetails("hours72CancellationModal"),
  gigDetailsOn12hoursCancellationOffer: onGigDetails("hours12CancellationModal"),
  gigDetailsOn2hoursCancellationOffer: onGigDetails("hours2CancellationModal"),
  gigDetailsOnPressCancellationModalPositive: onGigDetails("onPressCancellationModalPositive"),
  gigDetailsOnSubmitCancellationReason: onGigDetails("OnSubmitCancellationReason"),
  gigDetailsOnShowingLocationTooFarModal: (gigId: Id) =>
    track("onShowingLocationTooFarModal", { scene: "gigDetailsScene", gigId: asText(gigId) }),

  myGigCellOnGenericUnacceptOfferModal: onGigCell("unacceptGigModal"),
  myGigCellOn72hoursCancellationOffer: onGigCell("hours72CancellationModal"),
  myGigCellOn12hoursCancellationOffer: onGigCell("hours12CancellationModal"),
  myGigCellOn2hoursCancellationOffer: onGigCell("hours2CancellationModal"),
  myGigCellOnPressCancellationModalPositive: onGigCell("onPressCancellationModalPositive"),
  myGigCellOnSubmitCancellationReason: onGigCell("OnSubmitCancellationReason"),
  myGigCellOnPressCancel: onGigCell("unacceptGigModal", "cell"),
  myGigCellOnCancelGig: onGigCell("cancelGig", "cell"),
  myGigCellOnIgnoreCancelGig: onGigCell("ignoreCancelGig", "cell"),
  myGigCellOnShowingLocationTooFarModal: (gigId: Id) =>
    track("onShowingLocationTooFarModal", { scene: "myGigCell", gigId: asText(gigId) }),
  myGigCellOnShowingLocationServiceModal: (gigId: Id) =>
    track("onShowingLocationServiceModalWhenClockingInGig", {
      scene: "myGigCell",
      gigId: asText(gigId),
    }),

  onClockOutOrClockInMyGigCell: onClocking("myGigCell"),
  onClockOutOrClockInGigDetailsScene: onClocking("gigDetailsScene"),

  // Here each shift comes with its rate, while onSuggestedGigsPressAccept takes bare ids; both go
  // out as numbers, not as text.
  onSuggestedGigsModalDisplay: (
    offered: SuggestedGigs & { shiftIds: { shiftId: number; rate: number }[] },
  ) => track("suggestedGigsModalPresented", offered),
  onSuggestedGigsPressAccept: (accepted: SuggestedGigs & { shiftIds: number[] }) =>
    track("suggestedGigsAcceptPressed", accepted),
  onEmptyViewDisplay: (sortBy: string) => track("displayEmptyView", { scene: "gigsScene", sortBy }),
  // The three onsite contact events send gigId as the number it is, without asText.
  onOnsiteContactModalView: (gigId: number) => screen("onsiteContactModal", { gigId }),
  onOnsiteContactSmsSelect: (gigId: number) => track("onsiteContactTextSelected", { gigId }),
  onOnsiteContactCallSelect: (gigId: number) => track("onsiteContactCallSelected", { gigId }),
  onJobsTabPress: (eventName: string) => track(eventName),
  fullScreenDialogOnPressLink: () =>
    track("fullScreenDialogOnPressLink", { action: "onPressLink" }),
  // The parameters stay nested under their own key, so a parameter called name cannot replace that
  // of the experiment.
  recordExperimentExposure: (name: string, parameters: Facts) =>
    track("experimentExposure", { name, parameters }),

  onPressBackSignUpFormsScene: () => track("signUpFormsScene", { action: "back" }),
  signUpSelectDesiredRolesAndEquipment: () =>
    screen("selectDesiredRolesAndEquipment", { signUpStep: 2 }),
  onProSubmitApplication: () => track("proSubmitApplication", { view: "SignUpReferenceCheckVew" }),
  // Numbers and flags of the reference remain; its own texts are dropped.
  onSaveReference: (reference: Facts) =>
    track("saveReference", { scene: "AddReferenceScene", reference: withoutTexts(reference) }),
  onTextReference: (result: string) =>
    track("smsToReferencesSent", { view: "addReferenceScene", result }),
  addReferenceSceneDidLoad: () => screen("addReference"),

  referralsSceneDidLoad: () => screen("referralsScene"),
  referralTermsAndConditionsDidLoad: () => screen("referralTermsAndConditions"),
  profileSceneDidLoad: () => screen("proProfileScene"),
  moreSceneDidLoad: () => screen("moreScene"),
  editAccountInfoSceneDidLoad: () => screen("editAccountInfoScene"),
  editProfileAccountSceneDidLoad: () => screen("editProfileAccount"),
  editGigPreferencesSceneDidLoad: () => screen("editGigPreferences"),
  onOrgUserProfileView: (profileUserId: number) => screen("orgUserProfileScene", { profileUserId }),
  onUserProfileUpdate: (fieldsChanged: { fieldsChanged: string[] }) =>
    track("userProfileUpdate", { view: "SignUpUserProfileView", fieldsChanged }),
  // The four lists are spread beside view, not nested, and an empty list is still sent.
  onGigPreferencesUpdate: (changed: {
    newRoleIds: number[];
    deletedRoleIds: number[];
    newEquipmentIds: number[];
    deletedEquipmentIds: number[];
  }) => track("gigPreferenceUpdate", { view: "SignUpGigPreferenceView", ...changed }),
};

type SuggestedGigs = { scene: string; tempId: string; entryPoint: string };

/**
 * A field added here reaches the report by itself, through the rest that onAcceptOffer spreads.
 */
type AcceptedOffer = {
  scene: string;
  gigId: number;
  offerId?: number;
  locationId: number;
  /** Whether the app had proposed the gig, and in which modal. */
  suggestedGigs: boolean;
  tempId?: string;
};
