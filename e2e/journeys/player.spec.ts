import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dropResponses,
  executeAs,
  openApp,
  openAppAs,
  pressPlayerControl,
  scheduleLiveStream,
  sendWithInputMethod,
  signInAtPrompt,
  test,
  waitForSubscription,
} from "./support.ts";

const getNow = () => Math.floor(Date.now() / 1000);

const sendComment = (page: Page, comment: string) =>
  sendWithInputMethod(page.getByRole("textbox", { name: "Comment" }), comment);

test("viewers wait for a live stream, chat while they watch, and see its end", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: getNow() - 60 });
  // With `hasPlannedStatus`, the class lasts until its planned end, even if the stream ends early.
  await backend.changeRecord("classes", classId, { hasPlannedStatus: true });
  const updateStream = async (changes: object) => {
    await backend.changeRecord("classes", classId, changes);
    await backend.pushEvent("liveStreamStatusUpdated", { id: classId, table: "classes" });
  };
  const listInputs = async (operation: string) =>
    (await backend.listRequests())
      .filter(({ name }) => name === operation)
      .map(({ variables }) => (variables as { input: Record<string, unknown> }).input);
  const waitForStatus = (status: string) =>
    expect
      .poll(async () => (await listInputs("EventProfile_setVideoViewStatus")).map((input) => input.status))
      .toContain(status);
  const guestPage = await (await browser.newContext({ baseURL, hasTouch: true })).newPage();
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  await openApp(guestPage, backend, `/events/${classId}`);
  // Wait until both viewers have opened the page. If they came after the start of the stream, the chat would
  // already be open.
  for (const viewerPage of [page, guestPage]) {
    await expect(viewerPage.getByText("Live stream will begin shortly")).toBeVisible();
  }
  for (const viewerId of [getDemoUserId("newcomer"), null]) {
    await waitForSubscription(backend, "EventProfile_liveStreamStatusUpdated", viewerId);
  }
  await waitForStatus("WAITING");

  const liveStreamStartTime = getNow() - 5;
  await updateStream({ liveStreamStartTime, muxLiveStreamStatus: "ACTIVE" });
  for (const viewerPage of [page, guestPage]) {
    await expect(viewerPage.getByLabel("Video")).toBeVisible();
    await viewerPage.getByRole("button", { name: "Stream Chat" }).click();
  }
  await dropResponses(page, "leaveCommentOnVideo");
  await sendComment(page, "Hi");
  await page.getByRole("button", { name: "💪" }).click();
  for (const viewerPage of [page, guestPage])
    await expect(viewerPage.getByText("Hi", { exact: true })).toBeVisible();

  await sendComment(guestPage, "Hello");
  await signInAtPrompt(guestPage, demoAccounts.manager.phoneNumber);
  await expect(guestPage.getByRole("textbox", { name: "Comment" })).toHaveValue("Hello");
  await guestPage.getByRole("textbox", { name: "Comment" }).press("Enter");
  await expect(page.getByText("Hello", { exact: true })).toBeVisible();
  // The text field is empty again, because the comment was sent. Only the response was lost.
  await expect(page.getByRole("textbox", { name: "Comment" })).toHaveValue("");
  await expect(page.getByRole("dialog")).toBeHidden();

  // Simulate an iPhone's browser. It doesn't play a new video until the user presses a button.
  await guestPage.evaluate(() => {
    HTMLMediaElement.prototype.play = () => Promise.reject(new DOMException("", "NotAllowedError"));
  });
  await guestPage.getByLabel("Video").dispatchEvent("ended");
  await expect(guestPage.getByRole("button", { exact: true, name: "Play" })).toBeVisible();
  await pressPlayerControl(guestPage, "Back");
  await expect(guestPage.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");

  await waitForStatus("LEFT");
  // The app sends the id that the server has given to this guest.
  const views = await listInputs("EventProfile_setVideoViewStatus");
  expect(views.find(({ status }) => status === "LEFT")?.anonymousUserId).toEqual(expect.any(String));

  await waitForStatus("WATCHING");
  await updateStream({ liveStreamEndTime: getNow(), muxLiveStreamStatus: "IDLE" });
  // Speed up the video, because the app first plays the rest of the stream.
  await page.getByLabel("Video").evaluate((video: HTMLVideoElement) => {
    video.playbackRate = 4;
  });
  await expect(page.getByRole("dialog", { name: "Review class" })).toBeVisible();
  await expect(page.getByText("Live stream has ended")).toBeVisible();
  const [comment] = await listInputs("EventProfile_PortraitComments_leaveCommentOnVideo");
  expect(comment).toMatchObject({ comment: "Hi", id: classId });
  expect(comment?.elapsedSeconds).toBeGreaterThanOrEqual(5);
});

