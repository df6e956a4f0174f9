import { expect, type Page, test } from "@playwright/test";
import { demoAccounts } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createWorld, type WorldControl } from "@quorvale/sandbox/src/control.ts";
import { openApp, signIn } from "./support.ts";

const CLASS_ID = 1;
const TOMORROW = Math.floor(Date.now() / 1000) + 24 * 3600;

const upcoming = {
  endTime: TOMORROW + 3600,
  format: "IN_PERSON",
  isActive: true,
  isCancelled: false,
  liveStreamEndTime: null,
  startTime: TOMORROW,
} as const;

const soldClass = { ...upcoming, dropInPrice: 1250, gymId: null, hasLimitedCapacity: false, instructorId: 4 };

const openClassAs = async (
  page: Page,
  world: WorldControl,
  account: keyof typeof demoAccounts,
): Promise<void> => {
  await openApp(page, world);
  await signIn(page, demoAccounts[account].phoneNumber);
  await openApp(page, world, `/events/${CLASS_ID}`);
};

const dismiss = async (page: Page, title: string): Promise<void> => {
  const dialog = page.getByRole("dialog", { name: title });
  await dialog.getByRole("button", { name: "OK" }).click();
  await expect(dialog).toBeHidden();
};

/** Fills in the purchase up to its last button. */
const preparePurchase = async (page: Page, cardNumber: string) => {
  await page.getByRole("button", { name: "Purchase for $12.50" }).click();
  await page.getByRole("textbox", { name: "Card number" }).fill(cardNumber);
  await page.getByRole("textbox", { name: "Expiry date" }).fill("12/99");
  await page.getByRole("textbox", { name: "CVC" }).fill("123");
  await page.getByRole("checkbox", { name: /liability waiver/ }).click();
  return page.getByRole("button", { name: "Purchase class for $12.50" });
};

const listPaymentSteps = async (world: WorldControl): Promise<string[]> =>
  (await world.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => ["createBillingAccount", "addPaymentMethod", "purchaseClass"].includes(field));

test("a first card pays for a class once, and refusals say so", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  await world.changeRecord("classes", CLASS_ID, soldClass);
  await openClassAs(page, world, "newcomer");

  await (await preparePurchase(page, "4000000000000002")).click();
  await dismiss(page, "Card declined. Please try again or try a new card.");
  await dismiss(page, "Oops!");

  await world.refuseNext("purchaseClass", "The instructor has no payout account");
  await world.refuseNext("addPaymentMethod", "No such token");
  await (await preparePurchase(page, "4242424242424242")).click();
  await dismiss(page, "Sorry, we were unable to store the card. Please try again.");
  await dismiss(page, "Oops!");
  await expect(page.getByRole("button", { name: "Purchase for $12.50" })).toBeVisible();

  const before = await listPaymentSteps(world);
  const pay = await preparePurchase(page, "4242424242424242");
  await pay.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByRole("button", { name: "Purchased for $12.50" })).toBeVisible();
  expect(before[0]).toBe("createBillingAccount");
  expect((await listPaymentSteps(world)).slice(before.length)).toEqual(["addPaymentMethod", "purchaseClass"]);
});
