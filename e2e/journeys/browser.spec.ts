import { expect, type Locator } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  createBackendWithPaidClass,
  openApp,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  setAppHidden,
  test,
  WEB_SITE_PARAMS,
} from "./support.ts";

const VENUE_CLASS_ID = 1;
/** A venue that is open and has Covid information. The pages of its classes show this information. */
const OPEN_VENUE_ID = 3;

test("an older browser starts the app in the theme that was chosen with the keyboard", async ({
  baseURL,
  page,
}) => {
  await page.addInitScript(() => {
    Reflect.deleteProperty(window, "requestIdleCallback");
    Reflect.deleteProperty(window, "cancelIdleCallback");
    Reflect.deleteProperty(URL, "canParse");
  });
  await openApp(page, await createBackend(baseURL ?? ""), "/themeSettings");
  const darkOption = page.getByRole("radio", { name: "Dark" });
  await darkOption.focus();
  await page.keyboard.press("Space");
  await expect(darkOption).toBeChecked();

  const logo = page.getByRole("img", { name: "Quorvale" });
  await expect(logo).toBeHidden();
  let releaseScripts = () => {};
  const scriptsReleased = new Promise<void>((resolve) => {
    releaseScripts = resolve;
  });
  await page.route("**/_expo/**", async (route) => {
    await scriptsReleased;
    await route.continue();
  });
  await page.reload({ waitUntil: "commit" });
  await expect(logo).toBeVisible();
  await expect(page.locator("html")).toHaveCSS("background-color", "rgb(0, 0, 0)");
  releaseScripts();
  await expect(darkOption).toBeChecked();
  await expect(logo).toBeHidden();
});

test("the phone frame's status bar has the theme of the app, and the computer's theme above a map", async ({
  baseURL,
  page,
}) => {
  await page.emulateMedia({ colorScheme: "light" });
  await page.setViewportSize({ width: 1100, height: 800 });
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", "/themeSettings?platform=ios");
  const app = page.getByTitle("Quorvale on a phone").contentFrame();
  const expectColor = (color: string) => expect(page.getByRole("main")).toHaveCSS("background-color", color);
  await app.getByRole("radio", { name: "Dark" }).click();
  await expectColor("rgb(0, 0, 0)");
  await page.goto("/?platform=ios");
  await app.getByRole("button", { exact: true, name: "Map" }).click();
  await expectColor("rgb(255, 255, 255)");
  await page.keyboard.press("Escape");
  await expectColor("rgb(0, 0, 0)");
});

test("the page fills the screen even if an iPhone shows only a part of it when it opens", async ({
  baseURL,
  page,
}) => {
  // Simulate an iPhone that shows only a part of the page, for example the part above the keyboard.
  await page.addInitScript(() => Object.defineProperty(window, "innerHeight", { value: 400 }));
  await openApp(page, await createBackend(baseURL ?? ""), "/themeSettings");
  await page.getByRole("radio", { name: "Dark" }).click();
  await expect(page.getByRole("main")).toHaveCSS("height", "844px");
});

test("a share link opens in the tab where it was pasted, but a link at the end of an external page opens in the app's tab", async ({
  baseURL,
  context,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const startTime = Math.floor(Date.now() / 1000) + 86_400;
  const classId = await scheduleLiveStream(backend, { startTime });
  const payload = JSON.stringify({ classId });
  const link = `${baseURL}/link?${new URLSearchParams({ payload, route: "event-profile" })}`;
  await backend.changeRecord("gyms", OPEN_VENUE_ID, { scheduleURL: link });
  await backend.changeRecord("classes", VENUE_CLASS_ID, {
    endTime: startTime + 3600,
    gymId: OPEN_VENUE_ID,
    isCancelled: false,
    startTime,
  });
  await openAppAs(page, backend, "member", `/events/${VENUE_CLASS_ID}`);
  const scheduleLink = page.getByText("For latest scheduling information");
  await expect(scheduleLink).toBeVisible();

  const secondTab = await context.newPage();
  await secondTab.goto(`${link}&API_URL=${backend.apiUrl}`);
  await expect(secondTab.getByText("First Light Flow").first()).toBeVisible();
  await expect(scheduleLink).toBeVisible();

  await secondTab.goto("/settings");

  const outsidePage = context.waitForEvent("page");
  await scheduleLink.click();
  await expect(page.getByText("First Light Flow").first()).toBeVisible();
  await expect.poll(async () => (await outsidePage).isClosed()).toBe(true);
  await expect(secondTab.getByRole("heading", { name: "Settings" })).toBeVisible();
});

test("a tab with an outdated version reloads after its files have failed to load twice", async ({
  baseURL,
  context,
  page,
}) => {
  // Turn off preloading. Otherwise, the code of the next page may have loaded before its files are missing.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, "connection", { value: { saveData: true } }),
  );
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", "/settings");
  const theme = page.getByText("Theme");
  await expect(theme).toBeVisible();
  let isOld = true;
  page.on("request", (request) => {
    if (request.isNavigationRequest()) isOld = false;
  });
  await page.route("**/_expo/**", (route) => (isOld ? route.fulfill({ status: 404 }) : route.continue()));
  await theme.click();
  const errorText = page.getByText("Uh oh! Looks like something went wrong.");
  await expect(errorText).toBeVisible();
  await context.setOffline(true);
  await pressButton(page, "Refresh screen");
  await page.waitForTimeout(1000);
  await expect(errorText).toBeVisible();
  await context.setOffline(false);
  await pressButton(page, "Refresh screen");
  await expect(page.getByRole("radio", { name: "Dark" })).toBeVisible();
  expect(isOld).toBe(false);
});

