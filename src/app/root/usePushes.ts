import { useEffect, useRef } from "react";
import { device } from "#/platform/device/device";
import { notifyLocally, removeDelivered, startPushes } from "#/platform/pushes/pushes";
import type { PushData } from "#/platform/pushes/types";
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
      onReceived: showMessage,
      onOpened(data) {
        const request = pushRequest(data);
        if (request) dispatch(request);
        if (data.id) removeDelivered(data.id);
      },
    });
  }, [dispatch, isImpersonationKnown, isImpersonation]);

  useEffect(() => () => end.current?.(), []);
}

/** Android shows nothing for a message that arrives while the app is open. */
function showMessage(data: PushData) {
  if (!data.twi_message_type || device.os !== "android") return;
  const { twi_body: text = "" } = data;
  notifyLocally(text, text, data);
}
