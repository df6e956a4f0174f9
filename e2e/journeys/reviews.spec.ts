import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import {
  dismissAlert,
  dropResponses,
  executeAs,
  openApp,
  openAppAs,
  pressButton,
  pressPlayerControl,
  scheduleLiveStream,
  signInAtPrompt,
  test,
} from "./support.ts";

type Recording = { id: number; hasReviewed: boolean; videos: object[] };

/**
 * Returns the id of a recording in three parts that the member hasn't reviewed. The member can watch it,
 * because they subscribe to its instructor.
 */
const prepareRecording = async (backend: BackendControl): Promise<number> => {
  const { authToken } = await backend.signIn("member");
  const { classesFeed } = await createClient(backend.apiUrl, authToken).execute<{
    classesFeed: { classes: Recording[] };
  }>("{ classesFeed(input: { isVideo: true, first: 200 }) { classes { id hasReviewed videos { id } } } }");
  const recording = classesFeed.classes.find(
    ({ hasReviewed, videos }) => !hasReviewed && videos.length === 3,
  );
  if (!recording)
    throw new Error("The sandbox has no recording in three parts that the member hasn't reviewed");
  await backend.changeRecord("classes", recording.id, { instructorId: getDemoUserId("instructor") });
  return recording.id;
};

const countReviews = async (backend: BackendControl): Promise<number> =>
  (await backend.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => field === "leaveClassReview").length;

/** Waits until the video plays. Only then does it count as watched. */
const waitForPlayback = (page: Page) =>
  expect
    .poll(() => page.getByLabel("Video").evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(1);

const getReviewForm = (page: Page) => page.getByRole("dialog", { name: "Review class" });

const fillReviewForm = async (page: Page, feedback: string) => {
  const form = getReviewForm(page);
  await form.getByRole("radio", { name: "5 stars" }).first().click();
  await form.getByRole("textbox").fill(feedback);
};

test("a guest logs in to review a class, and closing the form later doesn't change the review", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, `/events/${await prepareRecording(backend)}/reviews`);
  const writeButton = page.getByRole("button", { name: "Write a review" });
  await writeButton.click();
  await signInAtPrompt(page, demoAccounts.member.phoneNumber);
  await writeButton.click();
  await fillReviewForm(page, "My new favourite hour");
  await backend.rejectNext("leaveClassReview", "Not now");
  const doneButton = page.getByRole("button", { exact: true, name: "Done" });
  await doneButton.click();
  await dismissAlert(page, "Your review wasn’t saved");
  await dropResponses(page, "leaveClassReview");
  await doneButton.click();
  await expect(page.getByText("“My new favourite hour”")).toBeVisible();

  const reviewsTotal = await countReviews(backend);
  // Close the review form twice without sending a review. By the second time, the server would have received
  // a review from the first time.
  for (const _ of ["first", "second"]) {
    await page.getByRole("button", { name: "Edit your review" }).click();
    await expect(page.getByRole("textbox")).toHaveValue("My new favourite hour");
    await pressButton(page, "Close");
    await expect(getReviewForm(page)).toBeHidden();
  }
  expect(await countReviews(backend)).toBe(reviewsTotal);
});

