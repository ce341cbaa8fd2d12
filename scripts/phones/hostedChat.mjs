/** The socket of the hosted chat. It answers as its client expects, and has one conversation. */
export class ChatSocket {
  /** What it refuses. */
  static refused = "";

  /** How often all connections have died without a word. */
  static deaths = 0;

  /**
   * A socket is dead once deaths has risen above the count at its birth. After a rise from 0 to 1
   * the old one, born at 0, stays silent, while a new one, born at 1, answers.
   */
  born = ChatSocket.deaths;
  readyState = 0;

  constructor() {
    // Opens only after the constructor has returned, so the client has time to set onopen.
    setTimeout(() => {
      this.readyState = 1;
      this.onopen?.({});
    });
  }

  send(sent) {
    if (this.born < ChatSocket.deaths) return;
    const { id, method, http_request: question } = headOf(sent);
    // Neither expects an answer, so none is sent.
    if (method === "close" || method === "reply") return;
    const fine = { code: 200, status: "OK" };
    // Later entries win: a refused path gets 500 as its http_status, while the packet itself still
    // reports 200.
    const head = {
      method: "reply",
      id,
      status: fine,
      capabilities: [],
      continuation_token: "token",
      continuation_token_status: { reissued: false },
      ...(question && { http_status: fine, http_headers: {} }),
      ...(question?.path === ChatSocket.refused && { http_status: { code: 500, status: "No" } }),
    };
    const data = packet(head, question ? answer(question) : {});
    // Answers after send has returned, as a network would.
    setTimeout(() => this.onmessage?.({ data }));
  }

  close() {
    this.readyState = 3;
  }
}

/**
 * The number is the length of the JSON header that follows, in bytes.
 */
const BEGINNING = /^TWILSOCK V3\.0 (\d+)\r\n/;

function headOf(sent) {
  // latin1 makes one character of each byte, so the length of the match is also the offset at
  // which the header starts.
  const [beginning, length] = Buffer.from(sent).toString("latin1").match(BEGINNING);
  return JSON.parse(
    Buffer.from(sent).subarray(beginning.length, beginning.length + Number(length)),
  );
}

/**
 * The counterpart of headOf: a first line with the header's length, the header, a line break and
 * the payload. Both lengths are taken from buffers, since they count bytes and not characters.
 */
function packet(head, answer) {
  const payload = Buffer.from(JSON.stringify(answer));
  const type = { payload_size: payload.length, payload_type: "application/json" };
  const header = Buffer.from(JSON.stringify({ ...head, ...type }));
  const parts = [`TWILSOCK V3.0 ${header.length}\r\n`, header, "\r\n", payload];
  // The copy has a buffer of exactly the packet's size. The one behind a Buffer can be a shared
  // pool with other bytes around it.
  return new Uint8Array(Buffer.concat(parts.map((part) => Buffer.from(part)))).buffer;
}

const url = "https://chat.test/";
const now = new Date().toISOString();
/** Everything that is stored there has these. */
const stored = { url, last_event_id: 1, revision: "1", date_updated: now };

/**
 * The names given here are those of further lists: "messages" leads to "items/messages" in
 * answers.
 */
const conversation = {
  friendlyName: "7:2",
  status: "joined",
  attributes: {},
  lastConsumedMessageIndex: 0,
  channel: "conversation",
  messages: "messages",
  roster: "people",
};
/**
 * readChat compares this text, so the two have to change together.
 */
const message = { sid: "IM0", text: "Hi Ana", author: "2", timestamp: now, attributes: {} };

const addresses = [
  "my_conversations",
  "conversations",
  "users",
  "current_user",
  "typing",
  "media_service",
  "media_set_service",
  "messages_receipts",
];

/** By the end of the path. */
const answers = {
  Configuration: {
    identity: "7",
    links: Object.fromEntries(addresses.map((name) => [name, `${url}${name}`])),
    options: {},
    sync_objects: { my_user_info: "info", my_conversations: "mine" },
  },
  my_conversations: {
    conversations: [
      {
        conversation_sid: "CH0",
        status: "joined",
        last_read_message_index: 0,
        sync_objects: {
          conversation: "conversation",
          messages: "messages",
          participants: "people",
        },
      },
    ],
    meta: {},
  },
  "items/mine": { items: [{ key: "CH0", ...stored, data: conversation }], meta: {} },
  "items/messages": { items: [{ index: 0, ...stored, data: message }], meta: {} },
};

/**
 * Goes by the last two parts of the path: "/items/mine" gives the place "items" and the name
 * "mine".
 */
function answer({ path, params }) {
  const [, place, name] = path.match(/([^/]*)\/([^/]*)$/);
  // Sends back the very key that was asked for, so any key is found.
  if (name === "info" && place === "items") {
    return { items: [{ key: params.Key, ...stored, data: { value: "{}" } }], meta: {} };
  }
  // Opening an object only yields links. Under Lists, "mine" points to "items/mine", and that
  // request brings the conversation CH0.
  if (/Documents|Lists|Maps/.test(place)) {
    const links = { items: `${url}items/${name}`, context: `${url}context` };
    return { sid: `ES${name}`, unique_name: name, links, ...stored, data: conversation };
  }
  // Tries the name alone, then together with its place. What is unknown gets an empty list and not
  // an error.
  return answers[name] ?? answers[`${place}/${name}`] ?? { items: [], meta: {} };
}