test("dragging with the mouse scrolls the photos of a venue and the rails of Explore without opening anything", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const dragElement = async (element: Locator, distance: number) => {
    await element.hover();
    const { height, width, x, y } = (await element.boundingBox()) ?? { height: 0, width: 0, x: 0, y: 0 };
    const [middleX, middleY] = [x + width / 2, y + height / 2];
    await page.mouse.move(middleX, middleY);
    await page.mouse.down();
    await page.mouse.move(middleX + distance, middleY, { steps: 5 });
    await page.mouse.up();
  };
  await openApp(page, backend, "/venues/1");
  await dragElement(page.getByRole("img", { name: /^Photo 1 of/ }), -250);
  await expect(page.getByRole("img", { name: /^Photo 2 of/ })).toBeInViewport({ ratio: 0.9 });

  await openApp(page, backend);
  const venue = page.getByRole("button", { name: / Miles / }).first();
  await dragElement(venue, -150);
  await expect(venue).not.toBeInViewport({ ratio: 0.9 });
  await expect(page).toHaveURL(/\/explore$/);
  await venue.click();
  await expect(page).toHaveURL(/\/venues\//);
});

test("keys scroll a page as soon as it opens, and again after the user has gone back to it", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", `/explore?${WEB_SITE_PARAMS}`);
  const firstRail = page.getByRole("heading", { name: "My Instructors" });
  const profileButton = page.getByRole("button", { exact: true, name: "Maya Brooks" });
  await expect(firstRail).toBeInViewport();
  await page.keyboard.press("Space");
  await expect(firstRail).not.toBeInViewport();
  // Press the key until it works. Chromium ignores a key at the moment when an element with a CSS `transform`
  // stops scrolling, and React Native Web's scroll views have one.
  await expect(async () => {
    await page.keyboard.press("Home");
    await expect(firstRail).toBeInViewport({ timeout: 1000 });
  }).toPass();

  // This button lies above the part that scrolls.
  await profileButton.press("Space");
  await expect(page).not.toHaveURL(/explore/);
  await page.goBack();
  await expect(profileButton).toBeFocused();
  await page.keyboard.press("PageDown");
  await expect(firstRail).not.toBeInViewport();
});

test("the browser's tab and history name each page after its title, whatever modals it has shown", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  const browserSession = await page.context().newCDPSession(page);
  await openApp(page, backend, `/events/${classId}?${WEB_SITE_PARAMS}`);
  await pressButton(page, "Purchase for $12.50");
  const email = page.getByRole("textbox", { name: "Email" });
  await expect(email).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(email).toBeHidden();
  await expect(page).toHaveTitle("Sunset Boot Camp – Quorvale");
  await page.getByRole("button", { name: /^Ines Calder/ }).click();
  await expect(page).toHaveTitle("Ines – Quorvale");
  await pressButton(page, "Back");
  await expect(page).toHaveTitle("Sunset Boot Camp – Quorvale");

  const { entries } = await browserSession.send("Page.getNavigationHistory");
  const titles = entries.map(({ title }) => title);
  expect(titles.slice(-2)).toEqual(["Sunset Boot Camp – Quorvale", "Ines – Quorvale"]);
});

