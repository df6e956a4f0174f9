/*
 * Covers finding classes and instructors: the filters, the paged lists, and cards that follow a
 * live stream while they are on screen. Each test opens the app on its own backend and then
 * disturbs it, by holding back requests, rejecting one, moving the phone, cutting the connection
 * or changing records. What the user sees is checked first, and in some tests the recorded
 * searches show which rows were requested. Most of the care goes into order: a listener or a
 * rejection has to be in place before the action that triggers it, but not so early that another
 * request uses it up.
 */
import { type Browser, expect, type Page } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  holdSocketMessages,
  openApp,
  pressButton,
  scheduleLiveStream,
  test,
  waitForSubscription,
} from "./support.ts";

/** Selects a day with more classes than fit on one page of the list. */
const chooseBusyDay = (page: Page) => page.getByRole("tab").nth(4).click();

/**
 * `chip` is the label that the filter shows at the moment, so it changes with each choice: "Any
 * Distance" becomes "10 Miles". Nothing takes effect until "Apply" is pressed.
 */
const chooseFilter = async (page: Page, chip: string, choice: string) => {
  await pressButton(page, `${chip}: options`);
  await pressButton(page, choice);
  await pressButton(page, "Apply");
};

/** Drags the handle for the end time to a position on the slider. `stop` is the number of this position. */
const dragEndTime = async (page: Page, stop: number) => {
  const slider = page.getByRole("slider", { name: "To" });
  // Wait until the sheet is fully open. Playwright only clicks elements that don't move.
  await page.getByText("11:59pm", { exact: true }).click({ trial: true });
  // Both handles have to be at the ends of the slider, because the distance between them is taken
  // as its full length of 14 steps. For `stop` 13, the handle is dropped at 13/14 of this distance
  // from the left.
  const [first, last] = await Promise.all([
    page.getByRole("slider", { name: "From" }).boundingBox(),
    slider.boundingBox(),
  ]);
  // `boundingBox` returns null for an element that isn't visible.
  if (!first || !last) throw new Error("The time slider isn't visible");
  const y = last.y + last.height / 2;
  await page.mouse.move(last.x + last.width / 2, y);
  await page.mouse.down();
  // Moves in five steps, so that the slider receives several move events as in a real drag,
  // instead of a single jump.
  await page.mouse.move(first.x + first.width / 2 + ((last.x - first.x) * stop) / 14, y, { steps: 5 });
  await page.mouse.up();
};

/** Opens the URL on another phone. It is far out at sea, so there are no classes nearby. */
const openAtSea = async (browser: Browser, url: string) => {
  // The new page has its own browser context, so it shares no storage with the first one. The
  // filters can only come from the URL.
  const page = await browser.newPage();
  // The script runs before those of the page, so the position is known when the app starts. It has
  // to be added before `goto`.
  await page.addInitScript(() => {
    globalThis.phoneState = { position: { latitude: 30, longitude: -40 } };
  });
  await page.goto(url);
  return page;
};

/**
 * The labels of the filters once they have been applied. The sheet for the time writes the same
 * range as "7:00am - 7:00pm".
 */
const chips = ["In-person", "10 Miles", "7am - 7pm"];

/**
 * The day is a tab and the other filters are buttons, so their states are read from different
 * attributes.
 */
const expectFilters = async (page: Page) => {
  await expect(page.getByRole("tab", { name: /^Tomorrow/ })).toHaveAttribute("aria-selected", "true");
  for (const name of ["Yoga", ...chips]) {
    await expect(page.getByRole("button", { exact: true, name })).toHaveAttribute("aria-pressed", "true");
  }
};

