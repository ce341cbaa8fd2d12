/*
 * Follows what people type and checks who gets to hear it. The function listen gathers console
 * lines, addresses and requests while a test fills in forms; asking the function it returns adds
 * what the phone stores at that moment and gives the holders of a text as one string. Most checks
 * compare this string with the one path that needs the text, so a second holder makes them fail.
 * Listening has to begin before the typing, and the questions come after the app has shown a
 * result.
 */
import type { Page } from "@playwright/test";
import {
  button,
  CARD,
  dialog,
  expect,
  fillCard,
  fillReference,
  introduction,
  press,
  signIn,
  signOut,
  storedTexts,
  test,
} from "./test";

test.use({ stories: ["account", "activation", "calendar", "feed", "members", "network"] });

// They fill in one form after the other.
test.slow();

const PASSWORD = "n3w-secret";
const [ROUTING, ACCOUNT] = ["110000000", "000111222333"];

/** Cards and phones are written with and without spaces. */
const plain = (text: string) => text.replaceAll(" ", "");

/** Returns a function that tells who has heard a text: each request by its path, the console, and so on. */
function listen(page: Page) {
  // Shared by the handlers and the returned function. Nothing is removed, so a text heard once
  // counts for the rest of the test.
  const heard: [by: string, text: string][] = [];
  page.on("console", (message) => heard.push(["console", message.text()]));
  // This fires for frames inside the page too, so the address of an embedded form is heard as
  // well.
  page.on("framenavigated", (frame) => heard.push(["address", frame.url()]));
  page.on("request", (request) => {
    const { protocol, pathname, search } = new URL(request.url());
    // It opens a text message to the reference, which the worker can read.
    if (protocol === "sms:") return;
    // An empty query stays empty, and a request without a body gives null, which join turns into
    // nothing. Decoding makes %20 a space again, so that the comparison can drop it.
    const texts = [search && decodeURIComponent(search), request.postData()];
    // Named without the query, so that one path with different searches counts as one holder.
    heard.push([`${request.method()} ${pathname}`, texts.join()]);
  });
  return async (text: string) => {
    // The storage is read only now, so a text counts there only if it is still kept.
    const all = [...heard, ["storage", await storedTexts(page)] as const];
    // Spaces are dropped on both sides: 415 555 0199 in a request body matches 4155550199.
    const holders = all.filter(([, held]) => plain(held).includes(plain(text)));
    // Repeats are merged, in the order of first hearing. A text found in a console line and in the
    // storage gives "console,storage", and one found nowhere gives an empty string.
    return [...new Set(holders.map(([by]) => by))].join();
  };
}

/**
 * The name becomes the start of a regular expression, since more text may follow it on the button;
 * signs such as brackets in it would act as a pattern. The message has to show up in the log
 * before BACK, so that the screen isn't left too early.
 */
async function write(page: Page, to: string, message: string) {
  await page.getByRole("tab", { name: "INBOX" }).click();
  await page.getByRole("button", { name: new RegExp(`^${to}`) }).click();
  await page.getByRole("textbox", { name: "WRITE A MESSAGE" }).fill(message);
  await press(page, "SEND");
  await expect(page.getByRole("log").last().getByText(message)).toBeVisible();
  await press(page, "BACK");
}

