import type { Feature } from "../feature";
import { shiftNotice } from "../shiftNotice";

export const calendar: Feature = {
  notices: (world, app) =>
    app === "business"
      ? shiftNotice(world, "Shift", "Your shift is filled", ({ status }) => status === "FILLED")
      : [],
};
