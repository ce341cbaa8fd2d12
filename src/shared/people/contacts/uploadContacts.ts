import type { DeviceContactRow } from "#/state/addressBook";
import { type ApiResult, allOf } from "#/state/api/call";
import type { Thunk } from "#/state/dispatch";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { uploadRecord } from "./contactRows";

/** What the servers take at once. */
const CHUNK = 100;

/** Tells the servers whom the user knows. It succeeds when everybody has arrived. */
export const uploadContacts =
  (rows: readonly DeviceContactRow[]): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const records = rows.map(uploadRecord);
    // An empty address book is told too: one chunk without records.
    const chunks = Array.from(
      { length: Math.max(1, Math.ceil(records.length / CHUNK)) },
      (_, index) => records.slice(index * CHUNK, (index + 1) * CHUNK),
    );
    const results = await Promise.all(
      chunks.map((chunk) => dispatch(ConnectionsActions.uploadContacts(chunk))),
    );
    return allOf(results);
  };
