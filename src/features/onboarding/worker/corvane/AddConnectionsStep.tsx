/*
 * Shows how many people the worker may already know, and offers to upload the contacts or to skip.
 * Suggestions are asked for when the screen opens and arrive through the store, from which the
 * count, the text and the faces are drawn. Both ways lead to ConnectionsResults, and neither can
 * be pressed while a sync is running. The frame gets no `nextText`, so its own button doesn't
 * appear.
 */
import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { colors } from "#/domain/constants/colors";
import { CORVANE_SIGN_UP_STEPS_MAP } from "#/domain/constants/signUp";
import { navigate } from "#/navigation/navigation";
import { tell } from "#/platform/services/tell";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { useSyncContacts } from "#/shared/people/contacts/useSyncContacts";
import { showError } from "#/shared/people/showError";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { useAct } from "#/ui/hooks/useAct";
import { useAsk } from "#/ui/hooks/useAsk";
import { RoundRectIcons } from "#/ui/icons/keyed/RoundRectIcons";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { Connector } from "../../pictures";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";
import { OverlappedProfilePhotos } from "./OverlappedProfilePhotos";

const PlusIcon = RoundRectIcons.add;

/** The last step: whom does the worker know already? */
export function AddConnectionsStep() {
  const dispatch = useAppDispatch();
  const photoUrl = useWorkerState((state) => ownUser(state)?.photoUrl);
  const suggestions = useWorkerState(({ connections }) => connections.connectionSuggestionsSorted);
  const fullCount = useWorkerState(({ connections }) => connections.connectionSuggestionsFullCount);
  const syncContacts = useSyncContacts();

  // The one who invited the worker is nobody new.
  const [only] = suggestions;
  // Looking at the first suggestion is enough, as the answer matters only when the full count is
  // 1. A referrer who shares a business with the worker still counts.
  const isReferrer = only?.reason === "REFERRING_USER" && !only.commonBusiness;
  // With a full count of 1 and just the referrer this gives 0: the sentence is left out and the
  // strip gets no people. With 5 it stays 5, referrer included.
  const count = fullCount === 1 && isReferrer ? 0 : fullCount;

  useEffect(() => {
    memberOnboardingAnalytics.contactSync();
    tell("uxcam screen", { name: "AddConnections" });
  }, []);
  // Nothing here waits for the answer: the selectors above pick it up, and the worker can sync or
  // skip before it comes.
  useAsk([() => dispatch(ConnectionsActions.getMeConnectionsSuggested(0, true))]);

  // The results count as part of this step, so its number is passed along. Without it the frame
  // would fall back to 0 and show step 1.
  const goOn = () =>
    navigate("ConnectionsResults", { currentStep: CORVANE_SIGN_UP_STEPS_MAP.AddConnections });

  // Goes on only once the contacts are synced. A failure goes to `showError` and leaves the worker
  // here, free to try again or to skip.
  const sync = useAct(
    syncContacts,
    () => {
      goOn();
      memberOnboardingAnalytics.contactSynced();
    },
    showError,
  );

  function skip() {
    // The sync path sends no stop of its own; there it comes from `finish` on the results screen.
    tell("uxcam stop", {});
    goOn();
  }

  // Three parts, so that the middle one can be bold. They are made for every count, but shown only
  // when it is neither 0 nor missing.
  const [before, bold, after] = strings.contacts_work_history(count);
  return (
    <CorvaneOnboardingStep showSteps title={strings.sync_contacts_title}>
      <View style={styles.content}>
        {count ? (
          <BodyText1 style={styles.text}>
            {before} <BodyText1 bold>{bold}</BodyText1> {after}
          </BodyText1>
        ) : null}
        <View style={styles.faces}>
          <AvatarPhoto photoUrl={photoUrl} size={30} />
          <Connector />
          <OverlappedProfilePhotos
            profilesCount={count}
            profiles={count ? suggestions.map(({ user }) => user) : []}
            profileIconSize={30}
          />
        </View>
        <BodyText1 style={styles.text}>{strings.find_more_people_you_already_know}</BodyText1>
        <BodyText1 style={styles.text}>{strings.we_upload_your_contacts}</BodyText1>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.sync_contacts}
          aria-busy={sync.isBusy}
          disabled={sync.isBusy}
          onPress={sync.run}
          style={({ pressed }) => [styles.sync, pressed && { opacity: 0.2 }]}
        >
          <View style={styles.badge}>
            {sync.isBusy ? activityIndicator("small") : <PlusIcon color={colors.basil} />}
          </View>
          <View style={{ flex: 1 }}>
            <Header2>{strings.sync_contacts}</Header2>
            <BodyText2>{strings.find_your_network_already_on_kelvo}</BodyText2>
          </View>
        </Pressable>
        <View style={styles.line} />
        <Pressable
          accessibilityRole="button"
          disabled={sync.isBusy}
          onPress={skip}
          style={({ pressed }) => [styles.skip, pressed && { opacity: 0.2 }]}
        >
          <BodyText1 bold style={{ color: colors.steel }}>
            {strings.or} <BodyText1 style={{ color: colors.basil }}>{strings.skip}</BodyText1>
          </BodyText1>
        </Pressable>
      </View>
    </CorvaneOnboardingStep>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 20, padding: 30 },
  text: { textAlign: "center" },
  faces: { flexDirection: "row", alignItems: "center", gap: 8 },
  sync: { flexDirection: "row", alignItems: "center", gap: 16, alignSelf: "stretch" },
  badge: {
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.gainsboro,
    borderRadius: 15,
  },
  line: { width: "75%", height: 1, backgroundColor: colors.gainsboro },
  skip: { alignSelf: "flex-end", padding: 8 },
});
