/*
 * Takes the gig and its loading state from useGig and decides between a fallback and the full
 * page. The fallback covers a canceled gig, a first load, a failed load and a gig that isn't open
 * to this worker. The full page hands the same gig, offer, location and role name to its body and
 * footer, while the clock bars and cards work from the gig alone.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { isCanceled } from "#/domain/shifts/traits";
import { useScreen } from "#/navigation/useScreen";
import { strings } from "#/strings/tableA";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { GigBody } from "../body/GigBody";
import { ClockBars } from "../clock/ClockBars";
import { GigCards } from "../clock/GigCards";
import { OffersToast } from "../notices/OffersToast";
import { ExclusivityBar } from "./ExclusivityBar";
import { GigFooter } from "./GigFooter";
import { GigNavigationBar } from "./GigNavigationBar";
import { useGig } from "./useGig";

/** Everything about one gig, and what the worker can do with it. */
export function GigDetailsScene() {
  const { params, goBack } = useScreen("GigDetail");
  const { earnings, isCompleted, isReadOnly } = params;
  const { gig, offer, location, roleName, isOurs, load } = useGig();
  // A late cancellation is paid, and the history of earnings leads to what the money is for.
  const isPaid = Boolean(earnings);
  // With earnings, a canceled gig isn't off: isPaid makes this false and isKnown true, so the page
  // opens even without an offer.
  const isOff = gig !== undefined && isCanceled(gig) && !isPaid;
  // One reason is enough to show a gig: it is the worker's, it was paid, or there is an offer for
  // it. A loaded gig with none of these gets the empty state.
  const isKnown = gig !== undefined && !isOff && (isOurs || isPaid || offer !== undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit.
  useEffect(() => {
    // Waits for the first load to end, so that the report doesn't go out with a gig that is shown
    // before its offer is there.
    if (!isKnown || load.isFirst) return;
    const { id: gigId, acceptedShiftOfferId, employmentType } = gig;
    // A gig can be shown without an offer, and then the id of the accepted one is reported, if
    // there is one.
    const offerId = offer?.id ?? acceptedShiftOfferId;
    workAnalytics.gigDetailsSceneDidLoad({ gigId, offerId, acceptedShiftOfferId, employmentType });
  }, [isKnown, load.isFirst]);

  // The order of the cases matters: a cancellation is told even while loading, and an error only
  // once the first load is over. Below this block the gig is certain to be defined.
  if (!isKnown) {
    return (
      <View style={styles.scene}>
        <GigNavigationBar gig={gig} location={location} roleName={roleName} />
        {isOff ? (
          <EmptyState header={strings.gig_is_not_open} subtext={strings.gig_was_canceled} />
        ) : load.isFirst ? (
          activityIndicator("large")
        ) : load.error ? (
          <TryAgain {...load} />
        ) : (
          <EmptyState header={strings.gig_is_not_open} subtext={strings.why_gig_is_not_open} />
        )}
      </View>
    );
  }

  const about = { gig, offer, location, roleName };
  return (
    <View style={styles.scene}>
      <GigNavigationBar {...about} />
      <ExclusivityBar gig={gig} />
      <GigBody
        {...about}
        isOurs={isOurs}
        earnings={earnings}
        isCompleted={isCompleted}
        isReadOnly={isReadOnly}
        onRefresh={load.reload}
      />
      <OffersToast />
      <GigFooter {...about} isReadOnly={isReadOnly} />
      <ClockBars gigs={[gig]} />
      <GigCards gigId={gig.id} onEndTimeLogged={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1, backgroundColor: colors.white } });
