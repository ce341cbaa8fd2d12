/*
 * Builds the store of either app: the name picks the root reducer and the matching device copy,
 * while both share the same middleware. The copy is set up before the store is handed out, so no
 * action of a caller can come before it.
 */
import { type Action, configureStore, type Reducer, type Store } from "@reduxjs/toolkit";
import { callApiMiddleware, callApiSharedMiddleware } from "./api/middleware";
import { keepDeviceCopy as keepBusinessCopy } from "./business/deviceCopy";
import { type BusinessAppState, businessRootReducer } from "./business/reducer";
import type { Dispatch } from "./dispatch";
import { keepDeviceCopy as keepWorkerCopy } from "./worker/deviceCopy";
import { type WorkerAppState, workerRootReducer } from "./worker/reducer";

type AppStore<State> = { dispatch: Dispatch } & Store<State>;

/** The one store of the running app. */
export function createAppStore(appName: "ZoroZuzeze"): AppStore<BusinessAppState>;
export function createAppStore(appName?: string): AppStore<WorkerAppState>;
/**
 * Any name but the one compared here gives the worker store, and so does none.
 */
export function createAppStore(appName = "DeroDoveri") {
  if (appName === "ZoroZuzeze") {
    const store = create(businessRootReducer);
    keepBusinessCopy(store);
    return store;
  }
  const store = create(workerRootReducer);
  keepWorkerCopy(store);
  return store;
}

function create<State>(reducer: Reducer<State, Action>) {
  const store = configureStore({
    reducer,
    // The API middleware goes behind the defaults, so thunks are run before they could reach it.
    middleware: (defaults) =>
      // Our actions carry schemas and callbacks, which these checks would complain about.
      defaults({
        serializableCheck: false,
        immutableCheck: false,
        actionCreatorCheck: false,
      }).concat(callApiMiddleware, callApiSharedMiddleware),
  });
  return store as AppStore<State>;
}
