/*
 * Shows the comment of a review and opens a modal to write it. The text itself lives in the review
 * passed in; only whether the modal is open is kept here, so closing it without submitting leaves
 * the comment as it was.
 */
import { useState } from "react";
import { View } from "react-native";
import { REVIEW_COMMENT_MAX_LENGTH } from "#/domain/constants/shifts";
import { ReviewTextLabel } from "#/shared/reviews/ReviewTextLabel";
import { TextModal } from "#/ui/modals/TextModal";
import type { useRating } from "./useRating";

/**
 * Once isSent is true the label gets no press handler, so the modal can't be opened any more.
 */
type Props = { review: Pick<ReturnType<typeof useRating>, "comments" | "setComments" | "isSent"> };

/** What else the business has to say. It is written on a page of its own. */
export function Comment({ review: { comments, setComments, isSent } }: Props) {
  const [isWriting, setIsWriting] = useState(false);
  return (
    <View style={{ alignSelf: "stretch" }}>
      <ReviewTextLabel text={comments} onPress={isSent ? undefined : () => setIsWriting(true)} />
      <TextModal
        visible={isWriting}
        title="REVIEW"
        text={comments}
        maxLength={REVIEW_COMMENT_MAX_LENGTH}
        onRequestClose={() => setIsWriting(false)}
        onSubmit={(text) => {
          setComments(text);
          setIsWriting(false);
        }}
      />
    </View>
  );
}
