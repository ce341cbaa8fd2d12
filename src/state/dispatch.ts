import type { Action } from "@reduxjs/toolkit";
import type { ApiAction, ApiResult } from "./api/call";

/** Returns the result of a request or a thunk, or else the action itself. */
export interface Dispatch {
  <Response, Payload>(action: ApiAction<Response, Payload>): Promise<ApiResult<Response, Payload>>;
  <Result>(thunk: Thunk<Result, never>): Result;
  <A extends Action>(action: A): A;
}

export type Thunk<Result, State = unknown> = (dispatch: Dispatch, getState: () => State) => Result;
