import { expect } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { openSignedIn, test } from "./support.ts";

test("the first screen asks an instructor for the mode once, and offers an update once in each run", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await page.addInitScript(() => {
    globalThis.phoneAnswers = { isNewerVersionInStore: true };
  });
  const modeQuestion = page.getByRole("dialog", { name: "Go to Instructor Mode?" });
  const updateOffer = page.getByRole("dialog", { name: "A new app update is available!" });
  await openSignedIn(page, world, "instructor");
  await expect(modeQuestion).toBeVisible();
  await expect(updateOffer).toBeVisible();
  // The later one lies above, and either may be the later one.
  const dialogs = page.getByRole("dialog");
  for (const left of [1, 0]) {
    await page
      .getByRole("button", { name: /^(No Thanks|Not now)$/ })
      .last()
      .click();
    await expect(dialogs).toHaveCount(left);
  }

  await page.getByRole("tab", { name: "Saved" }).click();
  await page.getByRole("tab", { name: "Explore" }).click();
  await page.reload();
  await expect(updateOffer).toBeVisible();
  await expect(dialogs).toHaveCount(1);
});
