/*
 * Measures the anchor, its own layer and the bubble, and has `placeBubble` work out where bubble
 * and pointer go. The bubble's width is known only after a layout, so it is drawn invisibly at
 * first. Once the measurements are back, the stored place makes it visible and it grows with
 * `opening`, which the caller animates. A transparent button drawn last covers the layer and turns
 * each press into `onClose`.
 */
import { type RefObject, useRef, useState } from "react";
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { strings } from "#/strings/tableB";
import { BodyText1 } from "../typography/Typography";
import { type Margins, placeBubble } from "./placeBubble";

type Props = {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  margins: Margins;
  /** What it explains. */
  anchor: RefObject<View | null>;
  /** From 0 to 1. */
  opening: Animated.Value;
  onClose: () => void;
};

/** A bubble that points at its anchor. A press anywhere closes it. */
export function Popover({ text, textStyle, margins, anchor, opening, onClose }: Props) {
  // Measured along with the anchor, since window coordinates have to be turned into positions
  // inside this layer.
  const layer = useRef<View>(null);
  // A ref, because the width only feeds the next placing and needs no render of its own. It is 0
  // until the bubble has been laid out.
  const bubbleWidth = useRef(0);
  // Undefined until the first measurement is back. Until then the opacity is 0, so the bubble
  // never flashes up in the wrong spot.
  const [place, setPlace] = useState<ReturnType<typeof placeBubble>>();

  /** Again when the keyboard goes and leaves more room. */
  const putBeside = () =>
    anchor.current?.measureInWindow((...anchorFrame) =>
      layer.current?.measureInWindow((...layerFrame) =>
        setPlace(placeBubble(anchorFrame, layerFrame, bubbleWidth.current, margins)),
      ),
    );

  // Margins of 40 and 50 in a window 360 wide leave 270; a longer text wraps.
  const maxWidth = device.window.width - margins.marginLeft - margins.marginRight;
  return (
    <View
      ref={layer}
      role="dialog"
      aria-label={text}
      accessibilityViewIsModal
      onLayout={putBeside}
      style={StyleSheet.absoluteFill}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          place
            ? { transformOrigin: place.origin, transform: [{ scale: opening }] }
            : { opacity: 0 },
        ]}
      >
        <View
          onLayout={({ nativeEvent }) => {
            // Stored before `putBeside` runs, which centres the bubble by it. The layer's own
            // `onLayout` may have placed it with a width of 0, and this second call puts that
            // right.
            bubbleWidth.current = nativeEvent.layout.width;
            putBeside();
          }}
          style={[styles.bubble, { maxWidth }, place?.bubble]}
        >
          <BodyText1 dark style={textStyle}>
            {text}
          </BodyText1>
        </View>
        <View style={[styles.pointer, place?.pointer]} />
      </Animated.View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.close}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * The pointer is a square on its corner, half under the bubble's edge in the same white, so that
 * only a tip shows. Its 12 has to equal `POINTER` in `placeBubble`, which centres it by half that
 * size.
 */
const styles = StyleSheet.create({
  bubble: {
    position: "absolute",
    padding: 12,
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: "0 2px 12px rgba(0, 0, 0, 0.25)",
  },
  pointer: {
    position: "absolute",
    width: 12,
    height: 12,
    backgroundColor: colors.white,
    transform: [{ rotate: "45deg" }],
  },
});
