import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { GigsQVScene } from "#/features/gigs/lists/GigsQVScene";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useWorkerState } from "#/state/hooks";
import { Placeholder } from "#/ui/Placeholder";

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