test("after a press on Back, the page below responds while the closed page is still fading out", async ({
  baseURL,
  page,
}) => {
  await page.clock.install();
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", "/settings");
  await pressButton(page, "Theme");
  await expect(page.getByRole("heading", { name: "Theme Settings" })).toBeVisible();
  await page.clock.pauseAt(Date.now() + 5000);
  await page.clock.runFor(1000);
  await pressButton(page, "Back");
  // The animation takes 400 ms.
  await page.clock.runFor(300);
  await pressButton(page, "Find Friends");
  await page.clock.resume();
  await expect(page.getByRole("heading", { name: "Add Friends" })).toBeVisible();
});

test("signing out in one tab also signs out the other one", async ({ baseURL, context, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", "/settings");
  const otherTab = await context.newPage();
  await openApp(otherTab, backend, "/settings");
  await expect(otherTab.getByText("Sign Out")).toBeVisible();
  await pressButton(page, "Sign Out");
  await page.getByRole("dialog").getByRole("button", { name: "Sign Out" }).click();
  await expect(otherTab.getByRole("dialog", { name: "You have been signed out" })).toBeVisible();
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("the web site shows the location of a class on Google's map, and no gap if there is no key", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 86_400 });
  const moveClass = (googlePlaceId: string) =>
    backend.changeRecord("classes", classId, { format: "IN_PERSON", googlePlaceId });
  await moveClass("union-hall");
  await openApp(page, backend, `/events/${classId}?${WEB_SITE_PARAMS}`);
  const heading = page.getByRole("heading", { name: "Location" });
  const directions = page.getByRole("button", { name: "Get Directions" });
  await directions.scrollIntoViewIfNeeded();
  const getTopEdge = async (element: Locator) => (await element.boundingBox())?.y ?? Number.NaN;
  expect((await getTopEdge(directions)) - (await getTopEdge(heading))).toBeLessThan(60);

  await page.route("https://www.google.com/**", (route) =>
    route.fulfill({ body: "A map", contentType: "text/html" }),
  );
  const expectMap = async (place: string) => {
    const map = page.getByTitle(`Map: ${place}`);
    await map.scrollIntoViewIfNeeded();
    await expect(map.contentFrame().getByText("A map")).toBeVisible();
  };
  await page.evaluate(() => {
    const settings = JSON.parse(sessionStorage.getItem("quorvaleSettings") ?? "{}");
    sessionStorage.setItem("quorvaleSettings", JSON.stringify({ ...settings, WEB_GOOGLE_API_KEY: "key" }));
  });
  const mapRequest = page.waitForRequest("https://www.google.com/**");
  await page.reload();
  await expectMap("Union Community Hall");
  const request = await mapRequest;
  const { search } = new URL(request.url());
  expect(search).toBe(`?${new URLSearchParams({ key: "key", q: "38.9075,-76.9975", zoom: "11" })}`);
  expect(await request.headerValue("referer")).toBe(`${baseURL}/`);

  // A new map must not add an entry to the browser's history. The back button would then only lead to the
  // previous map.
  const historyLength = await page.evaluate(() => history.length);
  await moveClass("shaw-library");
  await setAppHidden(page, true);
  await setAppHidden(page, false);
  await expectMap("Shaw Library, Room 2");
  expect(await page.evaluate(() => history.length)).toBe(historyLength);
});

test("after a sign-out, the web site still finds the position of a user who hasn't moved", async ({
  baseURL,
  context,
  page,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 38.9072, longitude: -77.0369 });
  page.on("dialog", (dialog) => dialog.accept());
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", `/settings?${WEB_SITE_PARAMS}`);
  const signOutButton = page.getByRole("button", { exact: true, name: "Sign Out" });
  await expect(signOutButton).toBeVisible();
  // Chrome repeats the first position for some seconds. After that, it reports no position until the user
  // moves.
  const isPositionUnavailable = () =>
    new Promise<boolean>((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(false),
        () => resolve(true),
        { timeout: 3000 },
      ),
    );
  await expect.poll(() => page.evaluate(isPositionUnavailable)).toBe(true);
  await signOutButton.click();
  await page.getByRole("button", { name: "View More: Popular Venues Nearby" }).click();
  const distanceFilter = page.getByRole("button", { exact: true, name: "Any Distance" });
  await distanceFilter.click();
  await expect(distanceFilter).toHaveAttribute("aria-pressed", "true");
});
