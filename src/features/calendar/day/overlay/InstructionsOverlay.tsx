/*
 * Lays a dark ground over the screen with a title in the middle and a copy of the book button,
 * circled by pulses, where the calendar has its own. The order of the layers matters: the ground
 * takes touches to close, the title and the halo let them through to it, and the button comes last
 * to stay on top.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { isPhoneX, SAFEAREAVIEW_BOTTOM_OFFSET, TAB_BAR_HEIGHT } from "#/domain/constants/sizes";
import { strings } from "#/strings/tableB";
import { Drawing } from "#/ui/icons/Drawing";
import { Window } from "#/ui/windows/Window";
import { BOOK_BUTTON, BookButton } from "../banners/BookButton";
import { Pulse } from "./Pulse";

type Props = {
  visible: boolean;
  /** How high the book button of the calendar stands above the tab bar. */
  lift: number;
  /**
   * Booking doesn't call onRequestClose here, so closing the overlay after it is up to the parent.
   */
  onBook: () => void;
  onRequestClose: () => void;
};

/**
 * Has to equal the default diameter of Pulse, which gets none from here. Half the difference to
 * the button's size centers the circle on it: for a button 60 high, (60 - 400) / 2 starts the halo
 * 170 below the button's lower edge.
 */
const HALO = 400;

/** Shows a new business where to book. A touch anywhere else closes it. */
export const InstructionsOverlay = ({ visible, lift, onBook, onRequestClose }: Props) => (
  <Window visible={visible} onRequestClose={onRequestClose}>
    <Pressable
      role="button"
      accessibilityLabel={strings.close}
      onPress={onRequestClose}
      style={styles.ground}
    />
    <View pointerEvents="none" style={styles.center}>
      <Apron />
      <Text role="heading" style={styles.title}>
        Book Your First Shift
      </Text>
    </View>
    <View
      pointerEvents="none"
      style={[styles.halo, { bottom: bottom + lift + (BOOK_BUTTON.height - HALO) / 2 }]}
    >
      <Pulse color="rgba(255, 255, 255, 0.18)" numPulses={2} speed={15} duration={6000} />
    </View>
    <View pointerEvents="box-none" style={[styles.book, { bottom: bottom + lift }]}>
      <BookButton onPress={onBook} />
    </View>
  </Window>
);

const Apron = () => (
  <Drawing size={[90, 90]} stroke={colors.white} strokeWidth={2.5}>
    <Path d="M32 12v16c0 8-6 12-14 14v38h54V42c-8-2-14-6-14-14V12" />
    <Path d="M32 20h26M18 50H8M72 50h10M30 56h30v12H30z" />
  </Drawing>
);

/**
 * Declared below the component but read only when it renders, after the module has run.
 */
const bottom = TAB_BAR_HEIGHT + (isPhoneX ? SAFEAREAVIEW_BOTTOM_OFFSET : 0);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.8)" },
  center: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  title: { fontFamily: "ProximaNova-Semibold", fontSize: 20, lineHeight: 24, color: colors.white },
  halo: { position: "absolute", right: (BOOK_BUTTON.width - HALO) / 2 },
  book: { position: "absolute", right: 0 },
});
