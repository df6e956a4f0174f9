import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import {
  bookClass,
  dismissAlert,
  dropResponses,
  executeAs,
  getButtonsByText,
  interceptRequests,
  openApp,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  scrollUntilVisible,
  sendWithInputMethod,
  setAppHidden,
  test,
  WEB_SITE_PARAMS,
} from "./support.ts";

const INES_ID = getDemoUserId("instructor");
const NORA_ID = getDemoUserId("newcomer");

const sendMutation = "mutation ($input: SendDirectMessageInput!) { sendDirectMessage(input: $input) { id } }";

const followMutation =
  "mutation ($input: AddInstructorToFavoritesInput!) { addInstructorToFavorites(input: $input) { id } }";

const replyToNora = (backend: BackendControl, message: string) =>
  executeAs(backend, "instructor", sendMutation, { input: { message, userId: NORA_ID } });

type Message = { message: string; recipient: { id: number }; seenTime: number | null };

const listMessages = async (backend: BackendControl): Promise<Message[]> => {
  const { authToken } = await backend.signIn("instructor");
  const { directMessagesFeed } = await createClient(backend.apiUrl, authToken).execute<{
    directMessagesFeed: { directMessages: Message[] };
  }>(
    "{ directMessagesFeed(input: { first: 1000 }) { directMessages { message recipient { id } seenTime } } }",
  );
  return directMessagesFeed.directMessages;
};

const isMessageSeen = async (backend: BackendControl, text: string) =>
  (await listMessages(backend)).some(({ message, seenTime }) => message === text && seenTime !== null);

/** Lets a test disconnect the WebSockets through which the phone receives events. */
const proxySockets = async (page: Page) => {
  const sockets: { close: () => Promise<void> }[] = [];
  let isOffline = false;
  await page.routeWebSocket(/graphql/, (socket) => {
    if (isOffline) return void socket.close();
    sockets.push(socket);
    socket.connectToServer();
  });
  return {
    disconnect: () => {
      isOffline = true;
      return Promise.all(sockets.map((socket) => socket.close()));
    },
    reconnect: () => {
      isOffline = false;
    },
  };
};

const chooseOption = async (page: Page, option: string) => {
  await pressButton(page, "Options");
  await pressButton(page, option);
};

test("a follower and an instructor exchange messages, until the follower blocks and reports the instructor", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const inesPage = await browser.newPage();
  await openAppAs(inesPage, backend, "instructor", "/dms", "INSTRUCTOR");
  const messagesTab = inesPage.getByRole("tab", { name: /^Messages/ });
  await expect(messagesTab).toHaveAccessibleName(/\d+ new/);
  const unseenLabel = (await messagesTab.getAttribute("aria-label")) ?? "";

  const proxy = await proxySockets(page);
  await openAppAs(page, backend, "newcomer", `/users/${INES_ID}/dm`);
  await getButtonsByText(page, "Follow").click();
  await dismissAlert(page, "You're following this instructor");
  const messageField = page.getByRole("textbox", { name: "Message" });
  await backend.rejectNext("sendDirectMessage", "Not now");
  await sendWithInputMethod(messageField, "Is there a class on Sunday?");
  await dismissAlert(page, "Your message wasn’t sent");
  await dropResponses(page, "sendDirectMessage");
  await pressButton(page, "Send");
  await expect(messageField).toHaveValue("");
  await expect(page.getByText("Is there a class on Sunday?")).toBeVisible();

  await expect(messagesTab).not.toHaveAccessibleName(unseenLabel);
  expect(await isMessageSeen(backend, "Is there a class on Sunday?")).toBe(false);
  await inesPage.getByRole("button", { name: /^Nora Quinn Is there a class/ }).click();
  // Look at the last match, because the inbox below the thread contains the same text.
  await expect(inesPage.getByText("Is there a class on Sunday?").last()).toBeVisible();
  // Wait until the thread has loaded. Otherwise, the message wouldn't count as read.
  await expect.poll(() => isMessageSeen(backend, "Is there a class on Sunday?")).toBe(true);
  await pressButton(inesPage, "Back");
  await expect(messagesTab).toHaveAccessibleName(unseenLabel);

  await setAppHidden(page, true);
  await replyToNora(backend, "Yes, at nine");
  await expect(page.getByText("Yes, at nine")).toBeVisible();
  expect(await isMessageSeen(backend, "Yes, at nine")).toBe(false);
  await setAppHidden(page, false);
  await expect.poll(() => isMessageSeen(backend, "Yes, at nine")).toBe(true);

  await proxy.disconnect();
  await replyToNora(backend, "Bring some water");
  proxy.reconnect();
  await expect(page.getByText("Bring some water")).toBeVisible();

  await chooseOption(page, "Block");
  await expect(page.getByText("You blocked Ines. Unblock them to allow direct messaging")).toBeVisible();
  await expect(messageField).toBeEditable({ editable: false });
  await chooseOption(page, "Unblock");
  await expect(messageField).toBeEditable();
  await dropResponses(page, "reportDirectMessage");
  await chooseOption(page, "Report");
  await expect(page.getByText("You reported Ines. You cannot direct message them")).toBeVisible();
});

