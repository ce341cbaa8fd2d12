/*
 * Checks that a record is created once and its id is given, whatever becomes of the answer. A
 * small server of notes stands behind a mocked `fetch`, and `fate`, `isOffline` and `listStatus`
 * decide how it treats the next requests. Tests set these, call `create`, and compare the id or
 * the error text that comes back. Since ids are counted up, an id also tells which note was taken
 * for the new one.
 */
import { strings } from "#/strings/tableB";
import { type Call, isSuccess } from "./api/call";
import { json, request } from "./api/request";
import { createOnce } from "./createOnce";
import { setAuthToken } from "./session";
import { createAppStore } from "./store";

type Note = { id: number; text: string };

const addNote = request(
  "ADD_NOTE",
  (text: string): Call<Note> => ({
    endpoint: "notes",
    method: "POST",
    headers: json,
    body: { text },
  }),
);
/**
 * Shares its address with `addNote`, so the mock tells the two apart by their method.
 */
const findNotes = request("FIND_NOTES", (): Call<Note[]> => ({ endpoint: "notes" }));

const { dispatch } = createAppStore();
let notes: Note[] = [];
/** What happens to the next request that adds a note. */
let fate:
  | "arrives"
  | "answer is empty"
  | "answer gets lost"
  | "gets lost"
  | "connection breaks off"
  | 400;
let isOffline = false;
let listStatus = 200;

/**
 * Ids follow the length of the list: with the one note from the setup, the next gets 2.
 */
const write = (text: string) => notes.push({ id: notes.length + 1, text });

async function create(text: string, isOneOfMany = false) {
  const result = await dispatch(
    createOnce({
      request: addNote(text),
      list: findNotes(),
      // Creating answers with one note and the list with an array, in which `"id" in answer` is
      // false. Both come out as an array.
      read: (answer) => ("id" in answer ? [answer] : answer),
      isSame: (note) => note.text === text,
      isOneOfMany,
    }),
  );
  return isSuccess(result) ? result.response.id : result.error;
}

beforeEach(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  await setAuthToken("token");
  // This note is there before each test. A "soup" that is created later must be told from it by
  // its id, as the text is the same.
  notes = [{ id: 1, text: "soup" }];
  fate = "arrives";
  isOffline = false;
  listStatus = 200;
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_address, options) => {
    if (isOffline) throw new TypeError("Network request failed");
    const answer = (status: number, body: object | null) =>
      new Response(JSON.stringify(body), {
        status,
        headers: { "Content-Type": "application/json" },
      });
    if (options?.method !== "POST") {
      return listStatus === 200
        ? answer(200, notes)
        : answer(listStatus, { statusCode: listStatus });
    }
    // The order matters: a 400 returns before anything is written, a lost request writes nothing,
    // and the other fates write the note first and then spoil the answer.
    if (fate === 400) return answer(400, { statusCode: 400, message: "No" });
    if (fate !== "gets lost") write(JSON.parse(String(options.body)).text);
    isOffline = fate === "connection breaks off";
    if (fate === "answer is empty") return answer(200, null);
    if (fate !== "arrives") throw new TypeError("Network request failed");
    return answer(200, notes.at(-1) ?? {});
  });
});

// Where the note was written, its id 2 is found, by the answer or by the list. Where it wasn't,
// the list holds just note 1, which was known before, so the failure stands.
test.each([
  ["arrives", 2],
  ["answer is empty", 2],
  ["answer gets lost", 2],
  ["gets lost", strings.no_connection_to_kelvo],
  [400, "No"],
] as const)("what was there before doesn't count: %s", async (given, outcome) => {
  fate = given;
  expect(await create("soup")).toBe(outcome);
});

test("one that is in doubt is looked for first, also when another one is wanted by now", async () => {
  // The "soop" is stored, but neither its answer nor the list gets through. The first "salad" is
  // therefore not sent. Back online, the next one finds the "soop" and reports it, which settles
  // the doubt, and the last one is created as 3.
  fate = "connection breaks off";
  expect(await create("soop")).toBe(strings.no_connection_to_kelvo);
  expect(await create("salad")).toBe(strings.no_connection_to_kelvo);
  isOffline = false;
  fate = "arrives";
  expect(await create("salad")).toBe(strings.last_try_went_through);
  expect(await create("salad")).toBe(3);
  expect(notes.map(({ text }) => text)).toEqual(["soup", "soop", "salad"]);
});

test.each([
  ["one hears first that the last try went through", false, strings.last_try_went_through],
  ["or goes on, where several are usual", true, 3],
])("two screens at once create what they want, once: %s", async (_what, isOneOfMany, other) => {
  const wanted = ["bread", "bread", "salad"];
  // The second "bread" waits for the first and gets its id 2 without sending. The "salad" wants
  // something else: it is stopped with a message, or created as 3 if `isOneOfMany` is set.
  const made = await Promise.all(wanted.map((text) => create(text, isOneOfMany)));
  expect(made).toEqual([2, 2, other]);
});

test("servers that refuse the list still take a second try", async () => {
  // A refused list counts as "not there" when the lost try is looked for, so the second try goes
  // out. Taken as doubt, it would block this text for good.
  listStatus = 403;
  fate = "gets lost";
  expect(await create("salad")).toBe(strings.no_connection_to_kelvo);
  fate = "arrives";
  expect(await create("salad")).toBe(2);
});

test.each([429, 500])("servers that can't tell what was there (%i) stop nobody", async (status) => {
  listStatus = status;
  // With no list from before, the answer itself has to give the id.
  expect(await create("soup")).toBe(2);
  fate = "gets lost";
  expect(await create("salad")).toBe(strings.no_connection_to_kelvo);
  // What is there by now may be older than the lost try.
  write("salad");
  [listStatus, fate] = [200, "arrives"];
  expect(await create("salad")).toBe(strings.last_try_went_through);
  expect(await create("salad")).toBe(4);
});
