import { Alert } from "react-native";

export type AlertButton = { text: string; onPress?: () => void };

/** The system's own dialog. Without buttons it has "OK". */
export function alert(title: string, message: string, buttons: AlertButton[] = [{ text: "OK" }]) {
  Alert.alert(title, message, buttons);
}
