import { Share } from "react-native";

/** Opens the phone's share sheet, where the user picks how to send a text. */
export const shareText = async (message: string): Promise<void> => {
  await Share.share({ message });
};
