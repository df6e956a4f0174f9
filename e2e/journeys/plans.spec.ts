import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  enterCard,
  executeAs,
  holdResponse,
  interceptRequests,
  openApp,
  openAppAs,
  pressButton,
  signInAtPrompt,
  test,
} from "./support.ts";

const VISA_CARD = "4242424242424242";
/** A card that can be stored, but not charged. A plan that is bought with it stays unpaid. */
const UNPAID_CARD = "4000000000000341";
const DECLINED_CARD = "4000000000000002";

const ENDS_PLAN_TEXT = "Buying this plan will end your current one right away.";

const INSTRUCTOR_LINK = `/link?${new URLSearchParams({
  payload: JSON.stringify({ urlSlug: "inescalder4" }),
  route: "instructor-profile",
})}`;

const BILLING_FIELDS = ["addPaymentMethod", "cancelSubscription", "createBillingAccount", "subscribe"];

/** Returns the requests that change the member's billing, each with its input. */
const listChanges = async (backend: BackendControl) =>
  (await backend.listRequests()).flatMap(({ fields, variables }) =>
    fields
      .filter((field) => BILLING_FIELDS.includes(field))
      .map((field) => [field, (variables as { input?: object }).input ?? {}] as const),
  );

const listChangedFields = async (backend: BackendControl) =>
  (await listChanges(backend)).map(([field]) => field);

const pressInDialog = (page: Page, title: string, button: string) =>
  page.getByRole("dialog", { name: title }).getByText(button, { exact: true }).click();

test("a member buys the venue pass and cancels it", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "newcomer", "/tesvaraVenuePass");
  await enterCard(page, VISA_CARD);
  await page.getByRole("button", { name: "Purchase Venue Pass" }).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByRole("dialog", { name: /^Congrats/ })).toBeVisible();
  // Press beside the dialog to close it.
  await page.mouse.click(5, 5);
  await expect(page.getByText(/^Renews on \w{3} \d\d, \d{4}$/)).toBeVisible();
  const cancelPlan = async () => {
    await pressButton(page, "Current Plan");
    await pressButton(page, "Yes");
  };

  // If the server rejects the cancellation, the member continues to pay. An alert says so, even if the member
  // has left the screen.
  await backend.rejectNext("cancelSubscription", "Not now");
  const heldResponse = holdResponse(page, "TesvaraVenuePass_cancelSubscription");
  await cancelPlan();
  const releaseResponse = await heldResponse;
  await pressButton(page, "Back");
  await expect(page).toHaveURL(/settings/);
  await releaseResponse();
  await dismissAlert(page, "Oh no!");

  await openApp(page, backend, "/tesvaraVenuePass");
  await cancelPlan();
  await expect(page.getByText(/^Cancels on /)).toHaveCSS("color", "rgb(235, 58, 63)");
  await expect(page.getByRole("button", { name: "Current Plan" })).toBeDisabled();
  expect(await listChanges(backend)).toEqual([
    ["createBillingAccount", {}],
    ["addPaymentMethod", { paymentMethodId: "pm_card_visa", setAsDefault: true }],
    ["subscribe", { plan: "VIRTUAL_PLUS_VENUE" }],
    ["cancelSubscription", { cancelImmediately: false }],
    ["cancelSubscription", { cancelImmediately: false }],
  ]);
});

test("a guest logs in to buy the venue pass, which needs a valid card and is bought once despite a lost response", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, "/tesvaraVenuePass");
  const purchaseButton = page.getByRole("button", { name: "Purchase Venue Pass" });
  await purchaseButton.click();
  await signInAtPrompt(page, "2025550101");
  await enterCard(page, DECLINED_CARD);
  await purchaseButton.click();
  await dismissAlert(page, "Card declined. Please try again or try a new card.");
  await expect(page.getByRole("dialog")).toBeHidden();
  expect(await listChangedFields(backend)).toEqual(["createBillingAccount", "addPaymentMethod"]);
  await enterCard(page, UNPAID_CARD);
  await purchaseButton.click();
  await expect(page.getByText(/Please use a different card/)).toBeVisible();
  await dismissAlert(page, "Oh no!");

  await openApp(page, backend, "/tesvaraVenuePass");
  await page.getByText("Add payment method").click();
  await enterCard(page, VISA_CARD);
  await dropResponses(page, "TesvaraVenuePass_subscribe");
  await purchaseButton.click();
  await dismissAlert(page, "Congrats! You've purchased the Tesvara Venue Pass");
  await expect(page).toHaveURL(/explore/);
  expect((await listChangedFields(backend)).filter((field) => field === "subscribe")).toHaveLength(2);
});

