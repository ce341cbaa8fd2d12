/*
 * Turns a reason code and an optional business into a line of plain text with a bold ending, and
 * adds a gift icon for a referrer.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { GiftIcon } from "#/ui/icons/referrals";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = { reason?: string | null; commonBusiness?: string | null };

/** Why somebody is suggested. */
export function HeaderTag({ reason, commonBusiness }: Props) {
  const isReferrer = reason === "REFERRING_USER";
  const [text, name] = getTexts(isReferrer, reason, commonBusiness);
  return (
    <View style={styles.row}>
      {isReferrer ? <GiftIcon /> : null}
      <BodyText2 style={{ flexShrink: 1 }}>
        {text} <BodyText2 bold>{name}</BodyText2>
      </BodyText2>
    </View>
  );
}

/**
 * Gives the plain part and the bold part. The first match wins, so "CONTACT" together with a
 * business names the business. For other reasons both are empty, and the row still takes up its
 * margin.
 */
function getTexts(isReferrer: boolean, reason: Props["reason"], business: Props["commonBusiness"]) {
  if (isReferrer) return [strings.invited_you_to_kelvo, ""];
  if (business) return [strings.also_worked_at, business];
  return reason === "CONTACT" ? [strings.from_your, strings.phone_contacts] : ["", ""];
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6, margin: 12 },
});
