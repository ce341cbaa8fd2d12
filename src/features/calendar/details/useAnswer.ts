/*
 * Asks a question of the server and keeps the answer in the component instead of the store. A
 * failed request leaves the last answer as it was.
 */
import { useState } from "react";
import { type ApiAction, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";

/** For what one section alone shows. Without a request there is nothing to ask. */
export function useAnswer<Response>(
  request: ApiAction<Response> | false | null | undefined,
  question: string | number,
): Response | undefined {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<{ question: string | number; response: Response }>();
  useFreshRecord(
    async () => {
      if (!request) return nothingToAsk;
      const result = await dispatch(request);
      if (isSuccess(result)) setAnswer({ question, response: result.response });
      return result;
    },
    request ? question : null,
  );
  // The answer is kept with its question, so when the id goes from 12 to 15, the memo of 12 isn't
  // shown for 15 in the meantime.
  return answer?.question === question ? answer.response : undefined;
}
