/*
 * Shows the map of a gig's location on a screen of its own, with a way back and a button that
 * opens the location in a map app.
 */
import { View } from "react-native";
import { useScreen } from "#/navigation/useScreen";
import { LocationMap } from "#/shared/places/commute/LocationMap";
import { openMapInApp } from "#/shared/places/commute/openMapInApp";
import { useCommute } from "#/shared/places/commute/useCommute";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";

/** The way to a gig over the whole screen. */
export function MapScene() {
  const { params, goBack } = useScreen("Map");
  const { location } = params;
  // No callback is passed, unlike in GigBody, so this screen adds no commute report of its own.
  const commute = useCommute(location);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar
        title={location.name}
        showBack
        onPressLeft={goBack}
        rightView={strings.open}
        onPressRight={() => openMapInApp(location, "gigDetailsScene")}
      />
      <LocationMap fullscreen commute={commute} />
    </View>
  );
}
