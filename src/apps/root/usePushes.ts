import { useEffect, useRef } from "react";
import { removeDelivered, startPushes } from "#/platform/pushes/pushes";
import { useAppDispatch, useIsImpersonation } from "#/state/hooks";
import { UtilActions } from "#/state/util";
import { pushRequest } from "./pushRequest";

/**
 * Receives push notifications from the first moment that belongs to the phone's owner: during an
 * impersonation the staff member's phone must not be registered for somebody else's.
 */
export function usePushes(isImpersonationKnown: boolean) {
  const dispatch = useAppDispatch();
  const isImpersonation = useIsImpersonation();
  const end = useRef<(() => void) | null>(null);

  useEffect(() => {
    if (!isImpersonationKnown || isImpersonation || end.current) return;
    end.current = startPushes({
      onApnToken: (token) => dispatch(UtilActions.setApnToken(token)),
      onFcmToken: (token) => dispatch(UtilActions.setFcmToken(token)),
      onOpened(data) {
        const request = pushRequest(data);
        if (request) dispatch(request);
        if (data.id) removeDelivered(data.id);
      },
    });
  }, [dispatch, isImpersonationKnown, isImpersonation]);

  useEffect(() => () => end.current?.(), []);
}
