/*
 * Tests the Explore screen: its many lists, the search and the favorites. Most of the checks
 * concern timing, such as a list that loads slowly or fails, a class that begins or ends while the
 * page is open, or a rejected change. For this, a test intercepts a single query by its name and
 * leaves the others alone, then compares the screen before and after the response. Where something
 * must not move, its bounding box is taken before the trigger and compared afterwards.
 */
import { expect, type Page } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  interceptRequests,
  openApp,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  scrollUntilVisible,
  test,
  waitForSubscription,
} from "./support.ts";

const getHeading = (page: Page, name: string) => page.getByRole("heading", { exact: true, name });

test("a guest who opens a class returns to the same scroll position", async ({ baseURL, page }) => {
  await openApp(page, await createBackend(baseURL ?? ""));
  await expect(page.getByRole("heading", { name: "Popular Venues Nearby" })).toBeVisible();

  const videos = page.getByRole("heading", { name: "Recent Livestreams" });
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, videos, { y: 400 });
  const card = page.getByRole("button", { name: /\d views/ }).first();
  await card.scrollIntoViewIfNeeded();
  // The box is relative to the viewport, so it depends on the scroll position. Scroll the card
  // into view first, or the click could scroll the page after the measurement.
  const initialBox = await card.boundingBox();
  await card.click();
  await expect(page).toHaveURL(/\/events\/\d+/);
  await page.goBack();
  await expect(card).toBeInViewport();
  // The lists may need a moment to get back to their old height, so the position is polled.
  await expect.poll(() => card.boundingBox()).toEqual(initialBox);
});

for (const { account, appMode, heading } of [
  { account: "newcomer", appMode: "CONSUMER", heading: "Upcoming Livestreams" },
  { account: "newInstructor", appMode: "INSTRUCTOR", heading: "Subscribers" },
] as const) {
  test(`the first screen of a ${account} loads without layout shifts`, async ({ baseURL, page }) => {
    // The observer has to run before the app renders anything. It stores each shift as a
    // performance mark, which the test reads from the page later.
    await page.addInitScript(() => {
      new PerformanceObserver((list) => {
        for (const entry of list.getEntries()) {
          const { sources, value } = entry as PerformanceEntry & {
            sources: { node?: Node }[];
            value: number;
          };
          // Ignore placeholders, which have no text. They may move.
          if (sources.some(({ node }) => node?.textContent)) performance.mark("move", { detail: value });
        }
      }).observe({ type: "layout-shift" });
    });
    // The delay of half a second makes sure that placeholders are on the screen before the data
    // replaces them.
    await page.route("**/graphql", async (route) => {
      await new Promise((resolve) => setTimeout(resolve, 500));
      await route.continue();
    });
    await openAppAs(page, await createBackend(baseURL ?? ""), account, "/", appMode);
    // The heading needs to exist but not to be visible.
    await expect(page.getByRole("heading", { name: heading })).toBeAttached();
    const layoutShifts = await page.evaluate(() =>
      performance.getEntriesByName("move").map((entry) => Number((entry as PerformanceMark).detail)),
    );
    // The sum is relative to the size of the screen. A few texts may move a little when others appear beside
    // them.
    expect(layoutShifts.reduce((sum, shift) => sum + shift, 0)).toBeLessThan(0.03);
  });
}

test("a slow list doesn't delay the others, and moves nothing when it appears", async ({ baseURL, page }) => {
  // The route waits for this promise, so the list stays in its loading state until the test calls
  // resolve().
  const { promise, resolve } = Promise.withResolvers<void>();
  await interceptRequests(page, "ExploreGymsPreview_gymsQuery", async (route) => {
    await promise;
    await route.continue();
  });
  await openAppAs(page, await createBackend(baseURL ?? ""), "member");
  await getHeading(page, "My Venues").waitFor();
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, page.getByRole("button", { name: "Find More Classes" }), { y: 400 });
  // Members with venue access see eighteen lists. One of them is still loading.
  const headings = page.getByRole("heading");
  // Eighteen minus the one that is held makes seventeen. If lists waited for each other, the ones
  // after it would be missing as well.
  await expect(headings).toHaveCount(17);

  await scrollUntilVisible(page, getHeading(page, "My Venues"), { y: -1000 });
  const nextHeading = getHeading(page, "This Week in Washington, DC");
  // Taken after scrolling back up and before resolve(), so that the arrival of the list is the one
  // thing that happens between the two measurements.
  const initialBox = await nextHeading.boundingBox();
  resolve();
  await expect(headings).toHaveCount(18);
  expect(await nextHeading.boundingBox()).toEqual(initialBox);
});

