import type { OffersFilter, PositionsFilter } from "#/domain/records/filters";
import { storage } from "#/platform/storage/storage";
import type { Thunk } from "../dispatch";
import { getStored } from "../session";
import { OfferActions } from "./gigs/offers";
import { HiringActions } from "./hiring";

/** What the worker wants to see stays on the device, and each list reads it before it asks. */
type Filters = { offers: OffersFilter; positions: PositionsFilter };
export type FilterType = keyof Filters;

export type ChangeFilter = (latest: OffersFilter) => OffersFilter;

export const getFilter = async <Type extends FilterType>(type: Type): Promise<Filters[Type]> =>
  (await getStored<Filters[Type]>(`${type}_filter`)) ?? {};

/** One writer after the other, or the last one would undo what the one before it has written. */
let written: Promise<unknown> = Promise.resolve();

/**
 * Changes the filter and asks its list again.
 *
 * @param onWritten closes what the worker has chosen in, before the list starts again.
 */
export const changeFilter =
  (type: FilterType, change: ChangeFilter, onWritten?: () => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    const write = written.then(async () => {
      const filter = change(await getFilter(type));
      const isEmpty = Object.values(filter).every((value) => value === undefined);
      return isEmpty
        ? storage.remove(`${type}_filter`)
        : storage.set(`${type}_filter`, JSON.stringify(filter));
    });
    written = write.catch(() => {});
    await write;
    onWritten?.();
    dispatch(
      type === "offers" ? OfferActions.invalidateOffers() : HiringActions.invalidatePositions(),
    );
  };
