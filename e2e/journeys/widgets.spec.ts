import { expect, type Page } from "@playwright/test";
import { test } from "./support.ts";

/**
 * Returns the pairs of controls that overlap. A control may lie completely inside another one, like the heart
 * on a card.
 */
const findOverlaps = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const isWithin = (inner: DOMRect, outer: DOMRect) =>
      inner.width * inner.height < outer.width * outer.height &&
      inner.left >= outer.left &&
      inner.right <= outer.right &&
      inner.top >= outer.top &&
      inner.bottom <= outer.bottom;
    const isOver = (first: DOMRect, second: DOMRect) =>
      first.left < second.right &&
      first.right > second.left &&
      first.top < second.bottom &&
      first.bottom > second.top;

    const roles = ["button", "checkbox", "link", "radio", "slider", "switch", "tab"];
    const selector = ["a", "button", "input", "textarea", ...roles.map((role) => `[role=${role}]`)].join();
    const controls = [...document.querySelectorAll(selector)].map((element) => ({
      box: element.getBoundingClientRect(),
      name: element.ariaLabel ?? element.textContent,
    }));
    return controls.flatMap(({ box, name }, position) =>
      controls
        .slice(position + 1)
        .filter((other) => isOver(box, other.box) && !isWithin(box, other.box) && !isWithin(other.box, box))
        .map((other) => `"${name}" and "${other.name}"`),
    );
  });

test("all widgets render in both themes without errors or overlapping controls", async ({ page }) => {
  const errors: string[] = [];
  page.on("pageerror", ({ message }) => errors.push(message));
  page.on("console", (message) => {
    if (message.type() === "error") errors.push(message.text());
  });
  await page.goto("/widgets");
  for (const theme of ["Light", "Dark"]) {
    await page.getByRole("tab", { name: theme, exact: true }).click();
    await page.evaluate(() => document.fonts.ready);
    expect(await findOverlaps(page)).toEqual([]);
  }
  expect(errors).toEqual([]);
});

test("a multiline field shows all its lines in full, up to its maximum height", async ({ page }) => {
  await page.goto("/widgets");
  await page.evaluate(() => document.fonts.ready);
  const getHeights = (name: string) =>
    page
      .getByRole("textbox", { exact: true, name })
      .evaluate(({ clientHeight, scrollHeight }) => ({ clientHeight, scrollHeight }));
  const review = await getHeights("Review");
  expect(review.clientHeight).toBe(review.scrollHeight);
  // The field shows four of its seven lines. A line is 19 points high, and the field has a padding of 12
  // points above and below.
  expect(await getHeights("Equipment")).toEqual({ clientHeight: 100, scrollHeight: 157 });
  expect((await getHeights("Notes")).clientHeight).toBe(96);
});

test("a screen reader can tell which option is selected", async ({ page }) => {
  await page.goto("/widgets");
  await page.getByRole("button", { name: "Tips only" }).click();
  await expect(page.getByRole("button", { name: "Tips only", pressed: true })).toBeVisible();
  await expect(page.getByRole("button", { name: "All attendees", pressed: false })).toBeVisible();
  // Screen readers may ignore this attribute on a button.
  await expect(page.locator("[role=button][aria-selected]")).toHaveCount(0);
});
