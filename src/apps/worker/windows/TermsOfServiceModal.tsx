/*
 * Wires the shared terms window to a Pro's own actions. The load callback dispatches the fetch,
 * urlOf looks its result up among the returned entities, and accept dispatches the consent.
 */
import { useEffect } from "react";
import { screen } from "#/analytics/isMobile";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { TermsWindow } from "../../home/TermsWindow";

/** Asks a Pro to accept the terms that have changed since they last did. */
export function TermsOfServiceModal({ onRequestClose }: { onRequestClose: () => void }) {
  const dispatch = useAppDispatch();
  // The empty dependency list ties this to mounting, so later renders don't report the screen
  // again.
  useEffect(() => screen("Terms of Service Modal"), []);
  return (
    <TermsWindow
      load={() => dispatch(WorkerActions.getTermsOfService())}
      urlOf={({ entities, result }) => entities.terms?.[result]?.s3Url ?? undefined}
      accept={() => dispatch(WorkerActions.acceptMemberTermsOfService())}
      onRequestClose={onRequestClose}
    />
  );
}
