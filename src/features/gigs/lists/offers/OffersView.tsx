/*
 * Shows the filter bar and below it the list of offers, or what stands in for the list: a spinner,
 * an error with a retry or an empty state. useOffers supplies the rows, the filter and the loading
 * functions. Each offer row hands the gig it opens to the explainer, whose state drives the modal
 * beside the list. Rows are of two kinds, day titles as strings and offers as objects, and typeof
 * tells them apart.
 */
import { memo, useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isFiltering } from "#/domain/offers/offersFilter";
import { formatDay } from "#/domain/time/format";
import { navigate } from "#/navigation/navigation";
import { KelvoFilterBar } from "#/shared/filters/KelvoFilterBar";
import type { OpenOffer } from "#/state/worker/gigs/openOffers";
import { strings } from "#/strings/tableA";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useByClock } from "#/ui/hooks/useNow";
import { LongList } from "#/ui/lists/LongList";
import { BodyText1, Caption } from "#/ui/typography/Typography";
import { ExclusivityModal } from "../../explainers/ExclusivityModal";
import { OfferRow } from "./OfferRow";
import { useExclusivityExplainer } from "./useExclusivityExplainer";
import { useOffers } from "./useOffers";

/** The gigs that the worker could take, and above them what they want to see. */
export const OffersView = () => (
  <View style={{ flex: 1 }}>
    <KelvoFilterBar type="offers" />
    <Offers />
  </View>
);

function Offers() {
  const offers = useOffers();
  // explainOnce goes to the rows. The rest is spread onto the modal below: whether it is visible,
  // which case it explains and how it closes.
  const { explainOnce, ...explainer } = useExclusivityExplainer();
  const { distanceFrom } = offers.filter.distance ?? {};

  // Kept stable for the sake of the memoized rows. It changes only with distanceFrom or
  // explainOnce.
  const renderRow = useCallback(
    ({ item }: { item: string | OpenOffer }) =>
      typeof item === "string" ? (
        <DayHeader title={item} />
      ) : (
        <OfferRow {...item} distanceFrom={distanceFrom} onOpen={explainOnce} />
      ),
    [distanceFrom, explainOnce],
  );

  // Comes before the test for empty rows, so a list that is sorted by rate is held back even when
  // some rows are there already.
  if (offers.isSorting) return activityIndicator("large");
  if (offers.rows.length === 0) {
    // Everything so far clashes with a gig, and the next page may not.
    if (offers.isFirst || offers.isLoadingMore) return activityIndicator("large");
    // The error takes the place of the list only when there are no rows; otherwise the rows stay
    // on screen.
    if (offers.error) return <TryAgain error={offers.error} reload={offers.refresh} />;
    return <NoOffers hasFilter={isFiltering(offers.filter)} refresh={offers.refresh} />;
  }
  // The key is the day title or the offer's id, so a title must occur only once among the rows.
  return (
    <View style={{ flex: 1 }}>
      <LongList
        data={offers.rows}
        keyExtractor={(item) => (typeof item === "string" ? item : String(item.offer.id))}
        getItemType={(item) => typeof item}
        renderItem={renderRow}
        refreshControl={refreshControl(offers.refresh)}
        onEndReached={offers.loadMore}
        onEndReachedThreshold={5}
        ListFooterComponent={
          offers.isLoadingMore ? (
            <View style={styles.foot}>{activityIndicator("small")}</View>
          ) : null
        }
      />
      {/* The gig has opened in the meantime. */}
      <ExclusivityModal liesAboveAll {...explainer} />
    </View>
  );
}

const DayHeader = memo(function DayHeader({ title }: { title: string }) {
  // Compares the title with the clock's day, so the mark moves on to another header when the date
  // changes. This works only as long as the titles are written exactly as formatDay writes them.
  const isToday = useByClock((now) => formatDay(now) === title);
  return (
    <View style={styles.day} role="heading">
      {isToday ? <Caption color={colors.basil}>{strings.today}</Caption> : null}
      <Caption color={colors.chalkboard}>{title}</Caption>
    </View>
  );
});

type NoOffersProps = { hasFilter: boolean; refresh: () => Promise<unknown> };

/**
 * With a filter set, the text speaks of the filter and there is no button. Without one, a button
 * leads to the referrals. Both can be refreshed.
 */
const NoOffers = ({ hasFilter, refresh }: NoOffersProps) =>
  hasFilter ? (
    <EmptyState
      header={strings.no_results_for_filters}
      subtext={strings.there_are_no_gigs}
      refreshControl={refreshControl(refresh)}
    />
  ) : (
    <EmptyState
      header={strings.no_offers_available}
      subtext={
        <>
          {strings.no_gigs_available_1}
          <BodyText1 bold>{strings.no_gigs_available_2}</BodyText1>
        </>
      }
      buttonText={strings.invite_friends}
      onPressButton={() => navigate("Referrals")}
      refreshControl={refreshControl(refresh)}
    />
  );

const styles = StyleSheet.create({
  day: {
    flexDirection: "row",
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.porcelain,
  },
  foot: { height: 60 },
});
