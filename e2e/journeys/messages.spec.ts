import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import {
  bookClass,
  composeAndSend,
  dismissAlert,
  dropResponses,
  executeAs,
  intercept,
  openApp,
  openSignedIn,
  press,
  scheduleLiveStream,
  scrollUntilVisible,
  setAppHidden,
  test,
  WEB_SITE,
} from "./support.ts";

const INES = getDemoUserId("instructor");
const NORA = getDemoUserId("newcomer");

const sendMutation = "mutation ($input: SendDirectMessageInput!) { sendDirectMessage(input: $input) { id } }";

const followMutation =
  "mutation ($input: AddInstructorToFavoritesInput!) { addInstructorToFavorites(input: $input) { id } }";

const answerNora = (backend: BackendControl, message: string) =>
  executeAs(backend, "instructor", sendMutation, { input: { message, userId: NORA } });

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

/** The phone's way to hear of news, which can be cut. */
const proxySockets = async (page: Page) => {
  const sockets: { close: () => Promise<void> }[] = [];
  let isCut = false;
  await page.routeWebSocket(/graphql/, (socket) => {
    if (isCut) return void socket.close();
    sockets.push(socket);
    socket.connectToServer();
  });
  return {
    disconnect: () => {
      isCut = true;
      return Promise.all(sockets.map((socket) => socket.close()));
    },
    reconnect: () => {
      isCut = false;
    },
  };
};

const choose = async (page: Page, option: string) => {
  await page.getByRole("button", { name: "Options" }).click();
  await page.getByRole("button", { exact: true, name: option }).click();
};

test("a follower and an instructor write to each other, until one has enough", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const ines = await browser.newPage();
  await openSignedIn(ines, backend, "instructor", "/dms", "INSTRUCTOR");
  const tab = ines.getByRole("tab", { name: /^Messages/ });
  await expect(tab).toHaveAccessibleName(/\d+ new/);
  const unseenLabel = (await tab.getAttribute("aria-label")) ?? "";

  const proxy = await proxySockets(page);
  await openSignedIn(page, backend, "newcomer", `/users/${INES}/dm`);
  await page.getByRole("button", { name: "Follow" }).click();
  await dismissAlert(page, "You're following this instructor");
  const field = page.getByRole("textbox", { name: "Message" });
  await backend.rejectNext("sendDirectMessage", "Not now");
  await composeAndSend(field, "Is there a class on Sunday?");
  await dismissAlert(page, "Your message wasn’t sent");
  await dropResponses(page, "sendDirectMessage");
  await page.getByRole("button", { name: "Send" }).click();
  await expect(field).toHaveValue("");
  await expect(page.getByText("Is there a class on Sunday?")).toBeVisible();

  await expect(tab).not.toHaveAccessibleName(unseenLabel);
  expect(await isMessageSeen(backend, "Is there a class on Sunday?")).toBe(false);
  await ines.getByRole("button", { name: /^Nora Quinn Is there a class/ }).click();
  // The inbox below the thread has the text as well.
  await expect(ines.getByText("Is there a class on Sunday?").last()).toBeVisible();
  // Whoever goes back before the thread has loaded hasn't read it.
  await expect.poll(() => isMessageSeen(backend, "Is there a class on Sunday?")).toBe(true);
  await ines.getByRole("button", { name: "Back" }).click();
  await expect(tab).toHaveAccessibleName(unseenLabel);

  await setAppHidden(page, true);
  await answerNora(backend, "Yes, at nine");
  await expect(page.getByText("Yes, at nine")).toBeVisible();
  expect(await isMessageSeen(backend, "Yes, at nine")).toBe(false);
  await setAppHidden(page, false);
  await expect.poll(() => isMessageSeen(backend, "Yes, at nine")).toBe(true);

  await proxy.disconnect();
  await answerNora(backend, "Bring some water");
  proxy.reconnect();
  await expect(page.getByText("Bring some water")).toBeVisible();

  await choose(page, "Block");
  await expect(page.getByText("You blocked Ines. Unblock them to allow direct messaging")).toBeVisible();
  await expect(field).toBeEditable({ editable: false });
  await choose(page, "Unblock");
  await expect(field).toBeEditable();
  await dropResponses(page, "reportDirectMessage");
  await choose(page, "Report");
  await expect(page.getByText("You reported Ines. You cannot direct message them")).toBeVisible();
});

test("a message that got lost isn't taken for the equal one before it", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await answerNora(backend, "Hello");
  await openSignedIn(page, backend, "instructor", `/users/${NORA}/dm`, "INSTRUCTOR");
  await expect(page.getByText("Hello")).toBeVisible();
  const field = page.getByRole("textbox", { name: "Message" });
  let isCut = true;
  await intercept(page, "directMessagesFeed", (route) => (isCut ? route.abort() : route.fallback()));
  await field.fill("Are you there?");
  await field.press("Enter");
  await expect(field).toHaveValue("");

  isCut = false;
  await intercept(page, "sendDirectMessage", (route) => route.abort());
  // What is asked besides holds up no press.
  await intercept(page, "DirectMessage_user", () => new Promise(() => {}));
  await field.fill("Are you there?");
  for (const _ of ["first", "second"]) {
    await field.press("Enter");
    await dismissAlert(page, "Your message wasn’t sent");
  }
  await expect(field).toHaveValue("Are you there?");
});