test("a lost message isn't mistaken for the same text in an earlier message", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await replyToNora(backend, "Hello");
  await openAppAs(page, backend, "instructor", `/users/${NORA_ID}/dm`, "INSTRUCTOR");
  await expect(page.getByText("Hello", { exact: true })).toBeVisible();
  const messageField = page.getByRole("textbox", { name: "Message" });
  let isOffline = true;
  await interceptRequests(page, "directMessagesFeed", (route) =>
    isOffline ? route.abort() : route.fallback(),
  );
  await messageField.fill("Are you there?");
  await messageField.press("Enter");
  await expect(messageField).toHaveValue("");

  isOffline = false;
  await interceptRequests(page, "sendDirectMessage", (route) => route.abort());
  // The message is sent even though this query never gets a response.
  await interceptRequests(page, "DirectMessage_user", () => new Promise(() => {}));
  await messageField.fill("Are you there?");
  for (const _ of ["first", "second"]) {
    await messageField.press("Enter");
    await dismissAlert(page, "Your message wasn’t sent");
  }
  await expect(messageField).toHaveValue("Are you there?");
});

test("a thread opens with all unread messages, scrolls with keys, and keeps its position until the reader replies", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await executeAs(backend, "newcomer", followMutation, { input: { instructorId: INES_ID } });
  for (let count = 1; count <= 60; count++) await replyToNora(backend, `Message ${count}`);
  let isOffline = true;
  await interceptRequests(page, '"offset":25', (route) => {
    if (!isOffline) return route.fallback();
    isOffline = false;
    return route.abort();
  });
  await openAppAs(page, backend, "newcomer", `/users/${INES_ID}/dm`);
  await expect.poll(() => isMessageSeen(backend, "Message 1")).toBe(true);
  expect(await isMessageSeen(backend, "Message 60")).toBe(true);

  // All messages have been read, so the thread now opens with the latest ones.
  await page.reload();
  const latestMessage = page.getByText("Message 60");
  await latestMessage.click();
  await page.keyboard.press("PageUp");
  await expect(latestMessage).not.toBeInViewport();
  await page.keyboard.press("Space");
  await expect(latestMessage).toBeInViewport();
  const moreButton = page.getByRole("button", { name: "Show More" });
  await scrollUntilVisible(page, moreButton, { y: -300 });
  await moreButton.click();
  await expect(moreButton).not.toBeInViewport();
  await expect(page.getByText("Message 36")).toBeInViewport();
  await page.getByRole("textbox", { name: "Message" }).fill("I have read all of it");
  await pressButton(page, "Send");
  await expect(page.getByText("I have read all of it")).toBeInViewport();
});

