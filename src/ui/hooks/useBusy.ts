import { useRef, useState } from "react";

export type Busy<Name> = ReturnType<typeof useBusy<Name>>;

/** One thing at a time: while something is under way, another call does nothing and gets null. */
export function useBusy<Name>() {
  const [busy, setBusy] = useState<Name | null>(null);
  // A second press can come before the screen is drawn again.
  const isBusy = useRef(false);

  async function run<Result>(name: Name, act: () => Promise<Result>): Promise<Result | null> {
    if (isBusy.current) return null;
    isBusy.current = true;
    setBusy(name);
    try {
      return await act();
    } finally {
      isBusy.current = false;
      setBusy(null);
    }
  }

  return { busy, run };
}
