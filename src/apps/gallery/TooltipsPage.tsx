/*
 * Shows tooltips, a popover and bulleted instruction boxes in the places where they have to fit:
 * at both edges of a row, inside a box and inside a modal. Most texts come from the string table.
 * The only state is the modal's visibility and a count of presses on the question mark, which the
 * caption of that sample prints.
 */
import { useState } from "react";
import { View } from "react-native";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { SelectedIcon } from "#/ui/icons/marks";
import { Tag } from "#/ui/lists/Tag";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { BulletedInstructionTextBox } from "#/ui/tooltips/BulletedInstructionTextBox";
import { PopoverButton } from "#/ui/tooltips/PopoverButton";
import { Tooltip } from "#/ui/tooltips/Tooltip";
import { BodyText2 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * Each entry becomes one bullet; the other instruction box passes an empty array to show the
 * layout with none.
 */
const breaks = ["One unpaid 30 mins meal break", "Two paid 10 mins rest breaks"];

export function TooltipsPage() {
  // KelvoModal stays in the tree and is told through visible whether to show. Dismissing it and
  // pressing DONE do the same thing here.
  const [isOpen, setIsOpen] = useState(false);
  const [presses, setPresses] = useState(0);
  // With space-between the first tooltip sits at the left edge, the second between and the third
  // at the right, so a bubble can be seen at each position. The popover is wrapped in a row so
  // that it takes the width of its tag, not that of the page. One box gets its Icon as a
  // component, the other its Tooltip as a ready element.
  return (
    <Samples>
      <Sample name="Tooltip: at the left, in the middle, at the right">
        <View style={{ flexDirection: "row", justifyContent: "space-between" }}>
          <Tooltip
            label={strings.shift_rate_tooltip}
            tooltipContainerStyle={{ marginLeft: 25, marginRight: 20 }}
          />
          <Tooltip label="Short" />
          <Tooltip label={strings.multiday_checkbox_tooltip} />
        </View>
      </Sample>
      <Sample name="PopoverButton">
        <View style={{ flexDirection: "row" }}>
          <PopoverButton label="Paid the day after your gig.">
            <Tag copy="Next day" basil />
          </PopoverButton>
        </View>
      </Sample>
      <Sample name={`BulletedInstructionTextBox: title pressed ${presses} times`}>
        <BulletedInstructionTextBox
          title="This W-2 gig includes:"
          bulletTexts={breaks}
          bottomText={strings.shift_break_disclaimer}
          Icon={SelectedIcon}
          onPressQuestionMark={() => setPresses(presses + 1)}
        />
      </Sample>
      <Sample name="BulletedInstructionTextBox: Tooltip, no bullets">
        <BulletedInstructionTextBox
          title={strings.w2_shift_breaks}
          bulletTexts={[]}
          bottomText={strings.shift_break_disclaimer}
          Tooltip={<Tooltip label={strings.shift_breaks_tooltip} />}
        />
      </Sample>
      <Sample name="Tooltip in a modal">
        <KelvoButton onPress={() => setIsOpen(true)}>OPEN MODAL</KelvoButton>
        <KelvoModal
          headerTitle="RATES"
          visible={isOpen}
          onRequestClose={() => setIsOpen(false)}
          onSubmit={() => setIsOpen(false)}
          actionButtonTitle="DONE"
        >
          <View style={{ flexDirection: "row", padding: 17 }}>
            <BodyText2>Double-time</BodyText2>
            <Tooltip label={strings.shift_rate_tooltip} />
          </View>
        </KelvoModal>
      </Sample>
    </Samples>
  );
}
