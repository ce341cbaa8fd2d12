import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { identifyWith3rdPartyTools } from "#/analytics/identify";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import { formatToTenDigit, isValidNumber } from "#/domain/phone/phone";
import type { User } from "#/domain/records/user";
import { getOnboardingStep, isAdmitted } from "#/domain/signUp/steps";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import type { TextInput } from "#/platform/inputs/TextInput";
import { isSuccess } from "#/state/api/call";
import { acceptVersion } from "#/state/api/request";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import { PageTitle } from "#/ui/display/PageTitle";
import { useAct } from "#/ui/hooks/useAct";
import { EmailField } from "#/ui/inputs/EmailField";
import { NameField } from "#/ui/inputs/NameField";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { BodyText2 } from "#/ui/typography/Typography";
import { PageLink } from "../../PageLink";
import { fetchMe } from "../fetchMe";
import { NewPasswordField } from "../NewPasswordField";
import { useLeaveSignUp } from "../useLeaveSignUp";
import { isTaken, useNewAccount } from "../useNewAccount";
import { usePhoneCheck } from "../usePhoneCheck";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";
import { goToCorvaneSignUp } from "./goToCorvaneSignUp";

const report = memberOnboardingAnalytics;

/** The first step: name, email and phone. */
export function AccountCreationStep() {
  const dispatch = useAppDispatch();
  const me = useWorkerState((state) => state.me);
  const user = useWorkerState(({ entities }) => entities.user?.[me.id ?? 0]);
  const profile = useWorkerState(({ onboarding }) => onboarding.profile);
  const referredByCode = useWorkerState(({ util }) => util.passedReferredByCode);
  const isSocial = profile.isSocial === true;
  // What was typed stays when a late answer brings the stored values.
  const [typed, setTyped] = useState<Partial<typeof known>>({});
  const known = {
    firstName: profile.firstName || (user?.firstName ?? ""),
    lastName: profile.lastName || (user?.lastName ?? ""),
    email: profile.email || (user?.email ?? ""),
    phone: formatToTenDigit(profile.phone || user?.phone),
    password: "",
  };
  const account = { ...known, ...typed };
  const { firstName, lastName, email, phone, password } = account;
  const [wasSignedIn] = useState(me.isLoggedIn === true);
  const hasAccount = me.isLoggedIn === true || isSocial;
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
    const isChecked = me.experiments.PhoneVerification?.phoneVerificationEnabled === true;
    return dispatch(WorkerActions.updateMe(body, isChecked ? acceptVersion : {}));
  }

  const next = useRef<(() => void) | null>(null);
  const submit = useAct(
    async () => {
      const result = await save();
      if (!isSuccess(result)) return result;
      const created: Partial<User> = (await dispatch(fetchMe())) ?? { ...account, id: undefined };
      const userId = created.id ?? 0;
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
      const checkPhone = await findPhoneCheck({ email, userId });
      const { phoneVerified } = created;
      const known = { firstName, lastName, email, phone, phoneVerified };
      next.current = () =>
        goToCorvaneSignUp(known, { fromScene: "AccountCreation", phoneNumber: phone }, checkPhone);
      return result;
    },
    () => next.current?.(),
    (error) =>
      openNext({
        title: strings.whoops,
        subTitle: isTaken(error) ? strings.you_may_already_have : error,
        negativeText: strings.close,
      }),
  );

  const { leave, isLeaving } = useLeaveSignUp();

  const isValid =
    isValidEmail(email) &&
    isValidNumber(phone) &&
    Boolean(firstName.trim() && lastName.trim() && (password || hasAccount));

  const set = (field: keyof typeof known) => (text: string) =>
    setTyped((last) => ({ ...last, [field]: text }));
  const fields = {
    lastName: useRef<TextInput>(null),
    email: useRef<TextInput>(null),
    phone: useRef<TextInput>(null),
    password: useRef<TextInput>(null),
  };
  const leadsTo = (field: keyof typeof fields) => ({
    returnKeyType: "next" as const,
    submitBehavior: "submit" as const,
    onSubmitEditing: () => fields[field].current?.focus(),
  });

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
        placeholder={stringsB.first_name}
        autoFocus={!wasSignedIn && !isSocial}
        autoComplete="given-name"
        value={firstName}
        onChangeText={set("firstName")}
        onFocus={report.startedEditingAccountCreationFirstName}
        {...leadsTo("lastName")}
      />
      <NameField
        ref={fields.lastName}
        placeholder={stringsB.last_name}
        autoComplete="family-name"
        value={lastName}
        onChangeText={set("lastName")}
        onFocus={report.startedEditingAccountCreationLastName}
        {...leadsTo("email")}
      />
      <EmailField
        ref={fields.email}
        placeholder={stringsB.email}
        editable={!isSocial}
        value={email}
        onChangeText={set("email")}
        onFocus={report.startedEditingAccountCreationEmail}
        {...leadsTo("phone")}
        onSubmitEditing={() => {
          report.finishedEditingAccountCreationEmail();
          fields.phone.current?.focus();
        }}
      />
      <PhoneField
        ref={fields.phone}
        placeholder={stringsB.phone_number}
        autoFocus={isSocial && !wasSignedIn}
        value={phone}
        onChangeText={(text) => {
          set("phone")(text);
          if (isValidNumber(text)) fields.password.current?.focus();
        }}
        onFocus={report.startedEditingAccountCreationCellPhone}
        {...leadsTo("password")}
      />
      {hasAccount ? null : (
        <NewPasswordField
          ref={fields.password}
          value={password}
          onChangeText={set("password")}
          returnKeyType="done"
          onSubmitEditing={() => isValid && submit.run()}
        />
      )}
      <Terms />
    </CorvaneOnboardingStep>
  );
}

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