test("the parts of a recording play one after another, and a viewer is asked for a review only once", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const path = `/events/${await prepareRecording(backend)}`;
  const video = page.getByLabel("Video");
  const watchRecording = async () => {
    await waitForPlayback(page);
    await page.clock.fastForward("03:00");
  };
  await page.clock.install();
  await openAppAs(page, backend, "member", path);
  await watchRecording();
  await pressPlayerControl(page, "Forward 15 seconds");
  await expect(video).toHaveAttribute("src", /workout/);
  // Pause the video, so that the controls stay visible.
  await pressPlayerControl(page, "Pause");
  const sliderBox = await page.getByRole("slider", { name: "Position" }).boundingBox();
  if (!sliderBox) throw new Error("The player's progress bar isn't visible");
  await page.mouse.move(sliderBox.x + sliderBox.width / 2, sliderBox.y + sliderBox.height / 2);
  await page.mouse.down();
  await page.mouse.move(sliderBox.x + sliderBox.width * 0.9, sliderBox.y + sliderBox.height / 2, {
    steps: 5,
  });
  await page.mouse.up();
  await expect(video).toHaveAttribute("src", /coolDown/);
  await pressPlayerControl(page, "Play");

  await pressPlayerControl(page, "Back");
  await fillReviewForm(page, "Worth every minute");
  await expect(video).toHaveJSProperty("paused", true);
  await pressButton(page, "Done");
  await expect(page).toHaveURL(/\/explore/);
  expect(await countReviews(backend)).toBe(1);

  await openApp(page, backend, path);
  await watchRecording();
  await pressPlayerControl(page, "Back");
  await expect(page).toHaveURL(/\/explore/);
});

const checkIn = async (backend: BackendControl, account: "instructor" | "member", gymId: number) => {
  await backend.changeRecord("gyms", gymId, { allowFreeCheckins: true, isOpen: true });
  await executeAs(backend, account, "mutation ($input: CheckinInput!) { checkin(input: $input) { id } }", {
    input: { dependentIds: [], gymId, onlyDependents: false },
  });
};

const getDetailsDialog = (page: Page) => page.getByRole("dialog", { name: "Activity Details" });

/** Returns the orientation to which the app has locked the phone's screen. */
const getOrientationLock = (page: Page) =>
  page.evaluate(() => phone?.calls.findLast(({ service }) => service === "orientation")?.input);

test("a video pauses below a modal, and the prompt for details of a visit waits until a review is finished", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const path = `/events/${await prepareRecording(backend)}`;
  const video = page.getByLabel("Video");
  const details = getDetailsDialog(page);
  await checkIn(backend, "member", 1);
  await page.clock.install();
  await openAppAs(page, backend, "member", path);
  await waitForPlayback(page);
  await pressPlayerControl(page, "Full screen");
  await expect.poll(() => getOrientationLock(page)).toBe("LANDSCAPE");
  await page.clock.fastForward("11:00");
  await expect(details).toBeVisible();
  await expect(video).toHaveJSProperty("paused", true);
  expect(await getOrientationLock(page)).toBe("PORTRAIT");
  // After the details of the visit, the app asks for a rating in the app store.
  for (const name of ["Save Activity", "No", "OK"]) await pressButton(page, name);
  await expect(details).toBeHidden();
  await expect(video).toHaveJSProperty("paused", false);
  await pressPlayerControl(page, "Leave full screen");

  await pressPlayerControl(page, "Back");
  await fillReviewForm(page, "Worth every minute");
  const checkinsResponse = page.waitForResponse(
    (response) => response.request().postData()?.includes("checkinsFeedQuery") ?? false,
  );
  // The app doesn't ask for the details of this visit until the review is finished.
  await checkIn(backend, "member", 2);
  await checkinsResponse;
  await page.clock.fastForward("01:00");
  await expect(details).toBeHidden();
  await getReviewForm(page).getByRole("button", { name: "Done" }).click();
  await expect(details).toBeVisible();
});

test("the prompt for details of a visit doesn't interrupt a broadcast", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 600 });
  await checkIn(backend, "instructor", 1);
  await page.clock.install();
  await openAppAs(page, backend, "instructor", `/instructorMode/events/${classId}/profile`, "INSTRUCTOR");
  await pressButton(page, "Enter Studio");
  await expect.poll(() => getOrientationLock(page)).toBe("LANDSCAPE-RIGHT");
  await page.clock.fastForward("11:00");
  await page.clock.fastForward("01:00");
  await expect(getDetailsDialog(page)).toBeHidden();
  await page.goBack();
  await expect(getDetailsDialog(page)).toBeVisible();
});
