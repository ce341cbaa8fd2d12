export type Facts = Record<string, unknown>;

/** All that the reporting services are told, by service. */
export type Messages = {
  "amplitude identify": { userId: string | null; properties: Facts };
  "amplitude track": { event: string; properties: Facts };
  "segment alias": { previousId: string; userId: string };
  "segment identify": Facts & { anonymousId: string; userId?: string; cleanedTraits: Facts };
  "segment track": Facts & { event: string; properties: Facts };
  "segment screen": Facts & { name: string; properties: Facts };
  "segment reset": Facts;
  "heap identify": { id: string };
  "heap properties": { email: string; phoneVerified: string };
  "branch identify": { id: string };
  /** The name under which Segment knows this device until somebody signs in. */
  "branch device": { anonymousId: string };
  "branch logout": Facts;
  /** What a link was made for has happened. */
  "branch event": { name: string; customData: Record<string, string> };
  "facebook identify": { id: string; traits: Facts };
  "facebook track": { event: string; properties: string };
  "facebook logout": Facts;
  "braze identify": { id: string };
  "braze attributes": Partial<BrazeAttributes>;
  /** Apple's token on an iPhone, Firebase's on Android. */
  "braze pushes": { token: string };
  "braze track": { event: string; properties: Facts };
  /** The two crash reporters. */
  "bugsnag identify": { id: string; name: string; email: string };
  "bugsnag logout": Facts;
  "bugsnag start": Facts;
  "bugsnag error": { message: string; stack?: string };
  "crashlytics identify": { id?: string; name?: string; email?: string };
  "crashlytics logout": Facts;
  /** Recordings of the worker app's screens. */
  "uxcam start": Facts;
  "uxcam screen": { name: string };
  /** Until they are told to show it again, the recordings leave the screen out. */
  "uxcam hide": Facts;
  "uxcam show": Facts;
  "uxcam stop": Facts;
};

type BrazeAttributes = {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  avatarImageUrl: string;
  username: string;
};

export type Message = keyof Messages;

/** What one service does with its messages. */
export type Service = { [M in Message]?: (data: Messages[M]) => void };
