import { useState } from "react";
import { type AttireChoice, isAttireOffered } from "#/domain/booking/attire";
import type { Attire } from "#/domain/records/booking";
import type { Role } from "#/domain/records/types";
import { attireSelectable } from "#/domain/shifts/traits";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { aboutRole } from "#/state/business/locations/bookingSettings";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useLoad } from "#/ui/hooks/useLoad";

const none: Attire[] = [];

/**
 * What the Pros of a role can wear at a location, and what is chosen. As long as the user has picked
 * nothing that is offered, it is what `propose` finds.
 */
export function useAttire(
  locationId: number,
  role: Role | undefined,
  propose: (attires: readonly Attire[]) => AttireChoice,
) {
  const dispatch = useAppDispatch();
  const about = role && attireSelectable(role) ? aboutRole(locationId, role.value) : "";
  const attires = useBusinessState((state) => state.attires[about]) ?? none;
  const [picked, pick] = useState<AttireChoice>();
  const load = useLoad(
    async () =>
      role && about
        ? dispatch(BusinessActions.getLocationRoleAttire(locationId, role.value))
        : nothingToAsk,
    about,
  );
  const attire = picked && isAttireOffered(picked, attires) ? picked : propose(attires);
  return { attires, attire, pick, load };
}
