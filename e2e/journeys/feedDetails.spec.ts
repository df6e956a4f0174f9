import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  getButtonsByText as button,
  dismissAlert,
  dropResponses,
  executeAs,
  openSignedIn,
  publishCheckin,
  scrollUntilVisible,
  signInAtPrompt,
  test,
  waitForSubscription,
} from "./support.ts";

const MAYA = getDemoUserId("member");

const highFive = (page: Page) => page.getByRole("button", { name: /^High Five/ }).last();
const commentField = (page: Page) => page.getByRole("textbox", { name: "Comment" });

const openEntry = async (page: Page) => {
  const entry = page.getByText("Up before the sun");
  await page
    .getByText(/\d Check Ins?$/)
    .first()
    .hover();
  await scrollUntilVisible(page, entry, { y: 300 });
  await entry.click();
};

/** After a lost answer the entry itself is asked whether it was changed. */
const waitForEntry = (page: Page) =>
  page.waitForResponse((response) => response.request().postData()?.includes("FeedItem_entry") ?? false);

test("a private member's entry reaches a friend, whose high five and comment she sees at once", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("users", MAYA, { favoriteGymIds: [], isPrivate: true });
  await publishCheckin(backend, "member", "Up before the sun");
  await openSignedIn(page, backend, "manager", `/users/${MAYA}`);
  await expect(page.getByText("Only friends can see profile details.")).toBeVisible();
  await button(page, "Add Friend").click();
  await expect(button(page, "Request Sent")).toBeVisible();
  const feedAnswer = Promise.withResolvers<void>();
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("feedFeed")) await feedAnswer.promise;
    await route.continue();
  });
  await waitForSubscription(backend, "Subscriptions_friendRequestAccepted");
  // Whoever asks the one who asked them accepts.
  await executeAs(
    backend,
    "member",
    "mutation ($input: SendFriendRequestsInput!) { sendFriendRequests(input: $input) { id } }",
    { input: { recipientIds: [getDemoUserId("manager")] } },
  );
  await expect(button(page, "Friends")).toBeVisible();
  await expect(page.getByText("No Activity Yet")).toBeHidden();
  const friends = page.getByRole("link", { name: /^\d+ Friends?$/ });
  await friends.focus();
  feedAnswer.resolve();
  await expect(page.getByText("Up before the sun")).toBeAttached();
  await expect(friends).toBeFocused();
  await openEntry(page);

  const maya = await browser.newPage();
  await openSignedIn(maya, backend, "member", `/users/${MAYA}`);
  await openEntry(maya);
  await expect(commentField(maya)).not.toBeFocused();
  const highFivesBefore = await highFive(maya).textContent();
  await waitForSubscription(backend, "Subscriptions_feedItemHighFivesUpdated", MAYA);
  await highFive(page).click();
  await expect(highFive(maya)).not.toHaveText(highFivesBefore ?? "");

  await button(page, "Comment").last().click();
  await expect(commentField(page)).toBeFocused();
  await page.keyboard.type("Race you there");
  await backend.rejectNext("addCommentToFeedItem", "Not now");
  await button(page, "SEND").click();
  await dismissAlert(page, "Error");
  await expect(commentField(page)).toHaveValue("Race you there");
  await dropResponses(page, "addCommentToFeedItem");
  await button(page, "SEND").click();
  await expect(commentField(page)).toHaveValue("");

  const comment = (phone: Page) => phone.getByRole("button", { name: "Race you there" });
  await expect(comment(page)).toBeVisible();
  await dropResponses(maya, "removeCommentFromFeedItem");
  const isDeletionKnown = waitForEntry(maya);
  await comment(maya).click();
  await maya.getByRole("dialog").getByRole("button", { name: "Delete Comment" }).click();
  await expect(comment(maya)).toBeHidden();
  await expect(comment(page)).toBeHidden();
  await isDeletionKnown;
  await expect(maya.getByRole("dialog")).toBeHidden();

  await dropResponses(page, "reportFeedItem");
  const isReportKnown = waitForEntry(page);
  await button(page, "Options").click();
  await page.getByRole("button", { name: "Report this Post" }).click();
  await page.getByRole("button", { name: "Yes" }).click();
  await isReportKnown;
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a guest finds the comment that they wanted to add after signing in", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await publishCheckin(backend, "member", "Up before the sun");
  await page.goto(`/users/${MAYA}?API_URL=${backend.apiUrl}`);
  await button(page, "Comment").first().click();
  await expect(commentField(page)).toBeFocused();
  await page.keyboard.type("Race you there");
  await button(page, "SEND").click();
  await signInAtPrompt(page, demoAccounts.manager.phoneNumber);
  await button(page, "SEND").click();
  await expect(page.getByRole("button", { name: "Race you there" })).toBeVisible();
  await expect(commentField(page)).toHaveValue("");
});
