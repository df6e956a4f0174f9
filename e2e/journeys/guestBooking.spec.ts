import { expect, type Page } from "@playwright/test";
import { verificationCode } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import type { BackendControl } from "@quorvale/sandbox/src/control.ts";
import {
  createBackendWithPaidClass,
  dismissAlert,
  dropResponses,
  enterCard,
  openApp,
  pressButton,
  test,
} from "./support.ts";

const fillGuestForm = async (page: Page, cardNumber: string) => {
  await pressButton(page, "Purchase for $12.50");
  const guest = {
    // Some keyboards add a space after a suggested email address.
    Email: "gil.hart@quorvale.test ",
    "First Name": "Gil",
    "Last Name": "Hart",
    Phone: "(415) 555-0177",
  };
  for (const [field, text] of Object.entries(guest)) {
    await page.getByRole("textbox", { exact: true, name: field }).fill(text);
  }
  await enterCard(page, cardNumber);
};

const countPurchases = async (backend: BackendControl): Promise<number> =>
  (await backend.listRequests()).filter(({ fields }) => fields.includes("purchaseClassAsGuest")).length;

test("a guest purchases a class and then creates an account with the texted code", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openApp(page, backend, `/events/${classId}`);
  await fillGuestForm(page, "4000000000000002");
  await pressButton(page, "Confirm Purchase");
  await expect(page.getByText("Terms and conditions box not checked")).toBeVisible();
  await pressButton(page, "OK");
  await page.getByRole("checkbox", { name: /liability waiver/ }).click();
  await pressButton(page, "Confirm Purchase");
  await expect(page.getByText(/^Card declined/)).toBeVisible();
  await pressButton(page, "OK");
  await enterCard(page, "4242424242424242");
  await pressButton(page, "Confirm Purchase");

  await expect(page.getByRole("heading", { name: /Booking Code: [A-Z0-9]{5,}$/ })).toBeVisible();
  // The payment form has closed, so the guest can't go back and pay again.
  await expect(page.getByPlaceholder("Email")).toHaveCount(0);
  const codeField = page.getByRole("textbox", { name: "VERIFICATION CODE" });
  await codeField.fill("00000");
  await pressButton(page, "Create Account");
  await expect(page.getByText("Verification code incorrect")).toBeVisible();
  await pressButton(page, "OK");
  await codeField.fill(verificationCode);
  await pressButton(page, "Create Account");

  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  await page.getByRole("tab", { name: "Saved" }).click();
  await expect(page.getByRole("button", { name: /Sunset Boot Camp/ })).toBeVisible();
  expect(await countPurchases(backend)).toBe(2);
});

test("a guest is sent to the login if the response to creating their account was lost", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openApp(page, backend, `/events/${classId}`);
  await fillGuestForm(page, "4242424242424242");
  await page.getByRole("checkbox", { name: /liability waiver/ }).click();
  await pressButton(page, "Confirm Purchase");
  await page.getByRole("textbox", { name: "VERIFICATION CODE" }).fill(verificationCode);
  await dropResponses(page, "registerAnonymousUser");
  await pressButton(page, "Create Account");
  await dismissAlert(page, "You already have an account");
  await expect(page).toHaveURL(/\/login/);
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a guest with an unconfirmed payment is asked before paying again, even after a reload", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await openApp(page, backend, `/events/${classId}`);
  await fillGuestForm(page, "4242424242424242");
  await page.getByRole("checkbox", { name: /liability waiver/ }).click();
  await dropResponses(page, "purchaseClassAsGuest");
  await pressButton(page, "Confirm Purchase");
  await dismissAlert(page, "We’re not sure if your spot was booked");
  await expect(page.getByRole("dialog", { name: "Book Event" })).toBeHidden();

  // The app still knows about the unconfirmed payment after a reload.
  await page.reload();
  await fillGuestForm(page, "4242424242424242");
  await page.getByRole("checkbox", { name: /liability waiver/ }).click();
  await pressButton(page, "Confirm Purchase");
  await page
    .getByRole("dialog", { name: "Your last booking may have gone through" })
    .getByRole("button", { name: "Not Now" })
    .click();
  expect(await countPurchases(backend)).toBe(1);
});

test("a guest's entries stay while they read the waiver, turn the phone or close the form, until they have booked", async ({
  baseURL,
  context,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await context.route("https://www.quorvale.test/**", (route) => route.fulfill({ body: "The waiver" }));
  await openApp(page, backend, `/events/${classId}?platform=web`);
  await fillGuestForm(page, "4242424242424242");
  const waiverBox = page.getByRole("checkbox", { name: /liability waiver/ });
  await waiverBox.click();
  const waiverPage = context.waitForEvent("page");
  await pressButton(page, "View Liability Waiver");
  await expect((await waiverPage).getByText("The waiver")).toBeVisible();
  expect(await (await waiverPage).evaluate(() => window.opener)).toBeNull();
  await (await waiverPage).close();

  // The book button moves when the form closes, because the window has become wider in the meantime.
  await page.setViewportSize({ width: 844, height: 390 });
  await page.mouse.click(20, 200);
  const form = page.getByRole("dialog", { name: "Book Event" });
  await expect(form).toBeHidden();
  await pressButton(page, "Purchase for $12.50");
  const phoneField = page.getByRole("textbox", { exact: true, name: "Phone" });
  await expect(phoneField).toHaveValue("(415) 555-0177");
  await expect(waiverBox).toBeChecked();
  await enterCard(page, "4242424242424242");
  await pressButton(page, "Confirm Purchase");
  await expect(page.getByRole("heading", { name: /Booking Code/ })).toBeVisible();

  await form.getByRole("button", { name: "Close" }).click();
  await pressButton(page, "Purchase for $12.50");
  await expect(phoneField).toHaveValue("");
  await expect(waiverBox).not.toBeChecked();
});