test("the venue pass is charged at once after a free trial, and members with another plan have to change it", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const userId = getDemoUserId("newcomer");
  await backend.changeRecord("users", userId, { hasTrialedPreviously: true });
  await openAppAs(page, backend, "newcomer", "/tesvaraVenuePass");
  await expect(page.getByText(/charged right away/)).toBeVisible();
  await enterCard(page, VISA_CARD);
  const plan = { hasVenueAccess: false, plan: "VIRTUAL", status: "active", userId } as const;
  await backend.changeRecord("memberSubscriptions", 1, plan);
  await pressButton(page, "Purchase Venue Pass");
  await dismissAlert(page, "You already have another plan");
  expect(await listChanges(backend)).toEqual([]);
  await pressButton(page, "Change Plan");
  await expect(page).toHaveURL(/subscriptions\/VIRTUAL_PLUS_VENUE/);

  // The member buys the pass from a venue's page. This page then shows how many visits the pass includes.
  await backend.changeRecord("memberSubscriptions", 1, { status: "canceled" });
  await backend.changeRecord("buddyPasses", 1, { redeemedTime: 1 });
  await backend.changeRecord("gyms", 1, { allowFreeCheckins: false, isOpen: true, monthlyVisits: 4 });
  await backend.setAccessFlag("HIDE_VIRTUAL_PLAN", true);
  await openApp(page, backend, "/venues/1");
  await pressButton(page, "Check In");
  await enterCard(page, VISA_CARD);
  await expect(page.getByText(/monthly visits remaining here/)).toHaveCount(0);
  await pressButton(page, "Purchase Venue Pass");
  await expect(page.getByRole("dialog", { name: /^Congrats/ })).toBeVisible();
  await page.keyboard.press("Escape");
  await pressButton(page, "Back");
  await expect(page.getByText("4 monthly visits remaining here")).toBeVisible();
});

test("a member who has opened an instructor's link buys a plan with this referral, and changes the plan", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "newcomer", INSTRUCTOR_LINK);
  await expect(page).toHaveURL(/\/i\/inescalder4/);
  await openApp(page, backend, "/settings");
  await pressButton(page, "Purchase Subscription");
  await pressButton(page, "Select Virtual");
  await expect(page.getByText("REFERRED BY")).toBeVisible();
  await pressButton(page, "Start 14-day Free Trial");
  await expect(page.getByText("Payment Method")).toBeVisible();
  await enterCard(page, UNPAID_CARD);
  await pressButton(page, "Done");
  await dismissAlert(page, "There was an issue processing your transaction. Please use a different card.");
  await enterCard(page, VISA_CARD);
  await pressButton(page, "Done");
  await pressInDialog(page, "Success!", "Okay");
  await expect(page).toHaveURL(/explore/);

  await openApp(page, backend, "/mySubscriptions");
  await expect(page.getByText("Virtual", { exact: true })).toBeVisible();
  await pressButton(page, "Change");
  await expect(page.getByRole("button", { name: "Select Virtual" })).toBeDisabled();
  await pressButton(page, "Select Venues");
  const before = (await listChanges(backend)).length;
  await expect(page.getByText(ENDS_PLAN_TEXT)).toBeVisible();
  await pressButton(page, "Purchase Now");
  const heldUserResponse = holdResponse(page, "UserStore_loadUser_userQuery");
  await pressInDialog(page, "Success!", "Okay");
  const releaseResponse = await heldUserResponse;
  // The button stays disabled until the user's data has been reloaded. Otherwise, the member could start
  // another purchase.
  await expect(page.getByRole("button", { name: "Purchasing..." })).toBeDisabled();
  // This text stays visible during the purchase. If it disappeared, the button would move.
  await expect(page.getByText(ENDS_PLAN_TEXT)).toBeVisible();
  await releaseResponse();
  await expect(page).toHaveURL(/explore/);
  const changes = await listChanges(backend);
  const instructorId = getDemoUserId("instructor");
  expect(changes.slice(before)).toEqual([
    ["cancelSubscription", { cancelImmediately: true }],
    ["subscribe", { instructorId, plan: "VIRTUAL_PLUS_VENUE" }],
  ]);
  expect(changes[before - 1]).toEqual(["subscribe", { instructorId, plan: "VIRTUAL" }]);
});

test("a member with an unconfirmed payment for a plan is told that they may have been charged", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, "/subscriptions/VIRTUAL");
  await pressButton(page, "Start 14-day Free Trial");
  await signInAtPrompt(page, "2025550101");
  await pressButton(page, "Start 14-day Free Trial");
  await enterCard(page, VISA_CARD);
  let isOffline = false;
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("Subscription_subscribe")) {
      await route.fetch();
      isOffline = true;
    }
    return isOffline ? route.abort() : route.continue();
  });
  for (const _ of ["the purchase", "a second press"]) {
    await pressButton(page, "Done");
    await expect(page.getByText(/Your card may have been charged/)).toBeVisible();
    await dismissAlert(page, "We didn’t get a response");
  }
  isOffline = false;
  await pressButton(page, "Done");
  await dismissAlert(page, "You already have this plan");
});

