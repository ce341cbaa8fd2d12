/*
 * Shows the start of a list of people and lets it grow in two steps: first a few rows, then some
 * more in place, and after that a separate screen with the whole list. One piece of state,
 * isExpanded, decides both how many rows are drawn and which footer follows them. The rows and
 * their actions come from the parent, which also says through retry that loading has failed.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { ConnectionType } from "#/domain/constants/connections";
import { navigate } from "#/navigation/navigation";
import { strings } from "#/strings/tableB";
import { Divider } from "#/ui/typography/Divider";
import { Caption } from "#/ui/typography/Typography";
import { type NetworkPeople, PersonRow } from "./PersonRow";

/**
 * Rows before the section is expanded. The footer subtracts this from what the next step will
 * show, so it must stay below AT_MOST.
 */
const AT_FIRST = 2;
/**
 * Rows after the section is expanded. Further ones are left to the ConnectionInboxList screen.
 */
const AT_MOST = 6;

export const listTitles: Record<ConnectionType, string> = {
  CONNECTION_INVITATION: strings.invitations,
  CONNECTION_SUGGESTION: strings.suggested_connections,
};

/**
 * Used when exactly one more person would appear; the plural is the title of the list.
 */
const singular: Record<ConnectionType, string> = {
  CONNECTION_INVITATION: strings.invitation,
  CONNECTION_SUGGESTION: strings.suggested_connection,
};

type Props = {
  connectionType: ConnectionType;
  people: NetworkPeople;
  /** Of all, also of those that aren't here yet. */
  connectionCount: number;
  header?: ReactNode;
  /** The list could not be loaded. */
  retry?: () => void;
};

/** The first people of a list, and the way to the rest. */
export function NetworkInboxSection({
  connectionType,
  people,
  connectionCount,
  header,
  retry,
}: Props) {
  // Nothing sets this back, so the section stays expanded as long as it is mounted, also through a
  // reload.
  const [isExpanded, setIsExpanded] = useState(false);
  const { rows } = people;
  const title = listTitles[connectionType];

  function renderFooter() {
    // A failure shows here only if the section has no rows. With rows, they stay and the usual
    // footers apply.
    if (rows.length === 0 && retry) return <Footer title={strings.try_again} onPress={retry} />;
    if (!isExpanded && rows.length > AT_FIRST) {
      // Counts what the press will add and not what the list holds. With 3 rows it is min(6, 3) -
      // 2 = 1, which takes the singular; with 9 rows it is min(6, 9) - 2 = 4.
      const count = Math.min(AT_MOST, rows.length) - AT_FIRST;
      return (
        <Footer
          title={`${strings.show_n_more(count)} ${count === 1 ? singular[connectionType] : title}`}
          onPress={() => setIsExpanded(true)}
        />
      );
    }
    // Reached with more than 6 rows only once the section is expanded, since the step before
    // returns otherwise. The number shown is the full count, which can be higher than the rows
    // that are here.
    if (rows.length > AT_MOST) {
      return (
        <Footer
          title={`${strings.show_all_n(connectionCount)} ${title}`}
          onPress={() => navigate("ConnectionInboxList", { connectionType })}
        />
      );
    }
    // Everything is in view: 2 rows or fewer, or up to 6 after expanding.
    return null;
  }

  return (
    <View>
      <View role="heading" style={styles.band}>
        <Caption color={colors.steel}>{title}</Caption>
      </View>
      {header}
      {rows.length === 0 && !retry ? (
        <View style={[styles.band, styles.white]}>
          <Caption color={colors.steel}>{strings.no_people(title)}</Caption>
        </View>
      ) : null}
      {rows.slice(0, isExpanded ? AT_MOST : AT_FIRST).map((row) => (
        <View key={row.id} style={styles.white}>
          <PersonRow row={row} type={connectionType} actions={people} />
          <Divider />
        </View>
      ))}
      {renderFooter()}
    </View>
  );
}

/**
 * One look for all three footers, which differ in text and handler. The lowered opacity is the
 * answer to a press.
 */
const Footer = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.band, styles.white, pressed && { opacity: 0.2 }]}
  >
    <Caption style={{ textAlign: "center" }}>{title}</Caption>
  </Pressable>
);

const styles = StyleSheet.create({
  band: {
    minHeight: 45,
    justifyContent: "center",
    paddingHorizontal: 15,
    backgroundColor: colors.porcelain,
  },
  white: { backgroundColor: colors.white },
});
