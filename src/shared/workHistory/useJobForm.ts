import { useState } from "react";
import type { ExperienceEntry, ExperienceRole } from "#/domain/records/signUp";
import { writeMonth } from "#/domain/time/months";

/** The key tells rows apart which the servers don't know yet. */
type KeyedRole = ExperienceRole & { key: number };

const newRole = (): ExperienceRole => ({
  role: "",
  roleId: null,
  from: null,
  to: writeMonth(new Date()),
  isCurrent: true,
});

const emptyWorkplace = { name: "", address: "", city: "", state: "", zipCode: "", placeId: "" };

/** The form for one workplace and what somebody did there. */
export function useJobForm(entry: ExperienceEntry | undefined) {
  const [location, setLocation] = useState<ExperienceEntry["location"]>(() => ({
    ...emptyWorkplace,
    ...entry?.location,
    // Some ZIP codes came as numbers, without their leading zeros.
    zipCode: entry?.location.zipCode ? entry.location.zipCode.padStart(5, "0") : "",
  }));
  const [roles, setRoles] = useState<KeyedRole[]>(() =>
    (entry?.roles.length ? entry.roles : [newRole()]).map((role, key) => ({ ...role, key })),
  );
  const [removedIds, setRemovedIds] = useState(entry?.removedIds ?? []);

  return {
    location,
    roles,
    /** Jobs that the servers may still have. */
    removedIds,
    changeLocation: (changes: Partial<ExperienceEntry["location"]>) =>
      setLocation((last) => ({ ...last, ...changes })),
    changeRole: (key: number, changes: Partial<ExperienceRole>) =>
      setRoles((last) => last.map((role) => (role.key === key ? { ...role, ...changes } : role))),
    addRole: () =>
      setRoles((last) => [
        ...last,
        { ...newRole(), key: Math.max(-1, ...last.map(({ key }) => key)) + 1 },
      ]),
    removeRole({ key: removed, workHistoryId }: KeyedRole) {
      setRoles((last) => last.filter(({ key }) => key !== removed));
      if (workHistoryId) setRemovedIds((last) => [...last, workHistoryId]);
    },
  };
}
