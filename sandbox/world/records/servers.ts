/** The two apps, as they name themselves. */
export type Client = "work-app" | "book-app";

export type Session = { id: string; client: Client; userId: number };

/** A text message or an email that the servers would have sent. */
export type Message = {
  at: string;
  /** A phone number or an email address. */
  to: string;
  text: string;
  /** It opens the app. */
  link?: { app: "worker" | "business"; url: string };
};

/** What will happen to the next request of this method and path. */
export type Fault = {
  method: string;
  /** Without the leading "/api/"; "*" matches any path. */
  path: string;
  /** Refuse it with this status. Without one the request is carried out. */
  status?: number;
  message?: string;
  /** Send the answer this many milliseconds late. */
  delay?: number;
  /** Break the connection in the middle of the answer. */
  drop?: boolean;
};

export type Logged = {
  at: string;
  client: string;
  method: string;
  path: string;
  /** Null until it is answered. */
  status: number | null;
  /** The session that the token names, if the request had one. */
  session: string | null;
};

/** What an app told a reporting service. */
export type Report = { at: string; app: string; message: string; data: Record<string, unknown> };
