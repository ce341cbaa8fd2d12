/*
 * Sets the plain and the styled typography modules in the same samples, so the two can be compared
 * line by line, then draws a swatch for each entry of the colour table. A colour added to that
 * table appears without an edit here.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Divider } from "#/ui/typography/Divider";
import * as Styled from "#/ui/typography/StyledTypography";
import * as Plain from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * Long enough to wrap on a phone, which makes the line height visible, and mixes capitals, digits
 * and punctuation.
 */
const line =
  "The quick brown fox serves 12 tables, jumps over the lazy dog and is home by 10:30 PM";

export const TypographyPage = () => (
  <Samples>
    <TextSet name="Typography" of={Plain} />
    <TextSet name="StyledTypography" of={Styled} />
    <Sample name="Colors">
      <View style={styles.colors}>
        {Object.entries(colors).map(([name, backgroundColor]) => (
          <View key={name} style={[styles.color, { backgroundColor }]}>
            <Plain.SmallText>{name}</Plain.SmallText>
          </View>
        ))}
      </View>
    </Sample>
  </Samples>
);

/**
 * The module arrives as a prop and is renamed to Text, because a JSX tag needs a capitalised name.
 * Both modules must export the components used below, with the bold, light and dark props.
 */
const TextSet = ({ name, of: Text }: { name: string; of: typeof Plain | typeof Styled }) => (
  <Sample name={name}>
    <Text.Header1>Header1 {line}</Text.Header1>
    <Text.Header2>Header2 {line}</Text.Header2>
    <Text.Header3>Header3 {line}</Text.Header3>
    <Text.Header3 bold>Header3 bold</Text.Header3>
    <Text.Header3 light>Header3 light</Text.Header3>
    <Divider />
    <Text.BodyText1>BodyText1 {line}</Text.BodyText1>
    <Text.BodyText1 bold>BodyText1 bold</Text.BodyText1>
    <Text.BodyText1 dark>BodyText1 dark</Text.BodyText1>
    <Text.BodyText2>BodyText2 {line}</Text.BodyText2>
    <Text.Caption>{`Caption ${line}`}</Text.Caption>
    <Text.SmallText>SmallText {line}</Text.SmallText>
  </Sample>
);

const styles = StyleSheet.create({
  colors: { flexDirection: "row", flexWrap: "wrap" },
  color: { width: 84, height: 40, padding: 4 },
});
