import { useRef } from "react";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { usePolling } from "#/ui/hooks/usePolling";

const EVERY_MS = 10_000;

/** Keeps one's own connections fresh. The first answer belongs to what the screen loads. */
export function useConnectionsPoll() {
  const dispatch = useAppDispatch();
  const isLoaded = useRef(false);
  usePolling(() => {
    if (isLoaded.current) return dispatch(ConnectionsActions.getMyConnections());
    isLoaded.current = true;
  }, EVERY_MS);
}
