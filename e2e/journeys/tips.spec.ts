import { expect } from "@playwright/test";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  enterCard,
  holdResponse,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  test,
} from "./support.ts";

const INSTRUCTOR_PATH = "/i/inescalder4";

const countTips = async (backend: BackendControl): Promise<number> =>
  (await backend.listRequests()).flatMap(({ fields }) => fields).filter((field) => field === "leaveTip")
    .length;

test("a member tips an instructor, and two quick presses pay only once", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", INSTRUCTOR_PATH);
  await pressButton(page, "Send Tip");
  await pressButton(page, "Custom");
  await pressButton(page, "Next");
  await dismissAlert(page, "Please adjust tip to meet the minimum $3.00 amount");
  await page.getByRole("textbox", { name: "Custom amount" }).fill("12.5");
  await page.getByRole("textbox", { name: "Message" }).fill("Thank you!");
  await pressButton(page, "Next");
  await expect(page.getByText("$12.50 tip for Ines Calder")).toBeVisible();
  const submitButton = page.getByRole("button", { exact: true, name: "Submit" });
  await expect(submitButton).toBeEnabled();
  await submitButton.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText("$12.5 tip sent to Ines Calder")).toBeVisible();
  await dismissAlert(page, "Success!");
  await expect(page).toHaveURL(new RegExp(`${INSTRUCTOR_PATH}($|\\?)`));
  expect(await countTips(backend)).toBe(1);
});

test("a declined tip can be retried; an unconfirmed one returns to the review", async ({ baseURL, page }) => {
  // All buttons have to fit even on the smallest phone.
  await page.setViewportSize({ width: 320, height: 568 });
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) - 7200 });
  await openAppAs(page, backend, "member", `/events/${classId}/reviews`);
  await pressButton(page, "Write a review");
  const modal = page.getByRole("dialog", { name: "Review class" });
  await pressButton(page, "Send Tip");
  await pressButton(page, "$5.00");
  await pressButton(page, "Next");

  await backend.rejectNext("leaveTip", "Your card was declined");
  await pressButton(page, "Submit");
  await dismissAlert(page, "Card declined. Please try again or try a new card.");
  await page.goBack();
  await pressButton(page, "$10.00");
  await pressButton(page, "Next");
  await dropResponses(page, "leaveTip");
  await pressButton(page, "Submit");
  await dismissAlert(page, "We’re not sure if your tip was sent");
  await expect(modal.getByRole("button", { name: "Done" })).toBeInViewport();
  const tips = (await backend.listRequests()).filter(({ fields }) => fields.includes("leaveTip"));
  expect(tips).toMatchObject(
    Array.from({ length: 2 }, () => ({ variables: { input: { classElapsedSeconds: 0, classId } } })),
  );
});

test("the selected or new card stays selected until the member chooses another one", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", `${INSTRUCTOR_PATH}/donate`);
  const submitWithDeclinedCard = async () => {
    await backend.rejectNext("leaveTip", "Your card was declined");
    await pressButton(page, "Submit");
    await dismissAlert(page, "Card declined. Please try again or try a new card.");
  };
  await pressButton(page, "$5.00");
  await pressButton(page, "Next");
  await page.getByRole("radio", { name: "Card ending in 5556" }).click();
  await submitWithDeclinedCard();
  // The phone's back button also leads back to the choice of the amount.
  await page.goBack();
  await pressButton(page, "$10.00");
  await pressButton(page, "Next");
  await submitWithDeclinedCard();
  await pressButton(page, "Add payment method");
  await enterCard(page, "5555555555554444");
  await submitWithDeclinedCard();
  await pressButton(page, "Submit");
  await dismissAlert(page, "Success!");
  const requests = await backend.listRequests();
  const listCards = (field: string) =>
    requests.flatMap(({ fields, variables }) =>
      fields.includes(field)
        ? (variables as { input: { paymentMethodId: string } }).input.paymentMethodId
        : [],
    );
  expect(listCards("leaveTip")).toEqual([
    expect.stringContaining("debit"),
    expect.stringContaining("debit"),
    "pm_card_mastercard",
    "pm_card_mastercard",
  ]);
  expect(listCards("addPaymentMethod")).toEqual(["pm_card_mastercard"]);
});

test("a tip that was pending when the app was closed is sent again only if the member confirms it", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", `${INSTRUCTOR_PATH}/donate`);
  const sendTip = async () => {
    await pressButton(page, "$5.00");
    await pressButton(page, "Next");
    await pressButton(page, "Submit");
  };
  const heldResponse = holdResponse(page, "leaveTip");
  await sendTip();
  await heldResponse;
  await page.reload();
  await sendTip();
  const confirmDialog = page.getByRole("dialog", { name: "Your last tip may have been sent" });
  await confirmDialog.getByRole("button", { name: "Not Now" }).click();
  await expect(confirmDialog).toBeHidden();
  expect(await countTips(backend)).toBe(1);
  await pressButton(page, "Submit");
  await confirmDialog.getByRole("button", { name: "Send Again" }).click();
  await dismissAlert(page, "Success!");
  expect(await countTips(backend)).toBe(2);
});

test("a member whose session ends during a payment leaves the payment and sees one alert", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", `${INSTRUCTOR_PATH}/donate`);
  await pressButton(page, "$5.00");
  await pressButton(page, "Next");
  await page.route("**/graphql", (route) =>
    route.request().postData()?.includes("leaveTip") ? route.fulfill({ status: 401 }) : route.continue(),
  );
  await pressButton(page, "Submit");
  await page.getByRole("dialog", { name: "You have been signed out" }).getByText("Not now").click();
  await expect(page).toHaveURL(/explore/);
  await expect(page.getByRole("dialog")).toBeHidden();
});
