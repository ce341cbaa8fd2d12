/*
 * Keeps the latest messages of a world and one pending code per phone, which `sendCode` stores and
 * `takeCode` uses up.
 */
import { randomInt } from "node:crypto";
import { Refusal } from "../Refusal";
import type { Message } from "./records/servers";
import type { World } from "./world";

export function send({ messages }: World, message: Omit<Message, "at">) {
  messages.push({ at: new Date().toISOString(), ...message });
  // Drops the oldest beyond 50. With fewer the count is negative, and `splice` then removes
  // nothing.
  messages.splice(0, messages.length - 50);
}

/** Texts a new code. The one before no longer counts. */
export function sendCode(world: World, phone: string) {
  // Padding keeps six digits: 42 becomes "000042".
  const code = String(randomInt(1_000_000)).padStart(6, "0");
  world.codes.set(phone, code);
  send(world, { to: phone, text: `${code} is your Kelvo code.` });
}

/** A code works once. */
export function takeCode({ codes }: World, phone: string, code: unknown) {
  // Without the first check, a missing code would equal the missing entry of an unknown phone and
  // pass.
  if (code === undefined || codes.get(phone) !== code) throw new Refusal(400, "Invalid code");
  codes.delete(phone);
}
