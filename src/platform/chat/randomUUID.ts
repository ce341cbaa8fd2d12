import { randomUUID } from "expo-crypto";

/** The chat's client numbers its packets with the browsers' function, which phones lack. */
const known = globalThis as { crypto?: { randomUUID?: () => string } };
known.crypto ??= {};
known.crypto.randomUUID ??= randomUUID;
