import { expect, test } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { openApp, openSignedIn, wheelTo } from "./support.ts";

test("a guest looks around, opens a class and comes back to the same place", async ({ baseURL, page }) => {
  await openApp(page, await createWorld(baseURL ?? ""));
  await expect(page.getByRole("heading", { name: "Popular Venues Nearby" })).toBeVisible();

  const videos = page.getByRole("heading", { name: "Recent Livestreams" });
  await page.mouse.move(200, 500);
  await wheelTo(page, videos, { y: 400 });
  const card = page.getByRole("button", { name: /\d views/ }).first();
  await card.scrollIntoViewIfNeeded();
  const place = await card.boundingBox();
  await card.click();
  await expect(page).toHaveURL(/\/events\/\d+/);
  await page.goBack();
  await expect(card).toBeInViewport();
  expect(await card.boundingBox()).toEqual(place);
});

test("nothing moves while the first screen loads", async ({ baseURL, page }) => {
  await page.addInitScript(() => {
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) performance.mark("move", { detail: entry.toJSON().value });
    }).observe({ type: "layout-shift" });
  });
  await page.route("**/graphql", async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await openSignedIn(page, await createWorld(baseURL ?? ""), "newcomer");
  await expect(page.getByRole("heading", { name: "Upcoming Livestreams" })).toBeAttached();
  const moves = await page.evaluate(() =>
    performance.getEntriesByName("move").map((entry) => Number((entry as PerformanceMark).detail)),
  );
  // In shares of the screen. A few texts give way to others beside them.
  expect(moves.reduce((sum, move) => sum + move, 0)).toBeLessThan(0.03);
});

test("a search finds instructors, and says when there are none or it failed", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await openApp(page, world);
  // The rails ask for instructors too: the refusal below isn't meant for them.
  await expect(page.getByRole("heading", { name: "New Instructors" })).toBeVisible();
  const search = page.getByRole("searchbox");
  await search.fill("ines c");
  await page.getByRole("button", { name: /Ines Calder/ }).click();
  await expect(page).toHaveURL(/\/i\//);
  await page.goBack();
  await search.fill("nobody is called this");
  await expect(page.getByText("No Results")).toBeVisible();
  await world.refuseNext("instructorsFeed", "Not now");
  await search.fill("ines cal");
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByRole("button", { name: /Ines Calder/ })).toBeVisible();
  await page.getByRole("button", { name: "Clear" }).click();
  await expect(page.getByRole("heading", { name: "My Instructors" })).toBeVisible();
});

test("a favorite venue joins the member's own, and one that is refused doesn't", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await openSignedIn(page, world, "member");
  const heart = page.getByRole("button", { name: /^Favorite / }).first();
  await expect(heart).toHaveAttribute("aria-selected", "false");
  const name = (await heart.getAttribute("aria-label"))?.replace("Favorite ", "") ?? "";
  const cards = page.getByText(name, { exact: true });
  await expect(cards).toHaveCount(1);

  await world.refuseNext("addGymToFavorites", "Not now");
  await heart.click();
  await expect(heart).toHaveAttribute("aria-selected", "false");
  await expect(cards).toHaveCount(1);
  await heart.click();
  await expect(heart).toHaveAttribute("aria-selected", "true");
  await expect(cards).toHaveCount(2);
});
