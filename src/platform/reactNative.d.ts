import "react-native";

declare module "react-native" {
  /** The toolkit exports it without saying so. */
  export const Networking: { clearCookies(done: (cleared: boolean) => void): void };
}
