import { LinkifyIt } from "linkify-it";

const detector = new LinkifyIt({ fuzzyLink: true }).add("//", null).add("ftp:", null);

/** "All done.No more" is the end of a sentence, not an address. */
const isSentenceEnd = (text: string) => /\.\p{Lu}\p{Ll}+$/u.test(text);

export type Link = { from: number; to: number; url: string };

/** The web and e-mail addresses in a text, also those without "https://" or "mailto:". */
export const findLinks = (text: string): Link[] =>
  (detector.match(text) ?? []).flatMap(({ schema, index: from, lastIndex: to, raw, url }) => {
    if (schema) return [{ from, to, url }];
    return isSentenceEnd(raw) ? [] : [{ from, to, url: addHttpsIfNecessary(raw) }];
  });

export const isMailAddress = (url: string) => /^mailto:/i.test(url);

/** Anything else, such as a file or a script, must not be opened because somebody posted it. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

export const addHttpsIfNecessary = (text: string) =>
  /^(https?|ftps?):\/\//i.test(text) ? text : `https://${text}`;

/** The host of a web address, or null. */
export const getHostnameUrl = (url: string) => /^https?:\/\/([^/?#]*)/i.exec(url)?.[1] ?? null;

const MOST_OF_SITE = 24;

/** Whose site an address leads to. That is what the end of its name tells, so a long one is cut in front. */
export function siteOf(url: string) {
  const host = /^https?:\/\/[/\\]*([^/?#\\]*)/i.exec(url)?.[1]?.split("@").at(-1) ?? "";
  return host.length > MOST_OF_SITE ? `…${host.slice(-MOST_OF_SITE)}` : host;
}

export const removeUrlProtocol = (url: string) => url.replace(/^https?:\/\//i, "");

const SHORT = 23;

/** How an address is shown in a text. */
export function shortenURL(url: string, shouldCut = true) {
  const rest = removeUrlProtocol(url).replace(/^www\./i, "");
  return shouldCut && rest.length > SHORT ? `${rest.slice(0, SHORT)}...` : rest;
}

/** Takes an address off the end of a text, however it is written there. */
export function removeUrlAtEnd(text = "", url = "") {
  const lastWord = /\S*$/.exec(text.trim())?.[0];
  const forms = [url, removeUrlProtocol(url), shortenURL(url, false)];
  const isUrl = lastWord && forms.includes(lastWord);
  return (isUrl ? text.trim().slice(0, -lastWord.length) : text).trim();
}
