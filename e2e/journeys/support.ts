import { test as base, expect, type Locator, type Page, type Route } from "@playwright/test";
import { type DemoAccount, verificationCode } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";

/** Behind an address it opens the web site as in production, without a simulated phone. */
export const WEB_SITE_PARAMS = "platform=web&isPhoneSimulated=false";

const SIGN_IN_PROMPT = "Login or sign up to start Quorvaleing";

/** Ends each journey with all the phones that it has opened. They would go on working beside the next ones. */
export const test = base.extend<{ closePhones: undefined }>({
  closePhones: [
    async ({ browser }, use) => {
      await use(undefined);
      for (const context of browser.contexts()) await context.close();
    },
    { auto: true },
  ],
});

/** Opens the app on the given backend. Its address, without one, is that of the first screen. */
export const openApp = async (page: Page, backend: BackendControl, path = "/"): Promise<void> => {
  await page.goto(`${path}${path.includes("?") ? "&" : "?"}API_URL=${backend.apiUrl}`);
};

/**
 * Turns the wheel until a thing is in view. Lists draw only what is near: on a busy machine the wheel may be past it by then,
 * and turns back.
 */
export const scrollUntilVisible = async (page: Page, target: Locator, { x = 0, y = 0 }): Promise<void> => {
  const isInView = () =>
    expect(target)
      .toBeInViewport({ timeout: 500 })
      .then(
        () => true,
        () => false,
      );
  while (!(await isInView())) {
    const box = await target.boundingBox({ timeout: 100 }).catch(() => null);
    const isPast = box !== null && (x * box.x < 0 || y * box.y < 0);
    await page.mouse.wheel(isPast ? -x : x, isPast ? -y : y);
  }
};

/**
 * Writes and sends a text with an input method: as in Japanese, an Enter of its own ends the first part, and as on Android, the
 * rest is still being composed when the Enter comes that sends.
 */
export const composeAndSend = async (field: Locator, text: string): Promise<void> => {
  const page = field.page();
  const inputSession = await page.context().newCDPSession(page);
  const rest = text.slice(1);
  await field.focus();
  await page.keyboard.insertText(text.slice(0, 1));
  await inputSession.send("Input.dispatchKeyEvent", {
    key: "Enter",
    type: "rawKeyDown",
    windowsVirtualKeyCode: 229,
  });
  await inputSession.send("Input.imeSetComposition", {
    selectionEnd: rest.length,
    selectionStart: rest.length,
    text: rest,
  });
  await page.keyboard.press("Enter");
};

/** Closes an alert. */
export const dismissAlert = async (page: Page, title: string): Promise<void> => {
  const dialog = page.getByRole("dialog", { name: title });
  await dialog.getByRole("button", { name: "OK" }).click();
  await expect(dialog).toBeHidden();
};

/** Presses the button that has exactly this name. */
export const pressButton = (page: Page, name: string): Promise<void> =>
  page.getByRole("button", { exact: true, name }).click();

/** Taps the place of a button twice, out of habit. By the second tap the next page or step is there. */
export const doubleTapButton = async (page: Page, name: string): Promise<void> => {
  const button = page.getByRole("button", { exact: true, name });
  await button.tap({ trial: true });
  const { height, width, x, y } = (await button.boundingBox()) ?? { height: 0, width: 0, x: 0, y: 0 };
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const touchSession = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  // On a busy machine the second tap is late, but not the finger.
  for (const timestamp of [start, start + 0.15]) {
    await touchSession.send("Input.dispatchTouchEvent", { timestamp, touchPoints, type: "touchStart" });
    await touchSession.send("Input.dispatchTouchEvent", { timestamp, touchPoints: [], type: "touchEnd" });
    await page.waitForTimeout(150);
  }
  // Nobody presses what has come to that place any sooner.
  await page.waitForTimeout(400);
};

/** Presses one of the player's controls. They go by themselves after a few seconds, also between two steps of a journey. */
export const pressPlayerControl = async (page: Page, name: string): Promise<void> => {
  const hidden = page.getByRole("button", { name: "Show controls" });
  // In full screen the chat lies over the video, and takes the touch for it.
  await page.addLocatorHandler(hidden, () => hidden.click({ force: true }));
  await pressButton(page, name);
  await page.removeLocatorHandler(hidden);
};

