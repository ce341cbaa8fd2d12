import { useEffect, useRef, useState } from "react";
import { findLinks, isWebAddress } from "#/domain/feed/links";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";

export type LinkPreview = { link: string; image: string; title?: string | null };

/** Until the typing rests, a link may not be whole. */
const PAUSE = 500;

/** One is what the other was, or becomes, while it is typed. */
const isBeginning = (one: string, other: string) => one.startsWith(other) || other.startsWith(one);

/** Previews the first link of a text. It stays when the link is deleted there, until it is removed. */
export function useLinkPreviews(text: string) {
  const dispatch = useAppDispatch();
  const links = findLinks(text)
    .map(({ url }) => url)
    .filter(isWebAddress);
  /** Null for a link without one. */
  const [previews, setPreviews] = useState<Record<string, LinkPreview | null>>({});
  const [removed, setRemoved] = useState<string[]>([]);
  const asked = useRef(new Set<string>());

  async function ask(link: string) {
    if (asked.current.has(link)) return;
    asked.current.add(link);
    const result = await dispatch(FeedActions.getLinkPreview(link));
    if (!isSuccess(result)) return asked.current.delete(link);
    const { images, title } = result.response;
    const image = images?.[0]?.image;
    setPreviews((others) => ({ ...others, [link]: image ? { link, image, title } : null }));
  }

  const written = links.join(" ");
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other links are news.
  useEffect(() => {
    const timer = setTimeout(() => links.forEach(ask), PAUSE);
    return () => clearTimeout(timer);
  }, [written]);

  const isOffered = (link: string) => Boolean(previews[link]) && !removed.includes(link);
  const inText = links.find(isOffered);
  const last = useRef<string>(undefined);
  useEffect(() => {
    if (inText) last.current = inText;
  }, [inText]);
  const kept = last.current ?? "";
  const isDeleted = !links.some((link) => isBeginning(link, kept));
  const shown = inText ?? (isDeleted && isOffered(kept) ? kept : undefined);

  return {
    preview: shown ? (previews[shown] ?? null) : null,
    remove: () => shown && setRemoved([...removed, shown]),
  };
}
