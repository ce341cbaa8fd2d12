/*
 * Lays out `AsyncImage` in its variants side by side: with and without a source, with corners
 * turned off, and wider than high.
 */
import { View } from "react-native";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { Sample, Samples } from "./Samples";

/**
 * The picture is written into the address itself, so it needs no network. Each `#` of a colour is
 * escaped as `%23`, since a bare one would start the fragment.
 */
const photo = {
  uri: "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 60 60'%3E%3Cpath fill='%23F5A623' d='M0 0h60v60H0z'/%3E%3Ccircle cx='30' cy='24' r='12'/%3E%3Cellipse cx='30' cy='58' rx='22' ry='20'/%3E%3C/svg%3E",
};

export const DisplayPage = () => (
  <Samples>
    <Sample name="AsyncImage: photo, no photo, square, wide">
      <View style={{ flexDirection: "row", gap: 12 }}>
        <AsyncImage source={photo} size={60} />
        <AsyncImage size={60} />
        <AsyncImage source={photo} size={60} hasCorners={false} />
        <AsyncImage source={photo} width={100} height={60} hasCorners={false} />
      </View>
    </Sample>
  </Samples>
);
