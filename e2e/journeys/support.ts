import { test as base, expect, type Locator, type Page, type Route } from "@playwright/test";
import { type DemoAccount, verificationCode } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";

/** URL parameters that open the web site as in production, without a simulated phone. */
export const WEB_SITE_PARAMS = "platform=web&isPhoneSimulated=false";

const SIGN_IN_PROMPT = "Login or sign up to start Quorvaleing";

/** Closes all pages that a test has opened. Otherwise, they would keep running during the next tests. */
export const test = base.extend<{ closePhones: undefined }>({
  closePhones: [
    async ({ browser }, use) => {
      await use(undefined);
      for (const context of browser.contexts()) await context.close();
    },
    { auto: true },
  ],
});

/** Opens the app with the given backend, at `path` or on the first screen. */
export const openApp = async (page: Page, backend: BackendControl, path = "/"): Promise<void> => {
  await page.goto(`${path}${path.includes("?") ? "&" : "?"}API_URL=${backend.apiUrl}`);
};

/**
 * Scrolls with the mouse wheel until the element is in view, by `x` and `y` at a time.
 *
 * Lists only render the rows near the visible part. On a busy machine, the wheel may scroll past the element
 * before it renders. The wheel then turns back.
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
 * Types `text` with an input method and sends it. The first Enter only confirms a letter, as in Japanese. The
 * second Enter sends the text, although the last word isn't confirmed yet, as on Android.
 */
