/*
 * Shows a sheet that explains why writing isn't possible yet, with texts and analytics chosen by
 * the step open to the user. For accepting and connecting it offers that step right there; for an
 * invitation already sent there is only a button to close it. The choice is fixed when the sheet
 * mounts, and the step itself is run by the connection handed in.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { Answers } from "./Answers";
import type { Connection, Step } from "./useConnection";

type Props = { step: Step; change: Connection["change"]; onRequestClose: () => void };

const { analyticsScreen, analyticsTrack } = connectionsAnalytics;

/**
 * A null action is what switches the sheet from two answers to the single "got it" button. The
 * satisfies clause makes a forgotten step a type error, yet keeps the exact type of each entry.
 */
const cases = {
  accept: {
    title: strings.message_education_inbound_invite_header,
    text: strings.message_education_inbound_invite_body,
    action: strings.accept,
    onOpen: analyticsScreen.chatEducationModalInboundInvite,
    onDismiss: analyticsTrack.chatEducationModalDismissedInboundInvite,
  },
  withdraw: {
    title: strings.message_education_outbound_invite_header,
    text: strings.message_education_outbound_invite_body,
    action: null,
    onOpen: analyticsScreen.chatEducationModalOutboundInvite,
    onDismiss: analyticsTrack.chatEducationModalDismissedOutboundInvite,
  },
  connect: {
    title: strings.message_education_no_invite_header,
    text: strings.message_education_no_invite_body,
    action: strings.connect_action,
    onOpen: analyticsScreen.chatEducationModalNoInvite,
    onDismiss: analyticsTrack.chatEducationModalDismissedNoInvite,
  },
} satisfies Record<Step, object>;

/** Explains when two members can write to each other. */
export function ChatEducationModal({ step, change, onRequestClose }: Props) {
  // The status changes before this has closed.
  const [{ title, text, action, onOpen, onDismiss }] = useState(cases[step]);
  // Both callbacks come from state that is never set again, so the effect doesn't rerun when the
  // step changes. Opening is reported on mount and dismissal on unmount, whichever way the sheet
  // went.
  useEffect(() => {
    onOpen();
    return () => onDismiss();
  }, [onOpen, onDismiss]);

  // The foot and the answers exclude each other. Agreeing doesn't call onRequestClose: the sheet
  // stays up with a busy button until the parent takes it away.
  return (
    <Sheet
      name={title}
      onRequestClose={onRequestClose}
      foot={
        action ? null : (
          <ActionButtonView fixed title={strings.got_it_action} onPress={onRequestClose} />
        )
      }
    >
      <View style={styles.texts}>
        <Header3 role="heading">{title}</Header3>
        <BodyText1>{text}</BodyText1>
      </View>
      {action ? (
        <Answers
          no={strings.maybe_later}
          onNo={onRequestClose}
          yes={action}
          onYes={() => change.run(step, true)}
          isLoading={change.isBusy}
          color={colors.basil}
        />
      ) : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({ texts: { gap: 12, marginBottom: 20 } });
