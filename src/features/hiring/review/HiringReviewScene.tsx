/*
 * Asks the worker about an interview on up to three pages and sends the answers as one review.
 * `step` picks the page, `answers` holds the ticks of the first two and `text` the free comment,
 * and nothing is sent before the last page is finished. The first answer decides whether the
 * second page is shown, so the way back has to consult it too. The arrow in the bar and the back
 * key run the same function.
 */
import { useEffect, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { hiringReviewAnalytics } from "#/analytics/hiringReviewAnalytics";
import { useBackKey } from "#/navigation/useBackKey";
import { useScreen } from "#/navigation/useScreen";
import { RestaurantPlaceholder } from "#/shared/places/RestaurantPlaceholder";
import { ReviewQuestionWidget } from "#/shared/reviews/ReviewQuestionWidget";
import { ReviewTextLabel } from "#/shared/reviews/ReviewTextLabel";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { reviewInterview } from "#/state/worker/interviews";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { CheckBox } from "#/ui/choices/CheckBox";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { TextModal } from "#/ui/modals/TextModal";
import { BodyText1, Header3 } from "#/ui/typography/Typography";

/**
 * The order of the options carries meaning: index 0 is stored as true and index 1 as false.
 * Through `as const` the compiler knows that the first two entries have options and the last has
 * none.
 */
const steps = [
  {
    header: strings.hiring_review_header_1,
    question: strings.hiring_review_question_1,
    options: [strings.hiring_review_question_1_option_1, strings.hiring_review_question_1_option_2],
  },
  {
    header: strings.hiring_review_header_2,
    question: strings.hiring_review_question_2,
    options: [strings.hiring_review_question_2_option_1, strings.hiring_review_question_2_option_2],
  },
  { header: strings.hiring_review_header_3, question: strings.hiring_review_question_3 },
] as const;

/** Did it take place, how was it, and anything else? */
export function HiringReviewScene() {
  const dispatch = useAppDispatch();
  const { params, goBack } = useScreen("HiringReview");
  const { id: interviewId, location } = params.interview;
  const [step, setStep] = useState<0 | 1 | 2>(0);
  /** What was ticked on the first two pages. The first option is the good one. */
  const [answers, setAnswers] = useState<[completed?: boolean, positive?: boolean]>([]);
  const [text, setText] = useState("");
  const [isWriting, setIsWriting] = useState(false);
  const [completed, positive] = answers;
  const { header, question } = steps[step];
  // Matters only on the first two pages, where undefined keeps the button disabled. The comment
  // page can be finished without any text.
  const chosen = step === 0 ? completed : positive;

  // Reports each page as it appears, also when the worker comes back to it.
  useEffect(() => hiringReviewAnalytics.hiringReviewScene(interviewId, step), [interviewId, step]);

  const submit = useAct(async () => {
    // Fields without an answer are left out instead of being sent empty. Someone who ticks the
    // second option on the first page and writes nothing sends only `interviewId` and `completed:
    // false`.
    const review = {
      interviewId,
      completed: Boolean(completed),
      ...(positive !== undefined && { positive }),
      ...(text && { comments: text }),
    };
    const result = await dispatch(reviewInterview(review));
    // Takes the comment out of what is reported. Analytics gets only its length.
    const { comments: _text, ...reported } = review;
    const succeeded = isSuccess(result);
    hiringReviewAnalytics.reviewSubmitted({ ...reported, freeFormText: text.length, succeeded });
    return result;
  }, goBack);

  function next() {
    // The first page leads to the second after a yes and straight to the third after a no. The
    // second leads to the third.
    if (step === 2) submit.run();
    // Without an interview there is no experience to ask for.
    else setStep(step === 0 && completed ? 1 : 2);
  }

  /** Forgets the answers from there on. */
  function back() {
    // While the review is being sent, going back is ignored, so the answers on screen stay the
    // ones that were sent.
    if (submit.isBusy) return;
    if (step === 0) return goBack();
    // True only when the second page was really visited on the way to the third.
    const isSecond = step === 2 && completed;
    // From the third page, [true, false] becomes [true] and the second page opens with nothing
    // ticked. After a no on the first page, the list is emptied and the first page opens again.
    setAnswers(isSecond ? [completed] : []);
    setText("");
    setStep(isSecond ? 1 : 0);
  }
  useBackKey(back);

  function renderAnswer() {
    if (step === 2) return <ReviewTextLabel text={text} onPress={() => setIsWriting(true)} />;
    // The return above has ruled out step 2, so `options` exists here.
    return steps[step].options.map((option, i) => {
      const answer = i === 0;
      // An unanswered page holds undefined, which equals neither true nor false, so both boxes
      // start empty.
      const isTicked = chosen === answer;
      // Pressing a ticked option takes the tick away, which disables the button again. On the
      // first page the new list has a single entry, so no answer to the second page can outlive a
      // change there.
      const tick = isTicked ? undefined : answer;
      return (
        <Pressable
          key={option}
          role="radio"
          aria-checked={isTicked}
          aria-label={option}
          onPress={() => setAnswers(step === 0 ? [tick] : [completed, tick])}
          style={styles.option}
        >
          <CheckBox disabled isChecked={isTicked} />
          <BodyText1 bold style={{ flex: 1 }}>
            {option}
          </BodyText1>
        </Pressable>
      );
    });
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.review} showBack onPressLeft={back} />
      <ScrollView style={{ flex: 1 }} contentContainerStyle={styles.content}>
        <Header3 role="heading">{header}</Header3>
        <ReviewQuestionWidget
          photoUrl={location?.photoUrl}
          placeholderImg={<RestaurantPlaceholder size={35} />}
          question={
            <BodyText1 dark>
              {question}
              {step === 0 ? <BodyText1 bold>{` ${location?.name ?? ""}`}</BodyText1> : null}
              {`?${step === 2 ? ` ${strings.hiring_question_optional}` : ""}`}
            </BodyText1>
          }
        />
        <View style={{ gap: 14 }}>{renderAnswer()}</View>
      </ScrollView>
      <ActionButtonView
        title={step === 2 ? strings.finish : strings.next}
        isDisabled={step < 2 && chosen === undefined}
        isLoading={submit.isBusy}
        onPress={next}
      />
      <TextModal
        visible={isWriting}
        title={strings.review}
        text={text}
        onRequestClose={() => setIsWriting(false)}
        onSubmit={(written) => {
          // A comment of nothing but spaces becomes empty here and is then left out of the review.
          setText(written.trim());
          setIsWriting(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 28, padding: 20 },
  option: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
});
