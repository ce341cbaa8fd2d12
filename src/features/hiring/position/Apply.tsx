/*
 * Leads from one button to whichever way of applying the position offers. `apply` chooses the view
 * and `open` holds it, so no two of them are up together. A slot picked in the chooser goes to
 * `book`: success opens the confirmation, a refusal drops the slot and has the list read again,
 * and another failure keeps it for the next try. The slots belong to the caller, and the chosen
 * one is matched against them on each render.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { getFullName } from "#/domain/getFullName";
import type { InterviewContact, InterviewSlot, Position } from "#/domain/records/hiring";
import { useScreen } from "#/navigation/useScreen";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { isRefusal, isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { whyFailed } from "#/state/whyUnsent";
import { bookInterview } from "#/state/worker/interviews";
import { strings } from "#/strings/tableA";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Section } from "#/ui/lists/Section";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { BodyText1 } from "#/ui/typography/Typography";
import { FullScreenDialogLayout } from "#/ui/web/FullScreenDialogLayout";
import { InterviewChooseWidget } from "./InterviewChooseWidget";
import type { positionAnalytics } from "./positionAnalytics";

type Props = {
  position: Position;
  contact?: InterviewContact | null;
  /** Those ahead, the earliest first. */
  slots: InterviewSlot[];
  analytics: ReturnType<typeof positionAnalytics>;
  onChat: () => void;
  /** Somebody was faster: the slots must be read again. */
  onRefused: () => void;
};

/**
 * The views that can lie over the button. The state is null when none is up.
 */
type Open = "posting" | "chooser" | "unavailable" | "confirmed";

/** The employer's own posting, a time for an interview, or else a message to the contact. */
export function Apply({ position, contact, slots, analytics, onChat, onRefused }: Props) {
  const dispatch = useAppDispatch();
  const { goBack } = useScreen("PositionDetails");
  const firstName = useWorkerState((state) => ownUser(state)?.firstName);
  const [open, setOpen] = useState<Open | null>(null);
  // Outlives the chooser, since `book` reads it after the chooser has closed and the confirmation
  // shows it after that.
  const [slot, setSlot] = useState<InterviewSlot | null>(null);
  const [triedId, setTriedId] = useState<number>();
  const { externalPostingUrl, location } = position;
  // Two lines, shared by the confirmation and by the notice that stands in for it when the answer
  // comes after the screen has closed.
  const headline = [
    `${strings.interview_confirmed_header_1} ${(firstName ?? "").toUpperCase()}!`,
    strings.interview_confirmed_header_2,
  ].join("\n");

  const book = useAct(
    async () => {
      if (!slot) return null;
      // Noted before the call, so that a try whose answer got lost is still on record for
      // `isInDoubt`.
      setTriedId(slot.id);
      const result = await dispatch(bookInterview(position.id, slot));
      // Reported for success and failure alike, with the outcome as a flag.
      analytics.accepted(slot.id, isSuccess(result));
      return result;
    },
    {
      news: (_, isOpen) =>
        isOpen
          ? null
          : {
              title: headline,
              subTitle: `${strings.interview_confirmed_1} ${strings.interviews_lowercased} ${strings.interview_confirmed_2}`,
              negativeText: strings.got_it,
            },
      goOn({ response }) {
        // It may have been moved since it was chosen.
        setSlot(response);
        setOpen("confirmed");
      },
    },
    (_, failure) => {
      notifyFailure(whyFailed(failure));
      // Otherwise it may be booked, and the next try looks.
      if (!isRefusal(failure)) return;
      // A refusal settles the matter. Without a slot nothing is in doubt any more, so the next
      // press goes by the slots as they are then instead of sending this one again.
      setSlot(null);
      onRefused();
    },
  );
  /** Nobody offers it any more, maybe since it is booked. */
  const isInDoubt = slot !== null && slot.id === triedId && !slots.some(({ id }) => id === triedId);

  // The order of the cases matters. The employer's own posting wins over the slots. A slot in
  // doubt is sent again before others are offered, since the worker may already hold it and would
  // otherwise pick a second one. The message to the contact is left for when there is neither.
  function apply() {
    analytics.apply();
    if (externalPostingUrl) {
      analytics.posting(strings.i_want_to_interview, externalPostingUrl);
      setOpen("posting");
    } else if (isInDoubt) {
      void book.run();
    } else if (slots.length > 0) {
      analytics.chooser();
      setOpen("chooser");
    } else {
      analytics.unavailable();
      setOpen("unavailable");
    }
  }

  // The chooser and the unavailable modal both lead here, so whichever is up closes before the
  // caller takes over.
  function chat() {
    setOpen(null);
    onChat();
  }

  // A contact alone is enough, as there is then somebody to write to. The slot in doubt counts as
  // well: it may have been the last one, and the button must stay for the next try.
  const canApply = externalPostingUrl || slots.length > 0 || contact || isInDoubt;
  // A view that is already up stays, even if the slots run out beneath it.
  if (!canApply && open === null) return null;
  const close = () => setOpen(null);
  return (
    <>
      <ActionButtonView
        title={strings.i_want_to_interview}
        isLoading={book.isBusy}
        onPress={apply}
      />
      {open === "posting" && externalPostingUrl ? (
        <FullScreenDialogLayout
          title={strings.i_want_to_interview}
          url={externalPostingUrl}
          onPressCustomBack={close}
        />
      ) : null}
      {open === "chooser" ? (
        <InterviewChooseWidget
          position={position}
          slots={slots}
          // It may have passed, or be taken by now.
          selected={slots.find(({ id }) => id === slot?.id) ?? null}
          onSelect={(picked) => {
            // `picked` can be null, which clears the choice. Only a real pick is reported.
            setSlot(picked);
            if (picked) analytics.selected(picked.id);
          }}
          onAccept={() => {
            // Closes the chooser before booking, so that the button underneath, which shows the
            // booking as busy, is in view. Success then sets `open` anew.
            close();
            book.run();
          }}
          onChat={contact ? chat : undefined}
          onRequestClose={close}
        />
      ) : null}
      <KelvoModal
        blurs
        visible={open === "unavailable"}
        headerTitle={strings.interview_unavailable_header}
        actionButtonTitle={strings.got_it}
        onSubmit={chat}
        onRequestClose={close}
      >
        <Section>
          <BodyText1 dark>
            {`${strings.interview_unavailable_body_1}, `}
            <BodyText1 bold>{getFullName(contact)}</BodyText1>
            {`, ${strings.interview_unavailable_body_2}`}
          </BodyText1>
        </Section>
      </KelvoModal>
      <KelvoModal
        blurs
        visible={open === "confirmed"}
        headerTitle={headline}
        headerTheme="primary"
        hidesCloseButton
        actionButtonTitle={strings.got_it}
        onSubmit={goBack}
        onRequestClose={goBack}
      >
        <Section style={styles.confirmed}>
          {slot ? (
            <KelvoModalGigInfo
              gig={slot}
              location={{ name: location?.name }}
              roleName={position.name}
              theme="primary"
            />
          ) : null}
          <BodyText1 dark>
            {`${strings.interview_confirmed_1} `}
            <BodyText1 bold>{strings.interviews_lowercased}</BodyText1>
            {` ${strings.interview_confirmed_2}`}
          </BodyText1>
        </Section>
      </KelvoModal>
    </>
  );
}

const styles = StyleSheet.create({ confirmed: { gap: 16 } });
