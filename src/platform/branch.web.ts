/*
 * In the browser the referring parameters are always empty, and sessions come only from the
 * simulator's "branch" events.
 */
import type { BranchParams } from "./branch";
import { onDevice } from "./simulator.web";

export const getReferringParams = async (): Promise<BranchParams> => ({});

export const onBranchSession = (listener: (params: BranchParams) => void) =>
  onDevice("branch", ({ params }) => listener(params));
