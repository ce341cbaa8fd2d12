import { useEffect, useState } from "react";
import { IMPERSONATION_SCENE_KEY } from "#/domain/constants/links";
import { parseAppLink } from "#/navigation/appLinks";
import { onBranchSession } from "#/platform/links/branch";
import { getLaunchUrl, onUrl } from "#/platform/links/links";
import { useAppDispatch } from "#/state/hooks";
import { addLink, type WaitingLink } from "#/state/util";
import { ImpersonationModal } from "./ImpersonationModal";
import { isKnownLink } from "./isKnownLink";

/**
 * Receives the link that opened the app and those that are tapped while it runs. They wait for the screen
 * that follows them, but for the one with which a staff member acts as a user: that works everywhere.
 */
export function Links() {
  const dispatch = useAppDispatch();
  const [token, setToken] = useState<string>();

  useEffect(() => {
    function receive(link: WaitingLink) {
      const { key, query } = parseAppLink(link.url ?? "") ?? {};
      if (key !== IMPERSONATION_SCENE_KEY) dispatch(addLink(link));
      else if (!link.isKnown) setToken(query?.token);
    }
    const open = (url: string) => receive({ url, isKnown: isKnownLink(url, "phone") });
    getLaunchUrl().then((url) => url && open(url));
    const subscriptions = [
      onUrl(open),
      // The service reports each start, most of them without a link.
      onBranchSession((params) => {
        const url = params["+clicked_branch_link"] ? String(params["~referring_link"]) : undefined;
        const isKnown = url !== undefined && isKnownLink(url, "service");
        if (url || (params["+is_first_session"] && params.ref)) receive({ url, params, isKnown });
      }),
    ];
    return () => {
      for (const end of subscriptions) end();
    };
  }, [dispatch]);

  return token ? <ImpersonationModal token={token} onDismiss={() => setToken(undefined)} /> : null;
}
