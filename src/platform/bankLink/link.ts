import { settings } from "../build/configuration";

export type PlaidAccount = {
  name?: string;
  /** The last digits of its number. */
  mask?: string;
  type?: string;
  subtype?: string;
} & Record<string, unknown>;

/** What Plaid Link tells of each step that the user takes there. */
export type PlaidLinkMessage = {
  eventName?: string;
  metadata?: { public_token?: string; accounts?: PlaidAccount[] } & Record<string, unknown>;
};

export type PlaidLinkProps = {
  onMessage: (message: PlaidLinkMessage) => void;
  onFail: () => void;
};

export function linkPage() {
  const query = {
    key: settings.PLAID_PUBLIC_KEY,
    env: settings.PLAID_ENV,
    product: "auth,transactions",
    clientName: "Kelvo",
  };
  const pairs = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join("="));
  return `${settings.PLAID_LINK_URL}?${pairs.join("&")}`;
}

/** Undefined for anything else than a message of Link. */
export function readMessage(text: unknown): PlaidLinkMessage | undefined {
  try {
    const message = JSON.parse(String(text));
    return message && typeof message === "object" ? message : undefined;
  } catch {
    return undefined;
  }
}
