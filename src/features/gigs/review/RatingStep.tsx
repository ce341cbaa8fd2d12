/*
 * Asks whether the worker would work at the place again. The answer lives with the caller, which
 * passes it in as `recommends` and hears of changes through `onChoose`, so it outlasts this view.
 * The button sits below the scrolling part and leads on through `onNext` once there is an answer.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { LikeView } from "#/shared/reviews/LikeView";
import { ReviewQuestionWidget } from "#/shared/reviews/ReviewQuestionWidget";
import { strings } from "#/strings/tableA";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1, Header3 } from "#/ui/typography/Typography";

type Props = {
  placeName: string;
  photoUrl?: string | null;
  /**
   * Null means not answered yet and keeps the button disabled. False is an answer too, so the
   * check is against null and not for truthiness.
   */
  recommends: boolean | null;
  /** Without it the answer stays as it is. */
  onChoose?: (recommends: boolean) => void;
  onNext: () => void;
};

export const RatingStep = ({ placeName, photoUrl, recommends, onChoose, onNext }: Props) => (
  <>
    <ScrollView style={{ flex: 1 }} contentContainerStyle={styles.content}>
      <Header3>{strings.how_was_your_service}</Header3>
      <ReviewQuestionWidget
        photoUrl={photoUrl}
        question={
          <BodyText1 dark>
            {`${strings.would_you_like_to_work_at} `}
            <BodyText1 bold>{placeName}</BodyText1>
            {` ${strings.again}?`}
          </BodyText1>
        }
      />
      <View style={{ alignItems: "center" }}>
        <LikeView size={45} like={recommends} onRating={onChoose} />
      </View>
    </ScrollView>
    <ActionButtonView title={strings.next} isDisabled={recommends === null} onPress={onNext} />
  </>
);

const styles = StyleSheet.create({ content: { gap: 28, padding: 20 } });
