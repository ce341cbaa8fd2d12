/** What a push says about itself, all as texts. */
export type PushData = Record<string, string | undefined>;

export type PushHandlers = {
  /** The token of Apple's own service. Only iPhones have one. */
  onApnToken: (token: string) => void;
  /** The token of Firebase, on both systems. */
  onFcmToken: (token: string) => void;
  /** The user opened a notification, or it opened the app. */
  onOpened: (data: PushData) => void;
};
