/*
 * Computes sizes for drawn views with Yoga, the layout engine of React Native, because the test
 * renderer has none. `startLayout` loads the engine once and returns a function that builds a
 * matching tree of nodes for each call, calculates it, reports the sizes through `onLayout` and
 * collects texts without room. `viewsIn` decides which children count, and building and reading
 * both depend on it giving the same order.
 */
import { StyleSheet } from "react-native";
import * as yoga from "yoga-layout/load";
import type { Drawn } from "./faults";

type Style = Record<string, unknown>;

/** The words that the layout engine knows for a style. */
const words: Record<string, Style> = {
  alignContent: yoga.Align,
  alignItems: yoga.Align,
  alignSelf: yoga.Align,
  display: yoga.Display,
  flexDirection: yoga.FlexDirection,
  flexWrap: yoga.Wrap,
  justifyContent: yoga.Justify,
  overflow: yoga.Overflow,
  position: yoga.PositionType,
};
const edges: Style = yoga.Edge;
const gaps: Style = {
  gap: yoga.Gutter.All,
  rowGap: yoga.Gutter.Row,
  columnGap: yoga.Gutter.Column,
};

/** It writes "flex-start" as FlexStart. */
const camel = (text: string) => text.replace(/(^|-)(\w)/g, (_, __, letter) => letter.toUpperCase());

function dress(node: yoga.Node, style: Style) {
  const setters = node as unknown as Record<string, (...data: unknown[]) => void>;
  // A style without a setter, such as backgroundColor, is skipped.
  const set = (name: string, ...data: unknown[]) => setters[`set${camel(name)}`]?.(...data);
  for (const [name, value] of Object.entries(style)) {
    // "marginTop" gives margin and Top, "padding" gives padding and All. The edge is matched
    // lazily, or "borderWidth" would take Width for an edge.
    const [, box, edge = "All"] =
      name.match(/^(margin|padding|border)([A-Z][a-z]+)??(?:Width)?$/) ?? [];
    // Only for margins does "auto" mean more than no value.
    if (value === undefined || value === null || (value === "auto" && box !== "margin")) continue;
    // The order matters: `setPosition` takes an edge such as top, while the style called position
    // goes to `setPositionType`.
    if (box) set(box, edges[edge], value);
    else if (camel(name) in edges) set("position", edges[camel(name)], value);
    else if (name in gaps) set("gap", gaps[name], value);
    else if (name === "position") set("positionType", words.position?.[camel(String(value))]);
    else if (name in words) set(name, words[name]?.[camel(String(value))]);
    else set(name, value);
  }
}

const textIn = (view: Drawn | string): string =>
  typeof view === "string" ? view : (view.children ?? []).map(textIn).join("");

/** Roughly: what counts is whether there is room at all. */
function measure(text: string, { fontSize, lineHeight }: Style): yoga.MeasureFunction {
  // Takes a letter to be half as wide as the font is high. 40 letters at size 14 want 280; with
  // room for 100 they take 3 lines, 50.4 high.
  const size = Number(fontSize ?? 14);
  const whole = text.length * size * 0.5;
  return (room, mode) => {
    const width = mode === yoga.MeasureMode.Undefined ? whole : Math.min(whole, room);
    // The 1 inside avoids dividing by zero, and the one at the end gives an empty text a line.
    const lines = Math.ceil(whole / Math.max(width, 1)) || 1;
    return { width, height: lines * Number(lineHeight ?? size * 1.2) };
  };
}

/** The views inside. A covered screen was laid out when it was in front. */
const viewsIn = ({ type, props, children }: Drawn) =>
  /Text|^RNSVG/.test(type) || props.activityState === 0
    ? []
    : (children ?? []).filter((child) => typeof child !== "string");

const flatten = (style: unknown) => StyleSheet.flatten(style as object) as Style | undefined;

/** React Native gives scroll views more styles, which tests leave out. */
function styleOf({ type, props }: Drawn, parent?: Drawn): Style {
  // The View right inside a scroll view holds its content, so it takes its direction and style
  // from the scroll view's properties.
  const inScroll = parent?.type === "RCTScrollView" && type === "View" ? parent.props : undefined;
  return {
    ...(type === "RCTScrollView" && { flexGrow: 1, flexShrink: 1, overflow: "scroll" }),
    ...((inScroll ?? props).horizontal === true && { flexDirection: "row" }),
    ...flatten(inScroll ? inScroll.contentContainerStyle : props.style),
  };
}

/** Returns a function that tells each drawn view its size, and returns the texts that get none. */
export async function startLayout(size: { width: number; height: number }) {
  const { Config, Node } = await yoga.loadYoga();
  // As React Native sets it up.
  const config = Config.create();
  // Web defaults would lay out children in rows instead of columns.
  config.setUseWebDefaults(false);
  config.setErrata(yoga.Errata.All);

  function build(view: Drawn, parent?: Drawn) {
    const node = Node.create(config);
    const style = styleOf(view, parent);
    dress(node, style);
    // Yoga allows this only on nodes without children, which holds since `viewsIn` returns none
    // for texts.
    if (/Text/.test(view.type)) node.setMeasureFunc(measure(textIn(view), style));
    for (const [i, child] of viewsIn(view).entries()) node.insertChild(build(child, view), i);
    return node;
  }

  function findFlat(view: Drawn, node: yoga.Node, isCutOff = false): string[] {
    // Hidden views hear no size, and their texts aren't reported.
    if (node.getDisplay() === yoga.Display.None) return [];
    const { left: x, top: y, width, height } = node.getComputedLayout();
    const onLayout = view.props.onLayout as ((event: object) => void) | undefined;
    onLayout?.({ nativeEvent: { layout: { x, y, width, height } } });
    const isFlat = width === 0 || height === 0;
    if (view.type === "Text") return isCutOff || isFlat ? [textIn(view)] : [];
    // A view without size still shows its children if its overflow is visible. Otherwise all texts
    // below are lost, whatever their own size.
    const cutsOff = isCutOff || (isFlat && node.getOverflow() !== yoga.Overflow.Visible);
    return viewsIn(view).flatMap((child, i) => findFlat(child, node.getChild(i), cutsOff));
  }

  return (children: Drawn[]) => {
    const window = { type: "View", props: { style: size }, children };
    const node = build(window);
    // No size is passed, since the outermost view has the window's as its style.
    node.calculateLayout(undefined, undefined);
    const flat = findFlat(window, node);
    // The nodes live in WebAssembly memory, which isn't garbage collected. Sizes must be read
    // before this.
    node.freeRecursive();
    return flat.filter((text) => text.trim());
  };
}
