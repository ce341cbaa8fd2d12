import type { OffersFilter } from "#/domain/records/offersFilter";
import { storage } from "#/platform/storage/storage";
import { getStored } from "../../session";

/** The worker's filter stays on the device. Whoever changes it invalidates the offers. */

export const getOffersFilter = async () => (await getStored<OffersFilter>("offers_filter")) ?? {};

export const setOffersFilter = (filter: OffersFilter) =>
  Object.keys(filter).length > 0
    ? storage.set("offers_filter", JSON.stringify(filter))
    : storage.remove("offers_filter");
