import { View } from "react-native";
import type { MultidaySetEntry, Shift } from "#/domain/records/shift";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";
import { strings } from "#/strings/tableB";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = {
  /** The shift that was changed, with its set as it is now. */
  shift: Pick<Shift, "multidaySet" | "locationTimezone">;
  handleClick: (day: MultidaySetEntry) => void;
  onClose: () => void;
};

/** After one day of a set was changed, the others may need it too. */
export const MultidayEditOtherShiftsModal = ({ shift, handleClick, onClose }: Props) => (
  <KelvoModal
    visible
    shouldGreyBackground
    hidesCloseButton
    headerTheme="primary"
    headerTitle={strings.multiday_edit_other_shifts_title.toUpperCase()}
    actionButtonTitle={strings.no_thanks.toUpperCase()}
    onSubmit={onClose}
    // The phone's back key does nothing: only the button and the days lead on.
    onRequestClose={() => {}}
  >
    <View style={{ padding: 17 }}>
      <BodyText1 dark>{strings.multiday_edit_other_shifts_description}</BodyText1>
      <MultidayShiftSchedule gig={shift} rightValue="hours" showSeparators onPress={handleClick} />
    </View>
  </KelvoModal>
);
