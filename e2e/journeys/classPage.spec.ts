import { expect, type Page, test } from "@playwright/test";
import { createWorld, type WorldControl } from "@quorvale/sandbox/src/control.ts";
import { openApp } from "./support.ts";

const CLASS_ID = 1;

const now = () => Math.floor(Date.now() / 1000);

const venueClass = { format: "IN_PERSON", gymId: 1, instructorId: null, name: "Morning Flow" } as const;

/** An online class that waits for its instructor. */
const coming = () =>
  ({
    endTime: now() + 3600,
    format: "LIVE_STREAM",
    gymId: null,
    instructorId: 4,
    isCancelled: false,
    liveStreamEndTime: null,
    liveStreamStartTime: null,
    name: "Evening Stretch",
    startTime: now(),
  }) as const;

const openClass = (page: Page, world: WorldControl, id: number) => openApp(page, world, `/events/${id}`);

test("a class opened by its address leads back to Explore", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await world.changeRecord("classes", CLASS_ID, venueClass);
  await openClass(page, world, CLASS_ID);
  await expect(page.getByRole("heading", { name: "Morning Flow" })).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});

test("a class goes live and ends while its page is open", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  const report = async (changes: Parameters<typeof world.changeRecord<"classes">>[2]) => {
    await world.changeRecord("classes", CLASS_ID, changes);
    await world.pushEvent("liveStreamStatusUpdated", { id: CLASS_ID, table: "classes" });
  };
  await world.changeRecord("classes", CLASS_ID, coming());
  await openClass(page, world, CLASS_ID);
  await expect(page.getByText(/• \d+ Waiting$/)).toBeVisible();

  await report({ liveStreamStartTime: now(), muxLiveStreamStatus: "ACTIVE" });
  await expect(page.getByText(/• \d+ Watching$/)).toBeVisible();

  await report({ liveStreamEndTime: now(), muxLiveStreamStatus: "IDLE" });
  await expect(page.getByText(/• \d+ Views?$/)).toBeVisible();
  // Whoever came for the live stream isn't asked to pay for what they have just seen.
  await expect(page.getByText(/^Subscribe to/)).toBeHidden();
  await page.reload();
  await expect(page.getByText("Subscribe to Ines to attend their on-demand classes")).toBeVisible();
});

test("an unknown class shows the way to another place", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await openClass(page, world, 999_999);
  await expect(page.getByRole("heading", { name: "Page not found" })).toBeVisible();
  await page.getByRole("button", { name: "Click here to go somewhere better" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});
