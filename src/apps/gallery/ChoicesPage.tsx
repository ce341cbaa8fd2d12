/*
 * Shows radio buttons, check boxes, a review question and the like rating, partly driven by state
 * of the page and partly left to themselves. The radio groups get only a default and report
 * changes, which the first sample's title displays. The last check box and the two like views take
 * their value from the page, so a change goes up through a handler and comes back as a prop.
 */
import { useState } from "react";
import { Pressable } from "react-native";
import { LikeView } from "#/shared/reviews/LikeView";
import { ReviewQuestionWidget } from "#/shared/reviews/ReviewQuestionWidget";
import { strings } from "#/strings/tableB";
import { ThumbPicture } from "#/ui/artwork/ThumbPicture";
import { CheckBox } from "#/ui/choices/CheckBox";
import { RadioButton } from "#/ui/choices/RadioButton";
import { RadioButtonGroup } from "#/ui/choices/RadioButtonGroup";
import { BodyText1 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * One element made outside the component and used by both question widgets. React elements are
 * immutable descriptions, so the same one can stand in two places, and it isn't rebuilt when the
 * page renders.
 */
const question = (
  <BodyText1>
    Would you like to work at <BodyText1 bold>Corner Bistro</BodyText1> again?
  </BodyText1>
);

export function ChoicesPage() {
  // Holds the last value reported by either radio group, or "info" when the tooltip handler of the
  // disabled "favorites" button runs. The groups never get it back, so it mirrors their choice and
  // doesn't control it.
  const [event, setEvent] = useState("none");
  // Belongs to the row with "Save as favorite". There the `Pressable` takes the press and carries
  // the role and the checked state, while the inner `CheckBox` is disabled and only displays the
  // value. The two check boxes above it get neither a value nor a handler from the page.
  const [isChecked, setIsChecked] = useState(false);
  // `null` means that no rating was given, which is different from `false`. Both like views share
  // this value, so a rating made in one shows in the other at its own size.
  const [like, setLike] = useState<boolean | null>(null);
  return (
    <Samples>
      <Sample name={`RadioButtonGroup, last event: ${event}`}>
        <RadioButtonGroup selectedDefault="preferred" onChange={setEvent}>
          <RadioButton
            value="preferred"
            label={strings.multiday_type_preferred}
            description={strings.multiday_type_preferred_description}
          />
          <RadioButton
            value="required"
            label={strings.multiday_type_required}
            description={strings.multiday_type_required_description}
          />
          <RadioButton
            value="favorites"
            label={strings.favorites_only}
            disabled
            tooltip={() => setEvent("info")}
          />
        </RadioButtonGroup>
      </Sample>
      <Sample name="RadioButtonGroup: the choice is disabled">
        <RadioButtonGroup selectedDefault="favorites" onChange={setEvent}>
          <RadioButton value="favorites" label={strings.favorites_only} disabled />
          <RadioButton value="first" label={strings.favorites_first} />
        </RadioButtonGroup>
      </Sample>
      <Sample name="CheckBox: by itself, with a text, in a row that takes the press">
        <CheckBox accessibilityLabel="Alone" />
        <CheckBox rightText="I have read and accept the terms of the coverage, and know that it is no health insurance." />
        <Pressable
          role="checkbox"
          aria-checked={isChecked}
          onPress={() => setIsChecked(!isChecked)}
        >
          <CheckBox isChecked={isChecked} disabled rightText="Save as favorite" />
        </Pressable>
      </Sample>
      <Sample name="ReviewQuestionWidget: no photo, picture">
        <ReviewQuestionWidget question={question} />
        <ReviewQuestionWidget
          question={question}
          placeholderImg={<ThumbPicture isUp isActive size={35} />}
        />
      </Sample>
      <Sample name="LikeView">
        <LikeView like={like} onRating={setLike} />
        <LikeView like={like} onRating={setLike} size={45} />
      </Sample>
    </Samples>
  );
}
