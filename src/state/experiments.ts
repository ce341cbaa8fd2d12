import { createAction } from "@reduxjs/toolkit";
import type { ExperimentName, ExperimentProperty } from "#/domain/constants/experiments";
import type { Call } from "./api/call";
import { request } from "./api/request";

/** The requested properties, by name. */
export type ExperimentResult = Partial<Record<ExperimentProperty, boolean | number | string>>;

/** All answers so far, by experiment. */
export type MeExperiments = Partial<Record<ExperimentName, ExperimentResult>>;

type ExperimentOptions = {
  userId?: number | string;
  email?: string;
  organizationId?: number;
  /** The property, or the properties, wanted. */
  out: ExperimentProperty | ExperimentProperty[];
  authenticate?: boolean;
};

type Asked = { experimentName: ExperimentName; property: ExperimentOptions["out"] };

export const ExperimentActions = {
  getMeExperiment: request(
    "GET_ME_EXPERIMENT",
    (
      experimentName: ExperimentName,
      options: ExperimentOptions,
    ): Call<ExperimentResult, Asked> => ({
      experimentsService: true,
      endpoint: `api/experiment/${experimentName}`,
      query: options,
      authenticate: options.authenticate,
      payload: { experimentName, property: options.out },
    }),
  ),

  /** For what this phone was told at an earlier start. An answer of today holds. */
  recallExperiments: createAction("RECALL_EXPERIMENTS", (known: MeExperiments) => ({
    payload: known,
  })),
};

/** Merges the answer into what is known, because each request asks only for some properties. */
export function storeExperiment(
  { experiments }: { experiments: MeExperiments },
  { response, payload }: ReturnType<typeof ExperimentActions.getMeExperiment.success>,
) {
  const name = payload.experimentName;
  experiments[name] = { ...experiments[name], ...response };
}
