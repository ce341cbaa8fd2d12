/*
 * Plays a chat between a worker and a business in the browser: what counts as unread, the ways
 * into one conversation, and what becomes of typed text when sending fails. `page` is the worker
 * throughout. The other side is either a second page or messages told straight to the sandbox,
 * which can also cut off the chat or make it fail. The steps build on each other, so most of them
 * wait until the screen shows the result of the one before.
 */
import type { Page } from "@playwright/test";
import { ANA, DANA } from "../sandbox/seeds/common";
import { createWorld, type Story } from "../sandbox/seeds/createWorld";
import { button, dialog, expect, home, press, type Sandbox, test } from "./test";

/**
 * One list feeds both the sandbox and the local copy of the world. With two different lists, the
 * shift looked up in `shifts` further down might not exist in the sandbox.
 */
const stories: Story[] = ["network", "gigs"];
test.use({ stories });
const { shifts } = createWorld(stories);

/** Of the two. */
const SID = "CH101x201";

const inboxTab = (page: Page) => home(page).getByRole("tab", { name: "INBOX", exact: true });
const dot = (page: Page) => inboxTab(page).getByTestId("dot");
/**
 * There is no `.last()` here, so using it fails when two composers can be reached at once. Only
 * the conversation on top may offer one.
 */
const composer = (page: Page) => page.getByRole("textbox", { name: "WRITE A MESSAGE" });
/** In the conversation on top. The inbox below it has the last one too. */
const message = (page: Page, text: string) =>
  page.getByRole("log").last().getByText(text, { exact: true });
/**
 * Anchored at the start only, because the row's text goes on after the name, for instance with the
 * number of unread messages. The name becomes part of a pattern, so pass plain letters.
 */
const row = (page: Page, name: string) =>
  page.getByRole("button", { name: new RegExp(`^${name}`) });

/** As the partner, without opening their app. */
const write = (sandbox: Sandbox, text: string) =>
  sandbox.tell("chats/write", { fromUserId: DANA, toUserId: ANA, text });
const cutOff = (sandbox: Sandbox, isCutOff: boolean) =>
  sandbox.tell("chats/cut-off", { email: "ana@example.com", isCutOff });

/**
 * The sid in the data decides which conversation the app opens. Without one it is the chat between
 * Ana and Dana.
 */
const tapPush = (sandbox: Sandbox, sid = SID) =>
  sandbox.happen("worker", "tap", {
    data: { twi_message_type: "twilio.conversations.new_message", channel_sid: sid },
  });

/**
 * Doesn't wait for the message to go out. The caller has to wait for the message, the emptied
 * composer or an error.
 */
async function send(page: Page, text: string) {
  await composer(page).fill(text);
  await press(page, "SEND");
}

/**
 * Ends once the composer shows, so that whatever follows acts on the conversation and not on the
 * inbox.
 */
async function openFromInbox(page: Page, name: string) {
  await inboxTab(page).click();
  await row(page, name).click();
  await expect(composer(page)).toBeVisible();
}

test("worker and business write to each other, and what is new shows until it is read", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await expect(dot(page)).toBeVisible();
  await inboxTab(page).click();
  await expect(row(page, "Dana Reyes")).toContainText("2");
  // Reading another conversation must leave the dot, as Dana's two messages are still unread.
  await row(page, "Grace Lin").click();
  await press(page, "BACK");
  await expect(dot(page)).toBeVisible();
  await openFromInbox(page, "Dana Reyes");
  await expect(message(page, "Please bring your own knife.")).toBeVisible();

  const danas = await page.context().newPage();
  await sandbox.openAs(danas, "dana@example.com");
  // Checked before Ana sends, so that the dot seen afterwards can only come from her message.
  await expect(dot(danas)).toBeHidden();
  await send(page, "I have two. Shall I bring both?");
  // Counted, not just seen: a message drawn once on sending and again on arrival would make two.
  await expect(message(page, "I have two. Shall I bring both?")).toHaveCount(1);
  await expect(composer(page)).toHaveValue("");
  await expect(dot(danas)).toBeVisible();

  await inboxTab(danas).click();
  await expect(row(danas, "Ana Torres")).toContainText("1");
  await row(danas, "Ana Torres").click();
  await expect(message(danas, "I have two. Shall I bring both?")).toBeVisible();
  await expect(danas.getByText("5 shifts coming up")).toBeVisible();
  await send(danas, "One is enough.");
  await expect(message(page, "One is enough.")).toBeVisible();
  await press(danas, "BACK");
  await expect(dot(danas)).toBeHidden();

  // What Ana gives back is promised no more.
  const last = shifts.findLast(
    (one) => one.acceptedShiftOfferUserId === ANA && Date.parse(one.startsAt) > Date.now(),
  );
  const offer = `${sandbox.origin}/api/me/shift_offers/${last?.acceptedShiftOfferId}`;
  // Sent beside the app with the cookies of the browser context, so no screen takes part in giving
  // the shift back. Dana then opens the conversation anew and the count falls from 5 to 4.
  await page.request.put(`${offer}/unaccept`, { headers: { "X-Kelvo-Client": "work-app" } });
  await row(danas, "Ana Torres").click();
  await expect(danas.getByText("4 shifts coming up")).toBeVisible();

  // What arrives while the conversation lies under another tab is not read yet.
  await sandbox.happen("worker", "url", { url: "https://link.example.com/hiring" });
  // The starting point for the next step: without it, a dot left over from earlier would pass for
  // the new message's.
  await expect(dot(page)).toBeHidden();
  await write(sandbox, "Are you on your way?");
  await expect(dot(page)).toBeVisible();
  await tapPush(sandbox);
  await expect(message(page, "Are you on your way?")).toBeVisible();
  await sandbox.happen("worker", "appState", { state: "background" });
  await write(sandbox, "Take the back door.");
  await expect(message(page, "Take the back door.")).toBeVisible();
  // Asks the sandbox's own record, because the message is already on the screen and only the count
  // tells that it isn't read. It is 1: the message before was read after the tap, the one about
  // the back door came in the background.
  const { channels } = await sandbox.ask("/chats");
  expect(channels.find(({ sid }: { sid: string }) => sid === SID).unread[ANA]).toBe(1);
  await sandbox.happen("worker", "appState", { state: "active" });
  await press(page, "BACK");
  await expect(dot(page)).toBeHidden();
});

