import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { ButtonTall } from "#/ui/buttons/ButtonTall";
import { Sheet } from "#/ui/modals/Sheet";
import { Divider } from "#/ui/typography/Divider";

type Props = PropsWithChildren<{
  /** For screen readers: its title, as a rule. */
  name: string;
  visible?: boolean;
  onClose: () => void;
  buttonTitle: string;
  onButtonPress: () => void;
}>;

/** A sheet that offers one thing to do. */
export const ModalSimpleWithButton = ({ onClose, buttonTitle, onButtonPress, ...sheet }: Props) => (
  <Sheet
    {...sheet}
    onRequestClose={onClose}
    foot={
      <>
        <Divider />
        <View style={{ padding: 15 }}>
          <ButtonTall title={buttonTitle} onPress={onButtonPress} />
        </View>
      </>
    }
  />
);
