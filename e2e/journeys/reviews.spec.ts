import { expect, type Page, test } from "@playwright/test";
import { demoAccounts } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createWorld, type WorldControl } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import { dismiss, openApp, openSignedIn, signInWhenAsked } from "./support.ts";

type Recording = { id: number; hasReviewed: boolean; videos: { url: string | null }[] };

/** A recording in three parts which the member may watch, and hasn't reviewed. */
const findRecording = async (world: WorldControl): Promise<number> => {
  const { authToken } = await world.signIn("member");
  const { classesFeed } = await createClient(world.apiUrl, authToken).ask<{
    classesFeed: { classes: Recording[] };
  }>("{ classesFeed(input: { isVideo: true, first: 200 }) { classes { id hasReviewed videos { url } } } }");
  const recording = classesFeed.classes.find(
    ({ hasReviewed, videos }) => !hasReviewed && videos.length === 3 && videos[0]?.url,
  );
  if (!recording) throw new Error("The member may watch no such recording");
  return recording.id;
};

const countReviews = async (world: WorldControl): Promise<number> =>
  (await world.listRequests()).flatMap(({ fields }) => fields).filter((field) => field === "leaveClassReview")
    .length;

const getForm = (page: Page) => page.getByRole("dialog", { name: "Review class" });

const fillForm = async (page: Page, feedback: string) => {
  const form = getForm(page);
  await form.getByRole("radio", { name: "5 stars" }).first().click();
  await form.getByRole("textbox").fill(feedback);
};

test("a guest signs in to review a class, and closing the form later changes nothing", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await openApp(page, world, `/events/${await findRecording(world)}/reviews`);
  const write = page.getByRole("button", { name: "Write a review" });
  await write.click();
  await signInWhenAsked(page, demoAccounts.member.phoneNumber);
  await write.click();
  await fillForm(page, "My new favourite hour");
  await world.refuseNext("leaveClassReview", "Not now");
  const done = page.getByRole("button", { name: "Done" });
  await done.click();
  await dismiss(page, "Your review wasn’t saved");
  await done.click();
  await expect(page.getByText("“My new favourite hour”")).toBeVisible();

  const reviewsTotal = await countReviews(world);
  // The second look gives the first one time to do harm.
  for (const _ of ["first", "second"]) {
    await page.getByRole("button", { name: "Edit your review" }).click();
    await expect(page.getByRole("textbox")).toHaveValue("My new favourite hour");
    await page.getByRole("button", { name: "Close" }).click();
    await expect(getForm(page)).toBeHidden();
  }
  expect(await countReviews(world)).toBe(reviewsTotal);
});

test("a recording's parts follow each other, and whoever has watched is asked for a review once", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  const path = `/events/${await findRecording(world)}`;
  const video = page.getByLabel("Video");
  const press = async (name: string) => {
    // The controls go after a few seconds.
    await page.clock.fastForward("00:05");
    await page.getByRole("button", { name: "Show controls" }).click();
    await page.getByRole("button", { exact: true, name }).click();
  };
  const watch = async () => {
    await expect(page.getByRole("slider", { name: "Position" })).toHaveAttribute("aria-valuenow", /[1-9]/);
    await page.clock.fastForward("03:00");
  };
  await page.clock.install();
  await openSignedIn(page, world, "member", path);
  await watch();
  await press("Forward 15 seconds");
  await expect(video).toHaveAttribute("src", /workout/, { timeout: 20_000 });
  await press("Forward 15 seconds");
  const bar = await page.getByRole("slider", { name: "Position" }).boundingBox();
  if (!bar) throw new Error("The bar is gone");
  await page.mouse.move(bar.x + bar.width / 2, bar.y + bar.height / 2);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width * 0.9, bar.y + bar.height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(video).toHaveAttribute("src", /coolDown/);

  await press("Back");
  await fillForm(page, "Worth every minute");
  await expect(video).toHaveJSProperty("paused", true);
  await page.getByRole("button", { name: "Done" }).click();
  await expect(page).toHaveURL(/\/explore/);
  expect(await countReviews(world)).toBe(1);

  await openApp(page, world, path);
  await watch();
  await press("Back");
  await expect(page).toHaveURL(/\/explore/);
});
