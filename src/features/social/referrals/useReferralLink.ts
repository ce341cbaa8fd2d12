/*
 * Makes the referral link as soon as there is a code, and lets the caller try again through
 * `make`. While `url` is null, `isMaking` tells a link still on its way from one that has to be
 * asked for again.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { makeReferralLink } from "#/platform/links/branch";
import { atMost } from "#/state/atMost";
import { useBusy } from "#/ui/hooks/useBusy";

const MAKING_MAY_TAKE_MS = 10_000;

/** The user's own link, by which friends sign up with this code. */
export function useReferralLink(referralCode: string | null | undefined) {
  const [url, setUrl] = useState<string | null>(null);
  const making = useBusy<true>();

  async function make() {
    if (!referralCode) return;
    await making.run(true, async () => {
      // The catch belongs to the link itself, so a failure is logged and becomes undefined even if
      // it comes after the wait has ended.
      const link = makeReferralLink(referralCode).catch((reason: unknown) => {
        console.error("No invite link:", reason instanceof Error ? reason.message : reason);
        return undefined;
      });
      // The limit is ten seconds; an outcome without a link leaves `url` as it was.
      const short = await atMost(MAKING_MAY_TAKE_MS, link);
      if (short) setUrl(`${short}?ref=${referralCode}`);
    });
  }

  const makeAtOnce = useEffectEvent(make);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another code needs another link.
  useEffect(() => {
    // Drops the old link at once instead of leaving it in sight until the new one is ready.
    setUrl(null);
    makeAtOnce();
  }, [referralCode]);
  return { url, isMaking: making.busy !== null, make };
}