test("a list that failed to load can be retried, and a loaded list stays when its refetch fails", async ({
  baseURL,
  page,
}) => {
  const query = "ExploreGymsPreview_gymsQuery";
  await interceptRequests(page, query, (route) => route.abort());
  // Wait until the app has started, so that only the button can load the venues.
  const startRequest = page.waitForRequest(
    (request) => !!request.postData()?.includes("UpdateUser_accessFlags"),
  );
  await openAppAs(page, await createBackend(baseURL ?? ""), "member");
  await startRequest;
  await page.waitForLoadState("networkidle");
  const venues = page.getByRole("button", { name: "View More: Popular Venues Nearby" });
  const retryButton = page.getByRole("button", { name: "Try Again" });
  await expect(retryButton).toBeVisible();
  await expect(venues).toBeHidden();
  // Removes the route before the retry, so that this request reaches the sandbox.
  await page.unrouteAll();
  await retryButton.click();
  await expect(venues).toBeVisible();

  // This failure differs from the first one: a response does arrive, but it has an error and null
  // in place of the list. The app must not replace the loaded venues with it.
  await interceptRequests(page, query, (route) =>
    route.fulfill({ json: { data: { gymsFeed: null }, errors: [{ message: "Not now" }] } }),
  );
  const refetchResponse = page.waitForResponse(async (response) =>
    (await response.text()).includes("Not now"),
  );
  // A new position makes the app ask for nearby venues again. The wait for the response is already
  // set up at this point.
  await page.evaluate(() => globalThis.phone?.change({ position: { latitude: 39.2, longitude: -77 } }));
  await refetchResponse;
  // Wait until the other lists have been refetched.
  await page.waitForLoadState("networkidle");
  await expect(venues).toBeVisible();
  await expect(retryButton).toBeHidden();
});

test("an in-person class disappears from an open page after it has begun", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  // The class starts in 300 seconds. Moving the clock forward by 20 minutes, or 1200 seconds, puts
  // the page 900 seconds past the start.
  const startTime = Math.floor(Date.now() / 1000) + 300;
  const id = await scheduleLiveStream(backend, { name: "Sunrise Ride", startTime });
  await backend.changeRecord("classes", id, { format: "IN_PERSON", isHostedByQuorvale: true });
  // Install the clock before the app opens, so that the timers that hide the class follow it.
  await page.clock.install();
  await openApp(page, backend);
  const card = page.getByRole("button", { name: "Sunrise Ride" });
  await expect(card).toBeVisible();
  await page.clock.fastForward("20:00");
  await expect(card).toBeHidden();
});

test("a live stream disappears from an open page when it has ended", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const startTime = Math.floor(Date.now() / 1000) - 7200;
  const id = await scheduleLiveStream(backend, { name: "Sunrise Ride", startTime });
  // The stream has a start but no end yet, so its card has to say "LIVE".
  await backend.changeRecord("classes", id, { liveStreamStartTime: startTime });
  await openApp(page, backend);
  const card = page.getByRole("button", { name: "Sunrise Ride" });
  await expect(card).toContainText("LIVE");
  // The page can't hear of the end until it has subscribed, so the event has to wait.
  await waitForSubscription(backend, "Subscriptions_classOver");
  // The end is stored before the event goes out. If the app refetches the list in response, the
  // class is already over.
  await backend.changeRecord("classes", id, { liveStreamEndTime: startTime + 7200 });
  await backend.pushEvent("classOver", { id, table: "classes" });
  await expect(card).toBeHidden();
});

test("the list of venue classes contains only upcoming ones, and its full search has the same distance", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  // The class began 50 minutes ago and ends 7200 seconds after its start, so it goes on for
  // another 4200 seconds. It is running, but no longer upcoming.
  const startTime = Math.floor(Date.now() / 1000) - 3000;
  await backend.changeRecord("classes", 1, { endTime: startTime + 7200, name: "Morning Flow", startTime });
  await openAppAs(page, backend, "member");
  await getHeading(page, "My Venues").waitFor();
  await page.mouse.move(200, 500);
  // Bring the list into view before checking that the class is missing. Further up, its absence
  // would prove nothing.
  await scrollUntilVisible(page, getHeading(page, "Upcoming Venue Classes"), { y: 1000 });
  await expect(page.getByRole("button", { name: "Morning Flow" })).toBeHidden();
  await pressButton(page, "View More: Upcoming Venue Classes");
  const distance = page.getByRole("button", { exact: true, name: "50 Miles" });
  await expect(distance).toHaveAttribute("aria-pressed", "true");
});

