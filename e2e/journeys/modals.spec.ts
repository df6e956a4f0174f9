import { expect, type Page } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  createBackendWithPaidClass,
  dismissAlert,
  executeAs,
  openApp,
  openAppAs,
  pressButton,
  scheduleLiveStream,
  scrollUntilVisible,
  test,
} from "./support.ts";

const getHeading = (page: Page, name: string) => page.getByRole("heading", { exact: true, name });

test("the browser's back button closes the topmost modal before it leaves the screen", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await scheduleLiveStream(backend, {
    name: "Evening Stretch",
    startTime: Math.floor(Date.now() / 1000) + 60,
  });
  await openApp(page, backend, "/events");
  const card = page.getByRole("button", { name: "Evening Stretch" });
  // Scroll down to this class. Around the hour and the half hour, the list shows many other classes above it.
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, card, { y: 300 });
  await card.click();
  await expect(page).toHaveURL(/\/events\/\d+/);
  const classUrl = page.url();
  await page.goBack();

  // The back button closes this modal, although the app has no earlier screen.
  await pressButton(page, "Any Distance: options");
  await expect(getHeading(page, "DISTANCE AWAY")).toBeVisible();
  await page.goBack();
  await expect(getHeading(page, "DISTANCE AWAY")).toBeHidden();
  await expect(page).toHaveURL(/\/events$/);

  // Closing a modal doesn't change the browser's history. The user can still go forward, and doesn't have to
  // press an extra time to go back.
  await pressButton(page, "All: options");
  await pressButton(page, "Apply");
  await expect(getHeading(page, "CLASS TYPE")).toBeHidden();
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, card, { y: 300 });
  await page.goForward();
  await expect(page).toHaveURL(classUrl);
  await page.goBack();
  await expect(card).toBeInViewport();
  await page.goBack();
  await expect(page).toHaveURL("about:blank");
  await page.goForward();
  await scrollUntilVisible(page, card, { y: 300 });
  await expect(card).toBeInViewport();
});

