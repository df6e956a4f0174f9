/*
 * Covers what concerns the app as a whole: its start on each platform, its tabs and badge, links
 * and notifications, and how it recovers from the background or a lost network. The tests look at
 * the app from two sides, the visible page on one and the recorded phone calls, requests and
 * sockets on the other. Listeners, routes and the fake clock are installed before the app opens,
 * because they would miss its first requests otherwise. Connections are lost either through the
 * browser's offline mode or through a local proxy, which can also cut sockets that are already
 * open.
 */
import { type AddressInfo, connect, createServer, type Socket } from "node:net";
import { expect, type Page } from "@playwright/test";
import type { DemoAccount } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  bookClass,
  executeAs,
  holdResponse,
  interceptRequests,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  setAppHidden,
  test,
  trackSockets,
} from "./support.ts";

/** Returns the analytics events for opened screens. The simulated phone has recorded them. */
const readScreenEvents = (page: Page) =>
  page.evaluate(() =>
    globalThis.phone?.calls
      .filter(({ service, name }) => service === "analytics" && name === "screen")
      .map(({ input }) => input),
  );

/** Waits until the user's data has loaded. Without this data, a lost connection would open an alert. */
const waitForFirstLoad = (page: Page) =>
  page.waitForFunction(() => globalThis.phone?.calls.some(({ name }) => name === "identify"));

/** Returns the number of unseen notifications that the tab bar shows. */
const readBadgeCount = async (page: Page) => {
  // The count is read from the accessible label, as its first run of digits. A label without
  // digits, or no label at all, counts as 0, so a badge that hasn't loaded yet looks the same as
  // an empty one.
  const label = await page.getByRole("tab", { name: /^Activity/ }).getAttribute("aria-label");
  return Number(/\d+/.exec(label ?? "")?.[0] ?? 0);
};

/**
 * Signs in as the member just to learn the id, then sends the request as the other account. The
 * tests expect each call to raise the member's badge by one, so they use a different sender each
 * time within a test.
 */
const befriendMember = async (backend: BackendControl, sender: DemoAccount) => {
  const mutation = "mutation ($input: SendFriendRequestsInput!) { sendFriendRequests(input: $input) { id } }";
  const { userId } = await backend.signIn("member");
  await executeAs(backend, sender, mutation, { input: { recipientIds: [userId] } });
};

/** Starts a proxy for the sandbox. Tests disconnect it to simulate a phone without a network. */
const startProxy = async (sandboxUrl: string) => {
  // Keeps the sockets so that disconnect() can destroy them. Closed ones stay in the set, which
  // does no harm, because destroying a socket twice has no effect.
  const phoneSockets = new Set<Socket>();
  let isOffline = false;
  const server = createServer((phoneSocket) => {
    // While offline, a new connection is accepted by the operating system but destroyed at once,
    // before anything reaches the sandbox.
    if (isOffline) return phoneSocket.destroy();
    const sandboxSocket = connect(Number(new URL(sandboxUrl).port), "127.0.0.1");
    phoneSockets.add(phoneSocket);
    // Node throws when a socket emits an error that nobody listens for, so both sides get an empty
    // handler. The "close" event follows an error, and closing either side destroys the other, so
    // no half of a pair is left behind.
    phoneSocket.on("error", () => {}).on("close", () => sandboxSocket.destroy());
    sandboxSocket.on("error", () => {}).on("close", () => phoneSocket.destroy());
    // pipe() returns its destination. The chain therefore first sends the phone's data to the
    // sandbox, and then the sandbox's data back to the phone.
    phoneSocket.pipe(sandboxSocket).pipe(phoneSocket);
  });
  // Port 0 lets the system pick a free port, so tests that run in parallel don't collide. The port
  // is known once the server listens.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const { port } = server.address() as AddressInfo;
  // Both steps are needed: the flag turns away new connections, and the loop ends the existing
  // ones, including open WebSockets.
  const disconnect = () => {
    isOffline = true;
    for (const phoneSocket of phoneSockets) phoneSocket.destroy();
  };
  return {
    url: `http://127.0.0.1:${port}`,
    disconnect,
    // Lifts the ban on new connections but restores none of the old ones. The app has to connect
    // again by itself.
    reconnect: () => {
      isOffline = false;
    },
    // server.close() stops listening but waits for open connections to end, so these are destroyed
    // first.
    close: () => {
      disconnect();
      server.close();
    },
  };
};

