/*
 * Lists what the worker can pick for the text typed so far. `proposeSkills` weighs the query
 * against the shared skill types and the skills already held, and answers with known skills and
 * whether the text may be added as a new one. A press hands the choice to the caller; nothing is
 * kept here.
 */
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { proposeSkills, type ShownSkill } from "#/domain/profile/skills";
import { strings } from "#/strings/tableB";
import { SmallRightArrow } from "#/ui/icons/arrows";
import { BodyText1 } from "#/ui/typography/Typography";
import { useSkillTypes } from "./useSkillTypes";

type Props = {
  query: string;
  held: readonly ShownSkill[];
  onKnown: (skill: ShownSkill) => void;
  /**
   * Gets the query just as typed, neither trimmed nor in capitals, unlike the text drawn in the
   * row.
   */
  onNew: (text: string) => void;
};

/** Known skills that begin with what is typed, and the way to add one in the worker's own words. */
export function SkillProposals({ query, held, onKnown, onNew }: Props) {
  const { known, isNew } = proposeSkills(query, useSkillTypes(), held);
  // Drawn bold, with the rest of the name cut off by length behind it: "coo" and the skill "Cook"
  // give a bold "COO" and then "K". This reads well only while the known names begin with the
  // trimmed query, whatever its case.
  const typed = query.trim().toUpperCase();
  // Splits off the first character so that only the others are put in lower case below: "ADD"
  // would be drawn as "Add".
  const [first = "", ...rest] = strings.add(true);
  return (
    <ScrollView keyboardShouldPersistTaps="always">
      {known.map((skill) => (
        <Proposal key={skill.id} name={skill.name} onPress={() => onKnown(skill)}>
          <BodyText1 bold>{typed}</BodyText1>
          {skill.name.toUpperCase().slice(typed.length)}
        </Proposal>
      ))}
      {isNew ? (
        <Proposal onPress={() => onNew(query)}>
          {`${first}${rest.join("").toLowerCase()} "`}
          <BodyText1 bold>{typed}</BodyText1>
          {`" ${strings.as_new_skills}`}
        </Proposal>
      ) : null}
    </ScrollView>
  );
}

/**
 * `name` is the label for screen readers. Known skills give it, since their visible text is split
 * in two; the row for new text leaves it out, and its own texts are read instead.
 */
type ProposalProps = { name?: string; onPress: () => void; children: ReactNode };

const Proposal = ({ name, onPress, children }: ProposalProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
  >
    <BodyText1 dark style={{ flex: 1 }}>
      {children}
    </BodyText1>
    <SmallRightArrow />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});
