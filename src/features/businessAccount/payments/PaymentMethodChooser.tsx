/*
 * Draws the kinds of payment as equal boxes in a row that act as a radio group. It keeps no choice
 * of its own: a tap reports the kind, and the parent passes it back as the chosen one.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CardIcon, DirectDepositIcon } from "#/ui/icons/payments";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * A further kind needs an entry in the options and its own branch in the new payment method scene,
 * which shows the bank panel for whatever isn't a card.
 */
export type ChargeMethodKind = "card" | "ach";

/**
 * The const assertion keeps each kind a literal; as a plain string it couldn't be passed to
 * onChoose.
 */
const options = [
  { kind: "card", name: "Credit Card", Icon: CardIcon },
  { kind: "ach", name: "ACH Bank Transfer", Icon: DirectDepositIcon },
] as const;

type Props = { chosen: ChargeMethodKind; onChoose: (kind: ChargeMethodKind) => void };

/** What a business wants to pay with. */
export const PaymentMethodChooser = ({ chosen, onChoose }: Props) => (
  <View role="radiogroup" style={styles.row}>
    {options.map(({ kind, name, Icon }) => {
      const isChosen = kind === chosen;
      return (
        <Pressable
          key={kind}
          role="radio"
          aria-checked={isChosen}
          accessibilityLabel={name}
          onPress={() => onChoose(kind)}
          style={[styles.box, isChosen && styles.chosen]}
        >
          <View style={[styles.icon, { opacity: isChosen ? 1 : 0.6 }]}>
            <Icon />
          </View>
          <BodyText2 dark bold={isChosen} style={{ textAlign: "center" }}>
            {name}
          </BodyText2>
        </Pressable>
      );
    })}
  </View>
);

/**
 * Border and padding add up to 10 in both states, 1 + 9 and 2 + 8, so a change to one pair needs
 * the same sum in the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, padding: 20 },
  box: {
    flex: 1,
    alignItems: "center",
    gap: 10,
    minHeight: 100,
    padding: 9,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.silver,
  },
  icon: { height: 28, justifyContent: "center", marginTop: 10 },
  // The wider border takes nothing from the text.
  chosen: { padding: 8, borderWidth: 2, borderColor: colors.basil },
});
