import type { RoleSummary } from "#/domain/records/user";

/** The roles in the order that the worker gave them, and after them those that are new since. */
export const getRoles = <Entry extends { role: number }>(
  roles: readonly Entry[],
  order?: readonly number[] | null,
): Entry[] => [
  ...(order ?? []).flatMap((role) => roles.find((entry) => entry.role === role) ?? []),
  ...roles.filter(({ role }) => !order?.includes(role)),
];

/** What a member has worked, and after it the roles in which they may begin. */
export const memberRoles = (
  worked: readonly RoleSummary[] | null | undefined,
  approved: readonly number[] | null | undefined,
): RoleSummary[] => [
  ...(worked ?? []),
  ...(approved ?? [])
    .filter((role) => !worked?.some((one) => one.role === role))
    .map((role) => ({ role, hoursWorked: 0, shiftsCount: 0 })),
];
