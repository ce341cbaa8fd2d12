/*
 * Wraps the tabs of a signed-in business with the work that must go on whichever tab is open:
 * links, chat, the badge, pushed shifts, polling and the first round of questions to the server.
 * Its hooks draw nothing; what it draws itself is the tabs, followed by the terms window, a notice
 * in development and the impersonation toast. Most requests read the organization's id first and
 * answer nothingToAsk without one.
 */
import { type PropsWithChildren, useEffect, useState } from "react";
import { View } from "react-native";
import { identifyWith3rdPartyTools } from "#/analytics/identify";
import { goBack, isInFront, openAbove } from "#/navigation/navigation";
import { useHomeParams } from "#/navigation/useHomeParams";
import { settings } from "#/platform/build/configuration";
import { useLinks } from "#/shared/session/useLinks";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { ChatActions } from "#/state/social/chat/actions";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { Toast } from "#/ui/display/Toast";
import { useAsk } from "#/ui/hooks/useAsk";
import { usePolling } from "#/ui/hooks/usePolling";
import { ImpersonationToast } from "../home/ImpersonationToast";
import { openExperiments } from "../home/openExperiments";
import { useBadge } from "../home/useBadge";
import { useChat } from "../home/useChat";
import { useRequests } from "../home/useRequests";
import { openBusinessLink } from "./openBusinessLink";
import { TermsOfServiceModal } from "./TermsOfServiceModal";

/** Stays mounted around the tabs for as long as a business is signed in. */
export function HomeScene({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const user = useBusinessState(({ me }) => me.user);
  const organizationId = useBusinessState(({ me }) => me.organizationId);
  const organization = useBusinessState(ownOrganization);
  // A home opened without this param goes by termsAccepted alone, and only an explicit false there
  // asks for consent; a missing organization or record does not.
  const { fromSignUp = false } = useHomeParams();
  // Who has just signed up has agreed to them a moment ago.
  const [areTermsNew, setAreTermsNew] = useState(
    () => !fromSignUp && organization?.OrganizationUser?.termsAccepted === false,
  );

  function openPushedShift(gigId: number) {
    if (!organizationId) return;
    // Both ids are compared below. With gig 7 in front, a push for gig 9 first goes back and then
    // opens 9, while a second push for gig 7 skips the step back.
    const shift = { gigId, organizationId };
    // It takes the place of the last one. Otherwise the way back would lead through all of them.
    if (isInFront("ShiftDetailFromHome") && !isInFront("ShiftDetailFromHome", shift)) goBack();
    openAbove("ShiftDetailFromHome", shift);
  }

  useLinks((link) => openBusinessLink(link, dispatch));
  useChat();
  useBadge();
  useRequests(
    openPushedShift,
    async (gigId) =>
      organizationId ? dispatch(BusinessActions.getGig(organizationId, gigId)) : nothingToAsk,
    true,
  );

  usePolling(() => dispatch(ConnectionsActions.getMeConnectionsRequested("received")), 15_000);

  // Built in the first render and kept, so later renders hand useAsk the same array. The questions
  // therefore go on using the user and organizationId of that first render.
  const [questions] = useState(() => [
    () => dispatch(BusinessActions.getMe()),
    ...dispatch(openExperiments({ ...user, organizationId: organizationId ?? undefined })),
    async () =>
      organizationId ? dispatch(BusinessActions.getOrgLocations(organizationId)) : nothingToAsk,
    () => dispatch(BusinessActions.getPromoCodesEnums()),
    () => dispatch(ChatActions.getChatAbuseTypes()),
  ]);
  useAsk(questions);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the home is opened.
  useEffect(() => identifyWith3rdPartyTools(user), []);

  // The terms window needs an organizationId to accept for. Once closed it stays away until the
  // home is mounted anew, because areTermsNew is set only at the start.
  return (
    <View style={{ flex: 1 }}>
      {children}
      {areTermsNew && organizationId ? (
        <TermsOfServiceModal
          organizationId={organizationId}
          onRequestClose={() => setAreTermsNew(false)}
        />
      ) : null}
      {settings.ENV === "dev" ? (
        <Toast text={`This is the dev version. This toast is on purpose. Env: ${settings.ENV}`} />
      ) : null}
      <ImpersonationToast />
    </View>
  );
}
