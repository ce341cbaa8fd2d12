/*
 * Draws a member's work history as one block for each workplace, with its roles below.
 * processWorkHistory does the grouping, with the help of the external roles from the hook, and the
 * components here format and draw the result. Passing onEdit brings in the edit controls and the
 * prompt for a start date; without it the same list is read-only. Wherever editing starts, the
 * handler gets the whole group and not a single role.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EXTERNAL_ROLE_IDS } from "#/domain/constants/profile";
import {
  isPresent,
  processWorkHistory,
  UNKNOWN,
  type WorkHistoryGroup,
} from "#/domain/profile/workHistory";
import type { ExperienceRole } from "#/domain/records/signUp";
import type { WorkHistoryItem } from "#/domain/records/user";
import { getWorkExperienceDurationString } from "#/domain/time/workExperience";
import { strings as tableA } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { ButtonShort } from "#/ui/buttons/ButtonShort";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { accentBar } from "../shifts/accent";
import { useExternalRoles } from "./useExternalRoles";

type Props = {
  workHistory: readonly WorkHistoryItem[];
  /** One's own can be changed. */
  onEdit?: (group: WorkHistoryGroup) => void;
  onAdd?: () => void;
  /** Below each workplace, such as its references. */
  renderFoot?: (group: WorkHistoryGroup) => ReactNode;
};

/** Where a member has worked, and what they did there. */
export function WorkExperienceViewNetwork({ workHistory, onEdit, onAdd, renderFoot }: Props) {
  const externalRoles = useExternalRoles();
  // `onEdit && ...` leaves a missing handler undefined. Workplace and Role decide by its presence,
  // so an arrow function made in any case would show the edit controls in a read-only list.
  return (
    <View>
      <ProfileSectionHeaderNetwork title={strings.work_experience} />
      {onAdd ? (
        <View style={styles.add}>
          <ButtonShort title={strings.add_new_experience} onPress={onAdd} />
        </View>
      ) : null}
      {processWorkHistory(workHistory, externalRoles).map((group, index) => (
        <View key={group.id} style={[styles.group, index > 0 && styles.next]}>
          <Workplace group={group} onEdit={onEdit && (() => onEdit(group))} />
          {renderFoot?.(group)}
        </View>
      ))}
    </View>
  );
}

function Workplace({ group, onEdit }: { group: WorkHistoryGroup; onEdit?: () => void }) {
  const { name, state, roles } = group;
  // UNKNOWN is a marker and not a name to show. Without a city the state is dropped too: "Austin"
  // with "TX" gives "Austin, TX", "Austin" alone stays as it is, and an unknown city with "TX"
  // gives an empty line.
  const city = group.city === UNKNOWN ? "" : group.city;
  // One role without a start is enough to hide the edit control in the head. The button inside
  // that role then takes its place and calls the same handler.
  const isIncomplete = roles.some(({ from }) => !from);
  return (
    <>
      <View style={styles.head}>
        <View style={{ flex: 1 }}>
          <Header2>{name}</Header2>
          <BodyText2>{[city, city && state].filter(Boolean).join(", ")}</BodyText2>
        </View>
        {onEdit && !isIncomplete ? (
          <EditComponent name={`${strings.edit} ${name}`} onPress={onEdit} />
        ) : null}
      </View>
      {roles.map((role) => (
        <Role key={role.workHistoryId} role={role} onEdit={onEdit} />
      ))}
    </>
  );
}

/**
 * `||` catches null and the empty string alike, so an "other" role whose title hasn't been written
 * yet also reads "Team Member".
 */
const titleOf = ({ role, roleId, customPosition }: ExperienceRole) =>
  (roleId === EXTERNAL_ROLE_IDS.OTHER ? customPosition : role) || "Team Member";

function Role({ role, onEdit }: { role: ExperienceRole; onEdit?: () => void }) {
  const { from, to, description } = role;
  // Without a start the end is ignored and the text just says they work here. Otherwise the word
  // for present may stand in for the end month, yet the duration is still measured up to `to` if
  // there is one. With no `to` the duration is empty, and the filter drops it along with its
  // bullet.
  function period() {
    if (!from) return strings.currently_works_here;
    const duration = to ? getWorkExperienceDurationString(from, to) : "";
    const end = isPresent(role) ? strings.present : to;
    return [`${from} - ${end}`, duration].filter(Boolean).join("  •  ");
  }
  // The prompt needs both an editor and a missing start. If the role has a title it asks for the
  // start date only, otherwise for title and date.
  return (
    <View style={[accentBar("primary"), styles.role]}>
      <BodyText1 dark>{titleOf(role)}</BodyText1>
      <BodyText2>{period()}</BodyText2>
      {description ? <BodyText2 style={styles.description}>{description}</BodyText2> : null}
      {onEdit && !from ? (
        <>
          <KelvoRoundRectButton
            text={role.role ? tableA.add_start_date : tableA.add_title_and_start_date}
            onPress={onEdit}
            style={styles.start}
          />
          <KelvoModalDash />
          <BodyText2>{tableA.set_up_your_profile}</BodyText2>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  add: { padding: 20, backgroundColor: colors.white },
  group: { gap: 12, padding: 20, backgroundColor: colors.white },
  next: { borderTopWidth: 1, borderTopColor: colors.separator },
  head: { flexDirection: "row" },
  role: { gap: 4 },
  start: { marginHorizontal: 0, marginVertical: 8 },
  description: { paddingLeft: 10 },
});
