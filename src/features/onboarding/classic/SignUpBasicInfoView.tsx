/*
 * Collects email, phone, an optional referral code and, from people without an account, a
 * password, and turns them into a worker account. save picks the request from the login state and
 * the stored profile. submit then stores the answers, accepts the terms for those who weren't
 * workers yet, and loads the user again. That user decides between onCreated and another way on,
 * and the choice reaches useAct's success step through the ref `next`.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { isValidEmail } from "#/domain/forms/validators";
import { formatE164, formatToTenDigit, isValidNumber } from "#/domain/phone/phone";
import { isAdmitted } from "#/domain/signUp/steps";
import { settings } from "#/platform/build/configuration";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { EmailField } from "#/ui/inputs/EmailField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import type { FieldScroll } from "#/ui/keyboard/FieldScrollView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";
import { PageLink } from "../PageLink";
import { fetchMe } from "../worker/fetchMe";
import { NewPasswordField } from "../worker/NewPasswordField";
import { tellRefusal, useNewAccount } from "../worker/useNewAccount";
import { useWayOn } from "../worker/useWayOn";

const report = memberOnboardingAnalytics;

/**
 * The referral code is the last input. Scrolling to the end waits this long after its focus, so
 * that the keyboard is already open and the end of the page is measured above it.
 */
const KEYBOARD_TAKES_MS = 500;

/** Whether what was typed has signed them in to an account that they had already. */
const isKnown = ({ type }: ApiResult) => type === WorkerActions.login.success.type;

