import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  executeAs,
  getButtonsByText as getButton,
  openAppAs,
  publishCheckin,
  scrollUntilVisible,
  signInAtPrompt,
  test,
  waitForSubscription,
} from "./support.ts";

const MAYA_ID = getDemoUserId("member");

const getHighFiveButton = (page: Page) => page.getByRole("button", { name: /^High Five/ }).last();
const getCommentField = (page: Page) => page.getByRole("textbox", { name: "Comment" });

const openEntry = async (page: Page) => {
  const entry = page.getByText("Up before the sun");
  await page
    .getByText(/\d Check Ins?$/)
    .first()
    .hover();
  await scrollUntilVisible(page, entry, { y: 300 });
  await entry.click();
};

/**
 * Waits for the query that reloads an entry in the feed. The app sends it after a lost response, to find out
 * whether the server has changed the entry.
 */
const waitForEntryQuery = (page: Page) =>
  page.waitForResponse((response) => response.request().postData()?.includes("FeedItem_entry") ?? false);

test("a private member's entry is visible to a new friend, whose high five and comment she sees at once", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("users", MAYA_ID, { favoriteGymIds: [], isPrivate: true });
  await publishCheckin(backend, "member", "Up before the sun");
  await openAppAs(page, backend, "manager", `/users/${MAYA_ID}`);
  await expect(page.getByText("Only friends can see profile details.")).toBeVisible();
  await getButton(page, "Add Friend").click();
  await expect(getButton(page, "Request Sent")).toBeVisible();
  const feedRelease = Promise.withResolvers<void>();
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("feedFeed")) await feedRelease.promise;
    await route.continue();
  });
  await waitForSubscription(backend, "Subscriptions_friendRequestAccepted");
  // This request accepts the manager's own friend request, which is still pending.
  await executeAs(
    backend,
    "member",
    "mutation ($input: SendFriendRequestsInput!) { sendFriendRequests(input: $input) { id } }",
    { input: { recipientIds: [getDemoUserId("manager")] } },
  );
  await expect(getButton(page, "Friends")).toBeVisible();
  await expect(page.getByText("No Activity Yet")).toBeHidden();
  const friendsLink = page.getByRole("link", { name: /^\d+ Friends?$/ });
  await friendsLink.focus();
  feedRelease.resolve();
  await expect(page.getByText("Up before the sun")).toBeAttached();
  await expect(friendsLink).toBeFocused();
  await openEntry(page);

  const mayaPage = await browser.newPage();
  await openAppAs(mayaPage, backend, "member", `/users/${MAYA_ID}`);
  await openEntry(mayaPage);
  await expect(getCommentField(mayaPage)).not.toBeFocused();
  const highFivesBefore = await getHighFiveButton(mayaPage).textContent();
  await waitForSubscription(backend, "Subscriptions_feedItemHighFivesUpdated", MAYA_ID);
  await getHighFiveButton(page).click();
  await expect(getHighFiveButton(mayaPage)).not.toHaveText(highFivesBefore ?? "");

  await getButton(page, "Comment").last().click();
  await expect(getCommentField(page)).toBeFocused();
  await page.keyboard.type("Race you there");
  await backend.rejectNext("addCommentToFeedItem", "Not now");
  await getButton(page, "SEND").click();
  await dismissAlert(page, "Error");
  await expect(getCommentField(page)).toHaveValue("Race you there");
  await dropResponses(page, "addCommentToFeedItem");
  await getButton(page, "SEND").click();
  await expect(getCommentField(page)).toHaveValue("");

  const getComment = (phone: Page) => phone.getByRole("button", { name: "Race you there" });
  await expect(getComment(page)).toBeVisible();
  await dropResponses(mayaPage, "removeCommentFromFeedItem");
  const deletionCheck = waitForEntryQuery(mayaPage);
  await getComment(mayaPage).click();
  await mayaPage.getByRole("dialog").getByRole("button", { name: "Delete Comment" }).click();
  await expect(getComment(mayaPage)).toBeHidden();
  await expect(getComment(page)).toBeHidden();
  await deletionCheck;
  await expect(mayaPage.getByRole("dialog")).toBeHidden();

  await dropResponses(page, "reportFeedItem");
  const reportCheck = waitForEntryQuery(page);
  await getButton(page, "Options").click();
  await page.getByRole("button", { name: "Report this Post" }).click();
  await getButton(page, "Yes").click();
  await reportCheck;
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a guest's comment is still in its field after the login", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await publishCheckin(backend, "member", "Up before the sun");
  await page.goto(`/users/${MAYA_ID}?API_URL=${backend.apiUrl}`);
  await getButton(page, "Comment").first().click();
  await expect(getCommentField(page)).toBeFocused();
  await page.keyboard.type("Race you there");
  await getButton(page, "SEND").click();
  await signInAtPrompt(page, demoAccounts.manager.phoneNumber);
  await getButton(page, "SEND").click();
  await expect(page.getByRole("button", { name: "Race you there" })).toBeVisible();
  await expect(getCommentField(page)).toHaveValue("");
});
