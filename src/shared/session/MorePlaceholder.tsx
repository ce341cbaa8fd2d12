import { Pressable, Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Placeholder } from "#/navigation/Placeholder";
import { useSignOut } from "./useSignOut";

/** Lets people sign out until the menus of both apps are built. */
export function MorePlaceholder() {
  const signOut = useSignOut("moreScene");
  return (
    <Placeholder name="MoreScene">
      <Pressable accessibilityRole="button" onPress={signOut}>
        <Text style={{ fontSize: 16, color: colors.brandRed }}>Sign Out</Text>
      </Pressable>
    </Placeholder>
  );
}
