import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { openApp, openAppAs, test } from "./support.ts";

test("the map on an iPhone can be filtered by activity, and opens the page of a venue", async ({
  baseURL,
  page,
}) => {
  await page.addInitScript(() => {
    globalThis.phoneState = { permissions: { location: "granted" } };
  });
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", "/?platform=ios");
  await page.getByRole("button", { exact: true, name: "Map" }).click();
  const map = page.getByRole("dialog");
  const getButton = (name: string | RegExp) => map.getByRole("button", { exact: true, name });
  await expect(getButton("Dupont Circle Yoga House")).toBeVisible();

  await getButton("FILTERS").click();
  await getButton("Weights").click();
  await expect(getButton("Dupont Circle Yoga House")).toBeHidden();
  await getButton("Close").last().click();
  await expect(getButton("FILTERS 1")).toBeVisible();
  await getButton("Foggy Bottom Climbing Hall").click();

  await page.evaluate(() =>
    globalThis.phone?.change({
      openedNotification: { data: { senderId: "7", type: "friend_request_sent" } },
    }),
  );
  await expect(page).toHaveURL(/\/users\/7/);
  await expect(map).toBeHidden();
  await page.goBack();
  await getButton(/Foggy Bottom Climbing Hall.*Washington, DC/).click();
  await expect(page.getByRole("heading", { name: "Foggy Bottom Climbing Hall" })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("heading", { name: "Popular Venues Nearby" })).toBeVisible();
  await expect(map).toBeHidden();
});

test("the map and the distance filter tell users when their position is unknown", async ({
  baseURL,
  page,
}) => {
  await page.addInitScript(() => {
    globalThis.phoneState = { permissions: { location: "blocked" } };
  });
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", "/?platform=ios");
  const locationPrompt = page.getByRole("dialog", { name: "We can’t find your location" });
  const declinePrompt = () => locationPrompt.getByRole("button", { name: "Not Now" }).click();
  await page.getByRole("button", { exact: true, name: "Map" }).click();
  await declinePrompt();

  await page.getByRole("button", { name: "View More: Popular Venues Nearby" }).click();
  const getChip = (name: string) => page.getByRole("button", { exact: true, name });
  await getChip("Any Distance").click();
  await declinePrompt();
  await getChip("Any Distance: options").click();
  await page.getByRole("button", { exact: true, name: "3 Miles" }).click();
  await getChip("Apply").click();
  await declinePrompt();
  // Wait until the sheet has closed, because it also has a "3 Miles" button.
  await expect(getChip("Apply")).toBeHidden();
  await expect(getChip("3 Miles")).toHaveAttribute("aria-pressed", "false");
});

test("the distance in a link filters the venues once it is switched on, until the filters are cleared", async ({
  baseURL,
  page,
}) => {
  // The phone is far out at sea, with no venues nearby.
  await page.addInitScript(() => {
    globalThis.phoneState = {
      permissions: { location: "granted" },
      position: { latitude: 30, longitude: -40 },
    };
  });
  await openApp(page, await createBackend(baseURL ?? ""), "/venues?distance=1");
  const venues = page.getByRole("button", { name: /^Favorite / });
  await expect(venues.first()).toBeVisible();
  await page.getByRole("button", { exact: true, name: "1 Mile" }).click();
  await expect(page.getByRole("heading", { name: "No results" })).toBeVisible();
  await page.getByRole("button", { name: "Clear Filters" }).click();
  await expect(venues.first()).toBeVisible();
  await expect(page.getByRole("button", { exact: true, name: "Any Distance" })).toBeVisible();
});
