/*
 * Checks the way of feed texts from storage to the screen: mentions, cutting, links, damaged
 * comments and ages. A mention is stored as "@" with an id and shown as a name, so several tests
 * go through both forms. `people` supplies the names, and `draw` makes visible which parts are
 * still mentions.
 */
import type { FeedComment, FeedPost } from "../records/feed";
import { contentOf, shorten, textOfPost } from "./content";
import { findLinks, getHostnameUrl, shortenURL, siteOf } from "./links";
import {
  type ContentPart,
  parseTextWithTags,
  processStringDiff,
  replaceNameWithMentionUserId,
  transformMentionIdToFullName,
} from "./mentions";
import { isCommentShown } from "./shown";
import { activityGetTimeAgo } from "./timeAgo";

/**
 * People come in two shapes: names beside a numeric id, or inside `data` with the id as text. Both
 * must match an id found in a text.
 */
const ana = { id: 12, firstName: "Ana", lastName: "Ruiz" };
const bo = { id: "7", data: { firstName: "Bo", lastName: "Li" } };
const people = [ana, bo];

/** With brackets around the names. */
const draw = (parts: ContentPart[]) =>
  parts
    .map(({ type, displayedText }) => (type === "TAG" ? `[${displayedText}]` : displayedText))
    .join("");

test.each([
  ["Hi @12, and @bo", "Hi [Ana Ruiz], and @bo"],
  ["See you @6pm, or write to info@24.com", "See you @6pm, or write to info@24.com"],
  ["@7@12", "[Bo Li][Ana Ruiz]"],
  ["@123 is somebody else", "@123 is somebody else"],
])("%s reads %s", (text, shown) => {
  expect(draw(parseTextWithTags(text, people))).toBe(shown);
});

test.each([
  ["a digit typed behind a name", "Hi Ana Ruiz5", "Hi [Ana Ruiz]5"],
  ["a dash pasted between names", "Hi Ana Ruiz-Bo Li", "Hi [Ana Ruiz]-Bo Li"],
  ["a word swiped in front", "Well, Hi Ana Ruiz", "Well, Hi [Ana Ruiz]"],
  ["a letter typed into the name", "Hi Anna Ruiz", "Hi Anna Ruiz"],
  ["the name's last letter deleted", "Hi Ana Rui", "Hi Ana Rui"],
  ["everything deleted", "", ""],
])("%s", (_what, typed, expected) => {
  // The typed text is compared with the parts as they were. A name stays a mention while its
  // letters are untouched; with one letter added or deleted it turns into plain text.
  const { parts: edited } = processStringDiff(parseTextWithTags("Hi @12", people), typed);
  expect(draw(edited)).toBe(expected);
  // It is stored and read again as it stood there.
  expect(draw(parseTextWithTags(replaceNameWithMentionUserId(edited), people))).toBe(expected);
});

test("the copy for readers without mentions names people", () => {
  const text = "@7 and @7, at @6pm";
  // Person 7 is mentioned twice but noted once, since the ids are keys.
  expect(transformMentionIdToFullName(text, people)).toEqual({
    output: "@Bo Li and @Bo Li, at @6pm",
    mentionIds: { 7: true },
  });
});

/**
 * Undefined means that nothing had to be cut.
 */
const shown = (text: string) =>
  shorten(contentOf(text, people))
    ?.map(({ displayedText }) => displayedText)
    .join("");

test.each([
  ["a short text", "Hello", undefined],
  ["a long text", `${"x".repeat(198)} ${"y".repeat(50)}`, `${"x".repeat(198)} y- `],
  ["a name across the cut", `${"x".repeat(194)} @12 ${"y".repeat(50)}`, `${"x".repeat(194)}- `],
  ["a link across the cut", `${"x".repeat(190)} example.com/menu`, `${"x".repeat(190)}- `],
  ["an emoji across the cut", `${"x".repeat(198)}👩‍🍳${"y".repeat(50)}`, `${"x".repeat(198)}- `],
  ["three lines", "a\nb\nc", undefined],
  ["five lines, two of them the same", "a\nb\nc\na\nb", "a\nb\nc\n"],
])("%s is cut where it must be", (_what, text, expected) => {
  expect(shown(text)).toBe(expected);
});

