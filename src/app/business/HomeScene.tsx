import type { PropsWithChildren } from "react";
import { BusinessActions } from "#/state/business/actions";
import { useTokenCheck } from "../useTokenCheck";

/** Stays mounted around the tabs for as long as a business is signed in. */
export function HomeScene({ children }: PropsWithChildren) {
  useTokenCheck(BusinessActions.getMe);
  return children;
}
