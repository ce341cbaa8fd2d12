import { Pressable, Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useAppDispatch } from "#/state/hooks";
import { signOut } from "#/state/signOut";
import { Placeholder } from "./Placeholder";

/** Until the menus of both apps are built, what no app can do without. */
export function MorePlaceholder() {
  const dispatch = useAppDispatch();
  async function leave() {
    await dispatch(signOut());
    navigate("Tutorial", { fromHome: true });
  }
  return (
    <Placeholder name="MoreScene">
      <Pressable accessibilityRole="button" onPress={leave}>
        <Text style={{ fontSize: 16, color: colors.brandRed }}>Sign Out</Text>
      </Pressable>
    </Placeholder>
  );
}
