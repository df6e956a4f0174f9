import { expect, type Locator, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  createBackendWithPaidClass,
  executeAs,
  getButtonsByText,
  openApp,
  openAppAs,
  pressButton,
  publishCheckin,
  scheduleLiveStream,
  test,
} from "./support.ts";

const INES_ID = getDemoUserId("instructor");

/** The height of a typical phone's keyboard. */
const KEYBOARD_HEIGHT = 336;

const getButton = (page: Page, name: string) => page.getByRole("button", { exact: true, name });

const setKeyboardHeight = (page: Page, height: number) =>
  page.evaluate((keyboardHeight) => globalThis.phone?.change({ keyboardHeight }), height);

const openKeyboard = async (page: Page, field: Locator) => {
  await field.focus();
  await setKeyboardHeight(page, KEYBOARD_HEIGHT);
};

/** Expects the elements to be visible between the top of the screen and the keyboard. */
const expectAboveKeyboard = async (page: Page, ...elements: Locator[]) => {
  const keyboardTop = (page.viewportSize()?.height ?? 0) - KEYBOARD_HEIGHT;
  for (const element of elements) {
    const getBottom = async () => {
      const box = await element.boundingBox();
      return box ? box.y + box.height : Number.NaN;
    };
    await expect.poll(getBottom).toBeLessThanOrEqual(keyboardTop);
    await expect(element).toBeInViewport({ ratio: 0.9 });
  }
};

test("the keyboard doesn't cover the fields and buttons of a thread, a comment or a modal", async ({
  baseURL,
  page,
}) => {
  const { classId, backend } = await createBackendWithPaidClass(baseURL);
  await publishCheckin(backend, "member", "Up before the sun");

  await openAppAs(page, backend, "member", `/users/${INES_ID}/dm`);
  const message = page.getByRole("textbox", { name: "Message" });
  await openKeyboard(page, message);
  await expectAboveKeyboard(page, message, getButton(page, "Send"));

  await openApp(page, backend, `/users/${getDemoUserId("member")}`);
  await getButtonsByText(page, "Comment").first().click();
  const comment = page.getByRole("textbox", { name: "Comment" });
  await openKeyboard(page, comment);
  await expectAboveKeyboard(page, comment, getButton(page, "SEND"));

  await openApp(page, backend, `/events/${classId}`);
  await pressButton(page, "Purchase for $12.50");
  await page.getByText("Add payment method").click();
  const cardNumber = page.getByRole("textbox", { name: "Card number" });
  await openKeyboard(page, cardNumber);
  await expectAboveKeyboard(page, cardNumber, getButton(page, "Purchase class for $12.50"));
});

/** The height of an Android phone's navigation bar with three buttons. */
const BAR_HEIGHT = 48;

const showNavigationBar = async (page: Page) => {
  const phone = await page.context().newCDPSession(page);
  await phone.send("Emulation.setSafeAreaInsetsOverride", { insets: { bottom: BAR_HEIGHT } });
};

test("Android's back button closes the keyboard, and the focused field doesn't hide anything", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await publishCheckin(backend, "member", "Up before the sun. ".repeat(40));
  await showNavigationBar(page);
  await openAppAs(page, backend, "member", `/users/${getDemoUserId("member")}`);
  await getButtonsByText(page, "Comment").first().click();
  const comment = page.getByRole("textbox", { name: "Comment" });
  await expect(page.getByText("Up before the sun")).toHaveCount(2);
  await openKeyboard(page, comment);
  const postTime = page.getByText(/^Today at/).last();
  await expect(postTime).not.toBeInViewport();
  await postTime.scrollIntoViewIfNeeded();
  await setKeyboardHeight(page, 0);
  const barTop = (page.viewportSize()?.height ?? 0) - BAR_HEIGHT;
  await expect
    .poll(async () => {
      const box = await getButton(page, "SEND").boundingBox();
      return box ? box.y + box.height : Number.NaN;
    })
    .toBeLessThanOrEqual(barTop);
  await expect(comment).toBeFocused();
  await expect(postTime).toBeInViewport();

  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) - 60 });
  await executeAs(
    backend,
    "instructor",
    `mutation { createLiveStream(input: { classId: ${classId} }) { id } }`,
    {},
  );
  await openApp(page, backend, `/events/${classId}`);
  await openKeyboard(page, comment);
  await expect(getButton(page, "💪")).toBeHidden();
  await setKeyboardHeight(page, 0);
  await expect(getButton(page, "💪")).toBeVisible();
  await expect(comment).toBeFocused();
});

test("an Android phone's navigation bar doesn't cover the end of a list", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  // With this height, every list is longer than the screen.
  const height = 380;
  await page.setViewportSize({ width: 390, height });
  await showNavigationBar(page);
  const rows = page.getByRole("button");
  const getListEnd = async () => {
    const box = await rows.last().boundingBox();
    return box ? box.y + box.height : Number.NaN;
  };
  const scrollDown = async () => {
    const end = await getListEnd();
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(200);
    return end - (await getListEnd());
  };
  await openAppAs(page, backend, "instructor", "/instructorMode/events/create/class", "INSTRUCTOR");
  await page.mouse.move(195, height / 2);
  const lastMonth = Math.floor(Date.now() / 1000) - 30 * 24 * 3600;
  for (const next of [
    `/i/inescalder${INES_ID}/schedule`,
    `/instructorMode/tips?selectedDate=${lastMonth}`,
    null,
  ]) {
    await expect(rows.nth(3)).toBeAttached();
    await expect.poll(scrollDown, { intervals: [100] }).toBe(0);
    expect(await getListEnd(), page.url()).toBeLessThanOrEqual(height - BAR_HEIGHT);
    if (next) await openApp(page, backend, next);
  }
});
