import { type PropsWithChildren, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { FieldScrollView } from "../keyboard/FieldScrollView";
import { useRoom } from "../windows/AppArea";

type Props = PropsWithChildren<{
  /** For screen readers: its title, as a rule. */
  name: string;
  /** At the head of the card. On iOS it lies over its upper edge. */
  picture?: ReactNode;
  /** The room at the sides of the content. */
  padding: number;
  /** Lies above the middle of the screen, as far as there is room. */
  isRaised?: boolean;
}>;

const liesOverEdge = device.os === "ios";

/** The white card of a dialog. It scrolls when bars and keyboard leave too little room. */
export function DialogCard({ name, picture, padding, isRaised, children }: Props) {
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View
      style={[styles.backdrop, useRoom()]}
      accessibilityViewIsModal
      role="dialog"
      aria-label={name}
    >
      <View style={[styles.card, picture !== undefined && liesOverEdge && styles.lowered]}>
        <FieldScrollView
          style={styles.scroll}
          contentContainerStyle={{ padding, paddingVertical: 22, alignItems: "center" }}
          keyboardShouldPersistTaps="always"
          bounces={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        >
          {picture !== undefined && !liesOverEdge ? (
            <View style={styles.picture}>{picture}</View>
          ) : null}
          {children}
        </FieldScrollView>
        {picture !== undefined && liesOverEdge && !isScrolled ? (
          <View pointerEvents="none" style={[styles.picture, styles.overEdge]}>
            {picture}
          </View>
        ) : null}
      </View>
      {isRaised ? <View style={styles.raising} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: "center",
    paddingHorizontal: 10,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  card: { flexShrink: 1, borderRadius: 4, backgroundColor: colors.white },
  // The picture must not leave the screen when the card fills it.
  lowered: { marginTop: 45 },
  scroll: { flexGrow: 0, borderRadius: 4 },
  picture: { marginTop: 10, marginBottom: 20 },
  overEdge: { position: "absolute", top: -45, alignSelf: "center" },
  // Gives way before the card does.
  raising: { height: 100, flexShrink: 1000 },
});
