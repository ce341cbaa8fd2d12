/*
 * Collects the account details of somebody who signs up for a business, and saves them before the
 * next page opens. The form starts from the invitation and the stored referral code; after that,
 * what is typed lives in the form's own state. NEXT runs saveAccount through useAct: success leads
 * to Home or SignUpOrg, depending on the login state in the store, and failure opens a dialog. If
 * the refusal names the email or the phone as taken, wayOn supplies both the dialog's advice and
 * the link that then appears under that field.
 */
import { useState } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { colors } from "#/domain/constants/colors";
import { isValidEmail } from "#/domain/forms/validators";
import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import type { BusinessAppState } from "#/state/business/reducer";
import { useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { EmailField } from "#/ui/inputs/EmailField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { NameField } from "#/ui/inputs/NameField";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";
import { Terms } from "./Terms";
import { useSaveAccount, whichIsTaken } from "./useSaveAccount";

/**
 * Same sequence as the fields on screen, so a field that moves in the JSX has to move here too.
 * The const assertion keeps the names as literal types.
 */
const order = ["email", "password", "firstName", "lastName", "phone", "referredByCode"] as const;

/** The first page of the sign-up: who books the shifts. */
export function SignUpUserScene() {
  const { params, goBack } = useScreen("SignUpUser");
  const { user: invited } = params;
  const referredByCode = useBusinessState(({ util }) => util.passedReferredByCode);
  // A stored referral code wins over the one in the invitation. It is tested with || and not ??,
  // so an empty stored code also gives way: "" with an invited "ABC" starts the field with "ABC".
  const known = {
    email: invited?.email ?? "",
    password: "",
    firstName: invited?.firstName ?? "",
    lastName: invited?.lastName ?? "",
    phone: formatNational(invited?.phone) ?? "",
    referredByCode: referredByCode || (invited?.referredByCode ?? ""),
  };
  // An invitation can also arrive while the form is open. It changes nothing that was typed.
  const [account, change] = useForm(known);
  const { field, goOn } = useFields(order, account, change);
  const { email, password, firstName, lastName, phone } = account;
  const [isHidden, setIsHidden] = useState(true);
  // Set when a save is refused because of one of these two fields. Focusing either field clears
  // it, so the link goes away as soon as somebody starts to correct the entry.
  const [taken, setTaken] = useState<"email" | "phone">();
  // The success handler needs the login state as it is after the save. It reads the store at that
  // moment, because a value selected during render would be the one from before the request.
  const store = useStore<BusinessAppState>();
  const dialog = useDialog();
  const saveAccount = useSaveAccount(invited);

  /** Whom a colleague has invited has an account already, and never had a password. */
  const wayOn = (field: "email" | "phone") =>
    invited && field === "email"
      ? {
          advice: "You already have an account, please set your password",
          label: "set your password",
          onPress() {
            // The login beneath leads on, once there is a password.
            navigate("Login", { email });
            navigate("ForgotPassword", { email });
          },
        }
      : {
          advice: "You may already have an account, please try to login",
          label: "Login to your account",
          // A taken phone doesn't tell which address its account uses, so the login opens without
          // one. A taken email is handed over and need not be typed again.
          onPress: () => navigate("Login", field === "email" ? { email } : {}),
        };

  // Takes the request, then what follows success, then what follows failure. The phone is kept as
  // it was typed in the form and becomes E.164 only in the copy that is sent; it has to stand
  // after the spread to replace the typed one.
  const { isBusy, run } = useAct(
    () => saveAccount({ ...account, phone: formatE164(phone) }),
    () => {
      // Who has a business already only had to be recognised.
      if (store.getState().me.isLoggedIn) navigate("Home");
      else navigate("SignUpOrg", { email, password });
    },
    (error) => {
      // Undefined for every refusal that isn't about a taken email or phone. The dialog then shows
      // the error text itself, and a link left from an earlier try disappears.
      const field = whichIsTaken(error);
      setTaken(field);
      dialog.show({
        title: "Whoops!",
        subTitle: field ? wayOn(field).advice : error,
        negativeText: "CLOSE",
      });
    },
  );

  // The chain of && yields a string when it reaches the text fields, for example "" while the
  // password is empty, so showButton wraps it in Boolean. The referral code is optional and isn't
  // part of the check.
  const isComplete =
    isValidEmail(email) && isValidNumber(phone) && password && firstName && lastName;

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="CREATE ACCOUNT" showBack onPressLeft={goBack} />
      <ScrollViewContainer isInert={isBusy}>
        <EmailField
          {...field("email")}
          placeholder="EMAIL"
          warningText="Invalid email"
          autoFocus
          onChangeText={(text) => change({ email: text.toLowerCase() })}
          onFocus={() => setTaken(undefined)}
          customWarningComponent={
            taken === "email" ? <AlreadyExists what="e-mail" {...wayOn(taken)} /> : undefined
          }
        />
        <FloatingLabelTextInput
          {...field("password")}
          placeholder="PASSWORD"
          secureTextEntry={isHidden}
          showRevealIcon
          onPressRevealIcon={() => setIsHidden(!isHidden)}
          autoComplete="new-password"
          // While it is shown, a keyboard would learn it, and write other quotes.
          autoCorrect={false}
          keyboardType="ascii-capable"
          autoCapitalize="none"
          onSubmitEditing={() => {
            // A password that was revealed is covered again before the next field takes over, so
            // it doesn't stay readable while the rest is filled in.
            setIsHidden(true);
            goOn("password");
          }}
        />
        <View style={{ flexDirection: "row" }}>
          <NameField {...field("firstName")} placeholder="FIRST NAME" autoComplete="given-name" />
          <NameField {...field("lastName")} placeholder="LAST NAME" autoComplete="family-name" />
        </View>
        <PhoneField
          {...field("phone")}
          warningText="Invalid phone number"
          placeholder="CELL PHONE"
          onComplete={() => goOn("phone")}
          onFocus={() => setTaken(undefined)}
          showAboutIcon
          onPressAboutIcon={() =>
            dialog.show({
              title: "Cell Phone",
              subTitle: "We need your phone number to contact you with alerts about your shifts.",
              negativeText: "OK",
            })
          }
          customWarningComponent={
            taken === "phone" ? <AlreadyExists what="phone number" {...wayOn(taken)} /> : undefined
          }
        />
        <FloatingLabelTextInput
          {...field("referredByCode")}
          placeholder="REFERRAL CODE (OPTIONAL)"
          autoCapitalize="words"
        />
        <Terms />
      </ScrollViewContainer>
      <ActionButtonView
        title="NEXT"
        showButton={Boolean(isComplete)}
        isLoading={isBusy}
        onPress={run}
      />
    </View>
  );
}

/**
 * The result of wayOn is spread into these props, so `advice` arrives as well and is ignored here;
 * the dialog is what uses it.
 */
type AlreadyExistsProps = { what: string; label: string; onPress: () => void };

/**
 * The label ends the sentence, so it has to read on from "please": with "phone number" and "Login
 * to your account" it becomes "This phone number already exists, please Login to your account".
 * Nesting the link inside the outer text keeps both in one flowing line.
 */
const AlreadyExists = ({ what, label, onPress }: AlreadyExistsProps) => (
  <BodyText2 style={{ marginTop: 8, marginHorizontal: 20, color: colors.brandRed }}>
    {`This ${what} already exists, please `}
    <BodyText2 role="link" onPress={onPress} style={{ color: colors.basil }}>
      {label}
    </BodyText2>
  </BodyText2>
);
