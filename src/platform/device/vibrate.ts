import { Vibration } from "react-native";

/** An iPhone always takes its own time. */
export const vibrate = (milliseconds: number) => Vibration.vibrate(milliseconds);
