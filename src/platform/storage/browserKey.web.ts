/**
 * Encrypts texts with a key that the browser stores. Scripts can use the key but not read it.
 * Browsers offer this on https and localhost only.
 */

const KEYS = "keys";
const OWN = "own";

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((done, failed) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => failed(request.error);
  });
}

async function getKey(): Promise<CryptoKey> {
  const opening = indexedDB.open("device", 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(KEYS);
  const database = await settled(opening);
  const keys = (mode: IDBTransactionMode) => database.transaction(KEYS, mode).objectStore(KEYS);
  const held = await settled<CryptoKey | undefined>(keys("readonly").get(OWN));
  if (held) return held;
  const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // The other app may have added a key in the meantime. The first one counts.
  await settled(keys("readwrite").add(made, OWN)).catch(() => {});
  return settled(keys("readonly").get(OWN));
}

let key: Promise<CryptoKey> | undefined;
const ownKey = () => {
  key ??= getKey();
  return key;
};

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

export async function encrypt(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = new TextEncoder().encode(text);
  const sealed = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, await ownKey(), data);
  return `${toText(iv)}.${toText(new Uint8Array(sealed))}`;
}

export async function decrypt(text: string): Promise<string> {
  const [iv = "", sealed = ""] = text.split(".");
  const algorithm = { name: "AES-GCM", iv: toBytes(iv) };
  const data = await crypto.subtle.decrypt(algorithm, await ownKey(), toBytes(sealed));
  return new TextDecoder().decode(data);
}
