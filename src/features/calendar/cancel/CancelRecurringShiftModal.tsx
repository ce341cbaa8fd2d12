/*
 * Asks how much of a standing series should be canceled and hands the answer to the caller as a
 * number. The choice lives in this card until the button submits it; closing the card submits
 * nothing. The numbers carry meaning beyond this card, since cancelShift translates them into the
 * scope of the request and the fee texts depend on them.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { Card } from "../shift/Card";

/** How much of a standing series goes: this shift, the rest, or the rest that nobody has accepted. */
export type CancelChoice = 0 | 1 | 2;

/**
 * The order counts: a day without a shift is offered what slice(2) leaves, which is the last
 * entry, so a new choice mustn't be put in front of it carelessly.
 */
const choices: { value: CancelChoice; label: string }[] = [
  { value: 0, label: "This shift" },
  { value: 1, label: "This and all future shifts" },
  { value: 2, label: "This and all future unaccepted shifts" },
];

/**
 * Has no full stop, because describeFee adds one when it uses this text for an unknown price.
 */
export const FEE_NOTE =
  "Cancelling a shift already accepted by a pro may result in a cancellation fee";

type Props = {
  gig: AnyShift;
  onSubmit: (choice: CancelChoice) => void;
  onRequestClose: () => void;
};

const title = "CANCEL STANDING SHIFT";

export function CancelRecurringShiftModal({ gig, onSubmit, onRequestClose }: Props) {
  // Days without a shift can only go together.
  const offered = isFake(gig) ? choices.slice(2) : choices;
  // Starts on the first choice offered: 0 for a real shift, 2 for a day without one. It is read at
  // mount, so another gig needs a newly mounted card.
  const [chosen, setChosen] = useState<CancelChoice>(offered[0]?.value ?? 0);
  return (
    <Card name={title} onRequestClose={onRequestClose}>
      <Header2 role="heading" style={{ textAlign: "center" }}>
        {title}
      </Header2>
      <View role="radiogroup">
        {offered.map(({ value, label }, index) => (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === chosen}
            onPress={() => setChosen(value)}
            style={[styles.row, index < offered.length - 1 && styles.line]}
          >
            <RadioCircle
              size={21}
              border={2}
              outerColor={colors.separator}
              isOn={value === chosen}
            />
            <BodyText1 dark style={{ flex: 1 }}>
              {label}
            </BodyText1>
          </Pressable>
        ))}
      </View>
      <KelvoButton type="tertiary" onPress={() => onSubmit(chosen)}>
        CANCEL SHIFT
      </KelvoButton>
      <BodyText2 style={{ textAlign: "center" }}>{FEE_NOTE}</BodyText2>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 14 },
  line: { borderBottomWidth: 1, borderBottomColor: colors.separator },
});
