/*
 * Lets the worker tick the required tools, then stores the ones not yet on record. The ticks are
 * local state that starts from the equipment in the store. Confirming opens up once each required
 * tool is ticked, sends one request per new tool and reloads the equipment at the end. The window
 * handles visibility, the card inside it the rest.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ToolViews } from "#/shared/roles/ToolViews";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { ApprovedRoleEquipment } from "#/state/worker/account/roles";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { DialogCard } from "#/ui/dialogs/DialogCard";
import { useAct } from "#/ui/hooks/useAct";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

/**
 * Used for the card and again for the title, where it is subtracted from the button size: padding
 * and margin together then make up exactly the width of the cross.
 */
const PADDING = 17;

type Props = {
  visible: boolean;
  /** Each of them once. */
  requiredTools: readonly ApprovedRoleEquipment[];
  onRequestClose: () => void;
};

/** Asks the worker whether they have the tools that their work calls for. */
export const RequiredEquipmentsModal = ({ visible, ...card }: Props) => (
  <Window visible={visible} onRequestClose={card.onRequestClose}>
    <Card {...card} />
  </Window>
);

function Card({ requiredTools, onRequestClose }: Omit<Props, "visible">) {
  const dispatch = useAppDispatch();
  const owned = useWorkerState(({ entities }) => entities.workerEquipments);
  // Object keys are strings, while the tools are compared as numbers, so without the conversion
  // includes would find none of them. The initializer runs once per mount, so later changes to the
  // stored equipment don't undo the worker's ticks.
  const [selected, setSelected] = useState(() => Object.keys(owned).map(Number));
  // An empty list of required tools counts as complete.
  const isComplete = requiredTools.every(({ equipment }) => selected.includes(equipment));

  const toggle = (tool: number) =>
    setSelected(
      selected.includes(tool) ? selected.filter((one) => one !== tool) : [...selected, tool],
    );

  // Say tool 3 is owned and 3 and 7 are required: after 7 is ticked, only 7 is sent. Unticking 3
  // sends no removal, it merely keeps the button disabled. A tool listed twice would be sent
  // twice, which is why the list must hold each one once.
  const save = useAct(async () => {
    const added = requiredTools.filter(({ equipment }) => !(equipment in owned));
    const answers = await Promise.all(
      added.map(({ equipment }) => dispatch(WorkerActions.addWorkerEquipment(equipment))),
    );
    // Another try sends only what is missing by then.
    const fresh = await dispatch(WorkerActions.getWorkerEquipments());
    // The first failure in the order of the tools wins over the result of the reload. If all were
    // added, the reload's own outcome counts, so its failure is reported too.
    return answers.find((answer) => !isSuccess(answer)) ?? fresh;
  }, onRequestClose);

  return (
    <DialogCard name={strings.missing_equipment} padding={PADDING}>
      <Header2 role="heading" style={styles.title}>
        {strings.missing_equipment}
      </Header2>
      <BodyText1 style={{ marginVertical: 14, textAlign: "center" }}>
        {strings.independent_contractor}
      </BodyText1>
      <ToolViews tools={requiredTools} selected={selected} onPress={toggle} />
      <KelvoButton
        isLoading={save.isBusy}
        isDisabled={!isComplete}
        disabledStyle={{ backgroundColor: colors.grey }}
        onPress={save.run}
        style={{ alignSelf: "stretch", marginTop: 17 }}
      >
        {strings.ok}
      </KelvoButton>
      <CloseButton onPress={onRequestClose} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  // Large text leaves the cross its corner.
  title: { marginHorizontal: CLOSE_BUTTON_SIZE - PADDING, textAlign: "center" },
});
