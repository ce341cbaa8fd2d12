/*
 * Shows dialogs from a table of options, one button per entry, and prints the last answer at the
 * top. Options are plain data without handlers; these are added at the moment a button is pressed,
 * so the table can live outside the component. Two dialog handles exist, so that an answer in one
 * dialog can bring up another. The last two buttons call functions from elsewhere, which don't
 * write to the answer line.
 */
import { useState } from "react";
import { colors } from "#/domain/constants/colors";
import { modalDialogType, strikeCancellationType } from "#/domain/constants/shifts";
import { TextInput } from "#/platform/inputs/TextInput";
import { askForRating } from "#/shared/session/askForRating";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { notifyFailure } from "#/ui/dialogs/notify";
import type { DialogOptions } from "#/ui/dialogs/options";
import { useDialog } from "#/ui/dialogs/useDialog";
import { BodyText2 } from "#/ui/typography/Typography";
import { Samples } from "./Samples";

/**
 * Six repeats make a text long enough to test how a dialog handles a tall body.
 */
const long =
  "Your account is on hold while we look at the last three cancellations. We will write to you within two working days. ".repeat(
    6,
  );

/**
 * The numeric keys are the option values. JavaScript lists integer keys in ascending order, so the
 * options come out by number even if the lines here are moved.
 */
const codes = {
  10: "BOOKED_BY_ACCIDENT",
  20: "GIG_TOO_FAR",
  30: "OTHER_GIG_TOO_CLOSE_TO_START_AND_END_TIME",
  40: "OTHER",
  50: "USED_OTHER_SERVICE",
  60: "UNSURE_SHIFT_WOULD_BE_FILLED",
  70: "FILLED_BY_CURRENT_EMPLOYEE",
};

/**
 * Turns each code into an entry that carries its own value: 10 becomes `"10": { value: 10, code:
 * "BOOKED_BY_ACCIDENT" }`. `Number` is needed because `Object.entries` hands out keys as strings.
 */
const reasons: DialogOptions = {
  dialogType: modalDialogType.OPTIONS_DIALOG,
  title: "Why do you want to cancel?",
  positiveText: "CANCEL GIG",
  negativeText: "KEEP GIG",
  optionTypes: Object.fromEntries(
    Object.entries(codes).map(([value, code]) => [value, { value: Number(value), code }]),
  ),
};

/**
 * Used twice: as the "Question" sample, and as the dialog that follows "Leave?".
 */
const question: DialogOptions = {
  title: "Sign out?",
  subTitle: "You will not hear of new gigs.",
  positiveText: "SIGN OUT",
  negativeText: "STAY",
  positiveBackgroundColor: colors.basil,
};

/**
 * The keys are button labels and React keys. The spread at the end adds one warning for each value
 * of `strikeCancellationType`, so a new value there gets its button without a change here.
 * `satisfies` checks each of these objects where it is written.
 */
const samples: Record<string, DialogOptions> = {
  Notice: { title: "Whoops!", subTitle: "Something went wrong.", negativeText: "CLOSE" },
  Question: question,
  "With a checkbox": {
    title: "Accept this gig?",
    positiveText: "ACCEPT",
    negativeText: "NOT NOW",
    positiveBackgroundColor: colors.basil,
    showCheckbox: true,
    customQuestion: <BodyText2 style={{ flex: 1, marginLeft: 8 }}>I will be there.</BodyText2>,
  },
  "Long text": { title: "On hold", subTitle: long, positiveText: "OK", negativeText: "CLOSE" },
  ...Object.fromEntries(
    Object.values(strikeCancellationType).map((cancellationType) => [
      `Strike ${cancellationType}`,
      {
        dialogType: modalDialogType.CANCELLATION_WARNING,
        cancellationType,
        title: "12-Hour Cancellation Policy",
        customTextBody: (
          <BodyText2 style={{ textAlign: "center" }}>Are you sure you want to cancel?</BodyText2>
        ),
        positiveText: "CANCEL GIG",
        negativeText: "KEEP GIG",
      } satisfies DialogOptions,
    ]),
  ),
};

export function DialogsPage() {
  const dialog = useDialog();
  // Used for the reasons and for the follow-up question. With its own handle, that question
  // doesn't replace the options of the dialog whose handler is still running.
  const second = useDialog();
  const [answer, setAnswer] = useState("No answer yet");
  // Copies the options, so the shared table stays unchanged, and puts the handlers after the
  // spread, so they win over handlers in the options.
  const answering = (options: DialogOptions) =>
    ({
      ...options,
      // Takes whatever arguments the dialog passes and joins them with spaces: a call with 10 and
      // "late" prints "Positive 10 late".
      onPressPositive: (...values: unknown[]) => setAnswer(`Positive ${values.join(" ")}`),
      onPressNegative: () => setAnswer("Negative"),
    }) as DialogOptions;
  return (
    <Samples>
      <BodyText2>{answer}</BodyText2>
      <TextInput placeholder="Brings up the keyboard" style={{ padding: 8, borderWidth: 1 }} />
      {Object.entries(samples).map(([name, options]) => (
        <KelvoButton key={name} type="bordered" onPress={() => dialog.show(answering(options))}>
          {name}
        </KelvoButton>
      ))}
      <KelvoButton type="bordered" onPress={() => second.show(answering(reasons))}>
        Reasons
      </KelvoButton>
      <KelvoButton
        type="bordered"
        onPress={() =>
          dialog.show({
            title: "Leave?",
            subTitle: "Another question follows.",
            positiveText: "YES",
            negativeText: "NO",
            // Only YES leads on, and the answer line changes only once the second dialog is
            // answered; NO has no handler here and leaves the line as it was.
            onPressPositive: () => second.show(answering(question)),
          })
        }
      >
        One after another
      </KelvoButton>
      <KelvoButton type="bordered" onPress={() => notifyFailure("The server said no.")}>
        A failure
      </KelvoButton>
      <KelvoButton type="bordered" onPress={askForRating}>
        A good moment
      </KelvoButton>
    </Samples>
  );
}
