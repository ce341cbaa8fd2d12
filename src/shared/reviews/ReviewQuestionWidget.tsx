/*
 * Lays out a picture, a coloured bar and a question in one row. A missing photoUrl goes on to
 * AsyncImage as it is, together with the placeholder.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { AsyncImage } from "#/ui/display/AsyncImage";

type Props = {
  photoUrl?: string | null;
  question: ReactNode;
  /** Shown without a photo. */
  placeholderImg?: ReactNode;
};

/** Whom or what a question of a review is about, and the question. */
export const ReviewQuestionWidget = ({ photoUrl, question, placeholderImg }: Props) => (
  <View style={styles.row}>
    <AsyncImage
      source={{ uri: photoUrl }}
      size={35}
      placeholderImg={placeholderImg}
      style={styles.photo}
    />
    <View style={styles.bar} />
    <View style={styles.question}>{question}</View>
  </View>
);

/**
 * The bar needs no height, since a row stretches its children to the tallest one. The flex of the
 * question makes a long one wrap within the width that is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  photo: { marginRight: 13 },
  bar: { width: 3, marginRight: 12, backgroundColor: colors.basil },
  question: { flex: 1, paddingRight: 12 },
});
