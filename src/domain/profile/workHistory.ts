import { EXTERNAL_ROLE_IDS } from "#/domain/constants/profile";
import { isValidState } from "#/domain/forms/validators";
import type { ExperienceEntry, ExperienceRole } from "#/domain/records/signUp";
import type { ExternalRole } from "#/domain/records/types";
import type { UserReference, WorkHistoryItem } from "#/domain/records/user";
import { at } from "#/domain/time/instant";
import { compareMonths, monthToStore, storedMonth, writeMonth } from "#/domain/time/months";
import { generateReference } from "./references";

type ExternalRoles = Record<string, ExternalRole>;

/** Stands for a city that was left empty, where the servers want one. */
export const UNKNOWN = "unknown";

/** A workplace with all that the worker did there. */
export type WorkHistoryGroup = Omit<WorkHistoryItem, "position"> & {
  position: null;
  roles: ExperienceRole[];
};

/** The servers keep one item for each role, with the workplace in it. */
const workplaceOf = ({ name, addressLines, city, state, zipCode }: WorkHistoryItem) =>
  JSON.stringify(
    [name, addressLines?.line1, city, state, zipCode].map((part) => `${part ?? ""}`.trim()),
  );

function roleOf(item: WorkHistoryItem, externalRoles: ExternalRoles, now: Date): ExperienceRole {
  const { id, position, customPosition, startedAt, endedAt, description } = item;
  return {
    role:
      position === EXTERNAL_ROLE_IDS.OTHER ? "Other" : (externalRoles[position ?? 0]?.name ?? ""),
    roleId: position,
    from: startedAt ? storedMonth(startedAt) : null,
    to: endedAt ? storedMonth(endedAt) : writeMonth(now),
    isCurrent: !endedAt,
    workHistoryId: id,
    customPosition: customPosition ?? null,
    description: description || undefined,
  };
}

/** The workplaces, in the order in which they first appear. What was removed is left out. */
export function processWorkHistory(
  items: readonly WorkHistoryItem[],
  externalRoles: ExternalRoles,
  now = new Date(),
): WorkHistoryGroup[] {
  const groups = new Map<string, WorkHistoryGroup>();
  for (const item of items.filter(({ active }) => active)) {
    const workplace = workplaceOf(item);
    const group = groups.get(workplace) ?? { ...item, position: null, roles: [] };
    group.roles.push(roleOf(item, externalRoles, now));
    groups.set(workplace, group);
  }
  return [...groups.values()];
}

/** The references with the jobs that they speak of, also of jobs that were removed. */
export const processReferences = (
  items: readonly WorkHistoryItem[],
  references: readonly UserReference[],
  externalRoles: ExternalRoles,
) =>
  references.flatMap((reference) => {
    const item = items.find(({ id }) => id === reference.workHistoryId);
    return item ? generateReference(item, reference, externalRoles) : [];
  });

/** The last begun first, and before all others those that lack their start. */
export const newestFirst = <Role extends ExperienceRole>(roles: readonly Role[]): Role[] =>
  [...roles].sort((one, other) => {
    if (!one.from || !other.from) return Number(Boolean(one.from)) - Number(Boolean(other.from));
    return compareMonths(other.from, one.from);
  });

/** What the editors work on. */
export const entryOf = (group: WorkHistoryGroup): ExperienceEntry => {
  const { name, addressLines, city, state, zipCode, placeId, roles } = group;
  return {
    location: {
      name,
      address: addressLines?.line1 ?? null,
      city,
      state,
      zipCode: `${zipCode ?? ""}`,
      placeId,
    },
    roles: newestFirst(roles),
  };
};

/** All of them, the workplace that was begun last first. */
export const experienceEntries = (
  items: readonly WorkHistoryItem[],
  externalRoles: ExternalRoles,
): ExperienceEntry[] =>
  processWorkHistory(
    [...items].sort((one, other) => at(other.startedAt) - at(one.startedAt)),
    externalRoles,
  ).map(entryOf);

export const workHistoryItemContainsIncompleteItem = (roles: readonly ExperienceRole[]) =>
  roles.some(({ from }) => from === null);

export const workHistoryContainsIncompleteItem = (
  groups: readonly { roles?: readonly ExperienceRole[] }[],
) => groups.some(({ roles = [] }) => workHistoryItemContainsIncompleteItem(roles));

