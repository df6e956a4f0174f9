import { expect } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { openApp, openSignedIn, planLiveStream } from "./support";
import { test } from "./support.ts";

const VENUE_CLASS_ID = 1;
/** It is open and has something to say about it. */
const OPEN_VENUE_ID = 3;

test("a browser that lacks some functions starts in the theme that was chosen by the keyboard", async ({
  baseURL,
  page,
}) => {
  await page.addInitScript(() => {
    Reflect.deleteProperty(window, "requestIdleCallback");
    Reflect.deleteProperty(window, "cancelIdleCallback");
    Reflect.deleteProperty(URL, "canParse");
  });
  await openApp(page, await createWorld(baseURL ?? ""), "/themeSettings");
  const dark = page.getByRole("radio", { name: "Dark" });
  await dark.focus();
  await page.keyboard.press("Space");
  await expect(dark).toBeChecked();

  const mark = page.getByRole("img", { name: "Quorvale" });
  await expect(mark).toBeHidden();
  let start = () => {};
  const isStarted = new Promise<void>((resolve) => {
    start = resolve;
  });
  await page.route("**/_expo/**", async (route) => {
    await isStarted;
    await route.continue();
  });
  await page.reload({ waitUntil: "commit" });
  await expect(mark).toBeVisible();
  await expect(page.locator("html")).toHaveCSS("background-color", "rgb(0, 0, 0)");
  start();
  await expect(dark).toBeChecked();
  await expect(mark).toBeHidden();
});

test("a share link opens where it was pasted, and one that ends an outside page in the app", async ({
  baseURL,
  context,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  const startTime = Math.floor(Date.now() / 1000) + 86_400;
  const classId = await planLiveStream(world, { startTime });
  const payload = JSON.stringify({ classId });
  const link = `${baseURL}/link?${new URLSearchParams({ payload, route: "event-profile" })}`;
  await world.changeRecord("gyms", OPEN_VENUE_ID, { scheduleURL: link });
  await world.changeRecord("classes", VENUE_CLASS_ID, {
    endTime: startTime + 3600,
    gymId: OPEN_VENUE_ID,
    isCancelled: false,
    startTime,
  });
  await openSignedIn(page, world, "member", `/events/${VENUE_CLASS_ID}`);
  const schedule = page.getByText("For latest scheduling information");
  await expect(schedule).toBeVisible();

  const secondTab = await context.newPage();
  await secondTab.goto(`${link}&API_URL=${world.apiUrl}`);
  await expect(secondTab.getByText("First Light Flow").first()).toBeVisible();
  await expect(schedule).toBeVisible();

  await secondTab.goto("/settings");

  const outsidePage = context.waitForEvent("page");
  await schedule.click();
  await expect(page.getByText("First Light Flow").first()).toBeVisible();
  await expect.poll(async () => (await outsidePage).isClosed()).toBe(true);
  await expect(secondTab.getByRole("heading", { name: "Settings" })).toBeVisible();
});
