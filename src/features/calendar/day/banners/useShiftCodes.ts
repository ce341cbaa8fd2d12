import type { Day } from "#/domain/time/calendar";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { notFetching } from "#/state/fetching";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshList } from "#/ui/hooks/useFreshList";

const none = { shiftStartCode: "-", shiftEndCode: "-" };

/** With yesterday's codes nobody could start. */
export function useShiftCodes(today: Day) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const codes = useBusinessState((state) => state.shiftCodes);
  const date = today.replaceAll("-", "");
  const isHeld = codes.date === date;
  useFreshList(
    async () =>
      isHeld
        ? nothingToAsk
        : dispatch(BusinessActions.getOrganizationShiftCodes(organizationId, date)),
    notFetching,
    undefined,
    date,
  );
  return isHeld ? codes : none;
}