test.describe("in Chrome on Android", () => {
  test.use({ userAgent: "Mozilla/5.0 (Linux; Android 10; K) Chrome/140.0.0.0 Mobile Safari/537.36" });

  test("the back button closes a modal, but not the tab that a link has opened", async ({
    baseURL,
    context,
    page,
  }) => {
    const { classId, backend } = await createBackendWithPaidClass(baseURL);
    const newTab = context.waitForEvent("page");
    await page.evaluate(
      (url) => void window.open(url, "", "noopener"),
      `${baseURL}/events/${classId}?API_URL=${backend.apiUrl}`,
    );
    const tab = await newTab;
    const instructor = tab.getByRole("button", { name: /^Ines Calder/ });
    await expect(instructor).toBeVisible();
    expect(await tab.evaluate(() => history.length)).toBe(1);
    await pressButton(tab, "Purchase for $12.50");
    const email = tab.getByRole("textbox", { name: "Email" });
    await expect(email).toBeVisible();
    await tab.goBack();
    await expect(email).toBeHidden();

    // Press the back button when there is no earlier page. It still has to work on the next pages.
    await tab.goBack();
    await tab.goto("about:blank");
    await tab.goBack();
    await instructor.click();
    await expect(tab).not.toHaveURL(/\/events\//);
    await tab.goBack();
    await expect(tab).toHaveURL(/\/events\//);
    await expect(instructor).toBeVisible();
  });
});

test("Back and Escape close one modal at a time, but not the Escape that cancels a conversion", async ({
  page,
}) => {
  await page.goto("/widgets");
  const openModalAndAlert = async () => {
    await page.getByText("with an alert").locator("..").getByRole("button", { name: "Open" }).click();
    await pressButton(page, "Raise an alert");
  };
  const alert = getHeading(page, "An alert above the modal");
  const alertButton = page.getByText("Raise an alert");
  /**
   * Presses Escape to cancel a suggestion of an input method, for example in Japanese. Chrome and Safari
   * report this key under different names.
   */
  const cancelConversions = () =>
    page.evaluate(() => {
      for (const key of ["Process", "Escape"]) {
        window.dispatchEvent(new KeyboardEvent("keydown", { key, keyCode: 229 }));
        window.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape", keyCode: 27 }));
      }
    });
  /** Presses Escape between two letters, each key before the previous one is released. */
  const pressEscapeWhileTyping = async () => {
    await page.keyboard.down("a");
    await page.keyboard.down("Escape");
    await page.keyboard.up("a");
    await page.keyboard.down("b");
    // This is how Chrome reports a letter that is typed with an input method.
    await page.evaluate(() =>
      window.dispatchEvent(new KeyboardEvent("keydown", { key: "Process", keyCode: 229 })),
    );
    await page.keyboard.up("Escape");
    await page.keyboard.up("b");
  };
  // Going back makes the app send an Escape `keydown` without a `keyup`. The app must not connect it with the
  // next `keyup`, which belongs to an input method.
  await page.evaluate(() => {
    window.history.replaceState(null, "");
    window.history.pushState(null, "", "?moved");
  });
  await page.goBack();
  for (const close of [() => page.goBack(), () => page.keyboard.press("Escape"), pressEscapeWhileTyping]) {
    await openModalAndAlert();
    await expect(alert).toBeVisible();
    await cancelConversions();
    await close();
    await expect(alert).toBeHidden();
    await expect(alertButton).toBeVisible();
    await close();
    await expect(alertButton).toBeHidden();
  }
});

test("an alert stays open until the user responds, even if Chrome on Android tries to close it", async ({
  baseURL,
  page,
}) => {
  // Simulate Chrome's back button on Android. It closes a dialog like the Escape key, but the page gets no
  // `keydown` event.
  await page.addInitScript(() => {
    const hideFromPage = (event: Event) => event.stopImmediatePropagation();
    window.addEventListener("keydown", hideFromPage, { capture: true });
  });
  await openApp(page, await createBackend(baseURL ?? ""));
  await page.getByRole("tab", { name: "Saved" }).click();
  await expect(page.getByRole("dialog")).toBeVisible();
  for (let times = 0; times < 3; times += 1) await page.keyboard.press("Escape");
  await dismissAlert(page, "Login or sign up to start Quorvaleing");
});

test("a modal is named after its title, and the focus returns to the button that opened a modal or screen", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 3600 });
  await openAppAs(page, backend, "member", `/events/${classId}`);
  await pressButton(page, "Schedule");
  const bookedButton = page.getByRole("button", { exact: true, name: "Scheduled" });
  await expect(bookedButton).toBeVisible();
  await bookedButton.press("Enter");
  const confirmDialog = page.getByRole("dialog", { name: "Remove from schedule" });
  await expect(confirmDialog).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(confirmDialog).toBeHidden();
  // The button gets the focus back, although it was disabled while the dialog opened.
  await expect(bookedButton).toBeFocused();

  const instructor = page.getByRole("button", { name: /^Ines Calder/ });
  await instructor.press("Enter");
  // The page replaces its "Back" button once the instructor has loaded.
  await expect(page.getByText("Instructor Bio")).toBeVisible();
  await page.getByRole("button", { exact: true, name: "Back" }).press("Enter");
  await expect(instructor).toBeFocused();
});

test("an iPhone, which shows one modal at a time, asks for details of two visits after the check-in is closed", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  for (const gymId of [1, 2]) {
    await backend.changeRecord("gyms", gymId, { allowFreeCheckins: true, isOpen: true });
    await executeAs(backend, "member", "mutation ($input: CheckinInput!) { checkin(input: $input) { id } }", {
      input: { dependentIds: [], gymId, onlyDependents: false },
    });
  }
  const details = page.getByRole("dialog", { name: "Activity Details" });
  await page.clock.install();
  await openAppAs(page, backend, "member", "/?platform=ios");
  await page.getByRole("tab", { name: "Check In" }).click();
  const checkin = page.getByRole("dialog", { name: "Check In" });
  await expect(checkin).toBeVisible();
  await page.clock.fastForward("11:00");
  await page.clock.fastForward("00:05");
  await expect(details).toBeHidden();
  await checkin.getByRole("button", { exact: true, name: "Close" }).first().click();
  // The app asks for the details of one visit, then for a rating in the app store. After that, it asks for
  // the details of the other visit.
  for (const name of ["Save Activity", "No", "OK"]) await pressButton(page, name);
  await expect(details).toBeVisible();
  await pressButton(page, "Save Activity");
  await expect(details).toBeHidden();
});
