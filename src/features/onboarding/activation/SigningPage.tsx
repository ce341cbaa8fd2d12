import { useEffect, useState } from "react";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { usePolling } from "#/ui/hooks/usePolling";
import { KelvoWebView } from "#/ui/web/KelvoWebView";
import { type Papers, usePreparePapers } from "./usePreparePapers";

type Props = {
  papers: Papers;
  /** The papers are made while the worker still fills the form before. */
  isShown: boolean;
};

/** The last step: the worker signs with the e-signature service. */
export function SigningPage({ papers, isShown }: Props) {
  const preparePapers = usePreparePapers();
  const url = useWorkerState(({ onboarding }) => onboarding.signDocsAttributes.signDocsUrl);
  const [outcome, setOutcome] = useState<{ error?: string }>();
  const making = useAct(
    () => preparePapers(papers),
    () => setOutcome({}),
    (error) => setOutcome({ error }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try makes new papers, so the next is the worker's.
  useEffect(() => {
    making.run();
  }, []);
  if (!isShown) return null;
  if (!outcome || making.isBusy) return activityIndicator("large");
  if (outcome.error || !url) return <TryAgain error={outcome.error} reload={making.run} />;
  return <Signing url={url} />;
}

function Signing({ url }: { url: string }) {
  const dispatch = useAppDispatch();
  // The service tells only the servers that the worker has signed.
  usePolling(() => dispatch(WorkerActions.getMe()), 5000);
  return <KelvoWebView url={url} />;
}
