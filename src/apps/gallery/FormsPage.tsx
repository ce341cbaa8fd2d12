/*
 * Lays out a scrolling form above an action button, and two modals that open over it. The button
 * opens a modal with fields of its own, and the review label opens a text editor. Only the review
 * text and the two open flags are state of the page; what is typed into the numbered fields stays
 * inside them.
 */
import { useState } from "react";
import { View } from "react-native";
import { TextInput } from "#/platform/inputs/TextInput";
import { ReviewTextLabel } from "#/shared/reviews/ReviewTextLabel";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { TextModal } from "#/ui/modals/TextModal";
import { BodyText1 } from "#/ui/typography/Typography";

/**
 * Twelve names, "Field 1" to "Field 12", used as keys and placeholders both on the page and in the
 * modal, where the placeholder gets "Modal" in front.
 */
const fields = Array.from({ length: 12 }, (_, index) => `Field ${index + 1}`);

/** A long form with its button, and the modals that forms open. */
export function FormsPage() {
  // Closing and submitting do the same here, since the modal's fields report nothing to the page.
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [isTextOpen, setIsTextOpen] = useState(false);
  // Changed only by a submit in the text modal, and shown by the label at the top of the form.
  const [review, setReview] = useState("");
  // The action button is a sibling of the scroll container and not its child, so it stays in place
  // while the fields scroll; `flex: 1` leaves it its room at the bottom.
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer style={{ flex: 1 }} contentContainerStyle={{ padding: 12 }}>
        <ReviewTextLabel text={review} onPress={() => setIsTextOpen(true)} />
        {fields.map((name) => (
          <TextInput
            key={name}
            placeholder={name}
            style={{ marginVertical: 12, padding: 10, borderWidth: 1 }}
          />
        ))}
      </ScrollViewContainer>
      <ActionButtonView title="OPEN MODAL" onPress={() => setIsModalOpen(true)} />
      <KelvoModal
        visible={isModalOpen}
        onRequestClose={() => setIsModalOpen(false)}
        onSubmit={() => setIsModalOpen(false)}
        headerTitle="GIG STARTS SOON"
        headerTheme="secondary"
        actionButtonTitle="GOT IT"
        shouldGreyBackground
        shouldPersistTaps
      >
        <View style={{ gap: 17, padding: 17 }}>
          <BodyText1>The gig starts in 90 minutes.</BodyText1>
          <KelvoModalDash />
          {fields.map((name) => (
            <TextInput
              key={name}
              placeholder={`Modal ${name}`}
              style={{ marginVertical: 6, padding: 10, borderWidth: 1 }}
            />
          ))}
        </View>
      </KelvoModal>
      <TextModal
        visible={isTextOpen}
        title="Review"
        text={review}
        maxLength={120}
        onRequestClose={() => setIsTextOpen(false)}
        onSubmit={(text) => {
          // The text is stored before the modal closes, and React applies both in one render.
          // `onRequestClose` only closes, so a dismissed edit leaves `review` as it was.
          setReview(text);
          setIsTextOpen(false);
        }}
      />
    </View>
  );
}
