import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  composeAndSend,
  dropResponses,
  executeAs,
  openApp,
  openAppAs,
  pressPlayerControl,
  scheduleLiveStream,
  signInAtPrompt,
  test,
  waitForSubscription,
} from "./support.ts";

const getNow = () => Math.floor(Date.now() / 1000);

const sendComment = (page: Page, comment: string) =>
  composeAndSend(page.getByRole("textbox", { name: "Comment" }), comment);

test("people wait for a live stream, talk while they watch, and see its end", async ({
  baseURL,
  browser,
  page,
}) => {
  // The page reports every 7.5 seconds only, and the last pictures are on their way for a while.
  test.setTimeout(180_000);
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: getNow() - 60 });
  // It will end long before its time.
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
  // Whoever comes after the start finds the chat open.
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
  // What was said though its answer got lost isn't given back.
  await expect(page.getByRole("textbox", { name: "Comment" })).toHaveValue("");
  await expect(page.getByRole("dialog")).toBeHidden();

  // An iPhone's browser wants a press for each new video, also after a broadcast that was cut off.
  await guestPage.evaluate(() => {
    HTMLMediaElement.prototype.play = () => Promise.reject(new DOMException("", "NotAllowedError"));
  });
  await guestPage.getByLabel("Video").dispatchEvent("ended");
  await expect(guestPage.getByRole("button", { exact: true, name: "Play" })).toBeVisible();
  await pressPlayerControl(guestPage, "Back");
  await expect(guestPage.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");

  await waitForStatus("LEFT");
  // The server knows a guest again by what it gave them with their first report.
  const views = await listInputs("EventProfile_setVideoViewStatus");
  expect(views.find(({ status }) => status === "LEFT")?.anonymousUserId).toEqual(expect.any(String));

  await waitForStatus("WATCHING");
  await updateStream({ liveStreamEndTime: getNow(), muxLiveStreamStatus: "IDLE" });
  // What is on its way is still seen, here in a quarter of its time.
  await page.getByLabel("Video").evaluate((video: HTMLVideoElement) => {
    video.playbackRate = 4;
  });
  await expect(page.getByRole("dialog", { name: "Review class" })).toBeVisible({ timeout: 60_000 });
  await expect(page.getByText("Live stream has ended")).toBeVisible();
  const [comment] = await listInputs("EventProfile_PortraitComments_leaveCommentOnVideo");
  expect(comment).toMatchObject({ comment: "Hi", id: classId });
  expect(comment?.elapsedSeconds).toBeGreaterThanOrEqual(5);
});

test("in full screen the chat leaves the player's controls to whoever reaches for them, and takes its own presses", async ({
  baseURL,
  page,
}) => {
  // Parts of a film are played.
  test.setTimeout(120_000);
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
  // Headphones and calls pause it, too.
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
  // The edge of the screen.
  await touch("touchMove", 0);
  await touch("touchEnd");
  await expect(positionSlider).toHaveAttribute("aria-valuenow", "0");
  // While the class goes on, they leave by themselves.
  await pressPlayerControl(page, "Play");
  await page.getByRole("button", { name: "💪" }).click();
  await expect(page.getByText("💪")).toHaveCount(2);

  // The back button leaves the full screen first.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goBack();
  await expect(page.getByRole("heading", { name: "First Light Flow" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Leave full screen" })).toBeHidden();
  await expect(comment).toHaveValue("Once more");
  // In Chrome on Android the browser itself does so.
  await pressPlayerControl(page, "Full screen");
  await page.waitForFunction(() => document.fullscreenElement);
  await page.evaluate(() => document.exitFullscreen());
  await expect(page.getByRole("heading", { name: "First Light Flow" })).toBeVisible();

  // At the end the film goes back to its start, but not the chat.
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
