/*
 * Keeps the chosen workplace order in storage as its position in WORKPLACE_ORDERS; with nothing
 * stored the first order is taken, and a position outside the list gives "name".
 */
import { WORKPLACE_ORDERS } from "#/domain/places/workplaces";
import { storage } from "#/platform/storage/storage";
import { getStored } from "#/state/session";
import { strings } from "#/strings/tableA";

type Order = (typeof WORKPLACE_ORDERS)[number];

export const orderTitles: Record<Order, string> = {
  name: strings.sort_by_name,
  favorite: strings.sort_by_favorite,
  date: strings.sort_by_last_worked,
};

/** In which order the worker wants to see their workplaces. */
export const readOrder = async (): Promise<Order> =>
  WORKPLACE_ORDERS[(await getStored<number>("workplaces_filter")) ?? 0] ?? "name";

/**
 * The third order, for example, is stored as "2". Moving entries within WORKPLACE_ORDERS would
 * therefore change what an already stored choice means.
 */
export const keepOrder = (order: Order) =>
  storage.set("workplaces_filter", String(WORKPLACE_ORDERS.indexOf(order)));
