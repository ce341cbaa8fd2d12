import { useCallback, useState } from "react";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { isMailAddress } from "#/domain/feed/links";
import { getRouteFromAppLink } from "#/navigation/appLinks";
import { navigateTo } from "#/navigation/navigation";
import { openUrl } from "#/platform/links/links";
import { strings } from "#/strings/tableB";
import { notifyFailure } from "#/ui/dialogs/notify";
import { FeedWebviewModal } from "./kit/FeedWebviewModal";

/**
 * Opens the addresses in posts and comments: a mail, a screen of this app, or a page in a sheet. Draw
 * `sheet` somewhere on the screen.
 */
export function useFeedLinks() {
  const [url, setUrl] = useState("");
  const [isOpen, setIsOpen] = useState(false);

  /** Returns false for a mail, which no report counts. */
  const open = useCallback((pressed: string, itemId: string) => {
    if (isMailAddress(pressed)) {
      openUrl(pressed).catch(() => notifyFailure(strings.link_cannot_be_opened));
      return false;
    }
    const route = getRouteFromAppLink(pressed);
    if (route) {
      navigateTo(route.routeName, route.params);
    } else {
      setUrl(pressed);
      setIsOpen(true);
      feedAnalytics.analyticsScreen.feedPostLinkWebview(itemId);
    }
    return true;
  }, []);

  const sheet = (
    <FeedWebviewModal visible={isOpen} url={url} onRequestClose={() => setIsOpen(false)} />
  );
  return { open, sheet };
}
