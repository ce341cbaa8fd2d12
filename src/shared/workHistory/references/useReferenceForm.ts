import { useRef, useState } from "react";
import { workAnalytics } from "#/analytics/workAnalytics";
import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import { isActive } from "#/domain/profile/references";
import type { UserReference } from "#/domain/records/user";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";

export type ReferenceRecord = {
  name: string;
  /** As typed, or as the address book has it. */
  phoneNumber: string;
  relationship: "Supervisor" | "Coworker";
  /** The job of which they can speak. */
  workHistoryId: number | null;
  shouldSendReferral: boolean;
};

const recordOf = (reference: UserReference | undefined): ReferenceRecord => ({
  name: reference?.name ?? "",
  phoneNumber: formatNational(reference?.phone ?? ""),
  relationship: reference && !reference.isSupervisor ? "Coworker" : "Supervisor",
  workHistoryId: reference?.workHistoryId ?? null,
  shouldSendReferral: false,
});

export const getReferenceJSONBody = (record: ReferenceRecord) => ({
  name: record.name.trim(),
  workHistoryId: record.workHistoryId ?? 0,
  phone: formatE164(record.phoneNumber),
  isSupervisor: record.relationship === "Supervisor",
  isCoworker: record.relationship === "Coworker",
  shouldSendReferral: record.shouldSendReferral,
});

/**
 * The form for somebody who can speak of the worker's work. A changed reference is a new one, which
 * takes the place of the old one.
 */
export function useReferenceForm(
  referenceId: number | undefined,
  goOn: (created: UserReference) => void,
) {
  const dispatch = useAppDispatch();
  const references = useWorkerState(({ entities }) => entities.references);
  const ownPhone = useWorkerState(
    ({ entities, me, onboarding }) =>
      entities.user?.[me.id ?? 0]?.phone ?? onboarding.profile.phone,
  );
  const [typed, setTyped] = useState<Partial<ReferenceRecord>>({});
  // A withdrawn reference leaves the list, while the form is still in sight.
  const [opened] = useState(references[referenceId ?? 0]);
  const record = { ...recordOf(references[referenceId ?? 0] ?? opened), ...typed };
  const dialog = useDialog();
  /** Stays when the old one could not be withdrawn: the next try does only that. */
  const created = useRef<UserReference | null>(null);

  async function create() {
    const body = getReferenceJSONBody(record);
    let found: UserReference | undefined;
    const isThere = whether(WorkerActions.getReference(), ({ entities }) => {
      found = Object.values(entities.references ?? {}).find(
        (one) =>
          one.id !== referenceId &&
          isActive(one) &&
          formatE164(one.phone) === body.phone &&
          one.workHistoryId === body.workHistoryId,
      );
      return found !== undefined;
    });
    workAnalytics.onSaveReference(body);
    const result = await dispatch(carryOut(WorkerActions.createReference(body), isThere));
    if (isSuccess(result)) created.current = (result.response as UserReference) ?? found ?? null;
    return result;
  }

  const submit = useAct(
    async () => {
      if (!created.current) {
        const result = await create();
        if (!isSuccess(result)) return result;
      }
      if (referenceId !== undefined) {
        const withdraw = WorkerActions.updateReference(referenceId, { active: false });
        const isGone = whether(
          WorkerActions.getReference(),
          ({ entities }) => !isActive(entities.references?.[referenceId]),
        );
        const result = await dispatch(carryOut(withdraw, isGone));
        if (!isSuccess(result)) return result;
      }
      // The profile draws them from the worker's own record.
      await Promise.all([dispatch(WorkerActions.getReference()), dispatch(WorkerActions.getMe())]);
      return nothingToAsk;
    },
    () => {
      if (created.current) goOn(created.current);
    },
  );

  function findWarning() {
    const phone = formatE164(record.phoneNumber);
    const others = Object.values(references).filter(
      (one) => isActive(one) && one.id !== referenceId && one.id !== created.current?.id,
    );
    if (others.some((one) => formatE164(one.phone) === phone)) return strings.two_active_references;
    return formatE164(ownPhone) === phone ? strings.user_should_not_allow : null;
  }

  return {
    record,
    change: (changes: Partial<ReferenceRecord>) => setTyped((last) => ({ ...last, ...changes })),
    isValid:
      record.name.trim() !== "" &&
      isValidNumber(record.phoneNumber) &&
      record.workHistoryId !== null,
    isBusy: submit.isBusy,
    submit() {
      const warning = findWarning();
      if (!warning) return submit.run();
      dialog.show({ title: strings.warning, subTitle: warning, negativeText: strings.ok });
    },
  };
}
