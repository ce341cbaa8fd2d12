import { MINUTE } from "#/domain/time/instant";

type Reporter = "phone" | "service";

let waiting: { page: string; reporter: Reporter; at: number }[] = [];

/**
 * A phone reports a link at once, and the link service the same one again when its server has answered.
 * Returns whether the other has already brought it. By then the user may be in the middle of its form.
 */
export function isKnownLink(url: string, reporter: Reporter): boolean {
  // On its way a link can get a longer query.
  const [page = ""] = url.split("?");
  const now = Date.now();
  waiting = waiting.filter(({ at }) => now - at < MINUTE);
  const other = waiting.find((one) => one.page === page && one.reporter !== reporter);
  // Whoever taps it again wants to see it again.
  waiting = other
    ? waiting.filter((one) => one !== other)
    : [...waiting, { page, reporter, at: now }];
  return other !== undefined;
}
