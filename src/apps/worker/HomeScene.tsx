/*
 * Wraps the tabs of a worker's home and runs what has to go on whichever tab is open: links, chat,
 * badge, position, pushed requests and a regular poll. On opening it also asks a list of
 * questions, the first of which finds out whether new terms must be accepted. Windows for the
 * terms, a missed shift and the welcome are drawn after the tabs, next to them and not inside.
 */
import { type PropsWithChildren, useEffect, useState } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { identifyWith3rdPartyTools } from "#/analytics/identify";
import { useDoubtfulGigs } from "#/features/gigs/deeds/useDoubtfulGigs";
import { navigate } from "#/navigation/navigation";
import { useHomeParams } from "#/navigation/useHomeParams";
import { storage } from "#/platform/storage/storage";
import { useLinks } from "#/shared/session/useLinks";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { ChatActions } from "#/state/social/chat/actions";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useAsk } from "#/ui/hooks/useAsk";
import { usePolling } from "#/ui/hooks/usePolling";
import { ImpersonationToast } from "../home/ImpersonationToast";
import { openExperiments } from "../home/openExperiments";
import { useBadge } from "../home/useBadge";
import { useChat } from "../home/useChat";
import { useRequests } from "../home/useRequests";
import { lacksGigsTab } from "./lacksGigsTab";
import { openWorkerLink } from "./openWorkerLink";
import { useLocationPermission } from "./useLocationPermission";
import { usePosition } from "./usePosition";
import { usePushedShift } from "./usePushedShift";
import { NewlyApprovedProsTutorial } from "./windows/NewlyApprovedProsTutorial";
import { TermsOfServiceModal } from "./windows/TermsOfServiceModal";
import { WaitlistModal } from "./windows/WaitlistModal";

const PAST_INTERVIEWS = 10;

/** Stays mounted around the tabs for as long as a worker is signed in. */
export function HomeScene({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const { fromSignUp = false } = useHomeParams();
  // The poll reads the store itself after its requests, because the values of the render it
  // started from would be out of date by then.
  const store = useStore<WorkerAppState>();
  const user = useWorkerState(ownUser);
  // False only for somebody who comes from the sign-up, until they close the tutorial. Pushed
  // requests and the location permission get this flag as well.
  const [isWelcomed, setIsWelcomed] = useState(!fromSignUp);
  const [areTermsNew, setAreTermsNew] = useState(false);
  // One object for both outcomes: open goes to the pushed requests, while missed fills the
  // waitlist window until forget is called. That window is keyed by shiftId, so another missed
  // shift gets a new one.
  const pushedShift = usePushedShift();

  useLinks((link) => openWorkerLink(link, dispatch));
  useChat();
  useBadge();
  usePosition();
  useDoubtfulGigs();
  useRequests(pushedShift.open, (id) => dispatch(WorkerActions.getGig(id)), isWelcomed);

  // Asks for the worker again unless they are both verified and approved: with w9Verified true and
  // approved false, getMe is still sent. The home is changed only in a round with away above 0, so
  // the tabs don't vanish under somebody who is using them.
  usePolling(async (away) => {
    await Promise.all([
      dispatch(ConnectionsActions.getMeConnectionsRequested("received")),
      // What the staff decide counts without a restart, also when an approval comes back.
      (user?.worker?.w9Verified && user.worker.approved) || dispatch(WorkerActions.getMe()),
    ]);
    // Who comes back approved gets another home.
    if (away > 0 && store.getState().me.approved && lacksGigsTab()) navigate("Experiment");
  }, 10_000);

  async function readTerms() {
    const result = await dispatch(WorkerActions.getMe());
    if (isSuccess(result)) {
      const { entities, result: id } = result.response;
      // Only an explicit false opens the window. A user without the field, or a failed request,
      // leaves it closed.
      setAreTermsNew(entities.user?.[id]?.termsAccepted === false);
    }
    return result;
  }

  // Built once for as long as the home is mounted. In the body of the component the list would be
  // new at each render, and openExperiments would be dispatched each time.
  const [questions] = useState(() => [
    readTerms,
    ...dispatch(openExperiments(user ?? {})),
    () => dispatch(WorkerActions.findAllGigs()),
    () => dispatch(ChatActions.getChatAbuseTypes()),
    () => dispatch(WorkerActions.getMeInterviewsPastUpdated(PAST_INTERVIEWS)),
  ]);
  useAsk(questions);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the home is opened.
  useEffect(() => {
    // The flag below is set for whoever reaches a home, also one without gigs, so it doesn't say
    // that the staff approved them. The splash screen reads it at the next start and leads to the
    // signed-out screen without it.
    identifyWith3rdPartyTools(user);
    // The next start restores only the session of a worker who got this far.
    storage.set("approved", "true");
  }, []);

  useLocationPermission(isWelcomed);

  return (
    <View style={{ flex: 1 }}>
      {children}
      {areTermsNew ? <TermsOfServiceModal onRequestClose={() => setAreTermsNew(false)} /> : null}
      {pushedShift.missed ? (
        <WaitlistModal
          key={pushedShift.missed.shiftId}
          offer={pushedShift.missed}
          onRequestClose={pushedShift.forget}
        />
      ) : null}
      {isWelcomed ? null : <NewlyApprovedProsTutorial onClose={() => setIsWelcomed(true)} />}
      <ImpersonationToast />
    </View>
  );
}