/** The buttons of this text, whomever or whatever each is about. */
export const getButtonsByText = (page: Page, text: string): Locator =>
  page.getByRole("button", { name: new RegExp(`^${text}(:|$)`) });

/** Types a card into the field for a new one. */
export const enterCard = async (page: Page, cardNumber: string): Promise<void> => {
  await page.getByRole("textbox", { name: "Card number" }).fill(cardNumber);
  await page.getByRole("textbox", { name: "Expiry date" }).fill("12/99");
  await page.getByRole("textbox", { name: "CVC" }).fill("123");
};

/** The steps of a sign-up, from the alert that asks a guest for it to the way back. */
export const getSignUpSteps = (page: Page) => {
  const fillField = (field: string, text: string) => page.getByRole("textbox", { name: field }).fill(text);
  const clickButton = (name: string) => page.getByRole("button", { name }).click();
  return {
    async enterPhoneNumber(phoneNumber: string) {
      await dismissAlert(page, SIGN_IN_PROMPT);
      await clickButton("Create a new account");
      await fillField("PHONE NUMBER", phoneNumber);
      await clickButton("Submit");
    },
    async enterCode(code: string) {
      await fillField("VERIFICATION CODE", code);
      await clickButton("Submit");
    },
    async register({ email, firstname, lastname }: Record<"email" | "firstname" | "lastname", string>) {
      await fillField("FIRST NAME", firstname);
      await fillField("LAST NAME", lastname);
      await fillField("EMAIL", email);
      await clickButton("Signup");
    },
  };
};

/** Signs a guest in who was just asked for an account. */
export const signInAtPrompt = async (page: Page, phoneNumber: string): Promise<void> => {
  await dismissAlert(page, SIGN_IN_PROMPT);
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
  await signInAtPrompt(page, phoneNumber);
};

/** Sends the app to the background or brings it back. */
export const setAppHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    const state = hidden ? "hidden" : "visible";
    Object.defineProperty(document, "visibilityState", { configurable: true, value: state });
    document.dispatchEvent(new Event("visibilitychange"));
  }, isHidden);