// The second phone is in another place, which separates the two parts of the search: the filters
// come from the URL, but the position is the phone's own.
test("a search can be filtered, shared by its URL, and cleared", async ({ baseURL, browser, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, "/events");
  await pressButton(page, "Yoga");
  await page.getByRole("tab", { name: /^Tomorrow/ }).click();
  await chooseFilter(page, "Any Distance", "10 Miles");
  await chooseFilter(page, "All", "In-person");
  await pressButton(page, "All day: options");
  // Position 13 is 7pm, one step before the end at 11:59pm. The arrow key moves the start by one
  // step, to 7am. The 12 positions between them are one hour each.
  await dragEndTime(page, 13);
  await page.getByRole("slider", { name: "From" }).press("ArrowRight");
  await expect(page.getByText("7:00am - 7:00pm")).toBeVisible();
  await pressButton(page, "Apply");

  await expectFilters(page);
  // The URL already has a query with the filters, so the address of the backend is appended with
  // "&".
  const phoneAtSea = await openAtSea(browser, `${page.url()}&API_URL=${backend.apiUrl}`);
  await expectFilters(phoneAtSea);
  // There is nothing within 10 miles at sea. After the filters are cleared, the list is long
  // enough for a second page.
  await expect(phoneAtSea.getByRole("heading", { name: "No results" })).toBeVisible();
  await pressButton(phoneAtSea, "Clear Filters");
  await chooseBusyDay(phoneAtSea);
  await pressButton(phoneAtSea, "Show More");
  await expect(phoneAtSea.getByRole("button", { name: "Show More" })).toBeHidden();
  const searches = (await backend.listRequests()).filter(({ name }) => name === "Events_classesFeed");
  // The last search asks for 50 rows after the first 50, so "Show More" loads only the next page.
  // The button then disappears because there are no more rows.
  expect(searches.at(-1)?.variables).toMatchObject({ input: { first: 50, offset: 50 } });
});

test("the filters don't move while they load, and only applied choices are kept", async ({
  baseURL,
  page,
}) => {
  // The request for the activities waits for this promise, so the test decides how long the
  // filters are loading. Other requests pass at once.
  const { promise: requestRelease, resolve: releaseRequest } = Promise.withResolvers<void>();
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("ActivityFilter")) await requestRelease;
    await route.continue();
  });
  await openApp(page, await createBackend(baseURL ?? ""), "/events");
  const dayTabs = page.getByRole("tab");
  // Measured while the request is held back. The comparison after its release fails if the filters
  // push the tabs down or change their size.
  const initialBox = await dayTabs.first().boundingBox();
  releaseRequest();
  await expect(page.getByRole("button", { exact: true, name: "Yoga" })).toBeVisible();
  expect(await dayTabs.first().boundingBox()).toEqual(initialBox);

  await pressButton(page, "Any Distance: options");
  await pressButton(page, "25 Miles");
  await pressButton(page, "Close");
  // Press the button while the sheet is still closing.
  await page.getByRole("button", { name: "Any Distance: options" }).dispatchEvent("click");
  // 25 miles were chosen, but the sheet was closed without "Apply". The slider must therefore
  // start at 1 mile again, even when the sheet is reopened before it has closed completely.
  await expect(page.getByRole("slider")).toHaveAttribute("aria-valuetext", "1 Mile");
  await pressButton(page, "Close");

  await dayTabs.nth(4).click();
  // Wait until the day is selected before reloading, or else the reload could come before the
  // choice is stored.
  await expect(dayTabs.nth(4)).toHaveAttribute("aria-selected", "true");
  await page.reload();
  await expect(dayTabs.nth(4)).toBeInViewport();
});

test("more rows are added to those on screen, even if these couldn't be refetched", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const showMore = page.getByRole("button", { name: "Show More" });
  // The function runs in the browser and can't see variables of the test, so the latitude is
  // passed as an argument.
  const movePhone = (latitude: number) =>
    page.evaluate(
      (north) => globalThis.phone?.change({ position: { latitude: north, longitude: -77 } }),
      latitude,
    );
  // Waits for the first rows before arranging the rejection, which the initial request would
  // otherwise use up. The listener for the response is created before the phone moves, so that a
  // quick response isn't missed. The error is recognized by its text in the body.
  const showMoreAfterError = async (field: string) => {
    await showMore.waitFor();
    await backend.rejectNext(field, "Out of order");
    const refetchResponse = page.waitForResponse(async (response) =>
      (await response.text()).includes("Out of order"),
    );
    await movePhone(39.2);
    await refetchResponse;
    await showMore.click();
    // The button disappears because all rows are loaded. Without the first rows, there would still be more to
    // load.
    await expect(showMore).toBeHidden();
  };
  await openApp(page, backend, "/instructors");
  await showMoreAfterError("instructorsFeed");

  await openApp(page, backend, "/events");
  await chooseBusyDay(page);
  await showMoreAfterError("classesFeed");
  // The app refetches all loaded rows, not only the first page. Otherwise, the list would suddenly become
  // shorter.
  await movePhone(39.5);
  // Returns the variables of the latest search for classes. It is polled, because the search only
  // follows some time after the phone has moved.
  const getLastSearch = async () =>
    (await backend.listRequests()).findLast(({ name }) => name === "Events_classesFeed")?.variables;
  await expect.poll(getLastSearch).toMatchObject({ input: { lat: 39.5 } });
  // 50 is the size of a single page, so another value shows that the refetch covers more than the
  // first page.
  expect(await getLastSearch()).not.toMatchObject({ input: { first: 50 } });
});

