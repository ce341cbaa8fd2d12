import { useNavigationState, useRoute } from "@react-navigation/native";
import type { Entry } from "./search";

const NONE: Entry[] = [];

/** For the frame of a navigator: the screens that are open inside it. */
export function useOpenInside(): Entry[] {
  const { key } = useRoute();
  return useNavigationState((state) => {
    const route = state.routes.find((entry) => entry.key === key);
    return (route?.state?.routes as Entry[] | undefined) ?? NONE;
  });
}
