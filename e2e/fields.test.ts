/*
 * Tries the gallery's fields, lists and dialogs in a browser, where focus, key presses and real
 * sizes matter. Each test opens a gallery page by its address, without signing anyone in, and
 * reads the outcome from the text that page prints. The last test goes through all the gallery's
 * pages and measures what doesn't fit.
 */
import { pages } from "../src/apps/gallery/pages";
import { expect, test } from "./test";

/** The unit tests run the phones' text field; this is the browser's. */

test("a field keeps the focus while it fills, grows, says when it is left and leads to the next", async ({
  page,
  sandbox: { origin },
}) => {
  await page.goto(`${origin}/worker/gallery?page=Inputs`);
  const field = page.getByPlaceholder("EMAIL", { exact: true });
  await field.click();
  // Typed key by key into whatever has the focus. A field that lost it halfway would miss letters,
  // which `fill` would hide.
  await page.keyboard.type("ana@example.com");
  await expect(field).toHaveValue("ana@example.com");
  // Enter leads from this field to the next. In the last field, below, it only gives up the focus.
  await page.keyboard.press("Enter");
  const last = page.getByPlaceholder("PASSWORD");
  await expect(last).toBeFocused();
  await expect(page.getByText("end of editing, blur")).toBeVisible();
  await page.keyboard.press("Enter");
  await expect(last).not.toBeFocused();

  const longer = page.getByPlaceholder("ABOUT YOU");
  // Undefined when the field isn't visible, hence the fallback to 0 in the first comparison.
  const height = async () => (await longer.boundingBox())?.height;
  await longer.fill("Cook");
  const oneLine = await height();
  await longer.fill("I have cooked in three kitchens for more than ten years");
  expect(await height()).toBeGreaterThan(oneLine ?? 0);
  await longer.fill("Cook");
  // The field has to shrink again to exactly its first height, not only grow.
  expect(await height()).toBe(oneLine);
});

test("a row under the search takes the first press, and back closes the list while one types", async ({
  page,
  sandbox: { origin },
}) => {
  await page.goto(`${origin}/worker/gallery?page=Choosers`);
  const search = async (text: string) => {
    await page.getByRole("button", { name: "Locations" }).click();
    await page.getByPlaceholder("Type name").click();
    await page.keyboard.type(text);
  };
  await search("zest");
  // The click needs exactly one radio button, so the typed text must have narrowed the list to it.
  // One press has to choose although the search field still has the focus.
  await page.getByRole("radio").click();
  await expect(page.getByText("Zest (5), reported 1 times")).toBeVisible();
  await search("blue");
  await page.keyboard.press("Escape");
  // Closing with "blue" typed reports the old choice once more: the count goes from 1 to 2 while
  // the value stays Zest.
  await expect(page.getByText("Zest (5), reported 2 times")).toBeVisible();
});

test("a drop-down list takes a choice, and keeps it when it is closed without another", async ({
  page,
  sandbox: { origin },
}) => {
  await page.goto(`${origin}/worker/gallery?page=Inputs`);
  const category = page.getByRole("combobox", { name: "CATEGORY" }).first();
  await category.click();
  await page.getByRole("menuitem", { name: "Catering" }).click();
  await expect(category).toHaveText("Catering");

  await category.click();
  // While the list is open the box shows its label instead of the choice, so this tells that it
  // did open.
  await expect(category).toHaveText("CATEGORY");
  // Beside the list, where another field is.
  await page.getByText("In place of a warning").click({ force: true });
  await expect(category).toHaveText("Catering");

  await category.click();
  // Moves the focus without any press, as going on by keyboard would. This too has to close the
  // list and keep the choice.
  await page.getByPlaceholder("NO HEADER").focus();
  await expect(category).toHaveText("Catering");
  await expect(page.getByRole("menuitem")).toHaveCount(0);
});

test("the reason that is typed stays in sight above the keyboard of a small phone", async ({
  page,
  sandbox: { origin },
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto(`${origin}/worker/gallery?page=Dialogs&device=iphone8&size=320x568`);
  await page.getByRole("button", { name: "Reasons" }).click();
  await page.getByRole("radio", { name: "Other", exact: true }).click();
  const reason = page.getByPlaceholder("PLEASE SPECIFY");
  await reason.fill("My car broke down");
  // The whole field must be in view. Without the ratio, a visible edge would be enough.
  await expect(reason).toBeInViewport({ ratio: 1 });
  await page.getByRole("button", { name: "CANCEL GIG" }).click();
  await expect(page.getByText("Positive 40 My car broke down")).toBeVisible();
});

test("the second tap of a double tap doesn't answer the next question", async ({
  page,
  sandbox: { origin },
}) => {
  await page.goto(`${origin}/worker/gallery?page=Dialogs`);
  await page.getByRole("button", { name: "One after another" }).click();
  // The second tap may land where the next question has already appeared. That question must still
  // be open afterwards.
  await page.getByRole("button", { name: "YES" }).dblclick();
  await expect(page.getByRole("dialog", { name: "Sign out?" })).toBeVisible();
  await page.getByRole("button", { name: "STAY" }).click();
  await expect(page.getByText("Negative")).toBeVisible();
});

test("texts twice as large stay within their buttons and fields on a small phone", async ({
  page,
  sandbox: { origin },
}) => {
  // Triples the time allowed, as every page of the gallery is loaded in turn.
  test.slow();
  await page.setViewportSize({ width: 320, height: 568 });
  const cut: Record<string, (string | null)[]> = {};
  for (const name of Object.keys(pages)) {
    await page.goto(`${origin}/worker/gallery?page=${name}&device=iphone8&size=320x568&text=2`);
    // Measuring starts only when the page's own title is there, or it could look at a page not yet
    // drawn.
    await expect(page.getByRole("button", { name: `‹ ${name}` })).toBeVisible();
    cut[name] = await page.evaluate(() => {
      // Defined in here because this function runs in the browser and can't reach the test's own.
      // Top and bottom may be off by one pixel, the right edge by none: with an outer bottom at
      // 40, an inner one at 41 fits and at 41.5 is cut.
      const isCut = (inner: DOMRect, outer: DOMRect) =>
        inner.top < outer.top - 1 || inner.bottom > outer.bottom + 1 || inner.right > outer.right;
      const labels = [...document.querySelectorAll("[role=button], [role=combobox]")].filter(
        (box) => {
          // A range measures the contents themselves, which can be larger than the box around
          // them.
          const range = document.createRange();
          range.selectNodeContents(box);
          return (
            box.textContent && isCut(range.getBoundingClientRect(), box.getBoundingClientRect())
          );
        },
      );
      // A field is cut when its text is taller than the field, or when the field sticks out of the
      // element two levels up.
      const texts = [...document.querySelectorAll("input, textarea")].filter((field) => {
        const underlined = field.parentElement?.parentElement ?? field;
        return (
          field.scrollHeight > field.clientHeight + 1 ||
          isCut(field.getBoundingClientRect(), underlined.getBoundingClientRect())
        );
      });
      // A text input has no text content, so its label names it in the result.
      return [...labels, ...texts].map((one) => one.textContent || one.ariaLabel);
    });
  }
  // Compared in one go after the loop, so a failure lists each page with the texts that are cut
  // there.
  expect(cut).toEqual(Object.fromEntries(Object.keys(pages).map((name) => [name, []])));
});
