import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_HEIGHT, isLargeScreen, ModalStyle } from "#/domain/constants/sizes";
import { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "../bars/PresentedNavigationBar";
import { KelvoButton } from "../buttons/KelvoButton";
import { KeyboardPlaceholder } from "../keyboard/KeyboardPlaceholder";
import { Window } from "../windows/Window";

type Props = {
  visible: boolean;
  title: string;
  /** The text to edit. */
  text?: string;
  /** Tells texts apart where one page serves several. */
  subject?: string | number;
  maxLength?: number;
  /** DONE was pressed, or the cross. */
  onSubmit: (text: string) => void;
  /** The phone's back key leaves the page without submitting. */
  onRequestClose: () => void;
};

type Draft = { subject: Props["subject"]; of: string; typed: string };

/** A page of its own for a longer text. A draft left with the back key is there at the next opening. */
export function TextModal({ visible, text = "", subject, onSubmit, ...page }: Props) {
  const [draft, setDraft] = useState<Draft | null>(null);
  const isOfThisText = draft?.subject === subject && draft?.of === text;
  return (
    <Window visible={visible} onRequestClose={page.onRequestClose}>
      <Page
        {...page}
        initialText={draft && isOfThisText ? draft.typed : text}
        onChange={(typed) => setDraft({ subject, of: text, typed })}
        onSubmit={(typed) => {
          setDraft(null);
          onSubmit(typed.trim());
        }}
      />
    </Window>
  );
}

type PageProps = Pick<Props, "title" | "maxLength" | "onSubmit"> & {
  initialText: string;
  onChange: (typed: string) => void;
};

/** What is typed here stays, also when the text changes elsewhere in the meantime. */
function Page({ title, maxLength = 100_000, initialText, onChange, onSubmit }: PageProps) {
  const [typed, setTyped] = useState(initialText);
  const submit = () => onSubmit(typed);
  return (
    <View style={[ModalStyle.container, styles.page]}>
      <PresentedNavigationBar title={title} showClose onPressLeft={submit} />
      <TextInput
        accessibilityLabel={title}
        autoFocus
        multiline
        // Above the keyboard there is room for a few lines only.
        maxFontSizeMultiplier={1.3}
        maxLength={maxLength}
        value={typed}
        onChangeText={(text) => {
          setTyped(text);
          onChange(text);
        }}
        style={styles.input}
      />
      <View style={styles.rest} />
      <KeyboardPlaceholder>
        <KelvoButton style={styles.done} textStyle={{ opacity: 1 }} onPress={submit}>
          {strings.done}
        </KelvoButton>
      </KeyboardPlaceholder>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  input: {
    height: isLargeScreen ? 200 : 180,
    flexShrink: 1,
    marginTop: 10,
    marginHorizontal: 20,
    fontFamily: "ProximaNova-Regular",
    fontSize: 28,
    lineHeight: 35,
    letterSpacing: 0.8,
    color: colors.blackTitle,
    textAlignVertical: "top",
  },
  rest: { flex: 1 },
  done: { minHeight: ACTION_BUTTON_HEIGHT },
});