test("a thread opens with all that is unread, and keeps its reader's place until they answer", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await executeAs(backend, "newcomer", followMutation, { input: { instructorId: INES } });
  for (let count = 1; count <= 60; count++) await answerNora(backend, `Message ${count}`);
  let isCut = true;
  await intercept(page, '"offset":25', (route) => {
    if (!isCut) return route.fallback();
    isCut = false;
    return route.abort();
  });
  await openSignedIn(page, backend, "newcomer", `/users/${INES}/dm`);
  await expect.poll(() => isMessageSeen(backend, "Message 1")).toBe(true);
  expect(await isMessageSeen(backend, "Message 60")).toBe(true);

  // Now that all are read, it opens with the latest ones.
  await page.reload();
  await page.getByText("Message 60").hover();
  const moreButton = page.getByRole("button", { name: "Show More" });
  await scrollUntilVisible(page, moreButton, { y: -300 });
  await moreButton.click();
  await expect(moreButton).not.toBeInViewport();
  await expect(page.getByText("Message 36")).toBeInViewport();
  await page.getByRole("textbox", { name: "Message" }).fill("I have read all of it");
  await press(page, "Send");
  await expect(page.getByText("I have read all of it")).toBeInViewport();
});

test("a message to the reviewers of a class reaches each of them once, also when the app is closed meanwhile", async ({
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
  const send = async (text: string) => {
    await page.getByRole("button", { name: `Reviews only (${reviewerIds.length})` }).click();
    await page.getByRole("textbox", { name: "Message" }).fill(text);
    await page.getByRole("button", { name: "Send" }).evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  };

  await openSignedIn(page, backend, "instructor", `/events/${classId}/dm`);
  for (const name of [/^All attendees \(\d+\)$/, /^Tips only \(\d+\)$/, /^No shows \(\d+\)$/]) {
    await expect(page.getByRole("button", { name })).toBeVisible();
  }
  await dropResponses(page, "sendDirectMessageToClass");
  await send("Thank you for your kind words");
  await expect(page).toHaveURL(/instructorMode/);
  expect(await listRecipients("Thank you for your kind words")).toEqual(reviewerIds);

  await openApp(page, backend, `/events/${classId}/dm`);
  await intercept(page, "sendDirectMessageToClass", async (route) => {
    await route.fetch();
  });
  await send("See you soon");
  await expect.poll(() => listRecipients("See you soon")).toEqual(reviewerIds);
  await page.reload();
  await send("See you soon");
  await expect(page.getByRole("dialog", { name: "Your last try worked" })).toBeVisible();
  await page.getByRole("button", { name: "Not Now" }).click();
  expect(await listRecipients("See you soon")).toEqual(reviewerIds);
});

test("who booked a class in a park hears from its instructor, who counts them", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const { authToken } = await backend.signIn("instructor");
  const { classesFeed } = await createClient(backend.apiUrl, authToken).execute<{
    classesFeed: { classes: { gym: object | null; id: number; scheduledAttendees: { id: number }[] }[] };
  }>(
    `{ classesFeed(input: { instructorId: ${INES}, isOver: false, includeFormats: [IN_PERSON] }) {
      classes { id gym { id } scheduledAttendees { id } } } }`,
  );
  const planned = classesFeed.classes.find(
    ({ gym, scheduledAttendees }) => !gym && scheduledAttendees.length,
  );
  const bookedIds = planned?.scheduledAttendees.map(({ id }) => id) ?? [];
  await openSignedIn(page, backend, "instructor", `/events/${planned?.id}/dm?${WEB_SITE}`);
  await expect(page.getByRole("button", { name: "No shows (0)" })).toBeVisible();
  await expect(
    page.getByRole("button", { name: `All attendees (${bookedIds.length})`, pressed: true }),
  ).toBeVisible();
  // At a computer the key doesn't send half a message to all of them.
  await page.getByRole("textbox", { name: "Message" }).fill("Bring a mat");
  await page.keyboard.press("Enter");
  await page.keyboard.type("and water");
  await page.getByRole("button", { name: "Send" }).click();
  await expect(page).toHaveURL(/instructorMode/);
  const sent = (await listMessages(backend)).filter(({ message }) => message === "Bring a mat\nand water");
  expect(sent.map(({ recipient }) => recipient.id).sort()).toEqual(bookedIds.sort());
});

test("who booked a class that is late still hears from its instructor, and a message to nobody isn't sent", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  const id = await scheduleLiveStream(backend, { startTime: now + 600 });
  await bookClass(backend, "member", id);
  await backend.changeRecord("classes", id, { startTime: now - 120 });
  await openSignedIn(page, backend, "instructor", `/events/${id}/dm`);
  await expect(page.getByRole("button", { name: "All attendees (1)", pressed: true })).toBeVisible();
  await page.getByRole("textbox", { name: "Message" }).fill("Two more minutes");
  await backend.changeRecord("classes", id, { liveStreamStartTime: now });
  await press(page, "Send");
  await dismissAlert(page, "Oops!");
  await press(page, "No shows (1)");
  await backend.changeRecord("classes", id, { liveStreamStartTime: null });
  await press(page, "Send");
  await dismissAlert(page, "Oops!");
  // The chosen group has emptied, and nobody else gets the message in its place.
  await expect(page.getByRole("button", { name: "No shows (0)" })).toBeVisible();
  await press(page, "Send");
  await dismissAlert(page, "Almost there...");
  await press(page, "All attendees (1)");
  await press(page, "Send");
  await expect(page).toHaveURL(/instructorMode/);
  expect((await listMessages(backend)).filter(({ message }) => message === "Two more minutes")).toHaveLength(
    1,
  );
});
