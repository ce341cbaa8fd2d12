/*
 * Shows one of three screens in the Gigs tab: the gigs, the state of an application, or an
 * invitation to apply. The approval comes from the store, so the tab changes by itself once that
 * does.
 */
import { useEffect, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { GigsQVScene } from "#/features/gigs/lists/GigsQVScene";
import { ApplicationInReviewScene } from "#/features/onboarding/status/ApplicationInReviewScene";
import { navigate } from "#/navigation/navigation";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { storage } from "#/platform/storage/storage";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { EmptyState } from "#/ui/display/EmptyState";

/** The gate of the Gigs tab: who isn't approved can apply here, and then sees how it goes. */
export function GigsEntryScene() {
  const { params } = useScreen("GigsEntry");
  const isApproved = useWorkerState(({ me }) => me.approved);
  const [inReview, setInReview] = useState(false);
  useOnFocus(() => KelvoAnalytics.screen("gigOnboardingEmptyStateScene"));
  useEffect(() => {
    // Read once, when the screen is mounted. Until the answer is there inReview is false, so the
    // invitation can show for a moment.
    storage.get("applicationStatus").then((status) => setInReview(status === "inReview"));
  }, []);

  // Approval goes first, since "inReview" may still be stored on the phone after it.
  if (isApproved) return <GigsQVScene />;
  // The parameter covers an application finished while this screen was mounted, which the single
  // read above doesn't notice.
  if (inReview || params.isApplicationComplete) return <ApplicationInReviewScene />;
  return (
    <EmptyState
      imageKey="gigOnboardingEmpty"
      header={strings.gig_onboarding_empty_screen_header}
      headerStyle={{ marginHorizontal: 51, fontSize: 20 }}
      subtext={strings.gig_onboarding_empty_screen_subtext}
      buttonText={strings.gig_onboarding_empty_screen_cta.toUpperCase()}
      buttonStyle={{ paddingHorizontal: 42, borderRadius: 3 }}
      buttonTextStyle={{ fontFamily: "ProximaNova-Semibold" }}
      onPressButton={() => navigate("PersonalInfo")}
    />
  );
}
