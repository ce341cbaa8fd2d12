/*
 * Collects name, email, phone and, for those without an account, a password, then creates or
 * updates the user and opens what comes next. Submitting saves first, reads the user back, stores
 * the profile and the step reached, and reports the account; only then is the next screen chosen.
 * That choice waits in a ref until the whole act has ended. Someone already signed in, or with a
 * social profile, takes the same path without the password.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { identifyWith3rdPartyTools } from "#/analytics/identify";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import { formatToTenDigit, isValidNumber } from "#/domain/phone/phone";
import type { User } from "#/domain/records/user";
import { getOnboardingStep, isAdmitted } from "#/domain/signUp/steps";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import { isSuccess } from "#/state/api/call";
import { acceptVersion } from "#/state/api/request";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { PageTitle } from "#/ui/display/PageTitle";
import { useAct } from "#/ui/hooks/useAct";
import { EmailField } from "#/ui/inputs/EmailField";
import { NameField } from "#/ui/inputs/NameField";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { BodyText2 } from "#/ui/typography/Typography";
import { PageLink } from "../../PageLink";
import { fetchMe } from "../fetchMe";
import { NewPasswordField } from "../NewPasswordField";
import { useLeaveSignUp } from "../useLeaveSignUp";
import { tellRefusal, useNewAccount } from "../useNewAccount";
import { usePhoneCheck } from "../usePhoneCheck";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";
import { goToCorvaneSignUp } from "./goToCorvaneSignUp";

const report = memberOnboardingAnalytics;

/** The first step: name, email and phone. */
export function AccountCreationStep() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const me = useWorkerState((state) => state.me);
  const user = useWorkerState(ownUser);
  const profile = useWorkerState(({ onboarding }) => onboarding.profile);
  const referredByCode = useWorkerState(({ util }) => util.passedReferredByCode);
  const isSocial = profile.isSocial === true;
  // `||` lets an empty profile value give way to the stored user: "" in the profile and "Ann" in
  // the user start the field with "Ann".
  const [account, change] = useForm({
    firstName: profile.firstName || (user?.firstName ?? ""),
    lastName: profile.lastName || (user?.lastName ?? ""),
    email: profile.email || (user?.email ?? ""),
    phone: formatToTenDigit(profile.phone || user?.phone),
    password: "",
  });
  const { firstName, lastName, email, phone, password } = account;
  // Fixed at the first render, unlike `hasAccount`, which follows the store: a login during the
  // submit then leaves the autofocus choice alone.
  const [wasSignedIn] = useState(me.isLoggedIn === true);
  const hasAccount = me.isLoggedIn === true || isSocial;
  // The names stand in the order of the screen, and `false` takes the place of a field that can't
  // be typed in. For a social user, phone follows lastName and is the last.
  const { field, goOn } = useFields(
    ["firstName", "lastName", !isSocial && "email", "phone", !hasAccount && "password"],
    account,
    change,
  );
  const newAccount = useNewAccount();
  const findPhoneCheck = usePhoneCheck();

  async function save() {
    // An empty code would take the place of the one that they came with.
    const referral = referredByCode ? { referredByCode } : {};
    const body = { email, firstName, lastName, phone, ...referral };
    if (!hasAccount) {
      const create = () => dispatch(WorkerActions.createNewUser({ ...body, password }));
      return newAccount(create, account);
    }
    // Matters only to the update of an existing account. Anything but `true`, also a missing
    // experiment, sends the request without `acceptVersion`.
    const isChecked = me.experiments.PhoneVerification?.phoneVerificationEnabled === true;
    return dispatch(WorkerActions.updateMe(body, isChecked ? acceptVersion : {}));
  }

  // Set during the act and called after it. The act itself returns only the result of a request,
  // so the way on needs a place of its own.
  const next = useRef<(() => void) | null>(null);
  const submit = useAct(
    async () => {
      const result = await save();
      if (!isSuccess(result)) return result;
      // Read from the store now, as `me` from the render is older than the save and may lack the
      // id of someone just created.
      const userId = getState().me.id ?? 0;
      const typed = { id: userId, firstName, lastName, email, phone };
      // When `fetchMe` yields nothing, what was typed stands in and the sign-up goes on. It holds
      // no `phoneVerified`, so the phone then counts as not verified.
      const created: Partial<User> = (await dispatch(fetchMe())) ?? typed;
      dispatch(WorkerActions.setProfile({ firstName, lastName, email, phone }));
      // So that the next start goes on from here.
      dispatch(WorkerActions.setRegistrationPage(getOnboardingStep(created)));
      identifyWith3rdPartyTools(created);
      report.accountCreated({
        performedByUserId: userId,
        firstName,
        lastName,
        email,
        phone,
        referredByCode,
      });
      dispatch(WorkerActions.acceptMemberTermsOfService({ user: created }));
      // Who had an account all along, and forgot it.
      if (isAdmitted(created)) {
        next.current = () => navigate("Experiment");
        return result;
      }
      // What an earlier try has created holds what was typed then.
      if (result.type === WorkerActions.login.success.type) {
        // A login as the result means that no new account was created from this form, so the names
        // and the phone are sent now. If that fails, the act ends before `next` is set.
        const corrected = await dispatch(WorkerActions.updateMe({ firstName, lastName, phone }));
        if (!isSuccess(corrected)) return corrected;
      }
      const checkPhone = await findPhoneCheck({ email, userId });
      // The verified one may be the number that they had before.
      const phoneVerified =
        created.phoneVerified && formatToTenDigit(created.phone) === formatToTenDigit(phone);
      // Verified counts only for the same number, compared in ten-digit form: with 5550100123
      // stored as verified and 5550100199 typed, `phoneVerified` is false.
      const known = { firstName, lastName, email, phone, phoneVerified };
      next.current = () =>
        goToCorvaneSignUp(known, { fromScene: "AccountCreation", phoneNumber: phone }, checkPhone);
      return result;
    },
    () => next.current?.(),
    tellRefusal,
  );

  const { leave, isLeaving } = useLeaveSignUp();

  // A name made of spaces counts as missing. The password matters only to those without an
  // account, and here it just has to be non-empty.
  const isValid =
    isValidEmail(email) &&
    isValidNumber(phone) &&
    Boolean(firstName.trim() && lastName.trim() && (password || hasAccount));

  return (
    <CorvaneOnboardingStep
      showBack
      onBack={leave}
      nextText={stringsB.create_account_cta}
      isDisabled={!isValid}
      isLoading={submit.isBusy || isLeaving}
      onNext={submit.run}
    >
      <PageTitle
        title={stringsB.create_account_title}
        subtitle={stringsB.create_account_subtitle}
      />
      <NameField
        {...field("firstName")}
        placeholder={stringsB.first_name}
        autoFocus={!wasSignedIn && !isSocial}
        autoComplete="given-name"
        onFocus={report.startedEditingAccountCreationFirstName}
      />
      <NameField
        {...field("lastName")}
        placeholder={stringsB.last_name}
        autoComplete="family-name"
        onFocus={report.startedEditingAccountCreationLastName}
      />
      <EmailField
        {...field("email")}
        placeholder={stringsB.email}
        editable={!isSocial}
        onFocus={report.startedEditingAccountCreationEmail}
        onSubmitEditing={() => {
          report.finishedEditingAccountCreationEmail();
          // This handler stands after the spread and replaces any that `field` gives, so the move
          // to the phone has to be asked for here.
          goOn("email");
        }}
      />
      <PhoneField
        {...field("phone")}
        placeholder={stringsB.phone_number}
        autoFocus={isSocial && !wasSignedIn}
        onComplete={hasAccount ? undefined : () => goOn("phone")}
        onFocus={report.startedEditingAccountCreationCellPhone}
      />
      {hasAccount ? null : (
        <NewPasswordField {...field("password")} onSubmitEditing={() => isValid && submit.run()} />
      )}
      <Terms />
    </CorvaneOnboardingStep>
  );
}

/**
 * The sentence is put together from pieces, with the spaces and the full stop written here. The
 * last two links share their title and visible word, and differ in the page and in what is
 * reported.
 */
const Terms = () => (
  <View style={styles.terms}>
    <BodyText2 style={{ textAlign: "center" }}>
      {`${strings.by_creating} `}
      <PageLink
        title={strings.privacy_policy}
        url={settings.PRIVACY_POLICY_URL}
        onOpen={report.openedPrivacyPolicy}
      >
        {strings.privacy_policy}
      </PageLink>
      {` ${strings.and_its_terms_of_service} `}
      <PageLink
        title={strings.terms_of_service}
        url={settings.RECRUITING_AGREEMENT_URL}
        onOpen={report.openedRecruitingAgreementTermsOfService}
      >
        {strings.here}
      </PageLink>
      {` ${strings.and} `}
      <PageLink
        title={strings.terms_of_service}
        url={settings.OPERATOR_AGREEMENT_URL}
        onOpen={report.openedOperatorAgreementTermsOfService}
      >
        {strings.here}
      </PageLink>
      .
    </BodyText2>
  </View>
);

const styles = StyleSheet.create({ terms: { margin: 20 } });
