import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { usePolling } from "#/ui/hooks/usePolling";

const EVERY_MS = 10_000;

/** Keeps one's own connections fresh while the profile shows. Its screen loads them first. */
export function useConnectionsPoll() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isLoaded = useRef(false);
  usePolling(() => {
    if (isLoaded.current && navigation.isFocused())
      return dispatch(ConnectionsActions.getMyConnections());
    isLoaded.current = true;
  }, EVERY_MS);
}
