/*
 * Shows a sheet with one text about past Pros and one about favorites, each under its own heading.
 * It keeps no state: the button at its foot and the sheet's own request to close both call
 * onClose, and the owner has to turn visible off there.
 */
import { View } from "react-native";
import { strings } from "#/strings/tableB";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, Header3 } from "#/ui/typography/Typography";

type Props = { visible: boolean; onClose: () => void };

/** Tells what it takes to keep shifts for Pros whom the business knows. */
export const ExclusiveProsInfoModal = ({ visible, onClose }: Props) => (
  <Sheet
    name="My past Pros only"
    visible={visible}
    onRequestClose={onClose}
    foot={<ActionButtonView fixed title={strings.got_it} onPress={onClose} />}
  >
    <View style={{ gap: 12 }}>
      <Header3 role="heading">My past Pros only</Header3>
      <BodyText1 dark>{strings.not_enough_past_pros}</BodyText1>
      <Header3 role="heading">My favorites only</Header3>
      <BodyText1 dark>{strings.not_enough_favorites}</BodyText1>
    </View>
  </Sheet>
);
