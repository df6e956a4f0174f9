import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  getButtonsByText as getButton,
  holdResponse,
  openApp,
  openAppAs,
  publishCheckin,
  test,
  WEB_SITE_PARAMS,
} from "./support.ts";

const searchPeople = async (page: Page, name: string) => {
  await page.getByRole("searchbox", { name: "Search People on Quorvale" }).fill(name);
  await expect(page.getByRole("button", { exact: true, name })).toBeVisible();
};

const pressInDialog = (page: Page, name: string) =>
  page.getByRole("dialog").getByRole("button", { name }).click();

test("two members become friends, end the friendship and decline a request, and both phones show it", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await publishCheckin(backend, "member", "Up before the sun");
  const mayaPage = await browser.newPage();
  await openAppAs(mayaPage, backend, "member", "/notifications");
  const requestText = mayaPage.getByText("Gavin Marsh sent you a friend request");
  await expect(mayaPage.getByRole("link").first()).toBeVisible();

  await openAppAs(page, backend, "manager");
  await page.getByRole("tab", { name: "Feed" }).click();
  await getButton(page, "Gavin Marsh").click();
  await page.getByRole("button", { name: "Find Friends" }).click();
  await searchPeople(page, "Maya Brooks");
  await getButton(page, "Add Friend").click();
  await expect(requestText).toBeVisible();
  await getButton(page, "Request Sent").click();
  await expect(requestText).toBeHidden();
  await getButton(page, "Add Friend").click();
  await expect(requestText).toBeVisible();
  await backend.rejectNext("acceptFriendRequest", "Not now");
  const heldResponse = holdResponse(mayaPage, "mutation acceptFriendRequest");
  await getButton(mayaPage, "Accept Request").first().click();
  const releaseResponse = await heldResponse;
  await expect(getButton(mayaPage, "Decline").first()).toBeDisabled();
  await releaseResponse();
  await dismissAlert(mayaPage, "Something went wrong");
  await getButton(mayaPage, "Accept Request").first().click();
  await expect(getButton(page, "Friends")).toBeVisible();

  for (let screens = 0; screens < 3; screens++) await getButton(page, "Back").click();
  await expect(page.getByText("Up before the sun")).toBeVisible();

  await openApp(page, backend, "/addFriends");
  await searchPeople(page, "Maya Brooks");
  // The phone's back button closes the search before it leaves the screen.
  await page.getByRole("searchbox").click();
  await page.goBack();
  await expect(page.getByRole("tab", { name: "Contacts" })).toBeVisible();
  await searchPeople(page, "Maya Brooks");
  await getButton(page, "Friends").click();
  await pressInDialog(page, "Yes");
  await getButton(page, "Add Friend").click();
  await expect(getButton(page, "Request Sent")).toBeVisible();
  await openApp(mayaPage, backend, "/addFriends");
  await searchPeople(mayaPage, "Gavin Marsh");
  await getButton(mayaPage, "Request Received").click();
  await pressInDialog(mayaPage, "Decline");
  await expect(getButton(mayaPage, "Add Friend")).toBeVisible();
  // Gavin isn't notified that Maya has declined his request, so his button still says "Request Sent". It only
  // changes when he presses it.
  await getButton(page, "Request Sent").click();
  await expect(getButton(page, "Add Friend")).toBeVisible();
});

test("contacts can be added as friends or invited once the app has the permission to read them", async ({
  baseURL,
  page,
}) => {
  const openTab = (name: string) => page.getByRole("tab", { name }).click();
  const backend = await createBackend(baseURL ?? "");
  await page.addInitScript(() => {
    globalThis.phoneState = { permissions: { contacts: "blocked" } };
  });
  await openAppAs(page, backend, "manager", "/addFriends");
  await openTab("Contacts");
  await getButton(page, "Open Settings").click();
  await page.getByRole("checkbox", { name: "Contacts" }).check();
  await page.getByRole("dialog").getByRole("button").click();

  await expect(page.getByText("Beatrix Lowell")).toBeVisible();
  // Ada already has an account. Beatrix is the first contact without one.
  await expect(getButton(page, "Add Friend").first()).toBeVisible();
  const inviteOtis = page.getByRole("button", { name: /^Invite: Otis/ });
  await expect(inviteOtis).toBeVisible();
  // Simulate a new account for Otis. Nora Quinn's demo account gets his phone number.
  await backend.changeRecord("users", getDemoUserId("newcomer"), { phoneNumber: "+19785550143" });
  await openTab("Facebook");
  await openTab("Contacts");
  await expect(page.getByRole("button", { name: "Add Friend: Nora Quinn" })).toBeVisible();
  await expect(inviteOtis).toBeHidden();
  await getButton(page, "Invite").first().click();
  await expect(page.getByRole("dialog", { name: "Messages" })).toContainText(
    "Hey Beatrix! You should download Quorvale so we can play together.",
  );
});

test("closing a dialog doesn't reopen the search that the user has left", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "manager", "/addFriends");
  await page.getByRole("searchbox").click();
  await page.goBack();
  await getButton(page, "Connect to Facebook").click();
  // The focus can't return to the button that opened the dialog, because this button is removed.
  await page.getByRole("dialog").getByRole("button", { exact: true, name: "Continue" }).click();
  await expect(getButton(page, "Connect to Facebook")).toBeHidden();
  await expect(page.getByRole("tab", { name: "Contacts" })).toBeVisible();
});

test("the web site has only the search for friends, without tabs for contacts and Facebook", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "manager", `/addFriends?${WEB_SITE_PARAMS}`);
  const suggestions = page.getByText("SUGGESTED");
  await expect(suggestions).toBeVisible();
  await expect(page.getByRole("tab")).toHaveCount(0);
  await page.getByRole("searchbox").fill("zzz");
  await expect(page.getByText("Try a different search to find more friends on Quorvale")).toBeVisible();
  await getButton(page, "Back").click();
  await expect(suggestions).toBeVisible();
});
