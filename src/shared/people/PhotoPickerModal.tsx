/*
 * Shows a sheet at the bottom of a window with instructions, sample faces and a row each for the
 * library and the camera. It holds no state: a press on a row only reports its source through
 * `onPick`, and the sheet stays up until the parent sets `visible` to false. The `Faces` used here
 * is a fixed drawing declared below, not the component of that name that shows people's avatars.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { isPhoneX, SAFEAREAVIEW_BOTTOM_OFFSET } from "#/domain/constants/sizes";
import type { PhotoSource } from "#/platform/photos/photo";
import { strings } from "#/strings/tableB";
import { CameraIcon, LibraryIcon } from "#/ui/icons/photos";
import { Divider } from "#/ui/typography/Divider";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

type Props = {
  /**
   * Reaches `Window` through the rest props, as `onRequestClose` does. A prop added to this type
   * goes there too, unless it is taken out by name.
   */
  visible: boolean;
  /**
   * Called while the sheet is still up. `EditCommonAvatar` therefore closes it and waits before it
   * starts the picking.
   */
  onPick: (source: PhotoSource) => void;
  /**
   * Serves the cancel button and is also handed to `Window`, so it is needed even when that button
   * is hidden.
   */
  onRequestClose: () => void;
  /**
   * Takes away the button together with the divider above it, so that no line is left under the
   * last row.
   */
  shouldShowCancelButton: boolean;
};

/** Asks where a profile photo comes from. */
export const PhotoPickerModal = ({ onPick, shouldShowCancelButton, ...window }: Props) => (
  <Window {...window}>
    <View style={styles.ground}>
      <View
        role="dialog"
        aria-label={strings.select_a_photo}
        accessibilityViewIsModal
        style={styles.sheet}
      >
        <View style={styles.head}>
          <BodyText2 style={{ textAlign: "center" }}>{strings.photo_instructions}</BodyText2>
          <Faces />
          <Caption color={colors.chalkboard}>{strings.select_a_photo}</Caption>
        </View>
        <Row
          icon={<LibraryIcon />}
          title={strings.photo_library}
          onPress={() => onPick("library")}
        />
        <Divider />
        <Row icon={<CameraIcon />} title={strings.take_photo} onPress={() => onPick("camera")} />
        {shouldShowCancelButton ? (
          <>
            <Divider />
            <Pressable
              accessibilityRole="button"
              onPress={window.onRequestClose}
              style={({ pressed }) => [styles.cancel, pressed && { opacity: 0.2 }]}
            >
              <Caption color={colors.steel}>{strings.cancel}</Caption>
            </Pressable>
          </>
        ) : null}
      </View>
    </View>
  </Window>
);

/**
 * Icon and title sit inside one button, so the whole line reacts to a press, and dims while it is
 * held.
 */
const Row = ({ icon, title, onPress }: { icon: ReactNode; title: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
  >
    {icon}
    <BodyText1 dark>{title}</BodyText1>
  </Pressable>
);

/** One face with sunglasses, one that is clear, one with a hat. */
const Faces = () => (
  <Svg width={245} height={65} viewBox="0 0 245 65" fill="none" aria-hidden>
    {[32, 122, 212].map((x) => (
      <Circle key={x} cx={x} cy={32} r={29} fill={x === 122 ? colors.mint : colors.gainsboro} />
    ))}
    {[32, 122, 212].map((x) => (
      <Path
        key={x}
        d={`M${x - 19} 54a19 15 0 0 1 38 0a29 29 0 0 1-38 0zM${x - 10} 27a10 12 0 0 0 20 0a10 12 0 0 0-20 0z`}
        fill={x === 122 ? colors.basil : colors.steel}
      />
    ))}
    <Path d="M21 24h9v5h-9zM34 24h9v5h-9zM30 25h4" fill="#1B282B" stroke="#1B282B" />
    <Path d="M197 20h30M203 19a9 9 0 0 1 18 0z" fill="#1B282B" stroke="#1B282B" strokeWidth={3} />
    <Path d="M137 52l5 5 9-10" stroke={colors.basil} strokeWidth={4} />
  </Svg>
);

/**
 * `ground` fills the window with half-transparent black and pushes the sheet to the lower edge.
 * The sheet's bottom padding is settled once, when the module loads: where `isPhoneX` holds it
 * keeps the last row above the safe area's offset, and elsewhere it is 0.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end", backgroundColor: "rgba(0, 0, 0, 0.5)" },
  sheet: {
    backgroundColor: colors.white,
    paddingBottom: isPhoneX ? SAFEAREAVIEW_BOTTOM_OFFSET : 0,
  },
  head: { alignItems: "center", gap: 14, padding: 20 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 70,
    paddingHorizontal: 24,
  },
  cancel: { minHeight: 56, alignItems: "center", justifyContent: "center" },
});
