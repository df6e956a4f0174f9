import { expect, type Locator, type Page } from "@playwright/test";
import {
  type DemoAccount,
  demoUserId,
  verificationCode,
} from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import type { WorldControl } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";

const SIGN_IN_PROMPT = "Login or sign up to start Quorvaleing";

/** Opens the app on the given world. Its address, without one, is that of the first screen. */
export const openApp = async (page: Page, world: WorldControl, path = "/"): Promise<void> => {
  await page.goto(`${path}${path.includes("?") ? "&" : "?"}API_URL=${world.apiUrl}`);
};

/** Turns the wheel until a thing is in view. Lists draw only what is near. */
export const wheelTo = async (page: Page, target: Locator, { x = 0, y = 0 }): Promise<void> => {
  const isInView = () =>
    expect(target)
      .toBeInViewport({ timeout: 500 })
      .then(
        () => true,
        () => false,
      );
  while (!(await isInView())) await page.mouse.wheel(x, y);
};

/** Closes an alert. */
export const dismiss = async (page: Page, title: string): Promise<void> => {
  const dialog = page.getByRole("dialog", { name: title });
  await dialog.getByRole("button", { name: "OK" }).click();
  await expect(dialog).toBeHidden();
};

/** Types a card into the field for a new one. */
export const enterCard = async (page: Page, cardNumber: string): Promise<void> => {
  await page.getByRole("textbox", { name: "Card number" }).fill(cardNumber);
  await page.getByRole("textbox", { name: "Expiry date" }).fill("12/99");
  await page.getByRole("textbox", { name: "CVC" }).fill("123");
};

/** The steps of a sign-up, from the alert that asks a guest for it to the way back. */
export const getSignUpSteps = (page: Page) => {
  const fill = (field: string, text: string) => page.getByRole("textbox", { name: field }).fill(text);
  const press = (name: string) => page.getByRole("button", { name }).click();
  return {
    async enterPhoneNumber(phoneNumber: string) {
      await dismiss(page, SIGN_IN_PROMPT);
      await press("Create a new account");
      await fill("PHONE NUMBER", phoneNumber);
      await press("Submit");
    },
    async enterCode(code: string) {
      await fill("VERIFICATION CODE", code);
      await press("Submit");
    },
    async register({ email, firstname, lastname }: Record<"email" | "firstname" | "lastname", string>) {
      await fill("FIRST NAME", firstname);
      await fill("LAST NAME", lastname);
      await fill("EMAIL", email);
      await press("Signup");
    },
  };
};

/** Signs a guest in who was just asked for an account. */
export const signInWhenAsked = async (page: Page, phoneNumber: string): Promise<void> => {
  await dismiss(page, SIGN_IN_PROMPT);
  await page.getByRole("textbox", { name: "PHONE NUMBER" }).fill(phoneNumber);
  await page.getByRole("button", { name: "Login" }).click();
  const codeField = page.getByRole("textbox", { name: "VERIFICATION CODE" });
  await codeField.fill(verificationCode);
  await page.getByRole("button", { name: "Submit" }).click();
  await codeField.waitFor({ state: "detached" });
};

/** Signs a guest in the way most people do: through a tab that asks for an account. */
export const signIn = async (page: Page, phoneNumber: string): Promise<void> => {
  await page.getByRole("tab", { name: "Saved" }).click();
  await signInWhenAsked(page, phoneNumber);
};

/** Sends the app to the background or brings it back. */
export const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    const state = hidden ? "hidden" : "visible";
    Object.defineProperty(document, "visibilityState", { configurable: true, value: state });
    document.dispatchEvent(new Event("visibilitychange"));
  }, isHidden);

/** The app's sockets in the order in which they were opened, each with the token that it was opened with. */
export const followSockets = (page: Page) => {
  const sockets: { authToken: string | null; isClosed: () => boolean }[] = [];
  page.on("websocket", (socket) =>
    socket.on("framesent", ({ payload }) => {
      const message = JSON.parse(String(payload));
      if (message.type !== "connection_init") return;
      sockets.push({ authToken: message.payload.authToken, isClosed: () => socket.isClosed() });
    }),
  );
  return sockets;
};

/** Settles once the page has asked the server for news; `text` is part of the question. */
export const waitForSubscription = (page: Page, text: string) =>
  new Promise<void>((resolve) => {
    page.on("websocket", (socket) =>
      socket.on("framesent", ({ payload }) => {
        if (String(payload).includes(text)) resolve();
      }),
    );
  });

/**
 * Opens the app as a phone on which the person signed in some time ago. The record is that of an older version, whose
 * token the app protects with its next write.
 */
export const openSignedIn = async (
  page: Page,
  world: WorldControl,
  account: DemoAccount,
  path = "/",
  appMode?: "CONSUMER" | "INSTRUCTOR",
): Promise<void> => {
  const { authToken, userId } = await world.signIn(account);
  const user = JSON.stringify({ appMode, authToken, authorizedUserId: userId });
  await page.addInitScript((record) => {
    if (!localStorage.getItem("persist:root")) localStorage.setItem("persist:root", record);
  }, JSON.stringify({ user }));
  await openApp(page, world, path);
};

/** Gives a class to the approved instructor, as a live stream that hasn't begun. */
export const planLiveStream = (
  world: WorldControl,
  classId: number,
  { name = "First Light Flow", startTime }: { name?: string; startTime: number },
): Promise<void> =>
  world.changeRecord("classes", classId, {
    endTime: startTime + 3600,
    format: "LIVE_STREAM",
    gymId: null,
    instructorId: demoUserId("instructor"),
    isCancelled: false,
    liveStreamEndTime: null,
    liveStreamStartTime: null,
    name,
    startTime,
  });

/** Acts for another person of the world, as their own phone would. */
export const actAs = async (
  world: WorldControl,
  account: DemoAccount,
  query: string,
  variables: Record<string, unknown>,
): Promise<void> => {
  const { authToken } = await world.signIn(account);
  await createClient(world.apiUrl, authToken).ask(query, variables);
};

/** Far from all venues. */
const LONELY_PLACE = { latitude: 30, longitude: -40 };

/** Opens the check-in 0.1 miles from the first venue, where no other is near. */
export const openAtDoor = async (page: Page, world: WorldControl, account: DemoAccount): Promise<void> => {
  await world.changeRecord("gyms", 1, { ...LONELY_PLACE, allowFreeCheckins: false, isOpen: true });
  await page.addInitScript(
    (position) => {
      globalThis.phoneAnswers = { permissions: { location: "granted" }, position };
    },
    { ...LONELY_PLACE, latitude: LONELY_PLACE.latitude + 0.00145 },
  );
  await openSignedIn(page, world, account);
  await page.getByRole("tab", { name: "Check In" }).click();
};
