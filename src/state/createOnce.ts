import { reportError } from "#/platform/services/reportError";
import { strings } from "#/strings/tableB";
import { type ApiAction, type ApiResult, isAnswer, isSuccess, isUndone, refusal } from "./api/call";
import { isCutOff, unreadable } from "./api/exchange";
import { askTwice } from "./askAside";
import { addressOf, inDoubt, type Request } from "./carryOut";
import type { Thunk } from "./dispatch";
import { inTurn } from "./inTurn";
import type { Id } from "./schemas/normalize";

type Naming = {
  /** What the request acts on, where its address doesn't tell, as with `interview for 7`. */
  about: string;
  /** What was asked for, where the request holds more than that, such as a token for one use. */
  wanted: unknown;
};

/** A thunk has neither an address nor a text, so its names have to be given. */
type Sending<Answer> =
  | ({ request: ApiAction<Answer> } & Partial<Naming>)
  | ({ request: Thunk<Promise<ApiResult<Answer>>> } & Naming);

type Creation<Answer, Listed, Item> = Sending<Answer> & {
  /** Where the new record shows up. */
  list: Request<Listed>;
  /** The records in either answer. */
  read: (answer: Answer | Listed) => readonly Item[];
  /** Whether a record is the one that was sent. */
  isSame: (item: Item) => boolean;
  /** Why it can't be created by now, unless it has been already. Empty if it can. */
  getRefusal?: () => string;
  /** For what an answer would have told the store. */
  onFound?: (item: Item) => void;
  /** What the user hears when something else was wanted last, and exists by now. */
  wentThrough?: string;
  /** Several are wanted one right after the other, as with comments: they hear it only if there was a doubt. */
  isOneOfMany?: boolean;
};

type Trace<Item> = {
  wanted: string;
  /** Whoever sent it took it for lost. */
  isInDoubt: boolean;
  /** What `find` gives may have been there before. */
  isUnsure?: boolean;
  /** Gives what was created. Null if it isn't there, undefined if nobody can tell. */
  find: () => Promise<Item | null | undefined>;
};

/**
 * Creates something once, and gives its record, also when the answer got lost. What looks the same but
 * was there before doesn't count.
 *
 *     createOnce({
 *       request: WorkerActions.createPaymentMethod(body),
 *       list: WorkerActions.findPaymentMethods(),
 *       read: ({ entities }) => Object.values(entities.methods ?? {}),
 *       isSame: isMethodOf(body),
 *     });
 *
 * As long as a try is under way or nobody knows what became of it, the next one waits and looks for what
 * was wanted then, also when it comes from another screen. If that exists by now and something else is
 * wanted, nothing is sent and the user hears of it. A form that may be opened again for the same, and mean
 * another one, puts an id of its own into `wanted`.
 *
 * The question what was there before stops nobody: if the servers can't answer it, the request goes out all
 * the same, unless the line is dead.
 */
export const createOnce =
  <Answer, Listed, Item extends { id: Id }>({
    request,
    list,
    read,
    isSame,
    getRefusal = () => "",
    onFound,
    about = addressOf(request),
    wanted = request,
    wentThrough = strings.last_try_went_through,
    isOneOfMany = false,
  }: Creation<Answer, Listed, Item>): Thunk<Promise<ApiResult<Item>>> =>
  (dispatch) => {
    const text = JSON.stringify(wanted);
    const done = (created: Item) => ({
      result: { type: "CREATED_SUCCESS", response: created, payload: undefined },
      trace: { wanted: text, isInDoubt: false, find: async () => created },
    });

    const readList = () => dispatch(list as ApiAction<Listed>);
    /** The servers may answer without a word that there is none. */
    const itemsIn = (answer: Listed) => (answer ? read(answer) : []);

    async function findNew(known: readonly Item[], isUnsure: boolean) {
      const answer = await readList();
      // Servers that refuse the list may still take what is new.
      if (!isSuccess(answer)) return isAnswer(answer) ? null : undefined;
      const isNew = ({ id }: Item) => known.every((one) => one.id !== id);
      const found = itemsIn(answer.response).find((item) => isNew(item) && isSame(item));
      if (found && !isUnsure) onFound?.(found);
      return found ?? null;
    }

    return inTurn<Item, unknown, Trace<Item>>(about, async (last) => {
      if (last) {
        const created = await last.find();
        if (created === undefined) return { result: inDoubt(), trace: last };
        if (created && last.wanted === text && !last.isUnsure) return done(created);
        if (created && (last.isInDoubt || !isOneOfMany)) return { result: refusal(wentThrough) };
      }
      const reason = getRefusal();
      if (reason) return { result: refusal(reason) };
      const before = await askTwice(readList);
      // The request couldn't leave either.
      if (!isSuccess(before) && isCutOff(before)) return { result: before };
      const known = isSuccess(before) ? itemsIn(before.response) : undefined;

      const result = await dispatch(request as ApiAction<Answer>);
      if (!isSuccess(result) && (result.isOutlived || isUndone(result))) return { result };
      // Without a list from before, what looks the same may be older.
      const isUnsure = !known && !isSuccess(result);
      const readAnswer = async () =>
        isSuccess(result) && result.response
          ? read(result.response).find(({ id }) => id)
          : undefined;
      const find = () =>
        findNew(known ?? [], isUnsure).catch((reason) => {
          reportError(reason);
          return undefined;
        });
      // The answer may lack the record, though it exists by now.
      const created =
        (await readAnswer().catch(reportError)) ?? (isUnsure ? undefined : await find());
      if (created) return done(created);
      const failure = isSuccess(result) ? { type: "", ...unreadable() } : result;
      return {
        result: { ...failure, isInDoubt: true },
        trace: { wanted: text, isInDoubt: true, isUnsure, find },
      };
    });
  };