test("what a worker types reaches whom it is for, and nobody else", async ({ page, sandbox }) => {
  // Listening starts before the app does, so that its first requests count too.
  const whoHeard = listen(page);
  await sandbox.openAs(page, "ana@example.com");
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await press(page, "ADD References Harbor Grill");
  await press(dialog(page), "YES");
  await fillReference(page);
  await press(dialog(page), "OK");
  await press(page, "SEARCH NAME OR BUSINESS");
  await page.getByPlaceholder("FIRST & LAST NAME").fill("Nils Berg");
  await press(page, "SEARCH");
  await expect(page.getByText("1 result")).toBeVisible();
  await press(page, "BACK");

  await page.getByRole("link", { name: "More" }).click();
  await press(page, "Payment Methods");
  await press(page, "ADD");
  await press(page, "Debit Card");
  await fillCard(page);
  await press(page, "SAVE");
  await press(dialog(page), "CLOSE");
  await press(page, "ADD");
  await press(page, "Direct Deposit");
  await page.getByPlaceholder("ROUTING NUMBER").fill(ROUTING);
  await page.getByPlaceholder("ACCOUNT NUMBER").fill(ACCOUNT);
  await press(page, "SAVE");
  await press(dialog(page), "CLOSE");
  await press(page, "BACK");
  await press(page, "Change Password");
  await page.getByPlaceholder("CURRENT PASSWORD").fill("password");
  await page.getByPlaceholder("NEW PASSWORD", { exact: true }).fill(PASSWORD);
  await page.getByPlaceholder("CONFIRM NEW PASSWORD").fill(PASSWORD);
  await press(page, "SAVE");
  await press(dialog(page), "OK");
  await press(page, "BACK");

  await write(page, "Dana Reyes", "The back door sticks.");
  await page.getByRole("tab", { name: "HOME" }).click();
  await page.getByText("What do you wear").click();
  await page.getByRole("textbox", { name: "LEAVE A THOUGHT" }).fill("Two pairs of socks.");
  await press(page, "POST");
  await expect(page.getByRole("article").getByText("Two pairs of socks.")).toBeVisible();
  await press(page, "BACK");

  // The empty string for the chat message means that neither the listeners nor the storage held
  // it. The request event doesn't cover messages on a WebSocket that is already open.
  for (const [text, whom] of [
    [CARD, "POST /api/me/transfer_methods"],
    [ROUTING, "POST /api/me/transfer_methods"],
    [ACCOUNT, "POST /api/me/transfer_methods"],
    [PASSWORD, "PUT /api/me/password"],
    // It goes through the open line of the chat.
    ["The back door sticks.", ""],
    ["Two pairs of socks.", "POST /feed/api/v1.0/reaction/"],
  ] as const) {
    // A soft expectation lets the loop go on, so one run can name several texts that went astray.
    expect.soft(await whoHeard(text), text).toBe(whom);
  }

  // The phone remembers the references until the sign-out.
  await signOut(page);
  await expect(introduction(page)).toBeVisible();
  for (const [text, whom] of [
    ["Ida Strand", "POST /api/me/reference"],
    ["4155550199", "POST /api/me/reference"],
    ["Nils Berg", "GET /api/users/search"],
  ] as const) {
    expect.soft(await whoHeard(text), text).toBe(whom);
  }
});

test("a new worker's password makes an account, and goes nowhere else", async ({
  page,
  sandbox,
}) => {
  const track = { name: "CorvaneSignUp", property: "corvaneSignUpEnabled", value: true };
  await sandbox.tell("experiment", track);
  await sandbox.open(page, "worker");
  await press(page, "SIGN UP WITH EMAIL");
  const whoHeard = listen(page);
  await page.getByPlaceholder("FIRST NAME").fill("Mia");
  await page.getByPlaceholder("LAST NAME").fill("Lund");
  await page.getByPlaceholder("EMAIL").fill("mia@example.com");
  await page.getByPlaceholder("MOBILE PHONE NUMBER").fill("4155550188");
  await page.getByPlaceholder("PASSWORD").fill(PASSWORD);
  // What was typed stands in for the record.
  await sandbox.break({ method: "GET", path: "me", drop: true });
  await press(page, "CREATE ACCOUNT");
  await expect(button(page, "ADD WORK HISTORY")).toBeVisible();
  // The first name does go into the reports. Waiting for it there means that the password is
  // judged after such a report has gone out.
  await expect.poll(() => whoHeard("Mia")).toContain("POST /control/reports");
  expect(await whoHeard(PASSWORD)).toBe("POST /api/users/new");
});

test("a social security number goes into the papers, and nowhere else", async ({
  page,
  sandbox,
}) => {
  const whoHeard = listen(page);
  await sandbox.openAs(page, "gia@example.com");
  await page.getByRole("tab", { name: "GIGS" }).click();
  await press(page, "Sign Documents");
  await page.getByPlaceholder("Your SSN or TIN").fill("123456789");
  await press(page, "NEXT");
  for (const name of [/^I accept/, /^I understand/, /^I have read/]) {
    await page.getByRole("checkbox", { name }).click();
  }
  await press(page, "ACCEPT COVERAGE");
  await fillCard(page);
  await press(page, "SAVE");
  // Waiting for the papers gives the number time to be sent before the questions are asked.
  await expect(page.frameLocator("iframe").getByText("Beneficiary")).toBeVisible();
  expect.soft(await whoHeard("123456789")).toBe("POST /api/me/helloworks");
  expect.soft(await whoHeard(CARD)).toBe("POST /api/me/transfer_methods");
});