/** The app's sockets in the order in which they were opened, each with the token that it was opened with. */
export const trackSockets = (page: Page) => {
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

/**
 * Waits until the server will tell a phone of news, which on a busy machine is some time after the phone has asked for it.
 * `text` is part of the question. Where several phones ask, `viewerId` says whose is meant.
 */
export const waitForSubscription = (
  backend: BackendControl,
  text: string,
  viewerId?: number | null,
): Promise<void> =>
  expect
    .poll(async () =>
      (await backend.listRequests()).some(
        (request) =>
          JSON.stringify(request).includes(text) && (viewerId === undefined || request.viewerId === viewerId),
      ),
    )
    .toBe(true);

/** Keeps the page from hearing of any news until the returned function is called. */
export const holdSocketMessages = async (page: Page) => {
  const { promise: connection, resolve: connect } = Promise.withResolvers<void>();
  await page.routeWebSocket("**/graphql", (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((message) => void connection.then(() => server.send(message)));
  });
  return connect;
};

/** Lets the server answer the page's next question of that name, and hands back what brings the page the answer. */
export const holdResponse = (page: Page, operationName: string) =>
  new Promise<() => Promise<void>>((resolve) => {
    let isHeld = false;
    void page.route("**/graphql", async (route) => {
      if (isHeld || !route.request().postData()?.includes(operationName)) return route.fallback();
      isHeld = true;
      const response = await route.fetch();
      resolve(() => route.fulfill({ response }));
    });
  });

/** Answers what the page asks for in the server's place. `name` is part of the question. */
export const interceptRequests = (page: Page, name: string, handler: (route: Route) => Promise<void>) =>
  page.route("**/graphql", (route) =>
    route.request().postData()?.includes(name) ? handler(route) : route.fallback(),
  );

/** Lets the server do what the page asks for, and loses its answers. `name` is part of the question. */
export const dropResponses = (page: Page, name: string) =>
  interceptRequests(page, name, async (route) => {
    await route.fetch();
    await route.abort();
  });

/**
 * Opens the app as a phone on which the person signed in some time ago. The record is that of an older version, whose
 * token the app protects with its next write.
 */
export const openAppAs = async (
  page: Page,
  backend: BackendControl,
  account: DemoAccount,
  path = "/",
  appMode?: "CONSUMER" | "INSTRUCTOR",
): Promise<void> => {
  const { authToken, userId } = await backend.signIn(account);
  const user = JSON.stringify({ appMode, authToken, authorizedUserId: userId });
  await page.addInitScript((record) => {
    if (!localStorage.getItem("persist:root")) localStorage.setItem("persist:root", record);
  }, JSON.stringify({ user }));
  await openApp(page, backend, path);
};

/**
 * Plans a live stream of the demo instructor and gives its id. Nobody has booked or reviewed it yet. Who has booked the
 * classes that a backend comes with depends on the time at which the backend is made.
 */
export const scheduleLiveStream = async (
  backend: BackendControl,
  { name = "First Light Flow", startTime }: { name?: string; startTime: number },
): Promise<number> => {
  const { authToken } = await backend.signIn("instructor");
  const { execute } = createClient(backend.apiUrl, authToken);
  const { classDetails } = await execute<{ classDetails: { id: number }[] }>("{ classDetails { id } }");
  const { createClass } = await execute<{ createClass: { id: number } }>(
    "mutation ($input: CreateClassInput!) { createClass(input: $input) { id } }",
    {
      input: {
        classDetailId: classDetails[0]?.id,
        description: "",
        equipmentNeeded: "",
        format: "LIVE_STREAM",
        hasLimitedCapacity: false,
        isVideoPublic: true,
        startTime: Math.floor(Date.now() / 1000) + 3600,
      },
    },
  );
  await backend.changeRecord("classes", createClass.id, { endTime: startTime + 3600, name, startTime });
  return createClass.id;
};

/** Acts for another person of the backend, as their own phone would. */
export const executeAs = async (
  backend: BackendControl,
  account: DemoAccount,
  query: string,
  variables: Record<string, unknown>,
): Promise<void> => {
  const { authToken } = await backend.signIn(account);
  await createClient(backend.apiUrl, authToken).execute(query, variables);
};

export const bookClass = (backend: BackendControl, account: DemoAccount, id: number): Promise<void> =>
  executeAs(backend, account, "mutation ($id: Int!) { addClassToSchedule(input: { id: $id }) { id } }", {
    id,
  });

/** Lets a person visit a venue and tell of it in the feed. */
export const publishCheckin = async (
  backend: BackendControl,
  account: DemoAccount,
  comment: string,
): Promise<void> => {
  await backend.changeRecord("gyms", 1, { allowFreeCheckins: true, isOpen: true });
  const { execute } = createClient(backend.apiUrl, (await backend.signIn(account)).authToken);
  const { checkin } = await execute<{ checkin: { id: number } }>(
    "mutation { checkin(input: { gymId: 1, dependentIds: [], onlyDependents: false }) { id } }",
  );
  await execute(
    `mutation ($id: Int!, $comment: String!) {
      updateCheckinComment(input: { id: $id, comment: $comment }) { id }
      publishCheckin(input: { id: $id }) { id }
    }`,
    { comment, id: checkin.id },
  );
};

/** Far from all venues. */
const REMOTE_POSITION = { latitude: 30, longitude: -40 };

/** Opens the check-in 0.1 miles from the first venue, where no other is near. The member's plan lets them in there. */
export const openCheckinAtVenue = async (
  page: Page,
  backend: BackendControl,
  account: DemoAccount,
): Promise<void> => {
  await backend.changeRecord("gyms", 1, {
    ...REMOTE_POSITION,
    allowFreeCheckins: false,
    isFree: true,
    isOpen: true,
    monthlyVisits: -1,
  });
  await page.addInitScript(
    (position) => {
      globalThis.phoneState = { permissions: { location: "granted" }, position };
    },
    { ...REMOTE_POSITION, latitude: REMOTE_POSITION.latitude + 0.00145 },
  );
  await openAppAs(page, backend, account);
  await page.getByRole("tab", { name: "Check In" }).click();
};

/** A backend with a class of tomorrow that costs $12.50. */
export const createBackendWithPaidClass = async (baseURL = "") => {
  const backend = await createBackend(baseURL);
  const startTime = Math.floor(Date.now() / 1000) + 24 * 3600;
  const classId = await scheduleLiveStream(backend, { name: "Sunset Boot Camp", startTime });
  await backend.changeRecord("classes", classId, { dropInPrice: 1250, format: "IN_PERSON" });
  return { classId, backend };
};
