import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import { device } from "../device/device";
import { LASTING, SECRETS, type StorageKey } from "./storageKeys";

const INSTALLED = "installed";

/** A push can start the app while the phone is locked, and then it needs its token. */
const readable = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/**
 * An update of Android can lose the key that guards the secrets, and then each write is refused for good. This
 * service has a key of its own. What it holds is newer than what the usual one does.
 */
const spare = { ...readable, keychainService: "spare" };

const isSecret = (key: StorageKey) => SECRETS.includes(key);
const removeSecret = (key: StorageKey) =>
  Promise.all([readable, spare].map((service) => SecureStore.deleteItemAsync(key, service)));
const removeSecrets = () => Promise.all(SECRETS.map(removeSecret));

async function removePlainTexts() {
  const stays: readonly string[] = [INSTALLED, ...LASTING];
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => !stays.includes(key)));
}

let isChecked = false;

/**
 * iOS keeps the secrets of a deleted app. They must not sign in whoever installs the app next, so
 * the first start after an installation removes them. Android deletes them with the app.
 */
async function forgetEarlierInstallation() {
  if (isChecked || device.os === "android") return;
  if ((await AsyncStorage.getItem(INSTALLED)) === null) {
    await removeSecrets();
    await AsyncStorage.setItem(INSTALLED, "true");
  }
  isChecked = true;
}

/** The key store can refuse for a moment, and then a start would take the user for signed out. */
async function readSecret(key: StorageKey) {
  const ask = async () =>
    (await SecureStore.getItemAsync(key, spare)) ?? SecureStore.getItemAsync(key, readable);
  return ask().catch(async () => {
    await new Promise((done) => setTimeout(done, 300));
    return ask();
  });
}

async function writeSecret(key: StorageKey, value: string) {
  try {
    await SecureStore.setItemAsync(key, value, readable);
    await SecureStore.deleteItemAsync(key, spare);
  } catch {
    await SecureStore.setItemAsync(key, value, spare);
  }
}

export async function read(key: StorageKey): Promise<string | null> {
  await forgetEarlierInstallation();
  return isSecret(key) ? readSecret(key) : AsyncStorage.getItem(key);
}

export async function write(key: StorageKey, value: string): Promise<void> {
  await forgetEarlierInstallation();
  await (isSecret(key) ? writeSecret(key, value) : AsyncStorage.setItem(key, value));
}

export async function remove(key: StorageKey): Promise<void> {
  await (isSecret(key) ? removeSecret(key) : AsyncStorage.removeItem(key));
}

export async function clear(): Promise<void> {
  await Promise.all([removeSecrets(), removePlainTexts()]);
}
