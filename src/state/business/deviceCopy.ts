import type { Store } from "@reduxjs/toolkit";
import { storage } from "#/platform/storage/storage";
import type { BusinessAppState } from "./reducer";

/** Copies the signed-in user from the store to the device. */
export function keepDeviceCopy(store: Store<BusinessAppState>) {
  let user = store.getState().me.user;
  store.subscribe(() => {
    const { me } = store.getState();
    if (me.user === user) return;
    user = me.user;
    if (user) void storage.set("user", JSON.stringify(user));
  });
}
