import { expect, type Page } from "@playwright/test";
import { demoAccounts, demoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import {
  actAs,
  dismiss,
  dropResponses,
  openApp,
  openSignedIn,
  planLiveStream,
  press,
  pressControl,
  signInWhenAsked,
  test,
} from "./support.ts";

type Recording = { id: number; hasReviewed: boolean; videos: object[] };

/** A recording in three parts of an instructor whom the member pays. The member hasn't reviewed it. */
const giveRecording = async (backend: BackendControl): Promise<number> => {
  const { authToken } = await backend.signIn("member");
  const { classesFeed } = await createClient(backend.apiUrl, authToken).ask<{
    classesFeed: { classes: Recording[] };
  }>("{ classesFeed(input: { isVideo: true, first: 200 }) { classes { id hasReviewed videos { id } } } }");
  const recording = classesFeed.classes.find(
    ({ hasReviewed, videos }) => !hasReviewed && videos.length === 3,
  );
  if (!recording) throw new Error("There is no such recording");
  await backend.changeRecord("classes", recording.id, { instructorId: demoUserId("instructor") });
  return recording.id;
};

const countReviews = async (backend: BackendControl): Promise<number> =>
  (await backend.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => field === "leaveClassReview").length;

/** Only a film that moves counts as watched. */
const waitForFilm = (page: Page) =>
  expect
    .poll(() => page.getByLabel("Video").evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(1);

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
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, `/events/${await giveRecording(backend)}/reviews`);
  const write = page.getByRole("button", { name: "Write a review" });
  await write.click();
  await signInWhenAsked(page, demoAccounts.member.phoneNumber);
  await write.click();
  await fillForm(page, "My new favourite hour");
  await backend.rejectNext("leaveClassReview", "Not now");
  const done = page.getByRole("button", { name: "Done" });
  await done.click();
  await dismiss(page, "Your review wasn’t saved");
  await dropResponses(page, "leaveClassReview");
  await done.click();
  await expect(page.getByText("“My new favourite hour”")).toBeVisible();

  const reviewsTotal = await countReviews(backend);
  // The second look gives the first one time to do harm.
  for (const _ of ["first", "second"]) {
    await page.getByRole("button", { name: "Edit your review" }).click();
    await expect(page.getByRole("textbox")).toHaveValue("My new favourite hour");
    await page.getByRole("button", { name: "Close" }).click();
    await expect(getForm(page)).toBeHidden();
  }
  expect(await countReviews(backend)).toBe(reviewsTotal);
});

test("a recording's parts follow each other, and whoever has watched is asked for a review once", async ({
  baseURL,
  page,
}) => {
  // The film plays twice, and a part of it to its end.
  test.setTimeout(120_000);
  const backend = await createBackend(baseURL ?? "");
  const path = `/events/${await giveRecording(backend)}`;
  const video = page.getByLabel("Video");
  const watch = async () => {
    await waitForFilm(page);
    await page.clock.fastForward("03:00");
  };
  await page.clock.install();
  await openSignedIn(page, backend, "member", path);
  await watch();
  await pressControl(page, "Forward 15 seconds");
  await expect(video).toHaveAttribute("src", /workout/, { timeout: 20_000 });
  // Over a video that is paused the controls stay.
  await pressControl(page, "Pause");
  const bar = await page.getByRole("slider", { name: "Position" }).boundingBox();
  if (!bar) throw new Error("The bar is gone");
  await page.mouse.move(bar.x + bar.width / 2, bar.y + bar.height / 2);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width * 0.9, bar.y + bar.height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(video).toHaveAttribute("src", /coolDown/);
  await pressControl(page, "Play");

  await pressControl(page, "Back");
  await fillForm(page, "Worth every minute");
  await expect(video).toHaveJSProperty("paused", true);
  await page.getByRole("button", { name: "Done" }).click();
  await expect(page).toHaveURL(/\/explore/);
  expect(await countReviews(backend)).toBe(1);

  await openApp(page, backend, path);
  await watch();
  await pressControl(page, "Back");
  await expect(page).toHaveURL(/\/explore/);
});

const visit = async (backend: BackendControl, account: "instructor" | "member", gymId: number) => {
  await backend.changeRecord("gyms", gymId, { allowFreeCheckins: true, isOpen: true });
  await actAs(backend, account, "mutation ($input: CheckinInput!) { checkin(input: $input) { id } }", {
    input: { dependentIds: [], gymId, onlyDependents: false },
  });
};

const getDetails = (page: Page) => page.getByRole("dialog", { name: "Activity Details" });

/** How the app holds the phone's screen. */
const getLock = (page: Page) =>
  page.evaluate(() => phone?.calls.findLast(({ service }) => service === "orientation")?.input);

test("a film waits below each window, and a visit that is due for the end of a review", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const path = `/events/${await giveRecording(backend)}`;
  const video = page.getByLabel("Video");
  const details = getDetails(page);
  await visit(backend, "member", 1);
  await page.clock.install();
  await openSignedIn(page, backend, "member", path);
  await waitForFilm(page);
  await pressControl(page, "Full screen");
  await expect.poll(() => getLock(page)).toBe("LANDSCAPE");
  await page.clock.fastForward("11:00");
  await expect(details).toBeVisible();
  await expect(video).toHaveJSProperty("paused", true);
  expect(await getLock(page)).toBe("PORTRAIT");
  // The rating question comes after it.
  for (const name of ["Save Activity", "No", "OK"]) await press(page, name);
  await expect(details).toBeHidden();
  await expect(video).toHaveJSProperty("paused", false);
  await pressControl(page, "Leave full screen");

  await pressControl(page, "Back");
  await fillForm(page, "Worth every minute");
  const isHeard = page.waitForResponse(
    (response) => response.request().postData()?.includes("checkinsFeedQuery") ?? false,
  );
  // By now the phone's clock is so far ahead that it is due at once.
  await visit(backend, "member", 2);
  await isHeard;
  await page.clock.fastForward("01:00");
  await expect(details).toBeHidden();
  await getForm(page).getByRole("button", { name: "Done" }).click();
  await expect(details).toBeVisible();
});

test("a visit that is due doesn't come over a broadcast", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await planLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 600 });
  await visit(backend, "instructor", 1);
  await page.clock.install();
  await openSignedIn(page, backend, "instructor", `/instructorMode/events/${classId}/profile`, "INSTRUCTOR");
  await press(page, "Enter Studio");
  await expect.poll(() => getLock(page)).toBe("LANDSCAPE");
  await page.clock.fastForward("11:00");
  await page.clock.fastForward("01:00");
  await expect(getDetails(page)).toBeHidden();
  await page.goBack();
  await expect(getDetails(page)).toBeVisible();
});