test("in full screen, both the chat and the player's controls below it can be used", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: getNow() - 60 });
  for (const field of ["createLiveStream", "endLiveStream"]) {
    await executeAs(
      backend,
      "instructor",
      `mutation { ${field}(input: { classId: ${classId} }) { id } }`,
      {},
    );
  }
  await openAppAs(page, backend, "instructor", `/events/${classId}`);
  await expect(page.getByLabel("Video")).toBeVisible();
  await pressPlayerControl(page, "Full screen");
  await page.setViewportSize({ width: 844, height: 390 });
  const comment = page.getByRole("textbox", { exact: true, name: "Comment" });
  await comment.fill("Once more");
  // Pause the video without the player's own button, as a phone call does.
  await page.getByLabel("Video").evaluate((video: HTMLVideoElement) => video.pause());
  await pressPlayerControl(page, "Play");
  await pressPlayerControl(page, "Pause");
  const positionSlider = page.getByRole("slider", { name: "Position" });
  await positionSlider.click({ position: { x: 400, y: 12 } });
  await expect
    .poll(async () => Number(await positionSlider.getAttribute("aria-valuenow")))
    .toBeGreaterThan(30);
  const cdpSession = await page.context().newCDPSession(page);
  const { x = 0, y = 0 } = (await positionSlider.boundingBox()) ?? {};
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...xPositions: number[]) =>
    cdpSession.send("Input.dispatchTouchEvent", {
      touchPoints: xPositions.map((xPosition) => ({ x: xPosition, y: y + 12 })),
      type,
    });
  await touch("touchStart", x + 100);
  // Drag to the left edge of the screen.
  await touch("touchMove", 0);
  await touch("touchEnd");
  await expect(positionSlider).toHaveAttribute("aria-valuenow", "0");
  // The controls disappear by themselves while the video plays.
  await pressPlayerControl(page, "Play");
  await page.getByRole("button", { name: "💪" }).click();
  await expect(page.getByText("💪")).toHaveCount(2);

  // The back button exits full screen before it leaves the page.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goBack();
  await expect(page.getByRole("heading", { name: "First Light Flow" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Leave full screen" })).toBeHidden();
  await expect(comment).toHaveValue("Once more");
  // On Android, Chrome itself exits full screen when the user presses the back button.
  await pressPlayerControl(page, "Full screen");
  await page.waitForFunction(() => document.fullscreenElement);
  await page.evaluate(() => document.exitFullscreen());
  await expect(page.getByRole("heading", { name: "First Light Flow" })).toBeVisible();

  // The player returns to the start when the recording ends. A new comment still gets the time of the end.
  await pressPlayerControl(page, "Pause");
  const { width = 0 } = (await positionSlider.boundingBox()) ?? {};
  await positionSlider.click({ position: { x: width - 1, y: 12 } });
  await pressPlayerControl(page, "Play");
  await page.getByRole("dialog", { name: "Review class" }).getByRole("button", { name: "Close" }).click();
  await expect(positionSlider).toHaveAttribute("aria-valuenow", "0");
  await comment.press("Enter");
  await expect(page.getByText("1:05", { exact: true })).toBeVisible();
  await expect(page.getByText("💪")).toHaveCount(2);
});

test("on the web site, a low window has room for the chat, and a mouse brings back the controls in full screen", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: getNow() - 60 });
  const input = `input: { classId: ${classId} }`;
  await executeAs(backend, "instructor", `mutation { createLiveStream(${input}) { id } }`, {});
  await openAppAs(page, backend, "newcomer", `/events/${classId}?platform=web`);
  const commentField = page.getByRole("textbox", { exact: true, name: "Comment" });
  await sendComment(page, "Hi");
  await commentField.fill("Hello");
  for (const [width, height] of [
    [667, 375],
    [853, 533],
    [1280, 800],
  ] as const) {
    await page.setViewportSize({ width, height });
    for (const element of [page.getByLabel("Video"), page.getByText("Hi", { exact: true }), commentField]) {
      await expect(element).toBeInViewport({ ratio: 1 });
    }
  }
  await expect(commentField).toHaveValue("Hello");

  await pressPlayerControl(page, "Play");
  await pressPlayerControl(page, "Full screen");
  const pauseButton = page.getByRole("button", { exact: true, name: "Pause" });
  await expect(pauseButton).toBeHidden();
  await page.mouse.move(300, 200);
  await expect(pauseButton).toBeVisible();
  // The chat can be used although the controls are visible.
  await page.getByRole("button", { name: "💪" }).click();
  await expect(page.getByText("💪")).toHaveCount(2);
  await expect(pauseButton).toBeVisible();
  await page.getByRole("button", { name: "Leave full screen" }).click();
  await expect(page.getByRole("heading", { name: "First Light Flow" })).toBeVisible();
});
