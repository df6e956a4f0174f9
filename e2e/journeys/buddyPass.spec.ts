import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { dismissAlert, holdResponse, openAppAs, pressButton, test, waitForSubscription } from "./support.ts";

const VENUE_ID = 1;

const chooseContact = async (page: Page, name: string) => {
  await page.getByRole("searchbox", { name: "Search" }).fill(name);
  await page.getByRole("checkbox", { name }).click();
};

test("a member sends a buddy pass to a contact, who sees it at once and checks in with it", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("gyms", VENUE_ID, { allowFreeCheckins: false, isOpen: true });
  const { name: venueName } = await backend.readRecord("gyms", VENUE_ID);
  // The member has already sent one of this month's three passes.
  await backend.changeRecord("buddyPasses", 1, { sentTime: Math.floor(Date.now() / 1000) });
  const countSentPasses = async () =>
    (await backend.listRequests()).filter(({ fields }) => fields.includes("sendBuddyPass")).length;

  // The friend's card was declined, so this subscription doesn't count as a plan.
  const userId = getDemoUserId("newInstructor");
  await backend.changeRecord("memberSubscriptions", 2, {
    hasVenueAccess: false,
    status: "incomplete",
    userId,
  });

  const friendPage = await browser.newPage();
  await openAppAs(friendPage, backend, "newInstructor", "/", "CONSUMER");
  await waitForSubscription(backend, "buddyPassSent");
  await expect(friendPage.getByRole("heading", { name: "My Instructors" })).toBeVisible();
  const banner = friendPage.getByRole("button", { name: "You have 1 buddy pass available" });
  await expect(banner).toBeHidden();

  const openContacts = async (passesLeft: number) => {
    await page.getByRole("tab", { name: "Feed" }).click();
    await pressButton(page, `Buddy Passes ${passesLeft}`);
    await pressButton(page, "Send a Buddy Pass");
  };
  await openAppAs(page, backend, "member");
  await openContacts(2);
  // Maya Brooks isn't in the list, because she is the signed-in member.
  await page.getByRole("searchbox", { name: "Search" }).fill("M");
  await expect(page.getByRole("checkbox")).toHaveText([/^Gavin Marsh/]);
  await chooseContact(page, "Gavin Marsh");
  // The selected contact gets no pass while the search hides them. They stay selected, though.
  const sendButton = page.getByRole("button", { name: "Send 1 Buddy Pass" });
  await page.getByRole("searchbox", { name: "Search" }).fill("Theo");
  await expect(sendButton).toBeDisabled();
  await page.getByRole("searchbox", { name: "Search" }).fill("");
  await expect(page.getByRole("checkbox", { name: "Gavin Marsh" })).toBeChecked();
  await sendButton.click();
  await dismissAlert(page, "This person already has a quorvale subscription. Please choose someone else");

  // The pass is sent, but the app is closed before the response arrives.
  await chooseContact(page, "Theo Lang");
  const heldResponse = holdResponse(page, "mutation sendBuddyPass(");
  await pressButton(page, "Send 1 Buddy Pass");
  await heldResponse;
  await page.reload();
  await openContacts(1);
  await chooseContact(page, "Theo Lang");
  await pressButton(page, "Send 1 Buddy Pass");
  await dismissAlert(page, "Buddy Pass On Its Way");
  await pressButton(page, "Back");
  await expect(page.getByRole("button", { name: "Buddy Passes 1" })).toBeVisible();
  expect(await countSentPasses()).toBe(2);

  await banner.click();
  await pressButton(friendPage, "Manual Check In");
  await friendPage.getByRole("searchbox", { exact: true, name: "Search" }).fill(venueName);
  // Search only the dialog, because the screen below it may show the same venue.
  await friendPage.getByRole("dialog").getByRole("button", { name: venueName }).click();
  await friendPage.getByRole("radio", { name: /^Drop In/ }).click();
  // Only a plan includes a number of visits, and the friend has no plan.
  await expect(friendPage.getByText(/visits remaining/)).toBeHidden();
  const passCountResponse = friendPage.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes("BuddyPassBanner_userQuery")),
  );
  await pressButton(friendPage, "Check In");
  await passCountResponse;
  await expect(banner).toBeHidden();
  await expect(friendPage.getByRole("heading", { name: "successful!" })).toBeVisible();
  await pressButton(friendPage, "Done");
  await expect(friendPage.getByRole("heading", { name: "My Instructors" })).toBeVisible();
  await expect(banner).toBeHidden();
});