test("classes that can't be loaded show an error, and appear once the connection is back", async ({
  baseURL,
  context,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, "/events");
  // This test needs a network. Without one, the browser never reports that it is online again.
  test.skip(
    !(await page.evaluate(() => navigator.onLine)),
    "This computer has no network, so the browser can't go online again",
  );
  const showMore = page.getByRole("button", { name: "Show More" });
  // Load one day while online. The busy day is opened only after the connection is cut, so its
  // classes still have to be requested.
  await page.getByRole("tab", { name: /^Tomorrow/ }).click();
  await showMore.waitFor({ state: "attached" });
  await context.setOffline(true);
  await chooseBusyDay(page);
  const errorHeading = page.getByRole("heading", { name: "Something went wrong" });
  await expect(errorHeading).toBeVisible();
  // Trying again without a connection must lead back to the error, not to an empty list.
  await pressButton(page, "Try Again");
  await expect(errorHeading).toBeVisible();
  await context.setOffline(false);
  // Nothing is pressed after the connection returns, so the app has to load the classes by itself.
  await showMore.waitFor({ state: "attached" });
});

test("a class in the results shows when its live stream starts and ends", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const startTime = Math.floor(Date.now() / 1000) + 60;
  const id = await scheduleLiveStream(backend, { name: "Evening Stretch", startTime });
  await openApp(page, backend, "/events");
  const card = page.getByRole("button", { name: "Evening Stretch" });
  await expect(card).not.toContainText("LIVE");
  // The closing brace is part of the text, so that the id 12 doesn't also match a subscription for
  // 123.
  await waitForSubscription(backend, `"classId":${id}}`);
  // The record changes before the event is pushed, so that the app finds the new status when it
  // reacts.
  await backend.changeRecord("classes", id, {
    liveStreamStartTime: startTime,
    muxLiveStreamStatus: "ACTIVE",
  });
  await backend.pushEvent("liveStreamStatusUpdated", { id, table: "classes" });
  await expect(card).toContainText(/LIVE.*Live since/);
  // The end is announced by a second subscription, which must be in place before the events below
  // are pushed.
  await waitForSubscription(backend, "Subscriptions_classOver");
  // The start was set to 60 seconds after the test began, so this is about the current time and
  // the end doesn't lie in the future.
  await backend.changeRecord("classes", id, { liveStreamEndTime: startTime - 60 });
  for (const event of ["liveStreamStatusUpdated", "classOver"] as const) {
    await backend.pushEvent(event, { id, table: "classes" });
  }
  await expect(card).toContainText("Stream has ended");
});

test("one refetch updates all cards whose streams started before the page could receive events", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const startTime = Math.floor(Date.now() / 1000) + 60;
  const names = ["Evening Stretch", "Evening Ride"];
  const ids: number[] = [];
  for (const name of names) ids.push(await scheduleLiveStream(backend, { name, startTime }));
  // The messages have to be held before the app opens its connection. Calling the returned
  // function lets them through.
  const connect = await holdSocketMessages(page);
  await openApp(page, backend, "/events");
  // Both cards must have loaded with the old status first. Otherwise, the first search might
  // already return the started streams, and there would be nothing to refetch.
  for (const name of names) await expect(page.getByRole("button", { name })).not.toContainText("LIVE");
  // No events are pushed for these changes, so the app can only learn about them by loading the
  // classes again when the connection is ready.
  for (const id of ids) {
    await backend.changeRecord("classes", id, {
      liveStreamStartTime: startTime,
      muxLiveStreamStatus: "ACTIVE",
    });
  }
  const countQueries = async () =>
    (await backend.listRequests()).filter(({ name }) => name === "Events_classesFeed").length;
  const initialCount = await countQueries();
  connect();
  for (const name of names) await expect(page.getByRole("button", { name })).toContainText(/LIVE/);
  // Exactly one more search is allowed for the two cards. One search per card would make it
  // `initialCount + 2`.
  expect(await countQueries()).toBe(initialCount + 1);
});
