import type { Store } from "@reduxjs/toolkit";
import { storage } from "#/platform/storage/storage";
import { loginRecordOf } from "./account/loginRecord";
import type { StoredDoubts } from "./gigs/doubts";
import { noAnswers } from "./onboarding";
import type { WorkerAppState } from "./reducer";

/** A start in the middle of a sign-up goes on from these. */
const answers = [
  "registrationPage",
  "profile",
  "experiences",
  "references",
  "signDocsAttributes",
] as const;

/** Copies to the device what the next start needs before it has asked the servers. */
export function keepDeviceCopy(store: Store<WorkerAppState>) {
  let before = store.getState();
  store.subscribe(() => {
    const { entities, me, onboarding, doubtfulGigs } = store.getState();
    const { entities: old, onboarding: oldAnswers, me: oldMe, doubtfulGigs: oldDoubts } = before;
    before = store.getState();

    const { user } = entities;
    if (user && user !== old.user && me.isLoggedIn && me.id !== null) {
      void storage.set("user", JSON.stringify(user));
      void storage.set("login", JSON.stringify(loginRecordOf(user[me.id])));
    }
    if (me.rolesOrder && me.rolesOrder !== oldMe.rolesOrder) {
      void storage.set("rolesOrder", JSON.stringify(me.rolesOrder));
    }
    // A sign-out empties them too, but settles nothing.
    if (doubtfulGigs !== oldDoubts && me.id !== null) {
      const doubts: StoredDoubts = { userId: me.id, gigs: doubtfulGigs };
      void storage.set("doubtfulGigs", JSON.stringify(doubts));
    }
    const { registrationPage } = onboarding;
    const track = me.experiments.CorvaneSignUp;
    if (track && registrationPage !== null && registrationPage !== oldAnswers.registrationPage) {
      void storage.set("signUpTrack", JSON.stringify(track));
    }
    for (const name of answers) {
      const answer = onboarding[name];
      // Forgetting them in the store doesn't touch the device.
      if (answer === oldAnswers[name] || answer === noAnswers[name]) continue;
      void storage.set(name, JSON.stringify(answer));
    }
  });
}
