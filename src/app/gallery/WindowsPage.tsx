/*
 * Stacks the kinds of windows on top of each other to show that they layer and close properly. The
 * page's button opens a sheet, the sheet opens a full page, and the page opens a dialog whose YES
 * closes both windows below. Visibility lives here in one flag per window, and a window asks for
 * its own closing through `onRequestClose`. The typed text is shared by an input on the page and
 * one inside the sheet, so typing in either shows in both.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { TextInput } from "#/platform/TextInput";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { BodyText1 } from "#/ui/typography/Typography";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";
import { NewlyApprovedProsTutorial } from "../worker/windows/NewlyApprovedProsTutorial";
import { Samples } from "./Samples";

export function WindowsPage() {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isPageOpen, setIsPageOpen] = useState(false);
  const [isWelcomeOpen, setIsWelcomeOpen] = useState(false);
  const [text, setText] = useState("");
  const dialog = useDialog();
  // Goes last in the style arrays of both windows, so its values win over `ground` and `page`
  // where they overlap.
  const room = useRoom();
  const ask = () =>
    dialog.show({
      title: "Close all?",
      positiveText: "YES",
      negativeText: "NO",
      // Both flags have to fall: the page lies above the sheet, and clearing one alone would leave
      // the other window open. NO has no handler, so the two flags stay as they are.
      onPressPositive() {
        setIsSheetOpen(false);
        setIsPageOpen(false);
      },
    });
  // The two `Window`s stay mounted and are switched by `visible`, whereas the tutorial is mounted
  // only while open and so starts afresh each time.
  return (
    <Samples>
      <KelvoButton onPress={() => setIsSheetOpen(true)}>A sheet</KelvoButton>
      <TextInput value={text} onChangeText={setText} style={{ padding: 8, borderWidth: 1 }} />
      <Window slides visible={isSheetOpen} onRequestClose={() => setIsSheetOpen(false)}>
        <View style={[styles.ground, room]}>
          <View style={styles.sheet}>
            <BodyText1>{`Typed: ${text}`}</BodyText1>
            <TextInput value={text} onChangeText={setText} style={{ padding: 8, borderWidth: 1 }} />
            <KelvoButton onPress={() => setIsPageOpen(true)}>A page above</KelvoButton>
            <KelvoButton type="bordered" onPress={() => setIsSheetOpen(false)}>
              Close
            </KelvoButton>
          </View>
        </View>
      </Window>
      <Window visible={isPageOpen} onRequestClose={() => setIsPageOpen(false)}>
        <View style={[styles.page, room]}>
          <KelvoButton onPress={ask}>A dialog above</KelvoButton>
          <KelvoButton type="bordered" onPress={() => setIsPageOpen(false)}>
            Close
          </KelvoButton>
        </View>
      </Window>
      <KelvoButton onPress={() => setIsWelcomeOpen(true)}>Welcome to a new Pro</KelvoButton>
      {isWelcomeOpen ? <NewlyApprovedProsTutorial onClose={() => setIsWelcomeOpen(false)} /> : null}
    </Samples>
  );
}

/**
 * `ground` fills the window and pushes the sheet to the bottom edge; its last two hex digits are
 * the opacity, 0x90 of 0xFF or about 56%.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end", backgroundColor: "#00000090" },
  sheet: { gap: 12, padding: 17, backgroundColor: colors.white },
  page: { flex: 1, gap: 12, backgroundColor: colors.lavender },
});
