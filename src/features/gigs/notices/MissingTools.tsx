import { useEffect, useState } from "react";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { InstructionToastView } from "#/ui/notices/InstructionToastView";
import { RequiredEquipmentsModal } from "../modals/RequiredEquipmentsModal";

/** Shows as long as the worker lacks a tool that one of their roles calls for. */
export function MissingTools() {
  const dispatch = useAppDispatch();
  const needed = useWorkerState((state) => state.approvedRolesEquipment);
  const owned = useWorkerState(({ entities }) => entities.workerEquipments);
  const [isKnown, setIsKnown] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    dispatch(WorkerActions.checkMissingEquipment()).then(setIsKnown);
  }, [dispatch]);

  // Several roles call for the same tool.
  const tools = [...new Map(needed.map((tool) => [tool.equipment, tool])).values()];
  if (!isKnown || tools.every(({ equipment }) => equipment in owned)) return null;
  return (
    <>
      <InstructionToastView
        picture="tools"
        text={strings.independent_contractors_short_string}
        buttonText={strings.see_missing_equipment}
        color="#F59C2C"
        onPress={() => setIsOpen(true)}
      />
      <RequiredEquipmentsModal
        visible={isOpen}
        requiredTools={tools}
        onRequestClose={() => setIsOpen(false)}
      />
    </>
  );
}
