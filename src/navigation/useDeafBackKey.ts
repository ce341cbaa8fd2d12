import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { onBackKey } from "#/platform/backKey";

/** For screens that the phone's back key must not close. */
export function useDeafBackKey(isDeaf = true) {
  const navigation = useNavigation();
  useEffect(
    () => (isDeaf ? onBackKey(() => navigation.isFocused()) : undefined),
    [isDeaf, navigation],
  );
}
