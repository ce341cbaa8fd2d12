import { Text, type TextProps } from "react-native";
import type { Shift } from "#/domain/records/shift";
import { getTimeElapsed } from "#/domain/shifts/duration";
import { useNow } from "#/ui/hooks/useNow";

type Props = TextProps & { gig: Pick<Shift, "clockedInAt"> };

/** How long the Pro has been at work. It counts on by itself. */
export const TimeLabel = ({ gig, ...text }: Props) => (
  <Text {...text}>{getTimeElapsed(gig, useNow("second"))}</Text>
);
