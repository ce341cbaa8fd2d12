import {
  FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT,
  FLOATING_LABEL_TEXT_INPUT_SMALL_HEIGHT,
} from "#/domain/constants/sizes";

/** For the fields of a form that holds many. */
export const compactField = {
  small: true,
  header: FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT,
  height: FLOATING_LABEL_TEXT_INPUT_SMALL_HEIGHT,
} as const;
