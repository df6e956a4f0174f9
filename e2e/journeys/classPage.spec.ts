import { expect, test } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { openApp, planLiveStream, waitForSubscription } from "./support.ts";

const CLASS_ID = 1;

test("a class opened by its address leads back to Explore", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await world.changeRecord("classes", CLASS_ID, { gymId: 1, instructorId: null, name: "Morning Flow" });
  await openApp(page, world, `/events/${CLASS_ID}`);
  await expect(page.getByRole("heading", { name: "Morning Flow" })).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});

test("a class goes live and ends while its page is open", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  const report = async (changes: object) => {
    await world.changeRecord("classes", CLASS_ID, changes);
    await world.pushEvent("liveStreamStatusUpdated", { id: CLASS_ID, table: "classes" });
  };
  const isListening = waitForSubscription(page, "EventProfile_liveStreamStatusUpdated");
  const now = Math.floor(Date.now() / 1000);
  await planLiveStream(world, CLASS_ID, { startTime: now });
  await openApp(page, world, `/events/${CLASS_ID}`);
  await expect(page.getByText(/• \d+ Waiting$/)).toBeVisible();
  await isListening;

  await report({ liveStreamStartTime: now, muxLiveStreamStatus: "ACTIVE" });
  await expect(page.getByText(/• \d+ Watching$/)).toBeVisible();

  await report({ liveStreamEndTime: now, muxLiveStreamStatus: "IDLE" });
  await expect(page.getByText(/• \d+ Views?$/)).toBeVisible();
  // Whoever came for the live stream isn't asked to pay for what they have just seen.
  await expect(page.getByText(/^Subscribe to/)).toBeHidden();
  await page.reload();
  await expect(page.getByText("Subscribe to Ines to attend their on-demand classes")).toBeVisible();
});

test("an unknown class shows the way to another place", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await openApp(page, world, "/events/999999");
  await expect(page.getByRole("heading", { name: "Page not found" })).toBeVisible();
  await page.getByRole("button", { name: "Click here to go somewhere better" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});