const link = "https://www.example.com/menu";
/**
 * The post previews `link`. `more` is spread last and can add to the data or replace it.
 */
const post = (text: string, more: object = {}) =>
  ({ object: { data: { text, url: link, ogData: { images: [{}] }, ...more } } }) as FeedPost;

// The link leaves the text where it stands at the end and the preview shows the same page. It
// stays in mid-sentence, beside a photo, or if it leads to another page.
test.each([
  ["at the end", post(`Look: ${link}`), "Look:"],
  ["without its beginning", post("Look at example.com/menu "), "Look at"],
  ["in the middle", post(`${link} is new`), `${link} is new`],
  ["beside a photo", post(link, { attachments: { images: [{}] } }), link],
  ["of another page", post(`${link}/today`), `${link}/today`],
])("a link %s", (_where, given, text) => {
  expect(textOfPost(given)).toBe(text);
});

test("web and mail addresses are found, and nothing that could do harm", () => {
  // "done.No" looks like a domain but is a forgotten space between two sentences.
  const text =
    "example.com, HTTP://A.com, a@b.com. All done.No ftp://c.com javascript:alert(1) @6pm";
  expect(findLinks(text).map(({ url }) => url)).toEqual([
    "https://example.com",
    "HTTP://A.com",
    "mailto:a@b.com",
  ]);
  expect(shortenURL(`https://www.${"x".repeat(30)}`)).toBe(`${"x".repeat(23)}...`);
  expect(getHostnameUrl("https://www.a.com/b")).toBe("www.a.com");
  expect(getHostnameUrl("ftp://a.com")).toBeNull();
  // What stands before the "@" is a user name, and a backslash ends the host as a slash does. So
  // the host is "a.com".
  expect(siteOf("https://kelvo.com@a.com\\.kelvo.com/login")).toBe("a.com");
  // A long host loses its beginning, because its end tells whose site it is.
  expect(siteOf("http://secure.login.kelvo.com.evil.example:8080/")).toMatch(
    /^….*evil.example:8080$/,
  );
});

// A mention may lack names, but a name that is a record can't be written as text, so the whole
// comment is left out.
test.each([
  [{ text: "Hi", richText: "Hi @7", mentions: [{ id: 7 }] }, true],
  [{ text: "Hi", richText: null }, true],
  [{ text: "Hi", richText: 5 }, false],
  [{ text: { length: 500 } }, false],
  [{ text: "Hi", mentions: [null] }, false],
  [{ text: "Hi", mentions: [{ id: 7, firstName: { toString: 1 } }] }, false],
])("whoever sends %j as a comment is shown: %s", (data, is) => {
  expect(isCommentShown({ id: "1", activity_id: "2", user_id: "3", data } as FeedComment)).toBe(is);
});

/**
 * Times without a zone count as UTC. Each case sits at a limit: 44 seconds are still seconds,
 * while 45 are 0.75 minutes, which rounds to 1m. 26 days become 1M, and 335 days round to 11
 * months, which is told as 1Y. The first time lies 123 ms ahead, rounds to 0 and is raised to 1.
 */
const now = "2026-03-05T12:00:00Z";
test.each([
  ["2026-03-05T12:00:00.123000", "in 1s", "in 1s"],
  ["2026-03-05T11:59:16", "44s ago", "44s"],
  ["2026-03-05T11:59:15", "1m ago", "1m"],
  ["2026-03-05T11:15:00", "1h ago", "1h"],
  ["2026-03-04T14:00:00", "1d ago", "1d"],
  ["2026-02-07T12:00:00Z", "1M ago", "1M"],
  ["2025-04-04T12:00:00Z", "1Y ago", "1Y"],
])("%s was %s", (time, ago, bare) => {
  expect(activityGetTimeAgo(time, now)).toBe(ago);
  expect(activityGetTimeAgo(time, now, { shouldHideAgo: true })).toBe(bare);
});
