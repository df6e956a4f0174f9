import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { dismissAlert, holdResponse, openSignedIn, press, test, waitForSubscription } from "./support.ts";

const VENUE_ID = 1;

const choose = async (page: Page, name: string) => {
  await page.getByRole("searchbox", { name: "Search" }).fill(name);
  await page.getByRole("checkbox", { name }).click();
};

test("a pass goes from a friend's contacts to the open first screen, and lets its holder in", async ({
  baseURL,
  browser,
  page,
}) => {
  // It starts the app three times.
  test.setTimeout(120_000);
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("gyms", VENUE_ID, { allowFreeCheckins: false, isOpen: true });
  const { name: venue } = await backend.readRecord("gyms", VENUE_ID);
  // One of the month's three passes is gone already.
  await backend.changeRecord("buddyPasses", 1, { sentTime: Math.floor(Date.now() / 1000) });
  const countSent = async () =>
    (await backend.listRequests()).filter(({ fields }) => fields.includes("sendBuddyPass")).length;

  // The friend's card was refused, so this plan is none.
  const userId = getDemoUserId("newInstructor");
  await backend.changeRecord("memberSubscriptions", 2, {
    hasVenueAccess: false,
    status: "incomplete",
    userId,
  });

  const friend = await browser.newPage();
  await openSignedIn(friend, backend, "newInstructor", "/", "CONSUMER");
  await waitForSubscription(backend, "buddyPassSent");
  await expect(friend.getByRole("heading", { name: "My Instructors" })).toBeVisible();
  const banner = friend.getByRole("button", { name: "You have 1 buddy pass available" });
  await expect(banner).toBeHidden();

  const openContacts = async (passesLeft: number) => {
    await page.getByRole("tab", { name: "Feed" }).click();
    await press(page, `Buddy Passes ${passesLeft}`);
    await press(page, "Send a Buddy Pass");
  };
  await openSignedIn(page, backend, "member");
  await openContacts(2);
  // Nobody sends a pass to themselves.
  await page.getByRole("searchbox", { name: "Search" }).fill("M");
  await expect(page.getByRole("checkbox")).toHaveText([/^Gavin Marsh/]);
  await choose(page, "Gavin Marsh");
  // Whom a search hides gets nothing.
  const send = page.getByRole("button", { name: "Send 1 Buddy Pass" });
  await page.getByRole("searchbox", { name: "Search" }).fill("Theo");
  await expect(send).toBeDisabled();
  await page.getByRole("searchbox", { name: "Search" }).fill("");
  await expect(page.getByRole("checkbox", { name: "Gavin Marsh" })).toBeChecked();
  await send.click();
  await dismissAlert(page, "This person already has a quorvale subscription. Please choose someone else");

  // The pass is sent, but the app is closed before the answer comes.
  await choose(page, "Theo Lang");
  const heldResponse = holdResponse(page, "mutation sendBuddyPass(");
  await press(page, "Send 1 Buddy Pass");
  await heldResponse;
  await page.reload();
  await openContacts(1);
  await choose(page, "Theo Lang");
  await press(page, "Send 1 Buddy Pass");
  await dismissAlert(page, "Buddy Pass On Its Way");
  await press(page, "Back");
  await expect(page.getByRole("button", { name: "Buddy Passes 1" })).toBeVisible();
  expect(await countSent()).toBe(2);

  await banner.click();
  await press(friend, "Manual Check In");
  await friend.getByRole("searchbox", { exact: true, name: "Search" }).fill(venue);
  // The first screen below may show it, too.
  await friend.getByRole("dialog").getByRole("button", { name: venue }).click();
  await friend.getByRole("radio", { name: /^Drop In/ }).click();
  // Those of a plan, which the friend hasn't got.
  await expect(friend.getByText(/visits remaining/)).toBeHidden();
  const isCountKnown = friend.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes("BuddyPassBanner_userQuery")),
  );
  await press(friend, "Check In");
  await isCountKnown;
  await expect(banner).toBeHidden();
  await expect(friend.getByRole("heading", { name: "successful!" })).toBeVisible();
  await press(friend, "Done");
  await expect(friend.getByRole("heading", { name: "My Instructors" })).toBeVisible();
  await expect(banner).toBeHidden();
});
