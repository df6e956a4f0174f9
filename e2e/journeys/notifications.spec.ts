import { expect } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { executeAs, openAppAs, test } from "./support.ts";

test("pressing a notification opens what it is about, and pressing a name opens that member's profile", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await executeAs(
    backend,
    "manager",
    "mutation ($input: SendDirectMessageInput!) { sendDirectMessage(input: $input) { id } }",
    { input: { message: "Race you there", userId: getDemoUserId("member") } },
  );
  await openAppAs(page, backend, "member", "/notifications");
  const row = page.getByText("Gavin Marsh sent you a message");
  for (const [target, path] of [
    [page.getByRole("link", { name: "sent you a message" }).first(), /\/users\/\d+\/dm$/],
    [row.getByRole("link", { name: "Gavin Marsh" }), /\/users\/\d+$/],
    [page.getByRole("button", { exact: true, name: "Gavin Marsh" }).first(), /\/users\/\d+$/],
  ] as const) {
    await target.click();
    await expect(page).toHaveURL(path);
    await page.goBack();
    await expect(page).toHaveURL(/\/notifications/);
    await expect(row).toBeVisible();
  }
  // The links also work with the keyboard.
  await row.getByRole("link", { name: "Gavin Marsh" }).press("Enter");
  await page.getByRole("link", { name: /Friends$/ }).press("Enter");
  await expect(page.getByRole("heading", { name: /Friends/ })).toBeVisible();
});
