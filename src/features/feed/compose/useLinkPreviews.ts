import { useEffect, useRef, useState } from "react";
import { findLinks, isWebAddress } from "#/domain/feed/links";
import { isSuccess } from "#/state/api/call";
import { atMost } from "#/state/atMost";
import { useAppDispatch } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";

export type LinkPreview = { link: string; image: string; title?: string | null };

/** Until the typing rests, a link may not be whole. */
const PAUSE = 500;

/** The post waits no longer for its preview. */
const PREVIEW_MAY_TAKE_MS = 3_000;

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
  const asked = useRef(new Map<string, Promise<LinkPreview | null>>());

  function ask(link: string) {
    const answer = asked.current.get(link) ?? find(link);
    asked.current.set(link, answer);
    return answer;
  }

  async function find(link: string) {
    const result = await dispatch(FeedActions.getLinkPreview(link));
    if (!isSuccess(result)) {
      asked.current.delete(link);
      return null;
    }
    const { images, title } = result.response;
    const image = images?.[0]?.image;
    const preview = image ? { link, image, title } : null;
    setPreviews((others) => ({ ...others, [link]: preview }));
    return preview;
  }

  async function findFirst() {
    for (const link of links) if (!removed.includes(link) && (await ask(link))) return link;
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
    /** The link to send along. One that was only just pasted is looked up first. */
    getLink: async () => shown ?? atMost(PREVIEW_MAY_TAKE_MS, findFirst()),
  };
}
