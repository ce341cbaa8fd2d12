/*
 * Keeps the two typed values in local state and hands them to useSignIn when the button or the
 * keyboard's submit key is pressed. Both go through the same run of useAct, whose isBusy disables
 * the button and puts a spinner in it. The isProApp flag decides the title as well as the screen
 * that comes next.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_HEIGHT } from "#/domain/constants/sizes";
import { navigate } from "#/navigation/navigation";
import { isProApp } from "#/platform/client";
import { onKeyboard } from "#/platform/keyboard";
import { TextInput } from "#/platform/TextInput";
import { strings } from "#/strings/tableA";
import { useAct } from "#/ui/hooks/useAct";
import { useSignIn } from "./useSignIn";

/** A plain sign-in form, until the real first screens of both apps are built. */
export function PlainSignIn() {
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  // Takes the place of the bottom padding of 24 in styles.scene. The content is centred, so it
  // moves by half of this: a keyboard of 300 lifts it by 150.
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  // What onKeyboard returns goes to React as the cleanup of the effect. The empty list keeps
  // typing, which renders the form again, from subscribing anew.
  useEffect(() => onKeyboard(setKeyboardHeight), []);

  const signIn = useSignIn();
  // Only the email is trimmed: a space at either end of a password may be part of it.
  const { isBusy, run } = useAct(
    () => signIn(email.trim(), password),
    () => (isProApp ? navigate("Experiment") : navigate("Home")),
  );

  return (
    <View style={[styles.scene, { paddingBottom: keyboardHeight }]}>
      <Text style={styles.title}>{isProApp ? "Kelvo for Pros" : "Kelvo for Business"}</Text>
      <TextInput
        style={styles.field}
        placeholder={strings.email}
        placeholderTextColor={colors.detailText}
        autoCapitalize="none"
        keyboardType="email-address"
        value={email}
        onChangeText={setEmail}
      />
      <TextInput
        style={styles.field}
        placeholder={strings.password}
        placeholderTextColor={colors.detailText}
        secureTextEntry
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={run}
      />
      <Pressable accessibilityRole="button" disabled={isBusy} style={styles.button} onPress={run}>
        {isBusy ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <Text style={styles.buttonText}>{strings.sign_in}</Text>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, justifyContent: "center", gap: 12, padding: 24, backgroundColor: colors.white },
  title: { fontSize: 22, fontWeight: "700", color: colors.blackTitle, marginBottom: 12 },
  field: {
    height: 48,
    paddingHorizontal: 12,
    fontSize: 16,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 4,
  },
  button: {
    height: ACTION_BUTTON_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: colors.basil,
  },
  buttonText: { fontSize: 16, fontWeight: "700", color: colors.white },
});
