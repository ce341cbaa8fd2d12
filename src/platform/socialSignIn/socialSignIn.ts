import { settings } from "../build/configuration";
import { device } from "../device/device";
import type { AskProvider, Provider } from "./types";

const { FACEBOOK, WORK_GOOGLE_API_CLIENT_ID } = settings.SERVICE_KEYS;

/** Apple needs no key, but an iPhone. The clients of the others are loaded only with theirs. */
const known: { [P in Provider]?: AskProvider } = {
  ...(FACEBOOK && { facebook: () => require("./facebook").askFacebook() }),
  ...(device.os === "ios" && { apple: () => require("./apple").askApple() }),
  ...(WORK_GOOGLE_API_CLIENT_ID && {
    google: () => require("./google").askGoogle(WORK_GOOGLE_API_CLIENT_ID),
  }),
};

export const providers = Object.keys(known) as Provider[];

/** Lets the user sign in with an account that they have elsewhere. It throws if that fails. */
export const signInWith = async (provider: Provider) => (await known[provider]?.()) ?? null;
