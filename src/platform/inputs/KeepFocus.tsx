import { View, type ViewProps } from "react-native";

type Props = ViewProps & {
  /** In a browser the Tab key can lead in here, and out again. */
  onLeave: () => void;
};

/** What belongs to a text field. A press inside leaves the focus, and with it the keyboard, where it is. */
export const KeepFocus = ({ onLeave, ...rest }: Props) => <View {...rest} />;
