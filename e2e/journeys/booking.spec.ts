import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  createBackendWithPaidClass,
  dismissAlert,
  dropResponses,
  enterCard,
  executeAs,
  holdResponse,
  holdSocketMessages,
  interceptRequests,
  openAppAs,
  pressButton,
  test,
  waitForSubscription,
} from "./support.ts";

/** Fills in the purchase form. Returns the button that pays, without pressing it. */
const preparePurchase = async (page: Page, cardNumber: string) => {
  await page.getByRole("button", { name: "Purchase for $12.50" }).click();
  const newCard = page.getByText("Add payment method");
  const cardField = page.getByRole("textbox", { name: "Card number" });
  await expect(newCard.or(cardField)).toBeVisible();
  if (await newCard.isVisible()) await newCard.click();
  await enterCard(page, cardNumber);
  await page.getByRole("checkbox", { name: /liability waiver/ }).click();
  return page.getByRole("button", { name: "Purchase class for $12.50" });
};

const listPaymentSteps = async (backend: BackendControl): Promise<string[]> =>
  (await backend.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => ["createBillingAccount", "addPaymentMethod", "purchaseClass"].includes(field));

test("a first purchase is paid only once despite repeated presses, and its modal can't be closed meanwhile", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  const { promise: requestRelease, resolve: releaseRequest } = Promise.withResolvers<void>();
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("addPaymentMethod")) await requestRelease;
    await route.continue();
  });
  const payButton = await preparePurchase(page, "4242424242424242");
  // Simulate a user who unfolds the phone. The modal adapts to the new width, and keeps the typed card.
  await page.setViewportSize({ width: 720, height: 844 });
  await expect.poll(async () => (await payButton.boundingBox())?.width).toBeGreaterThan(600);
  await payButton.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByRole("button", { exact: true, name: "Close" })).toBeDisabled();
  await page.keyboard.press("Escape");
  await page.evaluate(() => history.back());
  await expect(page.getByRole("button", { name: "Purchasing..." })).toBeDisabled();
  const purchaseDialog = page.getByRole("dialog", { name: "Book Event" });
  await expect(purchaseDialog).toBeVisible();
  releaseRequest();

  await expect(purchaseDialog).toBeHidden();
  await expect(page.getByRole("button", { name: "Purchased for $12.50" })).toBeVisible();
  expect(await listPaymentSteps(backend)).toEqual([
    "createBillingAccount",
    "addPaymentMethod",
    "purchaseClass",
  ]);
});

test("a rejected payment shows the reason, and a purchase succeeds even if the card can't be stored", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  await (await preparePurchase(page, "4000000000000002")).click();
  await expect(page.getByRole("dialog")).toHaveText(/Please use a different card/);
  await dismissAlert(page, "Oops!");

  await backend.rejectNext("purchaseClass", "The instructor has no payout account");
  await (await preparePurchase(page, "4242424242424242")).click();
  await dismissAlert(page, "Oops!");
  await expect(page.getByRole("button", { name: "Purchase for $12.50" })).toBeVisible();

  // The server stores this card, but then rejects the purchase.
  await backend.rejectNext("purchaseClass", "Your card has insufficient funds.");
  await (await preparePurchase(page, "4242424242424242")).click();
  await expect(page.getByText(/Please use a different card/)).toBeVisible();
  await dismissAlert(page, "Oops!");

  await backend.rejectNext("addPaymentMethod", "No such token");
  await (await preparePurchase(page, "5555555555554444")).click();
  await dismissAlert(page, "Your purchase is complete, but your card wasn’t saved.");
  await expect(page.getByRole("button", { name: "Purchased for $12.50" })).toBeVisible();
});

test("a small phone shows the payment method and the charge of a purchase without scrolling", async ({
  baseURL,
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 740 });
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "member", `/events/${classId}`);
  await page.getByRole("button", { name: "Purchase for $12.50" }).click();
  await expect(page.getByText("Add payment method")).toBeInViewport({ ratio: 1 });
  await expect(page.getByText(/Your card will be charged/)).toBeInViewport({ ratio: 1 });
});

