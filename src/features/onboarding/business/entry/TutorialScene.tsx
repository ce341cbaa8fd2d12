/*
 * Lets a visitor swipe through a welcome page and three reasons for the app, with the buttons for
 * signing up and signing in staying in place below. The page number is the one piece of state: the
 * pager and the dots both show it and both can change it. The pager fills the whole window, and
 * dots and foot are laid over it, so each page has to keep its lower part free. useEntryLinks runs
 * beside all this and can leave for another screen when a link or a referral arrives.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { isLargeScreen, Shadow } from "#/domain/constants/sizes";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import { device } from "#/platform/device/device";
import { openUrl } from "#/platform/links/links";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { PageDots } from "#/ui/pager/PageDots";
import { Pager } from "#/ui/pager/Pager";
import { DarkBars } from "#/ui/windows/DarkBars";
import { evening } from "../../BackgroundImage";
import { BookingPicture, CalendarPicture, FavoritesPicture } from "./phonePictures";
import { entryScale, FOOT_HEIGHT, MAX_GROWTH } from "./sizes";
import { useEntryLinks } from "./useEntryLinks";
import { counterColor, WelcomePage } from "./WelcomePage";

/**
 * The order here is the order of the pages. The welcome page has index 0, so the first reason is
 * page 1, and the dots count one more than this list. The title is also the key of its page and
 * has to stay unique.
 */
const reasons = [
  {
    Picture: BookingPicture,
    title: "SIMPLE BOOKING",
    text: "Easily schedule one shift or many shifts in seconds.",
  },
  {
    Picture: CalendarPicture,
    title: "MANAGE YOUR SHIFTS",
    text: "See all of your upcoming shifts and review past shifts in a calendar view.",
  },
  {
    Picture: FavoritesPicture,
    title: "SAVE YOUR FAVORITES",
    text: "Prioritize the Pros you enjoy working with most and would want back again.",
  },
];

/** What a restaurant manager sees first: what the app is for, and the two ways in. */
export function TutorialScene() {
  const [page, setPage] = useState(0);
  useEntryLinks();
  // The welcome page is dark and the others are light, so this flag switches the window bars, the
  // colours of the dots and the colour of the link together. A new dark page would need the same
  // treatment.
  const isWelcome = page === 0;

  // Sent once when the scene mounts. Turning the pages is tracked separately, with the index.
  useEffect(() => KelvoAnalytics.screen("tutorialScene"), []);

  return (
    <View style={styles.scene}>
      {isWelcome && <DarkBars top={evening.top} bottom={counterColor} />}
      <Pager
        index={page}
        onChange={(index) => {
          // The pager doesn't own its index, so without this line a swipe would not reach the dots
          // or the colours that depend on the page.
          setPage(index);
          KelvoAnalytics.track("tutorialSceneIndexChanged", { index });
        }}
        style={StyleSheet.absoluteFill}
      >
        <WelcomePage />
        {reasons.map(({ Picture, title, text }) => (
          <View key={title} style={styles.page}>
            <Picture scale={entryScale} />
            <Text maxFontSizeMultiplier={MAX_GROWTH} style={styles.title}>
              {title}
            </Text>
            <Text maxFontSizeMultiplier={MAX_GROWTH} style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      </Pager>
      <PageDots
        count={reasons.length + 1}
        index={page}
        onPress={setPage}
        {...(isWelcome && { dotStyle: styles.dot, activeDotStyle: styles.activeDot })}
        style={styles.dots}
      />
      <View style={styles.foot}>
        <View style={styles.buttons}>
          <KelvoButton
            onPress={() => navigate("SignUpUser")}
            style={[styles.button, styles.getStarted]}
            textStyle={styles.label}
          >
            GET STARTED
          </KelvoButton>
          <KelvoButton
            onPress={() => navigate("Login")}
            style={[styles.button, styles.signIn]}
            textStyle={[styles.label, { color: colors.blackTitle }]}
          >
            SIGN IN
          </KelvoButton>
        </View>
        <Pressable
          role="link"
          onPress={() => openUrl(settings.PRO_SIGN_UP_URL)}
          style={({ pressed }) => [styles.link, pressed && { opacity: 0.2 }]}
        >
          <Text
            maxFontSizeMultiplier={MAX_GROWTH}
            style={[styles.work, { color: isWelcome ? colors.white : colors.blackTitle }]}
          >
            Looking for work? Apply Now
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The pages leave FOOT_HEIGHT free at the bottom, and the dots sit exactly on that height. The
 * foot has to stay within it: in a window 737 high, 20 below, two buttons of 61 with a gap of 7,
 * and 20 above the link make 169 of the 200, which leaves 31 for the link's text. Anything added
 * to the foot, or made higher, pushes the link up towards the dots. The gap of 7 doesn't shrink
 * with the window, unlike the other measures in this sum.
 */
const styles = StyleSheet.create({
  scene: { flex: 1, justifyContent: "flex-end" },
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingTop: device.os === "ios" ? device.insets.top : 0,
    paddingBottom: FOOT_HEIGHT,
    paddingHorizontal: 30,
    backgroundColor: colors.porcelain,
  },
  title: {
    marginTop: 12 * entryScale,
    fontFamily: "BebasNeueBold",
    fontSize: 24,
    letterSpacing: 2.4,
    color: colors.blackTitle,
  },
  text: {
    marginTop: 6 * entryScale,
    fontFamily: "ProximaNova-Regular",
    fontSize: isLargeScreen ? 18 : 16,
    color: colors.chalkboard,
    textAlign: "center",
  },
  dots: { position: "absolute", bottom: FOOT_HEIGHT, left: 0, right: 0 },
  // Green dots would vanish on the green picture.
  dot: { backgroundColor: colors.white_opacity_40 },
  activeDot: { backgroundColor: colors.white },
  foot: { marginBottom: 20 * entryScale, alignItems: "center" },
  buttons: { minWidth: 264 * entryScale, gap: 7 },
  button: { minHeight: 61 * entryScale, borderRadius: 4 },
  getStarted: { borderWidth: 1, borderColor: colors.white },
  signIn: { ...Shadow(), backgroundColor: colors.white },
  label: { opacity: 1 },
  link: { marginTop: 20 * entryScale },
  work: { fontFamily: "ProximaNova-Bold", fontSize: 14 },
});
