/*
 * Searches the user's connections by name on the server and shows what the store then holds. The
 * typed `query` first has to settle; the settled text starts the request, whose answer is read
 * back through `found`. An empty query shows the whole list instead.
 */
import type { Member } from "#/domain/records/network";
import { nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { strings } from "#/strings/tableB";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { useSettled } from "#/ui/hooks/useSettled";
import { OwnConnectionList } from "./ConnectionList";
import { ConnectionRows } from "./ConnectionRows";
import { MOST } from "./useConnections";

const TYPING_PAUSES_MS = 150;

type Props = {
  /** The signed-in user. */
  userId: number;
  query: string;
  onPick: (member: Member) => void;
};

/**
 * The user's connections whose name fits, or all of them while nothing is typed. The store knows how many
 * there are, as `userFilteredConnectionsCount`.
 */
export function ConnectionSearch({ userId, query, onPick }: Props) {
  const dispatch = useAppDispatch();
  // Filed under the user, not under the query, so by itself it does not tell which search it
  // answers.
  const found = useSharedState(({ connections }) => connections.userFilteredConnections[userId]);
  const settled = useSettled(query, TYPING_PAUSES_MS);

  const search = useLoad(async () => {
    if (!settled) return nothingToAsk;
    const options = { q: settled, limit: MOST };
    return dispatch(ConnectionsActions.getUserFilteredConnections(userId, options));
  }, settled);

  // Looks at `query` and not at `settled`, so clearing the field brings the full list back without
  // the pause.
  if (!query) {
    return <OwnConnectionList profileUserId={userId} onShowConnectionProfile={onPick} />;
  }
  // While the two texts differ, `found` may still belong to the earlier one, so the spinner hides
  // it.
  if (search.isFirst || query !== settled) return activityIndicator("small");
  if (search.error) return <TryAgain {...search} />;
  if (!found?.length) {
    return (
      <EmptyState
        imageKey="chatNoSearchResults"
        header={strings.no_results_found}
        subtext={strings.check_your_spelling}
      />
    );
  }
  return <ConnectionRows members={found} query={query} onPress={onPick} />;
}
