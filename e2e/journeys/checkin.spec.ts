import { expect, type Page } from "@playwright/test";
import { demoAccounts } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  executeAs,
  holdResponse,
  openApp,
  openCheckinAtVenue,
  pressButton,
  signInAtPrompt,
  test,
} from "./support.ts";

const VENUE_ID = 1;
const CLASS_ID = 1;

const chooseOption = (page: Page, name: string | RegExp) => page.getByRole("radio", { name }).click();

test("the check-in looks for venues at the phone's current position, not at the last known one", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openCheckinAtVenue(page, backend, "member");
  await chooseOption(page, /^Drop In/);
  await pressButton(page, "Close");
  // Move the venue and the phone by three miles. The app needs a new permission to read the phone's position.
  const venuePosition = { latitude: 30.05, longitude: -40 };
  await backend.changeRecord("gyms", VENUE_ID, { ...venuePosition, name: "Zenith Yoga" });
  // Move a second venue nearby. The server lists it first, although it is further away from the phone.
  await backend.changeRecord("gyms", 2, {
    ...venuePosition,
    isOpen: true,
    latitude: 30.051,
    name: "Anchor Gym",
  });
  const resetLocationPermission = () =>
    page.evaluate((position) => {
      if (phone) Object.assign(phone.state, { permissions: { location: "ask" }, position });
    }, venuePosition);
  await resetLocationPermission();
  await page.getByRole("tab", { name: "Check In" }).click();
  await pressButton(page, "Don't allow");
  // The app doesn't ask for the permission again during the same check-in, although Android would allow this.
  await resetLocationPermission();
  await pressButton(page, "Manual Check In");
  await pressButton(page, "Back");
  await expect(page.getByText("Hmm... No venues here")).toBeVisible();
  await pressButton(page, "Close");
  // If the member only shares an approximate position, no venue is selected.
  await page.evaluate(() => phone?.change({ positionAccuracy: 3000 }));
  await page.getByRole("tab", { name: "Check In" }).click();
  await pressButton(page, "Allow");
  await expect(page.getByText("Hmm... No venues here")).toBeVisible();
  await pressButton(page, "Close");
  await page.evaluate(() => phone?.change({ positionAccuracy: 10 }));
  await page.getByRole("tab", { name: "Check In" }).click();
  await expect(page.getByRole("heading", { name: "Zenith Yoga" })).toBeVisible();
});

test("a member whose check-in fails sees the reason and can try again", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  await backend.changeRecord("classes", CLASS_ID, {
    endTime: now + 3600,
    gymId: VENUE_ID,
    hasLimitedCapacity: true,
    isActive: true,
    isCancelled: false,
    name: "First Light Flow",
    startTime: now + 600,
    totalCapacity: 0,
  });
  await openCheckinAtVenue(page, backend, "member");
  await chooseOption(page, /^First Light Flow/);
  await pressButton(page, "Check In");
  await dismissAlert(page, "This class is full");

  await chooseOption(page, /^Drop In/);
  await page.route("**/graphql", (route) => route.abort());
  await pressButton(page, "Check In");
  await dismissAlert(page, "We didn’t get a response");
  await page.unrouteAll();
  await pressButton(page, "Check In");
  // The app asks the user before it sends a second request, because the server may have received the first
  // one.
  await pressButton(page, "Check In Again");
  await expect(page.getByRole("heading", { name: "successful!" })).toBeVisible();
  await pressButton(page, "Done");
  await expect(page.getByRole("tab", { name: "Check In" })).toBeVisible();
});

test("a check-in whose response was lost doesn't use up a second visit, even after a restart", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openCheckinAtVenue(page, backend, "member");
  await chooseOption(page, /^Drop In/);
  let isOffline = false;
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("mutation Checkin(")) {
      await route.fetch();
      isOffline = true;
    }
    await (isOffline ? route.abort() : route.continue());
  });
  await pressButton(page, "Check In");
  await dismissAlert(page, "We didn’t get a response");
  await page.unrouteAll();
  await page.reload();
  await page.getByRole("tab", { name: "Check In" }).click();
  await chooseOption(page, /^Drop In/);
  await pressButton(page, "Check In");
  await expect(page.getByRole("heading", { name: "successful!" })).toBeVisible();
  const requests = await backend.listRequests();
  expect(requests.filter(({ fields }) => fields.includes("checkin"))).toHaveLength(1);
});

test("a guest has to log in before checking in, and sees the plans if they have no plan or pass", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("gyms", VENUE_ID, { allowFreeCheckins: false, isOpen: true });
  // Mark the buddy pass as redeemed, so that the member can't use it any more. A `redeemedTime` of 0 also
  // counts as redeemed.
  await backend.changeRecord("buddyPasses", 1, { redeemedTime: 0 });
  await openApp(page, backend, `/venues/${VENUE_ID}`);
  await pressButton(page, "Check In");
  await signInAtPrompt(page, demoAccounts.newcomer.phoneNumber);
  await expect(page).toHaveURL(/\/venues\/1/);
  await pressButton(page, "Check In");
  await expect(page).toHaveURL(/\/subscriptions/);
  await expect(page.getByRole("dialog", { name: "Check In" })).toBeHidden();
});

test("cached data doesn't let members check in after their plan has ended", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openCheckinAtVenue(page, backend, "member");
  await chooseOption(page, /^Drop In/);
  await pressButton(page, "Close");
  await executeAs(
    backend,
    "member",
    "mutation { cancelSubscription(input: { cancelImmediately: true }) { id } }",
    {},
  );
  const heldResponse = holdResponse(page, "query CheckAccount(");
  await page.getByRole("tab", { name: "Check In" }).click();
  const releaseResponse = await heldResponse;
  await chooseOption(page, /^Drop In/);
  await releaseResponse();
  await expect(page).toHaveURL(/\/subscriptions/);
  await expect(page.getByRole("dialog", { name: "Check In" })).toBeHidden();
});

test("after the check-in of a group was rejected, its manager can check in alone at another venue", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("gyms", 2, { allowFreeCheckins: true, isOpen: true });
  const { name: otherVenue } = await backend.readRecord("gyms", 2);
  await openCheckinAtVenue(page, backend, "manager");
  await backend.changeRecord("gyms", VENUE_ID, { monthlyVisits: 0 });
  await chooseOption(page, /^Drop In/);
  await pressButton(page, "Group Check In");
  for (const index of [1, 2]) {
    await page.getByRole("checkbox", { checked: false }).first().click();
    await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(index + 1);
  }
  await pressButton(page, "DONE");
  await pressButton(page, "Change Venue");
  await page.getByRole("searchbox", { exact: true, name: "Search" }).fill(otherVenue);
  // Search only the dialog, because the screen below it may show the same venue.
  const dialog = page.getByRole("dialog");
  await dialog.getByRole("button", { name: otherVenue }).click();
  await chooseOption(page, /^Drop In/);
  await pressButton(page, "Individual Check In");
  await expect(page.getByText("Gavin Marsh")).toBeVisible();
  await expect(dialog.getByText(otherVenue, { exact: true })).toBeVisible();
  await expect(page.getByText("OTHER ATTENDEES")).toBeHidden();
});