/** The first page of the classic sign-up: it makes the account, or a Pro of who has one. */
export function SignUpBasicInfoView({ onCreated }: { onCreated: () => void }) {
  const dispatch = useAppDispatch();
  // Undefined unless somebody is logged in, so user data without a login counts as no account.
  const me = useWorkerState((state) => (state.me.isLoggedIn ? ownUser(state) : undefined));
  const profile = useWorkerState(({ onboarding }) => onboarding.profile);
  const invitation = useWorkerState(({ util }) => util.passedReferredByCode);
  const isSocial = profile.isSocial === true;
  // Decides together about the password: with an account, its field isn't shown, it drops out of
  // the field order, and isValid doesn't ask for it.
  const hasAccount = me !== undefined || isSocial;

  // The logged-in user's data goes before the profile kept from earlier. An empty code in the
  // profile gives way to the invitation's, because || skips "" where ?? would keep it.
  const known = {
    email: me?.email ?? profile.email ?? "",
    phone: formatToTenDigit(me?.phone ?? profile.phone),
    password: "",
    referredByCode: profile.referredByCode || (invitation ?? ""),
  };
  const [account, change] = useForm(known);
  // With an account the second entry is false instead of a name, so the order doesn't lead to a
  // password field that isn't on the page.
  const { field, goOn } = useFields(
    ["email", !hasAccount && "password", "phone", "referredByCode"],
    account,
    change,
  );
  const { email, phone, password, referredByCode } = account;

  const dialog = useDialog();
  const newAccount = useNewAccount();
  const findWayOn = useWayOn("Login");

  // Three starting points: a worker is updated, an account without a worker gets one, and
  // everybody else gets a new account. The last case can turn out to be an existing account, which
  // is recognised by the type of the answer and handled after loading the user.
  async function save(): Promise<ApiResult> {
    // An empty code would take the place of the one that they came with.
    const body = { email, phone: formatE164(phone), ...(referredByCode && { referredByCode }) };
    // Has to come before the test for hasAccount, which is true for an existing worker as well and
    // would ask for a second one.
    if (me?.worker) return dispatch(WorkerActions.updateMe(body));
    if (hasAccount) return dispatch(WorkerActions.createWorker(body, isSocial));

    const create = WorkerActions.createWorker({ ...body, password }, false, false);
    // The answer may be the login's success action instead of the creation's. A failure or a plain
    // creation is final here; only the login case needs the checks that follow.
    const created = await newAccount(() => dispatch(create), account);
    if (!isSuccess(created) || !isKnown(created)) return created;
    const user = await dispatch(fetchMe());
    // They had an account all along, without being a Pro.
    if (user && !user.worker) return dispatch(WorkerActions.createWorker(body));
    // What an earlier try has created holds what was typed then.
    if (user && !isAdmitted(user) && formatE164(user.phone) !== body.phone) {
      // A refused correction is returned, so that it is shown. After a successful one, the login's
      // answer is still what goes back, because submit uses its type to tell that the account was
      // known.
      const corrected = await dispatch(WorkerActions.updateMe(body));
      if (!isSuccess(corrected)) return corrected;
    }
    return created;
  }

  // Written while the request runs and read when the success step is called. State wouldn't do:
  // the running call would still see the value from the render in which it began.
  const next = useRef(onCreated);
  const submit = useAct(
    async () => {
      const result = await save();
      // Nothing below may happen after a refusal: no stored answers, no accepted terms, no report.
      if (!isSuccess(result)) return result;
      // These are the values that `known` starts from on the next visit. The password isn't among
      // them and has to be typed again.
      dispatch(WorkerActions.setProfile({ email, phone, referredByCode }));
      // `me` comes from the render in which the button was pressed, so this asks whether they were
      // a worker before the save, not after it.
      if (!me?.worker) await dispatch(WorkerActions.acceptTermsOfService());
      const user = await dispatch(fetchMe());
      const leadOn = user && (await findWayOn(user));
      // Who has applied before, and forgot it, need not do so again.
      next.current = leadOn && isKnown(result) ? leadOn : onCreated;
      // If the user can't be loaded, the report is left out and onCreated still follows, because
      // the save itself has succeeded.
      if (user) {
        const { firstName, lastName } = user;
        KelvoAnalytics.track("accountCreated", {
          firstName,
          lastName,
          email,
          phone,
          referredByCode,
        });
      }
      return result;
    },
    () => next.current(),
    tellRefusal,
  );

  const scroll = useRef<FieldScroll>(null);
  // The handler stands after the spread and replaces one that field() may bring. Each report is
  // sent when editing is submitted, before the focus moves on.
  const reporting = (name: "email" | "password" | "phone", tell: () => void) => ({
    ...field(name),
    onSubmitEditing() {
      tell();
      goOn(name);
    },
  });
  // For example, a valid email and phone with an empty password pass for somebody who has an
  // account, and fail for somebody new.
  const isValid = isValidEmail(email) && isValidNumber(phone) && (hasAccount || password !== "");

  // The email is locked for a social sign-up, provided that the address it came with is valid. The
  // test looks at `known` and not at the typed text, so the field doesn't lock itself while
  // somebody is typing.
  return (
    <>
      <ScrollViewContainer isInert={submit.isBusy} ref={scroll}>
        <EmailField
          {...reporting("email", report.finishedEditingAccountCreationEmail)}
          placeholder={strings.email}
          editable={!isSocial || !isValidEmail(known.email)}
        />
        {hasAccount ? null : (
          <NewPasswordField
            {...reporting("password", report.finishedEditingAccountCreationPassword)}
          />
        )}
        <PhoneField
          {...reporting("phone", report.finishedEditingAccountCreationCellPhone)}
          placeholder={strings.cell_phone}
          autoFocus={isSocial}
          onComplete={() => goOn("phone")}
          showAboutIcon
          onPressAboutIcon={() =>
            dialog.show({
              title: strings.cell_phone,
              subTitle: strings.we_need_your_phone,
              negativeText: strings.ok,
            })
          }
        />
        <FloatingLabelTextInput
          {...field("referredByCode")}
          placeholder={`${strings.referral_code} (${strings.optional})`}
          autoCapitalize="none"
          autoCorrect={false}
          afterFocus={() => setTimeout(() => scroll.current?.scrollToEnd(false), KEYBOARD_TAKES_MS)}
        />
        <Terms />
      </ScrollViewContainer>
      <ActionButtonView
        showButton={isValid}
        title={strings.create_account}
        isLoading={submit.isBusy}
        onPress={submit.run}
      />
    </>
  );
}

/** What a Pro agrees to. */
function Terms() {
  // Undefined while no terms are in the store. The link then leads to the agreement page under
  // WEBSITE_URL, as it does when the stored address is empty.
  const terms = useWorkerState(({ entities }) => Object.values(entities.terms)[0]);
  // Takes the event name first and returns the handler for onOpen, which receives the URL later.
  const opened = (event: string) => (url: string) =>
    KelvoAnalytics.track(event, { action: "onPress", scene: "signUpUser", url });
  return (
    <BodyText2 style={styles.terms}>
      {`${strings.by_creating} `}
      <PageLink
        bold
        title={strings.terms_of_service}
        url={terms?.s3Url || `${settings.WEBSITE_URL}/pro-agreement/`}
        onOpen={opened("openToS")}
      >
        {strings.terms_of_service}
      </PageLink>
      {` ${strings.and} `}
      <PageLink
        bold
        title={strings.privacy_policy}
        url={settings.PRIVACY_POLICY_URL}
        onOpen={opened("openPrivacy")}
      >
        {strings.privacy_policy}
      </PageLink>
    </BodyText2>
  );
}

const styles = StyleSheet.create({ terms: { margin: 20, textAlign: "center" } });
