import { Configuration } from "./configuration";

/** A development build has a longer name ("DeroDoveri-Dev") but is still the worker app. */
export const isProApp = Configuration.app.includes("DeroDoveri");

/** How the servers know this app. */
export const clientName = isProApp ? "work-app" : "book-app";
