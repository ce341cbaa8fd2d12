import { useNavigation } from "@react-navigation/native";
import type { ApiResult } from "#/state/api/call";
import { useLoad } from "./useLoad";
import { usePolling } from "./usePolling";
import { useReloadOnReturn } from "./useReloadOnReturn";

/**
 * `useLoad` for a record that others change while it is open, such as a gig or a person. It asks again every
 * minute, at each return to the app, and when the screen comes back to the front. Only the screen in front
 * asks: fifteen pushes may leave fifteen gigs open.
 */
export function useFreshRecord(load: () => Promise<ApiResult>, question: string | number | null) {
  const record = useLoad(load, question);
  const navigation = useNavigation();
  useReloadOnReturn(record);
  usePolling((away) => {
    // `useLoad` has just asked, or asks again by itself.
    const isAsked = record.asksAgain || (record.isFirst && away === 0);
    if (navigation.isFocused() && !isAsked) return record.reload();
  });
  return record;
}
