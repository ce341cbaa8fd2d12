import type { Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useBackKey } from "#/navigation/useBackKey";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import type { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableB";
import { NewSerachBar } from "#/ui/inputs/NewSerachBar";
import { Caption } from "#/ui/typography/Typography";

type Props = {
  ref?: Ref<TextInput>;
  query: string;
  onChange: (query: string) => void;
  placeholder?: string;
  /** From the first press on the field until CANCEL, also while the keyboard is down. */
  isSearching: boolean;
  onSearch: () => void;
  onCancel: () => void;
};

/** The field of a search that takes over the screen until it is cancelled, also with the back key. */
export function ChatSearchBar({
  query,
  onChange,
  placeholder = strings.search,
  isSearching,
  onSearch,
  onCancel,
  ref,
}: Props) {
  useBackKey(isSearching ? onCancel : undefined);
  return (
    <View style={styles.bar}>
      <NewSerachBar
        ref={ref}
        text={query}
        onChangeText={onChange}
        placeholder={placeholder.toUpperCase()}
        onFocus={onSearch}
        style={{ flex: 1 }}
        textStyle={query ? styles.typed : undefined}
      />
      {isSearching ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => {
            hideKeyboard();
            onCancel();
          }}
          style={({ pressed }) => [styles.cancel, pressed && { opacity: 0.2 }]}
        >
          <Caption>{strings.cancel}</Caption>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center" },
  typed: { fontFamily: "ProximaNova-Regular", fontSize: 14 },
  cancel: { marginRight: 16 },
});
