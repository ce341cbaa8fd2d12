/*
 * Shows a success dialog with a picture, a title, a subtitle and a single OK button. It holds no
 * state: the parent decides through `visible` whether it is open, and has to change that itself in
 * `onClick` and `onRequestClose`, since neither closes anything here.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { DialogCard } from "#/ui/dialogs/DialogCard";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { CongratulationsPicture } from "./CongratulationsPicture";

type Props = {
  visible: boolean;
  /**
   * Used twice: as the name of the card and as the visible heading.
   */
  title: string;
  subtitle: string;
  /**
   * Called by the OK button alone; the back key takes the other callback.
   */
  onClick: () => void;
  /** The phone's back key was pressed. */
  onRequestClose: () => void;
};

/** Celebrates that something is done. */
export const KelvoConfirmedModal = ({
  visible,
  title,
  subtitle,
  onClick,
  onRequestClose,
}: Props) => (
  <Window visible={visible} onRequestClose={onRequestClose}>
    <DialogCard name={title} padding={20}>
      <CongratulationsPicture />
      <Header3 bold role="heading" style={styles.title}>
        {title}
      </Header3>
      <BodyText1 style={styles.subtitle}>{subtitle}</BodyText1>
      <View style={styles.foot}>
        <KelvoButton type="primaryRounded" onPress={onClick}>
          {strings.ok}
        </KelvoButton>
      </View>
    </DialogCard>
  </Window>
);

const styles = StyleSheet.create({
  title: { marginTop: 20, textAlign: "center" },
  subtitle: { marginTop: 10, textAlign: "center" },
  foot: { alignSelf: "stretch", marginTop: 24 },
});
