import { expect, test } from "@playwright/test";
import { demoUserId, verificationCode } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createWorld } from "@quorvale/sandbox/src/control.ts";
import { dismiss, followSockets, getSignUpSteps, openApp } from "./support.ts";

test("a newcomer signs up on the way and comes back signed in", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  const sockets = followSockets(page);
  const field = (label: string) => page.getByRole("textbox", { name: label });
  const { enterCode, enterPhoneNumber, register } = getSignUpSteps(page);

  await openApp(page, world);
  await expect(page.getByRole("tab")).toHaveText(["Explore", "Saved", "Activity"]);
  await page.getByRole("tab", { name: "Saved" }).click();
  await enterPhoneNumber("(415) 555-0143");
  await expect(page.getByText("we sent to (415) 555-0143")).toBeVisible();

  await enterCode("99999");
  await dismiss(page, "Wrong verification code. Please check your messages.");
  await expect(field("VERIFICATION CODE")).toHaveValue("99999");
  await enterCode(verificationCode);

  const anna = { email: "anna.lind@quorvale.test", firstname: "Anna", lastname: "Lind" };
  const { email } = await world.readRecord("users", demoUserId("member"));
  await register({ ...anna, email: email ?? "" });
  await dismiss(page, "This email has already been taken");
  await expect(field("FIRST NAME")).toHaveValue("Anna");
  await expect(field("LAST NAME")).toHaveValue("Lind");
  await register(anna);

  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
  await expect(page.getByRole("button", { name: "Anna Lind" })).toBeVisible();

  const listNames = async () => (await world.listRequests()).map(({ name }) => name ?? "");
  await expect.poll(listNames).toContain("UserStore_loadUser_userQuery");
  const names = await listNames();
  expect(names.filter((name) => /^(Login|Signup|Register)_/.test(name))).toEqual([
    "Login_SendVerificationCode_sendVerificationCode",
    "Signup_checkVerificationCode",
    "Signup_checkVerificationCode",
    "Register_registerUser",
    "Register_registerUser",
  ]);
  expect(names.slice(names.lastIndexOf("Register_registerUser"))).toContain("GET /me");
  expect(sockets.map(({ authToken, isClosed }) => [authToken, isClosed()])).toEqual([
    [null, true],
    [expect.any(String), false],
  ]);
});
