import { createAction } from "@reduxjs/toolkit";

/** An action that sets one field of a slice. Its payload belongs into the state as it is. */
export const setterOf =
  <State>() =>
  <Name extends keyof State>(type: string, name: Name) =>
    createAction(type, (value: State[Name]) => ({ payload: { [name]: value } }));
