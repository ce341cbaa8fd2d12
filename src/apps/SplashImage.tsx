/*
 * Fills the screen with one app's background colour and centres its logo above the children, 24
 * apart. Only the work app also colours the bars at the top and bottom.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Logo } from "#/ui/typography/Logo";
import { DarkBars } from "#/ui/windows/DarkBars";

/**
 * The keys are the values that the app prop may take, so a new app needs a pair here.
 */
const looks = {
  work: { background: colors.corvaneBackgroundGreen, text: colors.white },
  book: { background: colors.businessBackgroundGreen, text: colors.basil },
};

/** What shows while the app finds out who is signed in. */
export function SplashImage({ app, children }: PropsWithChildren<{ app: "work" | "book" }>) {
  const { background, text } = looks[app];
  return (
    <View style={[styles.splash, { backgroundColor: background }]}>
      {app === "work" && <DarkBars top={background} bottom={background} />}
      <Logo color={text} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  splash: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24 },
});
