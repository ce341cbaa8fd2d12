/*
 * Turns the route tree into components. A screen supplies its own, and a navigator is drawn once
 * and then kept by node. Children go back through `drawingOf` when the library calls
 * `getComponent`, so a branch is not built before it is needed.
 */
import { type ComponentType, Fragment } from "react";
import { StackDrawing } from "./StackDrawing";
import { SwitchDrawing } from "./SwitchDrawing";
import { isNavigator, type Navigator, type Screen, type Screens } from "./tree";

/**
 * Keyed by the node object, so a tree that is built again gets new components and its screens
 * remount.
 */
const drawings = new WeakMap<Navigator, ComponentType>();

/** Returns the same component each time, because React would remount a new one. */
export function drawingOf(route: Screen | Navigator): ComponentType {
  if (!isNavigator(route)) return route();
  const drawing = drawings.get(route) ?? draw(route);
  drawings.set(route, drawing);
  return drawing;
}

function draw(node: Navigator): ComponentType {
  // Read once here, outside `Drawing`, so the frame keeps its identity between renders.
  const Frame = node.frame?.() ?? Fragment;
  const screens = Object.entries(node.routes).map(([name, route]) => ({
    name,
    getComponent: () => drawingOf(route),
  }));
  // biome-ignore lint/correctness/noComponentHookFactories: drawingOf keeps the one it made.
  return function Drawing() {
    return <Frame>{drawInside(node, screens)}</Frame>;
  };
}

function drawInside(node: Navigator, screens: Screens) {
  switch (node.kind) {
    case "switch":
      return <SwitchDrawing node={node} screens={screens} />;
    case "tabs": {
      const TabsDrawing = node.drawing();
      return <TabsDrawing node={node} screens={screens} />;
    }
    case "stack":
      return <StackDrawing node={node} screens={screens} />;
  }
}
