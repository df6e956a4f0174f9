import { expect, type Page, test } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { actAs, followSockets, openSignedIn } from "./support.ts";

/** The screen events that the app has sent, as the simulated phone notes them. */
const readScreenEvents = (page: Page) =>
  page.evaluate(() =>
    globalThis.phone?.calls
      .filter(({ service, name }) => service === "analytics" && name === "screen")
      .map(({ input }) => input),
  );

/** Sends the app to the background or brings it back. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    const state = hidden ? "hidden" : "visible";
    Object.defineProperty(document, "visibilityState", { configurable: true, value: state });
    document.dispatchEvent(new Event("visibilitychange"));
  }, isHidden);

test.describe("each platform has its own start", () => {
  for (const [platform, isFramed] of [
    ["android", true],
    ["ios", true],
    ["web", false],
  ] as const) {
    test(platform, async ({ baseURL, page }) => {
      const world = await createWorld(baseURL ?? "");
      await page.setViewportSize({ width: 1100, height: 800 });
      await page.goto(`/?platform=${platform}&API_URL=${world.apiUrl}`);
      const frame = page.getByTitle("Quorvale on a phone");
      await expect(frame).toHaveCount(isFramed ? 1 : 0);
      const app = isFramed ? frame.contentFrame() : page;
      await expect(app.getByRole("heading").first()).toBeVisible();
      const platforms = (await world.listRequests()).map(({ headers }) => headers.deviceplatform);
      expect(platforms).toContain(platform === "ios" ? "ios" : "android");
    });
  }
});

test("a member's badge follows the notifications until another tab marks them as seen", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await openSignedIn(page, world, "member");
  await expect(page.getByRole("tab")).toHaveCount(5);
  const activity = page.getByRole("tab", { name: /^Activity/ });
  const readBadge = async () =>
    Number(/\d+/.exec((await activity.getAttribute("aria-label")) ?? "")?.[0] ?? 0);
  await expect.poll(readBadge).toBeGreaterThan(0);
  const count = await readBadge();

  await actAs(
    world,
    "newcomer",
    "mutation ($input: SendFriendRequestsInput!) { sendFriendRequests(input: $input) { id } }",
    {
      input: { recipientIds: [(await world.signIn("member")).userId] },
    },
  );
  await expect.poll(readBadge).toBe(count + 1);

  await activity.click();
  await expect(activity).toHaveAttribute("aria-selected", "true");
  expect(await readBadge()).toBe(count + 1);
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect.poll(readBadge).toBe(0);
});

test("a link opens its page, and each change of screen is reported once", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await openSignedIn(page, world, "member", "/events/12");
  const back = page.getByRole("button", { name: "Back" });
  await back.click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");

  const open = (type: string, data: Record<string, string>) =>
    page.evaluate((notification) => globalThis.phone?.change({ openedNotification: notification }), {
      data: { type, ...data },
    });
  await open("friend_request_sent", { senderId: "7" });
  await expect(page).toHaveURL(/\/users\/7/);
  await open("direct_message", { userId: "8" });
  await expect(page).toHaveURL(/\/users\/8\/dm/);
  expect(await readScreenEvents(page)).toEqual([
    expect.objectContaining({ name: "Explore" }),
    { name: "UserProfile", properties: { userId: 7 } },
    { name: "DirectMessage", properties: { userId: 8 } },
  ]);
});

test("without its server the app says so once, and goes on when it is back", async ({
  baseURL,
  context,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  const sockets = followSockets(page);
  await openSignedIn(page, world, "member");
  await expect(page.getByRole("tab")).toHaveCount(5);
  await expect.poll(() => sockets.length).toBeGreaterThan(0);
  // The end of the first load, which would otherwise fail as well.
  await page.waitForFunction(() => globalThis.phone?.calls.some(({ name }) => name === "identify"));

  await setHidden(page, true);
  await context.setOffline(true);
  await setHidden(page, false);
  const alert = page.getByRole("dialog");
  await expect(alert).toContainText("Sorry, we are having trouble accessing the internet");
  await alert.getByRole("button", { name: "OK" }).click();
  await expect(alert).toHaveCount(0);
  await expect(page.getByRole("tab")).toHaveCount(5);

  await setHidden(page, true);
  await context.setOffline(false);
  const load = page.waitForResponse((response) => response.url().endsWith("/me"));
  await setHidden(page, false);
  expect((await load).status()).toBe(200);
  await expect(alert).toHaveCount(0);
});
