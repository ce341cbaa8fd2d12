import { appInfo } from "#/platform/build/appInfo";
import { clientName } from "#/platform/build/client";
import { settings } from "#/platform/build/configuration";
import { FormBody, type HttpAnswer, send } from "#/platform/network/http";
import { strings } from "#/strings/tableB";
import { normalize } from "../schemas/normalize";
import type { ApiCallDescriptor, ApiFailureAction } from "./call";

type Exchange = {
  call: ApiCallDescriptor;
  endpoint: string;
  token: string | null;
  signal: AbortSignal;
  /** Accept a plain text instead of JSON. */
  allowsText: boolean;
};

/** A function, so that the start doesn't load the texts. */
export const noAnswer = () => ({
  errorCode: -1,
  error: strings.no_connection_to_kelvo,
});

/**
 * Whether nothing can be sent now: the line is dead, or the session is over. The text tells, so whoever puts
 * another in its place decides this, too.
 */
export const isCutOff = ({ error, isOutlived = false }: ApiFailureAction) =>
  isOutlived || error === strings.no_connection_to_kelvo;

/** An answer that isn't what was asked for. */
export const unreadable = () => ({ ...noAnswer(), error: strings.something_went_wrong });

/** Sends the request and reads the answer. What it throws, `describeFailure` understands. */
export async function exchange({ call, endpoint, token, signal, allowsText }: Exchange) {
  const answer = await send({
    url: urlOf(call, endpoint),
    method: call.method ?? "GET",
    headers: {
      ...call.headers,
      "X-Kelvo-Client": clientName,
      "X-Kelvo-Version": appInfo.version,
      ...(token && { Authorization: token }),
    },
    body: bodyOf(call),
    signal,
  }).catch(() => {
    throw noAnswer();
  });
  // A page about maintenance, or of a guest network, says nothing about what was asked.
  const isOurs = baseOf(call, endpoint) !== "";
  if (isOurs && isOk(answer) && !isJson(answer) && /^\s*</.test(answer.text)) throw noAnswer();
  const value = call.mayBeMissing ? readIfThere(answer) : read(answer, allowsText);
  return {
    response: call.schema && isJson(answer) ? normalize(value, call.schema) : value,
    freshToken: isJson(answer) ? answer.headers.get("authorization") : null,
  };
}

const LEADS_ELSEWHERE = /(^|\/)\.\.?([/?]|$)/;

function urlOf(call: ApiCallDescriptor, endpoint: string) {
  // Encoding leaves dots as they are.
  if (LEADS_ELSEWHERE.test(endpoint)) throw new Error("There is no such address.");
  const url = baseOf(call, endpoint) + endpoint;
  return call.query ? `${url}${url.includes("?") ? "&" : "?"}${encodeQuery(call.query)}` : url;
}

function baseOf(call: ApiCallDescriptor, endpoint: string) {
  if (call.experimentsService) return settings.EXPERIMENTS_URL;
  if (call.locationService) return settings.LOCATION_SERVICE_URL;
  if (call.chatService) return settings.CHAT_SERVICE_URL;
  return endpoint.startsWith("http") ? "" : settings.API_URL;
}

/** A list repeats its key, null gives the bare key, and undefined is left out. */
function encodeQuery(query: NonNullable<ApiCallDescriptor["query"]>) {
  return Object.entries(query)
    .flatMap(([key, value]) => [value].flat().map((item) => [key, item] as const))
    .filter(([, item]) => item !== undefined)
    .map(([key, item]) => (item === null ? [key] : [key, String(item)]))
    .map((pair) => pair.map(encodeURIComponent).join("="))
    .join("&");
}

function bodyOf({ body, headers }: ApiCallDescriptor) {
  if (!body || body instanceof FormBody) return body;
  if (headers?.["Content-Type"]?.includes("application/json")) return JSON.stringify(body);
  throw new Error("Only a form goes out without the JSON content type.");
}

const typeOf = ({ headers }: HttpAnswer) => headers.get("content-type") ?? "";
const isJson = (answer: HttpAnswer) => typeOf(answer).includes("application/json");
const isOk = ({ status }: HttpAnswer) => status >= 200 && status < 300;

function read(answer: HttpAnswer, allowsText: boolean): unknown {
  const { status, text } = answer;
  if (isJson(answer)) {
    const value = parse(text);
    if (!isOk(answer)) throw value;
    return withoutNulls(value);
  }
  if (!isOk(answer)) throw { statusCode: status };
  if (/text\/html|application\/xml/.test(typeOf(answer))) return text;
  return allowsText ? recordOrText(text) : text && parse(text);
}

/** One record that the servers couldn't read must not cost the others of its list. */
function withoutNulls(answer: unknown) {
  if (Array.isArray(answer)) return answer.filter((record) => record !== null);
  for (const [name, list] of Object.entries(answer ?? {})) {
    if (Array.isArray(list)) Object.assign(answer as object, { [name]: withoutNulls(list) });
  }
  return answer;
}

/** Of a record that isn't there the servers say so, or they answer without one. */
function readIfThere(answer: HttpAnswer): unknown {
  const { status } = answer;
  const isRefused = status >= 400 && status < 500 && status !== 401 && status !== 429;
  const record = isRefused ? null : read(answer, false);
  return (record as { id?: unknown } | null)?.id ? record : null;
}

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    // A record or list that can't be read has lost its end on the way.
    throw /^\s*[{[]/.test(text) ? noAnswer() : unreadable();
  }
}

function recordOrText(text: string) {
  try {
    const value = JSON.parse(text);
    return typeof value === "object" ? value : text;
  } catch {
    return text;
  }
}

/** Turns a server's error body, or an exception, into the fields of a failure action. */
export function describeFailure(failure: unknown): Omit<ApiFailureAction, "type" | "payload"> {
  const { statusCode, message, error } = (failure ?? {}) as Record<string, unknown>;
  return {
    errorCode: Number(statusCode) || -1,
    error: String(message || error || "Something bad happened"),
  };
}
