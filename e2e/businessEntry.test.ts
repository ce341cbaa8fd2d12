/*
 * Walks through the ways into the business app: sign-up, login, the first business and links that
 * open a certain page. The fill helpers leave NEXT to the tests, which can thus place a fault
 * between filling and sending. openSignUp has to run before fillAccount, because the latter types
 * into whatever has the focus. What the page shows is checked along with what the sandbox
 * received, above all where an answer was lost and a step is repeated.
 */
import type { Page } from "@playwright/test";
import { pick, pickDay, pickTime } from "./orderForm";
import { dialog, expect, fillCard, holdBack, home, press, signIn, test } from "./test";

test.use({ stories: ["onboarding"] });

const next = (page: Page) => page.getByRole("button", { name: "NEXT" });
/** Only the screen on top counts. */
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
/**
 * Looks inside the dialog, so a button of the same name on the page isn't met. A pattern serves
 * where the label differs from case to case.
 */
const answer = (page: Page, button: string | RegExp) =>
  dialog(page).getByRole("button", { name: button }).click();

/**
 * No field is looked up: the email field must have the focus, and each Enter must move on to the
 * next field, in the order email, password, first name, last name, phone.
 */
async function fillAccount(page: Page, email: string) {
  for (const text of [email, "secret", "Nora", "Quist", "4155550177"]) {
    await page.keyboard.type(text);
    await page.keyboard.press("Enter");
  }
}

async function fillBusiness(page: Page) {
  await field(page, "BUSINESS NAME").fill("Harbor");
  await page.getByRole("button", { name: "Harbor Grill" }).click();
  // Choosing the suggestion fills in the phone number too. Waiting for it makes sure that the
  // details have arrived before the form is used further.
  await expect(field(page, "BUSINESS PHONE")).toHaveValue("(510) 555-0702");
  await page.getByRole("combobox", { name: "CATEGORY" }).click();
  await page.getByRole("menuitem", { name: "Catering" }).click();
  await expect(next(page)).toBeVisible();
  await page.getByRole("combobox", { name: "YOUR TITLE" }).click();
  // While the menu is open, the page beneath must be out of reach for assistive technology, and a
  // search by role then finds no NEXT.
  await expect(next(page)).toBeHidden();
  await page.getByRole("menuitem", { name: "Owner" }).click();
}

async function openSignUp(page: Page) {
  await page.getByRole("button", { name: "GET STARTED" }).click();
  // fillAccount types without a target, so its first letters would get lost if the focus came
  // later.
  await expect(field(page, "EMAIL")).toBeFocused();
}

test("a new business goes from sign-up to its first order", async ({ page, sandbox }) => {
  // It goes all the way.
  test.slow();
  await sandbox.open(page, "business");
  await openSignUp(page);
  await fillAccount(page, "Nora@Example.com");
  await next(page).click();
  await fillBusiness(page);
  await next(page).click();
  await expect(page.getByRole("tab", { name: "SHIFTS", selected: true })).toBeVisible();

  // On a slow line the list opens before anybody knows that it is empty.
  const release = await holdBack(page, /\/locations(\?|$)/);
  await page.getByRole("button", { name: "Book a shift" }).last().click();
  await page.getByRole("button", { name: /^LOCATION/ }).click();
  await expect(page.getByText("SELECT A LOCATION")).toBeVisible();
  // Until now the answer was held back and the list stood open without content. Now the app learns
  // that there is no location, and has to close the list by itself.
  release();
  await expect(page.getByText("SELECT A LOCATION")).toBeHidden();
  await press(page, "Add a location");
  // Listening starts before the press that opens the chooser. Awaiting it here would block that
  // very press.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "LOGO");
  await press(dialog(page), "Choose from library");
  await (await chooser).setFiles("assets/icons/business.png");
  await field(page, "BUSINESS NAME").fill("Harbor");
  await page.getByRole("button", { name: "Harbor Grill" }).click();
  // The suggestion's address must have arrived first, or it could overwrite the street typed next.
  await expect(field(page, "CITY")).toHaveValue("Oakland");
  // That is another place.
  await field(page, "STREET ADDRESS").fill("9 Pier Rd");
  await field(page, "HOW TO ENTER LOCATION").fill("Ring at the green door");
  await page.getByRole("button", { name: /^BILLING ACCOUNT/ }).click();
  // A click demands a single match, so this also holds the list to one billing account.
  await page.getByRole("radio").click();
  const created = page.waitForRequest(/organizations\/\d+\/locations$/);
  await press(page, "SAVE CHANGES");
  // The street was changed by hand after the suggestion was chosen, so the location must not be
  // tied to the suggested place any more.
  expect((await created).postData()).not.toContain("placeId");
  await expect(dialog(page)).toContainText("You have successfully created this location!");
  await press(dialog(page), "CLOSE");

  // She looks after it herself.
  await expect(page.getByRole("button", { name: /^ON-SITE CONTACT Nora/ })).toBeVisible();
  await page.getByText("+ NEW CONTACT").click();
  await field(page, "FIRST NAME").fill("Omar");
  await field(page, "LAST NAME").fill("Quist");
  await field(page, "PHONE NUMBER").fill("4155550178");
  await field(page, "EMAIL").fill("omar@example.com");
  await field(page, "TITLE").fill("Chef");
  await press(page, "SAVE");
  await expect(dialog(page)).toContainText("Created on-site contact!");
  await press(dialog(page), "CLOSE");
  // The new contact takes her place in the order without being picked from the list.
  await expect(page.getByRole("button", { name: /^ON-SITE CONTACT Omar/ })).toBeVisible();

  await pick(page, "ROLE", "Bartender");
  await pickDay(page);
  await pickTime(page, "START TIME", "06", "PM");
  await pickTime(page, "END TIME", "10", "PM");
  await press(page, "REVIEW ORDER");
  await press(page, "CONFIRM");
  await fillCard(page);
  await press(page, "SAVE");
  await press(dialog(page), "CLOSE");
  await expect(dialog(page)).toContainText("Order In!");

  // Turning the reports into one string searches them at every depth for the entry instructions
  // typed above.
  expect(JSON.stringify(await sandbox.ask("/reports"))).not.toContain("green door");
});

