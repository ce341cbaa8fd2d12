/*
 * Collects birthday, mailing address and an optional referral code, starting from what the store
 * knows of the user. Submitting first has the address located, then creates the worker if there is
 * none yet, and last saves the details on it. The roles scene follows when that has worked. While
 * this runs, the fields are inert and the button shows that it is loading.
 */
import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { birthdayToStore, storedBirthday } from "#/domain/signUp/birthday";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import {
  isAddressComplete,
  MailingAddressFields,
  mailingAddressOf,
} from "#/shared/places/address/MailingAddressFields";
import { useLocateAddress } from "#/shared/places/address/useLocateAddress";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import type { FieldScroll } from "#/ui/keyboard/FieldScrollView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";
import { BirthdayField } from "../person/BirthdayField";
import { ApplicationStep } from "./ApplicationStep";

/**
 * The scroll to the referral code waits this long after the focus, so that the keyboard has taken
 * its room before the end of the page is looked for.
 */
const KEYBOARD_TAKES_MS = 500;

/** The first step of the application in the gigs tab. */
export function PersonalInfoScene() {
  const { goBack } = useScreen("PersonalInfo");
  const dispatch = useAppDispatch();
  // Submitting reads the user from here, not from the render, which may be older than the last
  // answer of the servers.
  const store = useStore<WorkerAppState>();
  const firstName = useWorkerState(({ me }) => me.firstName);
  const user = useWorkerState(ownUser);
  // The stored values are read on the first render only, so a later change of the user in the
  // store doesn't overwrite what is being typed.
  const [birthday, setBirthday] = useState(() => storedBirthday(user?.worker?.ivDOB));
  // Changes are merged into the latest address, not the rendered one. If a city and a zip arrive
  // one right after the other, both stay.
  const [address, setAddress] = useState(() => mailingAddressOf(user?.worker));
  const [referredByCode, setReferredByCode] = useState(user?.referredByCode ?? "");
  const locate = useLocateAddress();
  const scroll = useRef<FieldScroll>(null);
  useEffect(() => gigOnboardingAnalytics.personalInfo(), []);

  const submit = useAct(
    async () => {
      // Comes before the requests that write, so an address that can't be located leaves no worker
      // behind.
      const located = await locate(address);
      if (!located) return null;
      // An empty code would take the place of the one that they came with.
      const referral = referredByCode ? { referredByCode } : {};
      // An earlier try may have made the worker already.
      const { firstName, lastName, email, worker } = ownUser(store.getState()) ?? {};
      // The worker has to exist before the update below can fill it in. If the creation worked but
      // the update failed, the next try finds the worker in the store and goes straight to the
      // update.
      if (!worker) {
        const created = await dispatch(
          WorkerActions.createWorker({ firstName, lastName, email, ...referral }),
        );
        // A failed creation becomes the result of the whole try, and the update isn't sent.
        if (!isSuccess(created)) return created;
      }
      // The referral code goes along here as well, because a worker who exists already skips the
      // creation. With the code "AB12" a new worker sends it twice, an existing one once.
      return dispatch(
        WorkerActions.updateMe({
          ...referral,
          worker: { address: located, birthday: birthdayToStore(birthday) },
        }),
      );
    },
    () => navigate("ChooseRoles"),
  );

  return (
    <ApplicationStep
      step={1}
      title={strings.gig_onboarding_birthday_scene_header(firstName)}
      subtitle={strings.gig_onboarding_birthday_scene_subtext}
      onBack={goBack}
      button={
        <ActionButtonView
          title={strings.next_choose_your_roles.toUpperCase()}
          isDisabled={birthday === "" || !isAddressComplete(address)}
          isLoading={submit.isBusy}
          onPress={submit.run}
        />
      }
    >
      <ScrollViewContainer isInert={submit.isBusy} ref={scroll} keyboardDismissMode="on-drag">
        <BirthdayField birthday={birthday} onChange={setBirthday} />
        <MailingAddressFields
          placeholder={strings.mailing_address}
          address={address}
          onChange={(changes) => setAddress((last) => ({ ...last, ...changes }))}
        />
        <BodyText2 style={{ margin: 20, marginBottom: 0 }}>
          {strings.gig_onboarding_birthday_scene_address_description}
        </BodyText2>
        <FloatingLabelTextInput
          placeholder={`${strings.referral_code} (${strings.optional})`}
          autoCapitalize="words"
          returnKeyType="done"
          value={referredByCode}
          onChangeText={setReferredByCode}
          afterFocus={() => setTimeout(() => scroll.current?.scrollToEnd(false), KEYBOARD_TAKES_MS)}
        />
      </ScrollViewContainer>
    </ApplicationStep>
  );
}
