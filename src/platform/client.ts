import { Configuration } from "./configuration";

/** Development builds add to the name ("DeroDoveri-Dev") and still are the worker app. */
export const isProApp = Configuration.app.includes("DeroDoveri");

/** How the servers know this app. */
export const clientName = isProApp ? "work-app" : "book-app";
