import { container } from "#/navigation/navigation";
import type { State } from "#/navigation/search";
import { getWindows } from "#/ui/windows/windows";

/**
 * Whether the open home was chosen before the worker was approved, and another one could take its place: nothing
 * is open above its tabs, or in them, that would close.
 */
export function lacksGigsTab() {
  const [home] = (container.getRootState() as State).routes;
  const [tabs, ...above] = home?.state?.routes ?? [];
  const stacks = tabs?.state?.routes ?? [];
  return (
    stacks.every(({ name, state }) => name !== "Gigs" && !state?.index) &&
    above.length === 0 &&
    getWindows().size === 0
  );
}
