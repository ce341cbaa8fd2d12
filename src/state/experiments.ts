import type { ExperimentName, ExperimentProperty } from "#/domain/constants/experiments";
import type { Call } from "./api/call";
import { request } from "./api/request";

/** The properties that were asked for, by name. */
export type ExperimentResult = Partial<Record<ExperimentProperty, boolean | number | string>>;

/** The answers so far, by experiment. */
export type MeExperiments = Partial<Record<ExperimentName, ExperimentResult>>;

export type ExperimentOptions = {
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
};

/** Adds an answer to what is known of its experiment: each asks for some of the properties. */
export function fileExperiment(
  { experiments }: { experiments: MeExperiments },
  { response, payload }: ReturnType<typeof ExperimentActions.getMeExperiment.success>,
) {
  const name = payload.experimentName;
  experiments[name] = { ...experiments[name], ...response };
}
