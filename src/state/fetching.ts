/** Whether a list is on its way, and whether it has to be asked for again. */
export type Fetching = { isFetching: boolean; needsFetching: boolean };

export const notFetching: Fetching = { isFetching: false, needsFetching: false };

/**
 * The request that starts now brings what is new. One that was already under way may lack it, so its
 * answer leaves `needsFetching` alone.
 */
export function startFetching(list: Fetching) {
  list.isFetching = true;
  list.needsFetching = false;
}

export function endFetching(list: Fetching) {
  list.isFetching = false;
}
