/*
 * Puts together the page on which an applicant waits: photo and status, notice, teaser,
 * references, work experience and the button to sign out. One call of useApplication feeds all
 * these parts, polls for news and navigates into the app on approval, so the page itself has no
 * code for that moment. Local state decides between the page and the hiring form, which replaces
 * it within the same screen. Jobs and references are edited on other screens, reached by navigate.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_HEIGHT } from "#/domain/constants/sizes";
import { getFullName } from "#/domain/getFullName";
import { navigate } from "#/navigation/navigation";
import { useBackKey } from "#/navigation/useBackKey";
import { useScreen } from "#/navigation/useScreen";
import { settings } from "#/platform/build/configuration";
import { EditCommonAvatar } from "#/shared/people/EditCommonAvatar";
import { useProfilePhoto } from "#/shared/people/useProfilePhoto";
import { useSignOut } from "#/shared/session/useSignOut";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useBusy } from "#/ui/hooks/useBusy";
import { Header1 } from "#/ui/typography/Typography";
import { KelvoWebView } from "#/ui/web/KelvoWebView";
import { ApplicationNotice } from "./ApplicationNotice";
import { ApplicationTag } from "./ApplicationTag";
import { ConversionPixel } from "./ConversionPixel";
import { HiringOnboardingTeaser } from "./HiringOnboardingTeaser";
import { ReferencesSection } from "./ReferencesSection";
import { useApplication } from "./useApplication";
import { WorkExperience } from "./WorkExperience";

/** Some jobs are full-time, and only around there. */
const HIRING_REGION = 1;

/** The last page of the classic sign-up. Whoever has applied waits here until they are approved. */
export function SignUpEditProfileScene() {
  const { params } = useScreen("EditProfile");
  // Call this once and hand the result down. Every further call would start its own polling and
  // its own entry into the app.
  const application = useApplication();
  const { user, jobs } = application;
  const photo = useProfilePhoto(user?.photoUrl);
  const signOut = useSignOut();
  // Its busy value is null unless a sign-out is running, and that drives the loading state of the
  // button.
  const leaving = useBusy();
  const [isForm, setIsForm] = useState(false);
  // Worked out on the first render only. Regions 3 and 1 give true; a user who isn't there yet
  // gives false, and regions that arrive later don't bring the teaser up. Once closed, it stays
  // closed until the screen is mounted anew.
  const [isTeased, setIsTeased] = useState(
    () => user?.workerWorkRegions?.some(({ regionId }) => regionId === HIRING_REGION) ?? false,
  );
  // The empty list of dependencies reports the screen once per mount, so coming back from the form
  // isn't counted as another view.
  useEffect(() => KelvoAnalytics.screen("userProfile", { parentView: "signUpScene" }), []);
  // Nothing leads back into a sign-up that is over.
  useBackKey(() => setIsForm(false));

  // Stands in as 0 without a user, for the address of the form and for the two events of the
  // teaser.
  const userId = user?.id ?? 0;
  // This return has to stay below all hooks, since React needs them in the same order on every
  // render. useApplication thus remains mounted behind the form, and an approval can still lead
  // into the app from there. The sections of the page are unmounted, and ReferencesSection reads
  // its log from storage again afterwards.
  if (isForm) {
    return (
      <View style={styles.screen}>
        <PresentedNavigationBar
          title={strings.hiring_onboarding_form_navigation_title}
          showClose
          onPressLeft={() => setIsForm(false)}
        />
        <KelvoWebView url={`${settings.HIRING_FORM_URL}?u=${userId}`} />
      </View>
    );
  }

  // Shared by the notice and the work experience. AddJob gets no index here, while editing passes
  // one; AddReference is told apart in the same way by referenceId.
  const addJob = () => navigate("AddJob", {});
  const addReference = () => navigate("AddReference", {});
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.person}>
        <EditCommonAvatar photo={photo} imageSize={65} />
        <Header1 role="heading">{getFullName(user)}</Header1>
        <ApplicationTag {...application} />
        {user ? (
          <View style={styles.edit}>
            <EditComponent onPress={() => navigate("EditProfileAccount")} />
          </View>
        ) : null}
      </View>
      <ApplicationNotice application={application} addJob={addJob} addReference={addReference} />
      {isTeased ? (
        <HiringOnboardingTeaser
          onYes={() => {
            // Leaves isTeased alone, so the teaser is back when the form is closed.
            KelvoAnalytics.track("onLearnMoreAboutHiringOnboarding", { userId });
            setIsForm(true);
          }}
          onClose={() => {
            KelvoAnalytics.track("onCloseHiringOnboardingTeaser", { userId });
            setIsTeased(false);
          }}
        />
      ) : null}
      <ReferencesSection
        application={application}
        addReference={addReference}
        editReference={({ id }) => navigate("AddReference", { referenceId: id })}
      />
      <WorkExperience
        jobs={jobs}
        addJob={addJob}
        editJob={(index) => navigate("AddJob", { index })}
      />
      <KelvoButton
        isLoading={leaving.busy !== null}
        onPress={() => leaving.run(true, signOut)}
        style={{ minHeight: ACTION_BUTTON_HEIGHT }}
      >
        {strings.logout}
      </KelvoButton>
      {params.fromReferencesCheck ? <ConversionPixel userId={user?.id} /> : null}
    </ScrollView>
  );
}

/**
 * The edit button is placed absolutely within the person block, which keeps the photo and the name
 * centred whether it is there or not.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  person: { alignItems: "center", gap: 12, paddingTop: 32, paddingBottom: 20 },
  edit: { position: "absolute", top: 20, right: 20 },
});
