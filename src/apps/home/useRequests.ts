import { useEffect, useRef } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigateTo } from "#/navigation/navigation";
import type { ApiResult } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { UtilActions } from "#/state/util";
import { useAsk } from "#/ui/hooks/useAsk";

/** The tabs appear first, so that "back" leads to them. */
const TABS_NEED_MS = 100;

/**
 * Opens what a push asked for. A shift goes before a screen, and only one of them opens. It is read until
 * there is an answer: the push may tell of a new start, and an open screen still shows the old one.
 */
export function useRequests(
  openShift: (shiftId: number) => void,
  readShift: (shiftId: number) => Promise<ApiResult>,
  isReady: boolean,
) {
  const dispatch = useAppDispatch();
  const { notificationIndex, pushShiftId, toScene, toSceneWithParams, PNData } = useSharedState(
    ({ util }) => util,
  );
  const isFirst = useRef(true);
  useAsk(pushShiftId ? [() => readShift(pushShiftId)] : [], notificationIndex);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each request counts once.
  useEffect(() => {
    if (!isReady) return;
    const delay = isFirst.current ? TABS_NEED_MS : 0;
    isFirst.current = false;
    if (pushShiftId) {
      setTimeout(() => openShift(pushShiftId), delay);
    } else if (toScene) {
      setTimeout(() => navigateTo(toScene, toSceneWithParams), delay);
    } else {
      return;
    }
    reportPush(PNData);
    dispatch(UtilActions.navigateToScene(null));
  }, [isReady, notificationIndex, toScene]);
}

/** Without the text of a private message. */
function reportPush(data: Record<string, unknown> | null) {
  if (!data || Object.keys(data).length === 0) return;
  const { twi_body, twi_title, ...ids } = data;
  KelvoAnalytics.track("openAppFromPn", {
    shiftId: data.shiftId,
    notification: JSON.stringify(ids),
  });
}
