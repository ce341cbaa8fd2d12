/*
 * Serves the chat over one socket. A message names a question with an id and arguments; the
 * matching function in the table runs, and its result or the text of its error goes back under the
 * same id. The connection starts as user 0 and becomes somebody through enter, which the other
 * answers rely on, since they look up channels by app.userId.
 */
import type { WebSocket } from "ws";
import type {
  SandboxAnswer,
  SandboxChat,
  SandboxEvent,
  SandboxQuestion,
} from "#/platform/chat/sandboxChat";
import { post } from "../../world/social/chats";
import type { World } from "../../world/world";

/** Answers one open app for as long as its socket stands. */
export function chatSocket({ chats }: World) {
  return (socket: WebSocket) => {
    const app = {
      userId: 0,
      tell: (told: SandboxEvent | SandboxAnswer) => socket.send(JSON.stringify(told)),
      hangUp: () => socket.terminate(),
    };
    socket.on("close", () => chats.online.delete(app));

    const isMine = ({ userIds }: { userIds: number[] }) => userIds.includes(app.userId);

    // A channel of other users fails just like an unknown one, so the error doesn't tell which it
    // was.
    function find(sid: string) {
      const channel = chats.channels.find((one) => one.sid === sid && isMine(one));
      if (!channel) throw new Error("There is no such channel.");
      return channel;
    }

    function endPushes() {
      chats.pushes = chats.pushes.filter(({ userId }) => userId !== app.userId);
    }

    const answers: SandboxChat = {
      enter(token) {
        const userId = chats.tokens.get(token);
        if (!userId) throw new Error("This token is not valid.");
        if (chats.cutOff.has(userId)) throw new Error("This phone is cut off.");
        app.userId = userId;
        chats.online.add(app);
      },
      getChannels: () =>
        chats.channels
          .filter(isMine)
          .map(({ sid, userIds }) => ({ sid, friendlyName: userIds.join(":") })),
      getMessages(sid, count, before) {
        const { messages } = find(sid);
        // With 50 messages and a count of 20, the first page is 30 to 49. Asking again with before
        // 30 gives 10 to 29, and before 10 gives 0 to 9 with hasOlder false.
        const end = before ?? messages.length;
        const position = Math.max(0, end - count);
        return { messages: messages.slice(position, end), hasOlder: position > 0 };
      },
      // The record holds the last read index plus one, so a missing entry counts as 0 and gives
      // -1: nothing read.
      getLastRead: (sid) => (find(sid).read[app.userId] ?? 0) - 1,
      markRead(sid, index) {
        const { read } = find(sid);
        // The maximum keeps a late call with a lower index from making messages unread again.
        read[app.userId] = Math.max(read[app.userId] ?? 0, index + 1);
      },
      send(sid, body) {
        const channel = find(sid);
        // A fault serves one send: it is cleared before it acts, so a retry goes through. After
        // "lose answer" the message is still posted, although its sender hears nothing.
        const fault = chats.nextFault;
        chats.nextFault = null;
        if (fault === "refuse") throw new Error("This message was refused.");
        // The answer goes down with the line.
        if (fault === "lose answer") app.hangUp();
        post(chats, channel, app.userId, body);
      },
      registerForPushes(service, pushToken) {
        // Dropping the old entry first leaves one registration per user, that of the latest token.
        endPushes();
        chats.pushes.push({ userId: app.userId, service, pushToken });
      },
      endPushes,
    };

    socket.on("message", (data) => {
      const { id, name, args }: SandboxQuestion = JSON.parse(String(data));
      try {
        const answer = (answers[name] as (...args: unknown[]) => unknown)(...args);
        app.tell({ id, answer });
        // So does the real service, for all that there is.
        if (name === "enter") {
          for (const _channel of chats.channels.filter(isMine))
            app.tell({ event: "channelJoined" });
        }
      } catch (failure) {
        app.tell({ id, refusal: (failure as Error).message });
      }
    });
  };
}
