import { decrypt, encrypt } from "./browserKey.web";
import { Configuration } from "./configuration";
import type { StorageKey } from "./storageKeys";

/** Both apps share the browser's storage, so each puts its name before its keys. */
const prefix = `${Configuration.app}:`;

/**
 * What lasts only as long as the page: the answers that hold a social security number, and the token
 * where the browser can't encrypt it.
 */
const memory = new Map<StorageKey, string>();
const isInMemory = (key: StorageKey) =>
  key === "signDocsAttributes" || (key === "token" && !isSecureContext);

/** Other windows of this app start again when one clears the storage: they would mix two people up. */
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
  for (const key of Object.keys(localStorage)) {
    if (key.startsWith(prefix)) localStorage.removeItem(key);
  }
  localStorage.setItem(CLEARED, String(Date.now()));
}
