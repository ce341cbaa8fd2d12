/*
 * Walks through a tree of drawn views and describes what native platforms would reject or handle
 * badly. `faultsOf` checks one view, then calls itself for the children with the types of all
 * views above, which both the rules and the messages use.
 */
import { StyleSheet } from "react-native";

/** What the test renderer drew: native views, with their properties. */
export type Drawn = {
  type: string;
  props: Record<string, unknown>;
  children: (Drawn | string)[] | null;
};

/**
 * Loads the real table even where Jest mocks the module.
 */
const knownStyles = jest.requireActual(
  "react-native/Libraries/Components/View/ReactNativeStyleAttributes",
).default;
const isLength =
  /^(width|height|top|left|right|bottom|(min|max)(Width|Height)|(margin|padding)\w*|gap|fontSize|lineHeight|letterSpacing|border\w*(Width|Radius))$/;

/**
 * All views below this one at any depth, without the texts.
 */
const viewsIn = ({ children }: Drawn): Drawn[] =>
  (children ?? []).flatMap((one) => (typeof one === "string" ? [] : [one, ...viewsIn(one)]));

const isButton = ({ props }: Drawn) =>
  /button|link|radio|checkbox/.test(`${props.accessibilityRole} ${props.role}`);

/** What a browser forgives and a phone doesn't. */
export function faultsOf(view: Drawn, parents: string[] = []): string[] {
  const { type, props, children } = view;
  // At most the last four types, to keep messages short.
  const place = [...parents, type].slice(-4).join(" > ");
  const faults: string[] = [];

  for (const [name, value] of Object.entries(StyleSheet.flatten(props.style as object) ?? {})) {
    // The navigation library hides its cards with it, in browsers.
    if (!(name in knownStyles) && name !== "visibility") faults.push(`no phone knows ${name}`);
    // "50%" and "auto" pass, "12px" doesn't. Numbers aren't checked.
    if (isLength.test(name) && typeof value === "string" && !/^(-?[\d.]+%|auto)$/.test(value))
      faults.push(`${name} can't be ${value}`);
  }
  if (parents.includes("Text") && type !== "Text") faults.push("a view in a Text");
  // A missing property becomes "undefined" and counts as not set.
  if (type === "RCTScrollView" && !/always|handled/.test(String(props.keyboardShouldPersistTaps))) {
    const inside = viewsIn(view);
    if (inside.some((one) => one.type === "TextInput") && inside.some(isButton))
      faults.push("while the keyboard is up, the first tap on a button is lost");
  }
  for (const child of children ?? []) {
    if (typeof child === "string" && !/Text|TSpan/.test(type))
      faults.push(`"${child}" outside a Text`);
  }
  return [
    ...faults.map((fault) => `${place}: ${fault}`),
    ...(children ?? []).flatMap((child) =>
      typeof child === "string" ? [] : faultsOf(child, [...parents, type]),
    ),
  ];
}
