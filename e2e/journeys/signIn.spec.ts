import { expect } from "@playwright/test";
import {
  demoAccounts,
  getDemoUserId,
  verificationCode,
} from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  getSignUpSteps,
  openApp,
  openAppAs,
  pressButton,
  test,
  trackSockets,
} from "./support.ts";

test("a guest signs up and returns to the app signed in", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const sockets = trackSockets(page);
  const getField = (label: string) => page.getByRole("textbox", { name: label });
  const { enterCode, enterPhoneNumber, register } = getSignUpSteps(page);

  await openApp(page, backend);
  await expect(page.getByRole("tab")).toHaveText(["Explore", "Saved", "Activity"]);
  await page.getByRole("tab", { name: "Saved" }).click();
  await enterPhoneNumber("(415) 555-0143");
  await expect(page.getByText("we sent to (415) 555-0143")).toBeVisible();

  await enterCode("99999");
  await dismissAlert(page, "Wrong verification code. Please check your messages.");
  await expect(getField("VERIFICATION CODE")).toHaveValue("99999");
  await enterCode(verificationCode);

  const anna = { email: "anna.lind@quorvale.test", firstname: "Anna", lastname: "Lind" };
  const { email } = await backend.readRecord("users", getDemoUserId("member"));
  await register({ ...anna, email: email ?? "" });
  await dismissAlert(page, "This email has already been taken");
  await expect(getField("FIRST NAME")).toHaveValue("Anna");
  await expect(getField("LAST NAME")).toHaveValue("Lind");
  await register(anna);

  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
  await expect(page.getByRole("button", { exact: true, name: "Anna Lind" })).toBeVisible();
  await expect(page.getByRole("heading", { name: "Popular Venues Nearby" })).toBeVisible();

  const listNames = async () => (await backend.listRequests()).map(({ name }) => name ?? "");
  await expect.poll(listNames).toContain("UserStore_loadUser_userQuery");
  const names = await listNames();
  expect(names.filter((name) => /^(Login|Signup|Register)_/.test(name))).toEqual([
    "Login_SendVerificationCode_sendVerificationCode",
    "Signup_checkVerificationCode",
    "Signup_checkVerificationCode",
    "Register_registerUser",
    "Register_registerUser",
  ]);
  const sinceSignIn = names.slice(names.lastIndexOf("Register_registerUser"));
  expect(sinceSignIn).toContain("GET /me");
  // The first screen reloads its data only once after the sign-up.
  expect(sinceSignIn.filter((name) => name === "ExploreGymsPreview_gymsQuery")).toHaveLength(1);
  expect(sockets.map(({ authToken, isClosed }) => [authToken, isClosed()])).toEqual([
    [null, true],
    [expect.any(String), false],
  ]);
});

test("a sign-up whose response was lost ends at the login", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const { enterCode, enterPhoneNumber, register } = getSignUpSteps(page);
  const anna = { email: "anna.lind@quorvale.test", firstname: "Anna", lastname: "Lind" };
  await openApp(page, backend);
  await page.getByRole("tab", { name: "Saved" }).click();
  await enterPhoneNumber("(415) 555-0145");
  await enterCode(verificationCode);

  const isRegistration = (text: string | null) => text?.includes("Register_registerUser");
  await page.route(
    (url) => url.pathname.endsWith("/graphql"),
    async (route) => {
      if (!isRegistration(route.request().postData())) return route.fallback();
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await register(anna);
  await dismissAlert(page, "Something went wrong");
  await expect(page.getByRole("textbox", { name: "EMAIL" })).toHaveValue(anna.email);

  const expectLogin = async () => {
    await dismissAlert(page, "You already have an account");
    await expect(page.getByRole("heading", { name: "Login to Quorvale" })).toBeVisible();
  };
  await register(anna);
  await expectLogin();
  await pressButton(page, "Back");
  // Simulate a server that checks the email address before the phone number.
  await backend.rejectNext("registerUser", "Email already taken");
  await register(anna);
  await expectLogin();
});

test("a user whose session has ended is sent to the login, and then returns to the same screen", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", "/themeSettings");
  const title = page.getByRole("heading", { name: "Theme Settings" });
  await expect(title).toBeVisible();
  // Leave the page first. The open app would notice at once that its token has become invalid.
  await page.goto("about:blank");
  await backend.changeRecord("sessions", getDemoUserId("member"), { token: "another" });
  await openApp(page, backend, "/themeSettings");
  const alert = page.getByRole("dialog", { name: "You have been signed out" });
  await alert.getByRole("button", { name: "Login" }).click();
  await expect(alert).toBeHidden();
  await page.getByRole("textbox", { name: "PHONE NUMBER" }).fill(demoAccounts.member.phoneNumber);
  await pressButton(page, "Login");
  await page.getByRole("textbox", { name: "VERIFICATION CODE" }).fill(verificationCode);
  await pressButton(page, "Submit");
  await expect(title).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});
