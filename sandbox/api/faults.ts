import type { Request, RequestHandler } from "express";
import { Refusal } from "../Refusal";
import type { Logged } from "../world/records/servers";
import type { World } from "../world/world";

const LOG_LENGTH = 500;

/** Logs every request, and makes one fail, hang or lose its answer when the control page asks. */
export function faults(world: World): RequestHandler {
  return (request, response, next) => {
    const { method, path } = request;
    const logged: Logged = {
      at: new Date().toISOString(),
      client: request.get("X-Kelvo-Client") ?? "",
      method,
      path: path.slice(1),
      status: null,
      session: request.get("Authorization")?.split(".")[0] ?? null,
    };
    world.requests.push(logged);
    if (world.requests.length > LOG_LENGTH) world.requests.shift();
    response.on("finish", () => {
      logged.status = response.statusCode;
    });

    const index = world.faults.findIndex(
      (fault) => fault.method === method && ["*", path.slice(1)].includes(fault.path),
    );
    const [fault] = index < 0 ? [] : world.faults.splice(index, 1);
    if (!fault) return next();

    // The request is carried out now; only its answer is late, or lost.
    const answer = response.json.bind(response);
    response.json = (body) => {
      setTimeout(() => (fault.drop ? breakOff(request) : answer(body)), fault.delay ?? 0);
      return response;
    };
    if (!fault.status) return next();
    next(new Refusal(fault.status, fault.message ?? "The control page made this fail."));
  };
}

/**
 * Ends in the middle of the answer: a browser repeats a request that gets not a single byte back.
 */
const breakOff = ({ socket }: Request) =>
  socket.end("HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n");