export const sendWithInputMethod = async (field: Locator, text: string): Promise<void> => {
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

/** Closes the alert with this title. */
export const dismissAlert = async (page: Page, title: string): Promise<void> => {
  const dialog = page.getByRole("dialog", { name: title });
  await dialog.getByRole("button", { exact: true, name: "OK" }).click();
  await expect(dialog).toBeHidden();
};

/** Presses the button that has exactly this name, or whose name matches the pattern. */
export const pressButton = (page: Page, name: string | RegExp): Promise<void> =>
  page.getByRole("button", { exact: true, name }).click();

/**
 * Taps a button twice, as some users do out of habit. The second tap hits whatever has replaced the button by
 * then.
 */
export const doubleTapButton = async (page: Page, name: string): Promise<void> => {
  const button = page.getByRole("button", { exact: true, name });
  await button.tap({ trial: true });
  const { height, width, x, y } = (await button.boundingBox()) ?? { height: 0, width: 0, x: 0, y: 0 };
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const touchSession = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  // The app recognizes a double tap by these timestamps, even if the second tap arrives late on a busy
  // machine.
  for (const timestamp of [start, start + 0.15]) {
    await touchSession.send("Input.dispatchTouchEvent", { timestamp, touchPoints, type: "touchStart" });
    await touchSession.send("Input.dispatchTouchEvent", { timestamp, touchPoints: [], type: "touchEnd" });
    await page.waitForTimeout(150);
  }
  // Wait, because the app would ignore an early press as part of the double tap.
  await page.waitForTimeout(400);
};

/** Presses one of the player's controls. If the controls have disappeared, it shows them first. */
export const pressPlayerControl = async (page: Page, name: string): Promise<void> => {
  const hidden = page.getByRole("button", { name: "Show controls" });
  // `force` clicks a button that is covered by another element. In full screen, the chat covers this one.
  await page.addLocatorHandler(hidden, () => hidden.click({ force: true }));
  await pressButton(page, name);
  await page.removeLocatorHandler(hidden);
};

/**
 * Returns the buttons with this text. Their accessible names may say more, as in "Add Friend: Nora Quinn".
 */
export const getButtonsByText = (page: Page, text: string): Locator =>
  page.getByRole("button", { name: new RegExp(`^${text}(:|$)`) });

/** Fills in the fields for a new card. */
export const enterCard = async (page: Page, cardNumber: string): Promise<void> => {
  await page.getByRole("textbox", { name: "Card number" }).fill(cardNumber);
  await page.getByRole("textbox", { name: "Expiry date" }).fill("12/99");
  await page.getByRole("textbox", { name: "CVC" }).fill("123");
};

/**
 * Returns the steps of a sign-up. The first one starts at the alert that asks guests to log in or sign up.
 */
export const getSignUpSteps = (page: Page) => {
  const fillField = (field: string, text: string) => page.getByRole("textbox", { name: field }).fill(text);
  return {
    async enterPhoneNumber(phoneNumber: string) {
      await dismissAlert(page, SIGN_IN_PROMPT);
      await pressButton(page, "New to Quorvale? Create a new account");
      await fillField("PHONE NUMBER", phoneNumber);
      await pressButton(page, "Submit");
    },
    async enterCode(code: string) {
      await fillField("VERIFICATION CODE", code);
      await pressButton(page, "Submit");
    },
    async register({ email, firstname, lastname }: Record<"email" | "firstname" | "lastname", string>) {
      await fillField("FIRST NAME", firstname);
      await fillField("LAST NAME", lastname);
      await fillField("EMAIL", email);
      await pressButton(page, "Signup");
    },
  };
};

/** Logs a guest in, starting at the alert that asks guests to log in or sign up. */
export const signInAtPrompt = async (page: Page, phoneNumber: string): Promise<void> => {
  await dismissAlert(page, SIGN_IN_PROMPT);
  await page.getByRole("textbox", { name: "PHONE NUMBER" }).fill(phoneNumber);
  await pressButton(page, "Login");
  const codeField = page.getByRole("textbox", { name: "VERIFICATION CODE" });
  await codeField.fill(verificationCode);
  await pressButton(page, "Submit");
  await codeField.waitFor({ state: "detached" });
};

/** Logs a guest in as most users do: by opening a tab that requires an account. */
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

/** Returns a list of the app's WebSockets. Each one is added when it opens, with the token that it uses. */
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
 * Waits until the server has received a phone's subscription. Events that are sent earlier wouldn't reach the
 * phone.
 *
 * `text` is a part of the subscription's request. If several phones subscribe, `viewerId` selects one of
 * them.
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

/** Keeps the page from receiving events until the returned function is called. */
export const holdSocketMessages = async (page: Page) => {
  const { promise: connection, resolve: connect } = Promise.withResolvers<void>();
  await page.routeWebSocket("**/graphql", (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((message) => void connection.then(() => server.send(message)));
  });
  return connect;
};

/**
 * Holds back the server's response to the next request with this name. Resolves with a function that delivers
 * the response.
 */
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

/**
 * Calls `handler` for all requests of the page that contain `name`, instead of sending them to the server.
 */
export const interceptRequests = (page: Page, name: string, handler: (route: Route) => Promise<void>) =>
  page.route("**/graphql", (route) =>
    route.request().postData()?.includes(name) ? handler(route) : route.fallback(),
  );

/** Sends all requests of the page that contain `name` to the server, but drops the responses. */
export const dropResponses = (page: Page, name: string) =>
  interceptRequests(page, name, async (route) => {
    await route.fetch();
    await route.abort();
  });

/**
 * Opens the app as a signed-in user. The stored record has the format of an older version, which still
 * contained the token.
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
 * Schedules a live stream of the demo instructor, and returns its id. Unlike the backend's own classes, it
 * has no bookings or reviews.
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

/** Sends a request as another user, as if from that user's own phone. */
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

/** Checks a user in at a venue and publishes the visit in the feed. */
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

/** A position far from all venues. */
const REMOTE_POSITION = { latitude: 30, longitude: -40 };

/**
 * Opens the check-in 0.1 miles from the first venue, with no other venue nearby. The venue is part of the
 * member's plan.
 */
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

/** Creates a backend with a class that takes place tomorrow and costs $12.50. */
export const createBackendWithPaidClass = async (baseURL = "") => {
  const backend = await createBackend(baseURL);
  const startTime = Math.floor(Date.now() / 1000) + 24 * 3600;
  const classId = await scheduleLiveStream(backend, { name: "Sunset Boot Camp", startTime });
  await backend.changeRecord("classes", classId, { dropInPrice: 1250, format: "IN_PERSON" });
  return { classId, backend };
};
