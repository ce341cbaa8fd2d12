import { useRef, useState } from "react";
import { useStore } from "react-redux";
import { isActive } from "#/domain/isActive";
import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import type { UserReference } from "#/domain/records/user";
import { allOf, isSuccess, nothingToAsk, refusal } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import type { News } from "#/ui/dialogs/options";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { useForm } from "#/ui/inputs/useForm";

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
  getNews: (created: UserReference) => News | null,
  onSave?: (body: ReturnType<typeof getReferenceJSONBody>) => void,
) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const references = useWorkerState(({ entities }) => entities.references);
  const ownPhone = useWorkerState(
    (state) => ownUser(state)?.phone ?? state.onboarding.profile.phone,
  );
  // It may come after the form has opened, and leaves the list while the form is still in sight.
  const latest = useRef<UserReference>(undefined);
  latest.current = references[referenceId ?? 0] ?? latest.current;
  const opened = latest.current;
  const [wasAnswered] = useState(opened?.surveyReceived);
  const [record, change] = useForm(recordOf(opened));
  const job = useWorkerState(({ entities }) => entities.workHistory[record.workHistoryId ?? 0]);
  const dialog = useDialog();
  /** Stays when the old one could not be withdrawn: the next try does only that. */
  const created = useRef<{ text: string; reference: UserReference }>(undefined);
  /** What this form has created, also when its answer got lost. */
  const createdIds = useRef(new Set<number>());

  /**
   * An edit leaves one of them, also when an earlier one couldn't withdraw what it replaced. A new one
   * replaces what it corrects, but nobody else whom this form has added.
   */
  function isReplaced(one: UserReference) {
    if (!isActive(one) || one.id === created.current?.reference.id) return false;
    const { name, phone, workHistoryId } = getReferenceJSONBody(record);
    const hasSamePhone = formatE164(one.phone) === phone;
    if (hasSamePhone && isJobGone(one.workHistoryId, workHistoryId)) return true;
    const isOfForm = createdIds.current.has(one.id);
    if (!opened) return isOfForm && (hasSamePhone || one.name === name);
    const isTwin =
      formatE164(one.phone) === formatE164(opened.phone) &&
      one.workHistoryId === opened.workHistoryId;
    return one.id === referenceId || isTwin || isOfForm;
  }

  /** No screen shows the references of a deleted job. The jobs are known if the chosen one is. */
  function isJobGone(id: number | null | undefined, chosenId: number) {
    const state = getState();
    const { workHistory } = state.entities;
    // A new job is known before the list of all has come.
    const isOwn = ownUser(state)?.workHistoryActive?.some(
      (job) => job.id === id && job.active !== false,
    );
    return isActive(workHistory[chosenId]) && !isActive(workHistory[id ?? 0]) && !isOwn;
  }

  /** Whoever has answered while the form was open isn't asked again: that would withdraw the answer. */
  async function findAnswer() {
    if (!opened || wasAnswered || created.current) return nothingToAsk;
    const listed = await dispatch(WorkerActions.getReference());
    if (!isSuccess(listed)) return listed;
    const isAnswered = getState().entities.references[opened.id]?.surveyReceived;
    return isAnswered ? refusal(strings.reference_complete) : nothingToAsk;
  }

  async function create() {
    const body = getReferenceJSONBody(record);
    const text = JSON.stringify(body);
    if (created.current?.text === text) return nothingToAsk;
    onSave?.(body);
    const result = await dispatch(
      createOnce({
        request: WorkerActions.createReference(body),
        list: WorkerActions.getReference(),
        read: (answer) =>
          "entities" in answer ? Object.values(answer.entities.references ?? {}) : [answer],
        isSame: (one) =>
          isActive(one) &&
          one.name === body.name &&
          formatE164(one.phone) === body.phone &&
          one.workHistoryId === body.workHistoryId,
        onFound: ({ id }) => createdIds.current.add(id),
        isOneOfMany: !opened,
      }),
    );
    if (isSuccess(result)) {
      created.current = { text, reference: result.response };
      createdIds.current.add(result.response.id);
    }
    return result;
  }

  async function withdraw(id: number) {
    const isGone = whether(
      WorkerActions.getReference(),
      ({ entities }) => !isActive(entities.references?.[id]),
    );
    return dispatch(carryOut(WorkerActions.updateReference(id, { active: false }), isGone));
  }

  const submit = useAct(
    async () => {
      const asked = await findAnswer();
      const result = isSuccess(asked) ? await create() : asked;
      if (!isSuccess(result)) return result;
      const replaced = Object.values(getState().entities.references).filter(isReplaced);
      const withdrawn = allOf(await Promise.all(replaced.map(({ id }) => withdraw(id))));
      // The profile draws them from the worker's own record.
      const reading = Promise.all([
        dispatch(WorkerActions.getReference()),
        dispatch(WorkerActions.getMe()),
      ]);
      if (!isSuccess(withdrawn)) {
        return { ...withdrawn, error: `${strings.old_reference_is_left} ${withdrawn.error}` };
      }
      await reading;
      return nothingToAsk;
    },
    { news: () => (created.current ? getNews(created.current.reference) : null) },
  );

  function findWarning() {
    const phone = formatE164(record.phoneNumber);
    if (opened && phone === formatE164(opened.phone)) return null;
    const others = Object.values(references).filter(
      (one) => isActive(one) && !isReplaced(one) && one.id !== created.current?.reference.id,
    );
    if (others.some((one) => formatE164(one.phone) === phone)) return strings.two_active_references;
    return formatE164(ownPhone) === phone ? strings.user_should_not_allow : null;
  }

  return {
    record,
    change,
    isValid:
      record.name.trim() !== "" &&
      isValidNumber(record.phoneNumber) &&
      // A deleted one leaves its field empty.
      job !== undefined &&
      job.active !== false,
    isBusy: submit.isBusy,
    submit() {
      const warning = findWarning();
      if (!warning) return submit.run();
      dialog.show({ title: strings.warning, subTitle: warning, negativeText: strings.ok });
    },
  };
}
