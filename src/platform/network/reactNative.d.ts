import "react-native";

declare module "react-native" {
  /** Exported, but missing from the types. */
  export const Networking: { clearCookies(done: (cleared: boolean) => void): void };
}
