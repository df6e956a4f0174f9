import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  getButtonsByText as button,
  dismissAlert,
  holdResponse,
  openApp,
  openSignedIn,
  publishCheckin,
  test,
  WEB_SITE,
} from "./support.ts";

const search = async (page: Page, name: string) => {
  await page.getByRole("searchbox", { name: "Search People on Quorvale" }).fill(name);
  await expect(page.getByRole("button", { exact: true, name })).toBeVisible();
};

const confirm = (page: Page, name: string) => page.getByRole("dialog").getByRole("button", { name }).click();

test("two phones, one friendship", async ({ baseURL, browser, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await publishCheckin(backend, "member", "Up before the sun");
  const maya = await browser.newPage();
  await openSignedIn(maya, backend, "member", "/notifications");
  const request = maya.getByText("Gavin Marsh sent you a friend request");
  await expect(maya.getByRole("link").first()).toBeVisible();

  await openSignedIn(page, backend, "manager");
  await page.getByRole("tab", { name: "Feed" }).click();
  await button(page, "Gavin Marsh").click();
  await page.getByRole("button", { name: "Find Friends" }).click();
  await search(page, "Maya Brooks");
  await button(page, "Add Friend").click();
  await expect(request).toBeVisible();
  await button(page, "Request Sent").click();
  await expect(request).toBeHidden();
  await button(page, "Add Friend").click();
  await expect(request).toBeVisible();
  await backend.rejectNext("acceptFriendRequest", "Not now");
  const refusal = holdResponse(maya, "mutation acceptFriendRequest");
  await button(maya, "Accept Request").first().click();
  const releaseResponse = await refusal;
  await expect(button(maya, "Decline").first()).toBeDisabled();
  await releaseResponse();
  await dismissAlert(maya, "Something went wrong");
  await button(maya, "Accept Request").first().click();
  await expect(button(page, "Friends")).toBeVisible();

  for (let screens = 0; screens < 3; screens++) await button(page, "Back").click();
  await expect(page.getByText("Up before the sun")).toBeVisible();

  await openApp(page, backend, "/addFriends");
  await search(page, "Maya Brooks");
  // The phone's back button ends the search before it leaves.
  await page.getByRole("searchbox").click();
  await page.goBack();
  await expect(page.getByRole("tab", { name: "Contacts" })).toBeVisible();
  await search(page, "Maya Brooks");
  await button(page, "Friends").click();
  await confirm(page, "Yes");
  await button(page, "Add Friend").click();
  await expect(button(page, "Request Sent")).toBeVisible();
  await openApp(maya, backend, "/addFriends");
  await search(maya, "Gavin Marsh");
  await button(maya, "Request Received").click();
  await confirm(maya, "Decline");
  await expect(button(maya, "Add Friend")).toBeVisible();
  // Nothing tells his phone. It learns with the press that there is nothing left to take back.
  await button(page, "Request Sent").click();
  await expect(button(page, "Add Friend")).toBeVisible();
});

test("contacts are befriended or invited, once the phone gives them out", async ({ baseURL, page }) => {
  const openTab = (name: string) => page.getByRole("tab", { name }).click();
  const backend = await createBackend(baseURL ?? "");
  await page.addInitScript(() => {
    globalThis.phoneState = { permissions: { contacts: "blocked" } };
  });
  await openSignedIn(page, backend, "manager", "/addFriends");
  await openTab("Contacts");
  await button(page, "Open Settings").click();
  await page.getByRole("checkbox", { name: "Contacts" }).check();
  await page.getByRole("dialog").getByRole("button").click();

  await expect(page.getByText("Beatrix Lowell")).toBeVisible();
  // Ada has an account, and Beatrix comes next.
  await expect(button(page, "Add Friend").first()).toBeVisible();
  const inviteOtis = page.getByRole("button", { name: /^Invite: Otis/ });
  await expect(inviteOtis).toBeVisible();
  // He joins, under another name.
  await backend.changeRecord("users", getDemoUserId("newcomer"), { phoneNumber: "+19785550143" });
  await openTab("Facebook");
  await openTab("Contacts");
  await expect(page.getByRole("button", { name: "Add Friend: Nora Quinn" })).toBeVisible();
  await expect(inviteOtis).toBeHidden();
  await button(page, "Invite").first().click();
  await expect(page.getByRole("dialog", { name: "Messages" })).toContainText(
    "Hey Beatrix! You should download Quorvale so we can play together.",
  );
});

test("a window that closes doesn't open the search again that was left before", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openSignedIn(page, backend, "manager", "/addFriends");
  await page.getByRole("searchbox").click();
  await page.goBack();
  await button(page, "Connect to Facebook").click();
  // The button that opened the window is off, and then gone.
  await page.getByRole("dialog").getByRole("button", { exact: true, name: "Continue" }).click();
  await expect(button(page, "Connect to Facebook")).toBeHidden();
  await expect(page.getByRole("tab", { name: "Contacts" })).toBeVisible();
});

test("on the web site the search for friends stands alone", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openSignedIn(page, backend, "manager", `/addFriends?${WEB_SITE}`);
  const suggestions = page.getByText("SUGGESTED");
  await expect(suggestions).toBeVisible();
  await expect(page.getByRole("tab")).toHaveCount(0);
  await page.getByRole("searchbox").fill("zzz");
  await expect(page.getByText("Try a different search to find more friends on Quorvale")).toBeVisible();
  await button(page, "Back").click();
  await expect(suggestions).toBeVisible();
});
