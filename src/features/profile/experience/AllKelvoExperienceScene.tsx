/*
 * Lists the roles that came with the navigation, and lets the worker drag them into another order
 * if the route's `sort` is set. A new order goes into local state, to analytics and to the store.
 * Otherwise the same rows stand in a plain scroll view without a handle.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { useScreen } from "#/navigation/useScreen";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { DragList } from "#/ui/lists/DragList";
import { WorkedRole } from "./WorkedRole";

/** All that the worker has done on Kelvo, role by role. They can put it in order. */
export function AllKelvoExperienceScene() {
  const { params, goBack } = useScreen("KelvoExperience");
  const dispatch = useAppDispatch();
  const nameOf = useRoleNames();
  // Just the starting value. From then on the order on screen is kept here, and `params.roles`
  // stays as it was.
  const [roles, setRoles] = useState(params.roles);
  useEffect(() => KelvoAnalytics.screen("allKelvoExperienceScene"), []);

  function sort(next: typeof roles) {
    // Set before the dispatch and without waiting for it, so the rows stay where they were
    // dropped.
    setRoles(next);
    const rolesOrder = next.map(({ role }) => role);
    KelvoAnalytics.track("sortRoles", { rolesOrder });
    dispatch(WorkerActions.setRolesOrder(rolesOrder));
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.all_kelvo_experience} showBack onPressLeft={goBack} />
      {params.sort ? (
        <DragList
          data={roles}
          keyOf={({ role }) => role}
          nameOf={({ role }) => nameOf(role)}
          renderRow={(worked, handle) => <WorkedRole worked={worked} handle={handle} />}
          onReorder={sort}
        />
      ) : (
        <ScrollView>
          {roles.map((worked) => (
            <WorkedRole key={worked.role} worked={worked} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
