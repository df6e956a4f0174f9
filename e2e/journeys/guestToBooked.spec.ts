import { expect } from "@playwright/test";
import { verificationCode } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { getSignUpSteps, openApp, scheduleLiveStream, scrollUntilVisible, test } from "./support.ts";

test("a guest finds a live stream, signs up, books it and cancels the booking", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const name = "First Light Flow";
  await scheduleLiveStream(backend, { name, startTime: Math.floor(Date.now() / 1000) + 60 });
  const getButton = (label: string | RegExp) => page.getByRole("button", { exact: true, name: label });
  const card = getButton(new RegExp(name));
  const title = page.getByRole("heading", { name });
  const attendee = page.getByText("Anna", { exact: true });

  await openApp(page, backend);
  // Hover over the list of live streams, so that the mouse wheel scrolls it.
  await getButton(/^LIVE/).first().hover();
  await scrollUntilVisible(page, card, { x: 200 });
  await card.click();
  await getButton("Schedule").click();
  const { enterCode, enterPhoneNumber, register } = getSignUpSteps(page);
  await enterPhoneNumber("(415) 555-0144");
  await enterCode(verificationCode);
  await register({ email: "anna.lind@quorvale.test", firstname: "Anna", lastname: "Lind" });

  await expect(title).toBeVisible();
  await expect(attendee).toBeHidden();
  await getButton("Schedule").click();
  await getButton("Not now").click();
  await expect(getButton("Scheduled")).toBeVisible();
  await expect(attendee).toBeVisible();

  // The sign-up has closed all earlier screens. The first press on "Back" leads to the instructor's page.
  await getButton("Back").click();
  await expect(title).toBeHidden();
  await getButton("Back").click();
  await page.getByRole("tab", { name: "Saved" }).click();
  await expect(page.getByRole("heading", { name: /^(Today|Tomorrow)$/ })).toBeVisible();
  await card.click();
  await getButton("Scheduled").click();
  await getButton("Remove").click();
  await expect(getButton("Schedule")).toBeVisible();
  await expect(attendee).toBeHidden();
  await getButton("Back").click();
  await expect(page.getByText("No Activities Added")).toBeVisible();

  const fields = (await backend.listRequests()).flatMap((request) => request.fields);
  expect(fields.filter((field) => /ClassToSchedule|ClassFromSchedule/.test(field))).toEqual([
    "addClassToSchedule",
    "removeClassFromSchedule",
  ]);
});
