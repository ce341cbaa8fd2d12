/*
 * Reports the steps of verifying a phone number, each event with the name, email and phone of the
 * person.
 */
import { screen, track } from "./isMobile";

/** The services know these events by this spelling. */
const named = (title: string) => `Phone Verifcation ${title}`;

type Person = { firstName: string; lastName: string; email: string; phone: string | null };

/**
 * Copies the four fields by name, so a code inside the object handed in would not get through. An
 * error is left out only when undefined; an empty text is still sent.
 */
const onEvent =
  (title: string) =>
  ({ firstName, lastName, email, phone }: Person, error?: string) =>
    track(named(title), {
      firstName,
      lastName,
      email,
      phone,
      ...(error !== undefined && { error }),
    });

/** The code itself is never reported. */
export const phoneVerificationAnalytics = {
  phoneVerification: () => screen(named("Phone Verification Scene")),
  startedEditingCode: onEvent("Code Editing Started"),
  submittedCode: onEvent("Code Submitted"),
  submittedCodeError: onEvent("Code Submission Error"),
  submittedCodeSuccess: onEvent("Code Submission Success"),
  codeSent: onEvent("Code Sent"),
};
