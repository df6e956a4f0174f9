import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { getButtonsByText, interceptRequests, openAppAs, publishCheckin, test } from "./support.ts";

test("the open feed shows new entries, and stays visible when a refetch fails", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const pressButton = (name: string) => getButtonsByText(page, name).first().click();
  const blockFeed = () => interceptRequests(page, "query feedFeed", (route) => route.abort());
  await openAppAs(page, backend, "member");
  await blockFeed();
  await page.getByRole("tab", { name: "Feed" }).click();
  await page.getByRole("tab", { name: "Public" }).click();
  await expect(page.getByRole("button", { name: "Try Again" })).toBeVisible();
  await expect(page.getByText("It's lonely in here...")).toBeHidden();
  await page.unrouteAll();
  await pressButton("Try Again");
  await expect(page.getByRole("button", { name: "Options" }).first()).toBeVisible();

  await publishCheckin(backend, "manager", "Up before the sun");
  const entry = page.getByText("Up before the sun");
  await expect(entry).toBeVisible();
  await pressButton("High Five");
  await expect(getButtonsByText(page, "High Five 1").first()).toHaveAttribute("aria-pressed", "true");

  await blockFeed();
  const failedRefetch = page.waitForEvent("requestfailed");
  await publishCheckin(backend, "manager", "Twice in a day");
  await failedRefetch;
  await expect(entry).toBeVisible();

  await pressButton("Options");
  await page.getByRole("dialog").getByRole("button", { name: "Report this Post" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Yes" }).click();
  await expect(entry).toBeHidden();
});
