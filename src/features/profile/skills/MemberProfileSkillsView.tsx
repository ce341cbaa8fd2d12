/*
 * Draws the skills section of a profile, both for its owner and for those who look at it. The
 * stored records become named skills through `skillsOf` and the shared skill types, and the length
 * of that list decides the rest. An empty list draws nothing for others and an invitation for the
 * owner; a filled one draws tags, folded until the reader expands them. Editing itself is left to
 * the caller through `onEdit`.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { memberProfileAnalytics } from "#/analytics/memberProfileAnalytics";
import { colors } from "#/domain/constants/colors";
import { keyOf, skillsOf } from "#/domain/profile/skills";
import type { UserSkill } from "#/domain/records/user";
import { strings } from "#/strings/tableB";
import { SkillsEmptyState } from "#/ui/artwork/emptyStates";
import { ButtonStout } from "#/ui/buttons/ButtonStout";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { SkillTag } from "#/ui/lists/SkillTag";
import { BodyText1, Caption } from "#/ui/typography/Typography";
import { useSkillTypes } from "./useSkillTypes";

type Props = {
  userSkills?: readonly UserSkill[] | null;
  /** One's own section invites to fill it. */
  isMe: boolean;
  /**
   * Without it the section is read-only: neither the add button nor the edit control is drawn,
   * even for the owner.
   */
  onEdit?: () => void;
};

/**
 * Number of tags drawn while folded. The toggle appears only above this number: 5 skills are all
 * drawn with no toggle, while 7 show five tags and a toggle for the other two.
 */
const SHOWN = 5;

/** What a member can do. */
export function MemberProfileSkillsView({ userSkills, isMe, onEdit }: Props) {
  const skills = skillsOf(userSkills, useSkillTypes());
  const [isExpanded, setIsExpanded] = useState(false);

  // Without `onEdit` this is undefined, which React draws as nothing, so both places below can
  // insert it without a test of their own.
  const add = onEdit && (
    <ButtonStout
      title={strings.add_skill}
      onPress={() => {
        memberProfileAnalytics.memberProfileAddSkillButtonPressed();
        onEdit();
      }}
    />
  );

  function toggle() {
    // The report goes by the state before the change: a press while expanded is a collapse.
    if (isExpanded) memberProfileAnalytics.memberProfileSkillCollapsed();
    else memberProfileAnalytics.memberProfileSkillExpanded();
    setIsExpanded(!isExpanded);
  }

  // This return has to stay below the hooks. React needs the same hooks in every render, and the
  // list can go from empty to filled while the section is mounted.
  if (skills.length === 0 && !isMe) return null;
  return (
    <View>
      <ProfileSectionHeaderNetwork title={strings.skills} />
      {skills.length === 0 ? (
        <View style={styles.empty}>
          <SkillsEmptyState />
          <BodyText1 style={{ textAlign: "center" }}>
            {strings.add_skills_to_build_reputation_and_network}
          </BodyText1>
          <View>{add}</View>
        </View>
      ) : (
        <View style={styles.row}>
          <View style={styles.skills}>
            {add}
            {skills.slice(0, isExpanded ? undefined : SHOWN).map((skill) => (
              <SkillTag key={keyOf(skill)} name={skill.name} />
            ))}
          </View>
          {onEdit ? (
            <EditComponent
              name={`${strings.edit} ${strings.your_skills}`}
              onPress={() => {
                memberProfileAnalytics.memberProfileEditSkillsButtonPressed();
                onEdit();
              }}
            />
          ) : null}
        </View>
      )}
      {skills.length > SHOWN ? (
        <Pressable
          accessibilityRole="button"
          onPress={toggle}
          style={({ pressed }) => [styles.more, pressed && { opacity: 0.2 }]}
        >
          <Caption>{isExpanded ? strings.close : strings.show_all_skills}</Caption>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: "center", gap: 16, padding: 20 },
  row: { flexDirection: "row", gap: 10, padding: 20 },
  skills: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  more: {
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
});
