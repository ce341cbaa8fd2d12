import { strings } from "#/strings/tableB";
import { type ApiResult, isRefusal, isSuccess, isUndone } from "./api/call";

/** What to say of a message that nobody can look up. A second one may reach people who have the first. */
export function whyUnsent(result: ApiResult, refused: string) {
  if (isSuccess(result) || isRefusal(result)) return refused;
  return isUndone(result) ? strings.something_went_wrong : strings.unknown_whether_sent;
}
