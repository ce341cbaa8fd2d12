import { Alert } from "react-native";

export type AlertButton = { text: string; onPress?: () => void };

/** The system's own dialog. It has an "OK" button by default. */
export function alert(title: string, message: string, buttons: AlertButton[] = [{ text: "OK" }]) {
  Alert.alert(title, message, buttons);
}
