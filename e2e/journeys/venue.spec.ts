import { expect, type Page } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import { interceptRequests, openApp, openAppAs, pressButton, test } from "./support.ts";

/** Returns a record that counts how often the page sends each GraphQL operation. */
const countOperations = (page: Page) => {
  const counts: Record<string, number> = {};
  page.on("request", (request) => {
    const name = /(?:query|mutation) (\w+)/.exec(request.postData() ?? "")?.[1];
    if (name) counts[name] = (counts[name] ?? 0) + 1;
  });
  return counts;
};

test("a member adds a venue to the favorites and finds a class in its schedule", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const tomorrowAtNoon = new Date().setHours(36, 0, 0, 0) / 1000;
  await backend.changeRecord("classes", 1, {
    endTime: tomorrowAtNoon + 3600,
    gymId: 1,
    isActive: true,
    isCancelled: false,
    name: "First Light Flow",
    startTime: tomorrowAtNoon,
  });
  const counts = countOperations(page);
  await openAppAs(page, backend, "member", "/venues/1");
  await expect(page.getByRole("heading", { name: "Dupont Circle Yoga House" })).toBeVisible();
  await expect(page.getByText(/^(Always Open|Open until|Closed until)/)).toBeVisible();
  await expect(page.getByText(/^(Unlimited|\d+ monthly visits remaining here)$/)).toBeVisible();
  const favoriteButton = page.getByRole("button", { exact: true, name: "Favorite" });
  await favoriteButton.click();
  await expect(favoriteButton).toHaveAttribute("aria-pressed", "true");

  await pressButton(page, "Schedule");
  await page.getByRole("tab", { name: /^Tomorrow/ }).click();
  await page.getByRole("button", { name: /First Light Flow.*Tomorrow at/ }).click();
  await expect(page).toHaveURL(/\/events\/1\b/);
  expect(counts).toMatchObject({ GymCard_AddGymToFavorites: 1, VenueSchedule_classesFeed: 1 });
});

test("a free venue shows its next classes, and its full schedule opens on the day of the first upcoming one", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("gyms", 1, { isFree: true });
  const { classesFeed } = await createClient(backend.apiUrl).execute<{
    classesFeed: { classes: { id: number }[] };
  }>("{ classesFeed(input: { gymId: 1, includeFreeGyms: true, isOver: false }) { classes { id } } }");
  const now = Math.floor(Date.now() / 1000);
  const plannedClasses = [
    { name: "First Light Flow", startTime: new Date().setHours(36, 0, 0, 0) / 1000 },
    { name: "Lake Flow", startTime: now - 600 },
    { name: "River Flow", startTime: now - 1200 },
  ];
  await Promise.all(
    classesFeed.classes.map(({ id }, index) => {
      const plannedClass = plannedClasses[index];
      const changes = plannedClass && { ...plannedClass, endTime: plannedClass.startTime + 3600 };
      return backend.changeRecord("classes", id, changes ?? { isCancelled: true });
    }),
  );
  await openApp(page, backend, "/venues/1");
  await expect(page.getByText(/^(Lake|River) Flow$/)).toHaveText(["River Flow", "Lake Flow"]);
  const nextDayClass = page.getByText("First Light Flow");
  await expect(nextDayClass).toBeHidden();
  await page.getByText("View Full Schedule").click();
  await expect(nextDayClass).toBeVisible();
});

test("a venue that can't be loaded shows an error, and a loaded venue stays visible during a refetch", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await interceptRequests(page, "VenueProfile_Gym", (route) => route.abort());
  await openApp(page, backend, "/venues/1");
  await expect(page.getByRole("button", { name: "Try Again" })).toBeVisible();
  await page.unrouteAll();
  await openApp(page, backend, "/venues/1");
  // Take the first match, because the feed further down shows the same text.
  const distance = page.getByText(/^Washington • [\d.]+ Miles$/).first();
  await expect(distance).toBeVisible();

  const { promise, resolve } = Promise.withResolvers<void>();
  const refetchRequest = page.waitForRequest((request) =>
    /VenueProfile_Gym.*"lat":39/s.test(request.postData() ?? ""),
  );
  await interceptRequests(page, "VenueProfile_Gym", async (route) => {
    await promise;
    await route.continue();
  });
  await page.evaluate(() => globalThis.phone?.change({ position: { latitude: 39.2, longitude: -77 } }));
  await refetchRequest;
  await expect(page.getByRole("button", { exact: true, name: "Check In" })).toBeVisible();
  resolve();
  await expect(distance).toHaveText(/ \d\d\.\d+ Miles/);

  await openApp(page, backend, "/venues/99999");
  await expect(page.getByText("Page not found")).toBeVisible();
});

test("the photos of a venue can be scrolled with the keyboard, even if they don't load", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const backgroundImages = ["https://offline.test/1.jpg", "https://offline.test/2.jpg"];
  await backend.changeRecord("gyms", 1, { backgroundImages });
  await openApp(page, backend, "/venues/1");
  await page.getByRole("group", { name: "Photos" }).press("ArrowRight");
  await expect(page.getByRole("img", { name: "Photo 2 of 2" })).toBeInViewport({ ratio: 0.9 });
});
