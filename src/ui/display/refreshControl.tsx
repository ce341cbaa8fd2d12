import { useState } from "react";
import type { RefreshControlProps } from "react-native";
import { RefreshControl } from "#/platform/views/RefreshControl";

type Refresh = () => Promise<unknown>;

/**
 * Lets the user pull a list or a page down to refresh it, and spins until that has ended.
 *
 *     <FlatList refreshControl={refreshControl(gigs.reload)} />
 */
export const refreshControl = (refresh: Refresh) => <PullToRefresh refresh={refresh} />;

/** The scroll view adds properties of its own. */
function PullToRefresh({ refresh, ...rest }: Partial<RefreshControlProps> & { refresh: Refresh }) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function pull() {
    setIsRefreshing(true);
    try {
      await refresh();
    } finally {
      setIsRefreshing(false);
    }
  }
  return <RefreshControl {...rest} refreshing={isRefreshing} onRefresh={pull} />;
}
