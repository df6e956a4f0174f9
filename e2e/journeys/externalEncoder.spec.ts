import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  executeAs,
  holdResponse,
  openApp,
  openAppAs,
  scheduleLiveStream,
  test,
} from "./support.ts";

const SECONDS_PER_MINUTE = 60;
const NAME = "First Light Flow";

test("an instructor broadcasts with third-party software and sees who attended", async ({
  baseURL,
  context,
  page,
}) => {
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  const classId = await scheduleLiveStream(backend, { startTime: now + 10 * SECONDS_PER_MINUTE });
  const distantId = await scheduleLiveStream(backend, {
    name: "Next Week's Flow",
    startTime: now + 7 * 24 * 60 * SECONDS_PER_MINUTE,
  });
  const pressButton = (name: string | RegExp) => page.getByRole("button", { exact: true, name }).click();
  const expectText = (text: string) => expect(page.getByText(text, { exact: true })).toBeVisible();
  const copyValue = async (label: string) => {
    await pressButton(new RegExp(`^${label}`));
    await dismissAlert(page, "Copied to Clipboard");
    return page.evaluate(() => navigator.clipboard.readText());
  };
  const updateStream = async (changes: Parameters<typeof backend.changeRecord<"classes">>[2]) => {
    await backend.changeRecord("classes", classId, changes);
    await backend.pushEvent("liveStreamStatusUpdated", { table: "classes", id: classId });
  };

  await test.step("a stream key can't be generated days ahead, even through a link", async () => {
    await openAppAs(
      page,
      backend,
      "instructor",
      `/instructorMode/events/${distantId}/profile/generateStreamKey`,
      "INSTRUCTOR",
    );
    const reason = "The stream key is available within 15 minutes of scheduled start time";
    await expectText(reason);
    await pressButton("Back");
    // Wait until the previous page has disappeared. During the animation, both pages show the reason.
    await expect(page.getByText("Third-party Streaming")).toHaveCount(0);
    await expect(page.getByRole("button", { name: "Generate Stream Key" })).toBeDisabled();
    await expectText(reason);
  });

  await test.step("the page shows the stream key and follows the status of the stream", async () => {
    await openApp(page, backend, "/instructorMode/schedule");
    await pressButton(new RegExp(`^${NAME}`));
    await backend.rejectNext("createLiveStream", "Busy");
    await pressButton("Generate Stream Key");
    await dismissAlert(page, "Uh oh!");
    await dropResponses(page, "mutation GenerateStreamKey_");
    await pressButton("Try Again");
    await expectText("Connected");
    // Stop the stream, which the sandbox has started together with the key. In this test, the instructor's
    // streaming software starts it later.
    await updateStream({ liveStreamStartTime: null, muxLiveStreamStatus: null });
    await expectText("Live stream not started");
    const key = await copyValue("Stream Key");
    expect(key).toBe((await backend.readRecord("classes", classId)).streamKey);
    // Simulate a browser that rejects `writeText`. The app then has to copy in another way.
    await page.evaluate(() => {
      navigator.clipboard.writeText = () => Promise.reject(new Error("Not allowed"));
    });
    expect(await copyValue("Server URL")).toMatch(/^rtmp:\/\/[^/]+:5222\/app\/$/);
    await updateStream({ muxLiveStreamStatus: "CONNECTED" });
    await expectText("Connecting...");
    await updateStream({ liveStreamStartTime: now, muxLiveStreamStatus: "ACTIVE" });
    await expectText("Connected");
    await updateStream({ muxLiveStreamStatus: "DISCONNECTED" });
    await expectText("Disconnected");
    const fields = (await backend.listRequests()).flatMap((request) => request.fields);
    // The app has sent two requests. The server rejected the first one, and created the key for the second
    // one.
    expect(fields.filter((field) => field === "createLiveStream")).toHaveLength(2);
  });

  await test.step("a member watches", async () => {
    const watchMutation =
      "mutation ($input: SetVideoViewStatusInput!) { setVideoViewStatus(input: $input) { __typename } }";
    await executeAs(backend, "member", watchMutation, { input: { classId, status: "WATCHING" } });
  });

  await test.step("ending the stream fails at first, and is final once it succeeds", async () => {
    await backend.rejectNext("endLiveStream", "Busy");
    await pressButton("End Live Stream");
    await pressButton("Yes");
    await dismissAlert(page, "Uh oh!");
    await pressButton("End Live Stream");
    const releaseResponse = await holdResponse(page, "GenerateStreamKey_classQuery");
    await pressButton("Yes");
    await expectText("Live stream ended");
    await releaseResponse();
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await expect(page.getByRole("button", { name: "End Live Stream" })).toBeHidden();
    await pressButton("Back");
    await expect(page.getByText(/^1 viewer/)).toBeVisible();
    await pressButton("Back");
    await expect(page.getByRole("button", { name: /^Next Week's Flow/ })).toBeVisible();
    await expect(page.getByRole("button", { name: NAME })).toBeHidden();
  });

  await test.step("the summary opens from the library and shows a new review", async () => {
    await openApp(page, backend, "/instructorMode/videos");
    await pressButton(new RegExp(NAME));
    await expect(page.getByRole("heading", { name: "Class Completed" })).toBeVisible();
    await page.getByRole("tab", { name: "Attendees" }).click();
    await expectText("Maya Brooks");
    await page.getByRole("tab", { name: "Reviews" }).click();
    await expectText("Nothing yet...");
    const reviewMutation =
      "mutation ($input: LeaveClassReviewInput!) { leaveClassReview(input: $input) { id } }";
    const input = { feedback: "Such a start!", classId, classRating: 5 };
    await executeAs(backend, "member", reviewMutation, { input });
    await expectText("“Such a start!”");
    await expectText("5 stars");
  });
});
