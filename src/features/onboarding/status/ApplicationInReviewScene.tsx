/*
 * Puts together the page that an applicant sees while waiting: a title with a tag, a notice and
 * the references. `useApplication` supplies one `application` object, which the three parts share,
 * so they speak of the same state. The parts don't navigate themselves but get callbacks from
 * here.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { colors } from "#/domain/constants/colors";
import { MEMBER_EXPERIENCE_CONTEXT } from "#/domain/constants/signUp";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { strings } from "#/strings/tableA";
import { PageTitle } from "#/ui/display/PageTitle";
import { ApplicationNotice } from "./ApplicationNotice";
import { ApplicationTag } from "./ApplicationTag";
import { ReferencesSection } from "./ReferencesSection";
import { useApplication } from "./useApplication";

/**
 * False as well when there is no worker or `approved` isn't set, so only an explicit true counts.
 */
const isApproved = ({ worker }: Pick<User, "worker">) => worker?.approved === true;

/** Where the application stands of a member who wants to work gigs. */
export function ApplicationInReviewScene() {
  const application = useApplication(isApproved);
  useEffect(() => gigOnboardingAnalytics.applicationInReview(), []);
  // Shared by the notice and the references section. Editing opens the same screen with a
  // `referenceId` added; here its absence means a new reference.
  const addReference = () => navigate("AddReferences", { fromReview: true });
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.title}>
        <PageTitle title={strings.thanks_for_applying_to_gigs} />
        <ApplicationTag {...application} />
      </View>
      <ApplicationNotice
        application={application}
        addJob={() =>
          navigate("MemberExperience", {
            memberExperienceContext: MEMBER_EXPERIENCE_CONTEXT.GIG_ONBOARDING,
          })
        }
        addReference={addReference}
      />
      <ReferencesSection
        application={application}
        addReference={addReference}
        editReference={({ id }) => navigate("AddReferences", { referenceId: id, fromReview: true })}
        onReminded={({ id }) => gigOnboardingAnalytics.smsToReferenceSent(id)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  title: { alignItems: "center", gap: 16, paddingVertical: 32 },
});
