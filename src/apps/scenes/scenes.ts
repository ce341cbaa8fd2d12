/** The screens that the route trees name. A phone has their code from the start. */
export * from "./all";
