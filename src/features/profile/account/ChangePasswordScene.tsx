/*
 * Lets a signed-in person replace their password by typing the present one once and the new one
 * twice. The three texts live in one form, which decides when the save button shows. Pressing it
 * first compares the two new entries, and a match starts `save`. That sends the change together
 * with a lookup that can try the new password if the outcome stays unclear. While `save` is busy
 * the inputs are inert and the button shows its loading state.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { type ApiResult, isSuccess, isUndone } from "#/state/api/call";
import { carryOut, type Lookup, whether } from "#/state/carryOut";
import type { Thunk } from "#/state/dispatch";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { PasswordActions } from "#/state/passwords";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

/**
 * Holds for the present password as well as for the new one: "abc" in either keeps the button
 * away, "abcd" is enough.
 */
const MIN_LENGTH = 4;

/** A new password for who knows the present one. */
export function ChangePasswordScene() {
  const { goBack } = useScreen("ChangePassword");
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  // Two shapes of state can stand behind this screen. The one with `entities` needs `ownUser` to
  // find the user, the other keeps the user at `me.user`. Without a user the email is undefined.
  const email = useSharedState(
    (state) => ("entities" in state ? ownUser(state) : state.me.user)?.email,
  );
  const [form, change] = useForm({ current: "", next: "", confirmation: "" });
  const { current, next, confirmation } = form;
  const { field, begin } = useFields(["current", "next", "confirmation"], form, change);
  const view = "changePassword";

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    KelvoAnalytics.screen("changePassword");
    // Leaving within the half second clears the timer, so `begin` is not called for a screen that
    // is gone.
    const timer = setTimeout(begin, 500);
    return () => clearTimeout(timer);
  }, []);

  const save = useAct(
    async () => {
      // The request and the later lookup take `next` from the same render, so both speak of the
      // same password whatever the form holds by then.
      const body = { oldPassword: current, newPassword: next };
      // Written by `send` and read by `isChanged`. It belongs to one run, so a refusal in an
      // earlier attempt can't keep the lookup from asking in the next.
      let isUnchanged = false;
      const send: Thunk<Promise<ApiResult>> = async () => {
        const result = await dispatch(PasswordActions.updateMePassword(body));
        // A success leaves this false. Among failures, just those that `isUndone` confirms set it,
        // and `isChanged` then answers false without trying a sign-in.
        isUnchanged = !isSuccess(result) && isUndone(result);
        return result;
      };
      // After a lost answer the new password tells whether it counts already. After a refusal this would
      // only be a failed sign-in, and servers may lock the account after some.
      const isChanged: Lookup = async () =>
        !isUnchanged &&
        dispatch(whether(PasswordActions.tryPassword(email ?? "", next), () => true));
      const result = await dispatch(carryOut(send, isChanged, "password"));
      const outcome = isSuccess(result) ? "success" : "fail";
      KelvoAnalytics.track("savePassword", { result: outcome, view });
      return result;
    },
    {
      news: () => ({
        title: "Success!",
        subTitle: "Your password has been updated",
        positiveText: "OK",
      }),
      goOn: goBack,
    },
    (error, { isInDoubt }) =>
      openNext({
        title: "Error",
        titleColor: colors.brandRed,
        // It may count already. Nobody should go on with the old one because of this text.
        subTitle: isInDoubt ? error : "Password change failed. Please try again",
        positiveText: "OK",
      }),
  );

  function submit() {
    // Nothing is sent on a mismatch, and the form keeps what was typed: "abcd" against "abce"
    // opens the dialog and can be corrected.
    if (next === confirmation) return save.run();
    const modal = { modalType: "error", modalMessage: "Password mismatch", view };
    KelvoAnalytics.track("viewedModal", modal);
    dialog.show({
      title: "Invalid Password",
      subTitle: "Password mismatch. Please try again",
      negativeText: "CLOSE",
    });
  }

  const look = { small: true, secureTextEntry: true, header: 10 };
  // One character of confirmation is enough here. With "abcd" and "a" the button shows, and
  // `submit` explains the mismatch, which a hidden button could not.
  const canSave =
    current.length >= MIN_LENGTH && next.length >= MIN_LENGTH && confirmation.length > 0;
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="CHANGE PASSWORD" showBack onPressLeft={goBack} />
      <ScrollViewContainer isInert={save.isBusy}>
        <FloatingLabelTextInput
          {...look}
          {...field("current")}
          placeholder="CURRENT PASSWORD"
          autoComplete="current-password"
        />
        <FloatingLabelTextInput
          {...look}
          {...field("next")}
          placeholder="NEW PASSWORD"
          autoComplete="new-password"
        />
        <FloatingLabelTextInput
          {...look}
          {...field("confirmation")}
          placeholder="CONFIRM NEW PASSWORD"
          autoComplete="new-password"
        />
      </ScrollViewContainer>
      <ActionButtonView
        title="SAVE"
        showButton={canSave}
        isLoading={save.isBusy}
        onPress={submit}
      />
    </View>
  );
}