test("a class can't be purchased again after the response to the purchase was lost", async ({
  baseURL,
  page,
}) => {
  // The card field and the pay button have to fit even on the smallest phone.
  await page.setViewportSize({ width: 320, height: 568 });
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  const purchaseButton = page.getByRole("button", { name: "Purchase for $12.50" });
  await purchaseButton.click();
  await expect(page.getByRole("textbox", { name: "Card number" })).toBeInViewport({ ratio: 1 });
  await pressButton(page, "Close");
  const payButton = await preparePurchase(page, "4242424242424242");
  await expect(payButton).toBeInViewport({ ratio: 1 });
  let isOffline = false;
  await page.route("**/graphql", async (route) => {
    const request = route.request().postData() ?? "";
    if (request.includes("purchaseClass")) {
      await route.fetch();
      isOffline = true;
    }
    return isOffline && /(purchaseClass|class)\(/.test(request) ? route.abort() : route.continue();
  });
  await payButton.click();
  await expect(page.getByText(/Your card may have been charged/)).toBeVisible();
  await dismissAlert(page, "We didn’t get a response");

  // The page doesn't know about the purchase yet, so it still offers the class.
  await purchaseButton.click();
  const retryButton = page.getByRole("button", { exact: true, name: "Try Again" });
  await expect(retryButton).toBeVisible();
  isOffline = false;
  await retryButton.click();
  const purchaseDialog = page.getByRole("dialog", { name: "Book Event" });
  await expect(purchaseDialog.getByRole("button", { name: "Purchased for $12.50" })).toBeDisabled();
});

test("a member with an unconfirmed payment has to confirm before paying again", async ({ baseURL, page }) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  await interceptRequests(page, "purchaseClass", (route) => route.abort());
  await (await preparePurchase(page, "4242424242424242")).click();
  await dismissAlert(page, "We didn’t get a response");
  await page.unrouteAll();
  const payButton = await preparePurchase(page, "4242424242424242");
  const confirmDialog = page.getByRole("dialog", { name: "Your last payment may still go through" });
  await backend.changeRecord("classes", classId, { dropInPrice: 2000 });
  await payButton.click();
  await dismissAlert(page, "This class now costs $20.00.");
  await expect(confirmDialog).toBeHidden();
  await page.getByRole("button", { name: "Purchase class for $20.00" }).click();
  await confirmDialog.getByRole("button", { name: "Not Now" }).click();
  await expect(confirmDialog).toBeHidden();
  expect(await listPaymentSteps(backend)).not.toContain("purchaseClass");
  await page.getByRole("button", { name: "Purchase class for $20.00" }).click();
  await confirmDialog.getByRole("button", { name: "Pay Again" }).click();
  await expect(page.getByRole("button", { name: "Purchased for $20.00" })).toBeVisible();
});

test("a purchase with lost responses succeeds at the second press, without repeating any step", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  await dropResponses(page, "createBillingAccount");
  await dropResponses(page, "addPaymentMethod");
  await dropResponses(page, "purchaseClass");
  const payButton = await preparePurchase(page, "4242424242424242");
  await payButton.click();
  await dismissAlert(page, "Something went wrong");
  await payButton.click();
  // The responses were lost, so the app has checked whether the card was stored and the class was purchased.
  await expect(page.getByRole("button", { name: "Purchased for $12.50" })).toBeVisible();
  await expect(page.getByRole("dialog", { name: /Oops!|not stored/ })).toBeHidden();
  expect(await listPaymentSteps(backend)).toEqual([
    "createBillingAccount",
    "addPaymentMethod",
    "purchaseClass",
  ]);
});

test("a new card isn't stored twice after the response was lost", async ({ baseURL, page }) => {
  const { backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "member", "/settings");
  await page.getByRole("button", { name: "Update Payment Information" }).click();
  await page.getByText("Add payment method").click();
  await enterCard(page, "5555555555554444");
  let isOffline = false;
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("addPaymentMethod")) {
      await route.fetch();
      isOffline = true;
    }
    return isOffline ? route.abort() : route.continue();
  });
  const submitButton = page.getByRole("button", { exact: true, name: "Submit" });
  await submitButton.click();
  await dismissAlert(page, "We didn’t get a response");
  await page.unroute("**/graphql");
  await submitButton.click();
  await expect(submitButton).toBeHidden();
  expect(await listPaymentSteps(backend)).toEqual(["addPaymentMethod"]);
});

test("when the session ends during a payment, nothing is purchased and the member is signed out", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes("addPaymentMethod")) {
      await backend.changeRecord("sessions", getDemoUserId("newcomer"), { token: "another" });
    }
    await route.continue();
  });
  await (await preparePurchase(page, "4242424242424242")).click();
  await expect(page.getByRole("dialog", { name: "You have been signed out" })).toBeVisible();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(1);
  expect(await listPaymentSteps(backend)).toEqual(["createBillingAccount"]);
});

