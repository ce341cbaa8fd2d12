/*
 * Lists the onsite contact and other pros, lets the worker tick some of them, and sends each a
 * request to connect. Both groups share one selection of ids. Submitting sends all requests
 * together and calls `onDone` if every one succeeds; otherwise only the failed people stay ticked
 * and the worker remains on the step. Skipping is a separate way out that sends nothing.
 */
import { useState } from "react";
import { PixelRatio, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Member } from "#/domain/records/network";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { connect } from "#/state/social/connections/connect";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { CheckBox } from "#/ui/choices/CheckBox";
import { tellFailure } from "#/ui/dialogs/notify";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { useBusy } from "#/ui/hooks/useBusy";
import { BodyText1, BodyText2, Caption, Header3 } from "#/ui/typography/Typography";
import type { Candidates } from "./useCandidates";

type Props = Candidates & {
  placeName: string;
  onSkip: () => void;
  onDone: () => Promise<void>;
};

/** Invites the people whom the worker met at the gig. */
export function ConnectStep({ contact, pros, placeName, onSkip, onDone }: Props) {
  const dispatch = useAppDispatch();
  const [selected, setSelected] = useState<number[]>([]);
  const submitting = useBusy<true>();

  // Builds a new array each time, as React would not notice a change within the old one. With [3,
  // 8] selected, tapping 3 gives [8], and tapping 5 gives [3, 8, 5].
  const toggle = (id: number) =>
    setSelected(selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id]);

  /** Who couldn't be invited stays selected, for another try. */
  async function submit() {
    // The requests run side by side. An unsuccessful answer is returned as a value, so it doesn't
    // keep `Promise.all` from waiting for the others.
    const answers = await Promise.all(
      selected.map(async (id) => {
        const result = await dispatch(connect(id));
        // A failure keeps its id, while a success becomes an empty array that `flat` removes. If
        // 3, 8 and 5 are selected and 8 fails, the answers are [], the failure and [], which
        // leaves one failure with id 8.
        if (!isSuccess(result)) return { ...result, id };
        connectionsAnalytics.analyticsTrack.connectionRequestSent(id, "Gig Review", false, true);
        return [];
      }),
    );
    const failures = answers.flat();
    const [first] = failures;
    // No failure means that everybody was invited, and the step is over.
    if (!first) return onDone();
    // Who was invited is unticked, so another press doesn't send them a second request. Several
    // failures are told by the first alone.
    setSelected(failures.map(({ id }) => id));
    tellFailure(first);
  }

  // An empty group is left out together with its title. The contact is passed as a list of one or
  // none, so both groups are drawn the same way.
  const renderPeople = (title: string, people: Member[]) =>
    people.length > 0 ? (
      <View>
        <Caption color={colors.steel} style={styles.title}>
          {title}
        </Caption>
        {people.map((person) => (
          <Person
            key={person.id}
            person={person}
            placeName={placeName}
            isSelected={selected.includes(person.id)}
            onPress={() => toggle(person.id)}
          />
        ))}
      </View>
    ) : null;

  return (
    <>
      <ScrollView style={{ flex: 1 }}>
        <View style={styles.head}>
          <Header3>{strings.invite_to_connect}</Header3>
          <BodyText1 dark>
            {strings.want_to_pick_up}
            <BodyText1 bold>{placeName}</BodyText1>?
          </BodyText1>
          <BodyText1>{strings.connect_to_chat}</BodyText1>
        </View>
        {renderPeople(strings.onsite_contact, contact ? [contact] : [])}
        {renderPeople(strings.pros_with_overlapping_gigs, pros)}
      </ScrollView>
      <View style={styles.buttons}>
        <KelvoButton type="borderedDarkText" style={styles.button} onPress={onSkip}>
          {strings.skip_this_step}
        </KelvoButton>
        <KelvoButton
          style={styles.button}
          isDisabled={selected.length === 0}
          disabledStyle={{ backgroundColor: colors.grey }}
          isLoading={submitting.busy !== null}
          onPress={() => submitting.run(true, submit)}
        >
          {strings.connect}
        </KelvoButton>
      </View>
    </>
  );
}

type PersonProps = {
  person: Member;
  placeName: string;
  isSelected: boolean;
  onPress: () => void;
};

/**
 * The whole row is the checkbox; the `CheckBox` inside is disabled and only shows the state. Below
 * the name comes the headline, or else the title with the place, or nothing if both are missing.
 */
function Person({ person, placeName, isSelected, onPress }: PersonProps) {
  const { photoUrl, headline, title } = person;
  const name = getFullName(person);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={name}
      onPress={onPress}
      style={styles.person}
    >
      <CheckBox disabled isChecked={isSelected} />
      <AsyncImage source={{ uri: photoUrl }} size={35} />
      <View style={{ flex: 1 }}>
        <BodyText2 bold>{name}</BodyText2>
        {headline ? (
          <BodyText2>{headline}</BodyText2>
        ) : title ? (
          <BodyText2>
            {`${title} ${strings.at} `}
            <BodyText2 bold>{placeName}</BodyText2>
          </BodyText2>
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * The basis of the buttons grows with the font scale, which is read once, when the module loads.
 * At scale 1 two buttons need 140 + 140 + 10 + 20 = 310 points with gap and padding, and fit side
 * by side on a screen 390 wide. At scale 2 they need 590 and wrap.
 */
const styles = StyleSheet.create({
  head: { gap: 8, padding: 20 },
  title: { paddingVertical: 8, paddingHorizontal: 20, backgroundColor: colors.porcelain },
  person: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.porcelain,
  },
  // With large letters one below the other.
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 10, padding: 10 },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 140 * PixelRatio.getFontScale() },
});
