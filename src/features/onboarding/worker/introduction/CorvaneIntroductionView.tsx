/*
 * Draws the first onboarding screen from its props alone: the logo and promise on top, then the
 * turning pages, then the ways to sign up or in. It keeps no state, and each press goes out
 * through a callback. While a session is being restored only the head shows, and during a sign-in
 * the foot ignores touches.
 */
import type { ComponentType } from "react";
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CORVANE_INTRODUCTION_SCALE, CORVANE_TOP_BOTTOM_SCALE } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { providers } from "#/platform/socialSignIn/socialSignIn";
import type { Provider } from "#/platform/socialSignIn/types";
import { strings } from "#/strings/tableA";
import { ButtonTall } from "#/ui/buttons/ButtonTall";
import { Logo } from "#/ui/typography/Logo";
import { normalize } from "#/ui/typography/normalize";
import { BodyText2 } from "#/ui/typography/Typography";
import { DarkBars } from "#/ui/windows/DarkBars";
import { BackgroundImage, evening } from "../../BackgroundImage";
import { CorvaneOnboardingIntroductionSwiper } from "./CorvaneOnboardingIntroductionSwiper";
import { providerLooks } from "./providers";

/**
 * isRestoring outweighs isBusy: while it is true the foot isn't rendered, so isBusy changes
 * nothing on the screen.
 */
type Props = {
  /** Nobody is asked yet: it may turn out that somebody is signed in. */
  isRestoring: boolean;
  /** A sign-in is under way. */
  isBusy: boolean;
  goToSignUpSteps: () => void;
  /**
   * Gets an entry of the platform's providers list. A provider that isn't in that list has no
   * button, even though providerLooks describes it.
   */
  signInWith: (provider: Provider) => void;
  login: () => void;
};

export function CorvaneIntroductionView({
  isRestoring,
  isBusy,
  goToSignUpSteps,
  signInWith,
  login,
}: Props) {
  // pointerEvents covers the whole foot, so the email button and the login link are blocked along
  // with the providers and no second way in starts by touch. The provider row stays even when the
  // list is empty, because the spinner appears in it too. Its fixed height keeps the link below
  // from jumping when the spinner replaces the icons.
  return (
    <BackgroundImage>
      <DarkBars {...evening} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <Logo color="white" size={44 * CORVANE_INTRODUCTION_SCALE} />
          <BodyText2 maxFontSizeMultiplier={1.3} style={styles.promise}>
            {strings.find_restaurant_gigs}
          </BodyText2>
        </View>
        {isRestoring ? null : (
          <>
            <CorvaneOnboardingIntroductionSwiper />
            <View pointerEvents={isBusy ? "none" : "auto"} style={styles.foot}>
              <BodyText2 style={styles.text}>{strings.create_your_account}</BodyText2>
              <ButtonTall
                type="outlined"
                title={strings.sign_up_using_your_email}
                onPress={goToSignUpSteps}
                style={styles.button}
              />
              {providers.length > 0 && (
                <BodyText2 style={styles.text}>{strings.or_connect_with}</BodyText2>
              )}
              <View style={styles.providers}>
                {isBusy ? (
                  <ActivityIndicator color="white" />
                ) : (
                  providers.map((provider) => (
                    <ProviderButton
                      key={provider}
                      {...providerLooks[provider]}
                      onPress={() => signInWith(provider)}
                    />
                  ))
                )}
              </View>
              <Pressable
                role="link"
                onPress={login}
                style={({ pressed }) => [styles.link, pressed && { opacity: 0.2 }]}
              >
                <BodyText2 style={styles.text}>{strings.already_have_an_account}</BodyText2>
              </Pressable>
            </View>
          </>
        )}
      </ScrollView>
    </BackgroundImage>
  );
}

/**
 * An entry of providerLooks plus the press, so that an entry can be spread into the button.
 */
type ProviderButtonProps = { name: string; Icon: ComponentType; onPress: () => void };

/**
 * The icons are drawings without text, so a screen reader depends on name.
 */
const ProviderButton = ({ name, Icon, onPress }: ProviderButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.2 }}
  >
    <Icon />
  </Pressable>
);

/**
 * With space-between a lone head stays at the top, so the logo doesn't move when the rest appears
 * after restoring. The top padding is whichever is larger: an inset of 47 asks for 55, which wins
 * unless the scaled 13 exceeds it.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 12 * CORVANE_INTRODUCTION_SCALE,
    // Newer iPhones have a taller notch.
    paddingTop: Math.max(13 * CORVANE_TOP_BOTTOM_SCALE, device.insets.top + 8),
    paddingBottom: 10 * CORVANE_TOP_BOTTOM_SCALE,
  },
  head: { alignItems: "center", gap: 12 * CORVANE_INTRODUCTION_SCALE },
  promise: {
    fontFamily: "ProximaNova-Bold",
    fontSize: normalize(20),
    color: "white",
    textAlign: "center",
  },
  foot: { alignItems: "center", gap: 16 * CORVANE_INTRODUCTION_SCALE },
  button: { width: "82%", borderWidth: 0 },
  text: {
    fontFamily: "ProximaNova-Bold",
    fontSize: normalize(12),
    color: "white",
    textAlign: "center",
  },
  // A larger place to press, without taking more room.
  link: { padding: 12, margin: -12 },
  providers: { flexDirection: "row", justifyContent: "center", gap: 20, height: 44 },
});
