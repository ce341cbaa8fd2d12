/*
 * Draws a login form whose values live with the caller: each keystroke goes out through a callback
 * and returns as a prop. The submit key in the email field moves on to the password, and there it
 * signs in just as the button does. While a login is under way, the fields and the link are locked
 * and the button shows that it is loading.
 */
import { type ComponentProps, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import type { TextInput } from "#/platform/inputs/TextInput";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1 } from "#/ui/typography/Typography";

/**
 * The two picked props are not used here. They pass through `...action` to the button, whose own
 * types they keep.
 */
type Props = Pick<ComponentProps<typeof ActionButtonView>, "isDisabled" | "showButton"> & {
  /** Only the worker app speaks Spanish here. */
  texts: { signIn: string; email: string; password: string; forgotPassword: string };
  /**
   * Also handed to the "ForgotPassword" screen, so what was typed here is available there.
   */
  email: string;
  password: string;
  onChangeEmail: (email: string) => void;
  onChangePassword: (password: string) => void;
  isBusy: boolean;
  /**
   * Called by the button and by the submit key of the password field. `isDisabled` reaches only
   * the button.
   */
  signIn: () => void;
  goBack: () => void;
};

/** Email, password and the way out for who has forgotten it: the login of both apps. */
export function LoginPage({
  texts,
  email,
  password,
  onChangeEmail,
  onChangePassword,
  isBusy,
  signIn,
  goBack,
  ...action
}: Props) {
  // Lets the email field pass the focus on. The email field has `submitBehavior="submit"`, so it
  // doesn't blur by itself and the keyboard stays open during the change. The ref is null until
  // the field is mounted, hence the `?.` where it is used.
  const passwordField = useRef<TextInput>(null);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={texts.signIn} showBack onPressLeft={goBack} />
      <ScrollViewContainer>
        <FloatingLabelTextInput
          placeholder={texts.email}
          showFloatingLabel={false}
          textAlign="center"
          keyboardType="email-address"
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
          readOnly={isBusy}
          returnKeyType="next"
          submitBehavior="submit"
          value={email}
          onChangeText={onChangeEmail}
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <FloatingLabelTextInput
          ref={passwordField}
          placeholder={texts.password}
          showFloatingLabel={false}
          textAlign="center"
          secureTextEntry
          autoComplete="current-password"
          autoCapitalize="none"
          readOnly={isBusy}
          returnKeyType="done"
          value={password}
          onChangeText={onChangePassword}
          onSubmitEditing={signIn}
        />
        <Pressable
          role="link"
          disabled={isBusy}
          onPress={() => navigate("ForgotPassword", { email })}
          style={({ pressed }) => [styles.link, pressed && { opacity: 0.2 }]}
        >
          <BodyText1 style={[styles.label, isBusy && { color: colors.smoke }]}>
            {texts.forgotPassword}
          </BodyText1>
        </Pressable>
      </ScrollViewContainer>
      <ActionButtonView title={texts.signIn} isLoading={isBusy} onPress={signIn} {...action} />
    </View>
  );
}

/**
 * `alignSelf` shrinks the link to its text and padding, so the empty space to its left takes no
 * presses.
 */
const styles = StyleSheet.create({
  link: { alignSelf: "flex-end", paddingVertical: 16, paddingHorizontal: 20 },
  label: { color: colors.basil, textAlign: "right" },
});
