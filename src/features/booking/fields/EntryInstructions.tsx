/*
 * Shows the entry instructions of a location inside a form and leads to the location's page to
 * change them. The edit link reports the tap, then navigates with the organization taken from the
 * store. Only `onEdit` is passed on, so the text itself can't be pressed.
 */
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { Location } from "#/domain/records/organization";
import { navigate } from "#/navigation/navigation";
import { useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { InstructionComponent } from "./InstructionComponent";

type Props = {
  /**
   * Missing instructions become an empty text, for which the placeholder is shown.
   */
  location: Pick<Location, "id" | "instructions">;
  /** How the reports name the form. */
  view: string;
};

/** How the Pros get into the building. It belongs to the location. */
export function EntryInstructions({ location: { id: locationId, instructions }, view }: Props) {
  const organization = useBusinessState(ownOrganization);
  return (
    <InstructionComponent
      title="HOW TO ENTER LOCATION"
      text={instructions ?? ""}
      placeholder="How will Pros find you?"
      tooltip="Provide instructions on how Pros can find the correct location and enter your building."
      onEdit={() => {
        KelvoAnalytics.track("editLocation", { action: "onPress", view, locationId });
        navigate("LocationDetail", { editInstructions: true, locationId, organization });
      }}
    />
  );
}
