/*
 * Shows the worker's own details as sections of bulleted lines, with buttons that lead to the
 * screens for editing them. The user comes from the store and is asked for again on opening, so a
 * fresh answer replaces the stored one in place. `PersonalInfo` is there for each known user,
 * `GigSettings` just for approved ones. Both build plain texts and leave it to `Line` to drop
 * those that turn out empty.
 */
import { type PropsWithChildren, useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { formatNational } from "#/domain/phone/phone";
import type { User } from "#/domain/records/user";
import { storedBirthday } from "#/domain/signUp/birthday";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { EditCommonAvatar } from "#/shared/people/EditCommonAvatar";
import { useProfilePhoto } from "#/shared/people/useProfilePhoto";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { PhoneVerificationCTA } from "#/shared/session/PhoneVerificationCTA";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { useLoad } from "#/ui/hooks/useLoad";
import { Tag } from "#/ui/lists/Tag";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, Caption, Header1 } from "#/ui/typography/Typography";

/** Who the worker is, and what they want to work, with the ways to change it. */
export function EditAccountInfoScene() {
  const { goBack } = useScreen("EditAccountInfo");
  const dispatch = useAppDispatch();
  // May be missing. The navigation bar and `PhoneVerificationCTA` show even then, while everything
  // between them waits for a user.
  const user = useWorkerState(ownUser);
  const isApproved = useWorkerState(({ me }) => me.approved);
  // Called before the check for a user, because hooks have to run in the same order in every
  // render. Hence the optional `photoUrl`.
  const photo = useProfilePhoto(user?.photoUrl);
  // What is stored shows meanwhile.
  useLoad(() => dispatch(WorkerActions.getMe()));
  useEffect(() => workAnalytics.editAccountInfoSceneDidLoad(), []);

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.edit_account_info} showBack onPressLeft={goBack} />
      {user ? (
        <ScrollView>
          <View style={styles.person}>
            <EditCommonAvatar photo={photo} />
            <Header1 numberOfLines={oneLine()} style={styles.name}>
              {getFullName(user)}
            </Header1>
          </View>
          <PersonalInfo user={user} />
          {isApproved ? <GigSettings user={user} /> : null}
        </ScrollView>
      ) : null}
      <PhoneVerificationCTA />
    </View>
  );
}

/**
 * The tag for a verified or unverified phone is a child of the phone's line, so without a phone
 * number it disappears along with the line.
 */
function PersonalInfo({ user: { email, phone, phoneVerified, worker } }: { user: User }) {
  // A user without `worker` or without an address gets an empty object here. All five parts are
  // then undefined and the address line is left out.
  const { line1, line2, city, state, zip } = worker?.address ?? {};
  // Joined by a space, so that both lines count as one part of the address below. "1 Main St",
  // "Apt 2", the city "Austin", no state and the zip "78701" become "1 Main St Apt 2, Austin,
  // 78701", without a gap for the state.
  const street = [line1, line2].filter(Boolean).join(" ");
  // Tested again before `born_on` is put in front, since the label alone would be a text and would
  // get a line of its own.
  const birthday = storedBirthday(worker?.ivDOB);
  return (
    <Section title={strings.personal_info} onEdit={() => navigate("EditProfileAccount")}>
      <Line text={email} />
      <Line text={phone && formatNational(phone)}>
        {phoneVerified ? (
          <Tag basil copy={stringsB.verified} />
        ) : (
          <Tag mango copy={stringsB.unverified} />
        )}
      </Line>
      <Line text={[street, city, state, zip].filter(Boolean).join(", ")} />
      <Line text={birthday && strings.born_on + birthday} />
    </Section>
  );
}

/**
 * Roles and regions are stored on the user as ids, and their names are looked up here.
 */
function GigSettings({ user: { userRoles, workerWorkRegions } }: { user: User }) {
  const nameOf = useRoleNames();
  const regions = useWorkerState(({ entities }) => entities.regions);
  // Keeps one entry for each role, even if names repeat. The edit button depends on this count,
  // while the line below shows each name once: two roles both called "Server" read as "Server".
  const roleNames = (userRoles ?? []).map(({ role }) => nameOf(role));
  // A region that is not in the store yet gives undefined and is filtered out of the line. It
  // appears once `regions` holds it, since the selector makes this render again.
  const regionNames = (workerWorkRegions ?? []).map(
    ({ regionId }) => regions[regionId]?.description,
  );
  return (
    <Section
      title={strings.gig_settings}
      onEdit={roleNames.length > 0 ? () => navigate("EditPreferences") : undefined}
    >
      <Line text={[...new Set(roleNames)].filter(Boolean).join(", ")} />
      <Line text={regionNames.filter(Boolean).join(", ")} />
    </Section>
  );
}

/**
 * Without `onEdit` the section has a title and no button.
 */
type SectionProps = PropsWithChildren<{ title: string; onEdit?: () => void }>;

/**
 * The section's title is part of the button's name, so that the edit buttons on this screen can be
 * told apart by name.
 */
const Section = ({ title, onEdit, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.title}>
      <Caption role="heading" color={colors.chalkboard}>
        {title}
      </Caption>
      {onEdit ? <EditComponent name={`${stringsB.edit}: ${title}`} onPress={onEdit} /> : null}
    </View>
    {children}
  </View>
);

/** What is not known has no line. */
const Line = ({ text, children }: PropsWithChildren<{ text?: string | null }>) =>
  text ? (
    <View style={styles.line}>
      <BodyText1>•</BodyText1>
      <BodyText1 style={{ flexShrink: 1 }}>{text}</BodyText1>
      {children}
    </View>
  ) : null;

/**
 * In `line`, `flex-start` keeps the bullet beside the first row of a text that wraps.
 */
const styles = StyleSheet.create({
  person: { alignItems: "center", gap: 12, padding: 20 },
  name: { textAlign: "center", textTransform: "uppercase" },
  section: {
    gap: 10,
    padding: 20,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  title: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  line: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
});
