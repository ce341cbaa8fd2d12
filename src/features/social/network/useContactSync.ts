/*
 * Offers to sync the device's contacts and follows the question through to the sync. `ask` opens
 * the question, `decline` merely closes it, and `agree` closes it and starts the act, which
 * reloads the people after a success.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { areContactsSynced, useSyncContacts } from "#/shared/people/contacts/useSyncContacts";
import { showError } from "#/shared/people/showError";
import { isSuccess } from "#/state/api/call";
import { useAct } from "#/ui/hooks/useAct";

/** Finds people by the address book, once the user has agreed. The new suggestions come with `reload`. */
export function useContactSync(reload: () => Promise<unknown>) {
  const [isAsking, setIsAsking] = useState(false);
  // Starts as true, so nothing is offered until `check` has found that the contacts aren't synced.
  const [isSynced, setIsSynced] = useState(true);
  const syncContacts = useSyncContacts(() =>
    KelvoAnalytics.track("connectionsContactsPermissionGranted"),
  );

  const sync = useAct(
    async () => {
      const result = await syncContacts();
      // An empty result or a failed call skips the reload. The reload is awaited, so the act ends
      // after it and not before.
      if (result && isSuccess(result)) await reload();
      return result;
    },
    () => {},
    showError,
  );

  return {
    isOffered: !isSynced,
    isSyncing: sync.isBusy,
    /** Another screen may have done it. */
    check: async () => setIsSynced(await areContactsSynced()),
    isAsking,
    ask: () => setIsAsking(true),
    decline: () => setIsAsking(false),
    agree() {
      setIsAsking(false);
      KelvoAnalytics.track("connectionsContactsSyncSelected");
      sync.run();
    },
  };
}

export type ContactSync = ReturnType<typeof useContactSync>;
