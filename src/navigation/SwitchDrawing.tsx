/*
 * Draws a navigator that shows one route at a time. It borrows the library's `StackRouter` for its
 * state but renders just the route at `state.index`, so routes beneath it are not mounted.
 */
import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { Fragment } from "react";
import type { Screens, Switch } from "./tree";

const { Navigator, Screen } = createNavigatorFactory(OnlyActive)();

/** Shows the one open route. It is mounted anew each time it is entered. */
function OnlyActive(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  // This key goes on the Fragment, so a new one makes React discard the old screen's state.
  const key = state.routes[state.index]?.key ?? "";
  return render(<Fragment key={key}>{descriptors[key]?.render()}</Fragment>);
}

export function SwitchDrawing({ node, screens }: { node: Switch; screens: Screens }) {
  return (
    <Navigator initialRouteName={node.initial}>
      {screens.map((screen) => (
        <Screen key={screen.name} {...screen} />
      ))}
    </Navigator>
  );
}
