import type { User } from "#/domain/records/user";
import type { Thunk } from "#/state/dispatch";
import type { Table } from "#/state/schemas/normalize";
import { getStored } from "#/state/session";
import type { LoginRecord } from "#/state/worker/account/loginRecord";
import { WorkerActions } from "#/state/worker/actions";

/** Brings back who was signed in when the app last ran. A start without a connection has nothing else. */
export const restoreUser = (): Thunk<Promise<User | undefined>> => async (dispatch) => {
  const users = await getStored<Table<User>>("user");
  const login = await getStored<LoginRecord>("login");
  if (!users || !login) return undefined;
  dispatch(WorkerActions.setUserData(users, login));
  return users[login.id ?? 0];
};
