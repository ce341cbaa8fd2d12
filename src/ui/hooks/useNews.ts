import { useEffect, useEffectEvent, useRef } from "react";

/**
 * For what another screen leaves in the store, such as a record that was created there. What lay there
 * before this screen opened is no news.
 */
export function useNews<Item>(item: Item | undefined, tell: (item: Item) => void) {
  const known = useRef(item);
  const tellNews = useEffectEvent(tell);
  useEffect(() => {
    if (item === known.current) return;
    known.current = item;
    if (item !== undefined) tellNews(item);
  }, [item]);
}
