/*
 * Draws a dialog card in a window of its own, with a header, content that scrolls and a foot that
 * stays in place. `KelvoModal` splits its props between the window and `Card`, which fits the card
 * to the keyboard and the screen's edges and fills in the usual header and button where none are
 * given. The parent owns the visibility: a request to close is only passed on to it.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isPhoneX, SAFEAREAVIEW_BOTTOM_OFFSET } from "#/domain/constants/sizes";
import { useKeyboardHeight } from "#/state/keyboardHeight";
import { strings } from "#/strings/tableB";
import { ClosePicture } from "../artwork/ClosePicture";
import { ActionButtonView } from "../keyboard/ActionButtonView";
import { FieldScrollView } from "../keyboard/FieldScrollView";
import { wrapped } from "../typography/wrapped";
import { useRoom } from "../windows/AppArea";
import { Window } from "../windows/Window";

/**
 * Pairs the header's background with the colour of its title. The keys are also the names that
 * `headerTheme` accepts.
 */
const themes = {
  primary: { backgroundColor: colors.mint, color: colors.basil },
  secondary: { backgroundColor: colors.flan, color: colors.mango },
  tertiary: { backgroundColor: colors.spritz, color: colors.pomodoro },
  quartenary: { backgroundColor: colors.porcelain, color: colors.chalkboard },
};

export type ModalHeaderTheme = keyof typeof themes;

/**
 * With a `header` of its own, a modal still needs `headerTitle` as the dialog's name, while the
 * theme and the close button's flag have no effect.
 */
type HeaderProps = {
  /** Also the name that screen readers hear. */
  headerTitle: string;
  headerTheme?: ModalHeaderTheme;
  /**
   * Takes away only the cross. The window still gets `onRequestClose`.
   */
  hidesCloseButton?: boolean;
  onRequestClose: () => void;
};

type Props = PropsWithChildren<
  HeaderProps & {
    visible: boolean;
    /** Blurs the app beneath. */
    blurs?: boolean;
    liesAboveAll?: boolean;
    /** In place of the usual header. Null leaves it out. */
    header?: ReactNode;
    /** In place of the one button at the foot. Null leaves it out. */
    button?: ReactNode;
    /**
     * This and the next three props serve the usual button only, and do nothing once `button` is
     * given.
     */
    actionButtonTitle?: string;
    onSubmit?: () => void;
    isLoading?: boolean;
    isDisabled?: boolean;
    /** Lies at the top of the screen. */
    isTopModal?: boolean;
    /**
     * Darkens the area around the card with black at 144 of 255, about 56 percent.
     */
    shouldGreyBackground?: boolean;
    /** The first press counts while the keyboard is up. Otherwise it only hides the keyboard. */
    shouldPersistTaps?: boolean;
  }
>;

/**
 * The card that slides up from below: a header, free content and a button at its foot. A modal of its
 * own kind is a component that draws this one with its own content, `header` or `button`.
 */
export function KelvoModal({ visible, blurs, liesAboveAll, ...card }: Props) {
  // Read without taking it out of `card`, because the window and the header's cross both need it.
  const { onRequestClose } = card;
  return (
    <Window slides {...{ visible, blurs, liesAboveAll, onRequestClose }}>
      <Card {...card} />
    </Window>
  );
}

function Card({
  header,
  button,
  children,
  actionButtonTitle = "",
  onSubmit,
  isLoading,
  isDisabled,
  isTopModal = false,
  shouldGreyBackground = false,
  shouldPersistTaps = false,
  ...headerProps
}: Omit<Props, "visible" | "blurs" | "liesAboveAll">) {
  const isKeyboardUp = useKeyboardHeight() > 0;
  const { paddingTop, paddingBottom } = useRoom();
  // The foot keeps clear of the bar at the screen's bottom only while no keyboard covers that.
  const hasBarBelow = isPhoneX && !isKeyboardUp;

  // Header and button are compared with undefined, since null is a valid choice that leaves them
  // out. In the foot's styles `topFoot` comes last, so a modal at the top has 34 below its button
  // whatever the bar needs.
  return (
    <View
      style={[
        styles.ground,
        { paddingTop, paddingBottom: isKeyboardUp ? paddingBottom : 0 },
        isTopModal && styles.top,
        shouldGreyBackground && styles.grey,
      ]}
    >
      <View
        style={styles.card}
        role="dialog"
        aria-label={headerProps.headerTitle}
        accessibilityViewIsModal
      >
        <FieldScrollView
          style={styles.scroll}
          keyboardShouldPersistTaps={shouldPersistTaps ? "always" : "never"}
          bounces={false}
        >
          {header === undefined ? <ModalHeader {...headerProps} /> : header}
          {children}
        </FieldScrollView>
        <View
          style={[
            hasBarBelow && { paddingBottom: SAFEAREAVIEW_BOTTOM_OFFSET },
            isTopModal && styles.topFoot,
          ]}
        >
          {button === undefined ? (
            <ActionButtonView
              fixed
              title={actionButtonTitle}
              isLoading={isLoading}
              isDisabled={isDisabled}
              onPress={() => onSubmit?.()}
            />
          ) : (
            button
          )}
        </View>
      </View>
    </View>
  );
}

function ModalHeader({
  headerTitle,
  headerTheme = "quartenary",
  hidesCloseButton = false,
  onRequestClose,
}: HeaderProps) {
  // Without a theme the header is `quartenary`, chalkboard on porcelain.
  const { backgroundColor, color } = themes[headerTheme];
  return (
    <View style={[styles.header, { backgroundColor }]}>
      <Text role="heading" style={[styles.title, { color }]}>
        {headerTitle}
      </Text>
      {hidesCloseButton ? null : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.close}
          hitSlop={17}
          onPress={onRequestClose}
          style={styles.close}
        >
          <ClosePicture />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The card can shrink and its scroll view doesn't grow, so little content makes a low card and
 * much of it scrolls. Title and cross share the header's width 8 to 1: on a screen 375 wide, 341
 * remain inside the padding, about 303 for the title and 38 for the cross.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end" },
  top: { justifyContent: "flex-start" },
  grey: { backgroundColor: "#00000090" },
  card: { flexShrink: 1, backgroundColor: colors.white },
  scroll: { flexGrow: 0 },
  topFoot: { paddingTop: 10, paddingBottom: 34 },
  header: { flexDirection: "row", justifyContent: "space-between", padding: 17 },
  title: {
    flex: 8,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 18,
    letterSpacing: 0.64,
    lineHeight: wrapped(22),
  },
  close: { flex: 1, alignItems: "flex-end", top: 3 },
});
