/*
 * Shows a banner that names the last day for shifts in this app and offers two ways on: a screen
 * with more about it, and a link to the new app. It holds no state and has no close button, so it
 * stays for as long as its parent draws it. Opening the link can fail, and the user is then told.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Circle, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Shadow } from "#/domain/constants/sizes";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import { openUrl } from "#/platform/links/links";
import { strings } from "#/strings/tableB";
import { notifyFailure } from "#/ui/dialogs/notify";
import { SlideView } from "#/ui/display/SlideView";
import { Drawing } from "#/ui/icons/Drawing";
import { inBanner } from "#/ui/notices/InstructionToastView";
import { BodyText2, Caption } from "#/ui/typography/Typography";

/** Says until when shifts can be booked here, and leads to the new app. */
export function GigsSunsettingCTA() {
  // The rejection is caught here because onPress ignores the promise it gets back; without this a
  // link that fails to open would leave the user with no answer.
  const download = () =>
    openUrl(settings.NEW_APP_URL).catch(() => notifyFailure(strings.link_cannot_be_opened));
  // The first part of the sentence is a string in braces because JSX drops spaces before a line
  // break, and the date would then stick to the word "after".
  return (
    <SlideView startY={-100} style={styles.banner}>
      <LastDay />
      <View style={{ flex: 1, gap: 4 }}>
        <View style={styles.row}>
          <BodyText2 {...inBanner} dark style={{ flex: 1 }}>
            {"We're no longer supporting shifts on this app after "}
            <BodyText2 {...inBanner} bold>
              August 1st
            </BodyText2>
            . Use our new app to post jobs for free.
          </BodyText2>
          <Pressable
            role="button"
            accessibilityLabel={strings.learn_more}
            hitSlop={12}
            onPress={() => navigate("SunsettingGigsInfo")}
          >
            <Drawing size={[21, 21]} stroke={colors.steel} strokeWidth={1.5}>
              <Circle cx={10.5} cy={10.5} r={9} />
              <Path d="M10.5 9.5v5M10.5 6.5v.01" />
            </Drawing>
          </Pressable>
        </View>
        <Pressable role="link" hitSlop={8} onPress={download} style={styles.link}>
          <Caption {...inBanner}>DOWNLOAD</Caption>
          <Drawing
            size={[12, 12]}
            d="M6 1v6.5M3 5l3 3 3-3M1 11h10"
            stroke={colors.basil}
            strokeWidth={1.5}
          />
        </Pressable>
      </View>
    </SlideView>
  );
}

/**
 * A calendar sheet with a round exclamation mark over its lower right corner. Later shapes are
 * painted over earlier ones, so the mark has to follow the sheet. Its circle sets stroke to none
 * to keep off the outline that Drawing is given for the rest.
 */
const LastDay = () => (
  <Drawing size={[44, 44]} stroke={colors.chalkboard} strokeWidth={1.5}>
    <Rect x={5} y={8} width={32} height={29} rx={3} fill={colors.businessBackgroundGreen} />
    <Path d="M5 16h32M13 4v8M29 4v8M11 23h4M19 23h4M11 30h4" />
    <Circle cx={32} cy={31} r={8} fill={colors.basil} stroke="none" />
    <Path d="M32 27v5M32 35v.01" stroke={colors.white} strokeWidth={2} />
  </Drawing>
);

/**
 * In link, alignSelf keeps the touch area as wide as the label and its arrow; stretched, the empty
 * rest of the row would open the link too.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
    backgroundColor: colors.white,
    ...Shadow(),
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 5 },
});
