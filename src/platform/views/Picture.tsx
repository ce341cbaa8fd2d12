import { Image, type ImageStyle } from "expo-image";
import type { StyleProp } from "react-native";

type Props = {
  uri: string;
  /** "cover" fills the box, and cuts off what doesn't fit. */
  fit?: "contain" | "cover";
  style: StyleProp<ImageStyle>;
};

/**
 * A picture from the net, a file or a `data:` address, whole and in its own proportions. Only those
 * from the net are kept on the phone.
 */
export const Picture = ({ uri, fit = "contain", style }: Props) => (
  <Image
    source={{ uri }}
    // A row that is used again must not show the face of the person before.
    recyclingKey={uri}
    cachePolicy={/https?:\/\/./.test(uri) ? "disk" : "none"}
    contentFit={fit}
    style={style}
  />
);