/** No form asks this yet. */
export const workHistoryItemMissingTitle = (roles: readonly ExperienceRole[]) =>
  roles.some(({ role }) => !role);

/** Whether the worker is still there. Who is there this month hasn't left yet. */
export const isPresent = ({ to, isCurrent }: ExperienceRole, now = new Date()) =>
  isCurrent === true || (Boolean(to) && compareMonths(to ?? "", writeMonth(now)) === 0);

/** Whether it began before it ended. While a month is missing, nothing is wrong. */
export const isInOrder = (role: ExperienceRole, now = new Date()) =>
  !role.from ||
  !role.to ||
  compareMonths(role.from, isPresent(role, now) ? writeMonth(now) : role.to) <= 0;

/** Whether a job can be saved. The city may be missing. */
export function isJobComplete({ location, roles }: ExperienceEntry) {
  const { name, address, state, zipCode } = location;
  return Boolean(
    name.trim() &&
      address?.trim() &&
      isValidState(state ?? "") &&
      zipCode?.length === 5 &&
      roles.every(
        ({ role, roleId, from, to, customPosition }) =>
          role && from && to && (roleId !== EXTERNAL_ROLE_IDS.OTHER || customPosition?.trim()),
      ),
  );
}

export type WorkHistoryBody = Omit<WorkHistoryItem, "id" | "active">;

/** A role as the servers keep it. */
export function workHistoryBody(
  location: ExperienceEntry["location"],
  role: ExperienceRole,
  now = new Date(),
): WorkHistoryBody {
  const { roleId = null, from, to, customPosition, description, workHistoryId } = role;
  return {
    name: location.name.trim(),
    addressLines: { line1: location.address ?? "" },
    city: location.city ?? "",
    state: location.state ?? "",
    zipCode: location.zipCode ?? "",
    placeId: location.placeId ?? "",
    startedAt: monthToStore(from ?? ""),
    endedAt: isPresent(role, now) ? null : monthToStore(to ?? ""),
    position: roleId,
    ...(roleId === EXTERNAL_ROLE_IDS.OTHER && { customPosition: customPosition ?? null }),
    // An empty one takes the place of what the servers have.
    ...((description || (workHistoryId && description === "")) && { description }),
  };
}

/** Whether the servers have this job already. */
export const isSameJob = (job: WorkHistoryItem, body: WorkHistoryBody) =>
  Boolean(job.active) &&
  job.name === body.name &&
  (job.addressLines?.line1 ?? "") === (body.addressLines?.line1 ?? "") &&
  job.position === body.position &&
  (job.customPosition ?? "") === (body.customPosition ?? "") &&
  storedMonth(job.startedAt) === storedMonth(body.startedAt) &&
  Boolean(job.endedAt) === Boolean(body.endedAt);

/**
 * The jobs that a sign-up keeps on this phone, together with those that the servers have. What waits to
 * be sent or removed stays as it is. Jobs that are gone on the servers were removed on another phone.
 */
export function withStoredJobs(
  answers: readonly ExperienceEntry[],
  items: readonly WorkHistoryItem[],
  externalRoles: ExternalRoles,
): ExperienceEntry[] {
  const stored = new Map(items.filter(({ active }) => active).map((item) => [item.id, item]));
  const left = new Map(stored);
  for (const { roles, removedIds = [] } of answers) {
    for (const id of [...roles.map(({ workHistoryId }) => workHistoryId), ...removedIds]) {
      if (id) left.delete(id);
    }
  }

  /** The app was closed before it learned the id. */
  function findId(location: ExperienceEntry["location"], role: ExperienceRole) {
    const body = workHistoryBody(location, role);
    const id = [...left.values()].find((item) => isSameJob(item, body))?.id;
    if (id) left.delete(id);
    return id;
  }

  const own = answers.map(({ location, roles, ...rest }) => ({
    ...rest,
    location,
    roles: roles
      .filter(({ workHistoryId: id }) => !id || stored.has(id))
      .map((role) => ({ ...role, workHistoryId: role.workHistoryId ?? findId(location, role) })),
  }));
  return [
    ...own.filter(({ roles }) => roles.length > 0),
    ...experienceEntries([...left.values()], externalRoles),
  ];
}
