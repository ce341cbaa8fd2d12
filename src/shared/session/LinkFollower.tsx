import { useState } from "react";
import { IMPERSONATION_SCENE_KEY } from "#/domain/constants/links";
import type { AppLink } from "#/navigation/appLinks";
import type { BranchParams } from "#/platform/links/branch";
import { ImpersonationModal } from "./ImpersonationModal";
import { useLinks } from "./useLinks";

type Props = {
  follow: (link: AppLink) => void;
  takeReferral?: (params: BranchParams) => void;
};

/** Hands links to the screen, but for the one with which a staff member acts as a user. */
export function LinkFollower({ follow, takeReferral }: Props) {
  const [token, setToken] = useState<string | null>(null);
  useLinks((link) => {
    if (link.key === IMPERSONATION_SCENE_KEY) setToken(link.query.token ?? null);
    else follow(link);
  }, takeReferral);
  return token ? <ImpersonationModal token={token} onDismiss={() => setToken(null)} /> : null;
}