test("a changed price stops the purchase until the member accepts the new price", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  const payButton = await preparePurchase(page, "4242424242424242");
  await backend.changeRecord("classes", classId, { dropInPrice: 2000 });
  await payButton.click();
  await dismissAlert(page, "This class now costs $20.00.");
  expect(await listPaymentSteps(backend)).toEqual([]);
  await page.getByRole("button", { name: "Purchase class for $20.00" }).click();
  await expect(page.getByRole("button", { name: "Purchased for $20.00" })).toBeVisible();
});

test("the modal for the payment method ignores presses while it slides out", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", "/settings");
  await page.getByRole("button", { name: "Update Payment Information" }).click();
  const submitButton = page.getByRole("button", { exact: true, name: "Submit" });
  await expect(submitButton).toBeEnabled();
  await submitButton.evaluate(async (button: HTMLElement) => {
    while (button.isConnected) {
      button.click();
      await new Promise(requestAnimationFrame);
    }
  });
  expect(await listPaymentSteps(backend)).toEqual(["addPaymentMethod"]);
});

const getScheduleButton = (page: Page) => page.getByRole("button", { exact: true, name: "Schedule" });

test("when two members book the last spot at the same time, one gets it and both see who", async ({
  baseURL,
  browser,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await backend.changeRecord("classes", classId, {
    dropInPrice: null,
    gymId: 1,
    hasLimitedCapacity: true,
    instructorId: null,
    totalCapacity: 1,
  });
  const members = await Promise.all(
    (["member", "manager"] as const).map(async (account) => {
      const page = await (await browser.newContext({ baseURL })).newPage();
      // Block live updates, so that both members still see the last free spot.
      await holdSocketMessages(page);
      await openAppAs(page, backend, account, `/events/${classId}`);
      await expect(getScheduleButton(page)).toBeVisible();
      return { name: demoAccounts[account].firstname, page };
    }),
  );
  await Promise.all(members.map(({ page }) => getScheduleButton(page).click()));

  const winner = await Promise.any(
    members.map(async (member) => {
      await member.page.getByRole("button", { exact: true, name: "Scheduled" }).waitFor();
      return member;
    }),
  );
  const other = members.find((member) => member !== winner);
  if (!other) throw new Error("Both members got the last spot");
  await dismissAlert(other.page, "This class is full");
  await expect(other.page.getByRole("button", { name: "Class full" })).toBeDisabled();
  for (const { page } of members) {
    await expect(page.getByText(winner.name, { exact: true })).toBeVisible();
    await expect(page.getByText(other.name, { exact: true })).toBeHidden();
  }
});

test("a cancelled spot can be purchased again, and its buyer isn't told that the class is full", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await backend.changeRecord("classes", classId, { hasLimitedCapacity: true, totalCapacity: 1 });
  const socketMessages: string[] = [];
  page.on("websocket", (socket) =>
    socket.on("framereceived", ({ payload }) => void socketMessages.push(String(payload))),
  );
  await openAppAs(page, backend, "newcomer", `/events/${classId}`);
  await waitForSubscription(backend, "classScheduledAttendeesUpdated");
  const input = { id: classId, paymentMethodId: "pm_card_visa" };
  await executeAs(
    backend,
    "member",
    "mutation ($input: PurchaseClassInput!) { purchaseClass(input: $input) { id } }",
    { input },
  );
  await expect(page.getByRole("button", { name: "Class full" })).toBeDisabled();
  await executeAs(
    backend,
    "member",
    "mutation ($id: Int!) { removeClassFromSchedule(input: { id: $id }) { id } }",
    { id: classId },
  );
  const heldResponse = holdResponse(page, "purchaseClass");
  await (await preparePurchase(page, "4242424242424242")).click();
  const releaseResponse = await heldResponse;
  // Wait until the page has rendered the event about the booking. It arrives before the response to the
  // purchase.
  await expect.poll(() => socketMessages.filter((text) => text.includes('"usedCapacity":1')).length).toBe(2);
  await page.waitForTimeout(1000);
  expect(await page.getByText("Class full").count()).toBe(0);
  await releaseResponse();
  await expect(page.getByRole("button", { name: "Purchased for $12.50" })).toBeVisible();
});
