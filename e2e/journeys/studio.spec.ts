import { expect, type Page } from "@playwright/test";
import { type DemoAccount, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  bookClass,
  dropResponses,
  executeAs,
  holdResponse,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  test,
  waitForSubscription,
} from "./support.ts";

const pressInDialog = (page: Page, title: string, button: string) =>
  page.getByRole("dialog", { name: title }).getByRole("button", { exact: true, name: button }).click();

const setStreamingServer = (page: Page, isStreamingServerReachable: boolean) =>
  page.evaluate(
    (isReachable) => phone?.change({ isStreamingServerReachable: isReachable }),
    isStreamingServerReachable,
  );

test("an instructor goes live late, reconnects an interrupted stream, and then sees who attended", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) - 600 });
  const memberPage = await (await browser.newContext({ baseURL, hasTouch: true })).newPage();
  await openAppAs(memberPage, backend, "member", `/events/${classId}`);
  await waitForSubscription(backend, "EventProfile_liveStreamStatusUpdated");

  await openAppAs(page, backend, "instructor", "/instructorMode/schedule", "INSTRUCTOR");
  await page.getByRole("button", { name: /^First Light Flow/ }).click();
  await pressButton(page, "Enter Studio");
  await expect(page.getByText("Turn phone to landscape mode")).toBeVisible();
  await page.setViewportSize({ width: 844, height: 390 });
  await page.evaluate(() => phone?.change({ orientation: "LANDSCAPE-LEFT" }));
  await expect(page.getByText("Turn phone upside down")).toBeVisible();
  await page.evaluate(() => phone?.change({ orientation: "LANDSCAPE-RIGHT" }));
  await expect(page.getByLabel("Picture of the back camera")).toBeVisible();
  await pressButton(page, "GO LIVE");
  // The class goes live even if the response is lost.
  await dropResponses(page, "mutation InstructorEventStudio_");
  const releaseResponse = await holdResponse(page, "InstructorEventStudio_class");
  await pressInDialog(page, "Go Live Now?", "Go Live");
  const endLiveButton = page.getByRole("button", { name: "End Live" });
  await expect(endLiveButton).toBeVisible();
  await releaseResponse();
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await expect(endLiveButton).toBeVisible();

  await expect(memberPage.getByLabel("Video")).toBeVisible();
  await memberPage.getByRole("button", { name: "Stream Chat" }).click();
  const commentField = memberPage.getByRole("textbox", { name: "Comment" });
  await commentField.fill("Good morning");
  await commentField.press("Enter");
  await expect(page.getByText("Good morning")).toBeVisible();
  await waitForSubscription(backend, "Overlay_classComment");
  await executeAs(backend, "member", "mutation ($input: LeaveTipInput!) { leaveTip(input: $input) { id } }", {
    input: {
      amount: 5,
      classElapsedSeconds: 3,
      classId,
      instructorId: getDemoUserId("instructor"),
      paymentMethodId: "pm_card_visa",
    },
  });
  await expect(page.getByText("sent a $5.00 tip to Ines")).toBeVisible();
  await expect
    .poll(() => page.evaluate(() => phone?.calls.filter(({ name }) => name === "playTipSound").length))
    .toBe(1);

  await setStreamingServer(page, false);
  await expect(page.getByText("Stream Error. Please attempt reconnection.")).toBeVisible();
  await page.context().setOffline(true);
  await expect(page.getByText("Disconnected - please check your internet connection...")).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByText("Stream Error. Please attempt reconnection.")).toBeVisible();
  await setStreamingServer(page, true);
  await pressButton(page, "Retry");
  await expect(page.getByRole("button", { name: "Flip camera" })).toBeVisible();

  const reviewClass = (account: DemoAccount, input: { classRating?: number; feedback?: string }) =>
    executeAs(
      backend,
      account,
      "mutation ($input: LeaveClassReviewInput!) { leaveClassReview(input: $input) { id } }",
      { input: { classId, ...input } },
    );
  await reviewClass("member", { classRating: 5, feedback: "Just what I needed" });
  // Send an empty review. The app also does this when a member closes the prompt for a review.
  await reviewClass("manager", {});
  await pressButton(page, "End Live");
  await pressInDialog(page, "End Live Stream?", "End Live");
  await expect(page.getByText("Class Completed")).toBeVisible();
  await page.setViewportSize({ width: 390, height: 844 });
  const getTab = (name: string) => page.getByRole("tab", { name });
  await expect(page.getByText("$5.00")).toBeVisible();
  await getTab("Reviews").click();
  await expect(page.getByText("Just what I needed")).toBeVisible();
  await expect(page.getByText("1 reviews")).toBeVisible();
  await expect(page.getByText("Gavin Marsh")).toBeHidden();
  await getTab("Attendees").click();
  await expect(page.getByText("Maya Brooks")).toBeVisible();
});

test("a broadcast that exceeds its planned time stays on the schedules of member and instructor until it ends", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  const classId = await scheduleLiveStream(backend, { startTime: now + 600 });
  await bookClass(backend, "member", classId);
  await backend.changeRecord("classes", classId, {
    endTime: now - 3 * 3600,
    hasPlannedStatus: true,
    liveStreamStartTime: now - 4 * 3600,
    muxLiveStreamStatus: "ACTIVE",
    startTime: now - 4 * 3600,
  });
  const memberPage = await browser.newPage({ baseURL });
  await openAppAs(memberPage, backend, "member", "/mySchedule");
  const bookedClass = memberPage.getByRole("button", { name: /^LIVE First Light Flow/ });
  await expect(bookedClass).toBeVisible();
  await waitForSubscription(backend, "ClassCard_liveStreamStatusUpdated");

  // An instructor who has closed the app can return to the broadcast.
  await openAppAs(page, backend, "instructor", "/instructorMode/schedule", "INSTRUCTOR");
  await page.getByRole("button", { name: /^First Light Flow/ }).click();
  await pressButton(page, "Enter Studio");
  await expect(page).toHaveURL(/studio/i);

  await executeAs(
    backend,
    "instructor",
    "mutation ($id: Int!) { endLiveStream(input: { classId: $id }) { id } }",
    {
      id: classId,
    },
  );
  await expect(bookedClass).toBeHidden();
});
