import { useStore } from "react-redux";
import type { SignDocsAttributes } from "#/domain/records/signUp";
import { type ApiResult, isSuccess, nothingToAsk, refusal } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableB";

export type Beneficiary = {
  beneficiaryName: string;
  beneficiaryAddress: string;
  beneficiaryRelationship: string;
};

/** What the documents say about the worker. */
export type Papers = Beneficiary & { ssn: string };

/**
 * Has the documents made that the worker signs, unless the last ones say the same. The store then holds
 * the address of their page. Only the papers that were asked for last count: nobody may sign a number that
 * they have corrected since.
 */
export function usePreparePapers() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState>();
  const held = () => store.getState().onboarding.signDocsAttributes;

  return async (asked: Papers): Promise<ApiResult> => {
    const last = held().ssn ? held() : await getStored<SignDocsAttributes>("signDocsAttributes");
    if (last?.signDocsUrl && isAbout(last, asked)) {
      dispatch(WorkerActions.setSignDocsAttributes(last));
      return nothingToAsk;
    }

    const papers: Papers = { ...asked };
    dispatch(WorkerActions.setSignDocsAttributes(papers));
    const { ssn, beneficiaryName, beneficiaryAddress, beneficiaryRelationship } = papers;
    const result = await dispatch(
      WorkerActions.activationSignDocumentsUrl(
        ssn,
        beneficiaryName,
        beneficiaryAddress,
        beneficiaryRelationship,
      ),
    );
    if (!isSuccess(result)) return result;
    const signDocsUrl = result.response.object?.url;
    if (!signDocsUrl) return refusal(strings.something_went_wrong);
    if (held() === papers) {
      dispatch(WorkerActions.setSignDocsAttributes({ ...papers, signDocsUrl }));
    }
    return nothingToAsk;
  };
}

const isAbout = (last: SignDocsAttributes, asked: Papers) =>
  Object.entries(asked).every(([name, value]) => last[name as keyof Papers] === value);
