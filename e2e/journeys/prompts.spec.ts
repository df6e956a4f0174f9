import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { holdResponse, interceptRequests, openAppAs, pressButton, test } from "./support.ts";

const USER_QUERY = "UserStore_loadUser_userQuery";

test("the first screen asks an instructor for the mode only once, and offers an update once per start", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await page.addInitScript(() => {
    globalThis.phoneState = { isNewerVersionInStore: true };
  });
  const modePrompt = page.getByRole("dialog", { name: "Go to Instructor Mode?" });
  const updatePrompt = page.getByRole("dialog", { name: "A new app update is available!" });
  const heldResponse = holdResponse(page, USER_QUERY);
  await openAppAs(page, backend, "instructor");
  const releaseResponse = await heldResponse;
  // Let the app store respond before the user's data has loaded. The prompts still appear one at a time,
  // because on Android a second one would close the first.
  await page.waitForFunction(() => phone?.calls.some(({ service }) => service === "storeVersion"));
  await releaseResponse();
  await expect(modePrompt).toBeVisible();
  await expect(updatePrompt).toBeHidden();
  await page.getByRole("button", { name: "No Thanks" }).click();
  await page.getByRole("button", { name: "Not now" }).click();
  const dialogs = page.getByRole("dialog");
  await expect(dialogs).toHaveCount(0);

  await page.getByRole("tab", { name: "Saved" }).click();
  await page.getByRole("tab", { name: "Explore" }).click();
  await page.reload();
  await expect(updatePrompt).toBeVisible();
  await expect(dialogs).toHaveCount(1);
  await pressButton(page, "Update");
  await page.waitForFunction(() =>
    phone?.calls.some(({ input }) => String(input).startsWith("https://play.google.com/")),
  );
});

test("an update is offered even if the user can't be loaded", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await page.addInitScript(() => {
    globalThis.phoneState = { isNewerVersionInStore: true };
  });
  await interceptRequests(page, USER_QUERY, (route) =>
    route.fulfill({ json: { errors: [{ message: "Not now" }] } }),
  );
  await openAppAs(page, backend, "member");
  await expect(page.getByRole("dialog", { name: "A new app update is available!" })).toBeVisible();
});
