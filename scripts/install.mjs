import { install } from "./steps.mjs";

/** Goes before the commands that are a package's own. */
install();
