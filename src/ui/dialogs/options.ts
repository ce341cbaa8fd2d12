import type { ReactNode } from "react";
import type { modalDialogType, strikeCancellationType } from "#/domain/constants/shifts";
import type { ShiftCancellationReasonType } from "#/domain/records/types";

/** What all dialogs have. A button without a text is left out. */
type Buttons = {
  title?: string;
  titleColor?: string;
  positiveText?: string;
  negativeText?: string;
  positiveBackgroundColor?: string;
  positiveBorderAndTextColor?: string;
  negativeBackgroundColor?: string;
  negativeBorderAndTextColor?: string;
  onPressNegative?: () => void;
  /** The user has closed it by BACK, without an answer. */
  onBack?: () => void;
};

/** A notice or a question. */
export type StandardOptions = Buttons & {
  dialogType?: undefined;
  image?: ReactNode;
  subTitle?: string;
  /** In place of the subtitle. */
  customSubTitle?: ReactNode;
  customTextBody?: ReactNode;
  /** The positive button works only while the box is ticked. */
  showCheckbox?: boolean;
  customQuestion?: ReactNode;
  onPressPositive?: () => void;
};

/** What asks nothing may show up over any screen. So it has one button at most. */
export type News = StandardOptions & ({ positiveText?: undefined } | { negativeText?: undefined });

/** Tells a worker what this cancellation will cost. */
export type StrikeOptions = Buttons & {
  dialogType: typeof modalDialogType.CANCELLATION_WARNING;
  cancellationType?: keyof typeof strikeCancellationType;
  customTextBody?: ReactNode;
  onPressDeactivationPolicies?: () => void;
  onPressPositive?: () => void;
};

/** Asks for the reason of a cancellation. */
export type ReasonOptions = Buttons & {
  dialogType: typeof modalDialogType.OPTIONS_DIALOG;
  /** The type table, by value. */
  optionTypes: Record<number, ShiftCancellationReasonType>;
  /** The notes are what was typed for a reason of one's own. */
  onPressPositive?: (reason: number, notes: string) => void;
};

export type DialogOptions = StandardOptions | StrikeOptions | ReasonOptions;
