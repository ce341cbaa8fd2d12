/*
 * Draws a business logo in one of three fixed sizes, with a placeholder of the same size.
 */
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { RestaurantPlaceholder } from "./RestaurantPlaceholder";

/**
 * Side lengths by name. The keys also form the type of the prop, so a new size needs only an entry
 * here.
 */
const sizes = { small: 50, middle: 80, large: 100 };

type Props = { photoUrl?: string | null; type?: keyof typeof sizes };

/** The logo of a business. */
export const RestaurantPhoto = ({ photoUrl, type = "large" }: Props) => (
  <AsyncImage
    source={{ uri: photoUrl }}
    size={sizes[type]}
    hasCorners={false}
    placeholderImg={<RestaurantPlaceholder size={sizes[type]} />}
    style={styles.box}
  />
);

const styles = StyleSheet.create({ box: { backgroundColor: colors.white } });
