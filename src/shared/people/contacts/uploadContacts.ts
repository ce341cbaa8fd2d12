import type { DeviceContactRow } from "#/state/addressBook";
import { type ApiResult, allOf, isAnswer } from "#/state/api/call";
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
    const results: ApiResult[] = [];
    // All at once they would keep back whatever the user presses meanwhile.
    for (const chunk of chunks) {
      const result = await dispatch(ConnectionsActions.uploadContacts(chunk));
      results.push(result);
      if (!isAnswer(result)) break;
    }
    return allOf(results);
  };
