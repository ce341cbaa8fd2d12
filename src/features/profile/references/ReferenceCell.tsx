/*
 * Renders one endorsement: the quoted comment, then the writer's name and title. Length decides at
 * the first render whether the comment starts folded; a press unfolds it, and nothing folds it
 * again while the cell is mounted.
 */
import { useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Endorsement } from "#/domain/records/user";
import { strings } from "#/strings/tableA";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { wrapped } from "#/ui/typography/wrapped";

const SHORT = 160;

/** What somebody has written about the worker. A long text opens on a press. */
export function ReferenceCell({ endorsement }: { endorsement: Endorsement }) {
  const { comment, fromFirstName, fromLastName, fromName, fromTitle } = endorsement;
  const text = comment ?? "";
  // Spreading counts code points, so a simple emoji is 1 where length would say 2. A text of 160
  // starts whole; one of 161 is held to four lines, without its closing quote.
  const [isWhole, setIsWhole] = useState([...text].length <= SHORT);
  // Needs both parts: with only a first name, fromName is shown instead.
  const name = fromFirstName && fromLastName ? `${fromFirstName} ${fromLastName}` : fromName;
  return (
    <View style={styles.cell}>
      <BodyText1 dark numberOfLines={isWhole ? undefined : 4} style={styles.comment}>
        {`"${text}${isWhole ? '"' : ""}`}
      </BodyText1>
      {isWhole ? null : (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={() => setIsWhole(true)}>
          <Text style={styles.more}>{`... ${strings.see_more}`}</Text>
        </Pressable>
      )}
      <View>
        <BodyText1 dark>{name}</BodyText1>
        <BodyText2 style={styles.title}>{fromTitle}</BodyText2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    gap: 15,
    marginTop: 10,
    paddingTop: 15,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  comment: { lineHeight: wrapped(24) },
  more: { fontFamily: "ProximaNova-Bold", fontSize: 12, color: colors.chalkboard, opacity: 0.8 },
  title: { letterSpacing: 0.47 },
});
