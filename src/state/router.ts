/*
 * Keeps the route name last given to `setRouteName`, and holds "Splash" until the first one comes
 * in.
 */
import { createAction, createReducer } from "@reduxjs/toolkit";

export const RouterActions = {
  setRouteName: createAction("SET_ROUTE_NAME", (name: string) => ({ payload: { name } })),
};

/** The name of the deepest route on screen. */
export type RouterState = { routeName: string };

export const router = createReducer({ routeName: "Splash" } as RouterState, (builder) => {
  builder.addCase(RouterActions.setRouteName, (state, { payload }) => {
    state.routeName = payload.name;
  });
});
