import { useState } from "react";
import { hideKeyboard } from "#/platform/inputs/keyboard";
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
  /** The text with which the page was opened. A colleague may change it meanwhile. */
  const [opened, setOpened] = useState<string | null>(null);
  return (
    <>
      <InstructionComponent
        {...cell}
        onPress={() => {
          onPress?.();
          // Going down late, the keyboard of the form would take that of the page along.
          hideKeyboard();
          setOpened(cell.text);
        }}
      />
      <TextModal
        visible={opened !== null}
        title={cell.title}
        text={cell.text}
        onRequestClose={() => setOpened(null)}
        onSubmit={(text) => {
          setOpened(null);
          if (text !== opened) onChange(text);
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
