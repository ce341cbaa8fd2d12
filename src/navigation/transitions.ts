import type { RouteName } from "./routes";

/** How a move between two screens of a stack looks: "modal" rises from below and sinks back. */
export type Transition = (shown: string, before: string | undefined) => "modal" | "card";

/** Modal between a route of one list and a route of the other, either way. */
export function createModalTransitionConfig(
  listA: readonly RouteName[],
  listB: readonly RouteName[],
): Transition {
  const isBetween = (one: string, other: string) =>
    listA.some((name) => name === one) && listB.some((name) => name === other);
  return (shown, before = "") =>
    isBetween(shown, before) || isBetween(before, shown) ? "modal" : "card";
}
