import { expect, test } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { openSignedIn } from "./support.ts";

test("a press on a notification leads to what it tells of, and one on a name to the person", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await openSignedIn(page, world, "member", "/notifications");
  const row = page.getByText("Ines Calder sent you a message");
  for (const [target, path] of [
    [page.getByRole("link", { name: "sent you a message" }).first(), /\/users\/\d+\/dm$/],
    [row.getByRole("link", { name: "Ines Calder" }), /\/users\/\d+$/],
    [page.getByRole("button", { exact: true, name: "Ines Calder" }).first(), /\/users\/\d+$/],
  ] as const) {
    await target.click();
    await expect(page).toHaveURL(path);
    await page.goBack();
    await expect(page).toHaveURL(/\/notifications/);
    await expect(row).toBeVisible();
  }
});
