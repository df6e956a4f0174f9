import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import {
  dismissAlert,
  dropResponses,
  enterCard,
  interceptRequests,
  openApp,
  openAppAs,
  pressButton,
  test,
} from "./support.ts";

const INSTRUCTOR_ID = getDemoUserId("instructor");
const VISA_CARD = "4242424242424242";
/** A card that can be stored, but not charged. A subscription that is bought with it stays unpaid. */
const UNPAID_CARD = "4000000000000341";
const SUCCESS_TITLE = "Woot woot! You've subscribed to Ines";

const findRecordingPath = async (backend: BackendControl): Promise<string> => {
  type ClassesFeedData = { classesFeed: { classes: { id: number }[] } };
  const { classesFeed } = await createClient(backend.apiUrl).execute<ClassesFeedData>(
    `{ classesFeed(input: { instructorId: ${INSTRUCTOR_ID}, isVideo: true, first: 1 }) { classes { id } } }`,
  );
  return `/events/${classesFeed.classes[0]?.id}`;
};

const countPurchases = async (backend: BackendControl): Promise<number> =>
  (await backend.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => field === "subscribeToInstructor").length;

const getPayButton = (page: Page) => page.getByRole("button", { name: "Confirm Subscription" });

test("a member subscribes to watch a recording, cancels in the settings and renews on the instructor's page", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("instructorProducts", 1, { price: 999 });
  await openAppAs(page, backend, "newcomer", await findRecordingPath(backend));
  await expect(page.getByText("$9.99 per month")).toBeVisible();
  const subscribeButton = page.getByRole("button", { exact: true, name: "Subscribe" });
  await subscribeButton.click();
  await enterCard(page, UNPAID_CARD);
  await getPayButton(page).click();
  await expect(page.getByText(/Please use a different card/)).toBeVisible();
  await dismissAlert(page, "Oh no!");
  // Subscribe again, because the first subscription is unpaid and doesn't unlock the recording.
  await subscribeButton.click();
  await page.getByText("Add payment method").click();
  await enterCard(page, VISA_CARD);
  await getPayButton(page).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await dismissAlert(page, SUCCESS_TITLE);
  expect(await countPurchases(backend)).toBe(2);
  await page.getByRole("button", { name: "Not Now" }).click();
  await expect(page).toHaveURL(/\/i\//);
  await page.goBack();
  await page.goBack();
  const getPlaybackTime = () =>
    page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(getPlaybackTime).toBeGreaterThan(1);

  await openApp(page, backend, "/settings");
  await page.getByRole("button", { name: "Manage Instructor Subscriptions" }).click();
  const cancelSubscription = async () => {
    await page.getByRole("button", { name: "Cancel Subscription" }).click();
    await pressButton(page, "Yes");
  };
  await page.getByRole("button", { name: "Manage Ines Calder" }).click();
  await backend.rejectNext("cancelInstructorSubscription", "Not now");
  await cancelSubscription();
  await dismissAlert(page, "Something went wrong");
  await cancelSubscription();
  await page.getByRole("button", { name: /^Ines Calder.*Cancels/ }).click();

  await dropResponses(page, "renewInstructorSubscription");
  await page.getByRole("button", { name: "Renew for $9.99" }).click();
  await pressButton(page, "Yes");
  await expect(page.getByRole("button", { exact: true, name: "Subscribed" })).toBeVisible();
});

test("a member with an unconfirmed subscription has to confirm before paying again", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "newcomer", `/instructors/${INSTRUCTOR_ID}/subscribe`);
  await enterCard(page, VISA_CARD);
  await interceptRequests(page, "subscribeToInstructor", (route) => route.abort());
  await getPayButton(page).click();
  await expect(page.getByText(/Your card may have been charged/)).toBeVisible();
  await dismissAlert(page, "Oh no!");
  await page.unrouteAll();
  await page.getByRole("button", { name: /^Subscribe/ }).click();
  await getPayButton(page).click();
  const confirmDialog = page.getByRole("dialog", { name: "Your last payment may still go through" });
  await confirmDialog.getByRole("button", { name: "Not Now" }).click();
  await expect(confirmDialog).toBeHidden();
  expect(await countPurchases(backend)).toBe(0);
  await getPayButton(page).click();
  await confirmDialog.getByRole("button", { name: "Pay Again" }).click();
  await expect(page.getByRole("dialog", { name: SUCCESS_TITLE })).toBeVisible();
});

test("a changed price stops the subscription, and a lost response doesn't hide that it was bought", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await backend.changeRecord("instructorProducts", 1, { price: 999 });
  // The back button leads to the instructor's page, even if the page for subscribing couldn't load the
  // instructor.
  await backend.rejectNext("instructor", "Not now");
  await openAppAs(page, backend, "newcomer", `/instructors/${INSTRUCTOR_ID}/subscribe`);
  await expect(page.getByRole("button", { name: "Try Again" })).toBeVisible();
  await pressButton(page, "Back");
  await page.getByRole("button", { name: "Subscribe for $9.99" }).click();
  await expect(page.getByText("$9.99 / Month")).toBeVisible();
  await backend.changeRecord("instructorProducts", 1, { price: 2999 });
  await enterCard(page, VISA_CARD);
  await getPayButton(page).click();
  await dismissAlert(page, "This subscription now costs $29.99 a month.");
  // This error doesn't concern the card, so no message about the card appears.
  await backend.rejectNext("createBillingAccount", "Not now");
  await getPayButton(page).click();
  await dismissAlert(page, "Something went wrong");
  await expect(page.getByRole("dialog")).toBeHidden();
  expect(await countPurchases(backend)).toBe(0);

  await dropResponses(page, "subscribeToInstructor");
  await getPayButton(page).click();
  await expect(page.getByRole("dialog", { name: SUCCESS_TITLE })).toBeVisible();
  await expect(page.getByRole("button", { exact: true, name: "Subscribed" })).toBeDisabled();
  expect(await countPurchases(backend)).toBe(1);
});
