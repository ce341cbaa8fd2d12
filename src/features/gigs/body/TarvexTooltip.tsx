import { strings } from "#/strings/tableA";
import { Tag } from "#/ui/lists/Tag";
import { PopoverButton } from "#/ui/tooltips/PopoverButton";

/** Marks a gig that is paid the next day. */
export const TarvexTooltip = () => (
  <PopoverButton label={strings.tarvex_tooltip}>
    <Tag basil copy="TARVEX" />
  </PopoverButton>
);