test("a new plan isn't bought while a late cancellation of the old plan could still end it", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await page.clock.install();
  await openAppAs(page, backend, "member", "/subscriptions/VIRTUAL");
  await interceptRequests(page, "cancelSubscription", (route) => route.abort());
  const title = "Your previous plan may have ended";
  const purchasePlan = async () => {
    await expect(page.getByText(ENDS_PLAN_TEXT)).toBeVisible();
    await pressButton(page, "Purchase Now");
  };
  await purchasePlan();
  await pressInDialog(page, title, "Not Now");
  // After a restart, the app still knows about the unconfirmed cancellation.
  await page.reload();
  await purchasePlan();
  await expect(page.getByRole("dialog", { name: title })).toBeVisible();
  expect(await listChanges(backend)).toEqual([]);
  const cancelMutation = "mutation { cancelSubscription(input: { cancelImmediately: true }) { id } }";
  await executeAs(backend, "member", cancelMutation, {});
  await pressInDialog(page, title, "Try Again");
  await pressInDialog(page, "Success!", "Okay");
  await expect(page).toHaveURL(/explore/);

  // Two minutes after the app's timeout, the old cancellation can't reach the server any more. The member can
  // then buy the new plan.
  await openApp(page, backend, "/subscriptions/VIRTUAL_PLUS_VENUE");
  await purchasePlan();
  await expect(page.getByRole("dialog", { name: title })).toBeVisible();
  await page.clock.fastForward("02:30");
  await page.unrouteAll();
  await pressInDialog(page, title, "Try Again");
  await pressInDialog(page, "Success!", "Okay");
  const changes = ["cancelSubscription", "subscribe"];
  expect(await listChangedFields(backend)).toEqual([...changes, ...changes]);
});

test("a member can change the referral, and can't buy a plan that is no longer sold", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "newcomer", INSTRUCTOR_LINK);
  await expect(page).toHaveURL(/\/i\/inescalder4/);
  // The instructor in the URL replaces the one whose link the member opened before.
  await openApp(page, backend, "/subscriptions/PRO?urlSlug=xavierpierce62");
  await pressButton(page, "Remove Xavier Pierce");
  await pressButton(page, "Add Instructor Referral");
  // After a reload, this page still knows for which plan the member is choosing an instructor.
  await page.reload();
  await page.getByRole("searchbox").fill("Ines C");
  await page.getByRole("button", { name: /Ines Calder/ }).click();
  await expect(page.getByRole("button", { name: "Remove Ines Calder" })).toBeVisible();
  await pressButton(page, "Start 14-day Free Trial");
  await dismissAlert(page, "Sorry, this plan is no longer supported. Please update your app version");
  expect(await listChanges(backend)).toEqual([]);
});

test("the manager of a group plan adds and removes a member, who can't cancel the plan", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { email } = await backend.readRecord("users", getDemoUserId("newcomer"));
  await openAppAs(page, backend, "manager", "/settings");
  await pressButton(page, "Manage Subscription");
  await pressButton(page, "Manage Members");
  await pressButton(page, "Add member");
  const emailField = page.getByRole("textbox", { name: "Email" });
  // The phone's back button goes back one page, like the arrow on the screen.
  await page.goBack();
  await pressButton(page, "Add member");
  await emailField.fill("nobody@example.com");
  await pressButton(page, "Add");
  await dismissAlert(page, "User does not exist");
  await expect(emailField).toHaveValue("nobody@example.com");
  await emailField.fill(email ?? "");
  await dropResponses(page, "addGroupDependent");
  await pressButton(page, "Add");
  await dismissAlert(page, "User successfully added");
  await expect(page.getByText(email ?? "")).toBeVisible();

  const memberPage = await browser.newPage({ baseURL });
  await openAppAs(memberPage, backend, "newcomer", "/mySubscriptions");
  await expect(memberPage.getByText(/^You are on a legacy plan/)).toBeVisible();
  await expect(memberPage.getByRole("button", { name: "Cancel Subscription" })).toBeHidden();
  await memberPage.close();

  await dropResponses(page, "removeGroupDependent");
  await pressButton(page, "Remove Nora Quinn");
  await pressInDialog(page, "Remove user", "Remove");
  await expect(page.getByText(email ?? "")).toBeHidden();
});
