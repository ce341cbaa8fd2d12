import { useEffect, useState } from "react";
import { storedBirthday } from "#/domain/signUp/birthday";
import {
  type MailingAddress,
  mailingAddressOf,
} from "#/shared/places/address/MailingAddressFields";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { OnboardingActions } from "#/state/worker/onboarding";

export type PersonForm = {
  firstName: string;
  lastName: string;
  /** Such as "March 5, 1990", or empty. */
  birthday: string;
  address: MailingAddress;
};

export type PersonChanges = Partial<Omit<PersonForm, "address">> & {
  address?: Partial<MailingAddress>;
};

/**
 * Who the signed-in worker is. What was typed stays when a late answer brings the stored values.
 *
 * @param staysOnDevice Whoever turns back, or closes the app in the middle, finds what they have typed.
 */
export function usePersonForm(staysOnDevice = false) {
  const dispatch = useAppDispatch();
  const me = useWorkerState(ownUser);
  const profile = useWorkerState(({ onboarding }) => onboarding.profile);
  const [typed, setTyped] = useState<PersonChanges>((staysOnDevice && profile.person) || {});
  useEffect(() => {
    if (staysOnDevice) dispatch(OnboardingActions.setProfile({ person: typed }));
  }, [staysOnDevice, typed, dispatch]);
  const storedOf = (user: typeof me): PersonForm => ({
    firstName: user?.firstName || (profile.firstName ?? ""),
    lastName: user?.lastName || (profile.lastName ?? ""),
    birthday: storedBirthday(user?.worker?.ivDOB),
    address: mailingAddressOf(user?.worker),
  });
  /** What was typed, over the record as it is by now. */
  function over(user: typeof me): PersonForm {
    const stored = storedOf(user);
    return { ...stored, ...typed, address: { ...stored.address, ...typed.address } };
  }
  return {
    me,
    stored: storedOf(me),
    form: over(me),
    over,
    change: (changes: PersonChanges) =>
      setTyped((last) => ({
        ...last,
        ...changes,
        address: { ...last.address, ...changes.address },
      })),
  };
}
