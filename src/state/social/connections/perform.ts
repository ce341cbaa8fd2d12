import type { Action } from "@reduxjs/toolkit";
import { type ApiAction, type ApiResult, isSuccess } from "../../api/call";
import { carryOut, type Lookup } from "../../carryOut";
import type { Thunk } from "../../dispatch";

/** @param done What the lists hear if the request's own answer got lost. */
export const perform =
  (request: ApiAction<unknown>, hasHappened: Lookup, done: Action): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const result = await dispatch(carryOut(request, hasHappened, JSON.stringify(done)));
    if (isSuccess(result) && !result.response) dispatch(done);
    return result;
  };
