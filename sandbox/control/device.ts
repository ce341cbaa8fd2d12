import { EventEmitter } from "node:events";
import { Router } from "express";

/** Passes on what happens to the phones that the browsers simulate. */
export function device() {
  const router = Router();
  const phones = new EventEmitter();
  phones.setMaxListeners(0);

  /** Each app in a browser listens here. */
  router.get("/control/device", (request, response) => {
    const app = String(request.query.app);
    const tell = ({ event, data }: { event: string; data: object }) =>
      response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
    response.set({ "Content-Type": "text/event-stream", "Cache-Control": "no-cache" });
    response.flushHeaders();
    phones.on(app, tell);
    request.on("close", () => phones.off(app, tell));
  });

  router.post("/control/device", (request, response) => {
    const { app, event, data } = request.body;
    phones.emit(app, { event, data });
    response.json({ listening: phones.listenerCount(app) });
  });

  return router;
}
