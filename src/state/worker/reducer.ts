import { type Action, combineReducers } from "@reduxjs/toolkit";
import { addressBook } from "../addressBook";
import { impersonation } from "../impersonation";
import { router } from "../router";
import { isSignOut } from "../signOut";
import { socialSlices } from "../social/slices";
import { util, utilAfterSignOut } from "../util";
import { defaultPaymentMethod, paymentRecordsPending } from "./account/earnings";
import { me, signedOut } from "./account/me";
import { approvedRolesEquipment } from "./account/roles";
import { defaultEntitiesState, entities, keptTypes } from "./entities";
import { doubtfulGigs } from "./gigs/doubts";
import { activeGigLocationContacts, gigs } from "./gigs/gigs";
import { offers } from "./gigs/offers";
import { hiring } from "./hiring";
import { navigation } from "./navigation";
import { onboarding } from "./onboarding";
import { places } from "./places";

const slices = combineReducers({
  entities,
  me,
  impersonation,
  router,
  util,
  navigation,
  places,

  // The worker's gigs, and those they could take.
  gigs,
  offers,
  activeGigLocationContacts,
  doubtfulGigs,
  hiring,

  // The worker's account.
  onboarding,
  approvedRolesEquipment,
  paymentRecordsPending,
  defaultPaymentMethod,
  addressBook,

  ...socialSlices,
});

export type WorkerAppState = ReturnType<typeof slices>;

export function workerRootReducer(state: WorkerAppState | undefined, action: Action) {
  return slices(state && isSignOut(action) ? survivingSignOut(state) : state, action);
}

/**
 * The type tables are the same for everybody, the splash needs to know whether the sign-up track is
 * on, and the phone and the current route haven't changed.
 */
function survivingSignOut({ entities, me, router, util }: WorkerAppState): Partial<WorkerAppState> {
  const types = Object.keys(keptTypes).map((name) => [
    name,
    entities[name as keyof typeof keptTypes],
  ]);
  const { CorvaneSignUp } = me.experiments;
  return {
    entities: { ...defaultEntitiesState, ...Object.fromEntries(types) },
    // Unknown is no answer: the next sign-up would take it for one.
    me: { ...signedOut, experiments: CorvaneSignUp ? { CorvaneSignUp } : {} },
    router,
    util: utilAfterSignOut(util),
  };
}
