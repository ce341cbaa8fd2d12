import { useNavigationState, useRoute } from "@react-navigation/native";
import type { Entry } from "./search";

const NONE: Entry[] = [];

/** The screens open in the navigator that stands inside this route. For the frames around navigators. */
export function useOpenInside(): Entry[] {
  const { key } = useRoute();
  return useNavigationState((state) => {
    const route = state.routes.find((entry) => entry.key === key);
    return (route?.state?.routes as Entry[] | undefined) ?? NONE;
  });
}
