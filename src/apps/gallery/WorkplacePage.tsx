/*
 * Renders workplace and gig components with fixed sample data, next to the modals that belong to
 * them. A single `open` value decides which modal is up: the status bars and the row of buttons
 * set it, and a modal's close request sets it back to null. The page itself fetches nothing, so
 * what a sample shows follows from the props written here.
 */
import { useState } from "react";
import { View } from "react-native";
import { ExclusivityModal } from "#/features/gigs/explainers/ExclusivityModal";
import { GigDetailsStatusBar } from "#/features/gigs/explainers/GigDetailsStatusBar";
import { W2InformationModal } from "#/features/gigs/explainers/W2InformationModal";
import { BasicGigCell } from "#/shared/places/BasicGigCell";
import { DistanceFromModal } from "#/shared/places/commute/DistanceFromModal";
import { MilesAwayLabel } from "#/shared/places/MilesAwayLabel";
import { RestaurantPhoto } from "#/shared/places/RestaurantPhoto";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { Sample, Samples } from "./Samples";

/**
 * Shared by both gig cells and the distance label, so a change here shows in all three. The
 * caterer gets a copy with `catering` added, which leaves this object as it is.
 */
const location = {
  name: "Main Hall",
  addressLines: { line_1: "2400 Mission St" },
  city: "San Francisco",
  state: "CA",
  locationLatitude: 37.7582,
  locationLongitude: -122.4188,
};
const row = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 } as const;
/**
 * `as const` turns these names into the type of `open`, so a misspelt one in `setOpen` fails to
 * compile. Each also serves as key and label of its button and must stay unique.
 */
const sheets = ["FAVORITE", "RETURNING", "W-2", "FROM"] as const;

export function WorkplacePage() {
  // One value instead of a flag per modal keeps two from being open at once. Two names share
  // ExclusivityModal: "RETURNING" makes it visible with `isProFavorited` false, "FAVORITE" with
  // true. DistanceFromModal is mounted only while its name is set, so it starts afresh each time.
  const [open, setOpen] = useState<(typeof sheets)[number] | null>(null);
  const close = () => setOpen(null);
  return (
    <Samples>
      <Sample name="RestaurantPhoto: small, middle, large">
        <View style={row}>
          <RestaurantPhoto type="small" />
          <RestaurantPhoto type="middle" />
          <RestaurantPhoto />
        </View>
      </Sample>
      <Sample name="BasicGigCell: a restaurant, a caterer">
        <BasicGigCell title="Line Cook" location={location} />
        <BasicGigCell
          title="Bartender"
          location={{ ...location, catering: true }}
          organization={{ name: "Acme" }}
        />
      </Sample>
      <Sample name="MilesAwayLabel">
        <View style={row}>
          <MilesAwayLabel location={location} addressLatitude={37.8} addressLongitude={-122.4} />
        </View>
      </Sample>
      <Sample name="GigDetailsStatusBar">
        {[true, false].map((isFavorite) => (
          <GigDetailsStatusBar
            key={String(isFavorite)}
            textString={isFavorite ? "Exclusive for favorites" : "Exclusive for returning Pros"}
            isProFavorited={isFavorite}
            isProReturning={!isFavorite}
            onPressGigDetailsStatusBar={() => setOpen(isFavorite ? "FAVORITE" : "RETURNING")}
          />
        ))}
      </Sample>
      <Sample name="ExclusivityModal, W2InformationModal, DistanceFromModal">
        <View style={row}>
          {sheets.map((name) => (
            <KelvoButton key={name} onPress={() => setOpen(name)}>
              {name}
            </KelvoButton>
          ))}
        </View>
        <ExclusivityModal
          visible={open === "FAVORITE" || open === "RETURNING"}
          isProFavorited={open === "FAVORITE"}
          onRequestClose={close}
        />
        <W2InformationModal
          visible={open === "W-2"}
          bulletTexts={["Two paid 10 mins rest breaks", "One unpaid 30 mins meal break"]}
          onRequestClose={close}
        />
        {open === "FROM" ? <DistanceFromModal onRequestClose={close} /> : null}
      </Sample>
    </Samples>
  );
}