test("a sign-up whose answers get lost can be gone on with, and creates one business", async ({
  page,
  sandbox,
}) => {
  // The request takes effect in the sandbox but its answer is dropped, so the server is one step
  // ahead of the app afterwards. The dialog's button is named differently from case to case.
  async function loseAnswer(path: string) {
    await sandbox.break({ method: "POST", path, drop: true });
    await next(page).click();
    await answer(page, /CLOSE|OK/);
  }
  await sandbox.open(page, "business");
  await openSignUp(page);
  await fillAccount(page, "nora@example.com");
  await loseAnswer("users/new");
  // The account exists by now, and sending the same answers again must lead on instead of
  // reporting a taken email.
  await next(page).click();
  await fillBusiness(page);
  await loseAnswer("me/organizations");
  await page.getByRole("button", { name: "BACK" }).click();
  await next(page).click();
  await expect(field(page, "BUSINESS NAME")).toHaveValue("Harbor Grill");
  // The business exists already, so this press must go straight on to the login, whose answer is
  // the one lost here.
  await loseAnswer("login");
  // What is corrected now comes too late.
  await field(page, "BUSINESS PHONE").fill("5105550799");
  await next(page).click();
  await expect(dialog(page)).toContainText("Your last try went through after all.");
  await answer(page, "OK");
  await expect(home(page)).toBeVisible();

  // NEXT was pressed three times on the business page, but the business may be asked for just
  // once.
  expect(await sandbox.requestsTo("me/organizations")).toHaveLength(1);
});

test("a taken email leads to the login, and each wrong password is told", async ({
  page,
  sandbox,
}) => {
  await sandbox.open(page, "business");
  await openSignUp(page);
  await fillAccount(page, "dana@example.com");
  await next(page).click();
  await expect(dialog(page)).toContainText("You may already have an account");
  await answer(page, "CLOSE");
  await page.getByRole("link", { name: "Login to your account" }).click();

  const password = field(page, "PASSWORD");
  await expect(field(page, "EMAIL")).toHaveValue("dana@example.com");
  // The second round enters the same wrong password, so a message shown only when its text changes
  // would fail here.
  for (const _time of [1, 2]) {
    await password.fill("wrong");
    await password.press("Enter");
    await expect(dialog(page)).toContainText("Wrong email or password.");
    await answer(page, "OK");
  }
  await password.fill("password");
  await page.getByRole("button", { name: "SIGN IN" }).click();
  await expect(home(page)).toBeVisible();
});

