/*
 * Shows a sheet with two radio buttons and writes the picked one to the worker's record. A press
 * on a radio button changes local state only; the request goes out from the button at the foot,
 * together with a test that can tell from a fetched record whether the change is stored. The same
 * onRequestClose serves the sheet and the finished save.
 */
import { useEffect, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { RadioButton } from "#/ui/choices/RadioButton";
import { RadioButtonGroup } from "#/ui/choices/RadioButtonGroup";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = { isPublic: boolean; onRequestClose: () => void };

/** Who may see the worker's profile. */
export function ProfileVisibilityModal({ isPublic, onRequestClose }: Props) {
  const dispatch = useAppDispatch();
  // The prop only sets the starting choice; if isPublic changes while the sheet is open, the pick
  // stays as it is.
  const [chosen, setChosen] = useState(isPublic ? "public" : "members");
  useEffect(() => KelvoAnalytics.screen("profileVisibilityModal"), []);

  const save = useAct(async () => {
    const isNowPublic = chosen === "public";
    // A missing flag counts as public, because only an explicit false means members. With isPublic
    // undefined, a save of "public" matches and a save of "members" does not.
    const isStored = whether(
      WorkerActions.getMe(),
      ({ entities, result }) => (entities.user?.[result]?.isPublic !== false) === isNowPublic,
    );
    const result = await dispatch(
      carryOut(WorkerActions.updateMeVisibility({ isPublic: isNowPublic }), isStored),
    );
    // Tracked only after success, so a failed save is not counted as a change of visibility.
    if (isSuccess(result)) KelvoAnalytics.track("updateVisibility", { isPublic: isNowPublic });
    // Handed back on failure as well, since useAct learns the outcome from it.
    return result;
  }, onRequestClose);

  return (
    <Sheet
      name={strings.visibility_header}
      onRequestClose={onRequestClose}
      foot={
        <ActionButtonView fixed title={strings.done} isLoading={save.isBusy} onPress={save.run} />
      }
    >
      <SectionHeader title={strings.visibility_header} />
      <BodyText1>{strings.visibility_description_priority}</BodyText1>
      <BodyText1 style={{ marginTop: 12 }}>{strings.visibility_description_limit}</BodyText1>
      <RadioButtonGroup selectedDefault={chosen} onChange={setChosen}>
        <RadioButton
          value="members"
          label={strings.visibility_kelvo_members_only}
          description={strings.visibility_kelvo_members_only_description}
        />
        <RadioButton
          value="public"
          label={strings.visibility_public}
          description={strings.visibility_public_description}
        />
      </RadioButtonGroup>
    </Sheet>
  );
}
