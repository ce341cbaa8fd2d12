/*
 * Plays social sign-in in a browser. signInWith fetches the workers' email addresses, ask offers
 * them in a dialog together with the special answers, and the label of the pressed button comes
 * back as the answer. That becomes an account, null, "refused" or an error.
 */
import { device } from "../device/device";
import type { Provider, ProviderAnswer } from "./types";

export const providers: Provider[] =
  device.os === "ios" ? ["facebook", "apple", "google"] : ["facebook", "google"];

/** The server refuses this one. */
const STRANGER = "stranger@example.com";
/**
 * These labels are also the values that signInWith compares, so a button and its case can't drift
 * apart.
 */
const CANCEL = "Cancel";
const FAIL = "Let it fail";
const REFUSE = "Don't let the app track";

/** A window stands in for the provider's page. The sandbox takes the email address as the token. */
export async function signInWith(provider: Provider): Promise<ProviderAnswer> {
  const { workers } = await (await fetch("/control")).json();
  const emails: string[] = workers.map(({ email }: { email: string }) => email);
  const answer = await ask(`This is ${provider}. Who are you?`, [
    ...emails,
    STRANGER,
    CANCEL,
    FAIL,
    ...(provider === "facebook" ? [REFUSE] : []),
  ]);
  if (answer === FAIL) throw new Error(`${provider} failed.`);
  if (answer === CANCEL) return null;
  if (answer === REFUSE) return "refused";
  return { token: provider === "apple" ? { email: answer } : answer, facts: { email: answer } };
}

function ask(question: string, answers: string[]): Promise<string> {
  const dialog = document.createElement("dialog");
  const form = document.createElement("form");
  // With this method a pressed button closes the dialog and leaves its value in returnValue; no
  // request is sent.
  form.method = "dialog";
  form.append(question, ...answers.map(buttonFor));
  form.style.cssText = "display: grid; gap: 8px; font: 16px system-ui";
  dialog.append(form);
  document.body.append(dialog);
  // Escape closes the dialog without setting a value, so it counts as Cancel.
  dialog.returnValue = CANCEL;
  dialog.showModal();
  return new Promise((done) => {
    dialog.onclose = () => {
      dialog.remove();
      done(dialog.returnValue);
    };
  });
}

function buttonFor(value: string) {
  const button = document.createElement("button");
  button.value = value;
  button.textContent = value;
  button.style.cssText = "padding: 10px; font: inherit";
  return button;
}
