/*
 * Lays out breaks, overtime, pay and insurance for a W-2 gig as captioned sections inside the
 * Explainer sheet. The texts are fixed except for those on breaks, which the caller passes in and
 * which appear in the order given.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { BodyText2, Caption, Header2 } from "#/ui/typography/Typography";
import { Explainer, type ExplainerProps } from "./Explainer";

/**
 * Each of the texts is also the React key of its bullet, so no two may be equal. An empty list
 * leaves the caption on breaks with nothing beneath it.
 */
type Props = ExplainerProps & {
  /** One for each kind of break. */
  bulletTexts: readonly string[];
};

/** What differs for the Pro on a gig as an employee. */
export const W2InformationModal = ({ bulletTexts, ...sheet }: Props) => (
  <Explainer name={strings.more_on_your_w2} {...sheet}>
    <Header2 role="heading">{strings.more_on_your_w2}</Header2>
    <Caption style={styles.caption}>{strings.you_are_entitled_to_breaks}</Caption>
    {bulletTexts.map((text) => (
      <View key={text} style={styles.bullet}>
        <BodyText2 dark>{text}</BodyText2>
      </View>
    ))}
    <Caption style={styles.caption}>{strings.overtime_hours}</Caption>
    <BodyText2>{strings.if_you_work_overtime}</BodyText2>
    <Caption style={styles.caption}>{strings.wages_and_earnings}</Caption>
    <BodyText2>
      {`${strings.you_will_be_paid_by_quorvant_1}\n\n${strings.quorvant_phone_number}\n${strings.quorvant_email}`}
    </BodyText2>
    <Caption style={styles.caption}>{strings.insurance}</Caption>
    <BodyText2>{strings.unlike_regular_1099}</BodyText2>
  </Explainer>
);

/**
 * A bullet is marked by a border on its left instead of a dot, so the mark runs along all lines of
 * a text that wraps.
 */
const styles = StyleSheet.create({
  caption: { marginTop: 20, marginBottom: 6 },
  bullet: {
    marginBottom: 8,
    paddingLeft: 10,
    borderLeftWidth: 3,
    borderLeftColor: colors.basil,
  },
});
