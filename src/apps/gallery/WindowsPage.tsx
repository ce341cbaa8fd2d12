/*
 * Stacks windows over a page to show how they overlay each other: a sheet, a page opened from the
 * sheet, and a dialog opened from that page. Below them, a button for each entry of a record opens
 * one ready-made window at a time. Those windows have no visible flag here, so the page opens one
 * by drawing it and closes it by no longer drawing it. Each receives a close callback that clears
 * the chosen name.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { TextInput } from "#/platform/inputs/TextInput";
import { AbuseReportSheet } from "#/shared/abuse/AbuseReportSheet";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1 } from "#/ui/typography/Typography";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";
import { ImpersonationModal } from "../root/ImpersonationModal";
import { NewlyApprovedProsTutorial } from "../worker/windows/NewlyApprovedProsTutorial";
import { Samples } from "./Samples";

/**
 * The cast lets four fields pass for a whole Shift, so any other field read from it is undefined.
 * The values are long, which shows how the modal wraps them.
 */
const gig = {
  locationName: "The Old Boathouse Kitchen and Garden by the River",
  onsiteContactFirstName: "Maximiliana",
  onsiteContactLastName: "Featherstonehaugh",
  onsiteContactTitle: "General Manager",
} as Shift;

/**
 * Resolves at once with the same result whatever it is called with. AbuseReportSheet gets it both
 * for loading reasons and for sending the report, so neither makes a request.
 */
const succeed = async () => ({ type: "SUCCESS", response: {}, payload: {} });

/** Each is open for as long as it is drawn. */
const others: Record<string, (close: () => void) => ReactNode> = {
  "Welcome to a new Pro": (close) => <NewlyApprovedProsTutorial onClose={close} />,
  OnsiteContactModal: (close) => <OnsiteContactModal gig={gig} onClose={close} />,
  "OnsiteContactModal isModal": (close) => <OnsiteContactModal isModal gig={gig} onClose={close} />,
  // Repeating the sentence 30 times makes the content taller than a small screen, so it has to
  // scroll.
  Sheet: (close) => (
    <Sheet
      name="Got it"
      onRequestClose={close}
      foot={<KelvoButton onPress={close}>GOT IT</KelvoButton>}
    >
      <BodyText1>{"What it tells scrolls on a small phone. ".repeat(30)}</BodyText1>
    </Sheet>
  ),
  // The reasons are supplied up front. With needsText as given, OTHER asks for a text and SPAM
  // does not.
  AbuseReportSheet: (close) => (
    <AbuseReportSheet
      reasons={[
        { code: "SPAM", description: "It's spam" },
        { code: "OTHER", description: "Something else that needs more words than one line has" },
      ]}
      loadReasons={succeed}
      needsText={({ code }) => code === "OTHER"}
      report={succeed}
      onClose={close}
    />
  ),
  ImpersonationModal: (close) => <ImpersonationModal token="" onDismiss={close} />,
};

export function WindowsPage() {
  // The sheet and the page above it have separate flags and are siblings in the tree, although the
  // page's button sits inside the sheet. Closing the page therefore leaves the sheet open beneath
  // it.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isPageOpen, setIsPageOpen] = useState(false);
  // Holds one name, so opening another entry replaces the current one. A name that is not a key of
  // others finds no function, and the optional call then draws nothing.
  const [other, setOther] = useState("");
  // Shared by the input on the page and the one in the sheet, so text typed in either shows in
  // both and in the Typed line.
  const [text, setText] = useState("");
  const dialog = useDialog();
  // Comes last in the style arrays of both windows, so its values win over those of ground and
  // page where they overlap.
  const room = useRoom();
  const ask = () =>
    dialog.show({
      title: "Close all?",
      positiveText: "YES",
      negativeText: "NO",
      // YES closes both windows under the dialog together. NO has no handler here, so both flags
      // stay as they were.
      onPressPositive() {
        setIsSheetOpen(false);
        setIsPageOpen(false);
      },
    });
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
      {Object.keys(others).map((name) => (
        <KelvoButton key={name} type="bordered" onPress={() => setOther(name)}>
          {name}
        </KelvoButton>
      ))}
      {others[other]?.(() => setOther(""))}
    </Samples>
  );
}

/**
 * In ground, flex-end pins the sheet to the bottom and the colour dims what lies behind: alpha 90
 * in hex is 144 of 255, about 56 percent black.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end", backgroundColor: "#00000090" },
  sheet: { gap: 12, padding: 17, backgroundColor: colors.white },
  page: { flex: 1, gap: 12, backgroundColor: colors.lavender },
});
