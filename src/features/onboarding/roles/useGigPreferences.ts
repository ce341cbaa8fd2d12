/*
 * Loads a worker's roles and tools, holds the unsaved picks and, on saving, sends only the
 * differences. `read` fetches what the servers have into `held`, the toggles write to `picked`,
 * and `changesTo` compares the picks with a fresh read. `known` limits deletions to what this form
 * has seen or tried to add. `isApproved` switches the requests between approved and desired roles
 * and rules out adding roles.
 */
import { useState } from "react";
import { workAnalytics } from "#/analytics/workAnalytics";
import { rowsOf } from "#/state/answers";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import type { Id } from "#/state/schemas/normalize";
import { uniqueBy } from "#/state/uniqueBy";
import { type ApprovedRoleEquipment, toolsFor } from "#/state/worker/account/roles";
import { WorkerActions } from "#/state/worker/actions";
import { useLoad } from "#/ui/hooks/useLoad";
import { useFindTypes } from "../useFindTypes";

type Preferences = { roles: number[]; tools: number[] };

/**
 * Returns a new array either way, as React state must not be changed in place: 2 turns [1, 2] into
 * [1] and [1] into [1, 2].
 */
const toggled = (values: readonly number[], value: number) =>
  values.includes(value) ? values.filter((one) => one !== value) : [...values, value];

/** A role can be there twice. */
const valuesOf = ({ result }: { result: Id[] }) => [...new Set(result.map(Number))];

const without = (values: readonly number[], others: readonly number[]) =>
  values.filter((value) => !others.includes(value));

const inBoth = (values: readonly number[], others: readonly number[]) =>
  values.filter((value) => others.includes(value));

const nothing: Preferences = { roles: [], tools: [] };

/**
 * The roles that a worker wants, and the tools that they have for them.
 *
 * @param isApproved Approved workers see the roles that they have. They can give them up, but not add any.
 */
export function useGigPreferences(isApproved: boolean) {
  const dispatch = useAppDispatch();
  const findTypes = useFindTypes();
  const [held, setHeld] = useState(nothing);
  /** What this form has known as theirs. Nobody gives up what the staff approve while it is open. */
  const [known, setKnown] = useState(nothing);
  // Null until the first toggle, and until then the form follows `held`. After that it holds both
  // lists whole, so a new read doesn't overwrite the picks.
  const [picked, setPicked] = useState<Preferences | null>(null);
  const [needs, setNeeds] = useState<ApprovedRoleEquipment[]>([]);

  // Only ever adds. Duplicates do no harm, since `known` is used for nothing but membership tests.
  const know = (more: Preferences) =>
    setKnown((last) => ({
      roles: [...last.roles, ...more.roles],
      tools: [...last.tools, ...more.tools],
    }));

  /** What the servers have. */
  async function read(): Promise<ApiResult<Preferences>> {
    const [roles, tools] = await Promise.all([
      dispatch(
        isApproved ? WorkerActions.getWorkerApprovedRoles() : WorkerActions.getWorkerDesiredRoles(),
      ),
      dispatch(WorkerActions.getWorkerEquipments()),
    ]);
    if (!isSuccess(roles)) return roles;
    if (!isSuccess(tools)) return tools;
    const response = {
      roles: valuesOf(roles.response),
      tools: valuesOf(tools.response),
    };
    // Reached only when both requests succeeded, so `held` never mixes new roles with old tools.
    setHeld(response);
    return { ...nothingToAsk, response };
  }

  const load = useLoad(async () => {
    const [own, types, all] = await Promise.all([
      read(),
      findTypes(),
      dispatch(
        isApproved ? WorkerActions.getApprovedRolesEquipment() : WorkerActions.getRolesEquipment(),
      ),
    ]);
    if (!isSuccess(all)) return all;
    setNeeds(rowsOf(all.response));
    // Only loading marks the server's values as known. The reads within `save` don't, or a role
    // approved meanwhile could be deleted.
    if (isSuccess(own)) know(own.response);
    return isSuccess(types) ? own : types;
  });

  const { roles, tools } = picked ?? held;
  // A tool that two of the roles call for is listed once.
  const neededFor = (some: readonly number[]) =>
    uniqueBy(
      "equipment",
      some.flatMap((role) => toolsFor(role, needs)),
    );

  // Also drops tools that no remaining role needs. If role 1 needs tool 10 and role 2 needs 11,
  // taking 2 out of [1, 2] leaves tools [10]. Picking 2 again doesn't bring 11 back.
  function toggleRole(role: number) {
    const left = toggled(roles, role);
    const needed = neededFor(left).map(({ equipment }) => equipment);
    setPicked({ roles: left, tools: tools.filter((tool) => needed.includes(tool)) });
  }

  // For a worker who isn't approved, with [1, 2, 9] on the server, [1, 4] picked and [1, 2] known,
  // role 4 is new and 2 is deleted. Role 9 is left alone because this form never knew it.
  const changesTo = (before: Preferences) => ({
    // What is missing for an approved worker, the staff have taken away.
    newRoleIds: isApproved ? [] : without(roles, before.roles),
    deletedRoleIds: inBoth(without(before.roles, roles), known.roles),
    newEquipmentIds: without(tools, before.tools),
    deletedEquipmentIds: inBoth(without(before.tools, tools), known.tools),
  });

  /** What is the same already isn't sent, also after a try of which only a part arrived. */
  async function save(): Promise<ApiResult> {
    const before = await read();
    if (!isSuccess(before)) return before;
    const changes = changesTo(before.response);
    if (isNothing(changes)) return nothingToAsk;
    // Before sending, so that an addition counts as known even if its answer gets lost. Whoever
    // then unpicks it and saves again can still have it deleted.
    know({ roles, tools });

    const { newRoleIds, deletedRoleIds, newEquipmentIds, deletedEquipmentIds } = changes;
    const removeRole = isApproved
      ? WorkerActions.deleteWorkerApprovedRole
      : WorkerActions.deleteWorkerDesiredRole;
    // The requests run side by side and one failure doesn't stop the others, so a part of the
    // changes may arrive.
    const results = await Promise.all([
      ...newRoleIds.map((role) => dispatch(WorkerActions.addWorkerDesiredRole(role))),
      ...deletedRoleIds.map((role) => dispatch(removeRole(role))),
      ...newEquipmentIds.map((tool) => dispatch(WorkerActions.addWorkerEquipment(tool))),
      ...deletedEquipmentIds.map((tool) => dispatch(WorkerActions.deleteWorkerEquipment(tool))),
    ]);
    const failure = results.find((result) => !isSuccess(result));
    if (failure) {
      // Only the answer may have got lost.
      const after = await read();
      // Reads again and compares: if nothing is left to change, the failed request did its work
      // and the save goes on as a success. Otherwise the first failure is returned.
      if (!isSuccess(after) || !isNothing(changesTo(after.response))) return failure;
    }
    if (isApproved) workAnalytics.onGigPreferencesUpdate(changes);
    return nothingToAsk;
  }

  return {
    load,
    /** Those to choose from. */
    offered: isApproved
      ? inBoth(held.roles, known.roles)
      : uniqueBy("role", needs).map(({ role }) => role),
    roles,
    tools,
    neededTools: neededFor(roles),
    toggleRole,
    // Stores the current roles too, since `picked` replaces both lists of `held` at once.
    toggleTool: (tool: number) => setPicked({ roles, tools: toggled(tools, tool) }),
    save,
  };
}

/**
 * True only if each list is empty; a single id in one of them is enough for a save.
 */
const isNothing = (changes: Record<string, readonly number[]>) =>
  Object.values(changes).every((values) => values.length === 0);
