import { expect, test } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { openSignedIn } from "./support.ts";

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
  await modeQuestion.getByRole("button", { name: "No Thanks" }).click();
  await updateOffer.getByRole("button", { name: "Not now" }).click();

  await page.getByRole("tab", { name: "Saved" }).click();
  await page.getByRole("tab", { name: "Explore" }).click();
  await page.reload();
  await expect(updateOffer).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(1);
});
