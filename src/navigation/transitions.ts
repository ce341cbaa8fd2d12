import type { RouteName } from "./routes";

/** How a stack moves between two screens. "modal" slides up from the bottom and back down. */
export type Transition = (shown: string, before: string | undefined) => "modal" | "card";

/** Modal between a route in list A and a route in list B, in both directions. */
export function createModalTransitionConfig(
  listA: readonly RouteName[],
  listB: readonly RouteName[],
): Transition {
  const isBetween = (one: string, other: string) =>
    listA.some((name) => name === one) && listB.some((name) => name === other);
  return (shown, before = "") =>
    isBetween(shown, before) || isBetween(before, shown) ? "modal" : "card";
}
