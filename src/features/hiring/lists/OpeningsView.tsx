/*
 * Shows the open positions under a filter bar that stays in place whatever state the list is in.
 * `Openings` picks one of four views: an error with a retry, a spinner, an empty state, or the
 * list, which asks for more as its end comes near. Everything shown comes in through the props, so
 * nothing is loaded or kept here.
 */
import { View } from "react-native";
import type { Position } from "#/domain/records/hiring";
import { navigate } from "#/navigation/navigation";
import { KelvoFilterBar } from "#/shared/filters/KelvoFilterBar";
import { strings } from "#/strings/tableA";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { LongList } from "#/ui/lists/LongList";
import { PositionCell } from "./PositionCell";
import type { useOpenings } from "./useOpenings";

/**
 * Taken from what the hook returns, so a field added there reaches this view without being
 * declared twice.
 */
type Props = ReturnType<typeof useOpenings> & { tempId: string };

/** The full-time jobs that one can apply for. */
export const OpeningsView = (props: Props) => (
  <View style={{ flex: 1 }}>
    <KelvoFilterBar type="positions" />
    <Openings {...props} />
  </View>
);

function Openings({ positions, origin, isLoadingMore, loadMore, tempId, ...list }: Props) {
  // Comes before the spinner, since after a failed first load the positions are still missing and
  // it would spin on. With positions in hand the error is passed over and they stay in view.
  if (!positions && list.error) return <TryAgain error={list.error} reload={list.reload} />;
  if (!positions) return activityIndicator("large");
  // Empty is not null: here the search has answered and found nothing. Pulling down asks again.
  if (positions.length === 0) {
    return (
      <EmptyState
        imageKey="hiringPositionsEmpty"
        header={strings.no_job_openings}
        subtext={strings.no_job_openings_subtitle}
        refreshControl={refreshControl(list.reload)}
      />
    );
  }
  // The threshold is a share of the visible height: in a list 800 high, more is asked for when
  // about 200 are left below. `origin` is passed as extra data because a new one changes the rows
  // while `data` stays the same.
  return (
    <LongList
      data={positions}
      keyExtractor={({ id }) => String(id)}
      extraData={origin}
      renderItem={({ item }) => <Opening position={item} origin={origin} tempId={tempId} />}
      refreshControl={refreshControl(list.reload)}
      onEndReached={loadMore}
      onEndReachedThreshold={0.25}
      ListFooterComponent={isLoadingMore ? activityIndicator("small") : null}
    />
  );
}

type OpeningProps = { position: Position; tempId: string } & Pick<Props, "origin">;

const Opening = ({ position, origin, tempId }: OpeningProps) => (
  <PositionCell
    position={position}
    origin={origin}
    onPress={() => navigate("PositionDetails", { position, hiringStage: "POSITION_OPEN", tempId })}
  />
);
