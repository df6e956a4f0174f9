import { expect, type Page } from "@playwright/test";
import { demoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createWorld, type WorldControl } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import { dismiss, enterCard, intercept, loseAnswers, openApp, openSignedIn, test } from "./support.ts";

const INSTRUCTOR_ID = demoUserId("instructor");
const CARD = "4242424242424242";
/** It can be stored, and leaves a subscription unpaid. */
const UNPAYING = "4000000000000341";
const SUCCESS = "Woot woot! You've subscribed to Ines";

const findRecording = async (world: WorldControl): Promise<string> => {
  type Answer = { classesFeed: { classes: { id: number }[] } };
  const { classesFeed } = await createClient(world.apiUrl).ask<Answer>(
    `{ classesFeed(input: { instructorId: ${INSTRUCTOR_ID}, isVideo: true, first: 1 }) { classes { id } } }`,
  );
  return `/events/${classesFeed.classes[0]?.id}`;
};

const countPurchases = async (world: WorldControl): Promise<number> =>
  (await world.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => field === "subscribeToInstructor").length;

const getPayButton = (page: Page) => page.getByRole("button", { name: "Confirm Subscription" });

test("a member subscribes for a recording, cancels in the settings and renews on the instructor's page", async ({
  baseURL,
  page,
}) => {
  // It goes through seven screens, and starts the app twice.
  test.setTimeout(120_000);
  const world = await createWorld(baseURL ?? "");
  await world.changeRecord("instructorProducts", 1, { price: 999 });
  await openSignedIn(page, world, "newcomer", await findRecording(world));
  await expect(page.getByText("$9.99 per month")).toBeVisible();
  const offer = page.getByRole("button", { name: "Subscribe" });
  await offer.click();
  await enterCard(page, UNPAYING);
  await getPayButton(page).click();
  await expect(page.getByText(/Please use a different card/)).toBeVisible();
  await dismiss(page, "Oh no!");
  // It opens no recording, nor is it among the member's subscriptions below.
  await offer.click();
  await page.getByText("Add payment method").click();
  await enterCard(page, CARD);
  await getPayButton(page).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await dismiss(page, SUCCESS);
  expect(await countPurchases(world)).toBe(2);
  await page.getByRole("button", { name: "Not Now" }).click();
  await expect(page).toHaveURL(/\/i\//);
  await page.goBack();
  await page.goBack();
  const getTime = () => page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(getTime).toBeGreaterThan(1);

  await openApp(page, world, "/settings");
  await page.getByRole("button", { name: "Manage Instructor Subscriptions" }).click();
  const cancel = async () => {
    await page.getByRole("button", { name: "Cancel Subscription" }).click();
    await page.getByRole("button", { name: "Yes" }).click();
  };
  await page.getByRole("button", { name: "Manage Ines Calder" }).click();
  await world.refuseNext("cancelInstructorSubscription", "Not now");
  await cancel();
  await dismiss(page, "Something went wrong");
  await cancel();
  await page.getByRole("button", { name: /^Ines Calder.*Cancels/ }).click();

  await loseAnswers(page, "renewInstructorSubscription");
  await page.getByRole("button", { name: "Renew for $9.99" }).click();
  await page.getByRole("button", { name: "Yes" }).click();
  await expect(page.getByRole("button", { name: "Subscribed" })).toBeVisible();
});

test("whoever may have subscribed already is asked before they pay again", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await openSignedIn(page, world, "newcomer", `/instructors/${INSTRUCTOR_ID}/subscribe`);
  await enterCard(page, CARD);
  await intercept(page, "subscribeToInstructor", (route) => route.abort());
  await getPayButton(page).click();
  await expect(page.getByText(/your card may have been charged/)).toBeVisible();
  await dismiss(page, "Oh no!");
  await page.unrouteAll();
  await page.getByRole("button", { name: /^Subscribe/ }).click();
  await getPayButton(page).click();
  const question = page.getByRole("dialog", { name: "Your last payment may still go through" });
  await question.getByRole("button", { name: "Not Now" }).click();
  await expect(question).toBeHidden();
  expect(await countPurchases(world)).toBe(0);
  await getPayButton(page).click();
  await question.getByRole("button", { name: "Pay Again" }).click();
  await expect(page.getByRole("dialog", { name: SUCCESS })).toBeVisible();
});

test("a subscription isn't bought at a price that has changed, and one whose answer is lost counts", async ({
  baseURL,
  page,
}) => {
  const world = await createWorld(baseURL ?? "");
  await world.changeRecord("instructorProducts", 1, { price: 999 });
  // The way back leads to the instructor also when the page couldn't load them.
  await world.refuseNext("instructor", "Not now");
  await openSignedIn(page, world, "newcomer", `/instructors/${INSTRUCTOR_ID}/subscribe`);
  await expect(page.getByRole("button", { name: "Try Again" })).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();
  await page.getByRole("button", { name: "Subscribe for $9.99" }).click();
  await expect(page.getByText("$9.99 / Month")).toBeVisible();
  await world.changeRecord("instructorProducts", 1, { price: 2999 });
  await enterCard(page, CARD);
  await getPayButton(page).click();
  await dismiss(page, "This subscription now costs $29.99 a month.");
  // That says nothing about the card.
  await world.refuseNext("createBillingAccount", "Not now");
  await getPayButton(page).click();
  await dismiss(page, "Something went wrong");
  await expect(page.getByRole("dialog")).toBeHidden();
  expect(await countPurchases(world)).toBe(0);

  await loseAnswers(page, "subscribeToInstructor");
  await getPayButton(page).click();
  await expect(page.getByRole("dialog", { name: SUCCESS })).toBeVisible();
  await expect(page.getByRole("button", { name: "Subscribed" })).toBeDisabled();
  expect(await countPurchases(world)).toBe(1);
});