test("a message to the reviewers of a class reaches each of them once, even if the app is closed while sending", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { authToken } = await backend.signIn("instructor");
  const { classReviewsFeed } = await createClient(backend.apiUrl, authToken).execute<{
    classReviewsFeed: { classReviews: { class: { format: string; id: number }; user: { id: number } }[] };
  }>("{ classReviewsFeed(input: { first: 1000 }) { classReviews { class { id format } user { id } } } }");
  const reviews = classReviewsFeed.classReviews;
  const classId = reviews.find((review) => review.class.format === "LIVE_STREAM")?.class.id;
  const reviewerIds = reviews
    .filter((review) => review.class.id === classId)
    .map(({ user }) => user.id)
    .sort();
  const listRecipients = async (text: string) =>
    (await listMessages(backend))
      .filter(({ message }) => message === text)
      .map(({ recipient }) => recipient.id)
      .sort();
  const sendToReviewers = async (text: string) => {
    await page.getByRole("button", { name: `Reviews only (${reviewerIds.length})` }).click();
    await page.getByRole("textbox", { name: "Message" }).fill(text);
    await page.getByRole("button", { exact: true, name: "Send" }).evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  };

  await openAppAs(page, backend, "instructor", `/events/${classId}/dm`);
  for (const name of [/^All attendees \(\d+\)$/, /^Tips only \(\d+\)$/, /^No shows \(\d+\)$/]) {
    await expect(page.getByRole("button", { name })).toBeVisible();
  }
  await dropResponses(page, "sendDirectMessageToClass");
  await sendToReviewers("Thank you for your kind words");
  await expect(page).toHaveURL(/instructorMode/);
  expect(await listRecipients("Thank you for your kind words")).toEqual(reviewerIds);

  await openApp(page, backend, `/events/${classId}/dm`);
  await interceptRequests(page, "sendDirectMessageToClass", async (route) => {
    await route.fetch();
  });
  await sendToReviewers("See you soon");
  await expect.poll(() => listRecipients("See you soon")).toEqual(reviewerIds);
  await page.reload();
  await sendToReviewers("See you soon");
  await expect(page.getByRole("dialog", { name: "Your last attempt went through" })).toBeVisible();
  await page.getByRole("button", { name: "Not Now" }).click();
  expect(await listRecipients("See you soon")).toEqual(reviewerIds);
});

test("an instructor sees how many members have booked a class in a park, and sends all of them a message", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { authToken } = await backend.signIn("instructor");
  const { classesFeed } = await createClient(backend.apiUrl, authToken).execute<{
    classesFeed: { classes: { gym: object | null; id: number; scheduledAttendees: { id: number }[] }[] };
  }>(
    `{ classesFeed(input: { instructorId: ${INES_ID}, isOver: false, includeFormats: [IN_PERSON] }) {
      classes { id gym { id } scheduledAttendees { id } } } }`,
  );
  const plannedClass = classesFeed.classes.find(
    ({ gym, scheduledAttendees }) => !gym && scheduledAttendees.length,
  );
  const bookedIds = plannedClass?.scheduledAttendees.map(({ id }) => id) ?? [];
  await openAppAs(page, backend, "instructor", `/events/${plannedClass?.id}/dm?${WEB_SITE_PARAMS}`);
  await expect(page.getByRole("button", { name: "No shows (0)" })).toBeVisible();
  await expect(
    page.getByRole("button", { name: `All attendees (${bookedIds.length})`, pressed: true }),
  ).toBeVisible();
  // On a computer, Enter starts a new line. Otherwise, instructors might send an unfinished message to the
  // whole class.
  await page.getByRole("textbox", { name: "Message" }).fill("Bring a mat");
  await page.keyboard.press("Enter");
  await page.keyboard.type("and water");
  await pressButton(page, "Send");
  await expect(page).toHaveURL(/instructorMode/);
  const sent = (await listMessages(backend)).filter(({ message }) => message === "Bring a mat\nand water");
  expect(sent.map(({ recipient }) => recipient.id).sort()).toEqual(bookedIds.sort());
});

test("an instructor can message the members who wait for a late class, but not an empty group", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  const id = await scheduleLiveStream(backend, { startTime: now + 600 });
  await bookClass(backend, "member", id);
  await backend.changeRecord("classes", id, { startTime: now - 120 });
  await openAppAs(page, backend, "instructor", `/events/${id}/dm`);
  await expect(page.getByRole("button", { name: "All attendees (1)", pressed: true })).toBeVisible();
  await page.getByRole("textbox", { name: "Message" }).fill("Two more minutes");
  await backend.changeRecord("classes", id, { liveStreamStartTime: now });
  await pressButton(page, "Send");
  await dismissAlert(page, "Oops!");
  await pressButton(page, "No shows (1)");
  await backend.changeRecord("classes", id, { liveStreamStartTime: null });
  await pressButton(page, "Send");
  await dismissAlert(page, "Oops!");
  // The selected group is empty now. The message must not go to another group instead.
  await expect(page.getByRole("button", { name: "No shows (0)" })).toBeVisible();
  await pressButton(page, "Send");
  await dismissAlert(page, "Almost there...");
  await pressButton(page, "All attendees (1)");
  await pressButton(page, "Send");
  await expect(page).toHaveURL(/instructorMode/);
  expect((await listMessages(backend)).filter(({ message }) => message === "Two more minutes")).toHaveLength(
    1,
  );
});
