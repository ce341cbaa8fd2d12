/*
 * Shows a few pages of welcome in a window, with the page's index as the only state. Swiping, the
 * dots, Next and Back all set that index, and the index decides which buttons are drawn. Only the
 * button on the last page calls onClose.
 */
import { type ReactNode, useState } from "react";
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { isLargeScreen, isPhoneX, SAFEAREAVIEW_BOTTOM_OFFSET } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { PageDots } from "#/ui/pager/PageDots";
import { Pager } from "#/ui/pager/Pager";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import {
  ApprovalPicture,
  InstructionsPicture,
  OpeningPicture,
  PaymentPicture,
} from "./tutorialPictures";

/**
 * A boldTail is drawn inside the subtitle's text, so it shows only on a page that has a subtitle
 * too.
 */
type Page = { picture: ReactNode; title: string; subtitle?: string; boldTail?: string };

/**
 * The titles double as React keys, so no two pages may share one. The texts are read once, when
 * the module loads.
 */
const pages: Page[] = [
  {
    picture: <ApprovalPicture />,
    title: strings.you_have_been_approved,
    subtitle: strings.you_have_been_approved_subtitle,
  },
  {
    picture: <PaymentPicture />,
    title: strings.input_a_payment_method,
    subtitle: strings.input_a_payment_method_subtitle,
  },
  {
    picture: <InstructionsPicture />,
    title: strings.make_sure_you_are_prepared,
    subtitle: strings.make_sure_you_are_prepared_subtitle,
    boldTail: strings.always_check,
  },
  { picture: <OpeningPicture />, title: strings.now_go_forth },
];
/**
 * Four pages make this 3. It follows the list, so a page added there moves the closing button
 * along.
 */
const last = pages.length - 1;

/** The buttons have their fixed places beside the texts. */
const MAX_GROWTH = 1.3;

/** Congratulates a Pro who has just been approved, with tips for the first gigs. */
export function NewlyApprovedProsTutorial({ onClose }: { onClose: () => void }) {
  const [index, setIndex] = useState(0);
  const isLast = index === last;
  // Also answers the system's request to close the window. On the first page, Math.max(0, -1)
  // gives 0, so the window stays open.
  const goBack = () => setIndex(Math.max(0, index - 1));
  return (
    <Window visible onRequestClose={goBack}>
      <View style={styles.screen}>
        <Pager index={index} onChange={setIndex} style={styles.pages}>
          {pages.map(({ picture, title, subtitle, boldTail }) => (
            <ScrollView key={title}>
              {picture}
              <View style={styles.texts}>
                <Header3
                  bold
                  role="heading"
                  maxFontSizeMultiplier={MAX_GROWTH}
                  style={styles.centered}
                >
                  {title}
                </Header3>
                {subtitle ? (
                  <BodyText1 maxFontSizeMultiplier={MAX_GROWTH} style={styles.centered}>
                    {`${subtitle} `}
                    {boldTail ? <BodyText1 bold>{boldTail}</BodyText1> : null}
                  </BodyText1>
                ) : null}
              </View>
            </ScrollView>
          ))}
        </Pager>
        {isLast ? (
          <KelvoButton onPress={onClose} style={styles.start} textStyle={{ opacity: 1 }}>
            {strings.get_started}
          </KelvoButton>
        ) : (
          <>
            <PageDots count={pages.length} index={index} onPress={setIndex} style={styles.dots} />
            <Turn text={strings.next} onPress={() => setIndex(index + 1)} style={styles.next} />
          </>
        )}
        {index > 0 ? (
          <Turn
            text={strings.back}
            onPress={goBack}
            style={[styles.back, isLast && styles.raised]}
          />
        ) : null}
      </View>
    </Window>
  );
}

type TurnProps = { text: string; onPress: () => void; style: StyleProp<ViewStyle> };

/**
 * The caller's style comes after the shared one and can therefore replace its `bottom`, which is
 * how Back is raised on the last page. The hitSlop lets presses up to 16 points outside the small
 * text count.
 */
const Turn = ({ text, onPress, style }: TurnProps) => (
  <Pressable accessibilityRole="button" hitSlop={16} onPress={onPress} style={[styles.turn, style]}>
    <Text maxFontSizeMultiplier={MAX_GROWTH} style={styles.turnText}>
      {text}
    </Text>
  </Pressable>
);

/**
 * Read once when the module loads, so the styles below are fixed numbers.
 */
const { width, height } = device.window;
const side = isLargeScreen ? 60 : 40;
const inset = isPhoneX ? SAFEAREAVIEW_BOTTOM_OFFSET : 0;

/**
 * The heights depend on each other. Without an inset the pages end 78 above the bottom, while the
 * start button reaches from 30 to at least 72 and Back stands at 50. The start button spans the
 * full width, so Back would lie on it and is raised on the last page. The lower of two heights is
 * taken there: a window of 375 by 812 gives 396.6 and 397, so 396.6; one of 320 by 568 gives 262.4
 * and 197, so 197.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.porcelain },
  // They end above the buttons.
  pages: { marginBottom: 78 + inset },
  texts: { gap: 10, marginTop: 20, marginHorizontal: side },
  centered: { textAlign: "center" },
  dots: { position: "absolute", bottom: isPhoneX ? 68 : 35, alignSelf: "center" },
  turn: { position: "absolute", bottom: 50 + inset },
  turnText: { fontFamily: "ProximaNova-Semibold", fontSize: 16, color: colors.basil },
  next: { right: side },
  back: { left: side },
  // Below the title, also on a short phone.
  raised: { bottom: Math.min(height * 0.55 - 50, height - width * 0.8 - 115) },
  start: { position: "absolute", right: 0, bottom: 30 + inset, left: 0, minHeight: 42 },
});
