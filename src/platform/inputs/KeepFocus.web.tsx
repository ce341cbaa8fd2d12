/*
 * Keeps a press on a field's companions from taking the focus, and reports when the focus goes on
 * to something outside such a region.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import type { KeepFocus as PhoneKeepFocus } from "./KeepFocus";

const onMouseDown = (event: Event) => event.preventDefault();

const region = "data-belongs-to-field";

/** Whether the focus goes on to something that belongs to the field. */
export const isWithin = ({ relatedTarget }: { relatedTarget: EventTarget | null }) =>
  relatedTarget instanceof Element && relatedTarget.closest(`[${region}]`) !== null;

export const KeepFocus = ({ onLeave, ...rest }: ComponentProps<typeof PhoneKeepFocus>) => (
  <View
    {...rest}
    {...{ onMouseDown, dataSet: { belongsToField: true } }}
    onBlur={({ nativeEvent }) => {
      // Blurs of children bubble up to here, so a move between two buttons inside must not count
      // as leaving.
      if (!isWithin(nativeEvent as unknown as FocusEvent)) onLeave();
    }}
  />
);