test.describe("the app starts on each platform", () => {
  // On the two phone platforms, the app runs in a frame that looks like a phone. On the web, it
  // fills the page itself.
  for (const [platform, isFramed] of [
    ["android", true],
    ["ios", true],
    ["web", false],
  ] as const) {
    test(platform, async ({ baseURL, page }) => {
      const backend = await createBackend(baseURL ?? "");
      await page.setViewportSize({ width: 1100, height: 800 });
      await page.goto(`/?platform=${platform}&API_URL=${backend.apiUrl}`);
      const frame = page.getByTitle("Quorvale on a phone");
      await expect(frame).toHaveCount(isFramed ? 1 : 0);
      // A frame locator and a page offer the same getByRole, so the check below works for both.
      const app = isFramed ? frame.contentFrame() : page;
      await expect(app.getByRole("heading").first()).toBeVisible();
      const listPlatforms = async () =>
        (await backend.listRequests()).map(({ headers }) => headers.deviceplatform);
      // Of the three platforms, just "ios" is expected to report itself as such. The web reports
      // "android". Polling is needed, because the requests may follow the first heading.
      await expect.poll(listPlatforms).toContain(platform === "ios" ? "ios" : "android");
    });
  }
});

test("the badge counts new notifications until the member leaves the Activity tab", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member");
  await expect(page.getByRole("tab")).toHaveCount(5);
  const activityTab = page.getByRole("tab", { name: /^Activity/ });
  // Zero could also mean that the count hasn't loaded, so wait for a positive number before taking
  // it as the starting point.
  await expect.poll(() => readBadgeCount(page)).toBeGreaterThan(0);
  const count = await readBadgeCount(page);

  await befriendMember(backend, "newcomer");
  await expect.poll(() => readBadgeCount(page)).toBe(count + 1);

  await activityTab.click();
  await expect(activityTab).toHaveAttribute("aria-selected", "true");
  // Opening the tab must not clear the badge yet. If the count was 2 at first, it is 3 here and
  // drops to 0 after the switch to Explore.
  expect(await readBadgeCount(page)).toBe(count + 1);
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect.poll(() => readBadgeCount(page)).toBe(0);
});

test("a member's tabs appear once it is known which ones there are, and right away from the next start on", async ({
  baseURL,
  page,
}) => {
  const tabs = page.getByRole("tab");
  // The promise never settles, so the request stays unanswered without failing.
  await interceptRequests(page, "hasVenueAccess", () => new Promise(() => {}));
  await openAppAs(page, await createBackend(baseURL ?? ""), "member");
  // The tab bar exists while it is still hidden, hence includeHidden. The locator for the tabs
  // skips hidden elements, so it finds none at this moment.
  await page.getByRole("tablist", { includeHidden: true }).waitFor({ state: "attached" });
  expect(await tabs.count()).toBe(0);
  // The server doesn't respond, so after a while the app shows only the tabs that every member has.
  await expect(tabs).toHaveCount(3);
  await page.unrouteAll();
  await page.reload();
  await expect(tabs).toHaveCount(5);
  // Wait until the flag has been stored. A reload before that would start the app without it.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem("persist:root")))
    .toContain("hasVenueAccess");

  // The server is silent again, so the five tabs can come from the stored flag alone.
  await interceptRequests(page, "hasVenueAccess", () => new Promise(() => {}));
  await page.reload();
  await expect(tabs).toHaveCount(5);
});

// Each row holds a path, the text that depends on the access flags, and a text below it whose
// position must not change.
for (const [path, name, textBelow] of [
  ["/instructorMode/videos", "Uploads", /^\d+ views$/],
  ["/i/inescalder4", "Subscribe for $19.99", "Instructor Bio"],
] as const) {
  test(`"${name}" moves nothing when it appears after the access flags have loaded`, async ({
    baseURL,
    page,
  }) => {
    const heldResponse = holdResponse(page, "UpdateUser_accessFlags");
    await openAppAs(page, await createBackend(baseURL ?? ""), "instructor", path);
    const deliverResponse = await heldResponse;
    const content = page.getByText(name);
    const contentBelow = page.getByText(textBelow).first();
    await expect(contentBelow).toBeVisible();
    // Measured while the response is still held. The space for the missing content has to be
    // reserved by now, or the text below would move down later.
    const initialBox = await contentBelow.boundingBox();
    await expect(content).toBeHidden();
    await deliverResponse();
    await expect(content).toBeVisible();
    // Compares position and size, so a shift by a single pixel fails the test.
    expect(await contentBelow.boundingBox()).toEqual(initialBox);
  });
}

