/*
 * Confirms a booked order in a window above all others. The parent decides through `visible`
 * whether it shows, and both buttons as well as the window's own request to close end in the same
 * onRequestClose. The buttons differ only in that booking another shift is reported first.
 */
import { StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { DialogCard } from "#/ui/dialogs/DialogCard";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { OrderInPicture } from "./OrderInPicture";

/**
 * The modal never hides itself: onRequestClose has to make `visible` false, or it stays open after
 * a press.
 */
type Props = { visible: boolean; onRequestClose: () => void };

/** Says that the order is booked. Both buttons lead to the calendar, where the next one begins. */
export const OrderInModal = ({ visible, onRequestClose }: Props) => (
  <Window liesAboveAll visible={visible} onRequestClose={onRequestClose}>
    <DialogCard name="Order In!" padding={20}>
      <OrderInPicture />
      <Header3 bold role="heading" style={{ marginTop: 16 }}>
        Order In!
      </Header3>
      <BodyText1 style={styles.text}>
        Favorites receive offers to work your shift first! After the shift, favorite and review your
        pro. This improves our matching system to get you the most qualified pros.
      </BodyText1>
      <View style={styles.buttons}>
        <KelvoButton
          type="bordered"
          style={styles.button}
          labelSize={14}
          onPress={() => {
            // The one trace of which button was pressed, as onRequestClose gets no argument that
            // would tell them apart.
            bookAnalytics.bookAnotherBtnDidClick();
            onRequestClose();
          }}
        >
          Book Another Shift
        </KelvoButton>
        <KelvoButton style={styles.button} labelSize={14} onPress={onRequestClose}>
          OK
        </KelvoButton>
      </View>
    </DialogCard>
  </Window>
);

/**
 * With flex 1 each, the buttons share the stretched row equally, whatever the length of their
 * labels.
 */
const styles = StyleSheet.create({
  text: { marginTop: 10, textAlign: "center" },
  buttons: { alignSelf: "stretch", flexDirection: "row", gap: 10, marginTop: 24 },
  button: { flex: 1, borderRadius: 4 },
});