test("a search lists the nearest venue first", async ({ baseURL, page }) => {
  const position = { latitude: 38.9, longitude: -77.03 };
  // The function runs in the page and can't see variables of the test, so the position is passed
  // as an argument.
  await page.addInitScript((here) => {
    globalThis.phoneState = { permissions: { location: "granted" }, position: here };
  }, position);
  const backend = await createBackend(baseURL ?? "");
  // The venue lies exactly at the user's position, so no other can be nearer. An alphabetical
  // order would hardly put a name with "Z" first.
  await backend.changeRecord("gyms", 1, { ...position, city: "Washington", name: "Zenith Yoga" });
  await openApp(page, backend);
  await page.getByRole("searchbox").fill("washington");
  await expect(page.getByRole("button", { name: /●/ }).first()).toContainText("Zenith Yoga");
});

test("a search finds instructors, and shows when there are none or when it failed", async ({
  baseURL,
  page,
}) => {
  await openApp(page, await createBackend(baseURL ?? ""));
  const searchField = page.getByRole("searchbox");
  await searchField.fill("ines c");
  await page.getByRole("button", { name: /Ines Calder/ }).click();
  await expect(page).toHaveURL(/\/i\//);
  await page.goBack();
  await searchField.fill("nobody is called this");
  await expect(page.getByText("No Results")).toBeVisible();
  // Only the query for instructors is aborted, so the results for venues can still arrive.
  await interceptRequests(page, "ExploreSearchResults_instructorsFeedQuery", (route) => route.abort());
  await searchField.fill("yoga");
  // The venues appear although the query for instructors fails.
  await expect(page.getByRole("button", { name: /Dupont Circle Yoga House/ })).toBeVisible();
  // Waits for the failure of this particular search. The query for "yoga" fails too, and without
  // the filter on the text it could be mistaken for this one.
  const failedRequest = page.waitForEvent(
    "requestfailed",
    (request) => !!request.postData()?.includes("ines cal"),
  );
  await searchField.fill("ines cal");
  await failedRequest;
  // The search text stays the same, so the instructor has to be found through "Try Again" and not
  // through new input.
  await page.unrouteAll();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByRole("button", { name: /Ines Calder/ })).toBeVisible();
  await pressButton(page, "Clear");
  await expect(page.getByRole("heading", { name: "My Instructors" })).toBeVisible();
});

test("a new favorite appears among the member's own venues, unless the server rejects it", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member");
  // Choose a venue that isn't a favorite yet.
  const other = page.getByRole("button", { name: /^Favorite /, pressed: false }).first();
  // Fixes the venue by its label. The locator above picks the first venue that isn't a favorite,
  // so after a click it would point to a different one. A label of "Favorite Zenith Yoga" gives
  // "Zenith Yoga" as the name among the member's own venues.
  const label = (await other.getAttribute("aria-label")) ?? "";
  const favoriteButton = page.getByRole("button", { exact: true, name: label });
  const ownVenue = page.getByRole("button", { exact: true, name: label.replace("Favorite ", "") });
  await expect(ownVenue).toBeHidden();

  await backend.rejectNext("addGymToFavorites", "Not now");
  await favoriteButton.click();
  await dismissAlert(page, "Your favorites weren’t saved");
  // The rejected change has to be undone in both places, on the button and in the member's own
  // list.
  await expect(favoriteButton).toHaveAttribute("aria-pressed", "false");
  await expect(ownVenue).toBeHidden();
  await favoriteButton.click();
  await expect(favoriteButton).toHaveAttribute("aria-pressed", "true");
  await expect(ownVenue).toBeVisible();

  // The venue disappears from the member's own venues, even if this list can't be refetched.
  await interceptRequests(page, "Explore_MyVenues_gymsQuery", (route) => route.abort());
  // The button now removes the favorite. The list's query is aborted, so the venue can't disappear
  // through a refetch, and the app has to remove it from the data that it already holds.
  await favoriteButton.click();
  await expect(ownVenue).toBeHidden();
});
