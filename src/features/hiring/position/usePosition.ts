/*
 * Loads the job behind the route and returns it with the contact, place and slots derived from it.
 * The hiring stage decides between two requests, and an interview brings its position along. Only
 * a successful answer replaces the state, so a failed reload keeps what was shown.
 */
import { useState } from "react";
import type { Interview, Position } from "#/domain/records/hiring";
import { at } from "#/domain/time/instant";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { useNow } from "#/ui/hooks/useNow";

type Shown = { position?: Position | null; interview?: Interview };

/** The job of this screen. A link names no more than its id, so the whole record is read here. */
export function usePosition() {
  const dispatch = useAppDispatch();
  const { params } = useScreen("PositionDetails");
  const { position: record, hiringStage } = params;
  const [shown, setShown] = useState<Shown>({});

  const load = useFreshRecord(async () => {
    if (hiringStage === "POSITION_OPEN") {
      const result = await dispatch(WorkerActions.getMePositionDetail(record.id));
      if (isSuccess(result)) setShown({ position: result.response });
      return result;
    }
    // In this branch the record's id is that of an interview.
    const result = await dispatch(WorkerActions.getMeInterviewDetail(record.id));
    if (isSuccess(result)) {
      setShown({ position: result.response.position, interview: result.response });
    }
    return result;
  }, record.id);

  const now = useNow("minute");
  // An interview's contact is used even if it is empty, while a missing place falls back to the
  // job's. At 10:00, slots at 12:00, 9:00 and 11:00 become 11:00 and 12:00. The filter makes a new
  // array, so sorting leaves the stored record untouched.
  const { position, interview } = shown;
  return {
    load,
    position,
    interview,
    contact: interview ? interview.contact : position?.contact,
    location: interview?.location ?? position?.location,
    slots: (position?.availableInterviews ?? [])
      .filter(({ startsAt }) => at(startsAt) > at(now))
      .sort((one, other) => at(one.startsAt) - at(other.startsAt)),
  };
}
