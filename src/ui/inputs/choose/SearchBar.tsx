import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { TextInput } from "#/platform/inputs/TextInput";
import { useKeyboardHeight } from "#/state/keyboardHeight";
import { strings } from "#/strings/tableB";
import { SearchIcon } from "../../icons/actions";
import { TokenField } from "./TokenField";

/** Reports each letter. While nobody types, the text is a chip that one press removes. */
export function SearchBar({ onSearch }: { onSearch: (text: string) => void }) {
  const [text, setText] = useState("");
  const [isFocused, setIsFocused] = useState(false);
  const isKeyboardUp = useKeyboardHeight() > 0;
  // With a keyboard of its own, a phone shows none.
  const isTyping = isFocused || isKeyboardUp;

  function search(next: string) {
    setText(next);
    onSearch(next);
  }

  return (
    <>
      <View style={styles.row}>
        {text && !isTyping ? (
          <TokenField tag={text} onDelete={() => search("")} />
        ) : (
          <TextInput
            accessibilityLabel={strings.type_name}
            placeholder={strings.type_name}
            placeholderTextColor={colors.steel}
            autoCapitalize="none"
            autoCorrect={false}
            value={text}
            onChangeText={search}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            style={styles.input}
          />
        )}
        <SearchIcon />
      </View>
      <View style={styles.line} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    marginTop: 15,
    marginBottom: 8,
    marginHorizontal: 20,
  },
  // As high as the chip, so that nothing moves when one replaces the other.
  input: {
    flex: 1,
    minHeight: 36,
    paddingVertical: 0,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 16,
    color: colors.blackTitle,
  },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.separator },
});
