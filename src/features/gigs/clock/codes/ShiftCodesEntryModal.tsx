/*
 * Shows the contact's photo and name above a code field, for the start or the end of a gig. The
 * kind selects the texts and the validating action from one table, and goes along with each
 * analytics event. The modal doesn't choose the next step itself: it leaves through `onPass`,
 * `onCantFindContact` or `onRequestClose`.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import type { Shift } from "#/domain/records/shift";
import { getContactName } from "#/domain/shifts/contact";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { BodyText1 } from "#/ui/typography/Typography";
import { WideButton } from "../WideButton";
import { CodeEntry } from "./CodeEntry";
import { CodeModal } from "./CodeModal";
import type { CodeKind } from "./codeKind";

type Props = {
  gig: Shift;
  kind: CodeKind;
  onPass: () => void;
  onCantFindContact: () => void;
  onRequestClose: () => void;
};

/**
 * Needs an entry for each `CodeKind`, since it is looked up by kind without a fallback. Both
 * actions are called through the same name, so they must take the gig's id first and then the code
 * with its time.
 */
const codes = {
  start: {
    purpose: strings.to_checkin,
    placeholder: strings.enter_start_code,
    validate: WorkerActions.validateStartCode,
  },
  end: {
    purpose: strings.to_checkout,
    placeholder: strings.gig_end_code,
    validate: WorkerActions.validateEndCode,
  },
};

/** Asks for the code that the on-site contact knows. */
export function ShiftCodesEntryModal({
  gig,
  kind,
  onPass,
  onCantFindContact,
  onRequestClose,
}: Props) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening.
  useEffect(() => gigAnalytics.onProPresentedHandshakesEntryModal(kind), []);

  const { purpose, placeholder, validate } = codes[kind];
  // Only the title for the end carries the contact's first name. With `||` an empty name falls
  // back to the general words as well, which `??` would let through.
  const title =
    kind === "start"
      ? strings.your_onsite_contact_want_to_greet_you
      : `${gig.onsiteContactFirstName || strings.your_onsite_contact} ${strings.your_onsite_contact_want_to_check_out_with_you}`;

  // Reports first and then hands over; in `ShiftCodes` the callback replaces this modal with the
  // help step.
  function cantFindContact() {
    gigAnalytics.onProCantFindOnsiteContactButtonPress(kind);
    onCantFindContact();
  }

  return (
    <CodeModal title={title} onRequestClose={onRequestClose}>
      <View style={styles.contact}>
        <AsyncImage source={{ uri: gig.onsiteContactPhotoUrl }} size={75} />
        <BodyText1 style={{ flex: 1 }}>
          {`${strings.ask_for} `}
          <BodyText1 bold>{getContactName(gig)}</BodyText1>
          {` ${purpose}.`}
        </BodyText1>
      </View>
      <CodeEntry
        placeholder={placeholder}
        validate={(entered) => validate(gig.id, entered)}
        onCorrect={() => gigAnalytics.onProCorrectCodeEntered(kind)}
        onIncorrect={() => gigAnalytics.onProIncorrectCodeEntered(kind)}
        onPass={onPass}
      />
      <WideButton type="borderedDarkText" onPress={cantFindContact}>
        {strings.i_cant_find_my_onsite_contact}
      </WideButton>
    </CodeModal>
  );
}

const styles = StyleSheet.create({
  contact: { flexDirection: "row", alignItems: "center", gap: 14 },
});
