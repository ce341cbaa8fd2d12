/*
 * Gives each event a function with typed arguments, so that the names of events and properties are
 * written down once, here. Every function ends in `screen` or `track` of `KelvoAnalytics` and
 * returns at once, with nothing to await. `screen` gives Segment the plain name and the other
 * services "viewed " plus that name, while `track` sends the name as it is to all of them.
 */
import type { Facts } from "#/platform/services/messages";
import { KelvoAnalytics } from "./KelvoAnalytics";

/**
 * Both can be taken off the object because they are arrow functions that use no `this`.
 */
const { track, screen } = KelvoAnalytics;

/** The events of the business app, and of the screens that it shares with the worker app. */
export const bookAnalytics = {
  // `tabSet("calendar")` reports the screen "calendarScene", so a renamed tab changes the name in
  // the reports.
  tabSet: (tab: string) => screen(`${tab}Scene`),
  bookBranchLinkParamsDidLoad: (params: Facts) => track("branchLinkParams", { params }),

  promotionEnterScreen: () => screen("promotionsScene"),
  promotionOnRedeem: (promoCode: string) =>
    track("promotionsOnRedeem", { action: "redeem", promoCode }),
  promotionOnRedeemSuccess: (promoCode: string) =>
    track("promotionsOnRedeemSuccess", { promoCode }),
  // Success and failure of a code are separate events, unlike the later ones that carry
  // `succeeded`.
  promotionOnRedeemFailure: (errorCode: number, errorMessage: string) =>
    track("promotionsOnRedeemFailure", { errorCode, errorMessage }),
  shiftSummaryOnRemovePromoCode: () =>
    track("shiftSummaryOnRemovePromoCode", { action: "removePromoCode" }),

  referralsSceneDidLoad: () => screen("referralsScene"),
  referralTermsAndConditionsDidLoad: () => screen("referralTermsAndConditions"),
  /** Whose numbers they were is nobody else's business. */
  shareReferralCode: (
    referrerUserId: number | null,
    isPro: boolean,
    numberOfPhonesSelected: number,
  ) =>
    track("shareReferralCode", {
      referrerUserId,
      shareMethod: "text",
      numberOfPhonesSelected,
      type: isPro ? "pro" : "customer",
    }),

  paymentSceneDidLoad: () => screen("paymentScene"),
  newPaymentMethodSceneDidLoad: () => screen("newPaymentMethodScene"),
  // `view` repeats by hand the screen name of `newPaymentMethodSceneDidLoad`; change both
  // together.
  useManualVerificationDidClick: () =>
    track("clickUseManualVerification", { view: "newPaymentMethodScene" }),
  instantVerificationDidClick: () =>
    track("clickInstantVerification", { view: "newPaymentMethodScene" }),
  verifyACHSuccess: () => screen("verifyACHSuccess"),

  // Copied field by field: a wider object passes the type check, and its other fields would
  // otherwise end up in the reports.
  shiftSummaryScreen: (summary: ShiftSummary) =>
    screen("shiftSummary", {
      shiftDatesStartsAt: summary.shiftDatesStartsAt,
      shiftDatesEndsAt: summary.shiftDatesEndsAt,
      shiftDatesNumShifts: summary.shiftDatesNumShifts,
      role: summary.role,
      locationId: summary.locationId,
      options: summary.options,
      tempShiftId: summary.tempShiftId,
      bookingFee: summary.bookingFee,
      bookingRate: summary.bookingRate,
      isRecurring: summary.isRecurring,
    }),
  bookAnotherBtnDidClick: () => track("clickBookAnother"),
  // The event name is the same for all experiments; which one it was is in `name`.
  recordExperimentExposure: (name: string, parameters: Facts) =>
    track("experimentExposure", { name, parameters }),

  onOnsiteContactInvite: (onsiteContactId: number, succeeded: boolean) =>
    track("onsiteContactInvited", { onsiteContactId, succeeded }),
  onOnsiteContactPhotoReminderSend: (onsiteContactId: number, userId: number, succeeded: boolean) =>
    track("onsiteContactPhotoReminderSent", { onsiteContactId, userId, succeeded }),
  onOnsiteContactPhotoUpload: (succeeded: boolean) =>
    track("onsiteContactPhotoUploaded", { succeeded }),

  profileSceneDidLoad: () => screen("profileScene"),
  // The tabs of the profile are events, not screens, so no "viewed " is put before them.
  profileSceneMeTabSelected: () => track("profileMeTabSelected"),
  profileSceneBusinessTabSelected: () => track("profileBusinessTabSelected"),
  onProfileImageUpdate: (succeeded: boolean) => track("profileImageUpdated", { succeeded }),
  // `valuesUpdated` is passed on whole, so what the caller puts in it decides what is reported.
  onProfileUpdate: (valuesUpdated: unknown, succeeded: boolean) =>
    track("profileUpdated", { valuesUpdated, succeeded }),
  onViewProfileImageExpanded: (profileUserId: number) =>
    screen("profileImageExpandedView", { profileUserId }),
  onWorkExperienceUpdate: (workHistoryId: number, positionId: number, succeeded: boolean) =>
    track("workExperiencedUpdated", { workHistoryId, positionId, succeeded }),
  onWorkExperienceCreate: (workHistoryId: number, positionId: number, succeeded: boolean) =>
    track("workExperienceCreated", { workHistoryId, positionId, succeeded }),
  onWorkExperienceDelete: (workHistoryId: number) =>
    track("workExperienceDeleted", { workHistoryId }),
  onShiftProCellSelect: (shiftId: number) => track("shiftProCellSelected", { shiftId }),
};

type ShiftSummary = {
  shiftDatesStartsAt: string;
  shiftDatesEndsAt: string;
  shiftDatesNumShifts: number;
  role: number;
  locationId: number;
  options: unknown;
  tempShiftId: string;
  bookingFee: number;
  bookingRate: number;
  isRecurring: boolean;
};
