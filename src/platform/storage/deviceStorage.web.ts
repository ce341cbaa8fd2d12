import { Configuration } from "../build/configuration";
import { decrypt, encrypt } from "./browserKey.web";
import { LASTING, type StorageKey } from "./storageKeys";

/** Both apps share the browser's storage, so each has its own prefix. */
const prefix = `${Configuration.app}:`;

/**
 * Kept only until the page closes: the answers that hold a social security number, and the token
 * where the browser can't encrypt it.
 */
const memory = new Map<StorageKey, string>();
const isInMemory = (key: StorageKey) =>
  key === "signDocsAttributes" || (key === "token" && !isSecureContext);

/**
 * When one window signs out, the other windows of this app reload. Otherwise they would go on with
 * a session that is over, or that belongs to somebody else.
 */
const CLEARED = `${Configuration.app} cleared`;
addEventListener("storage", ({ key }) => {
  if (key === CLEARED) location.reload();
});

export async function read(key: StorageKey): Promise<string | null> {
  if (isInMemory(key)) return memory.get(key) ?? null;
  const value = localStorage.getItem(prefix + key);
  return key === "token" && value !== null ? decrypt(value) : value;
}

export async function write(key: StorageKey, value: string): Promise<void> {
  if (isInMemory(key)) memory.set(key, value);
  else localStorage.setItem(prefix + key, key === "token" ? await encrypt(value) : value);
}

export async function remove(key: StorageKey): Promise<void> {
  memory.delete(key);
  localStorage.removeItem(prefix + key);
}

export async function clear(): Promise<void> {
  memory.clear();
  const stays = LASTING.map((key) => prefix + key);
  for (const key of Object.keys(localStorage)) {
    if (key.startsWith(prefix) && !stays.includes(key)) localStorage.removeItem(key);
  }
  localStorage.setItem(CLEARED, String(Date.now()));
}