test("links and notifications open their screens, and each change of screen is reported once", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", "/events/12");
  const backButton = page.getByRole("button", { exact: true, name: "Back" });
  await backButton.click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");

  // Simulates a tap on a notification. Its data holds ids as strings, while the screen events
  // below contain numbers: "7" becomes 7.
  const openNotification = (type: string, data: Record<string, string>) =>
    page.evaluate((notification) => globalThis.phone?.change({ openedNotification: notification }), {
      data: { type, ...data },
    });
  await openNotification("friend_request_sent", { senderId: "7" });
  await expect(page).toHaveURL(/\/users\/7/);
  await openNotification("direct_message", { userId: "8" });
  await expect(page).toHaveURL(/\/users\/8\/dm/);
  // The comparison covers the complete list in its order, so a screen that is reported twice fails
  // the test. The class page that the app started on isn't a change of screen and has no entry.
  expect(await readScreenEvents(page)).toEqual([
    expect.objectContaining({ name: "Explore" }),
    { name: "UserProfile", properties: { userId: 7 } },
    { name: "DirectMessage", properties: { userId: 8 } },
  ]);
});

test("the app shows one alert when it is offline, and continues once it is online again", async ({
  baseURL,
  context,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const sockets = trackSockets(page);
  await openAppAs(page, backend, "member");
  await expect(page.getByRole("tab")).toHaveCount(5);
  await expect.poll(() => sockets.length).toBeGreaterThan(0);
  await waitForFirstLoad(page);

  // The network disappears while the app is in the background, so the app notices it on its
  // return.
  await setAppHidden(page, true);
  await context.setOffline(true);
  await setAppHidden(page, false);
  const alert = page.getByRole("dialog");
  await expect(alert).toContainText("Sorry, we are having trouble accessing the internet");
  await alert.getByRole("button", { exact: true, name: "OK" }).click();
  await expect(alert).toHaveCount(0);
  // The tabs have to outlast the alert. Losing the network must not throw away the data behind
  // them.
  await expect(page.getByRole("tab")).toHaveCount(5);

  await setAppHidden(page, true);
  await context.setOffline(false);
  // Start waiting before the app returns to the foreground, since the request may go out
  // immediately.
  const profileResponse = page.waitForResponse((response) => response.url().endsWith("/me"));
  await setAppHidden(page, false);
  expect((await profileResponse).status()).toBe(200);
  await expect(alert).toHaveCount(0);
});

test("a class page that failed to load is refetched when the app returns to the foreground", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  // Every GraphQL request fails from the start, so the class page has no earlier data to fall back
  // on.
  await page.route("**/graphql", (route) => route.abort());
  // Wait for this request, because the app's background services start one after another. By then, the
  // service that refetches data has started.
  const activitiesRequest = page.waitForRequest(/\/activities$/);
  await openAppAs(page, backend, "member", "/events/12");
  await expect(page.getByRole("button", { name: "Try Again" })).toBeVisible();
  await activitiesRequest;
  // Restore the network before the app changes its state. The refetch is then triggered by the
  // return to the foreground, without a press of "Try Again".
  await page.unroute("**/graphql");
  await setAppHidden(page, true);
  await setAppHidden(page, false);
  const { name } = await backend.readRecord("classes", 12);
  await expect(page.getByRole("heading", { exact: true, name })).toBeVisible();
});