test("who has no business yet signs in, and is asked about it right away", async ({
  page,
  sandbox,
}) => {
  await sandbox.open(page, "business");
  await signIn(page, "eli@example.com");
  await expect(dialog(page)).toContainText("No business associated with this account");
  await answer(page, "OK");
  await fillBusiness(page);

  // The login beneath keeps silent.
  await sandbox.break({ method: "POST", path: "login", status: 503, message: "Closed" });
  await next(page).click();
  await expect(dialog(page)).toHaveText(/Closed/);
  await answer(page, "OK");
  // One failure, one dialog: if the login page beneath reported it too, a second one would now
  // stand here.
  await expect(dialog(page)).toBeHidden();
  await next(page).click();
  await expect(home(page)).toBeVisible();
});

test("the next person on this phone doesn't find the last one's business in the sign-up", async ({
  page,
  sandbox,
}) => {
  await sandbox.open(page, "business");
  await signIn(page, "eli@example.com");
  await answer(page, "OK");
  await field(page, "BUSINESS NAME").fill("Eli's Diner");
  await page.getByRole("button", { name: "BACK" }).click();
  await page.getByRole("button", { name: "SIGN IN" }).click();
  await answer(page, "OK");
  // The same person finds the draft again. The empty field at the end is therefore due to the
  // change of account and not to leaving the page.
  await expect(field(page, "BUSINESS NAME")).toHaveValue("Eli's Diner");
  // Two screens have to be closed, the business page and the login, to get back to GET STARTED.
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");

  await openSignUp(page);
  await fillAccount(page, "nora@example.com");
  await next(page).click();
  await expect(field(page, "BUSINESS NAME")).toHaveValue("");
});

test("links bring an invited person, a referral and a new password to the right page", async ({
  page,
  sandbox,
}) => {
  // URLSearchParams encodes the inner link, whose "?c=abc" becomes "%3Fc%3Dabc" and so stays part
  // of the one parameter.
  const open = (query: Record<string, string>) =>
    page.goto(`${sandbox.origin}/business/?${new URLSearchParams(query)}`);
  await open({ link: "kelvo://reset?c=abc" });
  // NEW PASSWORD is also part of the name CONFIRM NEW PASSWORD, hence the first of the two
  // matches.
  await expect(field(page, "NEW PASSWORD").first()).toBeVisible();
  await open({ ref: "DANA20" });
  await expect(field(page, "REFERRAL CODE")).toHaveValue("DANA20");
  // The first time the link service may find it only while the app runs.
  await page.evaluate(() => localStorage.clear());
  // With the storage emptied, the code can come only from the event sent below.
  await sandbox.open(page, "business");
  const params = { "+is_first_session": true, ref: "DANA20" };
  await sandbox.happen("business", "branch", { params });
  await expect(field(page, "REFERRAL CODE")).toHaveValue("DANA20");
  // Or never.
  await open({ link: "https://link.example.com/aB3dE?ref=ANA101" });
  // The code is read from the query of the inner link, and replaces the one known before.
  await expect(field(page, "REFERRAL CODE")).toHaveValue("ANA101");
  await open({ ref: "DANA20" });
  await openSignUp(page);
  await expect(field(page, "REFERRAL CODE")).toHaveValue("DANA20");

  // Whoever is invited hears why nothing opens.
  await sandbox.break({ method: "GET", path: "me", drop: true });
  await open({ link: "kelvo://join?c=abc" });
  await expect(dialog(page)).toContainText("We can't reach Kelvo");
  // The fault is used up, so the same link now opens the invitation and brings its email along.
  await open({ link: "kelvo://join?c=abc" });
  await expect(field(page, "EMAIL")).toHaveValue("gil@example.com");
  await field(page, "PASSWORD").fill("secret");
  await next(page).click();
  await press(dialog(page), "CLOSE");
  await page.getByRole("link", { name: "set your password" }).click();
  await press(page, "RESET MY PASSWORD");
  await expect(page.getByText("0204")).toBeVisible();
  // Takes the first message of the list, whose text has to begin with the six characters of the
  // code.
  const [sent] = await sandbox.ask("/messages");
  await field(page, "YOUR CODE").fill(sent.text.slice(0, 6));
  await next(page).click();
  await field(page, "NEW PASSWORD").first().fill("n3w-secret");
  await field(page, "CONFIRM NEW PASSWORD").fill("n3w-secret");
  await press(page, "CHANGE PASSWORD");
  await press(dialog(page), "OK");
  await expect(home(page)).toBeVisible();
});
