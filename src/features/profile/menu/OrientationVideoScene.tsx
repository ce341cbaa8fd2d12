/*
 * Plays the orientation film inside a scrolling page, with controls of its own laid over the
 * picture. `isPlaying` is what the user wants, and it picks between the large play button and the
 * bar with pause. The player reports its progress, its end and its failures back, and both an end
 * and a failure return the scene to the play button. The progress track and the full screen button
 * exist on iOS only.
 */
import { useIsFocused } from "@react-navigation/native";
import { useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Circle, Path } from "react-native-svg";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { settings } from "#/platform/build/configuration";
import { device } from "#/platform/device/device";
import { Video } from "#/platform/views/Video";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { notifyFailure } from "#/ui/dialogs/notify";
import { Drawing } from "#/ui/icons/Drawing";
import { BodyText1, Caption } from "#/ui/typography/Typography";

/**
 * Chosen once, when the module loads, not on each visit. "es" gets the Spanish film and any other
 * language the general one.
 */
const film =
  strings.getLanguage() === "es"
    ? settings.ORIENTATION_VIDEO_URL_ES
    : settings.ORIENTATION_VIDEO_URL;

const report = (event: string) => KelvoAnalytics.track(event, { parentView: "moreScene" });

/** How to get the most out of the app. */
export function OrientationVideoScene() {
  const { goBack } = useScreen("Video");
  // Combined with `isPlaying` for the player, but kept apart from it: a scene on top halts the
  // film without changing the user's wish, so it goes on when this scene is in front again.
  const isInFront = useIsFocused();
  const [isPlaying, setIsPlaying] = useState(false);
  // A share from 0 to 1, which the track turns into a width: 0.25 becomes "25%".
  const [progress, setProgress] = useState(0);
  // Empty until the player is mounted, hence the optional call in the full screen button.
  const video = useRef<{ enterFullScreen: () => void }>(null);
  // Shared by pause, end, failure and leaving full screen, so that after each of them the play
  // button is back.
  const stop = () => setIsPlaying(false);

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.orientation_video} showBack onPressLeft={goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <BodyText1 style={{ textAlign: "center" }}>{strings.please_watch_video}</BodyText1>
        <Caption color={colors.chalkboard}>{strings.orietation_video_title}</Caption>
        <View style={styles.box}>
          <Video
            ref={video}
            uri={film}
            isPlaying={isPlaying && isInFront}
            onProgress={setProgress}
            onEnd={() => {
              stop();
              report("finishedOrientationVideo");
            }}
            onFail={() => {
              // Somebody who hasn't pressed play, or has paused, isn't bothered with a message.
              // The failure then just leaves the play button in place.
              if (isPlaying) notifyFailure(stringsB.something_went_wrong);
              stop();
            }}
            onLeaveFullScreen={stop}
            style={styles.film}
          />
          {isPlaying ? (
            <View style={styles.bar}>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={strings.pause}
                hitSlop={12}
                onPress={stop}
              >
                <Drawing
                  size={[14, 16]}
                  d="M2 1v14M12 1v14"
                  stroke={colors.white}
                  strokeWidth={4}
                />
              </Pressable>
              {device.os === "ios" ? (
                <>
                  <View style={styles.track}>
                    <View style={[styles.played, { width: `${progress * 100}%` }]} />
                  </View>
                  <Pressable
                    accessibilityRole="button"
                    accessibilityLabel={strings.full_screen}
                    hitSlop={12}
                    onPress={() => video.current?.enterFullScreen()}
                  >
                    <Drawing
                      size={[16, 16]}
                      d="M1 6V1h5M10 1h5v5M15 10v5h-5M6 15H1v-5"
                      stroke={colors.white}
                      strokeWidth={2}
                    />
                  </Pressable>
                </>
              ) : null}
            </View>
          ) : (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={strings.play}
              onPress={() => {
                // Pressing play after a pause comes through here too, so one viewing can report
                // several starts.
                setIsPlaying(true);
                report("playOrientationVideo");
              }}
            >
              <Drawing size={[52, 52]}>
                <Circle cx={26} cy={26} r={26} fill={colors.white_opacity_40} />
                <Path d="M20 15v22l18-11z" fill={colors.white} />
              </Drawing>
            </Pressable>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The film is taken out of the flow and fills the box, which leaves the play button as the one
 * child that the box centres. Bar and button come after the film in the tree and so lie on top of
 * it.
 */
const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 20, padding: 20 },
  box: {
    alignSelf: "stretch",
    height: 177,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "black",
  },
  film: { position: "absolute", width: "100%", height: "100%" },
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    height: 48,
    paddingHorizontal: 16,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  track: { flex: 1, height: 4, backgroundColor: "rgba(255, 255, 255, 0.3)" },
  played: { height: 4, backgroundColor: colors.white },
});
