/*
 * Asks for a profile photo and lets the worker go on once there is one. `useProfilePhoto` gets the
 * stored url and does the picking; its `uri` decides the title, the two source buttons and the
 * button to the next step. No `onNext` is given, so the frame itself opens the step after
 * `currentStep`.
 */
import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { tell } from "#/platform/services/tell";
import { EditablePhoto } from "#/shared/people/EditCommonAvatar";
import { useProfilePhoto } from "#/shared/people/useProfilePhoto";
import { useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { strings } from "#/strings/tableB";
import { ButtonHalfScreenWidth } from "#/ui/buttons/ButtonHalfScreenWidth";
import { BodyText1 } from "#/ui/typography/Typography";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";

/** The third step. The worker can go on while the photo is uploaded. */
export function UploadProfilePicStep() {
  const photoUrl = useWorkerState((state) => ownUser(state)?.photoUrl);
  const photo = useProfilePhoto(photoUrl);
  // Without a photo `nextText` is undefined and the frame draws no button. With one, the two
  // source buttons go and the next button comes.
  const hasPhoto = Boolean(photo.uri);
  useEffect(() => {
    memberOnboardingAnalytics.uploadProfilePic();
    tell("uxcam screen", { name: "UploadProfilePic" });
  }, []);

  // Serves both the picture and the library button, so a photo can still be replaced after the
  // buttons have gone. The camera is offered only before.
  function choose() {
    memberOnboardingAnalytics.pickPhotoPressed();
    photo.pick("library");
  }

  function take() {
    // Reported before the camera is asked for, so the press counts even if no photo is taken.
    memberOnboardingAnalytics.takePhotoPressed();
    photo.pick("camera");
  }

  return (
    <CorvaneOnboardingStep
      showSteps
      title={
        hasPhoto ? strings.soigne_now_lets_build_your_connections : strings.show_off_your_best_side
      }
      nextText={hasPhoto ? strings.next_find_your_network : undefined}
    >
      <View style={styles.content}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.select_a_photo}
          onPress={choose}
          style={({ pressed }) => pressed && { opacity: 0.2 }}
        >
          <EditablePhoto uri={photo.uri} size={80} />
        </Pressable>
        <BodyText1 bold style={styles.text}>
          {strings.corvane_onboarding_step_3_title}
        </BodyText1>
        <BodyText1 style={styles.text}>{strings.corvane_onboarding_step_3_subtitle}</BodyText1>
      </View>
      {hasPhoto ? null : (
        <View style={styles.buttons}>
          <ButtonHalfScreenWidth
            type="bordered"
            title={strings.photo_library.toUpperCase()}
            onPress={choose}
          />
          <ButtonHalfScreenWidth title={strings.take_photo.toUpperCase()} onPress={take} />
        </View>
      )}
    </CorvaneOnboardingStep>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 12, paddingVertical: 40, paddingHorizontal: 30 },
  text: { textAlign: "center" },
  buttons: { flexDirection: "row", marginTop: 20, marginHorizontal: 18 },
});