test("after a while in the background, screens keep their data, and each query is refetched only once", async ({
  baseURL,
  context,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const id = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 3600 });
  await bookClass(backend, "member", id);
  const queries: string[] = [];
  page.on("request", (request) => {
    // Requests without a body yield null, which the empty object replaces. Mutations and
    // subscriptions start with another keyword and aren't counted.
    const { operationName, query } = request.postDataJSON() ?? {};
    if (query?.startsWith("query")) queries.push(operationName);
  });
  // The fake clock has to be in place before the app starts its timers. Otherwise fastForward()
  // wouldn't reach them.
  await page.clock.install();
  await page.addInitScript(() => {
    globalThis.phoneState = { permissions: { location: "granted" } };
  });
  await openAppAs(page, backend, "member");
  await waitForFirstLoad(page);
  const openTab = (name: string) => page.getByRole("tab", { name }).click();
  const railHeading = page.getByRole("heading", { name: "Upcoming Livestreams" });
  const bookedClass = page.getByText("First Light Flow");
  await expect(railHeading).toBeVisible();
  await openTab("Saved");
  await bookedClass.click();
  const classPage = page.getByRole("heading", { name: "First Light Flow" });
  await expect(classPage).toBeVisible();
  await page.goBack();
  await expect(classPage).toBeHidden();

  await setAppHidden(page, true);
  // Empties the array in place, because the request listener keeps adding to this same array.
  queries.length = 0;
  await page.clock.fastForward("05:00");
  // The app opens a new socket after ten seconds of silence. This also happens in the background, where
  // browsers keep running timers.
  await page.clock.fastForward("00:10");
  await expect.poll(() => queries).toContain("MySchedule_scheduledClassesFeed");
  // Gives late queries a second to arrive, so that they don't spill into the next measurement.
  await page.waitForTimeout(1000);
  await page.clock.fastForward("00:05");
  queries.length = 0;
  // Delay the requests, as a real network would.
  await interceptRequests(page, "query", async (route) => {
    // This timer runs in the test process, so the page's fake clock doesn't affect it. Overlapping
    // refetches of the same query show up while the first one is still under way.
    await new Promise((resolve) => setTimeout(resolve, 200));
    await route.fallback();
  });
  await setAppHidden(page, false);
  await expect.poll(() => queries).toContain("MySchedule_scheduledClassesFeed");
  await page.waitForTimeout(3000);
  // The set drops repeated names. For [A, B, A] it leaves [A, B], which isn't equal, so any query
  // that ran twice fails the test.
  expect(queries).toEqual([...new Set(queries)]);

  // Without a network, each tab shows data from an earlier minute. The queries contain the current minute,
  // for which there is no data yet.
  await context.setOffline(true);
  await page.clock.fastForward("01:00");
  await openTab("Explore");
  await expect(railHeading).toBeVisible();
  await page.clock.fastForward("01:00");
  await openTab("Saved");
  await page.evaluate(() => phone?.change({ position: { latitude: 38.91, longitude: -77.04 } }));
  await bookedClass.click();
  await expect(classPage).toBeVisible();
});

test("after a lost connection, the app opens a single WebSocket and has missed no notification", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const proxy = await startProxy(backend.apiUrl);
  const sockets: { subscriptions: string[]; isClosed: () => boolean }[] = [];
  // Records each socket along with the subscriptions that are started on it. Both lists are needed
  // at the end, one to count the open sockets and the other to find duplicates.
  page.on("websocket", (socket) => {
    const subscriptions: string[] = [];
    sockets.push({ subscriptions, isClosed: () => socket.isClosed() });
    socket.on("framesent", ({ payload }) => {
      const message = JSON.parse(String(payload));
      if (message.type === "start") subscriptions.push(message.payload.query);
    });
  });
  const listOpenSockets = () => sockets.filter(({ isClosed }) => !isClosed());
  // Swaps just the origin for that of the proxy and keeps the path of the API.
  const apiUrl = backend.apiUrl.replace(new URL(backend.apiUrl).origin, proxy.url);
  // The app receives a copy of the control object with the proxy's address. The original keeps the
  // direct address, so the test can still send friend requests while the phone is disconnected.
  await openAppAs(page, { ...backend, apiUrl }, "member", `${proxy.url}/`);
  await waitForFirstLoad(page);
  const openTwoScreens = async () => {
    await page.getByRole("tab", { name: "Saved" }).click();
    await expect(page.getByRole("heading", { name: "Saved" })).toBeVisible();
    await page.getByRole("tab", { name: "Explore" }).click();
  };
  // Open the screens before the connection is lost, because the browser still has to load their code. This
  // also marks the older notifications as seen.
  await openTwoScreens();
  await expect.poll(() => readBadgeCount(page)).toBe(0);

  proxy.disconnect();
  await expect.poll(listOpenSockets).toEqual([]);
  await openTwoScreens();
  // Sent while the app has no connection, so no socket can deliver it. The badge has to catch up
  // after the reconnect.
  await befriendMember(backend, "newcomer");
  proxy.reconnect();

  await expect.poll(() => readBadgeCount(page)).toBe(1);
  // This one arrives after the reconnect and shows that new notifications are counted again.
  await befriendMember(backend, "manager");
  await expect.poll(() => readBadgeCount(page)).toBe(2);
  // Wait until the socket has reconnected. The badge may already be up to date, because its query was
  // refetched.
  await expect.poll(() => listOpenSockets().length).toBe(1);
  const [socket] = listOpenSockets();
  // The two sizes differ if a query was subscribed to twice on this socket, which could count a
  // notification twice.
  expect(new Set(socket?.subscriptions).size).toBe(socket?.subscriptions.length);

  await pressButton(page, "Maya Brooks");
  await pressButton(page, "Sign Out");
  await page.getByRole("dialog").getByRole("button", { name: "Sign Out" }).click();
  // After signing out, the app must not keep a socket that belongs to the former user.
  await expect.poll(() => socket?.isClosed()).toBe(true);
  proxy.close();
});
