/**
 * The roles in the order that the worker gave them. It shows only roles that stood in the list when
 * the worker sorted it.
 */
export const getRoles = <Entry extends { role: number }>(
  roles: readonly Entry[],
  order?: readonly number[] | null,
): Entry[] =>
  order ? order.flatMap((role) => roles.find((entry) => entry.role === role) ?? []) : [...roles];
