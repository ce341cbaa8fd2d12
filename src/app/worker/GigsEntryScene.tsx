import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { GigsQVScene } from "#/features/gigs/lists/GigsQVScene";
import { Placeholder } from "#/navigation/Placeholder";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useWorkerState } from "#/state/hooks";

/** The gate of the Gigs tab: workers whose application was approved go straight to their gigs. */
export function GigsEntryScene() {
  const isApproved = useWorkerState(({ me }) => me.approved);
  useOnFocus(() => KelvoAnalytics.screen("gigOnboardingEmptyStateScene"));
  return isApproved ? (
    <GigsQVScene />
  ) : (
    <Placeholder name="GigsEntryScene" leadsTo={["PersonalInfo", "ApplicationInReview"]} />
  );
}
