/*
 * Keeps texts in memory in place of the device's storage. As with the real one, clear spares the
 * LASTING keys.
 */
import { LASTING } from "../storageKeys";

const kept = new Map<string, string>();
const lasting: readonly string[] = LASTING;

export const read = async (key: string) => kept.get(key) ?? null;
export const write = async (key: string, value: string) => void kept.set(key, value);
export const remove = async (key: string) => void kept.delete(key);
export async function clear() {
  for (const key of kept.keys()) if (!lasting.includes(key)) kept.delete(key);
}
