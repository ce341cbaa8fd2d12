import { type Feature, LINK_HOST } from "../feature";

export const hiring: Feature = {
  notices: (_world, app) =>
    app === "worker"
      ? [
          {
            name: "Marketing",
            text: "New jobs are waiting for you.",
            data: { type: "BRAZE", ab_uri: `${LINK_HOST}/hiring` },
          },
        ]
      : [],
  links: ({ hiring: { positions } }, app) =>
    app === "worker"
      ? [
          "hiring?tab=1",
          ...positions.slice(0, 1).map(({ id }) => `position_details?position_id=${id}`),
        ]
      : [],
};
