import { expect, type Page } from "@playwright/test";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { dismiss, openSignedIn, test, waitForSubscription } from "./support.ts";

const VENUE_ID = 1;

const press = (page: Page, name: string) => page.getByRole("button", { exact: true, name }).click();

const choose = async (page: Page, name: string) => {
  await page.getByRole("searchbox", { name: "Search" }).fill(name);
  await page.getByRole("checkbox", { name }).click();
};

test("a pass goes from a friend's contacts to the open first screen, and lets its holder in", async ({
  baseURL,
  browser,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await world.changeRecord("gyms", VENUE_ID, { allowFreeCheckins: false, isOpen: true });
  const { name: venue } = await world.readRecord("gyms", VENUE_ID);
  // One of the month's three passes is gone already.
  await world.changeRecord("buddyPasses", 1, { sentTime: Math.floor(Date.now() / 1000) });
  const countSent = async () =>
    (await world.listRequests()).filter(({ fields }) => fields.includes("sendBuddyPass")).length;

  const friend = await browser.newPage();
  await openSignedIn(friend, world, "newInstructor", "/", "CONSUMER");
  await waitForSubscription(world, "buddyPassSent");
  await expect(friend.getByRole("heading", { name: "My Instructors" })).toBeVisible();
  const banner = friend.getByRole("button", { name: "You have 1 buddy pass available" });
  await expect(banner).toBeHidden();

  await openSignedIn(page, world, "member");
  await page.getByRole("tab", { name: "Feed" }).click();
  await press(page, "Buddy Passes 2");
  await press(page, "Send a Buddy Pass");
  await choose(page, "Gavin Marsh");
  await press(page, "Send 1 Buddy Pass");
  await dismiss(page, "This person already has a quorvale subscription. Please choose someone else");

  // The pass is sent, but its answer gets lost.
  await choose(page, "Theo Lang");
  await page.route("**/graphql", async (route) => {
    if (!route.request().postData()?.includes("mutation sendBuddyPass(")) return route.continue();
    await route.fetch();
    await route.abort();
  });
  await press(page, "Send 1 Buddy Pass");
  await dismiss(page, "Something went wrong");
  await press(page, "Send 1 Buddy Pass");
  await dismiss(page, "Buddy Pass On Its Way");
  await press(page, "Back");
  await expect(page.getByRole("button", { name: "Buddy Passes 1" })).toBeVisible();
  expect(await countSent()).toBe(2);

  await banner.click();
  await press(friend, "Manual Check In");
  await friend.getByRole("searchbox", { exact: true, name: "Search" }).fill(venue);
  await friend.getByRole("button", { name: venue }).click();
  await friend.getByRole("radio", { name: /^Drop In/ }).click();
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
