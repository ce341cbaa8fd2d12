/*
 * Gives a page in the browser what pulling down gives on a phone: the wheel asks for new content,
 * and a spinner lies over the page while `refreshing` is true.
 */
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from "react-native";

/** Turning the wheel up at the top of a page pulls it down. */
export const RefreshControl = ({ refreshing, onRefresh, style, children }: RefreshControlProps) => (
  <View style={style}>
    <div
      style={{ display: "contents" }}
      onWheel={({ deltaY, currentTarget }) => {
        // The wrapper has no box of its own and can't scroll, so its first child is asked.
        const isAtTop = currentTarget.firstElementChild?.scrollTop === 0;
        if (isAtTop && deltaY < 0 && !refreshing) onRefresh?.();
      }}
    >
      {children}
    </div>
    {refreshing && <ActivityIndicator color="#9C9C9C" style={styles.spinner} />}
  </View>
);

const styles = StyleSheet.create({
  spinner: { position: "absolute", top: 20, alignSelf: "center" },
});