test("every way into a chat leads to the same conversation", async ({ page, sandbox }) => {
  await sandbox.openAs(page, "ana@example.com");
  // Each way in has to show both the unsent draft and the older message. A different or newly made
  // conversation would lack one of them.
  const isThere = async () => {
    await expect(composer(page)).toHaveValue("I'm on my");
    await expect(message(page, "Please bring your own knife.")).toBeVisible();
  };
  await openFromInbox(page, "Dana Reyes");
  await composer(page).fill("I'm on my");
  // Without an answer nobody is told to connect first.
  await sandbox.break({ method: "POST", path: `chat/target/${DANA}`, drop: true });
  await page.getByRole("heading", { name: "Dana Reyes" }).click();
  await press(page, "SEND MESSAGE");
  await isThere();
  await press(page, "BACK");

  // Part of the last name in lower case must be enough to find her.
  await page.getByRole("textbox", { name: "SEARCH" }).fill("rey");
  await expect(page.getByText("1 RESULT")).toBeVisible();
  await row(page, "Dana Reyes").click();
  await isThere();
  await press(page, "BACK");
  await page.getByRole("button", { name: "CANCEL" }).click();

  await press(page, "NEW MESSAGE");
  await page.getByRole("textbox", { name: "SEARCH CONNECTION NAME" }).fill("dana");
  await page.getByRole("button", { name: /^Dana Reyes/ }).click();
  await isThere();
  await press(page, "BACK");
  await expect(button(page, "NEW MESSAGE")).toBeVisible();

  await tapPush(sandbox);
  await isThere();

  // One for whoever was signed in on this phone before.
  await tapPush(sandbox, "CHtheirs");
  // An unknown sid ends in a message, and the conversation that was open stays beneath it with its
  // draft.
  await expect(dialog(page)).toContainText("This conversation isn't there.");
  await press(dialog(page), "OK");
  await isThere();
});

test("nothing typed is gone and nothing is sent twice when the line goes dead", async ({
  page,
  sandbox,
}) => {
  await sandbox.openAs(page, "ana@example.com");
  await openFromInbox(page, "Dana Reyes");
  // Who looks something up before the press still sees what they send.
  await composer(page).fill("I have my own knife.");
  // The wheel turns whatever lies under the mouse, so the mouse has to be over the messages first.
  await message(page, "Please bring your own knife.").hover();
  await page.mouse.wheel(0, -600);
  // Proves that the list really was scrolled away from its end. Otherwise the new message would be
  // in view without the app doing anything.
  await expect(message(page, "Please bring your own knife.")).not.toBeInViewport();
  await press(page, "SEND");
  await expect(message(page, "I have my own knife.")).toBeInViewport();

  await sandbox.tell("chats/fault", { fault: "refuse" });
  await send(page, "I'm late.");
  await expect(dialog(page)).toContainText("Your message could not be sent.");
  await press(dialog(page), "OK");
  await expect(composer(page)).toHaveValue("I'm late.");

  await sandbox.tell("chats/fault", { fault: "lose answer" });
  // The refused text is still in the composer and is sent from there. A double press and a lost
  // answer come together here, and either could send it a second time.
  await button(page, "SEND").dblclick();
  await expect(message(page, "I'm late.")).toHaveCount(1);
  await expect(composer(page)).toHaveValue("");

  // Who comes back before a message has left still sees that it is on its way.
  const isBusy = (is: boolean) =>
    expect(button(page, "SEND")).toHaveAttribute("aria-busy", String(is));
  // Waits until the send before is over, so that the busy state further down belongs to "Ten
  // minutes!" alone.
  await isBusy(false);
  await page.context().setOffline(true);
  await send(page, "Ten minutes!");
  await press(page, "BACK");
  await row(page, "Dana Reyes").click();
  await isBusy(true);
  await page.context().setOffline(false);
  await expect(message(page, "Ten minutes!")).toBeVisible();
  await isBusy(false);

  await cutOff(sandbox, true);
  // Each write is awaited, so the messages arrive in order and "News 12" is the newest. It must
  // show after the line is back, without the conversation being opened again.
  for (let i = 1; i <= 12; i++) await write(sandbox, `News ${i}`);
  await cutOff(sandbox, false);
  await expect(message(page, "News 12")).toBeVisible();
});
