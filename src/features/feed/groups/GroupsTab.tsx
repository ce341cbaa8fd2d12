/*
 * Lays out the groups tab: recommended groups on top, the member's own below, and an invitation to
 * a survey that opens in a modal. The outer component decides when the content is mounted, and
 * mounting is what starts the request for recommendations. The member's own groups come in as a
 * load that the parent holds. The recommendations are held here and not in ExploreGroups, because
 * the place of the invitation depends on them too.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { colors } from "#/domain/constants/colors";
import { settings } from "#/platform/build/configuration";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import type { useLoad } from "#/ui/hooks/useLoad";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";
import { ButtonSmall } from "../kit/ButtonSmall";
import { FeedWebviewModal } from "../kit/FeedWebviewModal";
import { ExploreGroups, useRecommendedGroups } from "./ExploreGroups";
import { MyGroups } from "./MyGroups";

const { analyticsScreen, analyticsTrack } = feedAnalytics;

type Props = {
  /** The selected tab. */
  isActive: boolean;
  myGroups: ReturnType<typeof useLoad>;
};

/** Groups to explore, and those that the member belongs to. Nothing is asked for before it is opened. */
export function GroupsTab({ isActive, myGroups }: Props) {
  // Starts as true if the tab is the selected one from the beginning, so the content is there in
  // the first render.
  const [wasActive, setWasActive] = useState(isActive);
  // Setting state while rendering makes React render again at once, and the check of wasActive
  // ends that after one round. It never returns to false, so the content keeps its state and
  // loaded data while another tab is selected.
  if (isActive && !wasActive) setWasActive(true);
  // Reports each time the tab becomes active, not only the first time: groups, timeline, groups
  // gives two reports.
  useEffect(() => {
    if (isActive) analyticsScreen.groupsTab();
  }, [isActive]);
  return wasActive ? <Groups myGroups={myGroups} /> : null;
}

/**
 * The invitation has two possible places. With three recommended groups it stands at the end of
 * the page; with none left to fetch it takes the place of the strip, as the child of
 * ExploreGroups. While the strip shows a spinner or a retry instead, it appears in neither.
 */
function Groups({ myGroups }: Pick<Props, "myGroups">) {
  const recommended = useRecommendedGroups();
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);

  function openSurvey() {
    setIsSurveyOpen(true);
    analyticsScreen.groupsSurvey();
  }

  // The member's own groups wait for this too, even if their load has already ended.
  if (recommended.isFirst) return activityIndicator("large");
  return (
    <>
      <ScrollView onScrollEndDrag={analyticsTrack.groupsTabScrolled}>
        <GraySectionHeader text={strings.explore_groups} />
        <ExploreGroups recommended={recommended}>
          <SurveyInvitation onPress={openSurvey} />
        </ExploreGroups>
        <View style={{ height: 20 }} />
        <GraySectionHeader text={strings.your_groups} />
        <MyGroups first={myGroups} />
        {recommended.groups.length > 0 ? <SurveyInvitation isAtEnd onPress={openSurvey} /> : null}
      </ScrollView>
      <FeedWebviewModal
        visible={isSurveyOpen}
        title={strings.feedback_survey_title}
        url={settings.GROUPS_FEEDBACK_SURVEY_URL}
        onRequestClose={() => setIsSurveyOpen(false)}
      />
    </>
  );
}

const GraySectionHeader = ({ text }: { text: string }) => (
  <View role="heading" style={styles.header}>
    <Caption color={colors.steel}>{text}</Caption>
  </View>
);

type SurveyProps = { isAtEnd?: boolean; onPress: () => void };

/**
 * Where isAtEnd is false, the conditional styles come out as false, which React Native ignores.
 */
const SurveyInvitation = ({ isAtEnd = false, onPress }: SurveyProps) => (
  <View style={[styles.survey, isAtEnd && styles.atEnd]}>
    <BodyText1 bold>{strings.groups_survey_heading}</BodyText1>
    <BodyText2 style={isAtEnd && { textAlign: "center" }}>
      {strings.groups_survey_paragraph}
    </BodyText2>
    <View style={isAtEnd && { alignSelf: "center" }}>
      <ButtonSmall title={strings.give_feedback_cta} onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingVertical: 10, paddingHorizontal: 20, backgroundColor: colors.porcelain },
  survey: { gap: 10, padding: 20 },
  atEnd: { alignItems: "center", marginTop: 20, backgroundColor: colors.porcelain },
});
