/**
 * What Node has and phones lack. Their engine, Hermes, told most of it itself: ask it again when React
 * Native is updated.
 */
const lacks = {
  "Array.prototype": ["toSorted"],
  Intl: [
    "DisplayNames",
    "ListFormat",
    "Locale",
    "PluralRules",
    "RelativeTimeFormat",
    "Segmenter",
    "supportedValuesOf",
  ],
  "Intl.DateTimeFormat.prototype": ["formatRange", "formatRangeToParts"],
  "Intl.NumberFormat.prototype": ["formatRange", "formatRangeToParts"],
  globalThis: ["Atomics", "FinalizationRegistry", "SharedArrayBuffer", "crypto"],
};

/** Takes it away. */
module.exports = function makeLikeHermes(realm) {
  for (const [path, names] of Object.entries(lacks)) {
    const owner = path.split(".").reduce((one, name) => one[name], realm);
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
};
