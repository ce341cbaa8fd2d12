import type { Store } from "@reduxjs/toolkit";
import { storage } from "#/platform/storage";
import { loginRecordOf } from "./loginRecord";
import type { WorkerAppState } from "./reducer";

/**
 * Copies the signed-in worker from the store to the device. The next start restores the session
 * from this copy, without the network.
 */
export function keepDeviceCopy(store: Store<WorkerAppState>) {
  let users = store.getState().entities.user;
  store.subscribe(() => {
    const { entities, me } = store.getState();
    if (entities.user === users) return;
    users = entities.user;
    if (!users || !me.isLoggedIn || me.id === null) return;
    void storage.set("user", JSON.stringify(users));
    void storage.set("login", JSON.stringify(loginRecordOf(users[me.id])));
  });
}
