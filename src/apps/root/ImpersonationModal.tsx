/*
 * Asks a staff member for the admin password and exchanges it, with the token from the link, for a
 * session as another user. `start` does the exchange and `useAct` wraps it, supplying the busy
 * flag and passing the outcome to `onDismiss` or `setError`. The window's close request and the
 * Cancel button share `cancel`.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useAppDispatch } from "#/state/hooks";
import { impersonate } from "#/state/impersonation";
import { currentSession } from "#/state/session";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { Header1 } from "#/ui/typography/Typography";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";

type Props = {
  /** From the link that the staff member was given. */
  token: string;
  /**
   * Called after a successful start as well as on cancel, so it says nothing about which of the
   * two happened.
   */
  onDismiss: () => void;
};

/** Lets a staff member see the app as one of its users does. */
export function ImpersonationModal({ token, onDismiss }: Props) {
  const dispatch = useAppDispatch();
  const [password, setPassword] = useState("");
  const [error, setError] = useState("");
  const { paddingBottom } = useRoom();

  // Clears the last message first, so an old error doesn't stand beside a new attempt.
  async function start() {
    setError("");
    // Must be taken before the dispatch: the exchange may put another session in place, and asking
    // afterwards would check that one instead of the one the app was running on.
    const session = currentSession();
    const result = await dispatch(impersonate(token, password));
    // Wherever the app is by now: it must start again, with the new session or without one.
    if (session.aborted) navigate("Splash");
    return result;
  }
  const { isBusy, run } = useAct(start, onDismiss, setError);

  // Ignored while the request runs, since closing the window wouldn't stop the exchange. The back
  // key comes through here too.
  function cancel() {
    if (!isBusy) onDismiss();
  }

  return (
    <Window visible slides onRequestClose={cancel}>
      <FieldScrollView
        covered={paddingBottom}
        keyboardShouldPersistTaps="always"
        style={styles.page}
        contentContainerStyle={{ paddingBottom }}
      >
        <View style={styles.form}>
          <Header1 role="heading" style={styles.title}>
            IMPERSONATION
          </Header1>
          <FloatingLabelTextInput
            secureTextEntry
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="next"
            placeholder="Kelvo admin password"
            value={password}
            onChangeText={(text) => {
              setPassword(text);
              // The message belongs to the password that was sent, so it goes with the first edit.
              setError("");
            }}
          />
          <ActionButtonView fixed title="Start" isLoading={isBusy} onPress={run} />
          <ActionButtonView
            fixed
            title="Cancel"
            type="secondary"
            isDisabled={isBusy}
            onPress={cancel}
          />
        </View>
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      </FieldScrollView>
    </Window>
  );
}

/**
 * The form's fixed height keeps the error text below it in one place.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  form: { height: 340, paddingTop: 50 },
  title: { textAlign: "center" },
  error: {
    marginTop: 35,
    marginHorizontal: 20,
    fontFamily: "ProximaNova-Bold",
    color: colors.pomodoro,
    textAlign: "center",
  },
});
