/*
 * Changes a photo against three prepared answers, and checks the action it ends with and the body
 * of the third request.
 */
import { PhotoActions } from "./photos";
import { setAuthToken } from "./session";
import { createAppStore } from "./store";

// Only a phone can open the file.
jest.mock("#/platform/network/formFile", () => ({ formFile: async () => new Blob() }));

const answer = (type: string, body: string) =>
  new Response(body, { headers: { "Content-Type": type } });

async function upload(storageSays: string) {
  // The answers are used up in order: the upload form, the storage service's XML, then the
  // servers' confirmation.
  const sent = jest
    .spyOn(globalThis, "fetch")
    .mockResolvedValueOnce(
      answer("application/json", '{"url":"https://s.example.com","fields":{}}'),
    )
    .mockResolvedValueOnce(answer("application/xml", storageSays))
    .mockResolvedValueOnce(answer("application/json", "{}"));
  const result = await createAppStore().dispatch(PhotoActions.changeProfilePhoto("file://1.jpg"));
  // Emptying the recorded calls lets the next upload count from its own first request.
  const [, , told] = sent.mock.calls.splice(0);
  return { type: result.type, told: told?.[1]?.body };
}

test("a new photo counts once the servers know where it is stored", async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  await setAuthToken("token");
  expect(
    await upload(
      "<PostResponse><Location>https://p.example.com/1?a=1&amp;b=2</Location></PostResponse>",
    ),
  ).toEqual({
    type: "CREATE_PHOTO_URL_SUCCESS",
    told: '{"photoUrl":"https://p.example.com/1?a=1&b=2"}',
  });
  // `toEqual` takes an undefined `told` for a missing one, so this also proves that no third
  // request was sent.
  expect(await upload("<Error/>")).toEqual({ type: "UPLOAD_PHOTO_TO_S3_FAILURE" });
});
