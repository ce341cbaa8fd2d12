import { strings } from "#/strings/tableB";
import { type ApiFailureAction, type ApiResult, isRefusal, isSuccess, isUndone } from "./api/call";

/** What to say of a message that nobody can look up. A second one may reach people who have the first. */
export function whyUnsent(result: ApiResult, refused: string) {
  if (isSuccess(result) || isRefusal(result)) return refused;
  return isUndone(result) ? strings.something_went_wrong : strings.unknown_whether_sent;
}

/** What to say of a change that failed: it may have happened all the same. */
export const whyFailed = ({ error, isInDoubt }: ApiFailureAction) =>
  isInDoubt ? `${strings.unknown_whether_sent} ${error}` : error;
