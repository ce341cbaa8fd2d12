/*
 * Asks for the worker's missing equipment and shows a notice with a button that opens the list of
 * tools. What is needed and what is owned come from the store, so the notice goes away once the
 * store has every tool as owned.
 */
import { useState } from "react";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { uniqueBy } from "#/state/uniqueBy";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useAsk } from "#/ui/hooks/useAsk";
import { InstructionToastView } from "#/ui/notices/InstructionToastView";
import { RequiredEquipmentsModal } from "../modals/RequiredEquipmentsModal";

/** Shows as long as the worker lacks a tool that one of their roles calls for. */
export function MissingTools() {
  const dispatch = useAppDispatch();
  const needed = useWorkerState((state) => state.approvedRolesEquipment);
  const owned = useWorkerState(({ entities }) => entities.workerEquipments);
  // Stays false until a check succeeds, so nothing is claimed from a store that may not be filled
  // yet. A later check that fails hides the notice again.
  const [isKnown, setIsKnown] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  async function check() {
    const result = await dispatch(WorkerActions.checkMissingEquipment());
    setIsKnown(isSuccess(result));
    return result;
  }
  useAsk([check]);

  // Several roles call for the same tool.
  const tools = uniqueBy("equipment", needed);
  // `in` looks at the keys of `owned`, which are equipment ids. With no tools needed, `every` is
  // true and nothing is shown.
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
