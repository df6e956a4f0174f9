import { expect, type Page } from "@playwright/test";
import {
  demoAccounts,
  getDemoUserId,
  verificationCode,
} from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { dismissAlert, openApp, openAppAs, pressButton, signIn, test } from "./support.ts";

const fillField = (page: Page, name: string, text: string) => page.getByRole("textbox", { name }).fill(text);

const openProxyLogin = async (page: Page) => {
  await pressButton(page, "Proxy Login");
  await fillField(page, "User ID", `${getDemoUserId("member")}`);
  await expect(page.getByText("Maya Brooks")).toBeVisible();
  await pressButton(page, "Select User");
  await fillField(page, "Your Phone Number", "1");
  await pressButton(page, "Send Verification Code");
  await dismissAlert(page, "Phone number is invalid");
  await fillField(page, "Your Phone Number", demoAccounts.staff.phoneNumber);
  await pressButton(page, "Send Verification Code");
  await fillField(page, "Verify Code", verificationCode);
  await expect(page.getByRole("button", { name: "Login as Maya Brooks" })).toBeEnabled();
};

test("staff can log in as another member, but only while they are employees", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "staff", "/settings");
  await openProxyLogin(page);

  await backend.changeRecord("users", getDemoUserId("staff"), { isEmployee: false });
  await pressButton(page, "Login as Maya Brooks");
  await dismissAlert(page, "Something went wrong");

  await backend.changeRecord("users", getDemoUserId("staff"), { isEmployee: true });
  await pressButton(page, "Login as Maya Brooks");
  await pressButton(page, "Maya Brooks");
  await expect(page.getByRole("button", { name: "Find Friends" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Proxy Login" })).toHaveCount(0);
  await page.reload();
  await expect(page.getByText("Maya Brooks")).toBeVisible();
});

test("two windows of a browser don't mix the data of two users", async ({ baseURL, context, page }) => {
  const backend = await createBackend(baseURL ?? "");
  // In the settings, the button is called "Maya Brooks View my profile".
  const getOwnerButton = (target: typeof page, name: string) =>
    target.getByRole("button", { name: new RegExp(`^${name}`) });
  await openAppAs(page, backend, "staff");
  await expect(getOwnerButton(page, "Stella Frost")).toBeVisible();

  const otherPage = await context.newPage();
  await openApp(otherPage, backend, "/settings");
  await openProxyLogin(otherPage);
  await pressButton(otherPage, "Login as Maya Brooks");
  await expect(getOwnerButton(otherPage, "Maya Brooks")).toBeVisible();

  // Change a setting in the first window, which still belongs to the previous user. This must not affect the
  // new user.
  await getOwnerButton(page, "Stella Frost").click();
  await pressButton(page, "Theme");
  await page.getByRole("radio", { name: "Dark" }).click();
  await expect(page.getByRole("radio", { name: "Dark" })).toBeChecked();
  for (const eachPage of [page, otherPage]) {
    await eachPage.goto("/themeSettings");
    await expect(eachPage.getByRole("radio", { name: "Dark" })).not.toBeChecked();
    await pressButton(eachPage, "Back");
    await expect(getOwnerButton(eachPage, "Maya Brooks")).toBeVisible();
  }
});

/** Opens the legacy welcome page. No screen leads to this page, so the function stores a deep link to it. */
const openLanding = async (page: Page, backend: BackendControl, otherServer = "") => {
  const user = JSON.stringify({ deepLink: { params: {}, routeName: "Landing" } });
  await page.addInitScript((record) => {
    globalThis.phoneState = { permissions: { notifications: "blocked" } };
    if (!localStorage.getItem("persist:root")) localStorage.setItem("persist:root", record);
  }, JSON.stringify({ user }));
  await openApp(page, backend, `/?PRODUCTION_API_URL=${otherServer}`);
  await signIn(page, demoAccounts.member.phoneNumber);
  await expect(page.getByRole("heading", { name: "The Fitness Pass Made for Friends" })).toBeVisible();
};

test("the legacy login asks unknown numbers to sign up, and logs members in", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openLanding(page, backend);
  await pressButton(page, "Log In");
  await fillField(page, "(987) 654-3210", "(415) 555-0143");
  await pressButton(page, "Next");
  const errorDialog = page.getByRole("dialog", { name: "Error" });
  await expect(errorDialog).toContainText("Please create an account");
  await dismissAlert(page, "Error");
  await fillField(page, "(987) 654-3210", "(202) 555-0101");
  await pressButton(page, "Next");
  await fillField(page, "Verification code", verificationCode);
  await pressButton(page, "Next");
  await expect(page.getByRole("button", { exact: true, name: "Nora Quinn" })).toBeVisible();
});

test("a guest signs up on another server with the legacy wizard", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const otherBackend = await createBackend(baseURL ?? "");
  const sentTokens: (string | undefined)[] = [];
  page.on("request", (request) => {
    if (request.url().startsWith(otherBackend.apiUrl)) sentTokens.push(request.headers().authorization);
  });
  await openLanding(page, backend, otherBackend.apiUrl);
  await pressButton(page, "At the best places to play");
  await pressButton(page, "Production");
  await pressButton(page, "Change Server");

  await pressButton(page, "Sign Up");
  await fillField(page, "(555) 555-5555", "(415) 555-0143");
  await pressButton(page, "Next");
  await fillField(page, "Verification code", verificationCode);
  await pressButton(page, "Next");

  await fillField(page, "First Name", "Ana");
  await fillField(page, "Last Name", "Lind");
  await fillField(page, "Email", "anna.lind@quorvale.test");
  await otherBackend.rejectNext("POST /phone/check_verification", "This code is wrong");
  await pressButton(page, "Next");
  await dismissAlert(page, "Error");
  await expect(page.getByRole("textbox", { name: "Email" })).not.toBeEditable();
  await fillField(page, "First Name", "Anna");
  await pressButton(page, "Next");

  await expect(page.getByText("Hi Anna!")).toBeVisible();
  await pressButton(page, "Change Location");
  await fillField(page, "Search Cities", "arl");
  await page.getByRole("button", { name: "Arlington" }).click();
  await pressButton(page, "Next");

  await page.getByRole("checkbox", { exact: true, name: "Yoga" }).click();
  await pressButton(page, "Next");
  await pressButton(page, "Turn on Notifications");
  await pressButton(page, "Open Settings");
  await page.getByRole("checkbox", { name: "Notifications" }).check();
  await pressButton(page, "‹ Quorvale");
  await pressButton(page, "Let's go!");
  await expect(page.getByRole("button", { exact: true, name: "Anna Lind" })).toBeVisible();

  const requests = await otherBackend.listRequests();
  expect(requests.filter(({ name }) => name === "POST /register")).toHaveLength(1);
  const userId = requests.find(({ name }) => name === "POST /preferences")?.viewerId ?? 0;
  expect(await otherBackend.readRecord("users", userId)).toMatchObject({
    firstname: "Anna",
    location: { city: "Arlington" },
    quickPickIds: [expect.any(Number)],
  });
  const { authToken } = await backend.signIn("member");
  expect(sentTokens).not.toContain(`Bearer ${authToken}`);
});