test("what a business types reaches whom it is for, and nobody else", async ({ page, sandbox }) => {
  const whoHeard = listen(page);
  const field = (name: string) => page.getByRole("textbox", { name });
  await sandbox.openAs(page, "dana@example.com");
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await page.getByRole("tab", { name: "BUSINESS" }).click();
  await press(page, "Locations");
  await page.getByRole("button", { name: /^Marisol Chelsea/ }).click();
  await field("HOW TO ENTER LOCATION").fill("The gate opens with 4711#.");
  await press(page, "SAVE CHANGES");
  await press(dialog(page), "CLOSE");
  await press(page, "BACK");

  await press(page, "Teammates");
  await press(page, "ADD NEW TEAMMATE");
  for (const [name, text] of [
    ["FIRST NAME", "Ivy"],
    ["LAST NAME", "Lambrecht"],
    ["EMAIL", "ivy@example.com"],
    ["CELL PHONE", "4155550188"],
    ["TITLE", "Host"],
  ] as const) {
    await field(name).fill(text);
  }
  await press(page, "SAVE");
  await press(dialog(page), "OK");
  await press(page, "BACK");

  await write(page, "Ana Torres", "The side door sticks.");

  await page.getByRole("tab", { name: "SHIFTS" }).click();
  await press(page, "Book a shift");
  await press(page, "CLOSE");
  await page.getByLabel(/^Shift reviews: \d/).click();
  await press(page, "COMPLETE REVIEW");
  await dialog(page).getByRole("radio", { name: "YES" }).click();
  await press(dialog(page), "NEXT");
  await press(dialog(page), "Not Really");
  await press(dialog(page), "No Thanks");
  await dialog(page).getByRole("button", { name: "Write a review" }).click();
  await field("REVIEW").fill("Calm and quick.");
  await press(page, "DONE");
  await press(dialog(page), "SUBMIT");
  await press(dialog(page), "FINISH");
  await press(page.getByRole("dialog", { name: "Shift Reviews" }), "CLOSE");

  for (const [text, whom] of [
    ["4711#", "PUT /api/locations/402/update"],
    ["Lambrecht", "POST /api/organizations/301/users/invite"],
    ["4155550188", "POST /api/organizations/301/users/invite"],
    ["The side door sticks.", ""],
    ["Calm and quick.", expect.stringMatching(/^POST [^,]*\/ratings$/)],
  ] as const) {
    // The last entry is a matcher, which toEqual applies and toBe would compare by identity. Its
    // pattern allows no comma, the separator between holders, so two different ratings paths in
    // one string wouldn't pass.
    expect.soft(await whoHeard(text), text).toEqual(whom);
  }

  // The same page goes on with another account, so the listener set up at the top still hears it.
  await sandbox.openAs(page, "nell@example.com");
  await sandbox.happen("business", "url", { url: "kelvo://payments" });
  await press(page, "ADD PAYMENT METHOD");
  await page.getByRole("radio", { name: "ACH Bank Transfer" }).click();
  await page.getByText("Use Manual Verification").click();
  await field("ROUTING NUMBER").fill(ROUTING);
  await field("ACCOUNT NUMBER").fill(ACCOUNT);
  // The star stands for whatever path is posted to, so this is set right before SAVE. It is used
  // up by then: the card below is accepted.
  await sandbox.break({ method: "POST", path: "*", status: 400, message: "Not this bank." });
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Not this bank.");
  await press(dialog(page), "CLOSE");
  await press(page, "BACK");
  await page.getByRole("radio", { name: "Card" }).click();
  await fillCard(page);
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("successfully added");
  // Requests are heard when they are sent, so the refused bank numbers count as well.
  for (const number of [ROUTING, ACCOUNT, CARD]) {
    const path = /^POST [^,]*\/charge_methods$/;
    expect.soft(await whoHeard(number), number).toMatch(path);
  }
});

test("the next person on this phone finds neither what the last one was told nor what they typed", async ({
  page,
  sandbox,
}) => {
  await sandbox.open(page, "worker");
  // The sign-in goes through the form, so there is an email and a password that could still stand
  // in the fields later.
  await signIn(page, "ana@example.com");
  await page.getByRole("tab", { name: "ME", exact: true }).click();
  await page.getByRole("link", { name: "More" }).click();
  await press(page, "Payment Methods");
  await press(page, "ADD");
  await press(page, "Debit Card");
  await fillCard(page);
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("successfully added");

  await sandbox.tell("end-session", { email: "ana@example.com" });
  // The session has ended on the server, and the return lets the app find out.
  await sandbox.leaveAndReturn("worker");
  await page.getByRole("link", { name: "Already have an account?" }).click();
  await expect(page.getByPlaceholder("Email")).toHaveValue("");
  await expect(page.getByPlaceholder("Password")).toHaveValue("");
});
