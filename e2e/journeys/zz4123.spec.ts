import { test, type Page } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import { openApp, openSignedIn, planLiveStream, waitForSubscription } from "./support.ts";
const now = () => Math.floor(Date.now() / 1000);
const shot = (page: Page, name: string) => page.screenshot({ path: `/tmp/p4123/${name}.png` });
const log = (page: Page) => {
  page.on("console", (m) => { if (m.type() !== "log" && m.type() !== "info" && !m.text().includes("DISCONN")) console.log("console", m.type(), m.text().slice(0, 300)); });
  page.on("pageerror", (e) => console.log("pageerror", e.message));
};
const findRecording = async (world: any) => {
  const { authToken } = await world.signIn("member");
  const { classesFeed } = await createClient(world.apiUrl, authToken).ask<any>("{ classesFeed(input: { isVideo: true, first: 200 }) { classes { id hasReviewed videos { url duration } } } }");
  return classesFeed.classes.find(({ hasReviewed, videos }: any) => !hasReviewed && videos.length === 3 && videos[0]?.url).id;
};
const state = (page: Page) => page.getByLabel("Video").evaluate((v: HTMLVideoElement) => JSON.stringify({ t: v.currentTime, paused: v.paused, src: v.src.slice(-12), d: v.duration }));
test("lost", async ({ baseURL, page }) => {
  test.setTimeout(200_000);
  const world = await createWorld(baseURL ?? "");
  const id = await findRecording(world);
  log(page);
  await openSignedIn(page, world, "member", `/events/${id}`);
  await page.waitForTimeout(8000);
  console.log("before", await state(page));
  await page.getByLabel("Video").evaluate((v) => v.dispatchEvent(new Event("error")));
  await page.waitForTimeout(5800);
  console.log("after", await state(page));
  // away and back
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByText("Followers").click();
  await page.waitForTimeout(2500);
  await shot(page, "v01");
  console.log("away", await page.locator("video").evaluate((v: HTMLVideoElement) => `${v.currentTime} ${v.paused}`));
  await page.goBack();
  await page.waitForTimeout(1500);
  console.log("back", await state(page));
  await shot(page, "v02");
});
test("hls.js", async ({ baseURL, page }) => {
  test.setTimeout(200_000);
  const world = await createWorld(baseURL ?? "");
  log(page);
  await page.addInitScript(() => { HTMLMediaElement.prototype.canPlayType = () => ""; });
  await planLiveStream(world, 1, { startTime: now() - 60 });
  await world.changeRecord("classes", 1, { liveStreamStartTime: now() - 5, muxLiveStreamStatus: "ACTIVE" });
  await openSignedIn(page, world, "newcomer", "/events/1");
  await page.waitForTimeout(5000);
  console.log("hls", await state(page));
  await page.context().setOffline(true);
  for (let i = 0; i < 5; i++) { await page.waitForTimeout(8000); console.log("hls", i, await state(page)); }
  await page.context().setOffline(false);
  for (let i = 0; i < 3; i++) { await page.waitForTimeout(4000); console.log("hls back", i, await state(page)); }
  await shot(page, "v03");
});
