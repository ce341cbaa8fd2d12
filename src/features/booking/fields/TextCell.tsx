import { useState } from "react";
import { TextModal } from "#/ui/modals/TextModal";
import { InstructionComponent } from "./InstructionComponent";

type Props = {
  title: string;
  text: string;
  placeholder: string;
  tooltip?: string;
  onChange: (text: string) => void;
  /** Before the page opens on which the text is written. */
  onPress?: () => void;
};

/** A text of the form, written on a page of its own. */
export function TextCell({ onChange, onPress, ...cell }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <InstructionComponent
        {...cell}
        onPress={() => {
          onPress?.();
          setIsOpen(true);
        }}
      />
      <TextModal
        visible={isOpen}
        title={cell.title}
        text={cell.text}
        onRequestClose={() => setIsOpen(false)}
        onSubmit={(text) => {
          setIsOpen(false);
          if (text !== cell.text) onChange(text);
        }}
      />
    </>
  );
}

/** What the Pros are told of their work. */
export const ShiftRequests = (props: Pick<Props, "text" | "onChange" | "onPress">) => (
  <TextCell
    title="SHIFT REQUESTS"
    placeholder="What will this Pro be doing?"
    tooltip="Let Pros know if there are any specific requests or requirements for this shift."
    {...props}
  />
);
