import { formFile, type LocalFile } from "./formFile";

/** A form of texts and files, sent as multipart. */
export class FormBody {
  constructor(readonly parts: Record<string, string | LocalFile>) {}
}

export type HttpRequest = {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string | FormBody;
  /** Ends the request early, as if the connection had dropped. */
  signal: AbortSignal;
};

export type HttpAnswer = { status: number; headers: Headers; text: string };

const ANSWER_WITHIN_MS = 60_000;
const UPLOAD_WITHIN_MS = 5 * 60_000;

/** Sends one request and reads the whole answer. Android sets no time limit of its own, so this does. */
export async function send({
  url,
  method,
  headers,
  body,
  signal,
}: HttpRequest): Promise<HttpAnswer> {
  const isForm = body instanceof FormBody;
  const timeout = AbortSignal.timeout(isForm ? UPLOAD_WITHIN_MS : ANSWER_WITHIN_MS);
  try {
    const response = await fetch(url, {
      method,
      headers: isForm ? withoutContentType(headers) : headers,
      body: isForm ? await toFormData(body) : body,
      credentials: "include",
      signal: AbortSignal.any([signal, timeout]),
    });
    return { status: response.status, headers: response.headers, text: await response.text() };
  } catch (failure) {
    throw timeout.aborted ? new Error("The server did not answer. Please try again.") : failure;
  }
}

/** Only the client that writes the form knows its boundary, so it must write this header too. */
function withoutContentType(headers: Record<string, string>) {
  return Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== "content-type"),
  );
}

async function toFormData({ parts }: FormBody) {
  const form = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    if (typeof part === "string") form.append(name, part);
    else form.append(name, await formFile(part), part.name);
  }
  return form;
}
