import type { IncomingMessage, Server } from "node:http";
import type { Socket } from "node:net";
import type { RequestHandler } from "express";
import { type WebSocket, WebSocketServer } from "ws";

export type Sockets = Record<string, (socket: WebSocket, request: IncomingMessage) => void>;

/**
 * Opens web sockets on these paths. It finds the server with the first request, because the
 * development server makes its own. Sockets of other paths stay with whoever had them.
 */
export function sockets(paths: Sockets): RequestHandler {
  const ours = new WebSocketServer({ noServer: true });
  let server: Server | undefined;

  function take(from: Server) {
    server = from;
    const others = from.listeners("upgrade");
    from.removeAllListeners("upgrade");
    from.on("upgrade", (request: IncomingMessage, socket: Socket, head: Buffer) => {
      const open = paths[request.url?.split("?")[0] ?? ""];
      if (open) ours.handleUpgrade(request, socket, head, (opened) => open(opened, request));
      else if (others.length === 0) socket.destroy();
      else for (const other of others) other.call(from, request, socket, head);
    });
  }

  return (request, _response, next) => {
    const { server: current } = request.socket as Socket & { server?: Server };
    if (current && current !== server) take(current);
    next();
  };
}
