import type { Action } from "@reduxjs/toolkit";
import { type ApiFailureAction, type ApiSuccessAction, isRefusal } from "./api/call";
import { replace } from "./merge";
import type { Id } from "./schemas/normalize";

/** A page of a list. */
export type Rows<Item> = { count?: number | null; rows?: Item[] | null };

/** The records of a list. The servers may leave an empty one out, or write null. */
export const rowsOf = <Item>(answer: Item[] | Rows<Item> | null | undefined): Item[] =>
  (Array.isArray(answer) ? answer : answer?.rows) ?? [];

/** The same where an answer may also be a single record, such as one that was just created. */
export const recordsOf = <Item extends { id: Id | null }>(
  answer: Item | Item[] | Rows<Item> | null | undefined,
): Item[] => (answer && "id" in answer ? [answer] : rowsOf(answer));

type Request<Response, Payload> = {
  success: { type: string } & ((fields: never) => ApiSuccessAction<Response, Payload>);
  failure: { type: string };
};

/** A slice that keeps what `read` takes from the last answer. */
export const lastAnswer =
  <Response, Payload, Kept>(
    { success }: Request<Response, Payload>,
    initial: Kept,
    read: (answer: Response) => Kept,
  ) =>
  (kept: Kept = initial, action: Action): Kept =>
    action.type === success.type
      ? replace(kept, read((action as ApiSuccessAction<Response>).response))
      : kept;

/** The payload of a request that asks about one location, billing account, shift or teammate. */
export type About = { about: Id };

/**
 * What was answered about each of them. In one shared place, a late or failed answer could put
 * another location's contact, price or card into a booking.
 */
export type Answers<Answer> = Record<Id, Answer>;

/** A slice that keeps what `read` takes from the last answer about each. */
export const answersAbout =
  <Response, Kept = Response>(
    { success }: Request<Response, About>,
    read = (answer: Response) => answer as unknown as Kept,
  ) =>
  (answers: Answers<Kept> = {}, action: Action): Answers<Kept> => {
    if (action.type !== success.type) return answers;
    const { payload, response } = action as ApiSuccessAction<Response, About>;
    return replace(answers, { ...answers, [payload.about]: read(response) });
  };

/**
 * The same for prices and schedules: what the servers refuse to tell doesn't hold any more. They are asked for
 * again and again while they are on screen, and stay there if no answer comes.
 */
export const freshAnswersAbout = <Response>(request: Request<Response, About>) => {
  const answersSoFar = answersAbout(request);
  return (answers: Answers<Response> = {}, action: Action): Answers<Response> => {
    if (action.type !== request.failure.type) return answersSoFar(answers, action);
    const failure = action as ApiFailureAction<About>;
    if (!isRefusal(failure)) return answers;
    const { [failure.payload?.about ?? ""]: _old, ...others } = answers;
    return others;
  };
};
