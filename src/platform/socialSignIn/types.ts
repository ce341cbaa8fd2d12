export type Provider = "facebook" | "apple" | "google";

/** Who signed in at the provider. The token is for our server only; some providers may give none. */
export type SocialAccount = { token: string | object | null; facts: object };

/** Null if the user turned back, "refused" if they don't let the app do what the provider wants. */
export type ProviderAnswer = SocialAccount | "refused" | null;

export type AskProvider = () => Promise<ProviderAnswer>;
