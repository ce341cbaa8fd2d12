import { formFile, type LocalFile } from "./formFile";

/** A multipart form with texts and files. */
export class FormBody {
  constructor(readonly parts: Record<string, string | LocalFile>) {}
}

type HttpRequest = {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string | FormBody;
  /** Aborts the request. */
  signal: AbortSignal;
};

export type HttpAnswer = { status: number; headers: Headers; text: string };

const ANSWER_WITHIN_MS = 60_000;
const UPLOAD_WITHIN_MS = 5 * 60_000;

/** Sends a request and reads the whole answer. It sets a time limit, because Android has none. */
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
      // Androids would store the key in the answer, and could hand it to the next user.
      headers: isForm ? withoutContentType(headers) : { ...headers, "Cache-Control": "no-store" },
      body: isForm ? await toFormData(body) : body,
      credentials: "include",
      signal: AbortSignal.any([signal, timeout]),
    });
    return { status: response.status, headers: response.headers, text: await response.text() };
  } catch (failure) {
    throw timeout.aborted ? new Error("The server did not answer. Please try again.") : failure;
  }
}

/** `fetch` writes this header itself, because only it knows the boundary between the parts. */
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
