/*
 * Draws the card that the store names in navigation.gigCard, which holds one gig and one kind of
 * card at a time. Buttons on a card put another one into that slot or empty it, so the worker
 * moves from "started" to the code entry or the onsite contact without local state. The gig is
 * read from the store each time, and nothing is drawn when it isn't there or when another screen
 * holds the card.
 */
import { useIsFocused } from "@react-navigation/native";
import { useRef } from "react";
import { navigate } from "#/navigation/navigation";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { GigCard } from "#/state/worker/navigation";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import { GigCompleteModal } from "../modals/GigCompleteModal";
import { ShiftCodesSuccessModal } from "./cards/ShiftCodesSuccessModal";
import { StartGigWithoutCodeModal } from "./cards/StartGigWithoutCodeModal";
import { ShiftCodesEntryAfterDeferralModal } from "./codes/ShiftCodesEntryAfterDeferralModal";
import { useShiftCodes } from "./codes/useShiftCodes";

type Props = {
  /** The one gig of a screen that shows no others. */
  gigId?: number;
  /** For a screen that has nothing more to show once the worker knows that the end is logged. */
  onEndTimeLogged?: () => void;
};

/** What follows when a worker has started or finished a gig. */
export function GigCards({ gigId, onEndTimeLogged }: Props) {
  const dispatch = useAppDispatch();
  const shown = useWorkerState(({ navigation }) => navigation.gigCard);
  // Without a card the lookup uses 0 as its key. The hooks below must run in any case, so the
  // return for a missing card or gig comes after them.
  const gig = useWorkerState(({ entities }) => entities.gigs[shown?.gigId ?? 0]);
  const location = useWorkerState(({ entities }) => entities.locations[gig?.locationId ?? 0]);
  const { isStartCodeMissing } = useShiftCodes(gig);
  const isOurs = useIsOurs(shown?.gigId, gigId);
  const dialog = useDialog();
  if (!shown || !gig || !isOurs) return null;

  // Replaces the card but keeps its gig, so useIsOurs still counts it as belonging to this screen.
  const show = (card: GigCard) => dispatch(WorkerActions.setGigCard({ gigId: gig.id, card }));
  const close = () => dispatch(WorkerActions.setGigCard(null));

  switch (shown.card) {
    case "started": {
      const card = { gig, onMessageContact: () => show("onsiteContact"), onRequestClose: close };
      return isStartCodeMissing ? (
        <StartGigWithoutCodeModal {...card} onEnterCode={() => show("startCode")} />
      ) : (
        <ShiftCodesSuccessModal {...card} />
      );
    }
    case "startCode":
      return (
        <ShiftCodesEntryAfterDeferralModal
          gig={gig}
          onClose={() => {
            close();
            // Fetches the gig again once the code entry is closed, whichever way it ended.
            dispatch(WorkerActions.getGig(gig.id));
          }}
        />
      );
    case "onsiteContact":
      return <OnsiteContactModal gig={gig} onClose={close} />;
    case "finished":
      return (
        <GigCompleteModal
          gig={gig}
          onRequestClose={() => {
            close();
            // Only a screen that passed onEndTimeLogged gets the closing dialog, and its callback
            // waits for the press on "close". The way through onSubmit leads to the review and
            // skips this.
            if (!onEndTimeLogged) return;
            dialog.show({
              title: strings.end_time_logged,
              subTitle: strings.you_are_all_set,
              negativeText: strings.close,
              onPressNegative: onEndTimeLogged,
            });
          }}
          onSubmit={() => {
            close();
            // The location may be undefined here, when the store doesn't have it.
            navigate("Review", { gig, location });
          }}
        />
      );
  }
}

/** Several screens could show a card. It stays with the one that was in front when it came. */
function useIsOurs(shown: number | undefined, own = shown) {
  const isInFront = useIsFocused();
  const taken = useRef<number>(undefined);
  // A screen for gig 7 takes a card for 7 while it is in front, and ignores one for 8; without
  // gigId, own equals shown and any card fits. Once taken, the card stays when the screen loses
  // focus. An empty slot clears the memory, so the next card has to be taken anew.
  if (!shown || (isInFront && shown === own)) taken.current = shown;
  return shown === taken.current;
}
